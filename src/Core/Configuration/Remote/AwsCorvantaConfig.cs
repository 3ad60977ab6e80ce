using System.Text.Json.Serialization;

namespace Corvanta.Services.AwsConfigFetch;

/// <summary>The configuration text of the content host.</summary>
public class AwsCorvantaConfig : TextFileDownloaderResponse
{
    [JsonPropertyName("latest_version")]
    public string? LatestVersion { get; set; }

    [JsonPropertyName("max_levels")]
    public string? MaxLevels { get; set; }

    [JsonPropertyName("latest_game_tables_version")]
    public string? LatestGameTablesVersion { get; set; }

    [JsonPropertyName("latest_ios_version")]
    public string? LatestIosVersion { get; set; }

    /// <summary>For <see cref="PublishedVersion"/>.</summary>
    [JsonPropertyName("latest_android_version")]
    public string? LatestAndroidVersion { get; set; }

    [JsonPropertyName("latest_kindle_version")]
    public string? LatestKindleVersion { get; set; }

    [JsonPropertyName("signup_phone")]
    public string? SignupPhone { get; set; }

    [JsonPropertyName("webpg")]
    public string? Webpage { get; set; }

    [JsonPropertyName("ratingsys")]
    public string? RatingSys { get; set; }

    /// <summary>"0" switches it off.</summary>
    [JsonPropertyName("loading_animation")]
    public string? LoadingAnimation { get; set; }
}
