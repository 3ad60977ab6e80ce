/*
 * Paints a car, a sheep or a certificate straight onto a canvas, at a place and scale the caller
 * gives. The work happens in a callback passed to At, in coordinates of the thing's own, with y =
 * 0 at the wheels or feet and the certificate centred on its plate. Paper is laid from back to
 * front, so the order of the calls decides what hides what. LanternShape and LanternFolds serve
 * Car alone, for a driver seen from behind. Nothing is remembered between calls.
 */
using Corvanta.Look.Classic.BunnyGarden;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>
/// Seven household cars seen from the front or from behind, a sheep, and the certificate.
/// </summary>
static class CarParts
{
    /// <summary>
    /// The position in this list is the `kind` that Car takes. Its colours and the cases of its
    /// switch follow the same order, so a change here has to be made in those two places as well.
    /// </summary>
    public static readonly string[] Names = ["tomato", "bread", "teapot", "cheese", "drum", "cactus", "boot"];

    /// <summary>
    /// Wheels at y, 300 wide and about 330 high with its driver. back = as it drives away in the race. 300 ×
    /// 350.
    /// </summary>
    public static void Car(
        SKCanvas c,
        int kind,
        float x,
        float y,
        float s,
        bool back = false,
        Pose? driver = null,
        float bounce = 0,
        Action? rider = null
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                string[] col =
                [
                    Colour.Coral,
                    Colour.Kraft,
                    Colour.Teal,
                    Colour.Marigold,
                    Colour.Plum,
                    Colour.Moss,
                    "#A8445A",
                ];
                // Seven colours, so a kind outside 0 to 6 throws here, before any paper is laid.
                string k = col[kind];
                // The cheese is itself Marigold, so its standard driver gets a Coral shell to
                // stand out. From behind, only the shell's colour is used.
                var d =
                    driver
                    ?? new Pose
                    {
                        Shell = kind is 3 ? Colour.Coral : Colour.Marigold,
                        Eyes = "open",
                        Mouth = "smile",
                    };
                // Shadow and wheels come before the shift by bounce, so they stay on the road
                // while the rest of the car hops.
                Ground(c, 0, 0, 330);
                foreach (int u in new[] { -1, 1 })
                {
                    Cut(
                        c,
                        Box(u * 112 - 34, -92, 68, 94, 24),
                        Colour.Ink,
                        7,
                        Stripes(Tone(Colour.Ink, .3f), 5, 15, 90, .6f)
                    );
                }
                // A positive bounce lifts, since y grows downwards. It holds for what follows, a
                // rider passed in by the caller included.
                c.Translate(0, -bounce);
                // what stands behind the driver
                if (kind == 2)
                {
                    // Handle and spout begin at x = -120 and 112, inside the outline of the pot.
                    // The pot is laid over them later and hides where they start.
                    Cut(c, Strip(D("M-120 -70 C-210 -60 -200 -190 -122 -170"), 24), Tone(k, -.18f), 5);
                    Cut(
                        c,
                        D("M112 -60 C170 -70 160 -150 206 -176 L224 -152 C200 -120 200 -50 116 -24Z"),
                        Tone(k, .08f),
                        5
                    );
                }
                // A rider wins over both `back` and `driver`. It draws in the car's coordinates,
                // already lifted by bounce, and the body then covers whatever of it reaches down
                // into the car.
                if (rider != null)
                    rider();
                else if (back)
                {
                    At(
                        c,
                        0,
                        -222,
                        .98f,
                        () =>
                        {
                            At(c, 2, -72, 1, () => Faces.Curl(c, Tone(d.Shell, -.12f), 1));
                            // The cap ends at y = -60 and the lantern starts at about -67, so the
                            // lantern, laid last, overlaps it and leaves no gap.
                            Cut(c, Box(-27, -78, 54, 18, 7), Tone(d.Shell, -.38f), 2);
                            c.Save();
                            c.Translate(0, 0);
                            Cut(c, LanternShape(), d.Shell, 5, LanternFolds(d.Shell));
                            c.Restore();
                        }
                    );
                }
                else
                    Bots.Front.Draw(c, 0, -136, 1, d);
                // body
                switch (kind)
                {
                    case 0:
                        Cut(
                            c,
                            Blob(
                                "0 -168, 84 -178, 142 -118, 128 -46, 60 -20, 0 -24, -60 -20, -128 -46, "
                                    + "-142 -118, -84 -178"
                            ),
                            k,
                            10,
                            (q, b) =>
                            {
                                // Ribs bulge outwards because the control point lies at 1.5 times
                                // the start: the left one runs from -70 by way of -105 to -56. The
                                // middle one stays straight, as 0 times anything is 0.
                                foreach (float v in new[] { -70f, 0f, 70f })
                                    Ink(q, D($"M{v} -176 Q{v * 1.5f} -100 {v * .8f} -22"), Tone(k, -.2f), 5, .4f);
                            }
                        );
                        Cut(c, Star(0, -142, 38, 5, .38f, -80, 5), Colour.Leaf, 5);
                        break;
                    case 1:
                        Cut(
                            c,
                            D(
                                "M-132 -26 V-120 C-168 -140 -150 -190 -90 -186 H90 C150 -190 168 -140 132 -120 V-26 Q0 -14 -132 -26Z"
                            ),
                            k,
                            10,
                            Dots(Tone(k, .3f), 5, 34, .5f)
                        );
                        // The crumb repeats the crust's outline about 20 pixels further in (112
                        // against 132 at the foot), which leaves an even rim of crust.
                        Cut(
                            c,
                            D("M-112 -40 V-128 C-138 -146 -120 -168 -84 -166 H84 C120 -168 138 -146 112 -128 V-40Z"),
                            Tone(k, .42f),
                            4,
                            Flecks(k, 40, 6)
                        );
                        break;
                    case 2:
                        Cut(
                            c,
                            Blob(0, -176, 92, -160, 136, -96, 108, -34, 0, -18, -108, -34, -136, -96, -92, -160),
                            k,
                            10,
                            Dots(Colour.Cream, 9, 46, .8f)
                        );
                        Cut(c, Strip(D("M-90 -160 Q0 -140 90 -160"), 18), Tone(k, .3f), 4);
                        break;
                    case 3:
                        Cut(
                            c,
                            Poly(14, -146, -150, 146, -180, 140, -24, -140, -24),
                            k,
                            10,
                            (q, b) =>
                            {
                                // Middle x, middle y and radius of a hole. They keep below the
                                // slanting top edge: the hole at x = 60 rises to about -154, where
                                // the edge is at about -171.
                                foreach (
                                    var (a, e, r) in new[]
                                    {
                                        (-96f, -118f, 15f),
                                        (-30f, -60f, 20f),
                                        (60f, -140f, 16f),
                                        (112f, -76f, 15f),
                                        (20f, -112f, 10f),
                                        (-110f, -54f, 10f),
                                    }
                                )
                                    Fill(q, Oval(a, e, r, r * .9f), Tone(k, -.22f), .8f);
                            }
                        );
                        break;
                    case 4:
                        Cut(c, Box(-138, -160, 276, 134, 14), Colour.Cream, 10);
                        // Each V starts where the last one ended (-140 to -100, then -100 to -60),
                        // so seven of them join into one zigzag from -140 to 140. The hoops come
                        // afterwards because they cover its upper and lower points.
                        for (int i = -3; i <= 3; i++)
                            Ink(c, Line(i * 40 - 20, -150, i * 40, -36, i * 40 + 20, -150), k, 7);
                        foreach (float v in new[] { -172f, -44f })
                            Cut(c, Box(-146, v, 292, 28, 10), k, 5, Dots(Colour.Marigold, 4, 26, .9f));
                        break;
                    case 5:
                        Cut(
                            c,
                            D("M-130 -24 V-96 Q-130 -180 -62 -178 H62 Q130 -180 130 -96 V-24 Q0 -12 -130 -24Z"),
                            k,
                            10,
                            Stripes(Tone(k, .3f), 6, 30, 0, .6f)
                        );
                        // An arm starts at x = 120, within the body's half width of 130, so that
                        // it looks grown on. The flower comes last and sits over the tip.
                        foreach (int u in new[] { -1, 1 })
                        {
                            Cut(
                                c,
                                Strip(D($"M{u * 120} -90 H{u * 164} V-150"), 34),
                                Tone(k, .08f),
                                6,
                                Stripes(Tone(k, .3f), 4, 15, 0, .5f)
                            );
                            Cut(c, Scallop(u * 164, -170, 21, 6, .2f), Colour.Rose, 4);
                        }
                        break;
                    // Only kind 6, the boot, gets here, since other numbers have already failed at
                    // the colours.
                    default:
                        Cut(
                            c,
                            D("M-126 -24 V-150 Q-126 -176 -100 -176 H100 Q126 -176 126 -150 V-24 Q0 -12 -126 -24Z"),
                            k,
                            10,
                            Stripes(Tone(k, .14f), 5, 26, 45, .4f)
                        );
                        Cut(c, Box(-136, -190, 272, 34, 16), Colour.Cream, 6, Dots(Colour.Sand, 6, 20, .7f));
                        // Three crosses, 30 apart and 18 high: they start at -138, -108 and -78.
                        // The second strip of a pair lies over the first.
                        for (int i = 0; i < 3; i++)
                        {
                            Cut(c, Strip(Line(-30, -138 + i * 30, 30, -120 + i * 30), 9), Colour.Marigold, 2);
                            Cut(c, Strip(Line(30, -138 + i * 30, -30, -120 + i * 30), 9), Colour.Marigold, 2);
                        }
                        break;
                }
                // lamps, bumper, plate
                foreach (int u in new[] { -1, 1 })
                {
                    // Lamps, bumper and plate are shared by the seven kinds and go on after the
                    // body, so a new body shape needs paper behind them, at about y = -100 to -18.
                    if (back)
                        Cut(c, Box(u * 96 - 21, -84, 42, 28, 10), "#B5362E", 4, Stripes(Colour.Rose, 4, 12, 0, .5f));
                    else
                    {
                        Cut(c, Oval(u * 92, -78, 27), Colour.Cream, 5);
                        Cut(c, Oval(u * 92, -78, 17), "#FFE08A", 2);
                    }
                }
                Cut(c, Box(-148, -42, 296, 24, 12), "#CFC4D3", 6);
                // Exhaust pipes, for the view from behind only. Their centres lie on the bumper's
                // lower edge at -18.
                if (back)
                    foreach (float u in new[] { -72f, 72f })
                        Cut(c, Oval(u, -18, 12), "#8F86A8", 4);
                Cut(c, Box(-44, -62, 88, 44, 8), Colour.Cream, 4);
                // Kinds count from 0 but plates from 1, so the tomato bears 1 and the boot 7.
                Word(c, (kind + 1).ToString(), 0, -28, 42, Colour.Ink, lift: 1);
            }
        );

    /// <summary>
    /// Builds the lantern's outline from 38 points, 19 down the right side and 19 up the left, as x
    /// and y in turn. It is centred on (0, 0) and reaches from y = -67 to 67.
    /// </summary>
    static SKPath LanternShape()
    {
        var a = new List<float>();
        for (int s = 1; s >= -1; s -= 2)
        for (int i = 0; i <= 18; i++)
        {
            // The left side counts backwards, from 18 to 0. Otherwise the outline would jump from
            // the bottom right to the top left and cross itself.
            int k = s > 0 ? i : 18 - i;
            float v = 2f * k / 18 - 1;
            // Half the width at height v, which runs from -1 to 1. The .93 keeps the ends from
            // closing to a point: there it is about 31 - 1.4 = 29.6, against 79 + 2.2 = 81.2 in
            // the middle. Odd points stand out and even ones draw in, which crinkles the edge like
            // folded paper.
            float q = 79 * MathF.Pow(1 - MathF.Pow(MathF.Abs(v) * .93f, 2.3f), .5f) + (k % 2 == 1 ? 2.2f : -1.4f);
            a.Add(s * q);
            a.Add(v * 67);
        }
        return Blob(a.ToArray());
    }

    /// <summary>
    /// Gives back a print that draws eight folds across the bounds it is handed, so it fits a shape
    /// of another size too.
    /// </summary>
    static Print LanternFolds(string col) =>
        (c, b) =>
        {
            for (int i = 1; i < 9; i++)
            {
                // Runs from about -.78 to .78, as i = 0 and i = 9 would fall on the very edge. The
                // bend, 22 * v + 10, is about -7 at the top and 27 at the bottom, so the upper
                // folds arch slightly and the lower ones sag, as on something round.
                float v = i / 4.5f - 1;
                float y = b.MidY + v * b.Height / 2;
                Ink(c, D($"M{b.Left} {y} Q{b.MidX} {y + 22 * v + 10} {b.Right} {y}"), Tone(col, -.42f), 2.2f, .5f);
                // The same curve 3 pixels lower in a light tone, so that the pair looks like a
                // crease.
                Ink(
                    c,
                    D($"M{b.Left} {y + 3} Q{b.MidX} {y + 13 + 22 * v} {b.Right} {y + 3}"),
                    Tone(col, .6f),
                    2.4f,
                    .5f
                );
            }
        };

    /// <summary>A sheep; jump lifts it over the road. 230 × 170.</summary>
    public static void Sheep(SKCanvas c, float x, float y, float s, Pose p, float jump = 0, bool flip = false) =>
        At(
            c,
            x,
            y,
            s,
            0,
            flip,
            () =>
            {
                // The shadow is drawn before the lift and stays on the road. Its last figure falls
                // as the sheep rises, from .42 at rest to .22 at a jump of 100.
                Ground(c, 0, 0, 150, .42f - jump * .002f);
                c.Translate(0, -jump);
                // In the air the feet spread by half their distance from the middle: -40 goes to
                // -60 and 46 to 69. At a jump of 0 the legs are upright.
                foreach (float k in new[] { -40f, -14f, 22f, 46f })
                    Cut(c, Strip(Line(k, -34, k + (jump > 0 ? k * .5f : 0), 0), 13), Colour.Ink, 3);
                Cut(c, Leafy(6, -76, 84, 62, 11, 4), Colour.Cream, 7, Dots(Colour.Sand, 6, 24, .7f));
                // Ears go on before the head, which covers their inner ends.
                foreach (int k in new[] { -1, 1 })
                    Cut(c, Move(Oval(0, 0, 24, 12), -60 + k * 40, -104, 1, k * 24), Tone(Colour.Ink, .25f), 3);
                Cut(
                    c,
                    Blob(-60, -136, -28, -122, -24, -84, -42, -58, -60, -54, -78, -58, -96, -84, -92, -122),
                    Tone(Colour.Ink, .2f),
                    5
                );
                Cut(c, Leafy(-60, -134, 34, 20, 7, 8), Colour.Cream, 4);
                foreach (int k in new[] { -1, 1 })
                {
                    Fill(c, Oval(-60 + k * 16, -98, 9, 10), Colour.Cream);
                    // Lx is the one thing taken from the pose, the mouth being a fixed smile. The
                    // pupil has 4 pixels of room in the white, so an Lx between -1 and 1 keeps it
                    // inside.
                    Fill(c, Oval(-60 + k * 16 + p.Lx * 3, -97, 5, 6), Colour.Ink);
                }
                Faces.Lips(c, -60, -74, 8, "smile");
                Faces.Blush(c, -86, -80, 8);
                Faces.Blush(c, -34, -80, 8);
            }
        );

    /// <summary>Certificate with the place; the winner's picture is drawn by `who` round (0, 0).</summary>
    public static void Certificate(
        SKCanvas c,
        int place,
        float x,
        float y,
        float s,
        Action? who = null,
        float rot = 0
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                // Places count from 1, and a 0 would throw here. From the fourth on they share
                // Teal: place 6 becomes 4, then index 3. The number printed below is still the
                // real one.
                string k = new[] { Colour.Marigold, "#C9BFD0", Colour.Kraft, Colour.Teal }[Math.Min(place, 4) - 1];
                // The ribbon's two tails go first, so that the plate hides their upper ends.
                foreach (int u in new[] { -1, 1 })
                    Cut(
                        c,
                        Poly(4, u * 20, 170, u * 90, 150, u * 110, 330, u * 64, 300, u * 36, 338),
                        u < 0 ? Colour.Coral : Tone(Colour.Coral, -.14f),
                        7
                    );
                Cut(c, SoundCardParts.ScallopedPlate(0, 0, 420, 440), k, 13, Dots(Tone(k, .3f), 5, 30, .6f));
                Cut(c, Box(-178, -188, 356, 376, 26), Colour.Cream, 4);
                // Without `who` the paper stays blank. The rosette is laid after the picture and
                // covers it where the two meet.
                At(c, 0, 20, 1.25f, () => who?.Invoke());
                Cut(c, Scallop(0, 176, 84, 16, .04f), Colour.Coral, 9);
                Cut(c, Oval(0, 176, 66), Colour.Cream, 3);
                Word(c, place.ToString(), 0, 214, 110, Colour.Coral);
            }
        );
}
