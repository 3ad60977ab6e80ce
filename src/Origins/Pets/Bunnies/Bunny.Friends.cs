/*
 * Holds what a bunny does with other bunnies and for the child, from races and greetings to
 * visits. A visit ties two stories together through the host field of the one visited: Receive
 * starts Entertain there, which sets host and waits, while VisitFriend on the visitor's side leads
 * the play. Disposing the Visit clears host and so lets the friend go. Either side can be broken
 * off, and the other learns of it from host.
 */
namespace Corvanta.PetRoom;

// With others, and with the child.
public sealed partial class Bunny
{
    /// <summary>
    /// In sizes of the lawn, so that two bunnies keep the same distance to the eye on a small lawn.
    /// </summary>
    const float Beside = 1.75f;

    static readonly Vector2 inPaw = new(0.3f, 0.25f);

    /// <summary>
    /// The visitor it is attending to, or null. Set and cleared on the one visited, not on the
    /// visitor.
    /// </summary>
    Bunny? host;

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

    /// <summary>
    /// The caller steers the race: ready tells it that this bunny stands at the start, hasBegun is
    /// asked until it says yes, and arrived comes at the goal, before the cheering.
    /// </summary>
    internal Story Race(float lane, Action ready, Func<bool> hasBegun, Action arrived)
    {
        yield return Wait.For(HopTo(Meadow.Spot(0.04f, lane)));
        ready();
        Play("look");
        yield return Wait.Until(hasBegun);
        // A late start of up to 0.3 seconds keeps the runners from hopping in step.
        yield return Wait.Seconds(Chance.Range(0, 0.3f));
        // The goal is slanted: lane 0 ends at 0.92 and lane 1 at 0.8.
        yield return Wait.For(HopTo(Meadow.Spot(0.92f - 0.12f * lane, lane)));
        arrived();
        yield return Wait.For(Do(Chance.Value < 0.5f ? "cheer" : "leap", 1.9f));
    }

    /// <summary>What is there? And who is behind it?</summary>
    internal Story ComeTo(Vector2 place)
    {
        room.Remarks.Note(this, "come");
        yield return Wait.For(HopTo(place - new Vector2(0.5f * Meadow.Size, 0)));
        yield return Wait.For(Do("sniff", 1.5f));
        yield return Wait.For(Do("petted", 1.8f));
    }

    internal Story BeStartled()
    {
        // A small delay by chance, so that several startled at once don't jump as one.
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

    /// <summary>The child is back, and has looked after this one most: it runs right up to it, with a flower.</summary>
    internal Story BringFlower()
    {
        var flower = Actor.Pin("body").Put("Flower", PetManager.NewFlower(), inPaw).Sized(1.5f);
        flower.Order = 10;
        try
        {
            yield return Wait.For(Do("leap", 1.2f));
            yield return Wait.For(HopTo(Meadow.Spot(0.5f, 1)));
            Sound("BunnyWaving");
            yield return Wait.For(Do("wave", 2.2f));
        }
        finally
        {
            // Also runs when the story is broken off, for the flower is pinned to the body and
            // would otherwise stay in its paw.
            flower.Object.Destroy();
            // Whoever is patted meanwhile drops it; a garden that closes needs none.
            if (!room.Object.IsDestroyed)
                room.Plant(Here + new Vector2(0.9f * Meadow.Size, 0), Meadow);
        }
    }

    internal Story Wave()
    {
        Sound("BunnyWaving", 0.5f);
        Play("wave");
        yield return Wait.Seconds(2.2f);
    }

    /// <summary>Goes to somebody who has time, and does something with it.</summary>
    Story VisitFriend()
    {
        if (room.FriendFor(this) is not { } friend)
        {
            yield return Wait.For(Wander(elsewhere: false));
            yield break;
        }
        // Lets the friend go at the end of this story, whichever way it ends.
        using var visit = friend.Receive(this);
        // Stays on the side it comes from: left of the friend it aims 1.75 sizes to the left of
        // it. If that place is taken, it goes to the opposite one.
        var way = new Vector2((Here.X < friend.Here.X ? -Beside : Beside) * Meadow.Size, -0.04f);
        yield return Wait.For(HopTo(friend.Here + (room.IsTaken(friend.Here + way, this) ? -way : way)));
        // The friend may have been called away during the walk. Its Entertain has then cleared
        // host, and there is nobody to play with.
        if (friend.host != this)
            yield break;
        focus = () => friend.Head;
        switch (Chance.Range(0, 4))
        {
            case 0:
                room.Remarks.Note(this, "nuzzle");
                Play("nuzzle");
                friend.Play("nuzzle");
                yield return Wait.Seconds(0.7f);
                Particles.Burst(ParticleKind.Hearts with { Burst = 3 }, (Head + friend.Head) / 2);
                yield return Wait.Seconds(1.2f);
                break;
            case 1:
                // One shows it, and the other tries.
                room.Remarks.Note(this, "teach");
                yield return Wait.For(Dance(kind, 2));
                // Plays the visitor's dance on the friend's own body. The friend begins, and the
                // visitor joins in 0.4 seconds later.
                friend.Actor.Play(PetBunnies.All[kind].Clip("dance"));
                yield return Wait.Seconds(0.4f);
                yield return Wait.For(Dance(kind, 2));
                // Dance brings only the visitor back to idle. The friend's clip was started
                // directly, so it has to be ended here.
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
        // Takes the place of what the friend was doing, so the visitor should only be sent to one
        // that is free.
        Begin(Entertain(visitor));
        return new Visit(this, visitor);
    }

    Story Entertain(Bunny visitor)
    {
        host = visitor;
        try
        {
            focus = () => visitor.Head;
            // Ends when the Visit is disposed, which clears host.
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
            // Only its own visit is ended. If somebody else has become the guest meanwhile, that
            // one keeps the friend.
            if (friend.host == visitor)
                friend.host = null;
        }
    }
}
