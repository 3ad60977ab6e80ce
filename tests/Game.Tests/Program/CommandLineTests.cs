/*
 * Starts the built program as a process of its own and judges it from outside, by its exit code,
 * its printed lines and the files it leaves. Launched runs the program and keeps both code and
 * lines, and ScratchFolder gives a place for sound and pictures. Two tests need Linux and are
 * skipped elsewhere.
 */
namespace Corvanta.Game.Tests;

public sealed class CommandLineTests
{
    /// <summary>
    /// Exit code 2 stands for words that are not understood, 1 for a run that logged an error, and
    /// 0 for a good run. Scene names must match exactly, so "empty" is refused and "_Empty"
    /// suggested. In the last case "/" is a folder and cannot be written as a picture.
    /// </summary>
    [Theory]
    [InlineData("--sceen _Empty", 2, "There is no option \"--sceen\". The nearest is \"--scene\".")]
    [InlineData("--scene empty", 2, "There is no scene \"empty\". The nearest is \"_Empty\".")]
    [InlineData("--scene worm", 2, "There is no scene \"worm\". The nearest is \"GameWormy\".")]
    [InlineData("--child clumsey", 2, "The nearest is \"clumsy\".")]
    [InlineData("--seconds soon", 2, "--seconds wants a value")]
    [InlineData("--clock", 2, "--clock wants a value")]
    [InlineData("--scene Crowd --headless --child clever", 0, "The basket is in the tent.")]
    [InlineData("--scene Crowd --headless --seconds 0.1 --shot /", 1, "An error was logged: / cannot be written.")]
    public void The_exit_code_and_the_last_line_say_how_it_went(string words, int code, string lastLine)
    {
        using var game = Launched.Game(words.Split(' '));

        Assert.Equal(code, game.ExitCode);
        Assert.Contains(lastLine, game.Lines[^1]);
    }

    /// <summary>
    /// Three ways to lose the output: a device on which each write fails for want of space, both
    /// streams closed from the start, and a pipe whose reader leaves at once.
    /// </summary>
    [Theory]
    [InlineData("> /dev/full 2>&1")]
    [InlineData(">&- 2>&-")]
    [InlineData("2>&1 | true")]
    public void Words_that_nobody_can_write_down_end_no_game(string output)
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Elsewhere there is no disk that is always full.");
        var program = Path.Combine(AppContext.BaseDirectory, "Corvanta.App.dll");
        // With pipefail the shell reports a failure of the game even in front of a pipe. Without
        // it the third case would give the exit code of "true", which is 0 whatever the game did.
        using var game = new Launched(
            "bash",
            ["-c", $"set -o pipefail; dotnet '{program}' --scene _Empty --headless --seconds 0.1 {output}"]
        );

        Assert.Equal(0, game.ExitCode);
    }

    [Fact]
    public void Without_a_display_it_says_so_in_one_sentence()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Elsewhere there always is one.");
        using var game = Launched.Game(["--scene", "_Empty"]);

        Assert.Equal(1, game.ExitCode);
        // Assert.Single fails on a second line, so a stack trace in place of the sentence would be
        // noticed.
        Assert.Contains("--headless", Assert.Single(game.Lines));
    }

    [Fact]
    public void The_list_has_one_scene_a_line()
    {
        using var game = Launched.Game(["--list"]);

        Assert.Equal(0, game.ExitCode);
        Assert.Equal(App.Game.Repertoire.Names, game.Lines);
    }

    [Fact]
    public void Measuring_ends_with_its_figures_and_waits_for_the_scene_that_the_child_goes_on_to()
    {
        using var game = Launched.Game(["--scene", "CandyOptions", "--headless", "--child", "clever", "--measure"]);

        Assert.Equal(0, game.ExitCode);
        // Whatever is printed before the first figure is passed over, and from there on each line
        // has to be a figure.
        var figures = game.Lines.SkipWhile(line => !line.StartsWith("first_picture_ms")).ToList();
        // A line such as "opening_ms: 12 Halloween Candy" is cut at the spaces, and its second
        // part, 12, is the value. NaN can be parsed too, so it is refused by IsFinite.
        Assert.All(figures, figure => Assert.True(double.IsFinite(double.Parse(figure.Split(' ')[1]))));
        // The order counts. Distinct lets a figure such as opening_ms appear for more than one
        // scene.
        Assert.Equal(
            [
                "first_picture_ms",
                "opening_ms",
                "game_thread_ms",
                "frame_ms",
                "frame_p99_ms",
                "dropped_frames",
                "memory_mb",
            ],
            figures.Select(figure => figure.Split(':')[0]).Distinct()
        );
        Assert.Contains(figures, figure => figure.StartsWith("opening_ms") && figure.EndsWith(" Halloween Candy"));
    }

    [Fact]
    public void What_a_run_plays_can_be_heard_afterwards()
    {
        const int header = 44;
        using var folder = new ScratchFolder();
        using var game = Launched.Game(["--scene", "_Empty", "--seconds", "2", "--sound", folder["run.wav"]]);

        Assert.Equal(0, game.ExitCode);
        var file = File.ReadAllBytes(folder["run.wav"]);
        // Two seconds of samples for all channels, at the size of a short each, must follow the
        // header.
        Assert.True(file.Length > header + 2 * Loudspeaker.Rate * Loudspeaker.Channels * sizeof(short));
        // A file of the right length could still be silent, so at least one byte has to differ
        // from zero.
        Assert.Contains(file[header..], value => value != 0);
    }

    [Fact]
    public void The_same_words_give_the_same_run()
    {
        using var folder = new ScratchFolder();
        // Only the seed differs between runs. The clock is fixed so that the time of day cannot
        // change the picture, and the bytes are read before the next run writes to the same path.
        byte[] Strip(string seed)
        {
            using var game = Launched.Game([
                "--scene",
                "_Empty",
                "--headless",
                "--child",
                "clumsy",
                "--seed",
                seed,
                "--clock",
                "2027-01-04T07:59",
                "--strip",
                folder["strip.png"],
            ]);
            Assert.Equal(0, game.ExitCode);
            return File.ReadAllBytes(folder["strip.png"]);
        }

        var first = Strip("1");

        Assert.True(first.SequenceEqual(Strip("1")));
        Assert.False(first.SequenceEqual(Strip("2")));
    }
}
