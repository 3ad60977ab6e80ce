using Corvanta.Zadarid.Platform.OX;

namespace Corvanta.HQ;

/// <summary>
/// Opened by itself, the scene finds a child whose first day is over, and whose story has begun. One that is new has reached a level; any other keeps what
/// it has.
/// </summary>
public class NeedsTravellerAttribute : NeedsClassicChildAttribute
{
    readonly int level;

    public NeedsTravellerAttribute(int level = 0) => (this.level, IsBeforeStory) = (level, true);

    public override async Task Prepare(string sceneName)
    {
        await base.Prepare(sceneName);
        new OpeningExperienceServices().SetOXCompleted();
        if (Progression.IsStarted)
            return;
        Progression.SetStarted();
        for (var game = 0; Progression.CurrentLevel < level; game++)
        {
            ActivityProgressRecorder.RecordMinigameCompletion($"Game {game}");
            Progression.EventCheck();
        }
    }
}
