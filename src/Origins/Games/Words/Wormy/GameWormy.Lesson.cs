using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Words.Wormy.OriginAudioDataWormy;

namespace Corvanta.Games.Words.Wormy;

// A child's first visit: it learns to swipe, and spells "bat".
public sealed partial class GameWormy
{
    // One letter lies to the right, the next one up, and the last one down.
    static readonly Vector2[] lessonPlaces = [Screen.Spot(1420, 880), Screen.Spot(1420, 520), Screen.Spot(1420, 1060)];

    // Until the hand has drawn its way.
    const float SecondsToSwipe = 2.2f;

    const string Lesson = "Bat";

    readonly Word bat = new("b|a|t");

    Story LearnToSteer()
    {
        Guide.IsHeldBack = true;
        if (!HasBegun)
            yield return Wait.For(LearnToSwipe());
        Show(bat.Item);
        yield return Say(Sounds.SignTells);
        yield return Say(Sounds.ItsABat);
        if (eaten == 0)
            yield return Say(Sounds.BatStartsWith);
        yield return PointOnSign();
        LayStones(lessonPlaces.Skip(eaten));
        if (eaten == 0)
            Say(Sounds.ToTheB);
        while (!IsSpelt)
        {
            NameTask(PointOnSign);
            yield return Wait.For(FindNext());
            if (!IsSpelt)
                Say(eaten == 1 ? Sounds.NextIsA : Sounds.LastIsT);
        }
        // In most grades it is one word more than they ask.
        if (Due.FirstOrDefault() is { } first && first.Wanted.Text == word.Text)
            Right(first);
        else
            Note(Lesson);
        UpdateFueStatus();
        yield return Wait.For(Celebrate());
        using (InputController.Disabled)
        {
            // The child may have touched the sign just before.
            yield return sign.Finishes();
            yield return ShowFuePellix(Sounds.NowYouSteer, InGameFuePellix.PELLIX_STATE_END_FUE);
        }
        Guide.IsHeldBack = false;
    }

    Story LearnToSwipe()
    {
        yield return ShowFuePellix(Sounds.Hello);
        yield return Say(Sounds.IGoWhereYouGo);
        yield return Wait.For(LearnToPull(Sounds.SwipeRight));
        yield return Wait.Seconds(1.2f);
        Halt();
        yield return Wait.For(LearnToPull(Sounds.SwipeAgain));
        worm.Steer(worm.Place + Stroke.Away * worm.Heading);
        yield return Wait.Seconds(0.9f);
        yield return Wait.All(worm.CrawlTo(Pavement.Start), Say(Sounds.LookUp));
    }

    Story LearnToPull(Sounds words)
    {
        var place = Put("Way", worm.Place + 2.5f * Vector2.UnitX);
        var cue = worm.Object.Add(Cue.Drag(place));
        yield return Teach(words, Wait.Until(() => worm.IsCrawling), Show);
        cue.Destroy();

        Beat Show()
        {
            if (Hand.Acts)
                Tween.Rest(worm, SecondsToSwipe).Then(() => worm.Steer(worm.Place + Stroke.Away * Vector2.UnitX));
            return Hand.Drag(worm, place.Position.AsVector2(), seconds: 0.9f);
        }
    }
}
