namespace Corvanta.HQ;

/// <summary>Opened by itself, the scene finds a child whose story has begun and who has reached a level.</summary>
public class NeedsTravellerAttribute(int level = 0) : NeedsClassicChildAttribute
{
    public override async Task Prepare(string sceneName)
    {
        await base.Prepare(sceneName);
        if (!Progression.IsStarted)
            Progression.SetStarted();
        for (var game = 0; Progression.CurrentLevel < level; game++)
        {
            ActivityProgressRecorder.RecordMinigameCompletion($"Game {game}");
            Progression.EventCheck();
        }
    }
}
