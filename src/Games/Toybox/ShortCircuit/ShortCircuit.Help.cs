using Sounds = Corvanta.Games.Toybox.ShortCircuitGame.ShortCircuitDB;

namespace Corvanta.Games.Toybox.ShortCircuitGame;

// For a child that waits, and more with each cog that does not fit.
public sealed partial class ShortCircuit
{
    // The first time the word is heard again, then the right pair lights up, and at last only that is left.
    Story Help(int times, Cog wrong, Slot slot)
    {
        wrong.Dim(SlotFor(wrong) == null);
        var right = cogs.Find(cog => IsFree(cog) && slot.Takes(cog)) ?? RightCog;
        if (times == 1)
        {
            yield return Wait.While(() => Guide.IsSpeaking);
            Repeat();
        }
        else if (right != null)
        {
            Sounds.CorrectAnswerHighlight.Play();
            SlotFor(right)?.Glow(2);
            yield return right.Pulse();
            if (times > 2)
                LeaveOnly(right);
        }
    }

    // Meanwhile the child may have put it in its place, or help for another slot has left another one.
    void LeaveOnly(Cog right)
    {
        if (!IsFree(right))
            return;
        right.IsLast = true;
        Sounds.CogDrop.Play();
        cogs.FindAll(cog => cog != right && IsFree(cog) && !cog.Dragged && !cog.Slotted).ForEach(cog => cog.DropOff());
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
