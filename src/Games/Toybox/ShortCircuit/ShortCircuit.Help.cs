using Sounds = Corvanta.Games.Toybox.ShortCircuitGame.ShortCircuitDB;

namespace Corvanta.Games.Toybox.ShortCircuitGame;

// For a child that waits, and more with each cog that does not fit.
public sealed partial class ShortCircuit
{
    // It shines, like its place, until it is there.
    Cog? pointedOut;

    Routine? repeating;
    Routine? bouncing;

    // "Which wheel did the robot say?" is hard to answer for a child that has forgotten.
    protected override Beat? RemindOfTask() => base.RemindOfTask() == null ? null : RepeatWhenQuiet();

    // The word is heard again. The second time the right pair lights up too, and at last only that is left.
    void HelpWith(Slot slot)
    {
        RepeatWhenQuiet();
        if (MissesNow < MissesBeforePointing)
            return;
        if ((cogs.Find(cog => IsFree(cog) && slot.Takes(cog)) ?? RightCog) is not { } right)
            return;
        Sounds.CorrectAnswerHighlight.Play();
        pointedOut = right;
        right.Pulse();
        if (MissesNow < MissesBeforeLeavingOne)
            return;
        Sounds.CogDrop.Play();
        right.Show(Help.PointOut);
        cogs.FindAll(cog => cog != right && IsFree(cog) && cog.IsAtHome).ForEach(cog => cog.Show(Help.StepBack));
    }

    // When nobody speaks, and the child's hands are free. Only the latest wish counts.
    Routine RepeatWhenQuiet()
    {
        repeating?.Stop();
        return repeating = StartRoutine(Repeating());

        Story Repeating()
        {
            yield return Wait.While(() =>
                Guide.IsSpeaking || Ducking.IsAnyoneHeard() || cogs.Exists(cog => cog.Dragged)
            );
            if (IsRowOpen)
                Repeat();
            yield return Wait.While(() => saying is { IsRunning: true });
        }
    }

    // Dropped beside all places that would take it. In practice, so goes every wrong one.
    void Return(Cog cog)
    {
        Sounds.Kachunk.Play();
        var place = cog.Object.Position.AsVector2();
        if (slots.Exists(slot => slot.SlotActive && slot.Object.Need<Collider>().Contains(place)))
            Guide.Say(Moment.Miss);
        SlotFor(cog)?.Glow(Wait.Seconds(1));
        RepeatWhenQuiet();
    }

    Routine Bounce() => bouncing = StartRoutine(Bouncing());

    Story Bouncing()
    {
        foreach (var cog in cogs.Where(IsFree))
        {
            cog.Pulse();
            yield return Wait.Seconds(0.4f);
        }
    }

    Beat Demonstrate() =>
        (pointedOut ?? RightCog) is { } cog && SlotFor(cog) is { } slot
            ? Hand.Drag(cog, slot.Object.Position.AsVector2())
            : Wait.Frame;
}
