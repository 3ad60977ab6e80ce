using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Words.Wormy.OriginAudioDataWormy;

namespace Corvanta.Games.Words.Wormy;

// A child's first visit: it learns to swipe, and spells "bat" with the hand beside it.
public sealed partial class GameWormy
{
    // "Bat" is laid out so that it is spelt with one swipe to the right, one up and one down.
    static readonly Vector2[] lessonPlaces = [Screen.Spot(1420, 880), Screen.Spot(1420, 520), Screen.Spot(1420, 1060)];

    // Until the hand has drawn its way.
    const float SecondsToSwipe = 2.2f;

    const string Lesson = "Bat";

    readonly Word bat = new("b|a|t");

    // Pellix is speaking, and the worm has to listen.
    bool isLearning;

    Story LearnToSteer()
    {
        Guide.IsHeldBack = isLearning = true;
        if (!HasBegun)
            yield return Wait.For(LearnToSwipe());
        Show(bat.Item);
        for (; HasDone(LessonOf(eaten)); eaten++)
            sign.Fill(eaten);
        yield return Say(Sounds.SignTells);
        yield return Say(Sounds.ItsABat);
        for (var letter = eaten; letter < lessonPlaces.Length; letter++)
            Lay(letter, lessonPlaces[letter]);
        if (eaten == 0)
        {
            yield return Say(Sounds.BatStartsWith);
            yield return Wait.Seconds(word.Spell(0).PlayCurriculum() + 0.3f);
            yield return Wait.For(Fetch(0, Sounds.ToTheB));
            if (eaten == 1)
                yield return Say(Sounds.NextIsA);
        }
        yield return Wait.For(Fetch(1, Towards(Vector2.UnitY, Sounds.SwipeUp)));
        yield return Wait.For(Fetch(2, Towards(-Vector2.UnitY, Sounds.SwipeDown)));
        // In most grades it is one word more than they ask.
        if (Due.FirstOrDefault() is { } first && first.Wanted.Text == word.Text)
            Right(first);
        else
            Note(Lesson);
        UpdateFueStatus();
        yield return sign.Read();
        worm.Grow();
        TakeAlong(word).HopOn(sign.PicturePlace);
        yield return ShowFuePellix(Sounds.NowYouSteer, InGameFuePellix.PELLIX_STATE_END_FUE);
        Guide.IsHeldBack = isLearning = false;
    }

    Story LearnToSwipe()
    {
        yield return ShowFuePellix(Sounds.Hello);
        yield return Say(Sounds.IGoWhereYouGo);
        yield return Wait.For(Swipe(Sounds.SwipeRight, Vector2.UnitX));
        yield return Wait.Seconds(1.2f);
        worm.Stop();
        yield return Wait.For(Swipe(Sounds.SwipeAgain, Vector2.UnitX));
        worm.Hurry();
        yield return Wait.Seconds(0.9f);
        yield return Wait.All(worm.CrawlTo(Pavement.Start), Say(Sounds.LookUp));
    }

    static string LessonOf(int letter) => $"{Lesson} {letter}";

    Story Swipe(Sounds words, Vector2 way)
    {
        var place = Put("Way", worm.Place + 2.5f * way);
        steering.PointTo(place);
        yield return Teach(words, steering.Swipe(), Show);
        steering.PointTo(null);

        Beat Show()
        {
            if (Hand.Acts)
                Tween.Rest(worm, SecondsToSwipe).Then(() => steering.Turn(way));
            return Hand.Drag(worm, place.Position.AsVector2(), seconds: 0.9f);
        }
    }

    // Once the worm has gone astray or spat the letter out, it lies elsewhere.
    Sounds Towards(Vector2 way, Sounds words) =>
        IsSpelt || Worm.Along(Next.Place - worm.Place) == way ? words : Sounds.SeeTheShiningOne;

    // The letter is lit, and whoever sets off towards it arrives there.
    Story Fetch(int letter, Sounds words)
    {
        // A quick child has eaten it while somebody still spoke.
        if (eaten > letter)
        {
            Note(LessonOf(letter));
            yield break;
        }
        worm.Stop();
        Next.LightUp();
        steering.PointTo(Next.Object);
        yield return Teach(words, Wait.Until(() => eaten > letter), ShowWay);
        Note(LessonOf(letter));
        yield return Wait.While(() => isBusy);
        worm.Stop();
    }
}
