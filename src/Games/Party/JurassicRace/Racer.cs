using Sounds = Corvanta.Dovodizudud.JurassicRace.JurassicRaceAudioDB.Clips;

namespace Corvanta.Dovodizudud.JurassicRace;

/// <summary>A dinosaur on the track. The child's own is pushed from lane to lane, and leans into the way it is going.</summary>
sealed class Racer(Breed breed, Track track) : InteractableObject
{
    // From these speeds on.
    const float Trotting = 0.4f;
    const float Running = 4;
    const float Dashing = 10;

    // So many times as fast it runs while it is held.
    const float Hurry = 1.4f;

    // How quickly it comes to its place.
    const float Eagerness = 1.6f;
    const float OwnEagerness = 5;
    const float Wandering = 1.3f;
    const float Lean = 5;
    const float MostLean = 17;
    const float LeanSpeed = 14;
    const float BorderWidth = 9;

    // Whoever pulls it to a rock ends on the word there, which is lower than the hand on a dinosaur.
    const float AboveWord = 0.4f;

    readonly Actor actor = new(breed.Puppet);
    readonly SortingGroup layer = new();
    readonly Particles dust = new(
        ParticleKind.Dust with
        {
            Burst = 0,
            Rate = 0,
            Direction = (150, 185),
            Speed = (3, 6),
            Size = (0.3f, 0.7f),
            Duration = float.PositiveInfinity,
        }
    )
    {
        PlaysByItself = true,
    };
    readonly Particles wind = new(
        new([Finds.Streak], [Rgba.White])
        {
            Rate = 0,
            Duration = float.PositiveInfinity,
            Area = new Vector2(0.5f, 2.6f),
            Size = (0.3f, 0.7f),
            Speed = (12, 17),
            Direction = (180, 180),
            Drag = 0,
            Lifetime = (0.3f, 0.45f),
        }
    )
    {
        PlaysByItself = true,
    };
    StageObject body = null!;
    PaperBorder border = null!;
    Beat? act;
    Tween? recoil;
    Sounds? steps;
    Vector2 last;
    int grabbedFrom;
    double countsFrom;
    double? pulledOnAt;

    public event Action? Touched;

    /// <summary>It has left this lane for another.</summary>
    public event Action<int>? Shifted;

    /// <summary>It was let go, in whichever lane.</summary>
    public event Action? Released;

    public Breed Breed => breed;

    /// <summary>Counted from the furthest.</summary>
    public int Lane
    {
        get;
        private set
        {
            var before = field;
            field = value;
            if (before == value)
                return;
            ShiftedAt = Clock.Time;
            Shifted?.Invoke(before);
        }
    } = 1;

    public double ShiftedAt { get; private set; }

    /// <summary>Where a hand takes it.</summary>
    public StageObject Chest { get; private set; } = null!;

    /// <summary>In the hand it is in a hurry.</summary>
    public bool IsHeld
    {
        get;
        private set
        {
            field = value;
            track.Haste = value ? Hurry : 1;
        }
    }

    /// <summary>A paper hand pushes it, and it does not run on before that has let go.</summary>
    public bool IsInPaperHand => IsShown;

    /// <summary>The child has pushed it to another lane, there and back, or on in its own.</summary>
    public bool IsPushed => ShiftedAt >= countsFrom || pulledOnAt >= countsFrom;

    /// <summary>The child has pushed it to another lane at least once.</summary>
    public bool WasPushed { get; private set; }

    /// <summary>It is on the track, and runs as fast as that goes by.</summary>
    public bool IsRacing { get; set; }

    /// <summary>Where on the screen it would like to run.</summary>
    public float Berth { get; set; } = Places.Runner;

    /// <summary>Its steps and its breath are heard.</summary>
    public bool IsHeard { get; set; }

    /// <summary>While it slips through a gap, it cannot be pushed out of it.</summary>
    public bool KeepsLane { get; set; }

    /// <summary>What it does when something is in the way.</summary>
    public string Halts { get; set; } = "idle";

    /// <summary>The lane in which a child wants to have it now.</summary>
    public StageObject? Goal
    {
        get => DropTarget;
        set => DropTarget = value;
    }

    /// <summary>Where it was pushed before this moment says nothing.</summary>
    public void ForgetPush() => countsFrom = Clock.Time;

    public Beat Play(string motion) => act = actor.Play(motion);

    public Tween Pulse()
    {
        Sounds.SFX_ScaleUp.Play();
        return this.PunchScale(0.15f, 0.4f, vibrato: 1);
    }

    /// <summary>All can see that this is the child's own.</summary>
    public void ShowBorder() => WidenBorder(BorderWidth);

    public void HideBorder() => WidenBorder(0);

    /// <summary>To a lane, as fast as is needed.</summary>
    public Tween TakeLane(int lane, float seconds = 0.3f)
    {
        Lane = lane;
        return Object.MoveYTo(Places.Lanes[lane], seconds).Eased(Ease.InOutSine).Named(this);
    }

