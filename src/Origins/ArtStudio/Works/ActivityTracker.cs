namespace Corvanta.ArtApp;

/// <summary>Whether a picture still waits under its cloth.</summary>
public sealed class LockedActivity
{
    public TECHNIQUES technique { get; set; }
    public int act { get; set; }
    public bool isLocked { get; set; }
}

public sealed class AllLockedData
{
    public LockedActivity[] data { get; set; } = [];
}

/// <summary>
/// Which pictures the family's children have uncovered: two of each course to begin with. Whoever finishes one opens the
/// next. What is open stays open.
/// </summary>
public sealed class ActivityTracker
{
    const int OpenFromTheStart = 2;

    readonly string file = Path.Combine(ArtFiles.Root, "Bundles", "ActivityTracker.xml");
    readonly List<LockedActivity> listLockedActivity;

    public ActivityTracker()
    {
        var isNew = !Files.Exists(file);
        listLockedActivity = [.. Files.Read(file, RecordXml.Read<AllLockedData>)?.data ?? []];
        foreach (var course in Course.All)
            for (var activity = 1; activity <= Sketches.Count; activity++)
                if (Find(course.Technique, activity) == null)
                    listLockedActivity.Add(
                        new()
                        {
                            technique = course.Technique,
                            act = activity,
                            isLocked = activity > OpenFromTheStart,
                        }
                    );
        if (isNew)
            Save();
    }

    /// <summary>That of the family which is logged in.</summary>
    public static ActivityTracker Current
    {
        get
        {
            var all = Theatre.Keep<Dictionary<string, ActivityTracker>>();
            return all.TryGetValue(ArtFiles.Root, out var own) ? own : all[ArtFiles.Root] = new();
        }
    }

    /// <summary>Opened just now, and nobody has seen yet how its cloth comes off.</summary>
    public LockedActivity? News { get; set; }

    public bool IsLocked(TECHNIQUES technique, int activity) => Find(technique, activity)?.isLocked ?? true;

    public void UnlockActivity(TECHNIQUES technique, int activity)
    {
        if (Find(technique, activity) is not { isLocked: true } entry)
            return;
        entry.isLocked = false;
        News = entry;
        Save();
    }

    void Save() => Files.Save(file, RecordXml.Write(new AllLockedData { data = [.. listLockedActivity] })).Forget();

    LockedActivity? Find(TECHNIQUES technique, int activity) =>
        listLockedActivity.Find(entry => entry.technique == technique && entry.act == activity);
}
