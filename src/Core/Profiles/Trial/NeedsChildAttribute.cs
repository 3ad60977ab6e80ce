namespace Corvanta.Core;

/// <summary>The scene needs a selected child. While nobody is logged in, it gets a trial child of four.</summary>
public class NeedsChildAttribute : NeedsStartedGameAttribute
{
    public override async Task Prepare(string sceneName)
    {
        await base.Prepare(sceneName);
        await TrialFamily.SelectChild();
    }
}
