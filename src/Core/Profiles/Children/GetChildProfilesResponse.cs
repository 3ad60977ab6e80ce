namespace Mirolune.ProfileSystem.Data;

/// <summary>The children of an account.</summary>
public sealed class GetChildProfilesResponse : ServerApiResponse
{
    /// <summary>Despite its name, the children themselves.</summary>
    public List<ChildProfileData> numberofProfiles = [];

    public string accent = "";

    /// <summary>The parent's. It may have been corrected on another device.</summary>
    public string email = "";

    /// <summary>For so many children the account has room.</summary>
    public int profiles_allowed;

    /// <summary>To the children who have left.</summary>
    public List<string> farewells = [];
}
