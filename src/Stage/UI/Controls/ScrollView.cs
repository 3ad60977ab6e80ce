namespace Corvanta.Stage;

/// <summary>
/// Its <see cref="Panel"/> is a window on a larger <see cref="Content"/>, which is dragged, flung, wheeled or paged
/// along whichever axes it is too large.
/// </summary>
public sealed partial class ScrollView : Component
{
    const float Lag = 0.09f;
    const float RevealedRim = 24;

    Vector2 velocity;
    Vector2? goal;

    public event Action<int>? PageChanged;

    /// <summary>Put things on this and give it their size, or a <see cref="Layout"/> that hugs them.</summary>
    public Panel Content { get; private set; } = null!;

    /// <summary>It comes to rest only on whole pages, which are as large as its window.</summary>
    public bool IsPaged { get; init; }

    /// <summary>How far it is scrolled, to the right and down. Setting it stops any gliding.</summary>
    public Vector2 Position
    {
        get => Content.Offset * new Vector2(-1, 1);
        set
        {
            (velocity, goal) = (default, null);
            Shift(Clamp(value));
        }
    }

    /// <summary>The farthest <see cref="Position"/>.</summary>
    public Vector2 Range => Vector2.Max(Vector2.Zero, Vector2.Round(Content.Size - Window));

    /// <summary>The one that it rests on or is going to, from 0.</summary>
    public int Page { get; private set; }

    public int PageCount => 1 + (int)MathF.Ceiling(Along(Range) / Along(Window) - 0.001f);

    public bool IsMoving => grip != null || goal != null || velocity != default;

    Vector2 Window => this.Panel().Size;

    Vector2 Axis => Range.X > Range.Y ? Vector2.UnitX : Vector2.UnitY;

    /// <summary>Glides to a <see cref="Position"/>.</summary>
    public Beat ScrollTo(Vector2 position)
    {
        goal = Clamp(position);
        return Wait.While(() => IsRunning && IsMoving);
    }

    /// <summary>Glides to a page.</summary>
    /// <param name="quietly">Without <see cref="PageChanged"/>.</param>
    public Beat TurnTo(int page, bool quietly = false)
    {
        var before = Page;
        Page = Math.Clamp(page, 0, PageCount - 1);
        var arrival = ScrollTo(Axis * Window * Page);
        if (Page != before && !quietly)
            Guard.Raise(PageChanged, Page, this);
        return arrival;
    }

    /// <summary>Glides just far enough to show something that is on its content.</summary>
    public void Reveal(StageObject member)
    {
        var box = PlaceOf(member);
        if (IsPaged)
            TurnTo((int)(Along(box.Centre) / Along(Window)));
        else
            ScrollTo(
                Vector2.Min(
                    Vector2.Max(goal ?? Position, box.Grown(RevealedRim).Max - Window),
                    box.Grown(RevealedRim).Min
                )
            );
    }

    /// <summary>All of its content is in sight.</summary>
    internal bool IsWhole => Range == default;

    internal bool Hides(StageObject member) => !new Box(Position, Position + Window).Contains(PlaceOf(member).Centre);

    internal override void OnAttached()
    {
        Object.Add(new Clipping());
        Content = Object.Put("Content", new Panel(Window.X, Window.Y) { Anchor = Anchor.TopLeft });
    }

    protected override void Update()
    {
        if (grip != null)
            FollowFinger();
        else if (goal != null || Clamp(Position) != Position)
            Approach(Clamp(goal ?? Position));
        else if (velocity != default)
            Coast();
    }

    void Approach(Vector2 rest)
    {
        var next = Smoothing.Step(Position, rest, ref velocity, Lag, Clock.UnscaledDelta);
        if (Vector2.Distance(next, rest) < 0.5f)
            Position = rest;
        else
            Shift(next);
    }

    void Shift(Vector2 position) => Content.Offset = position * new Vector2(-1, 1);

    Vector2 Clamp(Vector2 position) => Vector2.Clamp(position, Vector2.Zero, Range);

    float Along(Vector2 way) => Vector2.Dot(way, Axis);

    // From the upper left of the content, y down.
    Box PlaceOf(StageObject member)
    {
        Matrix3x2.Invert(Content.Object.LocalToPlane, out var back);
        return (member.Get<Panel>()?.Box ?? default).Transformed(
            member.LocalToPlane * back * Matrix3x2.CreateScale(1, -1)
        );
    }
}