    /// <summary>Onto the track, in this lane.</summary>
    public void Settle(int lane)
    {
        (Lane, IsRacing, act) = (lane, true, null);
        Object.Position = new Vector3(Places.Runner, Places.Lanes[lane], 0);
        OriginalSize = Object.LocalScale = new Vector3(Places.Size, Places.Size, 1);
    }

    /// <summary>Bounces back from what it has run into.</summary>
    public Beat Recoil(float by)
    {
        Berth = Object.Position.X - by;
        recoil = Object.MoveXTo(Berth, 0.45f).Eased(Ease.OutCubic);
        return Play("bump");
    }

    public void LetGo()
    {
        IsHeld = false;
        TakeLane(Lane, 0.12f);
        Released?.Invoke();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (AutoReturn, Draggable, InteractionScale, ScaleSpeed) = (false, false, 1.12f, 0.12f);
        Object.Add(layer);
        body = Object.Put("Body", actor).Object;
        border = Object.Put("Border", new PaperBorder(actor, Colour.Cream) { Order = -1 });
        Chest = new StageObject("Chest", Object) { LocalPosition = new Vector3(0, Places.Chest / Places.Size, 0) };
        Object.Put("Dust", dust, new Vector2(-0.6f, 0.15f));
        Object.Put("Wind", wind, new Vector2(2.4f, 1.7f));
        Object.Add(new PolygonCollider(breed.Outline));
        last = Object.Position.AsVector2();
    }

    protected override void OnStartPointerDown()
    {
        Sounds.SFX_Tap.Play();
        if (Draggable)
            (IsHeld, grabbedFrom, countsFrom, pulledOnAt) = (true, Lane, Clock.Time, null);
        else
            Play("tickled");
        Touched?.Invoke();
    }

    protected override Vector3 OnPostDrag(Vector3 position)
    {
        if (KeepsLane)
            return Object.Position;
        pulledOnAt = position.X - StartDragPosition.X > Places.Stride / 2 ? pulledOnAt ?? Clock.Time : null;
        var height = Math.Clamp(position.Y + (pulledOnAt != null ? AboveWord : 0), Places.Lanes[^1], Places.Lanes[0]);
        Lane = Places.LaneAt(height, grabbedFrom);
        WasPushed |= Lane != grabbedFrom;
        return Object.Position with { Y = height };
    }

    protected override void OnDragComplete() => LetGo();

    protected override void OnDragPointerUpComplete()
    {
        if (IsHeld)
            LetGo();
    }

    // It was only shown.
    protected override void OnHoldInterrupted()
    {
        // Before the start it was only touched.
        if (!IsHeld)
            return;
        IsHeld = false;
        TakeLane(KeepsLane ? Lane : grabbedFrom);
    }

    protected override void Update()
    {
        layer.Order = IsRacing ? Places.OrderAt(Object.Position.Y) : Places.InFront;
        if (IsRacing)
            KeepUp();
        var moved = Object.Position.AsVector2() - last;
        last += moved;
        var speed = Clock.Delta > 0 ? moved / Clock.Delta : default;
        LeanInto(speed.Y);
        if (IsRacing)
            Run(track.Speed + speed.X);
    }

    protected override void OnDestroyed() => Hear(null);

    void WidenBorder(float width)
    {
        var from = border.Width;
        Tween.Over(this, 0.2f, share => border.Width = float.Lerp(from, width, share));
    }

    // Nobody but the child's own keeps quite the same pace.
    void KeepUp()
    {
        if (recoil is { IsOver: false })
            return;
        var wish = Berth + (Draggable ? 0 : (Noise.At((float)Clock.Time * 0.35f, Lane) - 0.5f) * Wandering);
        var share = 1 - MathF.Exp(-(Draggable ? OwnEagerness : Eagerness) * Clock.Delta);
        var now = Object.Position.X;
        Object.Position = Object.Position with { X = now + (wish - now) * share };
    }

    void Run(float speed)
    {
        dust.Rate = speed > Running ? 14 : 0;
        wind.Rate = IsHeld && speed > Running ? 16 : 0;
        Hear(
            !IsHeard ? null
            : speed > Running ? breed.Steps
            : speed > Trotting ? breed.Puffing
            : null
        );
        var gait =
            speed > Dashing ? "dash"
            : speed > Running ? "run"
            : speed > Trotting ? "trot"
            : Halts;
        if (act is not { IsOver: false } && actor.Doing != gait)
            actor.Play(gait);
    }

    void Hear(Sounds? next)
    {
        if (next == steps)
            return;
        steps?.FadeOut(0.15f);
        next?.Play();
        steps = next;
    }

    void LeanInto(float climb)
    {
        var wanted = IsRacing ? Math.Clamp(climb * Lean, -MostLean, MostLean) : 0;
        var angle = Angles.Between(0, body.LocalAngle);
        body.LocalAngle = angle + (wanted - angle) * (1 - MathF.Exp(-LeanSpeed * Clock.Delta));
    }
}
