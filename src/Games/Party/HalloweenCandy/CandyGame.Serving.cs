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

    const float UnwantedChance = 0.3f;
    const int MostUnwanted = 2;

    Routine? telling;
    Candy? riding;
    bool isEaten;
    int looks;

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
        if (!GameOptions.Chosen.PracticeMode && menu.Unwanted.Count > 0)
            for (var i = 0; i < MostUnwanted && Chance.Value < UnwantedChance; i++)
                yield return Wait.For(Ride(menu.Unwanted.Random(), ++looks));

        var bringing = StartRoutine(SendUntilEaten(wish));
        yield return Offer(wish.Item, eaters, RemindOfTreat, () => StartRoutine(ShowWay()));
        yield return bringing;
        Guide.Praise();
    }

    // What nobody has taken comes again. To throw it away may be a slip, but not twice.
    Story SendUntilEaten(Wish wish)
    {
        var (look, throws) = (++looks, 0);
        do
        {
            yield return Wait.For(Ride(wish, look));
            if (isThrownAway && !isEaten && ++throws > 1)
                yield return Wait.For(MissTreat(eaters.Find(eater => eater.Wish.IsSameAs(wish))!));
        } while (!isEaten);
    }

    Story MissTreat(Eater owner)
    {
        Count(owner.Wish, Lost);
        Miss(isTold: false);
        yield return Wait.For(CallFor(owner));
    }

    Story Ride(Wish wish, int look)
    {
        var candy = riding = PutCandy(wish, wish.Treats[look % wish.Treats.Length]);
        var owner = eaters.Find(eater => eater.Wish.IsSameAs(wish));
        (taker, isThrownAway, isEaten) = (null, false, false);
        Sounds.SFX_CandyAppear.Play();
        belt.Pace = ArrivingPace;
        candy.DropTarget = owner?.Mouth;
        yield return Wait.Until(() => taker != null || !candy.IsRiding || candy.Object.Position.X > Places.Between);
        belt.Pace = owner == null ? UnwantedPace : Pace;
        if (owner != null)
            candy.LeaveTime();
        telling?.Stop();
        telling = StartRoutine(SayWhatComes(candy));

        while (candy.IsAlive())
        {
            yield return Wait.Until(() => taker != null || isThrownAway || candy.IsAtTheEnd);
            candy.Take();
            belt.Pace = 0;
            if (isThrownAway && MissesNow >= MissesBeforeLeavingOne)
                taker = owner;
            if (taker == null)
                yield return Wait.For(RollOff(candy));
            else
                yield return Wait.For(Try(taker, candy, owner));
        }
    }

    // The two of them do the talking.
    Story Try(Eater eater, Candy candy, Eater? owner)
    {
        using var closed = InputController.Disabled;
        Guide.IsHeldBack = true;
        // What goes on being brought elsewhere is caught by whoever wishes for it.
        var isCaught = eater.IsAway || isThrownAway;
        if (isCaught)
            Bring(owner!);
        isEaten = isCaught || owner != null && Judge(eater);
        if (owner == null)
            Miss();
        yield return Wait.For(isEaten ? Feed(owner!, candy) : Refuse(eater, candy, owner));
        // The first of them speaks for both, and not while it is away.
        Guide.IsHeldBack = eaters[0].IsAway;
    }

    // Nobody talks over the guide. What is written on a treat is for the child to read.
    Story SayWhatComes(Candy candy)
    {
        yield return Guide.Finishes();
        if (candy.IsRiding && (!candy.Wish.IsWritten || Lesson.GuiseOfAnswers == Guise.Sound))
            yield return candy.Read();
        if (candy.DropTarget != null)
            candy.LeaveTime();
    }

    // Whoever lets it pass may be thinking. That is no mistake.
    static Story RollOff(Candy candy)
    {
        Sounds.SFX_CandyFall.Play();
        candy.ScaleTo(0.5f * candy.Wish.Size, 0.5f);
        yield return candy.Object.JumpTo(Places.IntoBasket, 1.2f, 0.5f);
        Sounds.Halloween_Candy_Basket.Play();
        candy.Object.Destroy();
    }

    Story Feed(Eater eater, Candy candy)
    {
        Count(candy.Wish, DoneBy == Doer.Child ? Known : Lost);
        eater.Eaten.Add(candy.Look);
        NoteEaten();
        OpenAll(false);
        var mouth = eater.Mouth.Position.AsVector2();
        eater.Play("eat");
        Sounds.Halloween_Candy_CandyCollect.Play();
        candy.ScaleTo(0.1f, 0.35f).Eased(Ease.InQuad);
        yield return candy.Object.MoveTo(mouth, 0.35f).Eased(Ease.InQuad);
        candy.Object.Destroy();
        Particles.Burst(ParticleKind.Stars, mouth);
        ShowFuller(eater);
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
    }

    Beat RemindOfTreat()
    {
        if (riding is not { IsRiding: true } candy)
            return Wait.Frame;
        Sounds.SFX_TapOnMe.Play();
        belt.Pace = Belt.SlowPace;
        candy.Read();
        return candy.Wiggle();
    }

    // To the one who asked for it, as soon as nobody else holds it. The treat waits meanwhile.
    Story ShowWay()
    {
        yield return Wait.Until(() => !Guide.IsHinting || riding is { IsRiding: true });
        if (!Guide.IsHinting || riding is not { DropTarget: { } mouth } candy)
            yield break;
        belt.Pace = 0;
        yield return Hand.Drag(candy, mouth.Position.AsVector2());
        belt.Pace = Belt.SlowPace;
    }
}
