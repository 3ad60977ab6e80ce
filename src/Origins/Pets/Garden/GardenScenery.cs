using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.PetRoom;

/// <summary>The garden of the bunnies: three terraces and a far hill, each a sheet behind which one can disappear.</summary>
static class GardenScenery
{
    const string Soil = "#D79A72";
    const string DeepSoil = "#C78561";

    public static readonly Sheet Sheet = new("pet-garden");

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    public static readonly Sprite NightSky = Sheet.Add("night sky", DrawNightSky, area: new(0, 0, Screen.Width, 640));
    public static readonly Sprite Sun = Sheet.Add("sun", c => Props.Sun(c, 0, 0, 64, -400), lift: 6);
    public static readonly Sprite FarHills = Sheet.Add("far hills", DrawFarHills, area: new(0, 280, Screen.Width, 560));

    /// <summary>In the order of <see cref="Meadow.All"/>.</summary>
    public static readonly Sprite[] Lawns =
    [
        Sheet.Add("front lawn", DrawFrontLawn, area: new(0, 1000, Screen.Width, Screen.Height)),
        Sheet.Add(
            "middle lawn",
            c => DrawTerrace(c, 744, 868, 1100, "#A9C463", DeepSoil),
            area: new(0, 716, Screen.Width, 1100)
        ),
        Sheet.Add(
            "upper lawn",
            c => DrawTerrace(c, 470, 596, 800, "#BFD07A", Soil),
            area: new(0, 440, Screen.Width, 800)
        ),
        Sheet.Add("hill", DrawHill, area: new(0, 390, Screen.Width, 520)),
    ];

    public static readonly Sprite Leaves = Sheet.Add("leaves", DrawLeaves, area: Sheet.WholeScreen);

    public static readonly Sprite Door = Sheet.Add("door", c => DrawDoor(c, "#432B45"));
    public static readonly Sprite LitDoor = Sheet.Add("lit door", c => DrawDoor(c, "#FFCF7C"));
    public static readonly Sprite Opening = Sheet.Add("opening", c => c.Fill(Doorway, "#FFFFFF"));
    public static readonly Sprite Mound = Sheet.Add("mound", DrawMound);

    public static readonly Sprite Cloud = Sheet.Add("cloud", c => DrawCloud(c, "open"), lift: 5);
    public static readonly Sprite GladCloud = Sheet.Add("glad cloud", c => DrawCloud(c, "happy"), lift: 5);
    public static readonly Sprite SleepyCloud = Sheet.Add("sleepy cloud", c => DrawCloud(c, "shut"), lift: 5);

    public static readonly Sprite Ball = Sheet.Add("ball", DrawBall, lift: 5);
    public static readonly Sprite BallShadow = Sheet.Add("ball's shadow", c => c.Ground(0, 0, 90));
    public static readonly Sprite Lantern = Sheet.Add("lantern", DrawLantern, lift: 5);
    public static readonly Sprite LanternLight = Sheet.Add(
        "lantern light",
        c => Backdrop.SoftGlow(c, 0, 0, 170, "#FFD98A", .75f)
    );

    public static readonly Sprite[] Flowers =
    [
        .. new[] { Colour.Cream, Colour.Rose, Colour.Lilac }.Select(colour =>
            Sheet.Add($"flower {colour}", c => Props.Flower(c, 0, 0, 1, colour))
        ),
    ];

    /// <summary>The right one, from its body.</summary>
    public static readonly Sprite Wing = Sheet.Add("wing", DrawWing, lift: 8);

    /// <summary>The gate is also seen elsewhere.</summary>
    public static readonly Sheet GateSheet = new("garden-gate");

    /// <summary>One wing of it, from its hinge.</summary>
    public static readonly Sprite Gate = GateSheet.Add("wing", DrawGate, area: new(-20, 0, 980, 1310));

    static SKPath Doorway => D("M-66 4 V-42 Q-66 -102 0 -104 Q66 -102 66 -42 V4Z");

