using System.Text.RegularExpressions;

namespace Corvanta.Game.Tests;

public sealed class StartTests
{
    [Fact]
    public void A_clean_start_tells_each_step_in_green_and_greets_the_family()
    {
        using var game = new GameRehearsal();

        Assert.Equal("SignupLoginScn", game.PlayToFirstScreen());

        Assert.Equal(
            [
                "Bootstrap starting.",
                .. List("Startup", "ConsoleLogProvider", "GlobalModules", "ServiceRegister"),
                .. List("Build", "Corvanta", "AppFlow"),
                "Bootstrap completed with exit code Success.",
            ],
            game.Show.Lines.Select(line =>
                    Regex.Match(line.Text, "^<color=green>(.*[Bb]oot.*)</color>$").Groups[1].Value
                )
                .Where(text => text != "")
        );
        Assert.Empty(game.Show.Take(Severity.Warning));
        Assert.Empty(ParentNotices.Told);
    }

    static string[] List(string name, params string[] steps) =>
        [
            $"Running {name} bootloaders.",
            .. steps.SelectMany(step =>
                (string[])[$"Running {step}Bootloader.", $"{step}Bootloader completed with exit code Success."]
            ),
            $"{name} bootloaders completed.",
        ];
}
