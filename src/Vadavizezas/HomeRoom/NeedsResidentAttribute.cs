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
        // Its way out leads to the train, and not to the greeting of a newcomer.
        ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild!.launchKidOnlyScreen = 0;
        VadavizezasProgressionDataUtility.Save(new FIMASaveData { FIMAShown = true });
    }
}
