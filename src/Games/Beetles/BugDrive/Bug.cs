namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>Walks after the child's finger, along the way. Let go, it still arrives.</summary>
sealed class Bug(BugKind kind, Dressing dressing) : InteractableObject
{
    const float StepSeconds = 0.34f;
    const float LegSeconds = 0.09f;
    const float HeadDistance = 0.7f;
    const int FarthestSight = 4;

    // Before whatever it walks over, also for a finger.
    readonly SortingGroup group = new() { Order = 20 };
    readonly SpriteRenderer shell = new(dressing.Shell(kind, isStepping: false));
    readonly Actor head = new(BugHead.Front) { Order = 1, HasShadow = false };
    StageObject turning = null!;
    Maze? maze;
    Cell goal;
    Tween? step;
    bool goesAlone;
    bool isLed;
    bool isFlying;

    public event Action? Touched;

    /// <summary>It has come to a new cell.</summary>
    public event Action<Cell>? Arrived;

    public BugKind Kind => kind;

    public int Order
    {
        init => group.Order = value;
    }

    public Cell At { get; private set; }

    /// <summary>Where its way forks. A swipe ends there, and the child points out anew where to go on.</summary>
    public Cell? Fork { get; set; }

    /// <summary>There it looks between the ways, so that it covers neither.</summary>
    public Cell Lookout { get; set; }

    /// <summary>It has its mouth full, or bumps, and does not walk.</summary>
    public bool IsBusy { get; set; }

    public bool IsWalking => step is { IsOver: false };

    public Beat Play(string motion) => head.Play(motion);

    public void SetOut(Maze through)
    {
        maze = through;
        Draggable = true;
    }

    /// <summary>It needs no finger for that.</summary>
    public void GoTo(Cell cell) => (goal, goesAlone) = (cell, true);

    public void Want(StageObject leaf)
    {
        (DropTarget, Role) = (leaf, CueRole.Wanted);
        Cue.Renew();
    }

    public void Rest()
    {
        DropTarget = null;
        Role = CueRole.Toy;
        goal = At;
        goesAlone = false;
    }

    public void StandAt(Cell cell)
    {
        step?.Kill();
        (At, goal, goesAlone) = (cell, cell, false);
    }

    /// <summary>It has eaten well.</summary>
    public Tween Swell() => this.ScaleBy(1.09f, 0.5f).Eased(Ease.OutBack);

    /// <summary>Hops onto somebody, and stays there.</summary>
    public Tween Ride(StageObject carrier, Vector2 seat)
    {
        group.Order = 40;
        // Also after a way that ended sideways.
        Face(Cell.Up);
        return this.JumpTo(carrier.Position.AsVector2() + seat, 1.4f, 0.7f).Then(() => Object.SetParent(carrier));
    }

    /// <summary>In a wide figure of eight, again and again.</summary>
    /// <param name="start">Where in it, from 0 to 1.</param>
    /// <param name="seconds">Of each round.</param>
    public void Fly(Vector2 middle, float start, float seconds)
    {
        // More than anybody stays for.
        const int rounds = 30;
        var from = Object.Position.AsVector2();
        (isFlying, group.Order) = (true, 40);
        Tween.Over(this, seconds * rounds, Glide).Eased(Ease.Linear);

        void Glide(float share)
        {
            var before = Object.Position.AsVector2();
            var (sin, cos) = MathF.SinCos((start + share * rounds) * MathF.Tau);
            var place = middle + new Vector2(6.2f * sin, 5.4f * sin * cos);
            place = Vector2.Lerp(from, place, Ease.InOutSine.At(Math.Min(1, share * rounds * 5)));
            Object.Position = new Vector3(place, 0);
            if (Vector2.Distance(before, place) > 0.01f)
                turning.LocalAngle = Angles.Of(place - before) - 90;
        }
    }

    public Tween Face(Cell direction) => turning.TurnTo(Angles.Of(direction.Place) - 90, 0.16f);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(group);
        turning = Object.Put("Shell", shell).Object;
        Object.Put("Head", head.Wear($"{kind}"));
        Object.Add(new CircleCollider { Radius = 1.3f });
        // The finger carries only this handle: the bug itself keeps to the way.
        (Root, AutoReturn) = (new StageObject("Handle", Object), false);
    }

    protected override void OnStartPointerDown()
    {
        BugDriveAudioDB.SFX_Tap.Play();
        Root!.LocalPosition = default;
        if (!IsBusy)
            head.Play("hello");
        Touched?.Invoke();
    }

    protected override Vector3 OnPostDrag(Vector3 position)
    {
        isLed = IsShown;
        return position;
    }

    protected override void OnDragComplete() => Follow();

    protected override void Update()
    {
        head.Object.LocalPosition = new Vector3(Angles.Direction(turning.LocalAngle + 90) * HeadDistance, 0);
        shell.Sprite = dressing.Shell(
            kind,
            (IsWalking || isFlying) && (int)(Clock.Time / LegSeconds) % 2 == 0,
            isFlying
        );
        if (maze == null || IsBusy || IsWalking)
            return;
        if (Dragged)
            Follow();
        if (maze.GetPathToTile(At, goal) is [var next, ..])
            StepTo(next);
    }

    void Follow()
    {
        // A finger may still lie on it when it has its way home to go.
        if (Draggable && !goesAlone)
            goal = NearestTo(Root!.Position.AsVector2());
    }

    void StepTo(Cell next)
    {
        Face(next - At);
        step = Object.MoveTo(next.Place, StepSeconds).Eased(Ease.Linear).Then(() => Arrive(next));
    }

    void Arrive(Cell cell)
    {
        At = cell;
        goesAlone &= cell != goal;
        if (cell == Fork && Dragged && !isLed)
        {
            ResetCurrentObject();
            Cue.Renew();
        }
        if (cell == Fork && cell == goal && Lookout != default)
            Face(Lookout);
        Arrived?.Invoke(cell);
    }

    // Of all that can be reached in a few steps. While the paper hand only shows the way, that ends before the leaf.
    Cell NearestTo(Vector2 finger)
    {
        var (nearest, reached) = (At, new HashSet<Cell> { At });
        for (var steps = 0; steps < FarthestSight; steps++)
            reached.UnionWith(
                reached
                    .Where(cell => isLed || cell != Fork || cell == At)
                    .SelectMany(cell => Cell.Directions.Select(way => cell + way))
                    .Where(IsOpen)
                    .ToArray()
            );
        foreach (var cell in reached)
            if (Vector2.Distance(cell.Place, finger) < Vector2.Distance(nearest.Place, finger))
                nearest = cell;
        return nearest;

        bool IsOpen(Cell cell) => maze!.IsOpen(cell) && !(IsShown && cell.Place == DropTarget?.Position.AsVector2());
    }
}
