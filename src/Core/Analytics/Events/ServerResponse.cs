using System.Net;
using System.Text.Json;

namespace Mirolune.AnalyticsSystem.Entities;

/// <summary>The answer to one post.</summary>
public sealed class ServerResponse(long responseCode, string content)
{
    /// <summary>0 if no answer came.</summary>
    public int StatusCode { get; } = unchecked((int)responseCode);

    /// <summary>The body on success, else what went wrong.</summary>
    public string ResponseText => content;

    // Read only when asked for: most answers are the plain word "OK".
    Dictionary<string, JsonElement> Members => field ??= Read();

    /// <summary>A member of an answer that is a JSON object.</summary>
    public T? GetProperty<T>(string key) =>
        Members.TryGetValue(key, out var value)
            ? GeneralJson.Read<T>(value.GetRawText())
            : AnalyticsEvent.NoteAbsent<T>(key);

    /// <summary>The line that each half logs for an answer.</summary>
    public string Report(AnalyticsEvent about) =>
        $"Event Reported to Server: {about.Name} with status ({(HttpStatusCode)StatusCode}) with {about.Properties.Count} parameters.";

    Dictionary<string, JsonElement> Read()
    {
        try
        {
            return GeneralJson.Read<Dictionary<string, JsonElement>>(content) ?? [];
        }
        catch (JsonException error)
        {
            Log.Info(content);
            Log.Warning($"Unable to deserialize HttpResponseMessage content: {error.Message}");
            return [];
        }
    }
}
