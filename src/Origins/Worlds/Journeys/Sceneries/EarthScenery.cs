using Corvanta.Look.Areas;
using Corvanta.Look.Cast;
using Corvanta.Look.Worlds;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.LoadingScreens;

/// <summary>The layers of the earth, from the garden to its middle.</summary>
static class EarthScenery
{
    /// <summary>From one seam to the next, in units.</summary>
    public const float Length = 10;

    const float Side = Screen.Width / 2f;
    const float Half = Length / 2 * Screen.PixelsPerUnit;

    public static readonly Sheet Sheet = new("journey-earth");

    public static readonly Scenery[] All =
    [
        Layer("Soil", "#A8714E", "#8A5A42", DrawSoil, HatScenery.Lamp, [Colour.Bark, "#C58B5F"]),
        Layer("Bones", "#8D8494", "#746B80", DrawBones, HatScenery.Bone, [Colour.Cream, "#A59CAC"]),
        Layer(
            "Crystals",
            "#4B4478",
            "#3A3462",
            DrawCrystals,
            HatScenery.Crown,
            [Colour.Lilac, Colour.Egg, Colour.Rose]
        ),
        Layer("Cheese", "#F3C04F", "#DDA23A", DrawCheese, HatScenery.Mouse, [Colour.Marigold, "#FFE08A"]),
    ];

    public static readonly Sprite Shaft = Sheet.Add(
        "shaft",
        c => c.Cut(Craft.Box(-128, -1500, 256, 1580, 60), "#33233A", 0, Stripes("#4A3550", 6, 46, 0, .5f))
    );
    public static readonly Sprite Drill = Sheet.Add("drill", DrawDrill, lift: 6);

    /// <summary>In the order of the layers.</summary>
    public static IReadOnlyList<ParticleKind> Crumbs { get; } =
    [.. All.Select(layer => layer.Bits with { Burst = 0, Rate = 26, Duration = float.PositiveInfinity })];

    public static Sprite Seam(Scenery layer) => Sheet[$"{layer.Name} seam"];

    static Scenery Layer(string name, string paper, string seam, Action<SKCanvas> draw, Sprite hat, Rgba[] crumbs)
    {
        Sheet.Add(
            $"{name} seam",
            c =>
            {
                string Edge(int way) =>
                    string.Join(
                        ' ',
                        Enumerable.Range(0, 8).Select(i => $"q{way * 140} {(i % 2 == 0 ? 40 : -40)} {way * 280} 0")
                    );
                c.Cut(D($"M{-Side - 100} -40 {Edge(1)} v90 {Edge(-1)}Z"), seam, 8, Dots(Tone(seam, .15f), 5, 44, .5f));
            },
            area: new(-Side, -110, Side, 120)
        );
        var picture = Sheet.Add(
            name,
            c =>
            {
                c.Cut(
                    Craft.Box(-Side - 60, -Half - 60, 2 * Side + 120, 2 * Half + 120, 0),
                    paper,
                    0,
                    Dots(Tone(paper, .12f), 6, 60, .4f),
                    0,
                    .3f
                );
                draw(c);
            },
            area: new(-Side, -Half - 1, Side, Half + 1)
        );
        return new(
            name,
            picture,
            hat,
            ParticleKind.Confetti with
            {
                Colours = crumbs,
                Burst = 40,
                Size = (0.15f, 0.34f),
                Speed = (4, 11),
                Direction = (20, 160),
                Lifetime = (0.7f, 1.3f),
            }
        );
    }

    // The middle of each layer is left to the shaft.
    static void DrawSoil(SKCanvas c)
    {
        foreach (var (x, y, turn) in new[] { (-780f, -330f, -12f), (-560f, -400f, 8f), (690f, 300f, 10f) })
            using (c.At(x, y, 1.3f, turn))
            {
                foreach (var lean in new[] { -24, 0, 24 })
                    using (c.At(0, -60, rot: lean))
                        c.Cut(D("M-12 0 Q-20 -60 0 -90 Q20 -60 12 0Z"), Colour.Moss, 4);
                c.Cut(
                    D("M-40 -64 Q0 -84 40 -64 Q30 40 0 110 Q-30 40 -40 -64Z"),
                    "#E8813F",
                    7,
                    Stripes("#F6A862", 5, 34, 0, .5f)
                );
                AreaParts.Face(c, 0, -20, 8, "open", "smile");
            }
        UndergroundWorld.Earthworm(c, 470, -230, .9f, Colour.Rose);
        Burrow(c, -560, 230, () => Zoo.Sit(c, -560, 340, 1, Zoo.Mole, 1));
        Burrow(c, 760, -50, () => Zoo.Sit(c, 760, 60, .9f, Zoo.Badger));
    }

