/*
 * Holds what the beach is made of: its pictures, its places and its drawing orders. The draw
 * methods are handed to the sheet under a name and become sprites, and AddEggs does so for a whole
 * row of eggs. Static fields are set from top to bottom, so Sheet has to stay above the sprites
 * that are added to it. DrawBeach counts in points of the whole picture, y growing downwards, and
 * Spot turns such a point into a place in the world, lifted by Height.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>The beach over the sea, where the eggs lie: it begins and ends there.</summary>
static class Shore
{
    /// <summary>So high over the sea the beach is.</summary>
    public const float Height = 10;

    /// <summary>
    /// The corners of all that lies above the crack. Its sides at -90 and 90 and its top at -160 go
    /// beyond the egg, which reaches 62 to each side and up to -126, so only the zigzag between -36
    /// and -62 cuts the shell.
    /// </summary>
    const string OverCrack =
        "-90 -160, 90 -160, 90 -46, 62 -62, 40 -36, 18 -60, -4 -38, -26 -62, -44 -38, -62 -58, -90 -46";

    /// <summary>Orders, back to front.</summary>
    public const int Back = 100;
    public const int Nest = 104;
    public const int Turtle = 110;
    public const int Waves = 120;
    public const int InFront = 130;

    public static readonly Sheet Sheet = new("turtle shore");

    public static readonly Sprite Beach = Sheet.Add("beach", DrawBeach, area: Sheet.WholeScreen);
    public static readonly Sprite Surf = Sheet.Add("surf", DrawSurf, area: new(-80, -40, 2000, 214));
    public static readonly Sprite Surface = Sheet.Add("surface", DrawSurface, lift: 6);
    public static readonly Sprite Shadow = Sheet.Add("shadow", c => c.Ground(0, 0, 420));
    public static readonly Sprite Counting = Sheet.Add("counting shell", DrawCountingShell, lift: 12);
    public static readonly Sprite Card = Sheet.Add("card", DrawCard, lift: 6);
    public static readonly Sprite Hollow = Sheet.Add("hollow", DrawHollow);

    /// <summary>Each baby's egg, and the halves into which it breaks.</summary>
    public static readonly Sprite[] Eggs = AddEggs("whole");
    /// <summary>
    /// Tops and feet stand in the same order as Eggs, so one number finds an egg and both its
    /// halves, all in the same paper.
    /// </summary>
    public static readonly Sprite[] EggTops = AddEggs("top");
    public static readonly Sprite[] EggFeet = AddEggs("foot");

    public static readonly Vector2 Corner = Spot(0, 0);
    public static readonly Vector2 SurfPlace = Spot(0, 985);
    public static readonly Vector2 SurfacePlace = Spot(960, 1200);
    public static readonly Vector2 Resting = Spot(390, 800);
    public static readonly Vector2 CountingPlace = Spot(1180, 700);

    /// <summary>There the shell makes room for the babies.</summary>
    public static readonly Vector2 CountedPlace = Spot(1640, 690);

    /// <summary>Each in its hollow, the later ones nearer to the child.</summary>
    public static readonly Vector2[] Nests =
    [
        Spot(900, 770),
        Spot(1150, 756),
        Spot(1400, 772),
        Spot(1010, 930),
        Spot(1270, 934),
        Spot(1530, 926),
    ];

    public const float RoomOfGuest = 1.3f;

    /// <summary>Between the babies, up to their chins in the surf.</summary>
    public static readonly Vector2[] Guests =
    [
        Spot(1140, 980),
        Spot(880, 985),
        Spot(1400, 985),
        Spot(1660, 980),
        Spot(740, 990),
        Spot(590, 990),
    ];

    /// <summary>The light when all go to sleep.</summary>
    public static readonly Rgba Evening = "#C9A0B8";

    /// <summary>A point of the drawing of the beach.</summary>
    public static Vector2 Spot(float x, float y) => Screen.Spot(x, y) + new Vector2(0, Height);

    /// <summary>
    /// The number is the place of the paper among the patches, which gives names such as "egg 0
    /// top". It keeps the eggs of a row apart, and the half keeps the three rows apart.
    /// </summary>
    static Sprite[] AddEggs(string half) =>
        [
            .. PatchworkTurtle.Patches.Select(
                (paper, egg) => Sheet.Add($"egg {egg} {half}", c => DrawEgg(c, paper, half), lift: 5)
            ),
        ];

    /// <summary>
    /// Each thing covers what was drawn before it, so the order goes from the sky to the plants.
    /// The sun reaches down to 420 + 190 = 610, and the waves from 470 and 540 on hide its foot: it
    /// seems to set in the sea.
    /// </summary>
    static void DrawBeach(SKCanvas c)
    {
        Backdrop.Sky(c, "#E9B7B4", "#FBE3CC", 560);
        c.Cut(
            Oval(1290, 420, 190),
            "#FBD08C",
            8,
            (canvas, _) =>
            {
                for (var ring = 3; ring > 0; ring--)
                    canvas.Ink(Oval(1290, 420, 50 * ring), Colour.Cream, 5, .4f);
            }
        );
        Props.Cloud(c, 560, 260, 1, -40, "#F6DDD0");
        Props.Cloud(c, 1560, 210, .8f, -40, "#F6DDD0");
        Backdrop.WaveEdge(c, 470, "#B7B4CC", 240, 8, 40, 8, Prints.Ripples("#E3DCE6", 80, .7f));
        Backdrop.WaveEdge(c, 540, "#9A9CBE", 260, 9, 170, 9, Prints.Ripples("#D5CFE0", 80, .6f));
        Backdrop.Hills(c, "#FBDDB4", 12, 12, Dots("#E7B98A", 4, 44, .6f), 640, 600, 625, 610, 600, 620, 650);
        Props.Palm(c, 150, 700, .95f, Colour.Moss);
        Props.Palm(c, 1800, 730, 1.1f, Tone(Colour.Moss, -.1f));
        Props.Grass(c, 1640, 760, .8f, "#B9B26A");
    }

    // Its paper is that of the shallow water, into which she dives.
    static void DrawSurf(SKCanvas c)
    {
        // The cream goes first. The green begins 28 lower, at 22 instead of -6, and leaves a rim
        // of foam above it.
        Backdrop.WaveEdge(c, -6, Colour.Cream, 300, 15, 150, 6, null, -100, 2020, 300);
        Backdrop.WaveEdge(c, 22, "#BFE0B2", 280, 12, 60, 5, Prints.Ripples(Colour.Cream, 80, .7f), -100, 2020, 300);
    }

    // A line of foam, where the beach ends and the sea begins.
    static void DrawSurface(SKCanvas c)
    {
        // The curves are relative, so each round goes on where the last one ended: 14 waves of 160
        // lead from -1120 to 1120, with the origin in the middle. Placed at x 960, the line runs
        // from -160 to 2080.
        var waves = "M-1120 0";
        for (var wave = 0; wave < 14; wave++)
            waves += " q40 -22 80 0 q40 22 80 0";
        c.Cut(Strip(D(waves), 62), Colour.Cream, 0);
        c.Cut(Strip(D(waves), 34), "#D6EBC8", 2);
    }

    static void DrawCountingShell(SKCanvas c)
    {
        using var _ = c.At(0, 0, .82f);
        c.Cut(
            D(
                "M-270 0 C-400 -200 -320 -470 -190 -460 Q-150 -550 -70 -510 Q0 -580 70 -510 Q150 -550 190 -460 C320 -470 400 -200 270 0 Q0 60 -270 0Z"
            ),
            Colour.Coral,
            0,
            (canvas, _) =>
            {
                // The ribs fan out, 30 apart at the foot and 92 at the top: the outermost goes
                // from 90 to 276.
                for (var rib = -3; rib <= 3; rib++)
                    canvas.Ink(
                        D($"M{rib * 30} 20 Q{rib * 78} -260 {rib * 92} -500"),
                        Tone(Colour.Coral, -.22f),
                        11,
                        .45f
                    );
            }
        );
        c.Cut(Scallop(0, -260, 160, 18, .03f), Colour.Cream, 9);
    }

    static void DrawCard(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 84, 14, .04f), Colour.Cream, 0);
        c.Cut(Oval(0, 0, 72), "#F7DDA0", 2);
    }

    static void DrawHollow(SKCanvas c)
    {
        c.Cut(Oval(0, 4, 104, 30), "#E7B98A", 0);
        // Smaller than the oval below it, and moved right and down, so that the rim is 13 wide at
        // the top but 5 at the bottom and the sand looks sunk in.
        c.Cut(Oval(4, 8, 84, 21), "#C99467", 0);
    }

    static void DrawEgg(SKCanvas c, string paper, string half)
    {
        var egg = D(
            "M-62 -20 C-62 -88 -34 -126 0 -126 C34 -126 62 -88 62 -20 C62 14 34 26 0 26 C-34 26 -62 14 -62 -20Z"
        );
        var overCrack = Poly(2, OverCrack);
        // Both halves are cut along one and the same line, so their broken edges fit together.
        // Every word but "top" and "foot" gives the whole egg.
        var shape = half switch
        {
            "top" => And(egg, overCrack),
            "foot" => Minus(egg, overCrack),
            _ => egg,
        };
        // Cream dots would not be seen on a cream egg.
        var dots = paper == Colour.Cream ? Colour.Lilac : paper;
        c.Cut(shape, Colour.Cream, 0, Dots(dots, 7, 30, .8f));
    }
}
