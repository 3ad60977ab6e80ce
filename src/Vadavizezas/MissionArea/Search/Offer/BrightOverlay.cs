namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>The sheet of paper that hides the change from the area to a game.</summary>
public sealed class BrightOverlay(Cover cover) : Component
{
    const float LeavingSeconds = .5f;

    public Beat Close(Rgba paper, float seconds)
    {
        (cover as PaperCover)?.Paper = paper;
        return cover.Close(seconds);
    }

    /// <summary>To somebody who outlives the scene.</summary>
    public void MoveMe(StageObject parent) => Object.SetParent(parent);

    /// <summary>It is pulled away first.</summary>
    public void DestroyMe() => StartRoutine(Leave());

    Story Leave()
    {
        yield return cover.Open(LeavingSeconds);
        Object.Destroy();
    }
}
