namespace Corvanta.Game.Tests;

/// <summary>The real window on a virtual screen, worked from outside with real mouse and key events.</summary>
public sealed class WindowTests
{
    // In virtual pixels from the upper left.
    static readonly Vector2 mushroom = new(400, 960);
    static readonly Vector2 basket = new(960, 1050);
    static readonly Vector2 tent = new(1500, 1000);

    string display = "";
    string window = "";

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void It_answers_a_tap_and_after_resizing_a_drag_and_then_Escape(bool openGl)
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "The virtual screen is X11's.");
        using var screen = new Launched("Xvfb", ["-displayfd", "1", "-screen", "0", "1400x1100x24", "-noreset"]);
        display = ":" + screen.Hear(line => int.TryParse(line, out _));
        using var game = Launched.Game(["--scene", "Crowd"], display, openGl);
        game.Hear(line => line == "The crowd is on the stage.");
        window = Hand("search --sync --name Corvanta")[0];
        Hand($"windowfocus --sync {window}");

        Hand($"{MoveTo(mushroom, new ScreenFit(1280, 800))} click 1");
        game.Hear(line => line == "The mushroom is tapped.");

        // Square, it has curtain above and below the stage. And it is higher than before.
        var square = new ScreenFit(900, 900);
        Hand($"windowsize --sync {window} {square.Width} {square.Height}");
        Hand(
            $"{MoveTo(basket, square)} mousedown 1 {MoveTo((basket + tent) / 2, square)} {MoveTo(tent, square)} mouseup 1"
        );
        game.Hear(line => line == "The basket is in the tent.");

        Hand("key Escape");
        Assert.Equal(0, game.ExitCode);
        Assert.DoesNotContain(game.Lines, line => line.Contains("no OpenGL"));
    }

    string MoveTo(Vector2 place, ScreenFit fit)
    {
        var pixel = place * fit.Scale + (new Vector2(fit.Width, fit.Height) - Screen.Size * fit.Scale) / 2;
        return $"mousemove --window {window} {pixel.X:0} {pixel.Y:0}";
    }

    string[] Hand(string deeds)
    {
        using var hand = new Launched("xdotool", deeds.Split(' '), ("DISPLAY", display));
        Assert.Equal(0, hand.ExitCode);
        return hand.Lines;
    }
}
