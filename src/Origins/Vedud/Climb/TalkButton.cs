using static Corvanta.Origin.VedudRedo.VedudRedoSFX;

namespace Corvanta.Origin.VedudRedo;

/// <summary>
/// The big button. Whoever holds it down pulls the cable to it, and is listened to when that is plugged in. For whom
/// holding is too much, it stays down by itself after two taps.
/// </summary>
sealed class TalkButton(Cable cable) : Component, IPressed, IReleased
{
    const float CableSpeed = 1.2f;
    const float WayBack = 2.5f;
    const float UsualHold = 2.6f;
    const float AlmostThere = 0.9f;
    const int TapsBeforeStaying = 2;

    static readonly Vector2 below = new(0, -7);

    readonly SpriteRenderer paper = new(Tower.Button) { Order = Tower.Front };
    readonly Springy spring = new();
    readonly List<Pointer> fingers = [];
    int taps;
    bool isStaying;
    Vector2 home;

    /// <summary>He waits to be spoken to.</summary>
    public bool IsOpen { get; private set; }

    public bool IsHeld => IsOpen && (fingers.Count > 0 || isStaying && !IsPluggedIn);

    public bool IsPluggedIn => cable.Reach >= 1;

    /// <summary>The first tap was too short.</summary>
    public Action LetGo { get; set; } = static () => { };

    public Beat Come(int step)
    {
        ButtonOut.Play();
        home = Tower.ButtonFor(step);
        Object.LocalPosition = new Vector3(home + below, 0);
        return Object.MoveTo(home, 0.5f, local: true).Eased(Ease.OutBack);
    }

    public Beat Go()
    {
        Close();
        ButtonIn.Play();
        return Object.MoveTo(home + below, 0.4f, local: true).Eased(Ease.InBack);
    }

    public void Open()
    {
        (IsOpen, isStaying, taps) = (true, false, 0);
        CableOut.Play();
    }

    public void Close()
    {
        if (IsOpen)
            ButtonDisable.Play();
        (IsOpen, isStaying) = (false, false);
        fingers.Clear();
    }

    /// <summary>Here I am!</summary>
    public void Call()
    {
        TapOnMe.Play();
        paper.PunchScale(0.25f, 0.8f, vibrato: 5);
    }

    public void OnPressed(Pointer pointer)
    {
        Tap.Play();
        spring.Nudge(30);
        fingers.Add(pointer);
        if (!IsOpen)
            pointer.Sparkle();
    }

    public void OnReleased(Pointer pointer)
    {
        fingers.Remove(pointer);
        if (!IsOpen || fingers.Count > 0 || cable.Reach >= AlmostThere || pointer.IsHelping)
            return;
        isStaying = ++taps >= TapsBeforeStaying;
        if (!isStaying)
            LetGo();
    }

    protected override void OnCreated()
    {
        Object.LocalPosition = new Vector3(below * 2, 0);
        Object.Put("Stand", new SpriteRenderer(Tower.Stand) { Order = Tower.Front - 3 });
        Object.Put("Paper", paper);
        Object.Add(new CircleCollider(1.15f));
        Object.Add(spring);
        Object.Add(Cue.Hold(UsualHold).While(() => IsOpen && !IsPluggedIn));
        cable.Socket = () => Object.Position.AsVector2() + new Vector2(Math.Sign(-home.X), -0.2f);
    }

    protected override void Update()
    {
        // Once it is there, it stays so until he has heard enough. He finishes his sentence before he listens.
        var isWanted = IsHeld || IsOpen && cable.Reach >= AlmostThere;
        var end = IsPluggedIn || !Ducking.IsAnyoneHeard() ? 1 : AlmostThere;
        var isMoving = isWanted ? cable.Reach < end : cable.Reach > 0;
        cable.Reach = Math.Clamp(cable.Reach + Clock.Delta * (isWanted ? CableSpeed : -WayBack), 0, end);
        cable.Object.IsOn = IsOpen || cable.Reach > 0;
        paper.Sprite = IsHeld ? Tower.Pressed : Tower.Button;
        if (!isMoving || IsPluggedIn)
            CableMovement.Stop();
        else if (!CableMovement.IsPlaying())
            CableMovement.Play();
    }
}
