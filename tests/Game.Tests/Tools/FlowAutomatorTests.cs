/*
 * Lets the flow automator play the mission area by itself and watches where it goes. The
 * constructor opens the area, waits for input and loads the automator's panel, so each test starts
 * with the sliders on stage. Begin sets the two chances and taps the start button; PlayUntil then
 * waits and collects the names of the scenes passed through.
 */
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;
using Mirolune.DebugToolkit.Runtime.Data;

namespace Corvanta.Game.Tests;

public sealed class FlowAutomatorTests : IDisposable
{
    readonly GameRehearsal game = new();
    readonly HashSet<string> scenes = [];

    public FlowAutomatorTests()
    {
        game.Open(MissionAreaManager.SceneName);
        game.Show.PlayUntil(() => InputController.InputAvailable);
        BuiltIn.Need<DebugToolSettings>("Flow").Tools[0].Load();
        game.Show.Step(2);
    }

    static HardcodedFlowLiveAutomator Automator => Find.First<HardcodedFlowLiveAutomator>()!;

    static int Pouch => VadavizezasProgressionDataUtility.Load<PouchData>().Count;

    public void Dispose() => game.Dispose();

    [Fact]
    public void It_plays_a_whole_trip_goes_home_and_sets_out_again()
    {
        Begin(won: 1, refused: 0);

        PlayUntil(() => DataSystem.TotalGamesCompleted == 5);
        PlayUntil(() => Scenes.Active.Name == "HomeRoom");
        PlayUntil(() => Scenes.Active.Name == MissionAreaManager.SceneName);

        Assert.True(Automator.IsPlaying);
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void A_game_that_is_left_wins_nothing_and_one_that_is_refused_never_opens(float refused, bool opens)
    {
        Begin(won: 0, refused);

        // These three waits span one whole offer: the search shows its back button, the selected
        // bot is cleared, and the button returns. Only then can the visited scenes and the pouch
        // be judged.
        game.Show.PlayUntil(() => Find.Named("Search/Back") != null);
        PlayUntil(() => STBState.Instance.SelectedBot == null);
        PlayUntil(() => Find.Named("Search/Back") != null);

        // With no refusals a second scene must have been visited; when all are refused the set
        // holds only one name.
        Assert.Equal(opens, scenes.Count > 1);
        Assert.Equal(0, Pouch);
    }

    [Fact]
    public void An_error_ends_it_and_brings_its_panel_back()
    {
        Begin(won: .125f, refused: .375f);
        // Halves round to the even neighbour: 12.5 is shown as 12 and 37.5 as 38.
        Assert.Equal(
            ["12%", "38%"],
            Find.All<TextRenderer>(includeInactive: true).Select(text => text.Text).Where(text => text.EndsWith('%'))
        );
        game.Show.Play(1);
        Assert.Null(Find.Named("Play by itself"));

        Log.Error("A game has failed.");
        game.Show.Step(2);

        Assert.False(Automator.IsPlaying);
        Assert.NotNull(Find.Named("Play by itself"));
        Assert.Single(game.Show.Take(Severity.Error));
    }

    void Begin(float won, float refused)
    {
        Find.Named("Games won")!.Need<Slider>().Value = won;
        Find.Named("Offers refused")!.Need<Slider>().Value = refused;
        new Finger(game.Show).Tap(Find.Named("Play by itself")!);
    }

    void PlayUntil(Func<bool> holds) =>
        game.Show.PlayUntil(
            () =>
            {
                // Noted before the condition is asked, so the scene in which the wait ends is
                // counted too.
                scenes.Add(Scenes.Active.Name);
                return holds();
            },
            atMost: 600
        );
}
