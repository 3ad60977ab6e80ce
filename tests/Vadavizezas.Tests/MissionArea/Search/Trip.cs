/*
 * Runs the mission area inside a whole game, with tiny games that are won by one tap, so that
 * tests can go from search to offer to game and back. Begin registers those games, trims the
 * curriculum to them and waits until the child can search; the constructor and Restart both go
 * through it. FindABot, Choose and WinABot then carry the trip from one resting point to the next.
 * Progress is read from the shared state and the store, not kept here.
 */
using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.Look.Cast;
using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Vadavizezas.Tests;

/// <summary>A child in the mission area, whose curriculum has only games of one tap.</summary>
sealed class Trip : IDisposable
{
    public static readonly string[] Games = ["Letter Doors", "Letter Doors Space", "Frog Choir", "Seal Choir"];

    /// <summary>
    /// Kept so that Restart can register the same games again.
    /// </summary>
    readonly string[] games;

    public Trip(string[]? games = null)
    {
        this.games = games ?? Games;
        Begin();
    }

    public GameRehearsal Game { get; } = new();

    public Rehearsal Show => Game.Show;

    /// <summary>
    /// Each use makes a new finger, so keep one in a variable if a press has to last over several
    /// calls.
    /// </summary>
    public Finger Finger => new(Show);

    /// <summary>What the next game does in place of opening well.</summary>
    public Fault Fault { get; set; }

    public static int Pouch => VadavizezasProgressionDataUtility.Load<PouchData>().Count;

    public static BotManager Search => Find.First<BotManager>()!;

    public static List<STBOptionController> Offer => STBState.Instance.Options;

    /// <summary>
    /// Three things must hold: the area is the one scene loaded, input is open, and no bot has been
    /// picked.
    /// </summary>
    public static bool IsSearching =>
        Scenes.All is [{ Name: MissionAreaManager.SceneName }]
        && InputController.InputAvailable
        && STBState.Instance.SelectedBot == null;

    /// <summary>Closes the game and comes back to the area.</summary>
    public void Restart()
    {
        Game.Restart();
        Begin();
    }

    /// <summary>Lets a pretend child play until something holds.</summary>
    public void Until(Func<bool> done, Temper temper = Temper.Clever)
    {
        var child = PretendChild.Start(temper, scene: null);
        // A child that gives up ends the wait too, and the next line then reports where it got
        // stuck.
        Show.PlayUntil(() => done() || child.IsDestroyed, atMost: 1200);
        Assert.True(child.Stuck == null, child.Stuck);
        // The child is taken away at once, or it would go on playing during the steps that follow.
        child.Object.DestroyNow();
    }

    public void FindABot()
    {
        Until(() => STBState.Instance.SelectedBot != null);
        // A bot is picked before its offer can be tapped, so input has to open again first.
        Show.PlayUntil(() => InputController.InputAvailable);
        Show.Play(.2f);
    }

    /// <summary>Until the game can be played.</summary>
    public string Choose(int index)
    {
        // The name is read before the tap, while the offer is sure to be there.
        var name = Offer[index].Game;
        Finger.Tap(Offer[index]);
        Show.PlayUntil(() => Scenes.IsLoaded(name) && InputController.InputAvailable);
        return name;
    }

    public void WinABot()
    {
        var before = Pouch;
        // The bot is in the pouch before the child is back in the area, so both are waited for in
        // turn.
        Until(() => Pouch > before);
        Show.PlayUntil(() => IsSearching);
    }

    public void Dispose() => Game.Dispose();

    void Begin()
    {
        foreach (var name in games)
            Show.Theatre.Options.Repertoire.Add(name, () => new OneTap(Fault));
        Show.Finish(Scenes.Prepare(MissionAreaManager.SceneName));
        DataSystem.AllGames.GameData.RemoveAll(row => !games.Contains(row.Game));
        Show.Open(MissionAreaManager.SceneName);
        Show.PlayUntil(() => IsSearching);
    }

    sealed class OneTap(Fault fault) : MiniGame
    {
        readonly InteractableObject bot = new() { Draggable = false };

        /// <summary>
        /// A missing file fails while the game is loading, whereas a broken cast fails later, when
        /// the loaded game is set up.
        /// </summary>
        protected override IEnumerable<Asset> Needs => fault == Fault.MissingFile ? [new Lost()] : [Bots.Front];

        protected override void Cast()
        {
            if (fault == Fault.BrokenCast)
                throw new InvalidOperationException("The cast is ill.");
            Put("Bot", new Look.Actor(Bots.Front)).Object.Add(bot);
        }

        protected override Story Play()
        {
            yield return Enter();
            // The second argument is the help for a child who does not tap: the hand shows the tap
            // on the bot.
            yield return Ask(bot.Tap(), () => Hand.Tap(bot));
            Finish();
        }
    }

    sealed class Lost : Asset
    {
        public override string Name => "lost";

        protected override void Load() => throw new FileNotFoundException("It is gone.");

        protected override void Unload() { }
    }
}

public enum Fault
{
    /// <summary>
    /// As the first value this is the default, so a trip starts without a fault.
    /// </summary>
    None,
    MissingFile,
    BrokenCast,
}
