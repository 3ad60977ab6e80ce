using Corvanta.Accounts.Tests;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.Scatterbots;
using static Corvanta.Accounts.Tests.AtTheTrain;
using Visit = Corvanta.Accounts.Tests.Visit;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Game.Tests;

/// <summary>
/// A family from the first start of its machine on. The parent works the game by real input, and the children play as
/// the <see cref="PretendChild"/> does.
/// </summary>
sealed class FamilyHome : IDisposable
{
    // A child bears a song; it does not bear a game that has come to nothing.
    const float LongestWait = 90;

    readonly Visit visit = new();

    public GameRehearsal Game => visit.Game;

    public List<string> Trace = [];
    public Rehearsal Show => Game.Show;

    /// <summary>What the playing child has won, and what it has got for that.</summary>
    public static (int Games, int Bots) Standing =>
        (
            Store.Load<CurriculumState>().TotalGamesCompleted,
            Store.Load<PouchData>().Count + Store.Load<CollectedScatterbotsData>().Count
        );

    /// <summary>The child is in the home room, and it is its turn.</summary>
    public static bool IsAtHome => Scenes.IsLoaded(HomeRoomScene.SceneName) && InputController.InputAvailable;

    /// <summary>Whoever plays does so until the condition holds; before a first screen, the pretend parent signs up.</summary>
    public void LetPlay(Temper temper, Func<bool> until, float atMostMinutes = 60)
    {
        var child = PretendChild.Start(temper, scene: null);
        child.LongestWait = LongestWait;
        var last = "";
        Show.PlayUntil(() => {
            var names = string.Join(",", Scenes.All.Select(each => each.Name));
            if (names != last)
                Trace.Add($"{Clock.Now:d HH:mm:ss} {last = names} {Countdown.instance?.timeLeft:0} of {Countdown.instance?.childTimeOut} {Standing}");
            return until() || child.IsDestroyed; }, atMostMinutes * 60);
        Assert.True(child.Stuck == null, child.Stuck);
        child.Object.Destroy();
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
        Show.PlayUntil(() => Scenes.Active.Name != Selection);
    }

    /// <summary>One stroke on the chalkboard, by a child who waits in the home room.</summary>
    public void Draw()
    {
        var finger = new Finger(Show);
        Show.PlayUntil(() => InputController.InputAvailable);
        finger.Tap(Find.First<BlackBoardFeature>()!);
        Show.Play(1.5f);
        var canvas = Find.First<FeatherPaint>()!;
        finger.Drag(canvas, new Aim(Screen.Size / 2));
        Show.Play(1);
        finger.Tap(Find.First<HomeRoomBindings>()!.backButtons.worldSpaceBackButton);
        Show.Play(2);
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
        var address = Visit.Family.UserData.Username;
        visit.GoBackstage("Account");
        visit.Click("Log out");
        visit.Click("Log out");
        Show.PlayUntil(() => Scenes.IsLoaded("SignupLoginScn"));
        Show.Play(3);
        visit.Click("Log in");
        visit.Fill("E-mail", address);
        visit.Fill("Password", Visit.PasswordInLetter("welcome"));
        visit.Click("Log in");
        Show.PlayUntil(() => Scenes.IsLoaded(Selection));
        Show.Play(2);
    }

    public void Dispose() => visit.Dispose();
}
