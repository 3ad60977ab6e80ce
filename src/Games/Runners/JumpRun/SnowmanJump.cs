using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A snowman fills his sack with shapes.</summary>
[Scene("Snowman Jump"), NeedsLesson]
public sealed class SnowmanJump() : WishRun(new SnowyStreet(), new EvenPlan(hasHurdles: false), each: 4, Colour.Lapis)
{
    private protected override Story Celebrate()
    {
        Runner.Play("dance");
        Sounds.Victory.Play();
        yield return Wait.Seconds(5);
    }
}
