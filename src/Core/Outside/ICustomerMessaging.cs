/*
 * Posts an event as a form to the messaging host in the settings, with its data as JSON text in
 * one field, and answers whether the host took it.
 */
using System.Text;
using System.Text.Json.Nodes;

namespace Corvanta.Core;

/// <summary>An outside service that alerts the makers when a family is in trouble.</summary>
public interface ICustomerMessaging
{
    /// <summary>Answers whether it was taken.</summary>
    Task<bool> Send(string eventName, JsonObject data);
}

sealed class CustomerMessaging : ICustomerMessaging
{
    const string Name = "Customer messaging";

    public async Task<bool> Send(string eventName, JsonObject data)
    {
        // Only the names of the data's members are handed to the note, not their values.
        Outside.Note(Name, $"event {eventName}", data.Select(member => member.Key));
        var settings = GameSettings.Current;
        // With no host set the event counts as taken, so callers see no failure.
        if (string.IsNullOrEmpty(settings.MessagingHost))
            return true;
        // HTTP Basic authentication expects its credential in Base64.
        var credential = Convert.ToBase64String(Encoding.ASCII.GetBytes(settings.MessagingCredential));
        var answer = await Web.Send(
            new WebRequest(HttpMethod.Post, settings.MessagingHost.TrimEnd('/') + "/api/v1/events")
            {
                Body = WebBody.Form(("name", eventName), ("data", data.ToJsonString())),
                Headers = { ["Authorization"] = $"Basic {credential}" },
            }
        );
        if (!answer.Succeeded)
            Log.Warning($"[{Name}] The event {eventName} was not taken: {answer}");
        return answer.Succeeded;
    }
}
