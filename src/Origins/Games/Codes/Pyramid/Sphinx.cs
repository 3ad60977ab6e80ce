using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Pyramid;

/// <summary>
/// What the finished rows turn out to be, one above the other: first the paws of somebody large, then a muzzle, at last two
/// shut eyes. And when the top is on, they open.
/// </summary>
static class Sphinx
{
    const string Fur = "#7B6BA0";

    /// <summary>In pixels, of one row.</summary>
    public const float Height = 168;

    public static readonly Sheet Sheet = new("sphinx");

    /// <summary>From below, each narrower than the one under it.</summary>
    public static readonly float[] Widths = [1300, 1130, 960];

    public static readonly Sprite[] Rows =
    [
        .. Widths.Select((_, row) => Sheet.Add($"row {row}", c => DrawRow(c, row), lift: 8)),
    ];
    public static readonly Sprite Base = Sheet.Add("base", DrawBase, lift: 8);
    public static readonly Sprite Eye = Sheet.Add("eye", DrawEye, lift: 4);
    public static readonly Sprite Iris = Sheet.Add("iris", DrawIris);
    public static readonly Sprite Paw = Sheet.Add("paw", DrawPaw, lift: 8);
    public static readonly Sprite Yawn = Sheet.Add("yawn", DrawYawn, lift: 3);
    public static readonly Sprite Ear = Sheet.Add("ear", DrawEar, lift: 8);
    public static readonly Sprite Tip = Sheet.Add("tip", DrawTip, lift: 12);

    /// <summary>From the middle of the lowest row, in units.</summary>
    public static readonly Vector2 Eyes = new(1.15f, 2.45f);
    public static readonly Vector2 Mouth = new(0, 1.42f);
    public static readonly Vector2 Ears = new(2.1f, 3.45f);
    public static readonly Vector2 Top = new(0, 4.2f);
    public static readonly Vector2 Paws = new(2.75f, -0.12f);

    /// <summary>On her head, once her hat is gone.</summary>
    public static readonly Vector2 Seat = new(0, 3.45f);

    // All of her, around the foot of the lowest row; each row is cut out of it.
    static void DrawRow(SKCanvas c, int row)
    {
        var (width, foot) = (Widths[row], Height * (row + .5f));
        var stone = Poly(
            10,
            -width / 2,
            -Height / 2,
            width / 2,
            -Height / 2,
            width / 2,
            Height / 2,
            -width / 2,
            Height / 2
        );
        c.Cut(stone, "#E3B676", 0, Prints.Bricks("#EFCB94", 120, 56, .5f));
        c.Save();
        c.ClipPath(stone, SKClipOperation.Intersect, true);
        c.Translate(0, foot);
        DrawCat(c);
        c.Restore();
    }

    static void DrawCat(SKCanvas c)
    {
        using (c.At(0, -60))
            DrawHead(c);
        c.Cut(Box(-150, -120, 300, 130, 40), Tone(Fur, .35f), 4);
        c.Cut(Oval(0, -96, 42), Colour.Coral, 5);
    }

    static void DrawPaw(SKCanvas c)
    {
        c.Cut(Box(-150, -75, 300, 150, 70), Fur, 0, Leaves(Tone(Fur, -.2f), 60, .3f));
        foreach (var toe in (int[])[-50, 50])
            c.Ink(D($"M{toe} 7 V57"), Tone(Fur, -.4f), 9);
    }

    static void DrawHead(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
            c.Cut(
                Blob(side * 260, -500, side * 420, -380, side * 470, -120, side * 330, -100, side * 240, -300),
                Colour.Marigold,
                6,
                Stripes(Colour.Teal, 18, 46, 12 * side, .9f)
            );
        c.Cut(
            Blob(0, -480, 190, -450, 300, -330, 250, -190, 0, -130, -250, -190, -300, -330, -190, -450),
            Fur,
            8,
            Leaves(Tone(Fur, -.2f), 60, .3f)
        );
        c.Cut(Poly(10, 0, -460, 34, -410, 0, -360, -34, -410), Colour.Marigold, 4);
        c.Cut(
            Blob(0, -300, 120, -270, 150, -200, 90, -150, 0, -140, -90, -150, -150, -200, -120, -270),
            Tone(Fur, .55f),
            4
        );
        c.Cut(Poly(14, -40, -268, 40, -268, 0, -228), Colour.Coral, 4);
        c.Ink(D("M0 -228 V-206 M-64 -206 Q-32 -176 0 -206 Q32 -176 64 -206"), Colour.Ink, 9);
        foreach (var side in (int[])[-1, 1])
        {
            c.Ink(D($"M{side * 78} -330 q{side * 60} 40 {side * 120} 0"), Colour.Ink, 12);
            c.Ink(D($"M{side * 150} -236 l{side * 140} -20 M{side * 152} -214 l{side * 136} 16"), Colour.Cream, 7, .8f);
        }
    }

    // It stands on its foot.
    static void DrawEar(SKCanvas c)
    {
        c.Cut(Poly(20, -100, 20, 30, -130, 110, 20), Fur, 0, Leaves(Tone(Fur, -.2f), 60, .3f));
        c.Cut(Poly(14, -50, 16, 26, -84, 68, 16), Colour.Rose, 3);
    }

    static void DrawBase(SKCanvas c)
    {
        string[] sands = ["#DDB070", "#E6BC7E", "#DBA96A", "#E3B676"];
        for (var row = 0; row < 2; row++)
        for (var stone = 0; stone < 8; stone++)
        {
            var x = (stone - 3.5f) * 196 + (row % 2 * 2 - 1) * 24;
            c.Cut(
                Box(x - 96, row * Height - Height / 2 + 3, 192, Height - 6, 14),
                sands[(stone * 3 + row) % 4],
                6,
                Flecks(Colour.Kraft, 24, 6, stone)
            );
        }
    }

    static void DrawEye(SKCanvas c)
    {
        c.Cut(D("M-84 6 Q-40 -66 40 -50 Q84 -36 96 4 Q40 62 -30 46 Q-66 34 -84 6Z"), Colour.Cream, 0);
    }

    static void DrawIris(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 42), Colour.Leaf, 3);
        c.Cut(Oval(0, 0, 25), Colour.Ink, 0);
        c.Fill(Oval(-11, -12, 10), Colour.Cream, .95f);
    }

    static void DrawYawn(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 66, 52), "#7A2B3C", 0);
        c.Cut(Oval(0, 24, 40, 22), Colour.Rose, 2);
        foreach (var side in (int[])[-1, 1])
            c.Cut(Poly(3, side * 34, -42, side * 18, -46, side * 25, -18), Colour.Cream, 2);
    }

    static void DrawTip(SKCanvas c)
    {
        c.Cut(Poly(10, -190, 90, 0, -150, 190, 90), Colour.Marigold, 0, Stripes("#FFD98A", 10, 44, 0, .6f));
        c.Cut(Poly(6, 6, -136, 176, 84, 60, 84), Tone(Colour.Marigold, -.14f), 0);
        c.Cut(Star(0, 10, 40, 8, .6f), Colour.Cream, 4);
    }
}
