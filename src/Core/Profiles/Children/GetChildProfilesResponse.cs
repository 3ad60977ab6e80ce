using Mirolune.ApiManager;

namespace Mirolune.ProfileSystem.Data;

/// <summary>The children of an account.</summary>
public sealed class GetChildProfilesResponse : IServerApiResponse
{
    /// <summary>Despite its name, the children themselves.</summary>
    public List<ChildProfileData> numberofProfiles = [];

    public string accent = "";

    public string Response { get; set; } = "";

    public bool Status { get; set; }

    public string ErrorMessage => "";
}
