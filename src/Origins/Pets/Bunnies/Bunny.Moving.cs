namespace Corvanta.PetRoom;

// On its way, hop by hop, and through the burrows.
public sealed partial class Bunny
{
    const float Near = 0.08f;
    const float Crouching = 0.09f;
    const float InTheAir = 0.26f;

    double movedAt;

    /// <summary>To a place of its own lawn.</summary>
    internal Story HopTo(Vector2 place)
    {
        place = Meadow.Keep(place);
        for (var way = place - Here; way.Length() > Near; way = place - Here)
        {
            var hops = MathF.Ceiling(way.Length() / (Nature.Leap * Meadow.Size));
            focus = () => place;
            Play("bound");
            yield return Wait.Seconds(Crouching);
            room.HearHop(this);
            yield return this.MoveBy(way / hops, InTheAir).Eased(Ease.InOutSine);
            yield return Wait.Seconds(0.08f + Nature.Pause);
        }
        (focus, movedAt) = (null, Clock.Time);
    }

    /// <summary>Down behind this lawn, and up again behind the other.</summary>
    internal Story GoTo(Meadow other)
    {
        if (other == Meadow)
            yield break;
        Goal = other;
        yield return Wait.For(GoDown());
        // Whoever lives there makes room.
        if (room.IsFull(other, this) && room.FreeBunnies.Find(bunny => bunny.Meadow == other) is { } neighbour)
            neighbour.Begin(neighbour.Wander(elsewhere: true));
        PutOn(other, Chance.Pick(other.Doors));
        Object.LocalPosition = new Vector3(other.DoorNear(Here), 0);
        yield return Wait.Seconds(Chance.Range(0.5f, 1.4f));
        yield return Wait.For(ComeUp());
    }

    /// <summary>On another lawn, if there is room; most like to be where the child sees them best.</summary>
    Story Wander(bool elsewhere)
    {
        if (elsewhere)
            yield return Wait.For(GoTo(room.MeadowFor(this)));
        yield return Wait.For(HopTo(room.FreeSpot(this)));
    }

    internal Story MoveAway() => Wander(elsewhere: false);

    Story GoDown()
    {
        var door = Meadow.DoorNear(Here);
        yield return Wait.For(HopTo(door));
        IsBusy = true;
        yield return this.MoveTo(door, 0.12f);
        Sound("BunnyJumpUp", 0.6f);
        Play("vanish");
        yield return Wait.Seconds(0.3f);
        IsBelow = true;
        room.Remarks.Note(this, "vanish");
        yield return Wait.Seconds(0.45f);
    }

    /// <summary>For the first time, out of the burrow in the middle.</summary>
    internal Story Arrive(Meadow meadow)
    {
        PutOn(meadow, default);
        Object.LocalPosition = new Vector3(meadow.Doors[^1], 0);
        IsBelow = true;
        return ComeUp();
    }

    internal Story Leap() => Do("leap", 1.5f);

    Story ComeUp()
    {
        Play("appear");
        yield return Wait.Seconds(1.12f);
        IsBelow = false;
        Sound("BunnyLanding", 0.6f);
        yield return this.MoveTo(Meadow.Keep(Here), 0.2f);
        yield return Wait.Seconds(0.2f);
        IsBusy = false;
    }
}
