using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A leprechaun gathers the coins for his pot.</summary>
[Scene("Leprechaun Jump"), NeedsLesson]
public sealed class LeprechaunJump()
    : WishRun(new RainbowMeadow(), new EvenPlan(hasHurdles: true), each: 4, Colour.Leaf)
{
    private protected override Story Celebrate()
    {
        Runner.Play("dance");
        Sounds.Victory.Play();
        yield return Wait.Seconds(5);
    }
}
