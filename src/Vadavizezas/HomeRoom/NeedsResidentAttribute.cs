using Corvanta.MissionArea.FIMA;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The scene needs a child who is at home in this half: chosen, with its records, and past its first visits.</summary>
public sealed class NeedsResidentAttribute : NeedsHandOverAttribute
{
    public override async Task Prepare(string sceneName)
    {
        await base.Prepare(sceneName);
        DataSystem.InitUser();
        await DataSystem.InitializePlatformFlowData();
        OriginsTransitions.EnsureOpeningExperienceIsComplete();
        VadavizezasProgressionDataUtility.Save(new FIMASaveData { FIMAShown = true });
    }
}
