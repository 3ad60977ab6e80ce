namespace Corvanta.Managers.Profile;

// A try that seems to have failed may have made the child, and only its answer was lost. The next try looks first.
public sealed partial class ProfileManager
{
    Doubt? doubt;

    async Task<ProfileManagerCreateChildResponse> CreateChild(NewChild wanted)
    {
        if (doubt?.Parent != Family.UserId)
        {
            // Those whom a lost account has left under this address come along with the next list.
            var before = Family.AllChildProfiles.Concat(_userDataService.ChildrenOf(Family.Username));
            doubt = new(Family.UserId, [.. before.Select(child => child.profID)]);
        }
        else if (await FetchChildren() is { } failure)
            return Failed<ProfileManagerCreateChildResponse>("Child Profile Query", failure);
        var made = Family.AllChildProfiles.Find(child =>
            doubt?.ChildrenBefore.Contains(child.profID) == false
            && (wanted.IsFirst || child.name == wanted.Name.Trim())
        );
        var answer = made == null ? await Make(wanted) : await Adopt(made, wanted);
        if (answer.Status)
            doubt = null;
        return answer;
    }

    async Task<ProfileManagerCreateChildResponse> Make(NewChild wanted)
    {
        var request = new OriginsCreateChildProfileRequest
        {
            name = wanted.Name,
            accent = wanted.Accent,
            age = wanted.Age,
            email = Family.Username,
            language = "en",
            difficulty = GameConstantsTrainer.PLAYER_DIFFICULTY,
            level = int.Parse(GameConstantsTrainer.GRADE_LEVELS.Split(',')[GameConstantsTrainer.PLAYER_DIFFICULTY]),
            timeOut = wanted.TimeOut,
            userId = Family.UserId,
        };
        var created = await ProfileSystem.CreateChildProfile(request);
        if (created is ServerErrorResponse refusal)
            return Failed<ProfileManagerCreateChildResponse>("Create Child Profile", refusal);
        if (await FetchChildren() is { } failure)
            return Failed<ProfileManagerCreateChildResponse>("Child Profile Query", failure);
        return created is CreateChildProfileResponse { data.profID: var id } && IndexOf(id) >= 0
            ? new() { Status = true, ProfileId = id }
            : Failed<ProfileManagerCreateChildResponse>("Create Child Profile", new("The child is not listed", 200));
    }

    // The parent may have changed the form between the tries.
    async Task<ProfileManagerCreateChildResponse> Adopt(ChildProfileData made, NewChild wanted)
    {
        var request = new CorvantaEditChildProfileRequest
        {
            profID = made.profID,
            name = wanted.Name,
            age = wanted.Age,
            timeOut = wanted.TimeOut,
        };
        if (await ProfileSystem.EditChildProfile(request) is ServerErrorResponse refusal)
            return Failed<ProfileManagerCreateChildResponse>("Edit Child Profile", refusal);
        UpdateChildProfileData(made, wanted.Name, wanted.Age, wanted.TimeOut);
        return new() { Status = true, ProfileId = made.profID };
    }

    /// <param name="IsFirst">Of a new account, in which any child can only be this one.</param>
    sealed record NewChild(string Name, int Age, float TimeOut, string? Accent, bool IsFirst);

    sealed record Doubt(string? Parent, HashSet<string> ChildrenBefore);
}
