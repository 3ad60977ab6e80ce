namespace Corvanta.Core;

/// <summary>Tells a parent of each kind of <see cref="Trouble"/> once a run, on one card after the other.</summary>
public static class ParentNotices
{
    /// <summary>In the order they came, shown or still waiting.</summary>
    public static IReadOnlyList<Trouble> Told => Theatre.Keep<List<Trouble>>();

    public static void Tell(Trouble trouble)
    {
        if (Told.Contains(trouble))
            return;
        Theatre.Keep<List<Trouble>>().Add(trouble);
        if (Told.Count == 1)
            Herald.Template.CopyWhenReady().Forget();
    }

    internal static void Listen()
    {
        Files.SaveFailed += error => Tell(Files.IsForbidden(error) ? Trouble.ForbiddenFolder : Trouble.FullDisk);
        Files.FoundDamaged += TellOfDamage;
    }

    // What was downloaded comes again by itself, and is nobody's worry.
    static void TellOfDamage(string path)
    {
        if (path.StartsWith(Folders.Settings))
            Tell(Trouble.DamagedSettings);
        else if (path.StartsWith(Folders.Data))
            Tell(Trouble.DamagedRecord);
    }
}
