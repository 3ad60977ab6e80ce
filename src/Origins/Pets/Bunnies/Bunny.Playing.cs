namespace Corvanta.PetRoom;

// What it does when it needs nothing.
public sealed partial class Bunny
{
    const float Beside = 1.75f;
    const float LongestOnASpot = 40;

    Bunny? host;

    /// <summary>One of its pastimes, as often as its nature says.</summary>
    Story Amuse()
    {
        if (Clock.Time - movedAt > LongestOnASpot)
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
            (Nature.Dances, () => Dance(kind, 3)),
            (Nature.Hops, () => Wander(elsewhere: false)),
            (Nature.Burrows, () => Wander(elsewhere: true)),
            (Nature.Friends, VisitFriend),
            (Nature.Naps, () => Nap(Chance.Range(8, 16))),
            (Nature.Sits, () => Sit(Chance.Range(1, 4))),
        ];
        var dice = Chance.Value * pastimes.Sum(pastime => pastime.Weight);
        foreach (var (weight, begin) in pastimes)
            if ((dice -= weight) < 0)
                return begin();
        return ShowOff();
    }

    Story Do(string motion, float seconds)
    {
        Play(motion);
        yield return Wait.Seconds(seconds);
    }

    /// <summary>Its own little act, to which whoever is near looks up.</summary>
    Story ShowOff()
    {
        room.Happens(this);
        var act = Actor.Puppet.Clip("own");
        var playing = Actor.Play(act);
        switch (Name)
        {
            case "Puff":
                yield return Wait.Seconds(1.5f);
                Sound("BunnySneeze");
                Particles.Burst(ParticleKind.Dust with { Burst = 14 }, Head);
                room.Startle(this);
                break;
            case "Patch":
                yield return Wait.Seconds(1.9f);
                Sound("BunnyBigJump", 0.6f);
                room.Startle(this);
                break;
            case "Twirl":
                yield return Wait.Seconds(0.36f);
                yield return Wait.For(Spin(1.3f));
                break;
            case "Mop":
                yield return Wait.Seconds(0.5f);
                Sound("BunnyLanding", 0.7f);
                Particles.Burst(ParticleKind.Dust with { Burst = 5 }, Here);
                break;
        }
        yield return playing;
    }

    /// <summary>A card that turns about its middle.</summary>
    Story Spin(float seconds)
    {
        const float turns = 2.5f;
        yield return Tween
            .Over(body, seconds, share => body.LocalScale = new Vector3(MathF.Cos(share * turns * MathF.Tau), 1, 1))
            .Eased(Ease.InOutSine)
            .Finally(() => body.LocalScale = Vector3.One);
    }

    Story Dig()
    {
        Play("dig");
        for (var scoop = 0; scoop < 3; scoop++)
        {
            yield return Wait.Seconds(0.4f);
            Particles.Burst(PetSounds.Earth, Here + new Vector2(0.5f * Meadow.Size, 0));
        }
        yield return Wait.Seconds(0.4f);
        yield return Wait.For(Do("look", 2.8f));
    }

    /// <summary>Its own dance, or one that another has taught it.</summary>
    internal Story Dance(int ofKind, int rounds)
    {
        var dance = PetBunnies.All[ofKind].Clip("dance");
        Actor.Play(dance);
        yield return Wait.Seconds(dance.Length * rounds);
        Play("idle");
    }

    /// <summary>Watches for a moment, and then dances along.</summary>
    internal Story Copy(Bunny dancer, float late)
    {
        focus = () => dancer.Head;
        yield return Wait.Seconds(late);
        yield return Wait.For(Dance(dancer.Kind, 3));
    }

    /// <summary>There is something on its head.</summary>
    internal Story HoldStill()
    {
        Play("amazed");
        yield return Wait.Seconds(9);
    }

    internal Story Race(float lane, Action ready, Func<bool> hasBegun, Action arrived)
    {
        yield return Wait.For(HopTo(Meadow.Spot(0.04f, lane)));
        ready();
        Play("look");
        yield return Wait.Until(hasBegun);
        yield return Wait.Seconds(Chance.Range(0, 0.3f));
        yield return Wait.For(HopTo(Meadow.Spot(0.92f - 0.12f * lane, lane)));
        arrived();
        yield return Wait.For(Do(Chance.Value < 0.5f ? "cheer" : "leap", 1.9f));
    }

    internal Story BeStartled()
    {
        yield return Wait.Seconds(Chance.Range(0, 0.15f));
        yield return Wait.For(Do("startle", 1));
        if (Chance.Value < 0.6f)
            yield return Wait.For(Do("giggle", 1.4f));
    }

    /// <summary>The child is back.</summary>
    internal Story Greet()
    {
        Play("startle");
        yield return Wait.Seconds(0.7f);
        yield return Wait.For(HopTo(Meadow.Keep(Here - new Vector2(0, 0.6f))));
        Sound("BunnyWaving", 0.5f);
        yield return Wait.For(Chance.Value < 0.5f ? Do("wave", 2.2f) : Do("cheer", 1.9f));
    }

    /// <summary>Goes to somebody who has time, and does something with it.</summary>
    Story VisitFriend()
    {
        if (room.FriendFor(this) is not { } friend)
        {
            yield return Wait.For(Wander(elsewhere: false));
            yield break;
        }
        using var visit = friend.Receive(this);
        var side = Here.X < friend.Here.X ? -1 : 1;
        yield return Wait.For(HopTo(friend.Here + new Vector2(side * Beside * Meadow.Size, -0.04f)));
        if (friend.host != this)
            yield break;
        focus = () => friend.Head;
        switch (Chance.Range(0, 4))
        {
            case 0:
                Play("nuzzle");
                friend.Play("nuzzle");
                yield return Wait.Seconds(0.7f);
                Particles.Burst(ParticleKind.Hearts with { Burst = 3 }, (Head + friend.Head) / 2);
                yield return Wait.Seconds(1.2f);
                break;
            case 1:
                // One shows it, and the other tries.
                yield return Wait.For(Dance(kind, 2));
                friend.Actor.Play(PetBunnies.All[kind].Clip("dance"));
                yield return Wait.Seconds(0.4f);
                yield return Wait.For(Dance(kind, 2));
                friend.Play("idle");
                break;
            case 2:
                Play("giggle");
                Sound("BunnySillyFace", 0.4f);
                yield return Wait.Seconds(0.5f);
                friend.Play("giggle");
                yield return Wait.Seconds(1.4f);
                break;
            default:
                yield return Wait.For(room.Ball.PlayWith(this, friend));
                break;
        }
    }

    /// <summary>Stays and looks at its visitor until that one lets it go.</summary>
    Visit Receive(Bunny visitor)
    {
        Begin(Entertain(visitor));
        return new Visit(this, visitor);
    }

    Story Entertain(Bunny visitor)
    {
        host = visitor;
        try
        {
            focus = () => visitor.Head;
            yield return Wait.While(() => host == visitor);
        }
        finally
        {
            host = null;
        }
    }

    readonly struct Visit(Bunny friend, Bunny visitor) : IDisposable
    {
        public void Dispose()
        {
            if (friend.host == visitor)
                friend.host = null;
        }
    }
}
