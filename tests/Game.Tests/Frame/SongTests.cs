namespace Corvanta.Game.Tests;

public sealed class SongTests : IDisposable
{
    readonly FrameBench bench;

    public SongTests()
    {
        var game = GameRehearsal.WithFamily();
        game.Show.Finish(new NeedsHandOverAttribute().Prepare(""));
        DataSystem.InitUser();
        OriginsTransitions.EnsureOpeningExperienceIsComplete();
        DataHandler.Instance.SetData(null, null, null, new GameData { Game = "ABC Song" });
        bench = new FrameBench("ABC Song", game);
    }

    static string Glowing =>
        string.Concat(
            Find.All<TextRenderer>().Where(text => text.Colour == Look.Paper.Colour.Coral).Select(text => text.Text)
        );

    public void Dispose() => bench.Dispose();

    [Fact]
    public void Letters_light_up_as_they_are_sung_also_after_a_pause_and_the_end_completes_the_game()
    {
        var song = bench.Begin(seconds: 4.8f);
        Assert.Equal("A", Glowing);
        bench.Pause();
        bench.Show.Play(40);
        bench.Tap("play");

        var player = Find.Named("Song")!.Need<TimelinePlayer>();
        bench.Show.PlayUntil(() => player.Time >= 19.9f);
        Assert.Equal("W", Glowing);
        bench.Show.PlayUntil(() => player.Time >= 23.9f);
        Assert.Equal("", Glowing);

        bench.Show.PlayUntil(() => !song.IsLoaded, atMost: 11);
        Assert.Equal(["song_started", "skipbutton_shown", "song_ended", "game_question"], Reports());
        Assert.True(OpeningExperienceSaveData.CheckIfLastGameWasCompleted());
    }

    [Fact]
    public void A_skipped_song_never_ends_and_completes_nothing()
    {
        var song = bench.Begin(seconds: 6);

        bench.Tap("next");

        bench.Show.PlayUntil(() => !song.IsLoaded, atMost: 2);
        Assert.Equal(["song_started", "skipbutton_shown", "skipbutton_pressed"], Reports());
        Assert.False(OpeningExperienceSaveData.CheckIfLastGameWasCompleted());
    }

    [Fact]
    public void A_song_that_was_left_stops_reporting_that_it_goes_on()
    {
        bench.Begin(seconds: 7);

        bench.Tap("back");
        bench.Show.Play(30);

        Assert.Single(Reported.By(bench.Game), each => each.Name == "song_notcompleted");
    }

    IEnumerable<string> Reports() =>
        Reported
            .By(bench.Game)
            .Select(each => each.Name)
            .Where(name => name is "game_question" or (['s', ..] and not "song_notcompleted"));
}