    static void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#F4B9A6", "#FCE9C4", 560);
        c.LampGlow(Screen.Width, Screen.Height, .3f, .14f);
    }

    static void DrawNightSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#2C2F63", "#7B74A8", 640);
        Backdrop.HangingStars(c, 5, 13, 240, 60, 1640, 250);
        Backdrop.CrescentMoon(c, 1240, 210, 92);
    }

    static void DrawFarHills(SKCanvas c)
    {
        c.Torn(Backdrop.HillShape(200, 420, 620, 330, 1000, 396, 1380, 330, 1760, 400), "#E9B9B4", 9, 8);
        Props.Tree(c, 836, 436, .5f, "#A8BF85", 2, "#B98A78");
        Props.Tree(c, 1560, 430, .46f, "#A8BF85", 0, "#B98A78");
    }

    static void DrawHill(SKCanvas c) =>
        c.Torn(
            Backdrop.HillShape(200, 462, 620, 436, 900, 424, 1200, 430, 1500, 420, 1800, 442),
            "#C9CFA0",
            8,
            7,
            Leaves("#B4BE88", 40, .4f)
        );

    static void DrawFrontLawn(SKCanvas c)
    {
        c.Torn(
            Backdrop.HillShape(200, 1032, 700, 1044, 1200, 1030, 1700, 1040),
            "#8DB554",
            12,
            8,
            Leaves(Colour.Moss, 56, .3f)
        );
    }

    /// <summary>A lawn with a cut edge, in front of a wall of earth.</summary>
    static void DrawTerrace(SKCanvas c, float top, float edge, float foot, string grass, string soil)
    {
        const float left = -60;
        const float right = 1990;
        c.Cut(
            Poly(14, left + 14, edge - 20, right - 14, edge - 20, right - 4, foot, left + 4, foot),
            soil,
            10,
            (print, _) => DrawPebbles(print, edge, foot, soil)
        );
        c.Torn(
            Blob(
                $"{left - 8} {edge - 10}, {left + 10} {top + 26}, {left + 615} {top - 6}, {left + 1435} {top + 12}, "
                    + $"{right - 10} {top + 20}, {right + 8} {edge - 10}, 965 {edge + 2}"
            ),
            grass,
            6,
            5,
            Leaves(Tone(grass, -.18f), 46, .4f)
        );
        c.Cut(Backdrop.LaceEdge(left - 8, right + 8, edge - 8, 17, 12), Tone(grass, -.08f), 6, null, .6f);
    }

    static void DrawPebbles(SKCanvas c, float edge, float foot, string soil)
    {
        const int pebbles = 85;
        for (var pebble = 0; pebble < pebbles; pebble++)
        {
            // Strewn evenly, but in no rows.
            var (x, y) = (pebble * 389 % 2050 - 60, edge + 14 + pebble * 0.618f % 1 * (foot - edge));
            var radius = 7 + pebble * 7 % 13;
            c.Fill(Oval(x, y, radius, radius * .66f), Tone(soil, pebble % 2 == 0 ? .25f : -.14f), .75f);
        }
    }

    static void DrawLeaves(SKCanvas c) => Backdrop.LeafCorners(c, "#1F3F4A", "#2A2A4C", "tr bl br", .8f);

    /// <summary>Its sill at the origin; 180 wide, 126 high.</summary>
    static void DrawDoor(SKCanvas c, string inside)
    {
        c.Cut(D("M-88 4 V-46 Q-88 -124 0 -126 Q88 -124 88 -46 V4Z"), Colour.Kraft, 5, Wood(Colour.Bark, 9, .45f));
        c.Hole(Doorway, inside, 11);
        foreach (
            var (x, y, colour) in ((float, float, string)[])
                [(-76, -70, Colour.Cream), (0, -122, Colour.Marigold), (76, -70, Colour.Cream)]
        )
            c.Cut(Scallop(x, y, 11, 5, .2f), colour, 2);
    }

    /// <summary>For a door that is in no wall.</summary>
    static void DrawMound(SKCanvas c)
    {
        c.Torn(
            Blob(-170, 20, -150, -60, -70, -150, 20, -168, 110, -130, 166, -40, 176, 20),
            "#AEC46C",
            6,
            5,
            Leaves("#8FAA52", 36, .4f)
        );
    }

    static void DrawCloud(SKCanvas c, string eyes)
    {
        Props.Cloud(c, 0, 0, 1, -400);
        using var _ = c.At(-20, 4);
        Faces.Blush(c, -34, 16, 9);
        Faces.Blush(c, 34, 16, 9);
        Faces.Eye(c, -18, 4, 8, eyes);
        Faces.Eye(c, 18, 4, 8, eyes);
        Faces.Lips(c, 0, 18, 8, "smile");
    }

    static void DrawBall(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 46), Colour.Cream, 6);
        string[] colours = [Colour.Coral, Colour.Teal, Colour.Marigold];
        foreach (var (number, colour) in colours.Index())
            using (c.At(0, 0, .92f, number * 120))
                c.Cut(D("M0 0 Q-24 -22 -22 -44 Q0 -56 22 -44 Q24 -22 0 0Z"), colour, 1.5f);
        c.Cut(Oval(0, 0, 9), Colour.Cream, 1.5f);
    }

    static void DrawWing(SKCanvas c)
    {
        c.Cut(Blob(0, 6, 24, -40, 58, -44, 60, -12, 34, 6), Colour.Lilac, 4, Dots(Colour.Cream, 4, 16));
        c.Cut(Blob(0, 2, 34, 4, 46, 26, 28, 40, 10, 26), Colour.Coral, 4);
        c.Cut(Oval(0, 2, 6, 24), Colour.Plum, 3);
    }

    /// <summary>It hangs from the origin.</summary>
    static void DrawLantern(SKCanvas c)
    {
        c.Thread(0, 0, 34);
        c.Cut(Oval(0, 64, 26, 32), Tone(Colour.Marigold, .4f), 5, Stripes(Colour.Marigold, 4, 13, 90, .6f));
        c.Cut(Box(-14, 26, 28, 10, 4), Colour.Plum, 2);
        c.Cut(Box(-14, 92, 28, 10, 4), Colour.Plum, 2);
    }

    static void DrawGate(SKCanvas c)
    {
        const int boards = 8;
        for (var board = 0; board < boards; board++)
        {
            var x = board * 120;
            c.Cut(
                Poly(
                    8,
                    x - 6,
                    60 + board % 3 * 14,
                    x + 60,
                    4 + board % 3 * 14,
                    x + 122,
                    60 + board % 3 * 14,
                    x + 122,
                    1360,
                    x - 6,
                    1360
                ),
                board % 2 == 0 ? Colour.Teal : Tone(Colour.Teal, .14f),
                8,
                Wood(Tone(Colour.Teal, -.3f), 16, .35f, true)
            );
        }
        foreach (var y in (float[])[330, 900])
            c.Cut(Box(-20, y, 990, 74, 8), Colour.Kraft, 9, Wood(Colour.Bark, 12, .4f));
        c.Cut(
            D("M480 690 C400 620 410 540 480 580 C550 540 560 620 480 690Z"),
            Colour.Coral,
            6,
            Dots(Colour.Cream, 4, 22)
        );
    }
}
