namespace Corvannta.HQ;

/// <summary>Its object shows only to a child who has reached a level.</summary>
public sealed class HQEnableBasedOnProgression(int progressionLevel) : Component
{
    protected override void OnFirstFrame() =>
        Object.IsOn =
            Progression.IsInitialized
            && Progression.HasLoadedData
            && Progression.IsStarted
            && Rewards.LevelReached >= progressionLevel;
}
