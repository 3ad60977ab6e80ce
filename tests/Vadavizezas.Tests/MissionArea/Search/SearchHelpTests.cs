/*
 * Checks the help that a searching child gets: the ride to the nearest bot, the spoken hints, the
 * shaking pieces and the icons of an offer. Each test starts a Trip, which has already opened the
 * area and waited until the search can begin. Calls then go to the search or to a piece directly,
 * and time is played until their effect can be read.
 */
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Vadavizezas.Tests;

public sealed class SearchHelpTests
{
    [Fact]
    public void A_child_who_keeps_pulling_at_an_end_is_taken_to_the_nearest_bot()
    {
        using var trip = new Trip();
        var scroller = Find.First<BackgroundScroller>()!;
        var help = new FlyOverToScreenEdge(Trip.Search);
        trip.Show.Play(3);
        scroller.MoveToPosition(scroller.Manager.ScreenSegmenter.GetExtremeEdges().X);
        // The ride proves nothing if a bot is already in view, so this is made sure of first.
        Assert.False(Trip.Search.IsBotInView());

        var scrolling = Trip.Search.StartRoutine(help.ScrollToClosestBot(dragLeft: false));
        trip.Show.PlayUntil(() => scrolling.IsOver);

        Assert.Equal(-2, Trip.Search.Generator.GetBotClosestTo(dragLeft: false)!.Position.X, 1f);
    }

    [Theory]
    [InlineData(3, false)]
    [InlineData(4, true)]
    public void The_last_bot_is_spoken_of_when_one_is_missing(int found, bool isLast)
    {
        using var trip = new Trip();
        var lines = SoundTable.Named("SpotTheBotAudioDB");
        for (var bot = 0; bot < found; bot++)
            PouchData.Rescue(ScatterbotType.Round);

        // Waiting for either line lets a wrong one end the wait at once, and the check below then
        // tells which it was.
        trip.Show.PlayUntil(() => Says("FinalBot") || Says("ScatterbotNearby"), atMost: 120);

        Assert.Equal(isLast, Says("FinalBot"));

        // A line may have several takes, and any of them counts.
        bool Says(string name) =>
            lines[name].Takes.Any(take => trip.Show.Lines.Any(line => line.Text.EndsWith($": {take.Text}")));
    }

    [Fact]
    public void A_shaken_piece_ends_where_it_stood_however_often_it_is_asked()
    {
        using var trip = new Trip();
        var piece = Find.First<ElementInputHandler>()!;
        var place = piece.Object.LocalPosition;

        piece.ShakeSideWays(twice: true);
        trip.Show.Play(.07f);
        piece.ShakeSideWays(twice: false);
        // The second shake has begun while the piece is off its place. If it took that spot for
        // its rest, the piece would end askew.
        Assert.NotEqual(place, piece.Object.LocalPosition);
        trip.Show.Play(.6f);
        // The piece is still locked .6 seconds after the second shake, and free by .9.
        Assert.False(piece.isInteractable);
        trip.Show.Play(.3f);

        Assert.Equal(place.X, piece.Object.LocalPosition.X, .001f);
        Assert.True(piece.isInteractable);
    }

    [Fact]
    public void Of_two_offers_that_overlap_the_later_is_shown_whole()
    {
        using var trip = new Trip();

        Trip.Search.LoadIcons(comingFromHomeRoom: true);
        // The second load is asked for before any time is played, so the two overlap.
        Trip.Search.LoadIcons(comingFromHomeRoom: true);
        trip.FindABot();

        Assert.Equal(DataSystem.LastPickedGames.Select(game => game.GameName), Trip.Offer.Select(icon => icon.Game));
        // Hidden icons are counted too, so leftovers of the first offer would show up here.
        Assert.Equal(Trip.Offer, Find.All<STBOptionController>(includeInactive: true));
    }

    [Fact]
    public void A_game_without_a_badge_of_its_own_gets_a_spare_one()
    {
        using var trip = new Trip();

        var icons = trip.Show.Finish(Trip.Search.Utils.GetGameOptions(["A", "B", "C"], Trip.Search.Object));
        trip.Show.Step();

        // Three games are handed in, but an offer has two icons.
        Assert.Equal(["A", "B"], icons.Select(icon => icon.Game));
        Assert.All(
            icons,
            icon => Assert.True(icon.Object.Child("Icon")!.Need<SpriteRenderer>().HasPaperAt(Vector2.Zero))
        );
        // Using a spare badge is an ordinary case and must not be logged as a warning.
        Assert.Empty(trip.Show.Take(Severity.Warning));
    }
}
