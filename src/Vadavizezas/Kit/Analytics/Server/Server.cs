using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Mirolune.AnalyticsSystem;

namespace Corvanta.Vadavizeza.Analytics;

/// <summary>
/// The newer half's plain requests to the game server. A callback gets either the answer, or whether it succeeded and
/// its text or what went wrong. Nothing is retried.
/// </summary>
public sealed partial class Server
{
    const string analyticsAPI = "analytics/vadavizezas";

    public static string SERVER => GameSettings.Current.Server;

    public static Task GetDataFromServer(string address, Action<bool, string> callback)
    {
        Log.Info($"URL Post {address.Split('?')[0]}");
        return Send(new(HttpMethod.Get, address), callback);
    }

    public static Task GetDataFromServer(string address, Action<WebAnswer> callback) =>
        Send(new(HttpMethod.Get, address), callback);

    public static Task PostDataToServer(string address, string json, Action<bool, string> callback) =>
        Send(new(HttpMethod.Post, address) { Body = WebBody.Json(json) }, callback);

    public static Task PostDatatoServer(WebBody form, string address, Action<bool, string> callback) =>
        Send(new(HttpMethod.Post, address) { Body = form }, callback);

    /// <summary>Posts the members of a JSON object as a form, with the session.</summary>
    public static Task PostDatatoServer(string json, string path, Action<WebAnswer> callback)
    {
        var form = WebBody.Form(JsonNode.Parse(json)!.AsObject().Select(member => (member.Key, $"{member.Value}")));
        return Send(new(HttpMethod.Post, SERVER + path + SessionWeb.Query) { Body = form }, callback);
    }

    public static Task PostAnalytics(string json, Action<bool, string> callback) => Send(PutOf(json), callback);

    /// <summary>Calls back on success only.</summary>
    public static Task PostAnalytics(string json, Action<string> callback) =>
        PostAnalytics(json, (success, text) => (success ? callback : null)?.Invoke(text));

    /// <summary>The same record always has the same receipt, so the server keeps it once however often it comes.</summary>
    internal static WebRequest PutOf(string record)
    {
        var receipt = new Guid(SHA256.HashData(Encoding.UTF8.GetBytes(record)).AsSpan(0, 16));
        return new(HttpMethod.Put, SERVER + analyticsAPI + SessionWeb.Query)
        {
            Body = WebBody.Json(record),
            Headers = { [EventsServer.ReceiptHeader] = $"{receipt}" },
        };
    }

    static async Task Send(WebRequest request, Action<bool, string> callback)
    {
        var answer = await SessionWeb.Send(request);
        if (answer.Error != null)
            Log.Warning(answer.Error);
        callback(answer.Succeeded, answer.Error ?? answer.Text);
    }

    static async Task Send(WebRequest request, Action<WebAnswer> callback)
    {
        var answer = await SessionWeb.Send(request);
        if (answer.Succeeded)
            Log.Info($"Post method complete with data :: {answer.Text}");
        else
            Log.Warning($"Post method completed with error :: {answer.Error}");
        callback(answer);
    }
}
