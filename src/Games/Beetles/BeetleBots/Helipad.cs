using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Beetles.BeetleBotsGame;

/// <summary>The landing place wears the colour that it calls. Touched, it says it again.</summary>
sealed class Helipad : InteractableObject
{
    const float Width = 860;
    const float Flatness = .26f;

    public static readonly Sheet Sheet = new("beetle-pad");

    static readonly Sprite plate = Sheet.Add("pad", DrawPlate);
    static readonly Sprite ring = Sheet.Add("pad ring", DrawRing);
    static readonly Sprite beetle = Sheet.Add("pad beetle", DrawBeetle);
    static readonly Sprite card = Sheet.Add("pad card", c => c.Cut(Box(-150, -44, 300, 88, 20), Colour.Cream, 6));

    readonly SpriteRenderer outer = new(ring);
    readonly SpriteRenderer inner = new(beetle);
    readonly TextRenderer word = new("", 0.62f) { Colour = Colour.Ink };

    public event Action? Touched;

    /// <summary>Unfolds, and shows the name of a colour.</summary>
    public Tween Call(BotColour colour)
    {
        inner.Object.LocalScale = default;
        word.Text = colour.Word;
        word.Object.Parent!.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        return inner.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
    }

    public void Paint(BotColour colour)
    {
        outer.TintTo(colour.Paper, 0.5f);
        inner.TintTo(colour.Paper, 0.5f);
    }

    /// <summary>Everybody has landed.</summary>
    public void Clear()
    {
        outer.TintTo(Colour.Cream, 0.5f);
        inner.ScaleTo(0, 0.4f).Eased(Ease.InBack);
        word.Object.Parent!.ScaleTo(0, 0.3f).Eased(Ease.InBack);
    }

    public Tween Pulse() => inner.PunchScale(0.2f, 0.8f, vibrato: 5);

    /// <summary>It gives way below a beetle that lands.</summary>
    public Tween Bump() => this.Punch(new Vector2(0, -0.14f), 0.5f, vibrato: 5);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(plate));
        Object.Add(new BoxCollider { Size = new Vector2(6.6f, 2) });
        Object.Put("Ring", outer);
        Object.Put("Beetle", inner);
        var board = Object.Put("Card", new SpriteRenderer(card), new Vector2(0, -1.16f)).Object;
        board.LocalScale = inner.Object.LocalScale = default;
        board.Put("Word", word);
    }

    protected override void OnStartPointerDown()
    {
        Bump();
        Touched?.Invoke();
    }

    static SKPath Flat(float share) => Oval(0, 0, Width / 2 * share, Width / 2 * share * Flatness);

    static void DrawPlate(SKCanvas c)
    {
        const string paper = "#6F6A86";
        c.Cut(Move(Flat(1), 0, 42), Tone(paper, -.35f), 13, Stripes(Tone(paper, -.1f), 12, 44, 0, .4f));
        c.Cut(Flat(1), paper, 4);
        for (var lamp = 0; lamp < 14; lamp++)
        {
            var (sin, cos) = MathF.SinCos((lamp + .5f) * MathF.Tau / 14);
            c.Cut(Oval(Width * .468f * cos, Width * .468f * Flatness * sin, 12, 8), Colour.Marigold, 2);
        }
    }

    // Both are tinted with the colour that is called.
    static void DrawRing(SKCanvas c) => c.Cut(Minus(Flat(.88f), Flat(.72f)), Colour.Cream, 2, null, .4f);

    static void DrawBeetle(SKCanvas c)
    {
        using var _ = new SKAutoCanvasRestore(c);
        c.Scale(1, .42f);
        var wings = Join(Move(Oval(0, 0, 118, 74), -128, -20, 1, 24), Move(Oval(0, 0, 118, 74), 128, -20, 1, -24));
        c.Cut(Join(Join(wings, Oval(0, 20, 112, 130)), Oval(0, -120, 62)), Colour.Cream, 2, null, .4f);
    }
}
