namespace Corvanta.Dovodizudud;

// What it fades, and how one of them changes.
public sealed partial class ContentFader
{
    static readonly Curve softly = new((0, 0), (1, 1));

    /// <summary>The lists stay as they are, whatever is captured.</summary>
    public bool LockContent { get; set; }

    /// <summary>Of sprites it changes the <see cref="MaterialProperty"/> of their effect, in place of their colour.</summary>
    public bool MaterialFade { get; set; }

    public string MaterialProperty { get; set; } = "_Color";

    public List<Ease> FadeCurves { get; } = [softly];

    public List<Renderer> IgnoredSprites { get; } = [];

    public List<TextRenderer> IgnoredText { get; } = [];

    /// <summary>Whatever is drawn and is no text: puppets too.</summary>
    public List<Renderer> Sprites { get; } = [];

    public List<TextRenderer> Text { get; } = [];

    List<Renderer> Items => [.. Sprites, .. Text];

    /// <summary>What is captured while the rest is faded stays as it is when they come back.</summary>
    public void CaptureContent()
    {
        if (LockContent)
            return;
        var all = Object.AllInChildren<Renderer>(includeInactive: true);
        Sprites.Clear();
        Sprites.AddRange(all.Where(each => each is not TextRenderer).Except(IgnoredSprites));
        Text.Clear();
        Text.AddRange(all.OfType<TextRenderer>().Except(IgnoredText));
    }

    public Ease GetFadeCurve(int index) => FadeCurves.IndexBounded(index) ?? softly;

    protected override void OnCreated() => CaptureContent();

    static Action<float> OutlineChange(TextRenderer text, Rgba to)
    {
        var from = text.OutlineColour;
        return share => text.OutlineColour = Rgba.Lerp(from, to, share);
    }

    Action<float> AlphaChange(Renderer item, float to)
    {
        var from = ColourOf(item).A;
        return share => Paint(item, ColourOf(item) with { A = float.Lerp(from, to, share) });
    }

    Action<float> ColourChange(Renderer item, Rgba to)
    {
        var from = ColourOf(item);
        return share => Paint(item, Rgba.Lerp(from, to, share));
    }

    bool GoesByEffect(Renderer item) => MaterialFade && item is not TextRenderer;

    Rgba ColourOf(Renderer item) =>
        !GoesByEffect(item) ? item.Colour
        : item.ValueOf(MaterialProperty) is { } value ? new Rgba(value.X, value.Y, value.Z, value.W)
        : Rgba.White;

    void Paint(Renderer item, Rgba colour)
    {
        if (GoesByEffect(item))
            item.Set(MaterialProperty, colour);
        else
            item.Colour = colour;
    }
}
