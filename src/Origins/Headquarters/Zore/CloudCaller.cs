namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>
/// For whoever works on it: new points among clouds. The further names show how a child completes a level, and all that
/// follows: a story, a golden section with a bunny, the whole key.
/// </summary>
[Scene("CloudCaller", 0)]
[Scene("CloudCaller Story", 2)]
[Scene("CloudCaller Bunny", 3)]
[Scene("CloudCaller Key", 24)]
[HQ.NeedsTraveller]
public sealed class CloudCaller(int level) : Storyboard
{
    readonly CloudTransitionHandlerInUICanvas clouds = new();

    protected override IEnumerable<Asset> Needs =>
        [.. ZoreCollectionEventView.Needs, .. CloudTransitionHandlerInUICanvas.Needs];

    protected override void Cast() => Put("Clouds", clouds).Shut();

    protected override Story Play()
    {
        yield return Wait.Seconds(1);
        var hasEnded = false;
        if (level > 0)
            Put("View", new ZoreCollectionEventView()).ShowPointCollectionProgress(CompleteLevel(), End);
        else
            ZoreCollection.Begin(new(PointsRequired: 10, PointsBefore: 2, PointsAfter: 3), 1, End);
        yield return Wait.Until(() => hasEnded);
        yield return clouds.ClearCloud();
        Object.Add(Cue.End());

        void End() => hasEnded = true;
    }

    // Plays one game after another.
    PointCollectionWithLevelUpResponse CompleteLevel()
    {
        // Nothing more can come to a child that has been here before.
        if (Progression.HasFinishedAllLevels)
        {
            Progression.FreshStart();
            Progression.SetStarted();
        }
        for (var game = 0; ; game++)
        {
            ActivityProgressRecorder.RecordMinigameCompletion($"Game {game}");
            var answer = Progression.EventCheck();
            if (answer is not PointCollectionWithLevelUpResponse reached || Progression.CurrentLevel < level)
                continue;
            Impl.LevelUp.ProcessRewards(reached.LevelUpRewards);
            return reached;
        }
    }
}
