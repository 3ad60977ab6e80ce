using Corvanta.Dovodizudud.OpeningExperience;

namespace Corvanta.Dovodizudud;

/// <summary>The scene needs a child who has entered this half: its records and all tables are loaded.</summary>
public class NeedsEntryAttribute : PreparationAttribute
{
    public override async Task Prepare(string sceneName)
    {
        // Derived from, it would have every game refer to Core.
        await new NeedsHandOverAttribute().Prepare(sceneName);
        DataSystem.InitUser();
        await DataSystem.InitializePlatformFlowData();
        OEDataUtility.Initialize();
    }
}
