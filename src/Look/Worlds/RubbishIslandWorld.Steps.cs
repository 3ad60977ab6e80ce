/*
 * Paints an island that turns from rubbish heap to garden as the number of finished steps grows.
 * Scene derives everything from that one number: a share that blends the colours of sky, sea and
 * hills, and thresholds that swap a heap for what replaces it. A swap exchanges one entry for
 * another in the same place, so the number and order of layers are the same at every step. The
 * Draw methods below paint single things from a pose t, with 0 as rest, and keep no state.
 */
using Corvanta.Look.Areas;
using Corvanta.Look.Classic.Rubbish;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

// What is new at each step, in this order: the first corner is tidy; there is a beach; a bush blooms; the crab is back;
// washing dries; and on top stands a tree.
public static partial class RubbishIslandWorld
{
    /// <summary>From all heaps to none.</summary>
    public const int Steps = 6;

    /// <summary>
    /// The step at which a change appears. Scene compares with &gt;=, so what has been won stays at
    /// later steps. The numbers must keep the order given above and stay below Steps, since the
    /// tree comes with the last step itself.
    /// </summary>
    const int Corner = 1;
    const int Beach = 2;
    const int Bush = 3;
    const int Crab = 4;
    const int Washing = 5;

    /// <param name="tidied">So many steps.</param>
    public static WorldScene Scene(int tidied)
    {
        // The cast matters: as whole numbers, 3 / 6 would be 0 and the colours would jump at the
        // very end. The caller keeps tidied between 0 and Steps, as nothing here limits it and
        // isClean asks for exactly Steps.
        var share = tidied / (float)Steps;
        var isClean = tidied == Steps;
        // From here on grass is at least .65. At step 3 the share is .5 and gets raised; at step 4
        // it is already .67 and counts itself. Before step 3 grass is 0, so the hills stay pure
        // sand.
        var isGreen = tidied >= Bush;
        // Never half and half: sand and grass would mix to the colour of mud.
        var grass = isGreen ? Math.Max(share, .65f) : 0;
        var far = Mix("#E3C08A", "#B9D68E", grass);
        var hill = Mix("#C99A7C", "#8DBE6B", grass);
        // The foreground changes in whole steps and is not blended. isClean has to be asked first,
        // because the last step also passes the test for the beach.
        var front =
            isClean ? "#66A268"
            : tidied >= Beach ? "#EBCF9C"
            : "#7C6C8A";
        // Where an entry depends on the step, both branches return a Tap, so the layers after it
        // keep their places.
        return new(
            "Zeridodoz",
            "The island that wants tidying",
            "dusty mauve and apricot turn to fresh lime and sky",
            [
                Sky(Mix("#C7A9B4", "#A9DCDC", share), Mix("#F7DDA6", "#F5F0C8", share), 700),
                Sheet(c =>
                {
                    // The sun appears with the last step and lies behind the clouds, which are
                    // drawn next.
                    if (isClean)
                        Props.Sun(c, 520, 220, 88);
                    foreach (
                        var (x, y, size) in ((float, float, float)[])[(700, 190, 1), (1330, 230, 1.1f), (360, 330, .7f)]
                    )
                        Props.Cloud(c, x, y, size, -40, Mix("#CDB9CB", Colour.Cream, share));
                    Waves(c, 610, Mix("#8FA79E", "#69B7B6", share), 40, 170, 16);
                }),
                // It comes nearer the cleaner the island is.
                Tap(
                    "whale",
                    "looks out of the water",
                    (c, t) => Zoo.Whale(c, 104, 672 - 40 * t, .5f + .08f * share, "#5E86A8", Colour.Cream, t: t)
                ),
                Sheet(c =>
                {
                    Waves(c, 680, Mix("#6F8E8E", "#4BA0A6", share), 110, 190, 18);
                    Torn(
                        c,
                        "M60 800 C160 690 360 640 560 560 C720 470 880 400 1000 400 C1130 400 1230 500 1400 580 C1580 640 1760 690 1860 800 L2000 1320 H-80Z",
                        far,
                        isGreen ? Leaves(Colour.Leaf, 50, .5f) : Flecks("#C99A7C", 120, 9)
                    );
                }),
                Tap("newspaper planes", "loop", DrawPlanes),
                isClean
                    ? Tap("tree on top", "a squirrel looks out of the tree", DrawTree)
                    : Tap(
                        "top of the island",
                        "the tins clatter",
                        (c, t) =>
                        {
                            // The tins come first and the flag is planted over them; both give way
                            // to the tree at the last step.
                            RubbishItem(c, 960, 480, .8f, 0, t);
                            AreaParts.Flag(c, 960, 380, 110, Colour.Teal, 66);
                        }
                    ),
                isGreen
                    ? Tap("flower bush", "a hedgehog looks over the bush", DrawBush)
                    : Tap("left heap", "the tyres hop", (c, t) => RubbishItem(c, 430, 750, 1.06f, 1, t)),
                tidied >= Washing
                    ? Tap(
                        "washing line",
                        "the washing swings",
                        (c, t) => Village.WashLine(c, 1470, 760, 1, new PieceLook(t))
                    )
                    : Tap("right heap", "the machine rumbles", (c, t) => RubbishItem(c, 1490, 750, 1.1f, 2, t)),
                Sheet(c =>
                    Torn(
                        c,
                        Shore(900, 860, 850, 800, 850, 850, 900),
                        hill,
                        isGreen ? Leaves(Colour.Moss, 52, .4f) : Flecks("#E3C08A", 110, 8)
                    )
                ),
                Game(
                    "sorting bins",
                    "open their mouths",
                    (c, t) =>
                    {
                        PlaySign(c, 522, 850, 1, 130, t);
                        Muncher(c, 960, 1010, 1.14f, t);
                    }
                ),
                Tap(
                    "gull",
                    "brings a bottle cap",
                    (c, t) =>
                    {
                        // The gull moves with t, but the cap has a fixed place, drawn over the
                        // bird.
                        Zoo.Bird(c, 280, 960, 1.2f, Zoo.Gull, t);
                        c.Cut(Scallop(378, 862, 17, 12, .08f), Colour.Coral, 3);
                    }
                ),
                Tap("guitar made of a tin", "plays", DrawGuitar),
                Tap("lost sock", "Vedoviz sticks out his tongue", (c, t) => LostSock.Draw(c, 1410, 1010, .9f, t)),
                Sheet(c =>
                    Torn(
                        c,
                        Shore(1090, 1060, 1110, 1120, 1080, 1070, 1060),
                        front,
                        isClean ? Leaves(Colour.Pine, 52, .4f) : Flecks(tidied >= Beach ? "#D9B07C" : "#A08FAE", 90, 8)
                    )
                ),
                // Until it comes back to the beach, it keeps to the edge.
                Tap(
                    "crab with a tin house",
                    "has somebody under its house",
                    (c, t) => DrawCrab(c, tidied >= Crab ? 560 : 1500, t)
                ),
                Fact(1330, 1120, 170, 90),
                Fact(240, 1100, 140, 80, 2),
                Sheet(c =>
                {
                    // The left corner turns green at the first step, the right one at the last, so
                    // a child sees a result at once and still has something left to do.
                    DrawCorner(c, Blob(-80, 1320, -60, 1120, 60, 1090, 170, 1160, 220, 1320), tidied >= Corner);
                    DrawCorner(c, Blob(1720, 1320, 1760, 1150, 1880, 1080, 2000, 1100, 2000, 1320), isClean);
                    if (tidied >= Corner)
                        Props.Flower(c, 96, 1112, 1.1f, Colour.Coral);
                }),
            ],
            .4f,
            .14f
        );
    }

