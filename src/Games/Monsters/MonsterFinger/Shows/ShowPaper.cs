/*
 * Draws the backdrops and props of the shows, and adds each to one sheet under its own name.
 * Cloths and footlights are drawn in pixels of the screen, the other props round (0, 0), the point
 * by which a show places, turns or holds them. Later cuts lie over earlier ones, so the order
 * within a method matters. Several sizes are matched by numbers in the shows, and have to change
 * together with them.
 */
using Corvanta.Look.Games.GameEndings;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.MonsterFingerGame.Shows;

/// <summary>The painted cloths of the eight shows, and what is played with on them.</summary>
static class ShowPaper
{
    /// <summary>
    /// The upper edge of the floor, in pixels from the top. Ground in Show is 130 lower, so feet
    /// stand on the floor and not on its edge.
    /// </summary>
    const float Floor = 960;

    /// <summary>
    /// Has to come before the sprites: static fields are set from top to bottom, and each sprite is
    /// added to this sheet.
    /// </summary>
    public static readonly Sheet Sheet = new("monster-shows");

    public static readonly Sprite Boards = Cloth("boards", DrawBoards);
    public static readonly Sprite Dotted = Cloth("dotted", DrawDotted);
    public static readonly Sprite Chequered = Cloth("chequered", DrawChequered);
    public static readonly Sprite Opera = Cloth("opera", DrawOpera);
    public static readonly Sprite Disco = Cloth("disco", DrawDisco);
    public static readonly Sprite Bedroom = Cloth("bedroom", DrawBedroom);
    public static readonly Sprite Moonlight = Cloth("moonlight", DrawMoonlight);
    public static readonly Sprite Meadow = Cloth("meadow", DrawMeadow);

    /// <summary>
    /// HighFive takes this one for the monsters, and the stalky one for any other troupe.
    /// </summary>
    public static readonly Sprite FurryHand = Sheet.Add("furry hand", c => DrawGiantHand(c, isFurry: true), lift: 14);
    public static readonly Sprite StalkyHand = Sheet.Add(
        "stalky hand",
        c => DrawGiantHand(c, isFurry: false),
        lift: 14
    );
    public static readonly Sprite Feather = Sheet.Add("feather", DrawFeather, lift: 12);
    public static readonly Sprite Curtain = Sheet.Add("curtain", DrawCurtain, lift: 14);
    public static readonly Sprite Footlights = Sheet.Add("footlights", DrawFootlights);
    public static readonly Sprite Note = Sheet.Add("note", DrawNote, lift: 6);
    public static readonly Sprite Rose = Sheet.Add("rose", c => Props.Flower(c, 0, 0, 1.3f, Colour.Rose), lift: 5);
    public static readonly Sprite MirrorBall = Sheet.Add("mirror ball", DrawMirrorBall, lift: 10);
    /// <summary>
    /// Narrow at (0, 0), so a turn keeps the top in place and swings the wide foot.
    /// </summary>
    public static readonly Sprite Beam = Sheet.Add(
        "beam",
        c => c.Fill(Poly(10, -18, 0, 18, 0, 190, 1250, -190, 1250), Colour.Cream, .3f, 8)
    );
    /// <summary>
    /// Is 240 by 100, and Disco lays them 250 and 110 apart, which leaves 10 pixels between them.
    /// </summary>
    public static readonly Sprite Tile = Sheet.Add(
        "tile",
        c => c.Cut(Box(-120, -50, 240, 100, 10), Colour.Cream, 3),
        lift: 3
    );
    public static readonly Sprite Bed = Sheet.Add("bed", DrawBed, lift: 12);
    public static readonly Sprite Parachute = Sheet.Add("parachute", DrawParachute, lift: 8);
    public static readonly Sprite Lantern = Sheet.Add("lantern", DrawLantern, lift: 6);
    public static readonly Sprite LeafPile = Sheet.Add("leaf pile", DrawLeafPile, lift: 10);
    public static readonly Sprite Flag = Sheet.Add("flag", DrawFlag, lift: 5);

    static Sprite Cloth(string name, Action<SKCanvas> draw) => Sheet.Add(name, draw, area: Sheet.WholeScreen);

