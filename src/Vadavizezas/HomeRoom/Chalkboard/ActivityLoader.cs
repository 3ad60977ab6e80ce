using System.Globalization;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Hands the slate the child's drawing, unless that has lain untouched for days; or else a built-in one.</summary>
public sealed class ActivityLoader(HomeRoomSettings settings) : Component
{
    const string DayFormat = "yyyy-MM-dd";

    readonly string file = BlackBoardUtils.FileOfDrawing();

    public interface ILoadMudActivity
    {
        Task LoadData(AllMudData drawing);
    }

    public static event Action<ILoadMudActivity>? loadMudEvent
    {
        add => Events.Of<Action<ILoadMudActivity>?>(null) += value;
        remove => Events.Of<Action<ILoadMudActivity>?>(null) -= value;
    }

    public static void NoteToday() =>
        Settings.SetText(HomeRoomSettings.LAST_SAVED_TIME, Clock.Now.ToString(DayFormat, CultureInfo.InvariantCulture));

    public void Load(ILoadMudActivity canvas) => Fill(canvas).Forget(this);

    public bool CheckXMLFileExistance() => Files.Exists(file);

    public void DeleteFile()
    {
        if (!CheckXMLFileExistance())
            return;
        Files.Delete(file);
        Log.Info("Chalkboard drawing deleted!");
    }

    protected override void OnCreated()
    {
        loadMudEvent += Load;
        var stored = Settings.GetText(HomeRoomSettings.LAST_SAVED_TIME, "Empty");
        // A date that cannot be read is no reason to throw a drawing away.
        if (DateTime.TryParseExact(stored, DayFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day))
        {
            if ((Clock.Now.Date - day).Days < settings.DaysToResetDrawing)
                return;
            DeleteFile();
        }
        NoteToday();
    }

    protected override void OnDestroyed() => loadMudEvent -= Load;

    static Task<AllMudData> BuiltIn()
    {
        var (number, last) = (
            Settings.GetInt(HomeRoomSettings.SKETCH_INDEX_PREF, -1),
            ChalkboardActivityData.Sketches.Count - 1
        );
        if (number > last)
            Log.Warning("Sketch index out of bounds, selecting last sketch.");
        return Workers.Run(() =>
            number < 0 ? new AllMudData() : ChalkboardActivityData.Drawing(Math.Min(number, last))
        );
    }

    async Task Fill(ILoadMudActivity canvas) => await canvas.LoadData(await ChildsOwn() ?? await BuiltIn());

    // An empty one, too: it has wiped the slate itself.
    async Task<AllMudData?> ChildsOwn()
    {
        try
        {
            return CheckXMLFileExistance()
                ? await Workers.Run(() => RecordXml.Read<AllMudData>(File.ReadAllText(file)))
                : null;
        }
        catch (Exception error) when (error is InvalidOperationException || Files.IsDiskTrouble(error))
        {
            Files.SetAside(file, error.Message);
            return null;
        }
    }

    internal static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
