namespace Mirolune.ProfileSystem.Data;

/// <summary>The server has made a child's profile.</summary>
public sealed class CreateChildProfileResponse : ServerApiResponse, ICreateChildProfileResponse
{
    public CreateChildProfileData? data;
}

public sealed class CreateChildProfileData
{
    public string profID = "";
}

/// <summary>The server has changed a child's profile.</summary>
public sealed class EditChildProfileResponse : ServerApiResponse, IEditChildProfileResponse
{
    /// <summary>Stays empty: the body is not read.</summary>
    public string profID = "";
}

/// <summary>The server has deleted a child's profile.</summary>
public sealed class DeleteChildProfileResponse : ServerApiResponse;
