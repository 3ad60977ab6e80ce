using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvanta.ServerSystem;

/// <summary>
/// The classic half's web client. Each request ends in its callback, well or not, whatever has become of the caller,
/// and keeps <see cref="GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE"/> up to date.
/// </summary>
public static partial class Server
{
    /// <summary>Pings asked for since the last request that succeeded.</summary>
    public static ref int serverPingCounter => ref Theatre.Keep<State>().Of(0);

    static ref bool IsOnline => ref GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE;

    public static Task GetDataFromServer(string url, Action<WebAnswer> callback) =>
        Send(new(HttpMethod.Get, url), callback);

    public static Task GetDataFromServer(string url, Action<bool, WebAnswer> callback) =>
        GetDataFromServer(url, WithFlag(callback));

    public static Task UploadDatatoServerWithForm(WebBody form, string url, Action<WebAnswer> callback)
    {
        Log.Info($"UploadDatatoServerWithForm method called with url :: {url.Split('?')[0]}");
        return Post(form, url, callback);
    }

    public static Task UploadDatatoServerWithForm(WebBody form, string url, Action<bool, WebAnswer> callback) =>
        UploadDatatoServerWithForm(form, url, WithFlag(callback));

    public static Task PostDatatoServer(WebBody form, string url, Action<WebAnswer> callback) =>
        UploadDatatoServerWithForm(form, url, callback);

    /// <summary>The object's plain members go as a form; a text that is no JSON object makes an empty one.</summary>
    public static Task PostDatatoServer(string json, string url, Action<WebAnswer> callback) =>
        Post(WebBody.Form(FieldsOf(json)), url, callback);

    /// <inheritdoc cref="PostDatatoServer(string, string, Action{WebAnswer})"/>
    public static Task PostDatatoServer(string json, string url, Action<bool, WebAnswer> callback) =>
        PostDatatoServer(json, url, WithFlag(callback));

    /// <summary>With an empty form.</summary>
    public static Task PostDatatoServer(string url, Action<bool, WebAnswer> callback)
    {
        Log.Info("Server system PostDatatoServer method called ");
        return Post(WebBody.Form(), url, WithFlag(callback));
    }

    public static Task PostDatatoServerWithJson(string json, string url, Action<WebAnswer> callback) =>
        Post(WebBody.Json(json), url, callback);

    /// <summary>A refusal says nothing about the line. All else counts as offline, and silence is followed by one ping.</summary>
    public static void CheckErrorCode(WebAnswer failed)
    {
        if (failed.Status is (>= 400 and < 500) or 507)
            return;
        if (failed.Status == 0)
        {
            Log.Info($"www.error   :: {failed.Error}");
            if (serverPingCounter != 0)
                return;
            serverPingCounter++;
            ProfileHandlingBackendMethods.PingToServer().Forget();
        }
        IsOnline = false;
    }

    static Action<WebAnswer> WithFlag(Action<bool, WebAnswer> callback) => answer => callback(answer.Succeeded, answer);

    static Task Post(WebBody body, string url, Action<WebAnswer> callback) =>
        Send(new(HttpMethod.Post, url) { Body = body }, callback);

    static async Task Send(WebRequest request, Action<WebAnswer> callback)
    {
        var answer = await SessionWeb.Send(request);
        if (answer.Succeeded)
            (IsOnline, serverPingCounter) = (true, 0);
        else
        {
            Log.Warning($"Post method completed with error :: {answer.Error}");
            CheckErrorCode(answer);
        }
        Guard.Run(callback, answer);
    }

    static List<(string Name, string Value)> FieldsOf(string json)
    {
        try
        {
            return
            [
                .. from member in JsonNode.Parse(json) as JsonObject ?? []
                where member.Value is JsonValue
                select (member.Key, TextOf(member.Value!)),
            ];
        }
        catch (JsonException)
        {
            return [];
        }
    }

    static string TextOf(JsonNode value) =>
        value.GetValueKind() switch
        {
            JsonValueKind.True => "True",
            JsonValueKind.False => "False",
            JsonValueKind.Number when value.AsValue().TryGetValue(out decimal number) => $"{number:0.############}",
            _ => value.ToString(),
        };

    sealed class State : Pigeonholes;
}
