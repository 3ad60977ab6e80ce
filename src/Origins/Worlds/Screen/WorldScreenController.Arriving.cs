using Corvanta.Zadarid.Passport;
using Stamps = Corvanta.Zadarid.MiniMission.DataSystem;

namespace Corvanta.WorldScreens.Impl;

// What Pellix says to a child that comes: he knows whether it has been here, and what it has left undone.
public abstract partial class WorldScreenController
{
    const int PassportMilliseconds = 5000;
    const float SecondsToLookAround = 10;
    const float SecondsToWords = 0.6f;

    static readonly SoundTable passportLines = SoundTable.Named("CharacterWithDialogs._dialogs");

    string VisitsKey => $"WorldScreenVisited_{WorldName}_{Constants.USER_CHILD_PROFILE_ID}";

    static Data.Game Game => DataSystem.GetCurrentGameData()!;

    // A game at which the child has not even looked in any grade up to now.
    static bool IsThisGameNotPlayedBefore =>
        Child.level >= 2 && Game.GradeList.Take(Game.CurrentGrade).All(grade => grade.Started < 1);

    static bool HasCompletedGame => Game.GetGradeDataForCurrentGradeIndex().Completed > 0;

    // A child comes for the place itself. At its first visit he says one sentence, and its stamp lands in the passport.
    Story PlayPellixWelcomeMessage(bool wasLeftPartWay)
    {
        yield return Wait.Frame;
        SlideDownMenu();
        var isFirstVisit = IsFirstTime($"{VisitsKey}_FT");
        if (isFirstVisit)
        {
            // At once: whoever leaves meanwhile keeps it.
            Stamps.SaveNewStamp(new(WorldName, Stamps.Today));
            yield return Wait.For(pellix.PlayComingToWorld(WorldName, FreePlace, SizeOfGuest));
        }
        // Who has chosen the game already sees it the next time.
        if (!playObject.IsChosen && IsFirstTime($"{VisitsKey}_Stamp"))
            yield return Wait.For(StampPassport());
        if (!hasWon)
            playObject.Invite();
        SlideDownWholeMenu();
        StartRoutine(Greet(wasLeftPartWay, isFirstVisit));
    }

    Story Greet(bool wasLeftPartWay, bool isFirstVisit)
    {
        yield return Wait.For(Greeting(wasLeftPartWay, isFirstVisit));
        if (hasWon)
            menu.CallHome();
        yield return Wait.Seconds(SecondsToLookAround);
        yield return Wait.Until(() => CanDisplayFactoid);
        LeadToFact();
    }

    Story Greeting(bool wasLeftPartWay, bool isFirstVisit)
    {
        if (TakeNews() is { } line)
            return pellix.PlayCleaningPellix(line);
        if (wasLeftPartWay)
            return pellix.PlayNotCompletedGame();
        if (hasWon)
            return pellix.PlayGoToMapRoomDialog(WorldName);
        if (IsThisGameNotPlayedBefore)
            return IsFirstTime(
                $"mCurrentGradeNewChallengeDialogue_{Constants.USER_CHILD_PROFILE_ID}_{Constants.CURRENT_LEVEL}"
            )
                ? pellix.PlaySuggestPlayGame()
                : Silence();
        return !isFirstVisit && IsFirstTime(VisitsKey)
            ? pellix.PlayWelcomeMessages(WorldName, ShowMeanwhile)
            : Silence();

        static Story Silence()
        {
            yield break;
        }
    }

    // What he speaks of does it as he says so.
    Vector2 ShowMeanwhile(string thing)
    {
        var element = elements.GetValueOrDefault(thing);
        var book = (element?.Object ?? playObject.Object).Need<Flipbook>();
        Tween.Rest(book, SecondsToWords).Then(element != null ? element.Surprise : () => book.Turn());
        return book.Middle;
    }

    /// <summary>The line for what the child has just changed at this place, if it has not heard that yet.</summary>
    protected virtual int? TakeNews() => null;

    Story StampPassport()
    {
        VisualTransitionsCount++;
        yield return Wait.Until(() => passportPaper.IsThere);
        var passport = Put("Passport", new PassportController());
        passport.Stamped += () => StartRoutine(TellOfStamp());
        yield return Wait.For(passport.StampPassportForWorld(WorldName, PassportMilliseconds));
        passport.Object.Destroy();
        VisualTransitionsCount--;
    }

    // The child may have tapped an empty place while the stamp was on its way.
    Story TellOfStamp()
    {
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        narrator.Play(passportLines["PassportStamp"]);
    }

    static bool IsFirstTime(string key)
    {
        if (Settings.GetInt(key) != 0)
            return false;
        Settings.SetInt(key, 1);
        return true;
    }

    void SlideDownMenu() => menu.SlideDown(offersNextWorld: Constants.CURRENT_LEVEL == 1 && HasCompletedGame);

    void SlideDownWholeMenu()
    {
        SlideDownMenu();
        ResetAffordance();
        eyeRobot.AllowEyeRobot = true;
    }
}
