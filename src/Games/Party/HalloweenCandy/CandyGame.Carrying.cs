using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

// A treat in the hand. Either of the two may get it, or the basket.
public sealed partial class CandyGame
{
    const float UntilItIsTaken = 0.45f;
    const float Trembling = 0.3f;
    const float AboveBelt = 0.35f;
    const float BasketReach = 1.8f;

    Eater? taker;
    Eater? nearest;
    Vector2 heldAt;
    double heldSince;
    bool isThrownAway;

    Candy PutCandy(Wish wish, Sprite look)
    {
        var candy = Put(
            $"Candy {wish.Name}",
            new Candy(wish, look, Lesson.GuiseOfAnswers, colours, belt, dressing.IsWet),
            Places.Entrance
        );
        foreach (var other in eaters.Where(eater => !eater.Wish.IsSameAs(wish)))
            candy.Object.Add(Cue.Drag(other.Mouth, CueRole.Wrong).While(() => candy.Draggable && !other.IsAway));
        candy.Touched += Name;
        candy.Lifted += () => OpenAll(true);
        candy.Carried += HoldOut;
        candy.LetGo += Drop;
        candy.Slipped += () => OpenAll(false);
        return candy;
    }

    void Name(Candy candy)
    {
        if (Guide.IsPraising)
            StartRoutine(NameAfterPraise(candy));
        else
            candy.Read();
    }

    Story NameAfterPraise(Candy candy)
    {
        yield return Wait.While(() => Guide.IsPraising);
        if (candy.IsAlive())
            candy.Read();
    }

    void OpenAll(bool on)
    {
        if (dressing.IsWet)
            (on ? Sounds.SFX_HippoHopIn : Sounds.SFX_HippoHopOut).Play();
        else if (on)
            Sounds.Halloween_Candy_BagReady.Play();
        eaters.ForEach(eater => eater.Open(on));
        basketRim.Enabled = on && riding.IsAlive() && menu.Unwanted.Count > 0;
    }

    // Small hands need not let go at the right moment: whoever it rests before takes it, and nobody whom it only passes.
    void HoldOut(Candy candy)
    {
        var place = candy.Object.Position.AsVector2();
        eaters.ForEach(eater => eater.LookAt(place));
        var isMeant = place.Y > Places.Entrance.Y + AboveBelt && (Hand.Acts || !Hand.IsShowing);
        var near = isMeant ? eaters.Find(eater => eater.Catches(place)) : null;
        if (near != nearest || Vector2.Distance(place, heldAt) > Trembling)
            (nearest, heldAt, heldSince) = (near, place, Clock.Time);
        if (near == null || Clock.Time - heldSince < UntilItIsTaken)
            return;
        taker = near;
        InteractableObject.ResetCurrentObject();
    }

    void Drop(Candy candy)
    {
        var place = candy.Object.Position.AsVector2();
        taker = eaters.Find(eater => eater.Catches(place)) ?? eaters.Find(eater => eater.IsAt(place));
        if (taker != null)
            return;
        OpenAll(false);
        if (Vector2.Distance(place, Places.IntoBasket) < BasketReach)
            isThrownAway = true;
        else
            candy.Land();
    }
}
