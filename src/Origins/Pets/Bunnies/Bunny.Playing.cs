/*
 * Chooses and plays the pastimes of a bunny that needs nothing. Amuse draws one by the weights in
 * its Nature, after first seeing whether it ought to move on. Most of the short ones go through
 * Do, which notes a motion, plays it and waits. ShowOff plays the act of its own and times sounds
 * and dust to it by name, and Dance is shared with the stories about friends.
 */
namespace Corvanta.PetRoom;

// What it does when it needs nothing.
public sealed partial class Bunny
{
    const float LongestOnASpot = 40;

    /// <summary>One of its pastimes, as often as its nature says.</summary>
    Story Amuse()
    {
        // HopTo sets movedAt on arrival. One that has stayed longer than this, or that is covered,
        // moves without any draw.
        if (Clock.Time - movedAt > LongestOnASpot || room.IsCovered(this))
            return Wander(elsewhere: false);
        (float Weight, Func<Story> Begin)[] pastimes =
        [
            (Nature.Own, ShowOff),
            (Nature.Looks, () => Do("look", 2.8f)),
            (Nature.Sniffs, () => Do("sniff", 2.2f)),
            (Nature.Washes, () => Do("wash", 3.6f)),
            (Nature.Nibbles, () => Do("nibble", 2.6f)),
            (Nature.Leaps, () => Do("leap", 1.5f)),
            (Nature.Digs, Dig),
            (Nature.Dances, DanceAlone),
            (Nature.Hops, () => Wander(elsewhere: false)),
            (Nature.Burrows, () => Wander(elsewhere: true)),
            (Nature.Friends, VisitFriend),
            (Nature.Naps, () => Nap(Chance.Range(8, 16))),
            (Nature.Sits, () => Sit(Chance.Range(1, 4))),
        ];
        // The draw falls somewhere along the weights laid end to end. With weights 2, 1 and 1 and
        // a chance of 0.6 it starts at 2.4; the first leaves 0.4 and the second -0.6, so the
        // second is begun. A weight of 0 is never drawn.
        var dice = Chance.Value * pastimes.Sum(pastime => pastime.Weight);
        foreach (var (weight, begin) in pastimes)
            if ((dice -= weight) < 0)
                return begin();
        // Reached when no weight brings the dice below zero, as when all are 0 or rounding leaves
        // a rest.
        return ShowOff();
    }

    /// <summary>
    /// The seconds are given by the caller and not read from the clip, so they have to fit the
    /// motion.
    /// </summary>
    Story Do(string motion, float seconds)
    {
        room.Remarks.Note(this, motion);
        Play(motion);
        yield return Wait.Seconds(seconds);
    }

    /// <summary>Its own little act, to which whoever is near looks up.</summary>
    Story ShowOff()
    {
        room.Happens(this);
        var act = Actor.Puppet.Clip("own");
        // Kept so that the end of the method can wait for the act. The cues below run beside it,
        // counted from this moment.
        var playing = Actor.Play(act);
        switch (Name)
        {
            case "Puff":
                yield return Wait.Seconds(1.5f);
                Sound("BunnySneeze");
                room.Remarks.Note(this, "own");
                Particles.Burst(ParticleKind.Dust with { Burst = 14 }, Head);
                room.Startle(this);
                break;
            case "Patch":
                yield return Wait.Seconds(1.9f);
                Sound("BunnyBigJump", 0.6f);
                room.Remarks.Note(this, "own");
                room.Startle(this);
                break;
            case "Twirl":
                room.Remarks.Note(this, "own");
                // Waits for the right moment in the act before the card starts to turn.
                yield return Wait.Seconds(0.36f);
                yield return Wait.For(Spin(1.3f));
                break;
            case "Mop":
                yield return Wait.Seconds(0.5f);
                Sound("BunnyLanding", 0.7f);
                Particles.Burst(ParticleKind.Dust with { Burst = 5 }, Here);
                room.Remarks.Note(this, "own");
                break;
            default:
                room.Remarks.Note(this, "own");
                break;
        }
        yield return playing;
    }

    /// <summary>A card that turns about its middle.</summary>
    Story Spin(float seconds)
    {
        const float turns = 2.5f;
        // The cosine narrows the body to nothing and widens it again mirrored, which looks like
        // turning. After 2.5 turns it stands at -1, the wrong way round, so the scale is put back
        // at the end.
        yield return Tween
            .Over(body, seconds, share => body.LocalScale = new Vector3(MathF.Cos(share * turns * MathF.Tau), 1, 1))
            .Eased(Ease.InOutSine)
            .Finally(() => body.LocalScale = Vector3.One);
    }

    Story Dig()
    {
        room.Remarks.Note(this, "dig");
        Play("dig");
        for (var scoop = 0; scoop < 3; scoop++)
        {
            yield return Wait.Seconds(0.4f);
            Particles.Burst(PetSounds.Earth, Here + new Vector2(0.5f * Meadow.Size, 0));
        }
        yield return Wait.Seconds(0.4f);
        yield return Wait.For(Do("look", 2.8f));
    }

    Story DanceAlone()
    {
        // Noted here and not in Dance, which also serves copying and teaching.
        room.Remarks.Note(this, "dance");
        return Dance(kind, 3);
    }

    /// <summary>Its own dance, or one that another has taught it.</summary>
    internal Story Dance(int ofKind, int rounds)
    {
        // The clip comes from the kind asked for, but this bunny's own actor plays it.
        var dance = PetBunnies.All[ofKind].Clip("dance");
        Actor.Play(dance);
        // Rounds are counted in lengths of the clip. Waiting doesn't stop the dance, so idle has
        // to follow.
        yield return Wait.Seconds(dance.Length * rounds);
        Play("idle");
    }
}
