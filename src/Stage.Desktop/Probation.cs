namespace Corvanta.Stage.Desktop;

/// <summary>
/// No way of showing the game may lock a family out. Each is written down before it is tried, and struck out once it has
/// been seen for a moment. What the next start still finds there has ended the game, and is turned off for good.
/// </summary>
sealed class Probation
{
    // A second's.
    const int EnoughPictures = 60;

    readonly string list = Path.Combine(Folders.Settings, "untried");
    readonly List<(string Setting, int LastPicture)> untried = [];
    int pictures;

    public Probation()
    {
        foreach (var setting in Files.ReadText(list)?.Split('\n', StringSplitOptions.RemoveEmptyEntries) ?? [])
        {
            Settings.SetInt(setting, 0);
            // The settings may not be on the disk yet when this start ends, too.
            untried.Add((setting, EnoughPictures));
        }
    }

    /// <param name="enough">So many pictures prove it. The shorter that is, the less is it blamed for a pulled plug.</param>
    public void Begin(string setting, int enough = EnoughPictures)
    {
        untried.Add((setting, pictures + enough));
        WriteDown();
    }

    public void NotePicture()
    {
        pictures++;
        if (untried.RemoveAll(each => each.LastPicture == pictures) > 0)
            WriteDown();
    }

    public void End()
    {
        untried.Clear();
        WriteDown();
    }

    void WriteDown()
    {
        try
        {
            Directory.CreateDirectory(Folders.Settings);
            if (untried.Count == 0)
                File.Delete(list);
            else
                File.WriteAllText(list, string.Join('\n', untried.Select(each => each.Setting)));
        }
        catch (Exception error) when (Files.IsDiskTrouble(error))
        {
            // Where nothing can be written, no setting is remembered either.
        }
    }
}
