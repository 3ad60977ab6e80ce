using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Codes.MoonCode.MoonSounds;

namespace Corvanta.Games.Codes.MoonCode;

/// <summary>It hangs over the slate, with a window for each digit of the code.</summary>
sealed class Display : Component
{
    const int MostDigits = 4;
    const float Gap = 190;

    public static readonly Sheet Sheet = new("moon display");

    public static readonly Sprite Window = Sheet.Add("window", c => DrawWindow(c, isNext: false));
    public static readonly Sprite NextWindow = Sheet.Add("next window", c => DrawWindow(c, isNext: true));

    static readonly Sprite[] panels =
    [
        .. Enumerable
            .Range(1, MostDigits)
            .Select(digits => Sheet.Add($"panel {digits}", c => DrawPanel(c, digits), lift: 13)),
    ];

    readonly SpriteRenderer panel = new() { Order = MoonBase.Board + 1 };
    readonly List<DisplaySlot> slots = [];

    /// <summary>A window was tapped.</summary>
    public event Action? Touched;

    public IReadOnlyList<DisplaySlot> Slots => slots;

    /// <summary>While something is being written for it.</summary>
    public bool IsLit
    {
        get;
        set => panel.TintTo((field = value) ? "#FFE3B8" : Rgba.White, 0.2f);
    }

    public void Show(LaunchCode code)
    {
        slots.ForEach(slot => slot.Object.Destroy());
        slots.Clear();
        panel.Sprite = panels[code.Digits.Count - 1];
        foreach (var (i, digit) in code.Digits.Index())
        {
            var place = new Vector2((i - (code.Digits.Count - 1) / 2f) * Gap / 120, 0);
            var slot = Object.Put("Slot", new DisplaySlot(digit), place);
            slot.Touched += () => Touched?.Invoke();
            slots.Add(slot);
        }
    }

    protected override void OnCreated() => Object.Add(panel);

    static void DrawPanel(SKCanvas c, int digits)
    {
        var width = digits * Gap + 72;
        foreach (var side in (int[])[-1, 1])
            c.Thread(side * width * .3f, -330, -110);
        c.Cut(Box(-width / 2, -122, width, 244, 36), Colour.Plum, 0, Stripes(Tone(Colour.Plum, .16f), 5, 44, 0, .35f));
        foreach (var x in (float[])[-width / 2 + 20, width / 2 - 20])
        foreach (var y in (float[])[-98, 98])
            c.Brad(x, y, 8);
    }

    static void DrawWindow(SKCanvas c, bool isNext)
    {
        if (isNext)
            c.Cut(Box(-92, -105, 184, 210, 30), Colour.Marigold, 4);
        c.Hole(Box(-78, -92, 156, 184, 22), "#241B40", 8);
    }
}
