/*
 * Sends one onlooker through the doors once the first door of a row has been completed.
 * SendVisitor, called by DoorComplete, picks the way in and out and starts Visit as a routine of
 * its own, so the row can be played on meanwhile. Visit then waits, with the visitor hidden, for
 * the child to open the exit.
 */
using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

// An onlooker hops in at the first open door, and comes out at another one, as soon as the child opens that.
abstract partial class LetterDoors
{
    const float SizeInside = 0.6f;
    const float LeapSeconds = 0.7f;

    /// <summary>
    /// Onlookers take turns from the end of the list: with two of them, level 0 sends the last,
    /// level 1 the first, level 2 the last again.
    /// </summary>
    void SendVisitor()
    {
        var entrance = DoorsInPlay.Find(door => door.ActiveState == Door.State.Appear);
        var exit = DoorsInPlay.FindAll(door => door.ActiveState == Door.State.Closed).Random();
        // The next letter makes the other one curious.
        if (entrance != null && exit != null)
            StartRoutine(Visit(Onlookers[^(1 + activeLevel % Onlookers.Count)], entrance, exit));
    }

    Story Visit(Actor visitor, Door entrance, Door exit)
    {
        // Taken before the first leap shrinks and moves the visitor, as the last leap brings it
        // back to both.
        var (home, size) = (visitor.Object.Position.AsVector2(), visitor.Object.LocalScale.AsVector2());
        Sounds.EndingJump.Play();
        visitor.Play("cheer");
        yield return Leap(entrance.Middle, size * SizeInside);
        visitor.Object.IsOn = false;
        exit.Stir();
        if (activeLevel == 0)
            Announce(Sounds.WhereIsHe, unless: () => exit.ActiveState != Door.State.Closed);

        // Letter still counts as shut, so the visitor stays hidden until the exit has left both
        // states.
        yield return Wait.While(() => exit.ActiveState is Door.State.Closed or Door.State.Letter);
        visitor.Object.IsOn = true;
        visitor.Object.Position = new Vector3(exit.Middle, 0);
        Sounds.EndingJump.Play();
        Particles.Burst(ParticleKind.Stars, exit.Middle);
        visitor.Play("surprise");
        yield return Leap(home, size);
        visitor.Play("cheer");

        Beat Leap(Vector2 place, Vector2 newSize) =>
            Wait.All(visitor.JumpTo(place, 1.6f, LeapSeconds), visitor.ScaleTo(newSize, LeapSeconds));
    }
}
