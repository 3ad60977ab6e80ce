namespace Corvanta.Stage.Desktop;

/// <summary>
/// No way of showing the game may lock a family out. Each is written down before it is tried, and struck out once it has
/// been seen for a moment. What the next start still finds there has ended the game, and is turned off for good.
/// </summary>
sealed class Probation
{
    // A second's. The first few may come before the window has its size.
    const int EnoughPictures = 60;

    readonly string list = Path.Combine(Folders.Settings, "untried");
    int pictures;

    public Probation()
    {
        foreach (var setting in Files.ReadText(list)?.Split('\n', StringSplitOptions.RemoveEmptyEntries) ?? [])
            Settings.SetInt(setting, 0);
    }

    public void Begin(string setting)
    {
        pictures = 0;
        try
        {
            Directory.CreateDirectory(Folders.Settings);
            File.AppendAllText(list, $"{setting}\n");
        }
        catch (Exception error) when (Files.IsDiskTrouble(error))
        {
            // Where nothing can be written, no setting is remembered either.
        }
    }

    public void NotePicture()
    {
        if (++pictures == EnoughPictures)
            End();
    }

    public void End() => Files.Delete(list);
}
