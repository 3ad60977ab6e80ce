using Corvanta.Dovodizudud.OpeningExperience;

namespace Corvanta.Dovodizudud;

/// <summary>The scene needs a child who has entered this half: its records and all tables are loaded.</summary>
public class NeedsEntryAttribute : NeedsHandOverAttribute
{
    public override async Task Prepare(string sceneName)
    {
        await base.Prepare(sceneName);
        DataSystem.InitUser();
        await DataSystem.InitializePlatformFlowData();
        OEDataUtility.Initialize();
    }
}
