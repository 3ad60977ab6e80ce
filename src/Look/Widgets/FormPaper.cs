using Corvanta.Look.Screens;

namespace Corvanta.Look.Widgets;

/// <summary>The loose parts of fields, lists, sliders and switches.</summary>
static class FormPaper
{
    public const float SlotHeight = 92;

    /// <summary>How far a slot's picture reaches beyond its panel.</summary>
    public const float SlotRim = 15;

    /// <summary>How far a slider's groove reaches beyond the way of its knob.</summary>
    public const float GrooveEnd = 13;

    const float Length = 640;

    public static Sheet Sheet { get; } = new("widget-forms");

    public static (Sprite Plain, Sprite Faulty) Slots { get; } = AddSlots("slot", SlotHeight);

    /// <summary>For several lines: a low slot's grain would be stretched into streaks.</summary>
    public static (Sprite Plain, Sprite Faulty) TallSlots { get; } = AddSlots("tall-slot", 3 * SlotHeight);

    public static Sprite Lid { get; } =
        AddSlot("lid", c => Controls.Drop(c, 0, 0, 420, "", [""], 0), new SKSize(420, SlotHeight), right: 96);

    public static Sprite Exclamation { get; } = Sheet.Add("exclamation", DrawExclamation);

    public static Sprite Fold { get; } = AddFold("fold", Colour.Cream, 8);
    public static Sprite BackFold { get; } = AddFold("back-fold", Tone(Colour.Cream, -.06f), -8);
    public static Sprite PointedFold { get; } = AddFold("pointed-fold", Colour.Marigold, 0);

    public static Sprite Groove { get; } =
        Sheet.Add(
            "groove",
            DrawGroove,
            area: new SKRect(-30, -30, Length + 30, 30),
            borders: new Borders(32, 0, 32, 0)
        );

    public static Sprite ShortStrip { get; } = AddStrip(400);
    public static Sprite LongStrip { get; } = AddStrip(860);

    public static Sprite Knob { get; } = Sheet.Add("knob", DrawKnob, lift: 8);

    public static Sprite Day { get; } = Sheet.Add("day", c => DrawSwitch(c, Colour.Leaf), lift: 5);
    public static Sprite Night { get; } = Sheet.Add("night", c => DrawSwitch(c, "#5D5878"), lift: 5);
    public static Sprite Sun { get; } = Sheet.Add("sun", DrawSun, lift: 5);
    public static Sprite Moon { get; } = Sheet.Add("moon", DrawMoon, lift: 5);

    static (Sprite, Sprite) AddSlots(string name, float height) =>
        (
            AddSlot(name, c => Controls.Field(c, 0, 0, Length, "", "", h: height), new(Length, height)),
            AddSlot(
                $"faulty-{name}",
                c => Controls.Field(c, 0, 0, Length, "", "", error: "", h: height),
                new(Length, height)
            )
        );

    static Sprite AddSlot(string name, Action<SKCanvas> draw, SKSize size, float right = 22) =>
        Sheet.Add(
            name,
            draw,
            area: SKRect.Inflate(SKRect.Create(size), SlotRim, SlotRim),
            borders: new Borders(SlotRim + 22, SlotRim + 22, SlotRim + right, SlotRim + 22)
        );

    static Sprite AddStrip(float length) =>
        Sheet.Add(
            $"strip-{length}",
            c => DrawStrip(c, length),
            area: new SKRect(-GrooveEnd, -12, length + GrooveEnd, 12),
            borders: new Borders(0)
        );

    // Wider at its upper or its lower edge, as in an accordion.
    static Sprite AddFold(string name, string colour, float lean) =>
        Sheet.Add(
            name,
            c => c.Cut(Poly(6, 12 - lean / 2, 0, 408 + lean / 2, 0, 408 - lean / 2, 84, 12 + lean / 2, 84), colour),
            lift: 6,
            area: new SKRect(0, -1, 420, 85),
            borders: new Borders(30, 0, 30, 0)
        );

    static void DrawExclamation(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 21), Colour.Coral, 3);
        c.Cut(Join(Box(-3.5f, -13, 7, 16, 3), Oval(0, 10, 4)), Colour.Cream, 1, null, 0);
    }

    static void DrawGroove(SKCanvas c)
    {
        c.Cut(Box(-20, -19, Length + 40, 38, 19), Colour.Kraft, 2, Wood(Colour.Bark, 7, .3f));
        c.Hole(Box(-GrooveEnd, -12, Length + 2 * GrooveEnd, 24, 12), "#6B4B4A", 4, wob: 0);
    }

    static void DrawStrip(SKCanvas c, float length)
    {
        var strip = Box(-GrooveEnd, -12, length + 2 * GrooveEnd, 24, 12);
        var stripes = Stripes(Tone(Colour.Teal, .45f), 9, 24, 24, .7f);
        using var _ = c.InHole(strip, Colour.Teal, 3, wob: 0);
        c.Cut(strip, Colour.Teal, 0, stripes, 0);
    }

    static void DrawKnob(SKCanvas c) =>
        Controls.Round(
            c,
            0,
            0,
            46,
            Colour.Teal,
            face =>
            {
                face.Cut(Scallop(0, 0, 40, 8, .14f), Colour.Cream, 3);
                face.Cut(Oval(0, 0, 15), Colour.Marigold, 1.5f);
            }
        );

    static void DrawSwitch(SKCanvas c, string colour)
    {
        c.Cut(Box(-82, -44, 164, 88, 44), Colour.Cream, 5);
        c.Hole(Box(-72, -34, 144, 68, 34), colour, 6);
    }

    static void DrawSun(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 42, 12, .08f), Colour.Marigold, 6);
        c.Cut(Oval(0, 0, 24), Tone(Colour.Marigold, .35f), 2);
    }

    static void DrawMoon(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 39), Colour.Lilac, 6);
        c.Cut(Minus(Oval(0, 0, 24), Oval(12, -8, 20)), Colour.Cream, 2);
    }
}
