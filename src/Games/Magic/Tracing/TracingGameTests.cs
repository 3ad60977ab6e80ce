using Corvanta.Game.Tests;
using Corvanta.PerfectTracingTool;

namespace Corvanta.Games.Magic.Tracing;

public sealed class TracingGameTests : IDisposable
{
    const string Canopy = "Canopy Trace";
    const string Carpet = "Carpet Trace";

    readonly GameRehearsal game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Testers_choose_how_much_help_there_is()
    {
        game.Open("GameConopyTraceMenu");
        var answers = new Dictionary<string, int>
        {
            ["Marker"] = 1,
            ["Dots"] = 1,
            ["Line"] = 2,
        };
        Find.All<DropDown>().ForEach(choice => choice.Index = answers.GetValueOrDefault(choice.Object.Name));

        new Finger(game.Show).Tap(Find.First<Button>()!.Object);
        game.Show.PlayUntil(() => Find.First<PerfectTracingMain>() != null, atMost: 20);

        Assert.Equal(
            new()
            {
                HasIndicator = true,
                Dots = TraceDots.OfLetter,
                Thickness = 0.76f,
            },
            Find.First<PerfectTracingMain>()!.Options
        );
        game.Show.LetPlay(Temper.Clever);
    }

    [Theory]
    [InlineData("Letter Writing", 3)]
    [InlineData("Letter Blends 1", 2)]
    public void On_the_carpet_each_letter_has_its_own_sound(string competency, int letters)
    {
        game.OpenLesson(Carpet, row => row.Competency == competency);

        foreach (var word in Find.First<TracingGame>()!.Words)
        {
            Assert.Equal(letters, word.Written.Text.Length);
            Assert.Equal(
                word.Written.Text.ToLowerInvariant(),
                string.Concat(word.Written.Sounds.Select(clip => clip!.Name))
            );
        }
    }

    [Fact]
    public void Who_is_called_away_from_a_word_finds_its_letters_written()
    {
        var written = 0;
        Open();
        game.Show.LetPlay(Temper.Clever, until: () => written == 2);

        var played = Open();
        game.Show.LetPlay(Temper.Clever, until: () => played.Done.Count == 1);

        Assert.Equal(played.Words[0].Written.Text.Length, written);

        TracingGame Open()
        {
            game.Open(Carpet);
            Find.First<PerfectTracingMain>()!.OnLetterTraceComplete += () => written++;
            return Find.First<TracingGame>()!;
        }
    }

    [Theory]
    [InlineData(Canopy, "m s b")]
    [InlineData(Carpet, "sun hat pig")]
    public void A_lesson_with_nothing_to_trace_is_played_with_built_in_words(string scene, string words)
    {
        game.Show.Finish(new NeedsEntryAttribute().Prepare(scene));
        game.Show.Open(scene);

        DataEvents.OnDataEvent.Invoke(new GameData { Template = "Apple" }, [], []);
        DataEvents.OnColorEvent.Invoke(new ColorCode());
        var built = Find.First<TracingGame>()!.Words;
        game.Show.LetPlay(Temper.Clever);

        Assert.Equal(words, string.Join(' ', built.Select(word => word.Written.Text)));
    }
}