    static void Torn(SKCanvas c, string shape, string paper, Print print) => Torn(c, D(shape), paper, print);

    /// <summary>
    /// Holds the two paper settings, 13 and 9, in one place, so the torn layers of the island share
    /// them.
    /// </summary>
    static void Torn(SKCanvas c, SKPath shape, string paper, Print print) => c.TornWide(shape, paper, 13, 9, print);

    // From the left edge to the right, at these heights.
    static SKPath Shore(params float[] heights)
    {
        // Spreads the heights evenly from x = -80 to 2000 and flattens them into x, y pairs. Seven
        // heights lie 2080 / 6, about 347, apart. At least two are needed: a single one would
        // divide 0 by 0.
        var points = heights.SelectMany((y, i) => (float[])[-80 + i * 2080f / (heights.Length - 1), y]);
        // The two lower corners at y = 1320 close the shore into an area that can be filled.
        return Blob([.. points, 2000, 1320, -80, 1320]);
    }

    static void DrawCorner(SKCanvas c, SKPath shape, bool isGreen) =>
        c.Cut(
            shape,
            isGreen ? "#1F4F4A" : "#4A4054",
            14,
            isGreen ? Leaves("#3C7A58", 50, .5f) : Flecks("#6E6078", 30, 8)
        );

    static void DrawPlanes(SKCanvas c, float t)
    {
        foreach (
            var (x, y, size, turn) in ((float, float, float, float)[])[(1560, 400, 1.1f, -14), (1700, 520, .8f, 8)]
        )
        {
            // Drawn before the canvas turns with the plane, so the thread hangs still from above
            // the picture while the plane loops.
            c.Thread(x, -40, y - 20);
            // 3.1 is nearly pi, so the plane rises by 50 halfway and is back at its height at t =
            // 1, when the turn has also gone through a full 360 degrees. Start and end therefore
            // look alike.
            using var _ = c.At(x, y - 50 * MathF.Sin(t * 3.1f), size, turn + 360 * t);
            c.Cut(Poly(3, -110, -30, 100, 0, -70, 34), "#EFE4CE", 6, Stripes("#8E8296", 3, 12, 90, .5f));
            c.Cut(Poly(2, -84, 6, 100, 0, -60, 62), "#D9CBB4", 4, Stripes("#8E8296", 3, 12, 90, .5f));
        }
    }

