/*
 * Draws the paper scenery, the party box and the lizard puppet of the afternoon street, which
 * GameDibbaa puts on the stage. The static fields register named drawing callbacks with a Sheet,
 * and the Draw methods cut shapes from back to front, so a later cut covers an earlier one. Fields
 * are initialised in textual order, so a sheet has to stand above whatever is added to it.
 * Coordinates are pixels with y growing downward; the scenery uses screen places, while the box,
 * its lid and the leg are drawn about an origin of their own.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Words.Windows;

/// <summary>An apricot afternoon, flat roofs with coral tiles, and the lizard of the street.</summary>
static class DayStreet
{
    public static readonly Sheet Sheet = new("day-street");

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    /// <summary>
    /// GameDibbaa.HouseAt indexes this list directly, so a house number must be 0 or 1.
    /// </summary>
    public static readonly IReadOnlyList<Sprite> Houses = [House("aqua", "#5FB0A8"), House("yellow", "#E8B45C")];
    public static readonly Sprite Ground = Sheet.Add("ground", DrawGround, area: new SKRect(0, 940, 1920, 1200));
    public static readonly Sprite Box = Sheet.Add("box", DrawBox);
    public static readonly Sprite BoxFront = Sheet.Add("box front", DrawBoxFront, lift: 8);
    public static readonly Sprite Leg = Sheet.Add("leg", DrawLeg, lift: 6);
    /// <summary>
    /// It reaches 1200 up from the origin, so the thread of a picture hung at 300 or 420 goes on
    /// past the top of the screen.
    /// </summary>
    public static readonly Sprite Thread = Sheet.Add("thread", c => c.Thread(0, -1200, 0));
    public static readonly Sprite Lid = Sheet.Add("lid", DrawLid, lift: 9);

    static readonly Sheet puppets = Puppet.NewSheet("street lizard");

    /// <summary>
    /// Offsets count from the parent's joint: body -34, head -112 and face -62 put the eyes 208
    /// above the root. The 40 in Faces.Pair matches the ovals that LizardFigure cuts into the head
    /// at 40 to either side and -62, so move them together.
    /// </summary>
    public static readonly Puppet Lizard = new Puppet("Street lizard", puppets)
        .Part("root")
        .Part("tail", "root", (20, -48), -3, Cutter("tail"), late: .1f, sway: 4)
        .Part("legs", "root", (0, 0), -1, Cutter("legs"))
        .Part("body", "root", (0, -34), 0, Cutter("body"))
        .Part("armL", "body", (-38, -98), 3, Cutter("armL"), rest: 30, late: .05f)
        .Part("armR", "body", (38, -98), 3, Cutter("armR"), rest: 30, late: .05f)
        .Part("head", "body", (0, -112), 4, Cutter("head"))
        .Part("face", "head", (0, -62), 5, limit: (-8, 8), soft: true)
        .Part("eyes", "face", (0, 0), 5, Faces.Pair(40, 14, 1.4f, 2.8f), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 42), 5, Faces.Mouth(19), Faces.Mouths, lift: 0, soft: true);

    /// <summary>
    /// The second argument is ignored, so a part has one look. A name that LizardFigure.Draw has no
    /// case for comes out as an arm.
    /// </summary>
    static Action<SKCanvas, string> Cutter(string part) => (c, _) => LizardFigure.Draw(c, part);

    static Sprite House(string name, string colour) =>
        Sheet.Add($"{name} house", c => DrawHouse(c, colour), area: Sheet.WholeScreen);

    static void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#F6B98C", "#FBE6BE", 700);
        Props.Sun(c, 1790, 330, 74);
        Backdrop.Hills(c, "#E9A07C", 8, 7, null, 640, 560, 620, 520, 600, 560, 640);
        DrawNeighbour(c, 170, 250, 330, Colour.Rose);
        DrawNeighbour(c, 440, 230, 250, Colour.Lilac);
        DrawNeighbour(c, 1470, 220, 290, Colour.Marigold);
        DrawNeighbour(c, 1725, 240, 210, Colour.Rose);
    }

    // Far away, and so a little pale.
    static void DrawNeighbour(SKCanvas c, float x, float width, float height, string colour)
    {
        // The wall is 40 longer than the height, so its foot is at 1070 for every house: height
        // 330 gives a roof at 700, and 700 + 370 = 1070. The ground sprite, with its edge near
        // 1030, hides the foot.
        var roof = 1030 - height;
        c.Cut(
            Craft.Box(x - width / 2, roof, width, height + 40, 5),
            Tone(colour, .25f),
            8,
            Dots(Colour.Cream, 4, 40, .3f)
        );
        c.Cut(Craft.Box(x - width / 2 - 9, roof - 10, width + 18, 20, 7), Tone(Colour.Coral, .2f), 4);
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Craft.Box(x + side * width / 4 - 26, roof + 38, 52, 62, 8), Colour.Cream, 3);
            c.Cut(Craft.Box(x + side * width / 4 - 18, roof + 46, 36, 46, 5), Tone(Colour.Teal, .25f), 2);
        }
        c.Cut(D($"M{x - 30} 1050 V940 Q{x} 896 {x + 30} 940 V1050Z"), Tone(Colour.Plum, .3f), 4);
    }

    static void DrawHouse(SKCanvas c, string colour)
    {
        // 170 + 1750 = 1920, so measuring the steps from l and r keeps the front symmetrical about
        // 960.
        var (l, r) = (170f, 1750f);
        c.Cut(
            Poly(
                10,
                $"{l} 1040, {l} 226, {l + 130} 226, {l + 130} 180, {l + 330} 180, {l + 330} 134, {r - 330} 134, "
                    + $"{r - 330} 180, {r - 130} 180, {r - 130} 226, {r} 226, {r} 1040"
            ),
            colour,
            18,
            Dots(Tone(colour, .2f), 5, 60, .5f)
        );
        // Each ledge lies over one step of the wall and hides its cut edge: y 222 gives a box from
        // 208 to 238 over the step at 226.
        foreach (
            var (from, to, y) in new[]
            {
                (l - 14, l + 140, 222f),
                (r - 140, r + 14, 222f),
                (l + 120, l + 340, 176f),
                (r - 340, r - 120, 176f),
                (l + 320, r - 320, 130f),
            }
        )
            c.Cut(
                Craft.Box(from, y - 14, to - from, 30, 9),
                Colour.Coral,
                6,
                Stripes(Tone(Colour.Coral, -.2f), 5, 26, 0, .5f)
            );
        // Tiles are 72 wide at a pitch of 74, which leaves gaps of 2. The first starts at 188 and
        // the last at 1668, so the row ends at 1740, inside the wall's 1750.
        for (var tile = 0; tile < 21; tile++)
            DrawTile(c, l + 18 + tile * 74, tile);
    }

    static void DrawTile(SKCanvas c, float x, int number) =>
        c.Cut(
            Poly(3, x, 624, x + 36, 600, x + 72, 624, x + 36, 648),
            new[] { Colour.Marigold, Colour.Cream, Colour.Coral }[number % 3],
            3,
            null,
            .4f
        );

    static void DrawGround(SKCanvas c)
    {
        // The cactus comes before the earth, so that the torn edge covers its foot. The using
        // block ends first, which keeps its shift and scale off the ground.
        using (c.At(70, 1040, 1.1f))
            DrawCactus(c);
        c.TornWide(
            Blob(-120, 1030, 600, 1016, 1300, 1034, 2040, 1018, 2040, 1300, -120, 1300),
            "#E8BE86",
            12,
            6,
            Dots("#D39C66", 5, 44, .5f)
        );
        Backdrop.DarkLeaves(c, 1);
    }

    static void DrawCactus(SKCanvas c)
    {
        var stripes = Stripes(Tone(Colour.Moss, .25f), 5, 20, 0, .5f);
        c.Cut(Strip(D("M0 10 V-70"), 76), Colour.Moss, 8, stripes);
        c.Cut(Scallop(0, -106, 22, 7, .2f), Colour.Coral, 4);
    }

    static void DrawBox(SKCanvas c)
    {
        c.Ground(0, 0, 760);
        // The dark back wall rises 30 above the front's rim at -270. Dancers are layered between
        // the two sprites, so they seem to stand inside.
        c.Cut(Craft.Box(-330, -300, 660, 160, 12), Tone(Colour.Coral, -.5f), 4);
    }

    static void DrawBoxFront(SKCanvas c)
    {
        c.Cut(
            Poly(14, -350, -270, 350, -270, 318, 0, -318, 0),
            Colour.Coral,
            11,
            Stripes(Tone(Colour.Coral, .2f), 30, 80, 0, .5f)
        );
        c.Cut(Star(0, -132, 88, 5, .52f, -90, 8), Colour.Cream, 6);
        c.Cut(Star(0, -132, 54, 5, .52f, -90, 6), Colour.Marigold, 2);
    }

    // It hangs from where it is fixed.
    static void DrawLeg(SKCanvas c)
    {
        // The strip starts 60 above the joint. The box is layered over that end, so the leg seems
        // to come out from beneath it.
        c.Cut(Strip(D("M0 -60 V120"), 40), Colour.Cream, 0, Stripes(Colour.Teal, 12, 30, 0, .9f));
        c.Cut(D("M-30 104 H26 Q96 108 98 150 H-32Z"), Colour.Plum, 4);
    }

    static void DrawLid(SKCanvas c) =>
        c.Cut(Craft.Box(-372, -60, 744, 76, 16), Colour.Marigold, 0, Dots(Colour.Cream, 8, 40, .8f));
}