    static void DrawBones(SKCanvas c)
    {
        using (c.At(-560, -40, 1.25f, -6))
        {
            for (var i = 0; i < 6; i++)
                c.Cut(Strip(D($"M{-210 + i * 44} -20 q-20 70 6 {110 - i * 8}"), 17), Colour.Cream, 4);
            c.Cut(Strip(D("M-260 -60 Q-120 -40 60 -30"), 26), Colour.Cream, 5);
            c.Cut(D("M20 -100 Q90 -150 200 -110 L280 -70 L270 -30 L150 -20 L60 10 Q0 -30 20 -100Z"), Colour.Cream, 8);
            c.Cut(D("M70 10 L250 -8 L244 30 L100 46Z"), Colour.Cream, 6);
            c.Hole(Oval(110, -76, 28), "#5A5168", 5);
            for (var i = 0; i < 5; i++)
                c.Cut(Poly(2, 150 + i * 24, -24, 172 + i * 24, -26, 162 + i * 24, 4), Tone(Colour.Cream, -.08f), 2);
            c.Cut(D("M40 -120 L200 -190 L180 -116Z"), Colour.Coral, 6, Dots(Colour.Cream, 5, 26));
        }
        foreach (
            var (x, y, turn) in new[] { (520f, -330f, 20f), (760f, 260f, -30f), (-700f, 400f, 10f), (420f, 420f, 60f) }
        )
            HatScenery.DrawBone(c, x, y, 1, turn);
        for (var i = 0; i < 3; i++)
            c.Ink(
                D(
                    $"M{560 + i * 8} {10 + i * 8} q{60 - i * 10} -60 {110 - i * 18} 0 q10 {70 - i * 12} {-60 + i * 10} {70 - i * 14} q{-50 + i * 10} -10 -30 -50"
                ),
                Colour.Cream,
                11
            );
    }

    static void DrawCrystals(SKCanvas c)
    {
        string[] papers = [Colour.Lilac, Colour.Egg, Colour.Rose, Colour.Marigold];
        foreach (
            var (i, place) in new (float X, float Y)[]
            {
                (-700, -200),
                (-420, 130),
                (-780, 380),
                (520, -320),
                (800, 20),
                (470, 330),
            }.Index()
        )
            CaveWorld.Crystal(c, place.X, place.Y, 1.1f + i % 2 * .4f, papers[i % 4]);
        foreach (var (x, y) in new[] { (-500f, -430f), (640f, 500f) })
            Zoo.Bat(c, x, y, .9f, "#7A68A8", .5f, "happy");
    }

    static void DrawCheese(SKCanvas c)
    {
        foreach (
            var (x, y, size) in new[]
            {
                (-820f, -420f, 90f),
                (-360f, -60f, 60f),
                (-420f, 470f, 80f),
                (420f, -440f, 70f),
                (860f, 120f, 80f),
                (360f, 200f, 56f),
                (700f, 520f, 54f),
            }
        )
            c.Hole(Oval(x, y, size, size * .86f), "#C98A2E", 9);
        Burrow(c, -640, 200, () => Mouse(c, -640, 300, "happy"), "#C98A2E");
        Burrow(c, 660, -170, () => Mouse(c, 660, -70, "open"), "#C98A2E");
    }

    static void Mouse(SKCanvas c, float x, float y, string eyes)
    {
        using var _ = c.At(x, y, 1.7f);
        c.Cut(Blob(0, -110, 50, -90, 62, -20, 0, 4, -62, -20, -50, -90), "#B7AEC4", 6);
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Oval(side * 48, -112, 33), "#B7AEC4", 4);
            c.Cut(Oval(side * 48, -110, 20), Colour.Rose, 2);
        }
        AreaParts.Face(c, 0, -70, 9, eyes, "open");
        c.Cut(Poly(6, -34, -8, 40, -34, 40, 0), Colour.Marigold, 5);
    }

    static void Burrow(SKCanvas c, float x, float y, Action guest, string inside = "#F4D9A0")
    {
        using var _ = c.InHole(Oval(x, y, 210, 160), inside, 12);
        guest();
    }

    static void DrawDrill(SKCanvas c)
    {
        c.Cut(Craft.Box(-78, -6, 156, 30, 10), Colour.Plum, 5);
        var cone = Poly(6, -66, 22, 66, 22, 8, 170, -8, 170);
        c.Cut(cone, "#A9B4C6", 7);
        for (var i = 0; i < 4; i++)
            c.Cut(And(cone, Strip(Line(-90, 40 + i * 38, 90, 66 + i * 38), 14)), "#6E7A94", 2);
    }
}
