using Corvanta.Games.Party;
using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

// One treat after the other, until somebody has got what was wished for.
public sealed partial class CandyGame
{
    // In units a second.
    const float EasyPace = 0.7f;
    const float MediumPace = 0.95f;
    const float HardPace = 1.2f;
    const float UnwantedPace = 2.8f;
    const float ArrivingPace = 5.5f;

    const int MissesBeforeClaim = 2;
    const int MissesBeforeLeaving = 3;
    const float UntilItGoesByItself = 6;
    const float UnwantedChance = 0.3f;
    const float UntilItIsTaken = 0.45f;
    const float AboveBelt = 0.35f;
    const float BasketReach = 1.8f;

    Routine? telling;
    Candy? riding;
    Eater? taker;
    Eater? nearest;
    double nearestSince;
    bool isThrownAway;
    bool wasHelped;
    int looks;
    int misses;
    int unwantedInARow;

    float Pace =>
        GameOptions.Chosen.CandyFlowSpeed
        ?? Lesson.Game.GamePlayDifficulty.GetCurrentData() switch
        {
            "Easy" => EasyPace,
            "Medium" => MediumPace,
            _ => HardPace,
        };

    Story Serve(Wish wish)
    {
        misses = 0;
        var look = ++looks;
        do
        {
            if (IsTimeForAnother())
                yield return Wait.For(Ride(menu.Unwanted[Chance.Range(0, menu.Unwanted.Count)], ++looks));
            yield return Wait.For(Ride(wish, look));
        } while (taker == null || !taker.Wish.IsSameAs(wish));
    }

    // Never while somebody is in trouble, and never many in a row.
    bool IsTimeForAnother()
    {
        var isTime =
            menu.Unwanted.Count > 0
            && !GameOptions.Chosen.PracticeMode
            && misses == 0
            && unwantedInARow < 2
            && Chance.Value < UnwantedChance;
        unwantedInARow = isTime ? unwantedInARow + 1 : 0;
        return isTime;
    }

    Story Ride(Wish wish, int look)
    {
        var candy = riding = PutCandy(wish, wish.Treats[look % wish.Treats.Length]);
        var owner = eaters.Find(eater => eater.Wish.IsSameAs(wish));
        (taker, isThrownAway, wasHelped) = (null, false, false);
        Sounds.SFX_CandyAppear.Play();
        belt.Pace = ArrivingPace;
        candy.DropTarget = owner?.Mouth;
        yield return Wait.Until(() => taker != null || !candy.IsRiding || candy.Object.Position.X > Places.Between);
        belt.Pace = owner == null ? UnwantedPace : Pace;
        telling?.Stop();
        telling = StartRoutine(Announce(candy));

        while (true)
        {
            yield return Wait.Until(() => taker != null || isThrownAway || candy.IsAtTheEnd);
            candy.Take();
            belt.Pace = 0;
            if (taker == null)
            {
                yield return Wait.For(RollOff(candy));
                break;
            }
            using (InputController.Disabled)
            {
                if (taker.Wish.IsSameAs(wish))
                {
                    yield return Wait.For(Feed(taker, candy));
                    break;
                }
                yield return Wait.For(Refuse(taker, candy, owner));
            }
            if (owner == null || misses < MissesBeforeClaim)
            {
                yield return Wait.For(BounceOff(candy));
                break;
            }
            taker = null;
            candy.DropTarget = owner.Mouth;
            yield return candy.Land();
            belt.Pace = Belt.SlowPace;
            if (misses >= MissesBeforeLeaving)
                StartRoutine(GoByItself(candy, owner));
        }
        candy.Object.Destroy();
    }

    // Nobody talks over the guide. What is written on a treat is for the child to read.
    Story Announce(Candy candy)
    {
        yield return Guide.Finishes();
        if (candy.IsRiding && (candy.Wish.Item == null || Lesson.GuiseOfAnswers == Guise.Sound))
            candy.Read();
    }

    Candy PutCandy(Wish wish, Sprite look)
    {
        var candy = Put(
            $"Candy {wish.Name}",
            new Candy(wish, look, Lesson.GuiseOfAnswers, colours, belt, dressing.IsWet),
            Places.Entrance
        );
        foreach (var other in eaters.Where(eater => !eater.Wish.IsSameAs(wish)))
            candy.Object.Add(Cue.Drag(other.Mouth, CueRole.Wrong).While(() => candy.IsRiding && !other.IsAway));
        candy.Lifted += () => OpenAll(true);
        candy.Carried += Offer;
        candy.LetGo += Drop;
        return candy;
    }

