using System.Text.Json;

namespace Corvanta.ServerSystem;

/// <summary>Where the server has a child begin in the newer half.</summary>
public static class LevelBucket
{
    /// <summary>A stage as profiles name it, such as "c"; none if the server does not tell.</summary>
    public static async Task<string?> ForAge(int age) =>
        StageIn((await Web.Get($"{ServerAPI.SERVER}{ServerAPI.BucketSystemApi}?age={age}")).Text);

    /// <summary>"b" for the answer "stage_b"; none for anything else than such an answer.</summary>
    public static string? StageIn(string json)
    {
        try
        {
            return GeneralJson.Read<Bucket>(json)?.Stage?.Split('_').ElementAtOrDefault(1);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    sealed record Bucket(string? Stage);
}
