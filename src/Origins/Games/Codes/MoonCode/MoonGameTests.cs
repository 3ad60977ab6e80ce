using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Codes.MoonCode;

public sealed class MoonGameTests
{
    [Fact]
    public void Codes_may_have_four_digits()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameVideZideOriginal", grade: 30);

        game.Show.LetPlay(Temper.Clumsy);

        Assert.Equal((true, 3), (InGame.IsWon, InGame.Answered));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(12)]
    public void One_other_digit_starts_no_rocket_and_the_code_is_written_again(int grade)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameVideZideOriginal", saved: "GameSavedDataVideZideOriginal.xml", grade: grade);
        WaitForSlate(game);
        var digits = Find.First<Display>()!.Slots.Select(slot => slot.Digit.Text).ToList();
        Assert.Equal(grade > 1, digits.Count > 1);

        Write(game, digits[0] == "4" ? "3" : "4");
        digits.Skip(1).ToList().ForEach(digit => Write(game, digit));
        WaitForSlate(game);
        Assert.Equal((0, 1), (InGame.Answered, Constants.WRONG_ANSWER));

        digits.ForEach(digit => Write(game, digit));
        game.Show.PlayUntil(() => InGame.Answered == 1);
    }

    [Fact]
    public void A_digit_is_called_by_its_own_name_also_where_another_one_was_wanted()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameVideZideOriginal", saved: "GameSavedDataVideZideOriginal.xml", grade: 12);
        WaitForSlate(game);
        var wanted = Find.First<Display>()!.Slots.Select(slot => slot.Digit.Text).ToList();
        var other = "0123456789".First(digit => !wanted.Contains($"{digit}")).ToString();

        Write(game, other);
        Write(game, wanted[1]);
        var said = Listen();
        WaitForSlate(game);

        Assert.Equal([wanted[1], other, wanted[1], .. wanted], said);
    }

    [Fact]
    public void Each_rocket_has_a_code_of_its_own()
    {
        using var game = new GameRehearsal();
        for (var time = 0; time < 50; time++)
            Assert.Distinct(CurriculumData.GetQuestions(1).Select(code => code.Wanted.Text));
    }

    [Fact]
    public void Who_leaves_between_two_digits_finds_the_first_in_its_window_and_hears_the_other()
    {
        const string moon = "GameVideZideOriginal";
        using var game = new GameRehearsal();
        game.OpenAgain(moon, saved: "GameSavedDataVideZideOriginal.xml", grade: 12);
        WaitForSlate(game);
        var digits = Find.First<Display>()!.Slots.Select(slot => slot.Digit.Text).ToList();
        Write(game, digits[0]);
        WaitForSlate(game);

        game.Show.Open(moon);
        var said = Listen();
        WaitForSlate(game);
        Assert.Equal([digits[1]], said);
        Assert.Equal([digits[0], ""], Find.First<Display>()!.Slots.Select(slot => slot.AcceptedGesture));
        Write(game, digits[1]);
        game.Show.PlayUntil(() => InGame.Answered == 1);
    }

    [Fact]
    public void The_paper_hand_leaves_the_slate_to_a_child_that_begins_to_write()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameVideZideOriginal", saved: "GameSavedDataVideZideOriginal.xml");
        var (hand, slate) = (Find.First<FUEHand>(includeInactive: true)!, Find.First<ChalkBoard>()!);
        game.Show.PlayUntil(() => slate.IsOpen && hand.IsShowing);
        game.Show.Play(3);

        var finger = new Finger(game.Show);
        finger.Press(slate);
        finger.MoveTo(Find.Named("Eraser")!, frames: 20);

        Assert.False(hand.IsShowing);
        Assert.True(slate is { HasInk: true, IsRight: false });
    }

    [Fact]
    public void Who_asks_the_display_what_to_do_is_shown_how_to_write_but_no_digit()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameVideZideOriginal", saved: "GameSavedDataVideZideOriginal.xml");
        WaitForSlate(game);
        var (hand, slate) = (Find.First<FUEHand>(includeInactive: true)!, Find.First<ChalkBoard>()!);

        for (var tap = 0; tap < 5; tap++)
        {
            new Finger(game.Show).Tap(Find.First<Display>()!.Slots[0]);
            game.Show.Play(0.5f);
        }
        List<Vector2> drawn = [];
        game.Show.PlayUntil(() =>
        {
            drawn.AddRange(slate.Object.AllInChildren<PaperLine>().SelectMany(line => line.Points));
            return !hand.IsShowing;
        });

        Assert.NotEmpty(drawn);
        Assert.Single(drawn.Select(place => MathF.Round(place.X, 2)).Distinct());
    }

    [Fact]
    public void Each_code_is_announced_in_the_colour_of_the_rocket_that_takes_it_along()
    {
        const string moon = "GameVideZideOriginal";
        using var game = new GameRehearsal();
        game.OpenAgain(moon, saved: "GameSavedDataVideZideOriginal.xml");
        var (rockets, colours) = (Find.All<Rocket>(), (string[])["blue", "green", "purple"]);
        PretendChild.Start(Temper.Clever, Scenes.Named(moon)!);

        while (rockets.Count > 0)
        {
            game.Show.PlayUntil(() => rockets.Exists(HasCode), atMost: 120);
            var rocket = rockets.Find(HasCode)!;
            var colour = ColourNames.Of(rocket.Object.AllInChildren<SpriteRenderer>().Find(IsBody)!.Sprite!);

            var said = game.Show.Take(Severity.Info);
            Assert.Equal([colour], colours.Where(name => said.Exists(line => line.Contains($"{name} rocket"))));
            for (var left = 3; left > 0; left--)
                game.Show.PlayUntil(() => IsShown($"{left}") && IsHeard(LaunchCode.ClipOf(left)), atMost: 15);
            rockets.Remove(rocket);
        }

        static bool HasCode(Rocket rocket) =>
            rocket.Object.AllInChildren<TextRenderer>().Exists(text => text.Object.Name == "Code");

        static bool IsShown(string number) =>
            Find.All<TextRenderer>().Exists(text => text.Object.Name == "Count" && text.Plain == number);

        static bool IsHeard(SoundClip? clip)
        {
            foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
                if (playback.Clip == clip)
                    return true;
            return false;
        }

        static bool IsBody(SpriteRenderer paper) => paper.Object.Name == "Body";
    }

    [Fact]
    public void Who_waits_before_a_rocket_that_has_its_code_hears_once_more_what_to_do()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameVideZideOriginal", saved: "GameSavedDataVideZideOriginal.xml");
        game.Show.LetPlay(Temper.Clever, until: () => InGame.Answered == 1);

        game.Show.PlayUntil(() => Find.Named("Count") != null, atMost: 200);

        Assert.Equal(2, game.Show.Lines.Count(line => line.Text.Contains("Tap the rocket")));
    }

    [Fact]
    public void Who_leaves_a_digit_half_written_is_not_left_alone_with_it()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameVideZideOriginal", saved: "GameSavedDataVideZideOriginal.xml");
        var board = WaitForSlate(game);
        var stroke = WritingModel.Of(Find.First<Display>()!.Slots[0].Digit.Text)[0];
        WriteStroke(game, board, stroke[..(stroke.Length * 2 / 3)]);
        Assert.True(board is { HasInk: true, IsRight: false });

        // So often that no silence ever helps.
        for (var taps = 0; taps < 8 && board.HasInk; taps++)
        {
            new Finger(game.Show).Tap(Aim.World(0.5f, 2.5f));
            game.Show.Play(5);
        }

        Assert.False(board.HasInk);
    }

    [Fact]
    public void Who_wipes_another_digit_in_the_moment_in_which_it_is_taken_can_write_on()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameVideZideOriginal", saved: "GameSavedDataVideZideOriginal.xml", grade: 12);
        var (board, isTaken) = (WaitForSlate(game), false);
        board.Puzzled += (_, _) => isTaken = true;
        var other = "3257".First(digit => Find.First<Display>()!.Slots.All(slot => slot.Digit.Text != $"{digit}"));
        // Twice, side by side: the sponge comes.
        foreach (var side in (int[])[-1, 1])
        foreach (var stroke in WritingModel.Of($"{other}"))
            WriteStroke(game, board, Array.ConvertAll(stroke, place => 0.6f * place + new Vector2(0.9f * side, 0)));
        game.Show.PlayUntil(() => isTaken, atMost: 20);

        new Finger(game.Show).Tap(Find.Named("Eraser")!);

        WaitForSlate(game);
    }

    [Fact]
    public void A_digit_that_was_written_small_is_large_among_the_stars()
    {
        const string moon = "GameVideZideOriginal";
        using var game = new GameRehearsal();
        game.OpenAgain(moon, saved: "GameSavedDataVideZideOriginal.xml");
        WaitForSlate(game);
        Write(game, Find.First<Display>()!.Slots[0].Digit.Text, size: 0.4f);
        PretendChild.Start(Temper.Clever, Scenes.Named(moon)!);

        game.Show.PlayUntil(() => Find.Named("Constellation") != null, atMost: 300);

        var heights = Find.Named("Constellation")!
            .AllInChildren<PaperLine>()
            .SelectMany(line => line.Points)
            .Select(point => point.Y)
            .ToList();
        Assert.InRange(heights.Max() - heights.Min(), 2.5f, 4);
    }

    // All digits that are said from now on.
    static List<string> Listen()
    {
        var names = Enumerable.Range(0, 10).ToDictionary(digit => LaunchCode.ClipOf(digit)!, digit => $"{digit}");
        HashSet<Playback> heard = [];
        List<string> said = [];
        Theatre.Current.On(FrameStage.EndOfFrame, Note);
        return said;

        void Note()
        {
            foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
                if (playback.Clip is { } clip && names.TryGetValue(clip, out var name) && heard.Add(playback))
                    said.Add(name);
        }
    }

    // Until the next digit can be written.
    static ChalkBoard WaitForSlate(GameRehearsal game)
    {
        game.Show.PlayUntil(() =>
            Find.First<ChalkBoard>() is { IsOpen: true, IsRight: false, HasInk: false }
            && InputController.InputAvailable
        );
        return Find.First<ChalkBoard>()!;
    }

    static void Write(GameRehearsal game, string digit, float size = 1)
    {
        var board = WaitForSlate(game);
        foreach (var stroke in WritingModel.Of(digit))
            WriteStroke(game, board, Array.ConvertAll(stroke, place => place * size));
        game.Show.PlayUntil(() => !board.IsOpen || !board.HasInk);
    }

    static void WriteStroke(GameRehearsal game, ChalkBoard board, Vector2[] stroke)
    {
        Input.Feed(new PointerDown(PixelOf(board, stroke[0])));
        foreach (var place in stroke)
        {
            Input.Feed(new PointerMove(PixelOf(board, place)));
            game.Show.Step();
        }
        Input.Feed(new PointerUp(PixelOf(board, stroke[^1])));
        game.Show.Step();
    }

    static Vector2 PixelOf(ChalkBoard board, Vector2 place) =>
        board.Object.ToWorld(new Vector3(place, 0)).AsVector2() * 120 + new Vector2(Screen.Width, Screen.Height) / 2;
}
