using Corvanta.ServerSystem;

namespace Corvanta.Core;

/// <summary>Forms for the game server. A failure is logged, and stands in the answer.</summary>
public static class ClassicPosts
{
    extension(ProfileHandlingBackendMethods)
    {
        /// <summary>To a path of the game server, in the parent's name.</summary>
        public static Task<WebAnswer> PostInSession(string path, params (string Name, string Value)[] fields) =>
            Post(path + SessionWeb.Query, fields);
    }

    internal static Task<WebAnswer> Post(string path, params (string Name, string Value)[] fields) =>
        AnswerOf(heard => Server.PostDatatoServer(WebBody.Form(fields), ServerAPI.SERVER + path, heard));

    internal static Task<WebAnswer> Upload(byte[] bytes, string name, string to, params FormPart[] fields) =>
        AnswerOf(heard =>
            Server.UploadDatatoServerWithForm(
                WebBody.Multipart([new("Directory", bytes, name), .. fields]),
                ServerAPI.SERVER + to + SessionWeb.Query,
                heard
            )
        );

    internal static async Task<WebAnswer> AnswerOf(Func<Action<WebAnswer>, Task> call)
    {
        WebAnswer? answer = null;
        await call(heard => answer = heard);
        return answer!;
    }
}
