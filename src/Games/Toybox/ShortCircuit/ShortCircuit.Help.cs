using Sounds = Corvanta.Games.Toybox.ShortCircuitGame.ShortCircuitDB;

namespace Corvanta.Games.Toybox.ShortCircuitGame;

// For a child that waits, and more with each cog that does not fit.
public sealed partial class ShortCircuit
{
    const float BeforeItMovesByItself = 7;

    // The first time the word is heard again, then the right pair lights up, and at last only that is left.
    Story Help(int times, Cog wrong, Slot slot)
    {
        wrong.Dim(SlotFor(wrong) == null);
        var right = cogs.Find(cog => !cog.IsFixed && slot.Takes(cog)) ?? RightCog;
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
                yield return Wait.For(LeaveOnly(right));
        }
    }

    Story LeaveOnly(Cog right)
    {
        Sounds.CogDrop.Play();
        cogs.FindAll(cog => cog != right && !cog.IsFixed).ForEach(cog => cog.DropOff());
        yield return Wait.Seconds(BeforeItMovesByItself);
        yield return Wait.While(() => Input.IsPressed);
        if (!right.IsFixed && SlotFor(right) is { } slot)
            yield return right.GoTo(slot);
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
        foreach (var cog in cogs.Where(cog => !cog.IsFixed && cog.Object.IsOn))
        {
            cog.Pulse();
            yield return Wait.Seconds(0.4f);
        }
    }

    // The hand pulls it all the way. Then it rolls back, and it is the child's turn.
    Story Demonstrate()
    {
        if (RightCog is not { } cog || SlotFor(cog) is not { } slot)
            yield break;
        var home = cog.Object.Position;
        yield return Hand.Drag(cog, slot.Object.Position.AsVector2(), moved: Carry);
        if (!Input.IsPressed && cog.Object.Position != home)
            yield return cog.RollHome();

        void Carry(Vector2 at)
        {
            if (!Input.IsPressed)
                cog.Object.Position = new Vector3(at, home.Z);
        }
    }
}
