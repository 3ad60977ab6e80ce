using Corvanta.ServerSystem;
using Server = Corvanta.Vadavizeza.Analytics.Server;

namespace Corvanta.Vadavizeza.BucketSystem;

/// <summary>Asks the server at which stage a child of some age, or with some score, begins.</summary>
public static class BucketSystem
{
    public const string AGE = "age";
    public const string SCORE = "score";
    public const string BucketSystemApi = "users/getBucketInfo";

    public static Task GetBucket(string key, string value)
    {
        var query = key is AGE or SCORE ? $"?{key}={Uri.EscapeDataString(value)}" : "";
        return Server.GetDataFromServer(Server.SERVER + BucketSystemApi + query, AfterGettingBucket);
    }

    public static void AfterGettingBucket(WebAnswer answer)
    {
        Log.Info(answer.Text);
        if (StageIn(answer.Text) is { } stage)
            DataSystem.CurrentStage = stage;
    }

    /// <summary>"B" for the answer "stage_b"; none for anything else than such an answer.</summary>
    internal static string? StageIn(string json) => LevelBucket.StageIn(json)?.ToUpper();
}
