/*
 * Passes reports to the webhook named in the settings, by way of Discord. Both methods give Post a
 * description for the notes and a function that does the sending; Post supplies the address and
 * turns a refusal into false.
 */
using Mirolune.DiscordUtilities.Runtime.Impl;

namespace Corvanta.Core;

/// <summary>The makers' chat, where testers' reports arrive. Each call answers whether it was taken.</summary>
public interface IChat
{
    Task<bool> SendMessage(string message, string user = Discord.DEFAULT_USER);

    Task<bool> SendFile(byte[] bytes, string fileName, string message = "", string user = Discord.DEFAULT_USER);
}

sealed class WebhookChat : IChat
{
    const string Name = "Chat";

    public Task<bool> SendMessage(string message, string user) =>
        Post($"message of {message.Length} letters", address => Discord.SendMessage(address, message, user));

    public Task<bool> SendFile(byte[] bytes, string fileName, string message, string user) =>
        Post($"file {fileName}", address => Discord.SendFile(address, bytes, fileName, message, user));

    static async Task<bool> Post(string what, Func<string, Task> post)
    {
        Outside.Note(Name, what);
        try
        {
            // Without a webhook nothing is sent, and the call still answers true.
            if (GameSettings.Current.ChatWebhook is { Length: > 0 } address)
                await post(address);
            return true;
        }
        catch (HttpRequestException refusal)
        {
            // Only an HttpRequestException is turned into false; any other exception reaches the
            // caller.
            Log.Warning($"[{Name}] The {what} was not taken: {refusal.Message}");
            return false;
        }
    }
}
