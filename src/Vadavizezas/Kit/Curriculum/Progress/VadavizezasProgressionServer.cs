using System.Text.Json;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>The two calls by which progress travels. A callback gets the answer's text, or what went wrong.</summary>
public static class VadavizezasProgressionServer
{
    // A child is waiting at the door while the server is asked. For an answer to a post, nobody waits.
    const float Patience = 3;
    const float PatienceToPost = 8;

    /// <summary>For developers: files in the folder "MockServer" stand in for the server.</summary>
    public static bool useMock
    {
        get => Theatre.Keep<Mock>().IsOn;
        set => Theatre.Keep<Mock>().IsOn = value;
    }

    public static string GetChildId() => $"?ChildId={Uri.EscapeDataString(DataSystem.ChildId)}";

    public static async Task GetDataFromServer(string api, Action<bool, string> callback)
    {
        var (success, text) = useMock
            ? (true, Files.ReadText(GetFilePath(api)) ?? "")
            : await Send(
                new(
                    HttpMethod.Get,
                    GameSettings.Current.Server + api + GetChildId() + SessionWeb.Query.Replace('?', '&')
                )
                {
                    TimeLimit = Patience,
                }
            );
        callback(success, text);
    }

    public static async Task PostDataToServer(string api, string json, Action<bool, string>? callback = null)
    {
        var (success, text) = useMock
            ? (await Files.Save(GetFilePath(api), json), json)
            : await Send(
                new(HttpMethod.Post, GameSettings.Current.Server + api + SessionWeb.Query)
                {
                    Body = WebBody.Json(json),
                    TimeLimit = PatienceToPost,
                }
            );
        callback?.Invoke(success, text);
    }

    public static string ApiToFileName(string api) => $"{api.Replace('/', '-')}.json";

    public static string GetFilePath(string api) => Folders.Inside(Folders.Data, "MockServer", ApiToFileName(api));

    /// <summary>None if the text is no such record.</summary>
    internal static T? Understand<T>(string json)
        where T : class
    {
        try
        {
            return RecordJson.Read<T>(json);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    static async Task<(bool Success, string Text)> Send(WebRequest request)
    {
        var answer = await SessionWeb.Send(request);
        if (!answer.Succeeded)
            Log.Warning($"Progress is kept on this device for now. {request}: {answer.Error}");
        return (answer.Succeeded, answer.Error ?? answer.Text);
    }

    sealed class Mock
    {
        public bool IsOn { get; set; }
    }
}
