using Corvanta.Zadarid.Passport;
using Zadarid.GameData.Zeridodoz;

namespace Corvanta.WorldScreens.Impl;

// What Pellix says to a child that comes: he knows whether it has been here, and what it has left undone.
public abstract partial class WorldScreenController
{
    const int PassportMilliseconds = 1500;

    static readonly SoundTable passportLines = SoundTable.Named("CharacterWithDialogs._dialogs");

    static IGameDataService Records => ModuleRegistry.Instance.GetModule<IGameDataService>();

    string VisitsKey => $"WorldScreenVisited_{WorldName}_{Constants.USER_CHILD_PROFILE_ID}";

    static Data.Game Game => DataSystem.GetCurrentGameData()!;

    // A game at which the child has not even looked in any grade up to now.
    static bool IsThisGameNotPlayedBefore =>
        Child.level >= 2 && Game.GradeList.Take(Game.CurrentGrade).All(grade => grade.Started < 1);

    static bool HasCompletedGame => Game.GetGradeDataForCurrentGradeIndex().Completed > 0;

    Story PlayPellixWelcomeMessage(bool wasLeftPartWay, bool hasWon)
    {
        yield return Wait.Frame;
        if (IsFirstTime($"{VisitsKey}_FT"))
        {
            yield return Wait.For(pellix.PlayComingToWorld(WorldName));
            yield return Wait.For(StampPassport());
        }
        yield return Wait.For(Greeting(wasLeftPartWay));
        yield return Wait.Seconds(SecondsToTheMenu);
        SlideDownWholeMenu();
        if (hasWon)
            menu.CallHome();
        else
            playObject.Invite();
        if (ShouldStartFactoidUncoverFlow)
            uncovering = StartRoutine(Facts.PlayUncoverFlow(pellix));
    }

    Story Greeting(bool wasLeftPartWay)
    {
        if (IslandIsCleaner() is { } line)
            return pellix.PlayCleaningPellix(line);
        if (wasLeftPartWay)
            return pellix.PlayNotCompletedGame();
        if (IsThisGameNotPlayedBefore)
            return IsFirstTime(
                $"mCurrentGradeNewChallengeDialogue_{Constants.USER_CHILD_PROFILE_ID}_{Constants.CURRENT_LEVEL}"
            )
                ? pellix.PlaySuggestPlayGame()
                : Silence();
        return IsFirstTime(VisitsKey) ? pellix.PlayWelcomeMessages(WorldName) : Silence();

        static Story Silence()
        {
            yield break;
        }
    }

    /// <summary>The line for what the child has just sorted away, told once in a grade.</summary>
    int? IslandIsCleaner()
    {
        if (WorldName != "Zeridodoz" || !HasCompletedGame)
            return null;
        var island = Records.GetGameData<ZeridodozGameData>();
        if (
            island.IsZeridodozCleanDialogueDone
            || Array.IndexOf([1, 5, 12, 20, 28, 30], Game.CurrentGrade % 30 is 0 ? 30 : Game.CurrentGrade % 30)
                is not (>= 0 and var line)
        )
            return null;
        island.IsZeridodozCleanDialogueDone = true;
        Records.Save(island);
        return line;
    }

    // Everybody gets a stamp for each place, once.
    Story StampPassport()
    {
        VisualTransitionsCount++;
        var passport = Put("Passport", new PassportController());
        narrator.Play(passportLines["PassportArrives"]);
        yield return Wait.For(passport.StampPassportForWorld(WorldName, PassportMilliseconds));
        passport.Object.Destroy();
        VisualTransitionsCount--;
    }

    static bool IsFirstTime(string key)
    {
        if (Settings.GetInt(key) != 0)
            return false;
        Settings.SetInt(key, 1);
        return true;
    }

    void SlideDownWholeMenu()
    {
        menu.SlideDown(offersNextWorld: Constants.CURRENT_LEVEL == 1 && HasCompletedGame);
        ResetAffordance();
        eyeRobot.AllowEyeRobot = true;
    }
}