    static void DrawBoards(SKCanvas c)
    {
        Backdrop.Wall(c, Colour.Marigold, Prints.Sunburst(960, 760, Tone(Colour.Marigold, .4f), 16, .7f));
        // Runs from -20 to 1940, so its cut sides lie outside a picture 1920 wide.
        c.Cut(Box(-20, Floor, 1960, 280, 0), Colour.Kraft, 12, Wood(Colour.Bark, 24, .4f));
        c.Cut(Box(-20, Floor - 16, 1960, 30, 4), Colour.Coral, 6);
    }

    static void DrawDotted(SKCanvas c)
    {
        Backdrop.Wall(c, Tone(Colour.Teal, .12f), Dots(Colour.Egg, 22, 130, .4f));
        c.Cut(HillsAt(980), Tone(Colour.Teal, -.25f), 12, Dots(Colour.Teal, 9, 70, .5f));
    }

    static void DrawChequered(SKCanvas c)
    {
        Backdrop.Wall(c, Tone(Colour.Rose, .25f), Check(Colour.Rose, 120, .4f));
        c.Cut(Box(-20, Floor, 1960, 280, 0), Tone(Colour.Coral, -.1f), 10, Stripes(Colour.Rose, 24, 90, 0, .35f));
    }

    static void DrawOpera(SKCanvas c)
    {
        Backdrop.Wall(c, "#4A2F56", Stripes("#5E3C68", 26, 90, 0, .6f));
        // Filled before the floor is cut, which covers the lowest 90 pixels of each cone.
        foreach (var x in new[] { 480, 960, 1440 })
            c.Fill(Poly(20, x - 50, -20, x + 50, -20, x + 210, Floor + 90, x - 210, Floor + 90), "#FFE6A8", .2f, 20);
        c.Cut(Box(-20, Floor, 1960, 280, 0), "#A5663F", 10, Wood(Colour.Ink, 22, .3f));
    }

    static void DrawDisco(SKCanvas c)
    {
        Backdrop.Wall(c, "#33285C", Flecks(Colour.Lilac, 130, 6, 8));
        c.Cut(Box(-20, Floor - 30, 1960, 320, 0), "#4B3A78", 10);
    }

    static void DrawBedroom(SKCanvas c)
    {
        Backdrop.Wall(c, Tone(Colour.Egg, .25f), Stripes(Colour.Egg, 40, 150, 0, .45f));
        c.Cut(Oval(1560, 290, 130), Colour.Cream, 8);
        // Radius 108 within 130 leaves a frame 22 wide. The hole ends with this statement, before
        // the floor is cut.
        using (c.InHole(Oval(1560, 290, 108), "#35508A", 8))
            c.Cut(Oval(1590, 270, 40), Colour.Marigold, 3);
        c.Cut(Box(-20, 1010, 1960, 220, 0), Colour.Lilac, 9, Wood(Colour.Plum, 26, .25f));
    }

    static void DrawMoonlight(SKCanvas c)
    {
        Backdrop.Sky(c, "#2A3A66", "#7C78B0", 900, Flecks(Colour.Cream, 100, 5));
        c.Cut(Oval(1440, 260, 130), Tone(Colour.Marigold, .55f), 9, Flecks(Colour.Marigold, 40, 9));
        // LanternWalk sends the far walkers along y 830, between the crest of this hill and that
        // of the nearer one, so they seem to walk on it.
        Backdrop.Hills(c, "#4D5F96", 9, 8, null, 760, 700, 740, 800, 720, 690, 740);
        Backdrop.Hills(c, "#3D5B78", 11, 8, Craft.Leaves("#55778E", 60, .35f), 960, 950, 970, 955, 940, 960, 950);
    }

    static void DrawMeadow(SKCanvas c)
    {
        Backdrop.Sky(c, "#F0B673", "#FBE3B4", 900, Prints.Sunburst(420, 330, "#FBD79A", 14, .6f));
        Props.Cloud(c, 1480, 250, 1.1f);
        Backdrop.Hills(c, "#C98A62", 9, 8, null, 800, 740, 790, 830, 760, 720, 780);
        Backdrop.Hills(c, "#9C6A4C", 11, 8, Craft.Leaves("#B5835E", 60, .4f), 985, 975, 990, 985, 970, 985, 980);
    }

