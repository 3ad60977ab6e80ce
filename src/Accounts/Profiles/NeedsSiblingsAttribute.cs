namespace Corvanta.Accounts;

/// <summary>While nobody is logged in, the scene gets a trial family of two: a new only child is never asked who plays.</summary>
public sealed class NeedsSiblingsAttribute : NeedsStartedGameAttribute
{
    public override async Task Prepare(string sceneName)
    {
        await base.Prepare(sceneName);
        if (!Household.Service.IsLoggedIn)
            await TrialFamily.SignUp(TrialFamily.Age, 6);
    }
}
