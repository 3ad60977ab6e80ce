namespace Corvanta.PetRoom;

// What it is given, out of the shed or out of the child's hand.
public sealed partial class Bunny
{
    // So near it comes to what the child holds in its hand.
    const float FromHand = 0.9f;

    static readonly Vector2 paws = new(0, 0.5f);

    FoodPiece? meal;

    public bool HoldsFood => meal != null;

    /// <summary>This piece is meant for it.</summary>
    public void Serve(FoodPiece piece)
    {
        var isFree = IsFree;
        (meal, Status.IsHungry) = (piece, true);
        if (isFree)
            Begin(Eat(piece));
        else
            WakeUp();
    }

    /// <summary>The child holds food out to it. False if it doesn't take it now.</summary>
    internal bool Accept(FoodPiece piece)
    {
        if (IsBusy || IsBelow || HoldsFood && meal != piece)
            return false;
        if (Status.IsTooMuchFood)
        {
            PlayTooMuchAnim();
            return false;
        }
        piece.OfferTo(this);
        room.NoteCare(this);
        Begin(Eat(piece));
        return true;
    }

    /// <summary>Not one more bite, not one more sip.</summary>
    public void PlayTooMuchAnim()
    {
        if (IsFree)
            Begin(BeStuffed());
    }

    Story Eat(FoodPiece piece)
    {
        if (piece.TakenBy is { } other && other != this)
        {
            meal = null;
            yield break;
        }
        (meal, piece.TakenBy) = (piece, this);
        var hasPickedUp = false;
        try
        {
            yield return Wait.For(RunAfter(piece));
            if (!IsMine(piece))
                yield break;
            (IsBusy, hasPickedUp) = (true, true);
            piece.GoInto(Actor.Pin("body"), paws);
            room.Remarks.Note(this, piece.Name == Nature.Food ? "food" : "munch");
            for (var bite = 1; bite <= Foods.Bites; bite++)
            {
                Play("munch");
                Sound("BunnyEating", 0.8f);
                yield return Wait.Seconds(0.3f);
                piece.Bite(bite);
                Play("munch");
                yield return Wait.Seconds(0.56f);
            }
            Status.Eat(piece.Value);
            room.Food.OnDestroyFood(piece);
            yield return Wait.For(
                Status.IsTooMuchFood
                    ? BeStuffed()
                    : BeGlad(piece.Name == Nature.Food || FoodManager.CheckIfMagicFood(piece.Name))
            );
        }
        finally
        {
            meal = null;
            if (piece.TakenBy == this)
                piece.TakenBy = null;
            if (hasPickedUp)
                room.Food.OnDestroyFood(piece);
        }
    }

    bool IsMine(FoodPiece piece) => !piece.IsDestroyed && piece.TakenBy == this;

    /// <summary>Until it lies there. A child that carries it about is followed over the lawn.</summary>
    Story RunAfter(FoodPiece piece)
    {
        while (IsMine(piece))
        {
            focus = () => piece.Here;
            var isNear = Vector2.Distance(Here, Meadow.Keep(piece.Here)) < (piece.IsReady ? 2 * Near : FromHand);
            if (piece.IsReady && piece.Meadow != Meadow)
                yield return Wait.For(GoTo(piece.Meadow));
            else if (piece.IsReady && isNear)
                yield break;
            else if ((piece.IsReady || piece.IsHeld && piece.Meadow == Meadow) && !isNear)
                yield return Wait.For(HopTo(piece.Here));
            else
                yield return Wait.Frame;
        }
    }

    /// <summary>Its favourite food makes it dance, and magical food does so with everybody.</summary>
    Story BeGlad(bool hasToDance)
    {
        if (hasToDance)
        {
            Particles.Burst(ParticleKind.Hearts, Head);
            Sound("BunnyDance", 0.6f);
            yield return Wait.For(Dance(kind, 2));
        }
        else
        {
            Play("full");
            yield return Wait.Seconds(2.2f);
        }
    }

    Story BeStuffed()
    {
        IsBusy = true;
        room.Dialogue.CountTooMuch();
        Play("hiccup");
        yield return Wait.Seconds(2.6f);
    }
}
