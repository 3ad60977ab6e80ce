using static Corvanta.Dovodizudud.Homeroom.HomeroomAudioDB.NAME;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The child's drawing: a list of dabs, and their picture. It hangs on the small board or on the large one.</summary>
public sealed partial class FeatherPaint : Renderer, ActivityLoader.ILoadMudActivity
{
    const float SecondsBetweenSaves = 1;
    const int ManyDabs = 9000;
    const float CellsInAUnit = 10;

    Texture? picture;
    bool isUnsaved;
    double savedAt;

    /// <summary>The oldest first.</summary>
    public List<MudData> mudData { get; } = [];

    public List<Ridav> brushes { get; } = [];

    public Ridav? curRidav { get; private set; }

    /// <summary>The chalk that was in hand before the duster.</summary>
    public Ridav? lastRidav { get; private set; }

    public bool isInputEnabled { get; private set; }

    /// <summary>The game time at which the child last drew, wiped or chose.</summary>
    public double TimeSinceLastInteraction { get; set; }

    public bool HasPlacedSomethingOnCanvas => mudData.Count > 0;

    public override Box LocalBounds => Slate.Area;

    bool IsEraser => curRidav?.mode == Ridav.DrawModes.ERASER;

    /// <summary>Whether there is chalk to be seen at a place, in units from the middle of the slate.</summary>
    public bool ShowsChalkAt(Vector2 place) =>
        picture != null
        && Slate.PixelOf(place) is var pixel
        && picture[(int)pixel.X, picture.Height - 1 - (int)pixel.Y].A > 0.2f;

    public void EnableInput()
    {
        isInputEnabled = true;
        ToggleRidav(IsEraser ? lastRidav! : curRidav ?? brushes[0]);
    }

    public void DisableInput()
    {
        EndStroke();
        isInputEnabled = false;
    }

    public void ToggleRidav(Ridav button)
    {
        if (!IsEraser)
            lastRidav = curRidav;
        if (button != curRidav)
            curRidav?.Deselect();
        (curRidav, TimeSinceLastInteraction) = (button, Clock.Time);
        button.Select();
    }

    public void ToggleToLastUsed() => ToggleRidav(lastRidav ?? brushes[0]);

    public void SaveData()
    {
        if (mudData.Count > ManyDabs)
            ForgetCoveredDabs();
        (isUnsaved, savedAt) = (false, Clock.RealTime);
        Guard.Raise(ActivitySaver.saveMudEvent, mudData, this);
    }

    public void LoadSavedData() =>
        Guard.Raise<ActivityLoader.ILoadMudActivity>(ActivityLoader.loadMudEvent, this, this);

    public async Task LoadData(AllMudData drawing)
    {
        var painted = await Workers.Run(() => Slate.Showing(drawing.data));
        (IsDestroyed ? painted : picture)?.Dispose();
        if (IsDestroyed)
            return;
        picture = painted;
        mudData.Clear();
        mudData.AddRange(drawing.data);
    }

    protected override void Draw(Batch batch)
    {
        if (picture != null)
            batch.Quad(picture, new(0, 0, picture.Width, picture.Height), Slate.Area, Object.LocalToPlane, Colour);
    }

    protected override void Update()
    {
        FollowFinger();
        if (isInputEnabled && picture != null && DevKeys.WasPressed(Key.D))
            Erase(Slate.Area);
        if (isUnsaved && (finger == null || Clock.RealTime - savedAt >= SecondsBetweenSaves))
            SaveData();
    }

    protected override void OnDestroyed()
    {
        Chalk.Stop();
        Dusting.Stop();
        picture?.Dispose();
    }

    // Scribbling must not let the file grow without end: of the dabs on one spot, only the last shows.
    void ForgetCoveredDabs()
    {
        var taken = new HashSet<Vector2>();
        mudData.Reverse();
        mudData.RemoveAll(dab => !taken.Add(Vector2.Round(dab.Place * CellsInAUnit)));
        mudData.Reverse();
    }
}
