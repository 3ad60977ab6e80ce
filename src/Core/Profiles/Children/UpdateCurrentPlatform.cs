using System.Text.Json.Serialization;

namespace Corvanta.ServerSystem;

/// <summary>
/// Moves a child to the other half: on the server, and once that has agreed, on the device. Await it before the
/// child can be chosen again; it answers whether the child has moved.
/// </summary>
public static class UpdateCurrentPlatform
{
    public static Task<bool> UpdateCurrentPlatformToServer(string profileId, string platform) =>
        Send(new Move(profileId, platform, "1"));

    /// <summary>With the grade and the starting stage that suit the age.</summary>
    public static Task<bool> UpdateChildDataAccordingToABTestInServer(string profileId, string platform, int age)
    {
        var grade = age <= 5 ? "1" : "30";
        return Send(new Move(profileId, platform, grade, grade));
    }

    /// <summary>In the newer half, at another stage than the child first began.</summary>
    public static Task<bool> BeginAnew(string profileId, string stage) =>
        Send(new Move(profileId, Constants.PLATFORM_VADAVIZEZA, stage, stage));

    /// <summary>Back to the newer half, where the child began: on the device at once, even if the server is silent.</summary>
    public static async Task<bool> BringHome(ChildProfileData child)
    {
        var move = new Move(child.profID, Constants.PLATFORM_VADAVIZEZA, child.InitialStageAssigned);
        await UpdateCurrentPlatformLocaly(move);
        return await Send(move);
    }

    static async Task<bool> Send(Move move)
    {
        var response = await ProfileSystem.EditChildProfile(move);
        if (response is ServerErrorResponse)
        {
            Log.Warning($"The child stays in its half. {response.ErrorMessage}");
            return false;
        }
        await UpdateCurrentPlatformLocaly(move);
        Log.Info("do nothing :: " + response.Response);
        return true;
    }

    static Task UpdateCurrentPlatformLocaly(Move move)
    {
        var family = ModuleRegistry.Instance.GetModule<IUserDataService>();
        if (family.UserData.AllChildProfiles.Find(child => child.profID == move.profID) is not { } moved)
            return Task.CompletedTask;
        (moved.CurrentPlatform, moved.CurrentGrade) = (move.CurrentPlatform, move.CurrentGrade);
        moved.InitialStageAssigned = move.InitialStageAssigned ?? moved.InitialStageAssigned;
        family.OnChildDataUpdated();
        return family.Saved;
    }

    sealed record Move(
        string profID,
        string CurrentPlatform,
        string CurrentGrade,
        [property: JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] string? InitialStageAssigned = null
    ) : IEditChildProfileRequest;
}
