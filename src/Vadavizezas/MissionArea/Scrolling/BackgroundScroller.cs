namespace Corvanta.MissionArea;

/// <summary>
/// Moves the three depths of the area under the child's finger, lets them glide on, and springs back from the ends. It
/// reads the touches itself, so that a drag may begin on anything.
/// </summary>
public sealed partial class BackgroundScroller(MissionAreaManager manager) : InteractableObject
{
    // A drag of so many pixels a second moves a layer of amount 1 by one unit a second.
    const float PixelsPerStep = 100 * ScreenAdjustment;
    const float ScreenAdjustment = Screen.Width / 754f;

    // In units beyond an end.
    const float FarthestPull = 1;

    int? finger;
    float velocity;
    float smoothed;
    float smoothing;
    float glideLeft;
    float glideFrom;
    float bounce = 1;
    bool isBeyond;
    Vector2? edges;

    /// <summary>A drag has ended.</summary>
    public static event Action? OnUserScrollCompleted
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    /// <summary>In each frame in which the layers move.</summary>
    public static event Action? OnScroll
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    /// <summary>While it answers false, a drag moves nothing.</summary>
    public static ref Func<bool>? ShouldPerformUserScroll => ref Theatre.Keep<State>().Of<Func<bool>?>(null);

    /// <summary>The area has been pulled over an end: true for the left one.</summary>
    public event Action<bool>? EndReached;

    public MissionAreaManager Manager => manager;
    public VariableSettings VariableSettings => manager.VariableSettings;
    public List<StageObject> Foreground { get; } = [manager.foreLayer.Object];
    public List<StageObject> Midground { get; } =
    [manager.midLayer.Object, manager.GroundParent, manager.PatternParent];
    public List<StageObject> Background { get; } = [manager.backLayer.Object];

    /// <summary>It stands still and follows no finger.</summary>
    public bool Pause { get; set; }

    /// <summary>What the child is looking for. While that is out of view, the pretend child drags towards it.</summary>
    public Func<IPlaced?>? Sought { get; set; }

    float X => manager.BasePostion.X;

    Vector2 Edges => edges ?? manager.ScreenSegmenter.GetExtremeEdges();

    /// <summary>How far the base is past an end; negative past the lower one.</summary>
    float Overshoot => X - Math.Clamp(X, Edges.X, Edges.Y);

    float MidgroundRate => VariableSettings.MidgroundScrollAmount * VariableSettings.OverallScrollSpeed;

    public static void PerformScroll(List<StageObject> layers, float amount)
    {
        foreach (var layer in layers)
            layer.Position += amount * Vector3.UnitX;
    }

    public static List<Vector3> GetScrollPositions(List<StageObject> layers) =>
        layers.ConvertAll(layer => layer.Position);

    public static void SetScrollPosition(List<StageObject> layers, List<Vector3> positions, float offset)
    {
        foreach (var (layer, position) in layers.Zip(positions))
            layer.Position = position + offset * Vector3.UnitX;
    }

    public void SetScreenEdges(float lower, float upper) => edges = new Vector2(lower, upper);

    public void EnableScrolling() => Draggable = true;

    /// <summary>A glide ends too.</summary>
    public void DisableScrolling(StageObject? tappedBot = null)
    {
        Draggable = false;
        Halt();
    }

    /// <summary>In units a frame.</summary>
    public (float Foreground, float Midground, float Background) GetScrollSpeeds()
    {
        var step = smoothed * Clock.Delta / PixelsPerStep * VariableSettings.OverallScrollSpeed;
        return (
            step * VariableSettings.ForegroundScrollAmount,
            step * VariableSettings.MidgroundScrollAmount,
            step * VariableSettings.BackgroundScrollAmount
        );
    }

    /// <summary>Its own object never moves, and it takes nothing out of the child's hand.</summary>
    public override void OnPointerDown(Pointer pointer) => pointer.Sparkle();

