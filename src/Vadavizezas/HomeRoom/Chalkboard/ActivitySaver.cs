namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Writes the drawing off the game thread. Of those that come while it is busy, only the newest is written.</summary>
public sealed class ActivitySaver : Component
{
    readonly string file = BlackBoardUtils.FileOfDrawing();
    AllMudData? waiting;
    Task writing = Task.CompletedTask;
    bool isFileDeleted;

    public static event Action<List<MudData>>? saveMudEvent
    {
        add => Events.Of<Action<List<MudData>>?>(null) += value;
        remove => Events.Of<Action<List<MudData>>?>(null) -= value;
    }

    /// <summary>With the file's extension.</summary>
    public static event Action<string>? deleteEvent
    {
        add => Events.Of<Action<string>?>(null) += value;
        remove => Events.Of<Action<string>?>(null) -= value;
    }

    public void Save(List<MudData> dabs)
    {
        if (isFileDeleted)
            return;
        waiting = AllMudData.Of(dabs);
        ActivityLoader.NoteToday();
        if (writing.IsCompleted)
            (writing = Write()).Forget(this);
    }

    /// <summary>From then on it writes nothing.</summary>
    public void Delete(string extension)
    {
        var doomed = Path.ChangeExtension(file, extension);
        if (!Folders.IsPlainName(extension) || !Files.Exists(doomed))
            return;
        isFileDeleted = true;
        Files.Delete(doomed);
        Log.Info($"File Deleted {doomed}");
    }

    protected override void OnCreated()
    {
        saveMudEvent += Save;
        deleteEvent += Delete;
    }

    protected override void OnDestroyed()
    {
        saveMudEvent -= Save;
        deleteEvent -= Delete;
    }

    async Task Write()
    {
        while (waiting is { } drawing)
        {
            waiting = null;
            var bytes = await Workers.Run(() => System.Text.Encoding.UTF8.GetBytes(RecordXml.Write(drawing)));
            if (!isFileDeleted)
                await Files.Save(file, bytes);
        }
    }

    internal static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
