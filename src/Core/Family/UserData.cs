using Mirolune.DataService.Attributes.Runtime.Attributes;

namespace Corvanta.Services.UserData;

/// <summary>Who is logged in on this device. The password and the session never stand in its file.</summary>
public sealed class UserData
{
    public bool IsLoggedIn { get; set; }

    public string UserId { get; set; } = "";

    /// <summary>As the server sent it, without "?session_id=".</summary>
    [SaveLocal]
    public string SessionId { get; set; } = "";

    /// <summary>The parent's e-mail address.</summary>
    public string Username { get; set; } = "";

    [SaveLocal]
    public string Password { get; set; } = "";

    public User? User { get; set; }

    /// <summary>As last fetched, in the server's order.</summary>
    public List<ChildProfileData> AllChildProfiles
    {
        get;
        set => field = value ?? [];
    } = [];

    /// <summary>The level up to which the classic half's content has been downloaded.</summary>
    public int ResourceDownloadLevel { get; set; }
}
