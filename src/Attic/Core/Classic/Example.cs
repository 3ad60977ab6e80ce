/*
 * Runs a chain of web calls, each begun in the callback of the one before: login, fetching the
 * picture, uploading it. A failed answer ends the chain at that point. The session query from the
 * login is kept in the PostData found in OnCreated, and later addresses take it from there.
 */
namespace Corvanta.ServerSystem;

/// <summary>Put beside a <see cref="PostData"/>, it logs the settings' test account in and uploads its child's picture.</summary>
public sealed class Example : Component
{
    const string Picture = "ProfilePic.png";

    PostData _postData = null!;

    /// <summary>Sets the shared flag by whether the probe page answers.</summary>
    public static Task SendData() => Server.CheckConnection(GameSettings.Current.Probe);

    public Task UploadFileToServer(string filePath)
    {
        Log.Info($"Posting file to server {filePath}");
        return PostData.PostByteDatatoServer(filePath, AddressOf(ServerAPI.ARTWORK), LogAnswer);
    }

    protected override void OnCreated() => _postData = Find.First<PostData>()!;

    protected override void OnFirstFrame() =>
        PostData
            .Authenticate(GameSettings.Current.TestUser, GameSettings.Current.TestPassword, FetchPicture)
            .Forget(this);

    static void LogAnswer(WebAnswer answer) => Log.Info($"Response : {answer}");

    /// <summary>
    /// The session text already begins with "?session_id=", so it is simply appended. Before the
    /// login it is empty, and the address has no query.
    /// </summary>
    string AddressOf(string path) => ServerAPI.SERVER + path + _postData.GetSessionID();

    void FetchPicture(WebAnswer login)
    {
        if (!login.Succeeded)
            return;
        Log.Info($"Logged in! {login}");
        _postData.SetSessionID($"?session_id={GeneralJson.Read<LoginApiResponse>(login.Text)?.session_id}");
        var settings = GameSettings.Current;
        var file = Folders.Inside(Folders.Data, settings.TestFolder, settings.TestProfile, "ProfileData", Picture);
        // The picture lies on the device. Its path becomes a file URI, so that the same call that
        // fetches web addresses can read it.
        Server.GetDataFromServer(new Uri(file).AbsoluteUri, UploadPicture).Forget(this);
    }

    void UploadPicture(WebAnswer picture)
    {
        if (!picture.Succeeded)
            return;
        var form = WebBody.Multipart(
            new("Directory", picture.Bytes, Picture),
            new("profID", GameSettings.Current.TestProfile),
            new("folder", GameSettings.Current.TestFolder),
            new("uploadType", "profile-image")
        );
        PostData.PostFormToServer(form, AddressOf(ServerAPI.upLoadFile), LogAnswer).Forget(this);
    }
}
