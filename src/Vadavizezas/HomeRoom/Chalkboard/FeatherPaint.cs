using static Corvanta.Dovodizudud.Homeroom.HomeroomAudioDB.NAME;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The child's chalk drawing. It hangs on the small board or on the large one.</summary>
public sealed class FeatherPaint() : Painting(Board), ActivityLoader.ILoadMudActivity
{
    const float SecondsBetweenSaves = 1;
    const int ManyDabs = 9000;

    readonly Random marks = Chance.NewGenerator();
    bool isDrawing;
    bool isUnsaved;
    double savedAt;

    public static Slate Board { get; } = new(Box.Around(Vector2.Zero, new Vector2(10.8f, 7.2f)));

    public required Duster duster { get; init; }

    public List<Ridav> brushes { get; } = [];

    public Ridav? curRidav { get; private set; }

    /// <summary>The chalk that was in hand before the duster.</summary>
    public Ridav? lastRidav { get; private set; }

    /// <summary>The game time at which the child last drew, wiped or chose.</summary>
    public double TimeSinceLastInteraction { get; set; }

    /// <summary>The same, without choosing. A finger beside the board draws nothing.</summary>
    public double LastDrawn { get; private set; }

    protected override float Step => IsEraser ? Duster.Step : Pattern.density;

    bool IsEraser => curRidav?.mode == Ridav.DrawModes.ERASER;

    PatternDatabase.MudRidav Pattern => PatternDatabase.brushes[curRidav!.index - 1];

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
        ActivitySaver.Events.Tell<List<MudData>>(nameof(ActivitySaver.saveMudEvent), mudData, this);
    }

    public void LoadSavedData() =>
        ActivityLoader.Events.Tell<ActivityLoader.ILoadMudActivity>(nameof(ActivityLoader.loadMudEvent), this, this);

    protected override void OnStrokeBegun() => (IsEraser ? Dusting : Chalk).Play();

    protected override void OnStrokeEnded()
    {
        duster.Lift();
        Chalk.Stop();
        Dusting.Stop();
    }

    protected override void Apply(Vector2 place, Vector2 heading, bool isEnd)
    {
        isDrawing = IsEraser ? Board.Area.Overlaps(Duster.Reach(place)) : Board.Area.Contains(place);
        if (IsEraser)
            duster.Rub(Board.Area.Closest(place), raisesDust: Wipe(Duster.Reach(place)));
        else if (isDrawing)
        {
            mudData.Add(Pattern.DabAt(place, heading, isEnd, marks.Next(PatternDatabase.MudRidav.Marks)));
            isUnsaved = true;
        }
    }

    protected override void Update()
    {
        if (HasFinger)
            TimeSinceLastInteraction = Clock.Time;
        if (HasFinger && isDrawing)
            LastDrawn = Clock.Time;
        if (isInputEnabled && DevKeys.WasPressed(Key.D))
            Wipe(Board.Area);
        base.Update();
        if (isUnsaved && (!HasFinger || Clock.RealTime - savedAt >= SecondsBetweenSaves))
            SaveData();
    }

    protected override void OnDestroyed()
    {
        Chalk.Stop();
        Dusting.Stop();
        base.OnDestroyed();
    }

    bool Wipe(Box part) => Erase(part) && (isUnsaved = true);
}
