using System.Net.Http.Headers;

namespace Corvanta.Stage;

/// <summary>One request. A GET may also name a local file with "file://".</summary>
public sealed record WebRequest(HttpMethod Method, string Address)
{
    public WebBody? Body { get; init; }

    public Dictionary<string, string> Headers { get; init; } = [];

    /// <summary>Real seconds for the whole exchange.</summary>
    public float TimeLimit { get; init; } = 30;

    /// <summary>Without the query, which may hold a session: fit for the log.</summary>
    public override string ToString() => $"{Method} {Address.Split('?')[0]}";

    internal HttpRequestMessage ToMessage(Uri address)
    {
        var message = new HttpRequestMessage(Method, address) { Content = Body?.ToContent() };
        foreach (var (name, value) in Headers)
        {
            if (value.Any(char.IsControl))
                throw new FormatException($"The header {name} holds a line break.");
            if (name.Equals("Content-Type", StringComparison.OrdinalIgnoreCase))
                (message.Content ??= new ByteArrayContent([])).Headers.ContentType = MediaTypeHeaderValue.Parse(value);
            else
                // What is refused here describes the body, which knows its own length.
                message.Headers.TryAddWithoutValidation(name, value);
        }
        return message;
    }
}
