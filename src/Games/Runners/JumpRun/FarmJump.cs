using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A hen takes a new colour, and looks for eggs like her.</summary>
[Scene("Farm Jump"), NeedsLesson]
public sealed class FarmJump() : WishRun(new Farmyard(), new EvenPlan(hasHurdles: false), each: 3, Colour.Marigold)
{
    // Her feathers turn before her words are over.
    private protected override Story Wish()
    {
        Runner.Paper.Wear(Hen.LookOf(Land.TintOf(Wanted)));
        return base.Wish();
    }

    private protected override Story Celebrate()
    {
        Runner.Play("dance");
        Sounds.Victory.Play();
        yield return Wait.Seconds(5);
    }
}
