/*
 * Keeps a request's content as a function that makes it, not as a finished object. Each factory
 * method wraps its data in such a function, and WebRequest.ToMessage calls it through ToContent
 * for each message. A message disposes its content with itself, so a second sending, as when
 * Web.Exchange follows a server that led on, needs fresh content.
 */
using System.Net.Http.Headers;
using System.Text;

namespace Corvanta.Stage;

/// <summary>What a request carries. It can be sent more than once.</summary>
public sealed class WebBody
{
    readonly Func<HttpContent> make;

    WebBody(Func<HttpContent> make) => this.make = make;

    public static WebBody Json(string json) => Raw(Encoding.UTF8.GetBytes(json), "application/json");

    /// <summary>
    /// The array is not copied but read at each sending, so it must stay unchanged until the last
    /// one.
    /// </summary>
    public static WebBody Raw(byte[] bytes, string contentType) => new(() => Typed(bytes, contentType));

    /// <summary>URL-encoded, in the order given.</summary>
    public static WebBody Form(params IEnumerable<(string Name, string Value)> fields)
    {
        // Runs a lazy sequence just once, so that each sending has the same fields.
        var pairs = fields.Select(field => KeyValuePair.Create(field.Name, field.Value)).ToList();
        return new WebBody(() => new FormUrlEncodedContent(pairs));
    }

    /// <summary>In the order given.</summary>
    public static WebBody Multipart(params FormPart[] parts) =>
        new(() =>
        {
            var form = new MultipartFormDataContent();
            foreach (var part in parts)
                if (part.FileName == null)
                    form.Add(new ByteArrayContent(part.Bytes), part.Name);
                else
                    form.Add(Typed(part.Bytes, part.ContentType), part.Name, part.FileName);
            return form;
        });

    internal HttpContent ToContent() => make();

    /// <summary>
    /// A malformed type throws only when the content is made, so within Web.Exchange it becomes a
    /// failed answer.
    /// </summary>
    static ByteArrayContent Typed(byte[] bytes, string contentType) =>
        new(bytes) { Headers = { ContentType = MediaTypeHeaderValue.Parse(contentType) } };
}

/// <summary>A field or, with a file name, a file in a multipart body.</summary>
public sealed record FormPart(
    string Name,
    byte[] Bytes,
    string? FileName = null,
    string ContentType = "application/octet-stream"
)
{
    public FormPart(string name, string text)
        : this(name, Encoding.UTF8.GetBytes(text)) { }
}