    /// <summary>
    /// The crest sways round y, up by as much as 26 and down by 8. The rest runs past the sides and
    /// down to 1300, out of the picture.
    /// </summary>
    static SKPath HillsAt(float y) =>
        Blob(-80, y, 400, y - 26, 960, y + 8, 1500, y - 22, 2000, y, 2000, 1300, -80, 1300);

    // Its wrist is at (0, 0), and all five fingers are up.
    static void DrawGiantHand(SKCanvas c, bool isFurry)
    {
        var skin = isFurry ? "#9A7CC4" : Colour.Leaf;
        var (dark, pale) = (Tone(skin, -.18f), Tone(skin, .34f));
        // The arm comes first, then the fingers, then the palm, which hides where they begin. The
        // arm is so long that its end stays below the picture in HighFive.
        c.Cut(Strip(Line(0, 1100, 0, -40), 150), dark, 10, Stripes(skin, 14, 60, 90, .4f));
        for (var i = 0; i < 5; i++)
        {
            // From -33.6 to 50.4 degrees in steps of 21. The last finger is the shortest and leans
            // right, so with one hand mirrored both point it to the middle.
            var lean = float.DegreesToRadians((i - 1.6f) * 21);
            var length = i switch
            {
                0 => 290,
                4 => 230,
                _ => 340,
            };
            // Up is negative y, hence the minus. Finger 0, 290 long, ends near (-160, -412).
            var (x, y) = (MathF.Sin(lean), -MathF.Cos(lean));
            c.Cut(Strip(Line(x * 90, -170 + y * 90, x * length, -170 + y * length), isFurry ? 92 : 62), skin, 9);
            c.Cut(Oval(x * length, -170 + y * length, isFurry ? 26 : 58), isFurry ? Colour.Marigold : pale, 4);
        }
        var palm = isFurry ? Shaggy.Fur(0, -170, 180, 168, 20, .07f) : Oval(0, -170, 168, 160);
        c.Cut(palm, skin, 11, isFurry ? Craft.Leaves(dark, 44, .35f) : Dots(pale, 7, 44, .5f));
        c.Cut(Oval(0, -150, 92, 76), pale, 4);
        c.Cut(GameParts.SymbolShape("heart", 0, -150, 44), Colour.Coral, 3);
    }

    static void DrawFeather(SKCanvas c)
    {
        c.Cut(Move(Faces.Feather(430, 92), 0, -430), Colour.Teal, 12, Stripes(Tone(Colour.Teal, .3f), 9, 34, 38, .6f));
        c.Cut(Strip(D("M0 60 Q-14 -200 0 -470"), 12), Colour.Cream, 4);
    }

    // The right half; it hangs from its upper inner corner.
    static void DrawCurtain(SKCanvas c) =>
        c.Cut(
            D("M0 -40 H1000 V1240 H0 Q30 900 0 600 Q-24 300 0 -40Z"),
            Colour.Coral,
            14,
            Stripes(Tone(Colour.Coral, -.34f), 26, 96, 0, .42f)
        );

    static void DrawFootlights(SKCanvas c)
    {
        // In pixels of the screen, as Opera puts the picture at (0, 0). They stand from 180 to
        // 1740, equally far from both sides.
        for (var i = 0; i < 7; i++)
            PartyParts.Footlight(c, 180 + i * 260, 1186, 1.4f);
    }

    static void DrawNote(SKCanvas c)
    {
        // Joined into one shape, so head and stem are cut as one piece.
        c.Cut(Join(Oval(0, 0, 34, 27), Strip(D("M28 -4 V-116 Q60 -104 66 -70"), 13)), Colour.Marigold, 6);
    }

