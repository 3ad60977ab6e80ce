using Corvanta.Game.Tests;

namespace Corvanta.Games.Beetles.BeetleBotsGame;

public sealed class BeetleBotsTests
{
    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Guessing)]
    public void The_landing_place_wears_the_colour_that_is_called_unless_it_is_the_first(Temper temper)
    {
        using var game = new GameRehearsal();
        game.Open("BeetleBots");
        var played = Find.First<BeetleBots>()!;
        HashSet<string> faults = [];
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(temper);

        Assert.True(faults.Count == 0, string.Join('\n', faults));
        if (temper == Temper.Clever)
            Assert.Equal(
                ["Green.", "Blue.", "Yellow.", "Red.", "Purple."],
                game.Show.Take(Severity.Info).Select(NameIn).OfType<string>().Distinct()
            );

        void Look()
        {
            if (!played.IsChoosing)
                return;
            var asked = BotColours.All.Single(colour => colour.Word == $"{played.AskedNow}");
            var pad = Find.First<Helipad>()!.Object;
            if (pad.AllInChildren<TextRenderer>().Single().Plain != asked.Word)
                faults.Add($"{asked} is called, and another name is to be read.");
            var isPainted = pad.Child("Ring")!.Get<SpriteRenderer>()!.Colour == (Rgba)asked.Paper;
            if (played.Done is [] ? isPainted && played.Errors == 0 : !isPainted)
                faults.Add($"{asked} is called, and the landing place has the wrong colour.");
        }
    }

    [Fact]
    public void On_a_childs_first_day_all_that_have_landed_stand_there_once_it_is_back()
    {
        using var child = new Newcomer(Temper.Clever, age: 4);
        child.PlayUntil(() => Find.First<BeetleBots>() is { Done.Count: 2, IsChoosing: true });
        child.PullPlug();

        child.PlayUntil(() => Find.First<BeetleBots>()?.IsChoosing == true);

        Assert.Equal("yellow", $"{Find.First<BeetleBots>()!.AskedNow}");
        var landed = Find.All<BeetleBot>().Where(bot => bot.HasLanded).Select(bot => bot.Colour);
        Assert.Equal([BotColour.Green, BotColour.Blue], landed.Order());
    }

    [Fact]
    public void A_beetle_that_was_not_called_says_its_own_colour()
    {
        using var game = new GameRehearsal();
        game.Open("BeetleBots");
        game.Show.PlayUntil(() => Find.First<BeetleBots>()!.IsChoosing);
        var wrong = Find.All<BeetleBot>().Find(bot => bot.Role == CueRole.Wrong)!;
        game.Show.Take(Severity.Info);

        new Finger(game.Show).Tap(wrong);
        game.Show.Play(1);

        Assert.Equal($"{wrong.Colour}.", game.Show.Take(Severity.Info).Select(NameIn).OfType<string>().First());
    }

    // A recording is called after its place in the table.
    static string? NameIn(string line) =>
        BotColours
            .Names.Entries.Select(entry => entry.Takes[0])
            .FirstOrDefault(take => line.EndsWith($": {Path.GetFileNameWithoutExtension(take.Address)}"))
            ?.Text;

    [Fact]
    public void Before_a_colour_has_been_said_a_tap_is_only_a_greeting()
    {
        using var game = new GameRehearsal();
        game.Open("BeetleBots");
        var finger = new Finger(game.Show);
        game.Show.Play(6);

        while (Find.All<BeetleBot>().TrueForAll(bot => bot.Role == CueRole.Toy))
        {
            finger.Tap(Find.All<BeetleBot>()[0]);
            game.Show.Play(0.3f);
        }
        game.Show.LetPlay(Temper.Clever);

        Assert.All(Find.First<BeetleBots>()!.Analytics.Questions, question => Assert.Equal("1", question.Accuracy));
    }

    [Theory]
    [InlineData(3, "green blue purple")]
    [InlineData(4, "green blue yellow purple")]
    public void Testers_can_play_with_fewer(int number, string colours)
    {
        using var game = new GameRehearsal();
        game.Open("BeetleBotMenu");
        Find.First<Slider>()!.Value = number;

        new Finger(game.Show).Tap(Find.First<Button>()!.Object);
        game.Show.PlayUntil(() => Find.First<BeetleBots>() != null, atMost: 20);
        game.Show.LetPlay(Temper.Clever);

        var questions = Find.First<BeetleBots>()!.Analytics.Questions;
        Assert.Equal(colours.Split(' '), questions.Select(question => question.QuestionText));
    }

    [Fact]
    public void They_draw_the_stripes_of_a_rainbow_in_its_order()
    {
        using var game = new GameRehearsal();
        game.Open("BeetleBots");

        game.Show.LetPlay(Temper.Clever);

        var stripes = Find.All<PaperLine>().OrderByDescending(stripe => stripe.Points.Max(point => point.Y));
        Assert.Equal(
            ["red", "yellow", "green", "blue", "purple"],
            stripes.Select(stripe => BotColours.All.Single(colour => stripe.Colour == (Rgba)colour.Paper).Word)
        );
    }

    [Fact]
    public void Each_colour_looks_as_it_is_called()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Polly");
        (string Name, float Hue)[] names =
        [
            ("red", 0),
            ("orange", 30),
            ("yellow", 54),
            ("green", 110),
            ("blue", 220),
            ("purple", 280),
            ("pink", 335),
            ("red", 360),
        ];

        Assert.All(
            BotColours.All,
            colour =>
            {
                Assert.Equal(colour.Word, names.MinBy(name => Math.Abs(name.Hue - HueOf(colour.Paper))).Name);
                Assert.Equal(colour.Paper, DataSystem.GetColorData(colour.Word)!.Hexcode);
            }
        );

        static float HueOf(string html)
        {
            SkiaSharp.SKColor.Parse(html).ToHsl(out var hue, out _, out _);
            return hue;
        }
    }
}
