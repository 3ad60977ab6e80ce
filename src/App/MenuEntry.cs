namespace Corvanta.App;

/// <summary>
/// The entry in a Linux desktop's menu. An unpacked game has nobody to install it, so it makes its own at each start; the
/// desktop hides it once the game is gone.
/// </summary>
static class MenuEntry
{
    public static void Write(string icon)
    {
        // In a checkout, the program is dotnet.
        if (
            !OperatingSystem.IsLinux()
            || Environment.ProcessPath is not { } program
            || !program.EndsWith($"/{Game.Title}")
        )
            return;
        var home = Path.GetDirectoryName(Game.HomeFolder)!;
        var file = Path.Combine(home, "applications", $"{Game.Title}.desktop");
        var entry = $"""
            [Desktop Entry]
            Type=Application
            Name={Game.Title}
            Comment=A learning game for children of three to seven
            Exec="{program}"
            TryExec={program}
            Icon={icon}
            Categories=Game;KidsGame;Education;
            StartupWMClass={Game.Title}

            """;
        try
        {
            if (File.Exists(file) && File.ReadAllText(file) == entry)
                return;
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, entry);
        }
        catch (Exception error) when (Files.IsDiskTrouble(error))
        {
            Log.Info($"The menu gets no entry. {error.Message}");
        }
    }
}
