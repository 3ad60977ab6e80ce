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
                .. List("Startup", "ConsoleLogProvider", "GlobalModules", "ServiceRegister", "ProfileToGameFlow"),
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

    [Fact]
    public void A_family_that_was_logged_in_starts_with_its_children()
    {
        using var game = GameRehearsal.Started();
        var login = new LoginApiResponse
        {
            uid = "7",
            session_id = "abc",
            user = new User(),
        };
        ModuleRegistry.Instance.GetModule<IUserDataService>().OnUserLogin("ada@example.org", "secret", null, login);

        Assert.Equal("ChildProfileSelectionScn", game.Restart().PlayToFirstScreen());
        Assert.Equal("?session_id=abc", ProfileSystem.SessionHandler?.SessionId);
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
