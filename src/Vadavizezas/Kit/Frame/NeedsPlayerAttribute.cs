using Corvanta.Dovodizudud.OpeningExperience;

namespace Corvanta.Vadavizeza;

/// <summary>
/// The scene needs somebody who plays. If nobody does, it gets a trial child who is past the opening experience. That
/// takes no server and no tables, so it opens at once.
/// </summary>
public class NeedsPlayerAttribute : PreparationAttribute
{
    public override Task Prepare(string sceneName)
    {
        if (!DataSystem.IsUserInitialized())
        {
            DataSystem.SeatDummyUser();
            OEDataUtility.EnsureOpeningExperienceIsComplete();
        }
        return Task.CompletedTask;
    }
}