    static void DrawTree(SKCanvas c, float t)
    {
        // Drawn before the tree, which hides the head until it slides 104 to the right and tilts.
        Zoo.Head(c, 1020 + 104 * t, 270, .66f, Zoo.Squirrel, t > .8f ? "happy" : "open", rot: 16 * t);
        Props.Tree(c, 960, 500, 1.15f, Colour.Moss, 0);
        Props.Flower(c, 860, 500, 1, Colour.Coral);
    }

    static void DrawBush(SKCanvas c, float t)
    {
        // Behind the bush for the same reason, but this head rises, from 676 to 572.
        Zoo.Head(c, 500, 676 - 104 * t, .66f, Zoo.Hedgehog, t > .8f ? "happy" : "open");
        Props.Bush(c, 470, 740, 1, Colour.Leaf);
        Props.Tree(c, 330, 760, .9f, Tone(Colour.Leaf, -.1f), 2);
        foreach (var (x, paper) in ((float, string)[])[(420, Colour.Coral), (560, Colour.Marigold)])
            Props.Flower(c, x, 752, .9f, paper);
    }

    static void DrawGuitar(SKCanvas c, float t)
    {
        // The turn of 9 degrees applies to the whole guitar and the notes above it. The instrument
        // itself stands still; t goes to the notes alone.
        using var _ = c.At(1690, 1030, 1.05f, 9);
        c.Ground(0, 0, 130);
        // The neck ends at -120 and the body starts at -134, so the body, cut next, covers the
        // joint.
        c.Cut(Box(-11, -330, 22, 210, 4), Colour.Kraft, 5, Wood(Colour.Bark, 6, .4f, true));
        c.Cut(Box(-62, -134, 124, 138, 16), Colour.Teal, 8, Stripes(Colour.Egg, 8, 34, 90, .5f));
        c.Hole(Oval(0, -74, 27), "#2E2446", 6);
        // Three strings, 6 apart at the top and 9 at the bottom. They come after the sound hole
        // because they run across it.
        foreach (var side in (int[])[-1, 0, 1])
            c.Ink(Line(side * 6, -320, side * 9, -16), Colour.Cream, 2.4f);
        Notes(c, 0, -350, t);
    }

    static void DrawCrab(SKCanvas c, float x, float t)
    {
        // Only x is left to the caller, as Scene moves the crab along the shore; the height is
        // fixed.
        using var _ = c.At(x, 1130);
        c.Ground(0, 0, 150);
        // Legs and claws are written for the right side and mirrored. They precede the body, which
        // covers their inner ends.
        c.BothSides(() =>
        {
            c.Cut(Strip(D("M30 -18 L70 2 M26 -24 L78 -16"), 9), Colour.Coral, 3);
            c.Cut(Oval(74, -56, 21, 17), Colour.Coral, 4);
            c.Cut(Strip(D("M36 -30 L66 -46"), 10), Colour.Coral, 2);
        });
        c.Cut(Oval(0, -30, 52, 30), Colour.Coral, 5);
        // Somebody lives under its tin, which it lifts.
        c.Cut(Oval(-2, -64, 27, 19), Colour.Rose, 3);
        AreaParts.Face(c, -2, -68, 5, t > .8f ? "happy" : "open");
        // At rest the tin reaches down to about -42 and covers the lodger, who sits between -83
        // and -45. At t = 1 it is 50 higher and leans 22 degrees instead of 8, so the face shows;
        // that face turns happy at t > .8.
        using (c.At(-4, -44 - 50 * t, rot: -8 - 14 * t))
        {
            c.Cut(Box(-42, -72, 84, 74, 8), "#B8B4BE", 6, Stripes(Colour.Cream, 4, 16, 90, .5f));
            c.Cut(Box(-42, -54, 84, 36, 2), Colour.Marigold, 1);
        }
        // Outside the tin's scope, so the crab's own face stays put while the tin lifts. It turns
        // happy at t > .5, earlier than the lodger's.
        AreaParts.Face(c, 0, -24, 8.5f, t > .5f ? "happy" : "open");
    }
}
