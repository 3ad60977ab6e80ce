namespace Corvanta.Look.Widgets;

/// <summary>
/// The stage's controls in paper, with their sounds, motion and cues, each put on a canvas in one line. Places are
/// those of their middles, in pixels. A button's <c>role</c> tells the pretend child or parent whether to press it;
/// unless it is given, they leave it alone.
/// </summary>
public static partial class Widget
{
    const float LabelSize = 40;
    const float SmallestLetters = 26;
    const float SecondsToPale = .15f;

    static readonly Rgba pale = "#D6C2A8";
    static readonly Rgba switchedOff = "#B9B0A8";
    static readonly Rgba faintInk = "#8C7A72";

    /// <summary>Name it among the scene's needs, or the first widget loads it while the child waits.</summary>
    public static Asset Kit { get; } = new WidgetKit();

    /// <summary>Dark, flat words for grown-ups.</summary>
    /// <param name="width">Given, its lines wrap in a box of that width, whose middle is at <paramref name="at"/>.</param>
    public static TextRenderer PutLabel(
        this IPlaced parent,
        string text,
        Vector2 at = default,
        float size = LabelSize,
        Align align = Align.Centre,
        float? width = null
    )
    {
        var label = new TextRenderer(text, size)
        {
            Colour = Colour.Ink,
            Align = align,
            Wraps = width != null,
        };
        parent.Put("Label", new Panel(width ?? 0), label, at);
        label.Panel().Size = new Vector2(width ?? 0, label.Height);
        return label;
    }

    /// <summary>Widgets go on moving in a pause, and are not among their scene's tweens.</summary>
    internal static Tween Aside(this Tween tween) => tween.Unscaled().InGroup(nameof(Widget));

    /// <summary>Calls back each time that something about a control has become different.</summary>
    public static void Watch<T>(this Control control, Func<T> read, Action<T> changed)
    {
        var shown = read();
        control.LookChanged += () =>
        {
            if (!EqualityComparer<T>.Default.Equals(shown, read()))
                changed(shown = read());
        };
    }

    static T PutControl<T>(this IPlaced parent, string name, Vector2 size, T control, Vector2 at)
        where T : Control
    {
        var made = parent.Put(name, new Panel(size.X, size.Y), control, at);
        made.Object.Hold(Kit);
        return made;
    }

    /// <summary>A picture that lets presses through: around its own pivot, or filling a panel.</summary>
    public static Image PutPicture(
        this IPlaced parent,
        string name,
        Sprite sprite,
        Panel? panel = null,
        Vector2 at = default
    )
    {
        var image = new Image(sprite) { Catches = false };
        return panel == null ? parent.Object.Put(name, image, at) : parent.Put(name, panel, image, at);
    }

    /// <summary>One line that shrinks rather than overflows.</summary>
    static TextRenderer Line(string text, float size, Align align, Rgba colour) =>
        new(text, size)
        {
            Align = align,
            Colour = colour,
            AutoSize = (Math.Min(size, SmallestLetters), size),
            HasEllipsis = true,
            Wraps = false,
        };

    static void FadesWhenOff(this Control control)
    {
        var whole = control.Object.Add(new SortingGroup());
        control.Watch(() => control.Interactable, on => whole.FadeTo(on ? 1 : .45f, SecondsToPale).Aside());
    }
}