    protected override void OnCreated() =>
        Object.Add(new BoxCollider(3 * manager.ScreenSegmenter.Width, 2 * manager.ScreenSegmenter.Height));

    protected override void OnEnabled() => AreaLoader.OnAreaLoaded += ShowWays;

    protected override void OnDisabled() => AreaLoader.OnAreaLoaded -= ShowWays;

    protected override void Update()
    {
        if (Pause || manager.Area == null || Clock.Delta == 0)
            return;
        FollowFinger();
        if (IsScrollingByItself)
            return;
        if (finger == null && Overshoot != 0)
            SpringBack();
        else
            Slide();
        NoteEnds();
    }

    void ShowWays() => manager.aoGradientBottom.Object.Add(new WayCues(this));

    void FollowFinger()
    {
        var mayDrag = Draggable && InputAvailable;
        for (var i = 0; mayDrag && i < Input.Touches.Count; i++)
        {
            var touch = Input.Touches[i];
            if (touch.IsResting)
                continue;
            if (finger == null && touch.Phase == TouchPhase.Began)
                glideLeft = 0;
            if (finger == null && MathF.Abs(touch.Position.X - touch.Start.X) >= Pointer.DragThreshold)
                finger = touch.Finger;
            if (finger != touch.Finger)
                continue;
            if (touch.Phase == TouchPhase.Ended)
                break;
            (velocity, glideLeft) = (touch.Delta.X / Clock.Delta, 0);
            return;
        }
        if (finger != null)
            LetGo(glides: mayDrag);
        glideLeft = MathF.Max(0, glideLeft - Clock.Delta);
        var share = glideLeft / VariableSettings.InertiaAcceleration;
        velocity = glideFrom * share * share;
    }

    void LetGo(bool glides)
    {
        var limit = VariableSettings.MaxClampedVelocity;
        (finger, glideFrom) = (null, Math.Clamp(smoothed, -limit, limit));
        glideLeft = glides ? VariableSettings.InertiaAcceleration : 0;
        Events.Raise(nameof(OnUserScrollCompleted));
    }

    void Slide()
    {
        bounce = 1;
        smoothed = Smoothing.Step(smoothed, velocity, ref smoothing, VariableSettings.ScrollSmoothness, Clock.Delta);
        if (velocity == 0 && MathF.Abs(smoothed) < 1)
            return;
        var step = GetScrollSpeeds().Midground;
        if (step * Overshoot > 0)
            step /= 1 + MathF.Abs(Overshoot) * VariableSettings.EdgeScrollDampeningStrength;
        if (ShouldPerformUserScroll?.Invoke() ?? true)
            ScrollTo(Math.Clamp(X + step, Edges.X - FarthestPull, Edges.Y + FarthestPull));
        else
            Events.Raise(nameof(OnScroll));
    }

    void SpringBack()
    {
        Halt();
        var step = MathF.Min(AutoStep * bounce / 2, MathF.Abs(Overshoot));
        bounce += VariableSettings.BounceBackSpeed;
        // A hair further, or rounding would leave it outside.
        ScrollTo(X - MathF.CopySign(step + 0.0001f, Overshoot));
    }

    void NoteEnds()
    {
        var wasBeyond = isBeyond;
        isBeyond = Overshoot != 0;
        if (isBeyond && !wasBeyond)
            EndReached?.Invoke(Overshoot > 0);
    }

    void Halt() => velocity = smoothed = smoothing = glideLeft = 0;

    /// <summary>Brings the base to an x, and the other depths along at their own rates.</summary>
    void ScrollTo(float x)
    {
        var step = (x - X) / VariableSettings.MidgroundScrollAmount;
        PerformScroll(Foreground, step * VariableSettings.ForegroundScrollAmount);
        PerformScroll(Midground, step * VariableSettings.MidgroundScrollAmount);
        PerformScroll(Background, step * VariableSettings.BackgroundScrollAmount);
        Events.Raise(nameof(OnScroll));
    }

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
