namespace Corvanta.Stage;

/// <summary>
/// Shows a text, in a scene or on a <see cref="Canvas"/>: <c>Put("Word", new TextRenderer("cat", 1.2f))</c>. Its box is
/// its <see cref="Area"/> or the <see cref="Panel"/> on its object; without either, lines only end at line breaks.
/// All that it tells is true in the statement after any change.
/// </summary>
/// <param name="size">In the units of its object: on a canvas, pixels.</param>
public sealed partial class TextRenderer(string text, float size) : Renderer
{
    static readonly Rgba ink = "#2B2340";

    Markup? markup;
    TextLayout? layout;
    Rgba?[] tints = [];

    /// <summary>
    /// It may hold &lt;color=#E25A3E&gt;, &lt;color=red&gt;, &lt;alpha=#80&gt; and &lt;b&gt;, closed or not. Setting it
    /// ends what <see cref="Tint"/> did.
    /// </summary>
    public string Text
    {
        get;
        set => (markup, field, tints) = (value == field ? markup : null, value, []);
    } = text;

    /// <summary>Switch it off for what somebody has typed.</summary>
    public bool HasTags
    {
        get;
        set => (markup, field) = (null, value);
    } = true;

    public Typeface Face { get; set; } = Typeface.Bold;

    /// <summary>A capital is about three quarters as high. Read, it is the size that <see cref="AutoSize"/> has found.</summary>
    public float Size
    {
        get => AutoSize == null ? size : Layout.Size;
        set => size = value;
    }

    /// <summary>With these limits, it takes the largest size at which it fits its box with no word split.</summary>
    public (float Least, float Most)? AutoSize { get; set; }

    /// <summary>The size of its box, which is centred on its object.</summary>
    public Vector2? Area { get; set; }

    public Align Align { get; set; }

    public Level Level { get; set; }

    public bool Wraps { get; set; } = true;

    /// <summary>What does not fit its box gives way to "…".</summary>
    public bool HasEllipsis { get; set; }

    /// <summary>Added between characters, as a share of its size.</summary>
    public float Spacing { get; set; }

    /// <summary>Multiplies the distance between lines.</summary>
    public float LineSpacing { get; set; } = 1;

    /// <summary>Of characters that have none of their own. Its alpha counts for all, and for outline and shadow.</summary>
    public override Rgba Colour { get; set; } = ink;

    /// <summary>The text without its tags: indices of characters count in this.</summary>
    public string Plain => Markup.Plain;

    /// <summary>One for each character of <see cref="Plain"/>.</summary>
    public ReadOnlySpan<PlacedCharacter> Characters => Layout.Characters.AsSpan(0, Plain.Length);

    public int LineCount => Layout.Lines.Count;

    /// <summary>Of its longest line.</summary>
    public float Width => Layout.Extent.X;

    /// <summary>Of all its lines.</summary>
    public float Height => Layout.Extent.Y;

    /// <summary>Close around its ink and outline.</summary>
    public override Box LocalBounds => Layout.Ink.Width > 0 ? Layout.Ink.Grown(OutlineWidth * Size) : default;

    Markup Markup => markup ??= new Markup(Text ?? "", HasTags);

    TextLayout Layout
    {
        get
        {
            var box =
                Area is { } area ? Box.Around(Vector2.Zero, area)
                : IsAttached ? Object.Get<Panel>()?.Box
                : null;
            TextSetting now = new(
                Markup,
                Face,
                size,
                AutoSize,
                box,
                Align,
                Level,
                Wraps,
                HasEllipsis,
                Spacing,
                LineSpacing
            );
            return layout?.Setting == now ? layout : layout = new TextLayout(now);
        }
    }

    /// <summary>Gives characters a colour of their own, or with none takes it back. Beyond the text nothing happens.</summary>
    public void Tint(int start, int length, Rgba? colour)
    {
        Array.Resize(ref tints, Plain.Length);
        for (var i = Math.Max(0, start); i < Math.Min(start + length, tints.Length); i++)
            tints[i] = colour;
    }

    /// <summary>As it is drawn.</summary>
    public Rgba ColourOf(int index)
    {
        var mark = index < Plain.Length ? Markup.Marks[index] : new Mark(null, 1, false);
        var own = (index < tints.Length ? tints[index] : null) ?? mark.Colour ?? Colour with { A = 1 };
        return own with { A = own.A * mark.Alpha * Colour.A };
    }
}
