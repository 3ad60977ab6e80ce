namespace Corvanta.LoadingScreens;

/// <summary>Lies over the whole stage, and lets the hero go wherever a finger is.</summary>
/// <param name="hero">Whoever is led.</param>
sealed class PellixMove(IPlaced hero) : Component, IPressed, IDragged, IReleased
{
    const float LockedY = -3.87f;
    const float SecondsToFollow = 0.09f;
    const float Lean = 1.6f;
    const float MostLean = 24;

    static readonly SoundClip acPellixMovement = SoundClip.At("Effects/trace-loop.ogg");

    // Further out, his hat or his box would be out of sight.
    static readonly Vector2 freeSky = new(7.2f, 3.5f);

    Pointer? finger;
    Vector2 goal;

    public static Asset[] Needs => [acPellixMovement];

    /// <summary>He comes to a place, and is so far from the last one that he told of.</summary>
    public Action<Vector2>? Moved { get; init; }

    /// <summary>He only walks to and fro.</summary>
    public bool lockY { get; init; }

    /// <summary>The narrower a screen, the shorter is his way.</summary>
    public float edgeX { get; init; } = EdgeOf(Screen.Width / (float)Screen.Height);

    public bool canMove { get; private set; } = true;

    /// <summary>In units a second.</summary>
    public Vector2 Speed { get; private set; }

    public static float EdgeOf(float aspectRatio) => Math.Round(aspectRatio, 1) == Math.Round(4 / 3f, 1) ? 5.5f : 7.5f;

    /// <summary>The child has had its turn.</summary>
    public void Stop()
    {
        (canMove, Speed) = (false, default);
        LetGo();
        hero.TurnTo(0, 0.3f);
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        // Whoever is shown how may take over at once, and the other hand from one that only rests.
        if (!canMove || finger is { IsHelping: false } && pointer.Touch != Input.Main)
        {
            pointer.Sparkle();
            return;
        }
        finger = pointer;
        Lead(pointer);
        SFXMan.Instance?.Play(acPellixMovement, 1, loop: true);
    }

    void IDragged.OnDragged(Pointer pointer)
    {
        if (pointer == finger || pointer.Touch == Input.Main)
            Lead(finger = pointer);
    }

    void IReleased.OnReleased(Pointer pointer)
    {
        if (pointer == finger)
            LetGo();
    }

    protected override void OnCreated() => goal = hero.Object.Position.AsVector2();

    protected override void Update()
    {
        if (!canMove)
            return;
        var from = hero.Object.Position.AsVector2();
        var to = Vector2.Lerp(from, goal, 1 - MathF.Exp(-Clock.Delta / SecondsToFollow));
        Speed = Clock.Delta > 0 ? (to - from) / Clock.Delta : default;
        hero.Object.Position = new Vector3(to, hero.Object.Position.Z);
        if (!lockY)
            hero.Object.LocalAngle = Math.Clamp(-Lean * Speed.X, -MostLean, MostLean);
        if (finger != null)
            Moved?.Invoke(to);
    }

    void Lead(Pointer pointer)
    {
        var at = pointer.InWorld;
        goal = lockY ? new Vector2(Math.Clamp(at.X, -edgeX, edgeX), LockedY) : Vector2.Clamp(at, -freeSky, freeSky);
    }

    void LetGo()
    {
        finger = null;
        SFXMan.Instance?.Stop(acPellixMovement);
    }
}
