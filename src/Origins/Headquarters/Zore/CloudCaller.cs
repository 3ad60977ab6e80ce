namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>For whoever works on it: new points among clouds. The second name shows a level being completed, and all that follows.</summary>
[Scene("CloudCaller", false)]
[Scene("CloudCaller Level", true)]
[HQ.NeedsTraveller(LevelBefore)]
public sealed class CloudCaller(bool completesLevel) : Storyboard
{
    const int LevelBefore = 1;

    readonly CloudTransitionHandlerInUICanvas clouds = new();

    protected override IEnumerable<Asset> Needs =>
        [.. ZoreCollectionEventView.Needs, .. CloudTransitionHandlerInUICanvas.Needs];

    protected override void Cast() => Put("Clouds", clouds).Shut();

    protected override Story Play()
    {
        yield return Wait.Seconds(1);
        var hasEnded = false;
        if (completesLevel)
            Put("View", new ZoreCollectionEventView()).ShowPointCollectionProgress(CompleteLevel(), End);
        else
            ZoreCollection.Begin(new(PointsRequired: 10, PointsBefore: 2, PointsAfter: 3), LevelBefore, End);
        yield return Wait.Until(() => hasEnded);
        yield return clouds.ClearCloud();
        Object.Add(Cue.End());

        void End() => hasEnded = true;
    }

    // Plays one game after another.
    static PointCollectionWithLevelUpResponse CompleteLevel()
    {
        for (var game = 0; ; game++)
        {
            ActivityProgressRecorder.RecordMinigameCompletion($"Game {game}");
            if (Progression.EventCheck() is not PointCollectionWithLevelUpResponse reached)
                continue;
            Impl.LevelUp.ProcessRewards(reached.LevelUpRewards);
            return reached;
        }
    }
}
