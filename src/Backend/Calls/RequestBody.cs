using System.Net;
using System.Text;
using System.Text.Unicode;
using Microsoft.AspNetCore.WebUtilities;
using Microsoft.Net.Http.Headers;

namespace Corvanta.Backend.Calls;

/// <summary>A body of JSON, of form fields, or of form fields and a file. It never passes through the disk.</summary>
sealed class RequestBody
{
    Fields? form;
    string? json;

    public Fields Fields => form ?? Fields.FromJson(json ?? "{}");

    /// <summary>The objects of a body that is a JSON array.</summary>
    public List<Fields> List => Fields.FromJsonList(json ?? throw Refusal.Malformed("A JSON array is expected."));

    public SentFile? File { get; private set; }

    public static async Task<RequestBody> Read(HttpRequest request, int largest)
    {
        using var bytes = await ReadAtMost(request, largest);
        if (bytes.Length == 0)
            return new();
        _ = MediaTypeHeaderValue.TryParse(request.ContentType, out var type);
        return type?.MediaType.Value?.ToLowerInvariant() switch
        {
            "application/json" => new() { json = TextOf(bytes) },
            "application/x-www-form-urlencoded" => new() { form = new(FormPairs(TextOf(bytes))) },
            "multipart/form-data" => await ReadParts(bytes, HeaderUtilities.RemoveQuotes(type.Boundary).ToString()),
            _ => throw new Refusal(StatusCodes.Status415UnsupportedMediaType, "Send JSON or a form."),
        };
    }

    static async Task<MemoryStream> ReadAtMost(HttpRequest request, int largest)
    {
        var bytes = new MemoryStream((int)Math.Min(request.ContentLength ?? 0, largest));
        var buffer = new byte[4096];
        while (await request.Body.ReadAsync(buffer) is > 0 and var count)
        {
            if (bytes.Length + count > largest)
                throw Refusal.TooLarge($"This call takes at most {largest >> 10} KB.");
            bytes.Write(buffer, 0, count);
        }
        bytes.Position = 0;
        return bytes;
    }

    static string TextOf(MemoryStream stream)
    {
        var bytes = stream.GetBuffer().AsSpan(0, (int)stream.Length);
        return Utf8.IsValid(bytes) ? Encoding.UTF8.GetString(bytes) : throw Refusal.Malformed("The text is not UTF-8.");
    }

    static IEnumerable<(string, string)> FormPairs(string text) =>
        text.Split('&', StringSplitOptions.RemoveEmptyEntries)
            .Select(pair =>
                pair.Split('=', 2) is [var name, var value]
                    ? (WebUtility.UrlDecode(name), WebUtility.UrlDecode(value))
                    : throw Refusal.Malformed("A form field has no value.")
            );

    static async Task<RequestBody> ReadParts(MemoryStream bytes, string boundary)
    {
        List<(string, string)> pairs = [];
        SentFile? file = null;
        try
        {
            var parts = new MultipartReader(boundary, bytes);
            while (await parts.ReadNextSectionAsync() is { } part)
            {
                var heading = part.GetContentDispositionHeader() ?? throw Refusal.Malformed("A part has no name.");
                using var content = new MemoryStream();
                await part.Body.CopyToAsync(content);
                if (!heading.IsFileDisposition())
                    pairs.Add((heading.Name.ToString(), TextOf(content)));
                else if (file is null)
                    file = new(heading.FileName.ToString(), content.ToArray());
                else
                    throw Refusal.Malformed("Send one file at a time.");
            }
        }
        catch (Exception fault) when (fault is IOException or InvalidDataException or ArgumentException)
        {
            throw Refusal.Malformed("The multipart form is broken.");
        }
        return new() { form = new(pairs), File = file };
    }
}

/// <summary>A file as it was sent; its name is still unchecked.</summary>
sealed record SentFile(string Name, byte[] Content);
