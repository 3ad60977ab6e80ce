using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.PetRoom;

/// <summary>What bunnies are given to eat, whole and bitten. About 90 pixels wide, with the middle at the origin.</summary>
static class Foods
{
    public const int Bites = 3;

    static readonly (string Name, Action<SKCanvas, Action<SKPath, string, Print?>> Draw)[] all =
    [
        ("Carrot", DrawCarrot),
        ("Apple", DrawApple),
        ("Banana", DrawBanana),
        ("Lettuce", DrawLettuce),
        ("Radish", DrawRadish),
        ("Peas", DrawPeas),
        ("Strawberry", DrawStrawberry),
        ("Corn", DrawCorn),
    ];

    static readonly Dictionary<(string, int), Sprite> pictures = [];

    /// <summary>The pictures of all foods, by name and by how often they were bitten.</summary>
    public static Sheet AddTo(Sheet sheet)
    {
        foreach (var (name, draw) in all)
            for (var bites = 0; bites < Bites; bites++)
            {
                var bitten = bites;
                pictures[(name, bites)] = sheet.Add(
                    $"{name} {bites}",
                    c => draw(c, (path, colour, print) => c.Cut(Bite(path, bitten), colour, 5, print)),
                    lift: 4
                );
            }
        return sheet;
    }

    public static Sprite Picture(string name, int bites = 0) => pictures[(name, Math.Min(bites, Bites - 1))];

    static SKPath Bite(SKPath path, int bites)
    {
        for (var bite = 0; bite < bites; bite++)
            path = Minus(
                path,
                Join(Oval(38 - bite * 24, -26, 15), Oval(48 - bite * 24, -8, 13), Oval(22 - bite * 24, -40, 12))
            );
        return path;
    }

    static void DrawCarrot(SKCanvas c, Action<SKPath, string, Print?> flesh)
    {
        foreach (var tilt in (float[])[-24, 4, 30])
            using (c.At(0, -22, rot: tilt))
                c.Cut(Backdrop.LeafShape(34, 9), tilt == 4 ? Colour.Leaf : Colour.Moss, 2);
        flesh(D("M-24 -22 Q0 -34 24 -22 Q22 14 4 48 Q0 54 -4 48 Q-22 14 -24 -22Z"), Tone(Colour.Coral, .16f), null);
        c.Ink(D("M-16 -6 h12 M14 4 h-10 M-10 20 h8"), Tone(Colour.Coral, -.2f), 3, .6f);
    }

    static void DrawApple(SKCanvas c, Action<SKPath, string, Print?> flesh)
    {
        c.Cut(Strip(D("M0 -26 Q4 -40 12 -46"), 6), Colour.Bark, 2);
        using (c.At(4, -36, rot: 66))
            c.Cut(Backdrop.LeafShape(30, 9), Colour.Leaf, 2);
        flesh(Blob(0, -24, 26, -34, 42, -8, 28, 32, 0, 36, -28, 32, -42, -8, -26, -34), Colour.Coral, null);
        c.Fill(Oval(-18, -10, 7, 10), Colour.Cream, .4f);
    }

    static void DrawBanana(SKCanvas c, Action<SKPath, string, Print?> flesh)
    {
        flesh(D("M-42 -18 C-30 20 14 32 42 -26 L50 -20 C44 42 -26 56 -52 -8Z"), Colour.Marigold, null);
        c.Ink(D("M-40 -6 C-20 30 20 28 42 -16"), Tone(Colour.Marigold, -.25f), 3, .5f);
        c.Cut(Oval(46, -24, 6), Colour.Bark, 2);
    }

    static void DrawLettuce(SKCanvas c, Action<SKPath, string, Print?> flesh)
    {
        flesh(Leafy(0, 2, 44, 40, 10, 6), Colour.Leaf, null);
        c.Cut(Leafy(4, 8, 27, 25, 8, 3), Tone(Colour.Leaf, .4f), 3);
        c.Ink(D("M4 32 V-8 M4 14 L-14 -2 M4 14 L20 0"), Colour.Cream, 3.4f, .8f);
    }

    static void DrawRadish(SKCanvas c, Action<SKPath, string, Print?> flesh)
    {
        foreach (var tilt in (float[])[-20, 14])
            using (c.At(0, -16, rot: tilt))
                c.Cut(Backdrop.LeafShape(42, 13), Colour.Moss, 2);
        flesh(Blob(0, -20, 28, -10, 28, 18, 4, 42, 0, 54, -4, 42, -28, 18, -28, -10), "#D9587A", null);
        c.Cut(D("M-17 28 Q0 20 17 28 L3 44 L0 54 L-3 44Z"), Colour.Cream, 1.5f);
    }

    static void DrawPeas(SKCanvas c, Action<SKPath, string, Print?> flesh)
    {
        flesh(D("M-50 -10 C-20 -44 30 -40 52 -14 C34 22 -24 32 -50 -10Z"), Colour.Moss, null);
        foreach (var (x, radius) in ((float, float)[])[(-24, 11), (0, 13), (25, 11)])
            c.Cut(Oval(x, -8, radius), Tone(Colour.Leaf, .25f), 3);
    }

    static void DrawStrawberry(SKCanvas c, Action<SKPath, string, Print?> flesh)
    {
        flesh(
            D("M0 44 C-44 10 -40 -30 -16 -30 Q0 -34 16 -30 C40 -30 44 10 0 44Z"),
            "#C93F4E",
            Dots(Colour.Sand, 3, 15)
        );
        c.Cut(Star(0, -28, 24, 6, .45f, -90, 3), Colour.Leaf, 2.5f);
    }

    static void DrawCorn(SKCanvas c, Action<SKPath, string, Print?> flesh)
    {
        flesh(D("M-18 30 Q-28 -10 0 -44 Q28 -10 18 30Z"), Colour.Marigold, Check("#C98A2A", 11, .35f));
        c.Cut(D("M0 44 C-36 32 -36 -6 -26 -18 C-16 4 -6 20 0 44Z"), Colour.Leaf, 3);
        c.Cut(D("M0 44 C36 32 36 -6 26 -18 C16 4 6 20 0 44Z"), Colour.Moss, 3);
    }
}
