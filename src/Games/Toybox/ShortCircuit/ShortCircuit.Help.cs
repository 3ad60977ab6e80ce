using Sounds = Corvanta.Games.Toybox.ShortCircuitGame.ShortCircuitDB;

namespace Corvanta.Games.Toybox.ShortCircuitGame;

// For a child that waits, and more with each cog that does not fit.
public sealed partial class ShortCircuit
{
    // Its place shines until it is there.
    Cog? pointedOut;

    // The first time the word is heard again, then the right pair lights up, and at last only that is left.
    void HelpWith(Slot slot)
    {
        if (MissesNow < MissesBeforePointing)
        {
            StartRoutine(RepeatAfterGuide());
            return;
        }
        if ((cogs.Find(cog => IsFree(cog) && slot.Takes(cog)) ?? RightCog) is not { } right)
            return;
        Sounds.CorrectAnswerHighlight.Play();
        pointedOut = right;
        right.Pulse();
        if (MissesNow < MissesBeforeLeavingOne)
            return;
        Sounds.CogDrop.Play();
        right.Show(Help.PointOut);
        cogs.FindAll(cog => cog != right && IsFree(cog) && !cog.Dragged && !cog.Slotted)
            .ForEach(cog => cog.Show(Help.StepBack));
    }

    Story RepeatAfterGuide()
    {
        yield return Guide.Finishes();
        Repeat();
    }

    // Dropped beside all places that would take it.
    void Return(Cog cog)
    {
        Sounds.Kachunk.Play();
        SlotFor(cog)?.Glow(1);
    }

    Routine Bounce() => StartRoutine(Bouncing());

    Story Bouncing()
    {
        foreach (var cog in cogs.Where(IsFree))
        {
            cog.Pulse();
            yield return Wait.Seconds(0.4f);
        }
    }

    Beat Demonstrate() =>
        RightCog is { } cog && SlotFor(cog) is { } slot ? Hand.Drag(cog, slot.Object.Position.AsVector2()) : Wait.Frame;
}
