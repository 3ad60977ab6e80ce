using Corvanta.Accounts.Tests;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.Platform.TransitionBetOriginAndVadavizeza;
using static Corvanta.Accounts.Tests.AtTheTrain;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;
using Visit = Corvanta.Accounts.Tests.Visit;

namespace Corvanta.Game.Tests;

/// <summary>
/// A family from the first start of its machine on. The parent works the game by real input, and the children play as
/// the <see cref="PretendChild"/> does.
/// </summary>
/// <param name="game">Not started yet; in place of a new machine.</param>
sealed class FamilyHome(GameRehearsal? game = null) : IDisposable
{
    // A child bears a song, and who plays with its bunnies is left in peace for 150 s. It does not bear a game that has
    // come to nothing.
    const float LongestWait = 170;

    readonly Visit visit = new(game: game);

    public GameRehearsal Game => visit.Game;

    public Rehearsal Show => Game.Show;

    /// <summary>What the playing child has won, and what it has got for that.</summary>
    public static (int Games, int Bots) Standing =>
        (
            Store.Load<CurriculumState>().TotalGamesCompleted
                + OpeningExperienceSaveData.GetInstance().GamesCompleted.Count,
            Store.Load<PouchData>().Count + Store.Load<CollectedScatterbotsData>().Count
        );

    /// <summary>The child is in the home room, and it is its turn.</summary>
    public static bool IsAtHome =>
        Scenes.IsLoaded(HomeRoomScene.SceneName)
        && InputController.InputAvailable
        && Find.First<ClockCalendarFeature>()?.Animator.Bool("Idle") == true;

    /// <summary>A child has been let in, wherever that was.</summary>
    public static bool IsInARoom =>
        DataSystem.ChildId != ""
        && Scenes.Active.Name
            is not (Selection or VadavizezaToOriginTransition.SceneName or VadavizezaToOriginTransition.FirstScene);

    /// <summary>Whoever plays does so until the condition holds; before a first screen, the pretend parent signs up.</summary>
    public void LetPlay(Temper temper, Func<bool> until)
    {
        Show.LetPlay(temper, until, atMost: 60 * 60, LongestWait);
        Show.Step(2);
    }

    /// <summary>The machine is switched off, and on again at that time.</summary>
    public void StartAgain(DateTime at) => Game.Restart(later: at - Clock.Now).PlayToFirstScreen();

    /// <summary>Taps the child's wagon.</summary>
    public void Choose(int child)
    {
        Show.PlayUntil(() => Scenes.Active.Name == Selection);
        Show.Play(2);
        new Finger(Show).Tap(Wagon(child, "Child"));
    }

    /// <summary>One stroke on the chalkboard, by a child who waits in the home room.</summary>
    public void Draw()
    {
        var finger = new Finger(Show);
        finger.Tap(Find.First<BlackBoardFeature>()!);
        Show.PlayUntil(() => Find.First<FeatherPaint>() is { isInputEnabled: true }, atMost: 5);
        finger.Drag(Screen.Size * 0.4f, Screen.Size * 0.6f);
        Show.Play(1);
        finger.Tap(Find.First<HomeRoomBindings>()!.backButtons.worldSpaceBackButton);
        Show.PlayUntil(() => Find.First<CloseUp>() == null && IsAtHome, atMost: 5);
    }

    public void GiveMoreTime(int child)
    {
        Show.PlayUntil(() => Scenes.Active.Name == Selection);
        Show.Play(2);
        visit.Tap(Wagon(child, "Tools/Edit"));
        visit.PassCheck();
        var slider = Find.First<Slider>()!.Panel().OnScreen;
        visit.Hand.Tap(new Vector2(slider.Max.X - 10, slider.Centre.Y));
        visit.Click("Save");
        Show.Play(1);
    }

    public void AddChild(string name)
    {
        visit.FillNewChild(name);
        visit.Click("Save");
        Show.Play(1);
    }

    public void LogOutAndIn()
    {
        Show.Play(2);
        var (address, password) = (Visit.Family.UserData.Username, Visit.Family.UserData.Password);
        visit.GoBackstage("Account");
        visit.Click("Log out");
        visit.Click("Log out");
        visit.PassCheck();
        Show.PlayUntil(() => Scenes.IsLoaded("SignupLoginScn"));
        Show.Play(3);
        visit.Click("Log in");
        visit.Fill("E-mail", address);
        visit.Fill("Password", password);
        visit.Click("Log in");
        Show.PlayUntil(() => Scenes.IsLoaded(Selection));
        Show.Play(2);
    }

    public void Dispose() => visit.Dispose();
}
