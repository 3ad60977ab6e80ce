namespace Corvanta.Core;

/// <summary>Tells a parent of each kind of <see cref="Trouble"/> once a run.</summary>
public static class ParentNotices
{
    /// <summary>In the order they came.</summary>
    public static IReadOnlyList<Trouble> Told => Theatre.Keep<List<Trouble>>();

    public static void Tell(Trouble trouble)
    {
        if (!Told.Contains(trouble))
            Theatre.Keep<List<Trouble>>().Add(trouble);
    }

    internal static void Listen()
    {
        Files.SaveFailed += _ => Tell(Trouble.FullDisk);
        Files.FoundDamaged += path =>
            Tell(path.StartsWith(Folders.Settings) ? Trouble.DamagedSettings : Trouble.DamagedRecord);
    }
}
