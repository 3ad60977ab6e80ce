using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvanta.Core;

/// <summary>An outside service from which features are switched without a new version of the game.</summary>
public interface IRemoteConfiguration
{
    /// <summary>Values by key, a new object for each delivery; none unless the last fetch has succeeded.</summary>
    JsonObject? Delivered { get; }

    /// <summary>Ends well whether or not anything is delivered.</summary>
    Task Fetch(string environmentId);
}

sealed class RemoteConfiguration : IRemoteConfiguration
{
    const string Name = "Remote variables";

    public JsonObject? Delivered { get; private set; }

    public async Task Fetch(string environmentId)
    {
        Delivered = null;
        if (GameSettings.Current.RemoteVariables is not { Length: > 0 } address)
        {
            Outside.Note(Name, "there is no address to fetch them from");
            return;
        }
        var answer = await Web.Get(address.Replace("{environment}", Uri.EscapeDataString(environmentId)));
        Delivered = answer.Succeeded ? Understand(answer.Text) : null;
        if (Delivered == null)
            Log.Warning($"[{Name}] None were delivered: {answer}");
    }

    static JsonObject? Understand(string text)
    {
        try
        {
            return JsonNode.Parse(text, documentOptions: new() { AllowDuplicateProperties = false }) as JsonObject;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