    // Of small squares, each of which catches another light.
    static void DrawMirrorBall(SKCanvas c)
    {
        string[] lights = [Colour.Cream, Colour.Lilac, Colour.Egg, Tone(Colour.Plum, .25f), Colour.Rose];
        // Long enough to reach past the top of the picture when Disco hangs the ball at 270.
        c.Thread(0, -700, -150);
        c.Cut(Oval(0, 0, 150), Tone(Colour.Plum, .1f), 10, Facets);
        c.Cut(Box(-32, -166, 64, 30, 8), Colour.Marigold, 4);

        void Facets(SKCanvas canvas, SKRect area)
        {
            for (var row = -4; row <= 4; row++)
            for (var column = -4; column <= 4; column++)
            {
                // Narrower towards top and bottom, as on a ball: 30 in the middle row, 18 in rows
                // -4 and 4. Dividing by 25 and not 16 keeps the outer rows from shrinking to
                // nothing.
                var width = MathF.Sqrt(1 - row * row / 25f) * 30;
                // The 20 keeps the index from going below zero, as % keeps the sign in C#: the
                // least sum is -12 - 8 + 20 = 0.
                canvas.Fill(
                    Box(column * width - width / 2 + 2, row * 32 - 14, width - 4, 28, 4),
                    lights[(row * 3 + column * 2 + 20) % 5]
                );
            }
        }
    }

    static void DrawBed(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Box(side * 640 - 34, -250, 68, 420, 22), Colour.Bark, 9, Wood(Colour.Ink, 12, .3f, true));
            c.Cut(Oval(side * 640, -262, 46), Colour.Marigold, 5);
        }
        c.Cut(Box(-640, 20, 1280, 90, 20), Colour.Bark, 8, Wood(Colour.Ink, 14, .3f));
        // The top at -90 is what Mattress in BedJumping goes by, so the two change together.
        c.Cut(Box(-620, -90, 1240, 130, 54), Colour.Cream, 9, Stripes(Colour.Coral, 20, 90, 0, .6f));
        c.Cut(Box(-600, -150, 250, 92, 42), Colour.Rose, 6, Dots(Colour.Cream, 6, 34, .7f));
    }

    // Held at (0, 0).
    static void DrawParachute(SKCanvas c)
    {
        // The lines end 270 up, where the scallops of the canopy are highest, so they just meet
        // its edge.
        foreach (var x in new[] { -190, -70, 70, 190 })
            c.Ink(Line(0, 0, x, -270), Colour.Cream, 5);
        c.Cut(
            D(
                "M-250 -250 Q-210 -470 0 -480 Q210 -470 250 -250 Q190 -290 125 -250 Q62 -290 0 -250 Q-62 -290 -125 -250 Q-190 -290 -250 -250Z"
            ),
            Colour.Coral,
            9,
            Stripes(Colour.Cream, 44, 120, 0, .9f)
        );
    }

    static void DrawLantern(SKCanvas c)
    {
        c.Cut(Strip(Line(0, 90, 0, -170), 13), Colour.Kraft, 4);
        // The glow goes first and is wider, 96 against 54, so it shows round the lantern.
        c.Fill(Oval(0, -226, 96), "#FFE6A8", .35f, 18);
        PartyParts.Lantern(c, 0, -226, 54, Colour.Marigold, -200);
    }

    static void DrawLeafPile(SKCanvas c)
    {
        c.Cut(Leafy(0, -60, 640, 130, 26), Colour.Coral, 10, Craft.Leaves(Colour.Marigold, 60, .8f));
        c.Cut(Leafy(-260, -10, 380, 90, 18, 4), Colour.Marigold, 8, Craft.Leaves(Colour.Coral, 54, .6f));
        c.Cut(Leafy(280, 0, 400, 92, 18, 7), Tone(Colour.Coral, -.15f), 8, Craft.Leaves(Colour.Marigold, 54, .6f));
    }

    static void DrawFlag(SKCanvas c)
    {
        c.Cut(Strip(Line(0, 20, 0, -230), 12), Colour.Kraft, 4);
        // Starts at x 4, within the pole's half width of 6, so no gap shows between them.
        c.Cut(D("M4 -226 L170 -186 L4 -130Z"), Colour.Teal, 5, Stripes(Colour.Cream, 14, 40, 90, .8f));
    }
}
