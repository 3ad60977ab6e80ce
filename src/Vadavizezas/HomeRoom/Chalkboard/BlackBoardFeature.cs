using static Corvanta.Dovodizudud.HomeRoom.HomeRoomSettings;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The small board in the room. Unless the child has drawn, it shows a sketch or greets by the hour.</summary>
public sealed class BlackBoardFeature(
    HomeRoomSettings settings,
    FeatherPaint canvas,
    ZoomedInFeature blackBoardZoomedIn
) : HomeRoomFeature
{
    public const string Down = "Down";

    bool takesTaps;

    public static (string Text, int Number) GetMessageByTime()
    {
        var number = Clock.Now.Hour switch
        {
            < 12 => 0,
            < 16 => 1,
            < 21 => 2,
            _ => 3,
        };
        return (ChalkboardActivityData.Sketches[ChalkboardActivityData.FirstGreeting + number], number);
    }

    public static void SetMessage(int number) =>
        Settings.SetInt(SKETCH_INDEX_PREF, ChalkboardActivityData.FirstGreeting + number);

    public static void SetSketch()
    {
        Settings.SetInt(SKETCH_INDEX_PREF, SketchesDatabase.GetCurrentIndex());
        Settings.SetInt(FORCE_SKETCH_PREF, 0);
    }

    /// <summary>The very first visit greets, and one in five of those on which the sketch stays the same.</summary>
    public static void SetCanvas(HomeRoomSettings settings, int session)
    {
        var key = SESSION_PREF + DataSystem.ChildId;
        var changedIn = Settings.GetInt(key, -1);
        var isForced = Settings.GetInt(FORCE_SKETCH_PREF) == 1;
        var changes = !isForced && (changedIn == -1 || session - changedIn >= settings.SessionToChangeSketch);
        if (changes)
        {
            SketchesDatabase.InitNextSketch();
            Settings.SetInt(key, session);
        }
        if (!isForced && (changes ? changedIn == -1 : RandomGenerator.Range(0, 5) == 0))
            SetMessage(GetMessageByTime().Number);
        else
            SetSketch();
    }

    public override void InitalizeFeature(bool instantly)
    {
        Log.Info("Initialize Feature");
        takesTaps = true;
        var falling = Animator.Fire(Down);
        if (instantly)
            base.InitalizeFeature(instantly);
        else
            StartRoutine(Reveal(falling));
    }

    public override void FeatureTapped()
    {
        if (takesTaps)
            blackBoardZoomedIn.FeatureZoomIn();
        base.FeatureTapped();
    }

    protected override void OnFirstFrame()
    {
        SetCanvas(settings, DataSystem.Session);
        canvas.LoadSavedData();
    }

    protected override void Update()
    {
        if (!DevKeys.WasPressed(Key.A))
            return;
        SketchesDatabase.InitNextSketch();
        OnFirstFrame();
    }

    Story Reveal(Beat falling)
    {
        yield return falling;
        base.InitalizeFeature(instantly: false);
    }
}
