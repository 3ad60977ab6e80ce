using Corvanta.ServerSystem;

namespace Corvanta.Zadarid.BucketSystem;

/// <summary>Asks the server where a child should begin. Its answer is only logged.</summary>
public static class BucketSystemOrigin
{
    /// <param name="key">"age" or "score".</param>
    public static Task GetBucket(string key, string value)
    {
        var query = key is "age" or "score" ? $"?{key}={Uri.EscapeDataString(value)}" : "";
        return Server.GetDataFromServer(
            ServerAPI.SERVER + ServerAPI.BucketSystemApi + query,
            (WebAnswer answer) => Log.Info($" get bucket for current profile :::   {answer.Text}")
        );
    }
}
