namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Writes the drawing off the game thread. Of those that come while it is busy, only the newest is written.</summary>
public sealed class ActivitySaver : Component
{
    readonly string file = BlackBoardUtils.FileOfDrawing();
    AllMudData? waiting;
    Task writing = Task.CompletedTask;
    bool isFileDeleted;

    public static ref Action<List<MudData>>? saveMudEvent => ref Theatre.Keep<State>().Of<Action<List<MudData>>?>(null);

    /// <summary>With the file's extension.</summary>
    public static ref Action<string>? deleteEvent => ref Theatre.Keep<State>().Of<Action<string>?>(null);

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

    sealed class State : Pigeonholes;
}
