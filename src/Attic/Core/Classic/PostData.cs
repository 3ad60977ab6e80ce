namespace Corvanta.ServerSystem;

/// <summary>A developer's hand on the <see cref="Server"/>, with a session of its own.</summary>
public sealed class PostData : Component
{
    string SESSION_ID = "";

    public static Task Authenticate(string userName, string password, Action<WebAnswer> callback) =>
        PostFormToServer(
            WebBody.Form(("userID", userName), ("password", password)),
            ServerAPI.SERVER + ServerAPI.authenticate,
            callback
        );

    public static Task PostFormToServer(WebBody form, string url, Action<WebAnswer> callback) =>
        Server.UploadDatatoServerWithForm(form, url, callback);

    /// <summary>Posts a picture as the art app's work of the child who plays.</summary>
    public static Task PostByteDatatoServer(string filePath, string url, Action<WebAnswer> callback) =>
        PostFormToServer(
            WebBody.Multipart(
                new("folder", "ArtApp"),
                new("profID", Constants.USER_CHILD_PROFILE_ID),
                new("file", "Artwork.png"),
                new("uploadType", "art-app"),
                new("sendEmail", "true"),
                new("Directory", File.ReadAllBytes(filePath), "Artwork.png")
            ),
            url,
            callback
        );

    public void SetSessionID(string query) => SESSION_ID = query;

    public string GetSessionID() => SESSION_ID;
}
