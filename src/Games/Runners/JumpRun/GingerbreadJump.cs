using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A gingerbread child looks for its buttons, and wears them in the end.</summary>
[Scene("Gingerbread Jump"), NeedsLesson]
public sealed class GingerbreadJump() : TrayRun(new Kitchen(), Colour.Rose)
{
    private protected override Story Celebrate()
    {
        Runner.Play("dance");
        Sounds.Victory.Play();
        yield return Say(Sounds.GM_End);
        yield return Wait.Seconds(3);
    }
}
