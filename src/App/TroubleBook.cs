using Corvanta.Core;

namespace Corvanta.App;

/// <summary>
/// The warnings and errors of the last runs. They lie among the records that a grown-up's report of a problem packs up, and
/// name nobody.
/// </summary>
sealed class TroubleBook
{
    // What goes wrong all the time must crowd out neither the runs before nor what went wrong first.
    const int LettersOfRun = 30_000;
    const int LettersOfOlderRuns = 60_000;

    readonly Theatre theatre = Theatre.Current;
    readonly SynchronizationContext gameThread = SynchronizationContext.Current!;
    readonly string file = Path.Combine(Folders.Data, "Log.txt");
    readonly HashSet<string> known = [];
    int room = LettersOfRun;
    string text = "";

    public TroubleBook()
    {
        var older = Files.Read(file, all => all) ?? "";
        Begin(older[^Math.Min(older.Length, LettersOfOlderRuns)..]);
        Traces.Deleted += _ => Begin("");
    }

    /// <summary>On any thread.</summary>
    public void Note(LogLine line)
    {
        if (line.Severity == Severity.Info)
            return;
        if (theatre.IsGameThread)
            Write($"{line.Severity}: {(line.Error == null ? line : line with { Text = line.Error.ToString() })}");
        else
            gameThread.Post(_ => Note(line), null);
    }

    void Begin(string older) =>
        Save($"{older}\n{Clock.Now:yyyy-MM-dd HH:mm}, {Game.Title} {Device.AppVersion}, {Device.SystemVersion}\n");

    // That it cannot be saved is trouble, too, but noted only once.
    void Write(string trouble)
    {
        if (trouble.Length > room || !known.Add(trouble))
            return;
        room -= trouble.Length;
        Save($"{text}{Clock.Now:HH:mm} {Scenes.Active.Name}: {new Blotter().Clean(trouble)}\n");
    }

    void Save(string all) => Files.Save(file, text = all).Forget();
}