    void OpenAll(bool on)
    {
        if (dressing.IsWet)
            (on ? Sounds.SFX_HippoHopIn : Sounds.SFX_HippoHopOut).Play();
        else if (on)
            Sounds.Halloween_Candy_BagReady.Play();
        eaters.ForEach(eater => eater.Open(on));
    }

    // Small hands need not let go at the right moment: whoever is offered it for long enough takes it.
    void Offer(Candy candy)
    {
        var place = candy.Object.Position.AsVector2();
        eaters.ForEach(eater => eater.LookAt(place));
        var isLifted = place.Y > Places.Entrance.Y + AboveBelt;
        var near = isLifted ? eaters.Find(eater => eater.Catches(place)) : null;
        if (near != nearest)
            (nearest, nearestSince) = (near, Clock.Time);
        if (near == null || Clock.Time - nearestSince < UntilItIsTaken)
            return;
        taker = near;
        InteractableObject.ResetCurrentObject();
    }

    void Drop(Candy candy)
    {
        var place = candy.Object.Position.AsVector2();
        taker = eaters.Find(eater => eater.Catches(place));
        if (taker != null)
            return;
        OpenAll(false);
        if (Vector2.Distance(place, Places.IntoBasket) < BasketReach)
            isThrownAway = true;
        else
            candy.Land();
    }

    // If it was wished for, it comes again.
    Story RollOff(Candy candy)
    {
        if (tallies.TryGetValue(candy.Wish.Name, out var tally))
            tally.Missed++;
        Sounds.SFX_CandyFall.Play();
        candy.ScaleTo(0.5f * candy.Wish.Size, 0.5f);
        yield return candy.Object.JumpTo(Places.IntoBasket, 1.2f, 0.5f);
        Sounds.Halloween_Candy_Basket.Play();
    }

    // Nobody is told what to do meanwhile.
    Story Feed(Eater eater, Candy candy)
    {
        Guide.IsHeldBack = true;
        Analytics.QuestionInteracted();
        var tally = tallies[candy.Wish.Name];
        if (wasHelped)
            tally.Missed++;
        else
            tally.Right++;
        eater.Eaten.Add(candy.Look);
        eaters.ForEach(each => each.Open(false));
        var mouth = eater.Mouth.Position.AsVector2();
        eater.Play("eat");
        Sounds.Halloween_Candy_CandyCollect.Play();
        candy.ScaleTo(0.1f, 0.35f).Eased(Ease.InQuad);
        yield return candy.Object.MoveTo(mouth, 0.35f).Eased(Ease.InQuad);
        candy.Object.IsOn = false;
        Particles.Burst(ParticleKind.Stars, mouth);
        if (dressing.IsWet)
            eater.Swell();
        yield return Wait.Seconds(0.5f);
        yield return eater.Read();
        eater.Voice.Yum.Play();
        yield return eater.Play("happy");
        foreach (var other in eaters.FindAll(each => each.IsAway))
        {
            Sounds.SFX_KidReturn.Play();
            yield return other.Return();
            other.Play("idle");
        }
        Guide.IsHeldBack = false;
    }

    // The way to the one who asked for it. The treat waits meanwhile.
    Routine ShowWay() => StartRoutine(Showing(carries: false));

    // Whoever does nothing has fed somebody, too.
    Routine CarryIt() => StartRoutine(Showing(carries: true));

    Story Showing(bool carries)
    {
        if (riding is not { IsRiding: true } candy || candy.DropTarget is not { } mouth)
            yield break;
        belt.Pace = 0;
        OpenAll(true);
        if (carries)
            candy.Take();
        yield return Hand.Drag(
            candy,
            mouth.Position.AsVector2(),
            moved: place => candy.Object.Position = carries ? new Vector3(place, 0) : candy.Object.Position
        );
        belt.Pace = Belt.SlowPace;
        if (carries)
            (wasHelped, taker) = (true, eaters.Find(eater => eater.Mouth == mouth));
        else if (candy.IsRiding)
            OpenAll(false);
    }

    Beat RemindOfTreat()
    {
        if (riding is not { IsRiding: true, DropTarget: not null } candy)
            return Wait.Frame;
        Sounds.SFX_TapOnMe.Play();
        belt.Pace = Belt.SlowPace;
        candy.Read();
        return candy.Wiggle();
    }

    Story GoByItself(Candy candy, Eater owner)
    {
        yield return Wait.Seconds(UntilItGoesByItself);
        if (riding != candy || !candy.IsRiding)
            yield break;
        wasHelped = true;
        taker = owner;
    }
}
