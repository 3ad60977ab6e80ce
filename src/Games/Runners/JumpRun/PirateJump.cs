using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A pirate looks for his gold.</summary>
[Scene("Pirate Jump"), NeedsLesson]
public sealed class PirateJump() : TrayRun(new Island(), Colour.Teal)
{
    private protected override Story Celebrate()
    {
        Runner.Play("dance");
        Sounds.Victory.Play();
        yield return Say(Sounds.GM_End);
        yield return Wait.Seconds(3);
    }
}
