using Corvanta.Look.Worlds.Travel;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>
/// The key to the little door: a star on a shaft, from which sections of three bits stand out to the right and left in
/// turn. The key's own place is the top of its shaft.
/// </summary>
static class KeyParts
{
    const int Sections = 8;
    const int Bits = 3;
    const float Shaft = 30;
    const float BitWidth = 138;
    const float BitHeight = 116;
    const float FirstRow = 96;
    const float RowsApart = 132;

    static readonly string[] papers =
    [
        Colour.Rose,
        Colour.Teal,
        Colour.Leaf,
        Colour.Lilac,
        Colour.Coral,
        Colour.Egg,
        Colour.Moss,
        Tone(Colour.Plum, .2f),
    ];

    /// <summary>The bits are large here: one at a time, they fill the middle of the screen.</summary>
    public static readonly Sheet Sheet = new("lost key") { Zoom = 2.4f };

    public static readonly Sprite Stem = Sheet.Add("stem", DrawStem, lift: 9);
    public static readonly Sprite Golden = Sheet.Add("golden", DrawGolden, lift: 8);

    /// <summary>What is behind a bit that is not full yet.</summary>
    public static readonly Sprite Empty = Sheet.Add("empty", c => c.Hole(Window(0), Tone(Colour.Plum, -.35f), 9));

    /// <summary>Where a bit will be, one day.</summary>
    public static readonly Sprite Blank = Sheet.Add("blank", DrawBlank, lift: 3);

    static KeyParts()
    {
        for (var bit = 1; bit <= Bits; bit++)
        {
            var corners = Corners(bit);
            Sheet.Add($"zore {bit}", c => DrawZore(c, corners));
            for (var section = 1; section <= Sections; section++)
            {
                var paper = papers[section - 1];
                Sheet.Add($"frame {section} {bit}", c => DrawFrame(c, paper, corners), lift: 7);
            }
        }
    }

    /// <summary>Both counted from 1; in units, from the top of the shaft.</summary>
    public static Vector2 PlaceOfBit(int section, int bit) =>
        Row(section) + new Vector2(Side(section) * (Shaft + BitWidth * (bit - .5f)) / Screen.PixelsPerUnit, 0);

    public static Vector2 PlaceOfSection(int section) => PlaceOfBit(section, Bits / 2 + 1);

    static int Side(int section) => section % 2 == 1 ? 1 : -1;

    static Vector2 Row(int section) => new(0, -(FirstRow + (section - 1) / 2 * RowsApart) / Screen.PixelsPerUnit);

    // The outermost bit is the roundest.
    static float Corners(int bit) => 8 + 14 * bit;

    static SKPath Window(float corners) => Box(-50, -40, 100, 80, Math.Max(12, corners - 14));

    static void DrawStem(SKCanvas c)
    {
        var star = Minus(Scallop(0, -112, 124, 7, .13f), Star(0, -112, 60, 5, .56f, -90, 9));
        c.Cut(Box(-26, -10, 52, 596, 14), Colour.Marigold, 8, Stripes(Tone(Colour.Marigold, -.16f), 5, 30, 90, .5f));
        c.Cut(star, Colour.Marigold, 9, Dots(Tone(Colour.Marigold, .3f), 5, 32, .6f));
        for (var i = 0; i < 7; i++)
        {
            var (y, x) = MathF.SinCos(MathF.Tau * i / 7);
            c.Brad(x * 104, -112 + y * 104, 9);
        }
        c.Cut(Box(-44, 6, 88, 26, 9), Tone(Colour.Marigold, .3f), 4);
        c.Cut(Poly(12, -26, 572, 26, 572, 0, 626), Tone(Colour.Marigold, -.12f), 5);
    }

    static void DrawBlank(SKCanvas c)
    {
        c.Cut(Box(-BitWidth / 2 + 3, -BitHeight / 2 + 2, BitWidth - 6, BitHeight - 4, 22), "#9CC284", 3);
        c.Hole(Window(22), "#7FA96C", 3);
    }

    static void DrawFrame(SKCanvas c, string paper, float corners)
    {
        var plate = Box(-BitWidth / 2 + 2, -BitHeight / 2, BitWidth - 4, BitHeight, corners);
        c.Cut(Minus(plate, Window(corners)), paper, 5, Dots(Tone(paper, .35f), 3.5f, 20, .6f));
    }

    static void DrawZore(SKCanvas c, float corners)
    {
        var window = Box(-54, -44, 108, 88, Math.Max(12, corners - 14));
        c.Cut(window, Tone(Colour.Marigold, -.2f), 1);
        c.Save();
        c.ClipPath(window, antialias: true);
        for (var i = 0; i < 12; i++)
            HeadquartersPictures.Zore(c, -42 + i % 4 * 28, 28 - i / 4 * 28 + i % 2 * 6, 19, 2);
        c.Restore();
    }

    static void DrawGolden(SKCanvas c)
    {
        var width = Bits * BitWidth;
        c.Cut(
            Box(-width / 2 - 3, -BitHeight / 2 - 5, width + 6, BitHeight + 10, 34),
            Tone(Colour.Marigold, .12f),
            7,
            Stripes(Tone(Colour.Marigold, .4f), 12, 46, 30, .5f)
        );
        c.Cut(Box(-width / 2 + 14, -BitHeight / 2 + 11, width - 28, BitHeight - 22, 24), Colour.Marigold, 3);
        for (var bit = -1; bit <= 1; bit++)
            c.Cut(Star(bit * BitWidth, 2, 34), bit == 0 ? Colour.Cream : Tone(Colour.Marigold, .55f), 4);
    }
}
