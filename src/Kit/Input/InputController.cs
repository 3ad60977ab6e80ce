namespace Corvanta.Dovodizudud;

/// <summary>
/// The gate that all of a child's touches pass: <c>using (InputController.Disabled) yield return Intro.Play();</c>. It
/// outlives scenes. Each scene puts one of these on stage, which opens the gate with its scene and tells of taps.
/// </summary>
public sealed class InputController : Component
{
    bool isOverridden;

    /// <summary>The subscribers of all four events are dropped with the newest controller.</summary>
    public static event Action? InputEnabled
    {
        add => Gate.Opened += value;
        remove => Gate.Opened -= value;
    }

    public static event Action? InputDisabled
    {
        add => Gate.Closed += value;
        remove => Gate.Closed -= value;
    }

    /// <summary>A first finger, or the mouse, has come down while the gate is open.</summary>
    public static event Action? OnScreenTapped
    {
        add => Gate.ScreenTapped += value;
        remove => Gate.ScreenTapped -= value;
    }

    /// <summary>Follows <see cref="OnScreenTapped"/> if there is something under the finger.</summary>
    public static event Action? OnObjectTapped
    {
        add => Gate.ObjectTapped += value;
        remove => Gate.ObjectTapped -= value;
    }

    public static bool InputAvailable => Gate.IsOpen;

    /// <summary>Closes the gate until the end of the <c>using</c>, also if the story is stopped.</summary>
    public static IDisposable Disabled
    {
        get
        {
            DisableInput();
            return new Reopener();
        }
    }

    /// <summary>It takes over from the controller before it, and switches that one's casters too.</summary>
    public bool OverrideExistingInputControllers { get; init; } = true;

    /// <summary>Opens the gate when its own scene has loaded, before the curriculum hands over its data.</summary>
    public bool AutoEnableInputOnSceneLoad { get; init; } = true;

    /// <summary>What the gate switches. Left empty, it is all colliders: buttons on a canvas stay in reach.</summary>
    public List<RayCaster> Raycasters { get; } = [];

    static InputGate Gate => Theatre.Keep<InputGate>();

    public static void EnableInput() => Gate.Open();

    /// <summary>Whatever is in the child's hand goes back, unless <c>ResetCurrentObject</c> has taken it out before.</summary>
    public static void DisableInput() => Gate.Close();

    /// <summary>Opens again after so much game time, whatever has happened meanwhile.</summary>
    public static void DisableInput(float time) => ToggleInput(time).Start();

    /// <summary>As if the child had tapped something: hints that listen for it end.</summary>
    public static void RaiseObjectTapped() => Gate.TellObjectTapped();

#pragma warning disable CA1822 // Calls by name need somebody to call.
    [Operation]
    public void EnableInputEvent() => EnableInput();

    [Operation]
    public void DisableInputEvent() => DisableInput();
#pragma warning restore CA1822

    protected override void OnCreated()
    {
        if (Raycasters.Count == 0)
            Raycasters.AddRange(ColliderCasters());
        if (OverrideExistingInputControllers)
        {
            Gate.Current.OrNone()?.isOverridden = true;
            Raycasters.AddRangeUnique(Gate.Casters);
        }
        Gate.HandTo(this);
    }

    protected override void OnEnabled() => Scenes.Loaded += OpenWithOwnScene;

    protected override void Update() => Gate.WatchTouches();

    protected override void OnDisabled() => Scenes.Loaded -= OpenWithOwnScene;

    protected override void OnDestroyed()
    {
        if (!isOverridden && Gate.Current == this)
            Gate.Forget();
    }

    static Story ToggleInput(float time)
    {
        DisableInput();
        yield return time.AsDelay();
        EnableInput();
    }

    List<ColliderCaster> ColliderCasters() =>
        Find.All<ColliderCaster>().FindAll(caster => caster.Object.Scene == Object.Scene) is [_, ..] own
            ? own
            : [Object.Add(new ColliderCaster())];

    void OpenWithOwnScene(Scene scene)
    {
        if (AutoEnableInputOnSceneLoad && scene == Object.Scene)
            EnableInput();
    }

    sealed class Reopener : IDisposable
    {
        public void Dispose() => EnableInput();
    }
}
