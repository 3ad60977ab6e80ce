using System.Text.Json.Serialization;
using Corvanta.Backend.Children;

namespace Corvanta.Managers.Profile;

/// <summary>A login. It is no record, whose printed form would give the password away.</summary>
public sealed class CorvantaLoginApiRequest(string userID, string password) : ILoginApiRequest
{
    public string userID = userID;
    public string password = password;
}

/// <summary>A new account.</summary>
public sealed class CorvantaSignupApiRequest : ISignupApiRequest
{
    public string? name;
    public string? email;
    public string? password;
    public string? accent;

    /// <summary>None in a new account.</summary>
    public string? userId;

    [JsonPropertyName("signup_device")]
    public string? signupDevice;

    [JsonPropertyName("signup_os")]
    public string? signupOS;

    [JsonPropertyName("signup_os_version")]
    public string? signupOSVersion;

    [JsonPropertyName("signup_game_version")]
    public string? signupGameVersion;

    [JsonPropertyName("signup_adID")]
    public string? signupAdId;

    [JsonPropertyName("utm_term")]
    public string? utmTerm;

    [JsonPropertyName("utm_source")]
    public string? utmSource;

    [JsonPropertyName("utm_medium")]
    public string? utmMedium;

    [JsonPropertyName("utm_campaign")]
    public string? utmCampaign;

    [JsonPropertyName("utm_abtestversion")]
    public string? utmAbTestVersion;
}

/// <summary>A new child. The server chooses its half and where it begins.</summary>
public sealed class OriginsCreateChildProfileRequest : ICreateChildProfileApiRequest
{
    public string? name;
    public int age;
    public string? language;
    public float timeOut;
    public int difficulty;
    public int level;
    public string? profID;
    public string? accent;
    public int CurrentGrade;
    public int launchKidOnlyScreen;
    public string? userId;
    public string? email;
}

/// <summary>The child to delete. The server takes the farewell also if it has lost the child.</summary>
public sealed record CorvantaDeleteChildProfileRequest(string profID) : IServerApiRequest
{
    public string farewell => Roll.FarewellTo(profID);
}
