namespace Corvanta.Kit.Tests;

public sealed class SoundTableTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void Every_table_is_read_whole()
    {
        foreach (var file in Directory.GetFiles(ContentFolder.PathOf("SoundTables")))
        {
            var table = SoundTable.Named(Path.GetFileNameWithoutExtension(file));
            Assert.NotEmpty(table.Entries);
            Assert.All(table.Entries, entry => Assert.NotNull(entry.Next()));
        }
    }

    [Fact]
    public void Each_take_is_heard_before_any_comes_again_and_none_twice_running()
    {
        var entry = SoundTable.Named("TimeOutAudioDB")["BotGoingToSleep"];

        var heard = Enumerable.Range(0, 60).Select(_ => entry.Next().Address).ToList();

        Assert.All(heard.Chunk(entry.Takes.Count), round => Assert.Distinct(round));
        Assert.DoesNotContain(heard.Zip(heard.Skip(1)), pair => pair.First == pair.Second);
    }

    [Theory]
    [InlineData("Fairy", "wand")]
    [InlineData("Pirate", "plain")]
    [InlineData(null, "plain")]
    public void A_look_hears_its_own_takes_or_else_the_plain_ones(string? look, string text)
    {
        var entry = new SoundEntry("Hello", 1, [new() { Text = "plain" }, new() { Text = "wand", Look = "Fairy" }]);

        Assert.Equal([text, text], [entry.Next(look).Text, entry.Next(look).Text]);
    }

    [Theory]
    [InlineData("GB", "-1-uk")]
    [InlineData("au", "-1-aus")]
    [InlineData("0", "-1")]
    public void The_accent_picks_the_recording(string code, string ending)
    {
        Accents.TriedOut = Accents.Of(code);

        Assert.EndsWith(ending, SoundTable.Named("AccentSelectionView")["AccentSample"].Next().Clip.Name);
    }

    [Fact]
    public void A_line_without_a_recording_takes_its_seconds_and_nobody_talks_into_it()
    {
        var line = new StageObject("voice")
            .Add(new SoundSource())
            .Play(new Take { Kind = TakeKind.Speech, Seconds = 2 });

        Assert.Equal(2, Ducking.SecondsLeft(), 0.1);
        Assert.InRange(show.PlayUntil(() => line.IsOver), 120, 122);
        Assert.Empty(show.Take(Severity.Warning));
    }

    [Fact]
    public void A_table_that_is_missing_is_silent_and_reported_once()
    {
        var table = SoundTable.Named("Nowhere");

        var line = new StageObject("voice").Add(new SoundSource()).Play(table["Hello"]);

        Assert.InRange(show.PlayUntil(() => line.IsOver), 0, 2);
        Assert.Equal("", table["Title"].Text);
        Assert.Single(show.Take(Severity.Warning));
    }

    [Fact]
    public void Among_the_needs_a_table_loads_its_short_effects_and_nothing_else()
    {
        var table = SoundTable.Named("FrogchoirAudioDB");
        show.Write("Pond", () => { }, table);

        show.Open("Pond");

        Assert.True(table["SplashBig"].Next().Clip.IsLoaded);
        Assert.All(["CrabWalk", "BGM", "SealCheer"], name => Assert.False(table[name].Next().Clip.IsLoaded));
    }
}
