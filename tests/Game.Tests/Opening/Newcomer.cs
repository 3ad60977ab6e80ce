using Corvanta.Accounts.Tests;
using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.Dovodizudud.OpeningExperience;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Game.Tests;

/// <summary>
/// A pretend child on its way through the opening, on a tablet that may lose its power at any moment. It complains if it
/// falls back, or is asked again for what the tablet remembers.
/// </summary>
sealed class Newcomer : IDisposable
{
    static float LongestWait => Patience.Untouched + 30;

    // The first bot is searched for once there is a pouch for it.
    static readonly int[] wayToThePouch = [0, 1, 2, 4, 5, 3];

    readonly Temper temper;
    readonly bool isQuick;
    GameRehearsal game;
    PretendChild child = null!;
    OpeningExperienceSaveData remembered = new();
    bool hasPouch;

    /// <param name="isQuick">Its games are won as soon as they open.</param>
    public Newcomer(Temper temper, int age, bool isQuick = false)
    {
        (this.temper, this.isQuick, game) = (temper, isQuick, GameRehearsal.WithFamily(age));
        Show.Finish(Family.Saved);
        PullPlug();
    }

    public Rehearsal Show => game.Show;

    public OpeningExperienceSaveData Progress =>
        DataSystem.ChildId == "" ? remembered : Store.Load<OpeningExperienceSaveData>();

    public bool IsOver => !Progress.IsInOpeningExperience();

    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    /// <summary>Plays until the condition holds, or to the end.</summary>
    public void PlayUntil(Func<bool> condition)
    {
        while (!IsOver && !condition())
        {
            Show.Step();
            if (child.Stuck is { } trouble)
                Complain(trouble);
            if (PlaceOf(Progress) < PlaceOf(remembered))
                Complain("It has fallen back.");
            if (hasPouch && Find.First<FourPouches>() is { currentPouchSelected: not null })
                Complain("It had a pouch, and was asked for its colour.");
        }
    }

    public void Play(int frames)
    {
        var end = Clock.Frame + frames;
        PlayUntil(() => Clock.Frame >= end);
    }

    /// <summary>Starts the tablet again, with what has reached its disk.</summary>
    public void PullPlug()
    {
        game = game.PullPlug();
        SwitchOn();
    }

    /// <summary>Switched off in good order, and on again for another visit.</summary>
    public void ComeAgain()
    {
        game.Restart();
        SwitchOn();
        if (temper != Temper.Watching)
            return;
        // Nobody chooses for it but its grown-up.
        Show.Play(2);
        new Finger(Show).Tap(AtTheTrain.Wagon(0, "Child"));
    }

    public void Dispose() => game.Dispose();

    static int PlaceOf(OpeningExperienceSaveData progress) =>
        Array.IndexOf(wayToThePouch, progress.checkPoint) is >= 0 and var place ? place : progress.checkPoint;

    void SwitchOn()
    {
        game.PlayToFirstScreen();
        var id = Family.UserData.AllChildProfiles[0].profID;
        remembered = RecordJson.Read<OpeningExperienceSaveData>(
            RecordJson.Write(Store.Load<OpeningExperienceSaveData>(id))
        )!;
        hasPouch = Settings.Has(MAPouchGroup.ColourKey + id);
        Scenes.Loaded += Look;
        child = PretendChild.Start(temper, scene: null);
        child.LongestWait = LongestWait;
    }

    void Look(Scene opened)
    {
        if (isQuick)
            QuickGame.PutOn(Show, () => true);
        if (OEGameDataController.GameData.Find(row => row.Game == opened.Name) is not { } game)
            return;
        var number = OEGameDataController.NumberOf(game);
        var isPlayed = remembered.WasLastGameCompleted && remembered.LastPickedGame == number;
        if (isPlayed || remembered.GamesCompleted.Contains(number))
            Complain($"It has finished {opened.Name}, and is sent there again.");
    }

    void Complain(string trouble) =>
        throw new TimeoutException(
            $"{temper} at {Progress.checkPoint}, switched on at {remembered.checkPoint}: {trouble}\n"
                + string.Join('\n', Show.Lines.TakeLast(12))
        );
}
