namespace Corvanta.Managers.Profile;

// The family's other devices add children and save records too.
public sealed partial class ProfileManager
{
    // A child who has chosen its picture is waiting.
    const float Patience = 2;

    const int Broken = 500;

    Task refresh = Task.CompletedTask;
    Task inStep = Task.CompletedTask;

    public Task RefreshChildren(Func<bool> isInUse)
    {
        if (refresh.IsCompleted)
            refresh = Refresh(isInUse);
        inStep = Task.WhenAny(refresh, Wait.RealSeconds(Patience).AsTask());
        return refresh;
    }

    public Task ChildrenInStep() => inStep;

    async Task Refresh(Func<bool> isInUse)
    {
        if (ProfileSystem.SessionHandler == null)
            return;
        // The record was damaged, and only the login is left of it.
        if (Family.User == null)
            await SessionWeb.LogInAgain(Family.Password);
        var parent = Family.UserId;
        var response = await ProfileSystem.GetChildProfiles();
        // Whoever keeps another server hears of it there.
        if (response is ServerErrorResponse { ResponseCode: Broken } && GameSettings.Current.IsServerInside)
            ParentNotices.Tell(Trouble.BrokenBackEnd);
        if (response is not GetChildProfilesResponse list || Family.UserId != parent)
            return;
        if (isInUse())
        {
            Family.AllChildProfiles.ForEach(ChildProgress.Catch);
            return;
        }
        // Older servers tell neither.
        if (list.email != "")
        {
            Family.Username = list.email;
            Family.User?.profiles_allowed = list.profiles_allowed;
        }
        // The server may never have heard that a child is past its first screen.
        foreach (var known in Family.AllChildProfiles)
            list.numberofProfiles.Find(child => child.profID == known.profID)?.launchKidOnlyScreen =
                known.launchKidOnlyScreen;
        _userDataService.OnChildDataFetched(list);
    }
}
