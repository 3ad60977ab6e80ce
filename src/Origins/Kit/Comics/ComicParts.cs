/*
 * Draws the small things of the comics, each as a sprite on one shared sheet. The sprites are made
 * while the static fields are initialised, from the top down, by handing a name and a drawing to
 * Sheet.Add. PictureStory loads the sheet as a whole and puts the sprites into its pictures, by
 * PutThing, PutCompass, PutFlyingBox and Hang. But for the paper, a thing is drawn about 0, 0, the
 * point that a story then places. Within a drawing the order counts: what is cut later lies on
 * top.
 */
using Corvanta.Look.Cast;
using Corvanta.Look.Worlds;
using Corvanta.Look.Worlds.Travel;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Zadarid.LostCompass;

/// <summary>What is handed round in the comics.</summary>
public static class ComicParts
{
    /// <summary>
    /// Has to stay above the sprites: static fields are initialised in the order of the text, and
    /// each one below calls Add on it.
    /// </summary>
    public static readonly Sheet Sheet = new("comic things") { Zoom = 1.4f };

    /// <summary>The strip of paper on which the pictures are.</summary>
    public static readonly Sprite Paper = Sheet.Add("paper", DrawPaper, area: Sheet.WholeScreen);

    /// <summary>From a thing up out of the picture.</summary>
    public static readonly Sprite Thread = Sheet.Add("thread", c => c.Thread(0, -Screen.Height, 0));

    /// <summary>
    /// The needle is a sprite of its own, which PutCompass hangs on this one as a child, so that it
    /// can turn while the compass stays still.
    /// </summary>
    public static readonly Sprite Compass = Sheet.Add(
        "compass",
        c => HeadquartersPictures.Compass(c, 0, 0, 110, float.NaN),
        lift: 9
    );
    public static readonly Sprite Needle = Sheet.Add("needle", DrawNeedle, lift: 3);
    public static readonly Sprite Box = Sheet.Add("box", DrawBox, lift: 8);
    public static readonly Sprite Wing = Sheet.Add("wing", DrawWing, lift: 5);
    public static readonly Sprite Stick = Sheet.Add("stick", DrawStick, lift: 6);
    public static readonly Sprite Lodge = Sheet.Add("lodge", DrawLodge, lift: 9);
    public static readonly Sprite Bell = Sheet.Add("bell", DrawBell, lift: 6);
    public static readonly Sprite LilyPad = Sheet.Add("lily pad", c => AmazonWorld.LilyPad(c, 0, 0, 1), lift: 3);
    public static readonly Sprite Fish = Sheet.Add(
        "fish",
        c => Zoo.Fish(c, 0, 0, 1.4f, Colour.Marigold, Colour.Coral),
        lift: 6
    );
    public static readonly Sprite Letter = Sheet.Add("letter", DrawLetter, lift: 7);
    public static readonly Sprite Table = Sheet.Add("table", DrawTable, lift: 8);
    public static readonly Sprite Plate = Sheet.Add("plate", DrawPlate, lift: 4);
    public static readonly Sprite Wind = Sheet.Add("wind", DrawWind, lift: 5);
    public static readonly Sprite Eyes = Sheet.Add("eyes", DrawEyes);
    public static readonly Sprite Wave = Sheet.Add("wave", DrawWave, lift: 8);
    public static readonly Sprite Earth = Sheet.Add("earth", c => Globe.Ball(c, 0, 0, 130, 30, 15), lift: 9);

    /// <summary>They lie over the moon of <see cref="ComicPlaces.Night"/>.</summary>
    public static readonly Sprite MoonAwake = Sheet.Add("moon awake", c => DrawMoonFace(c, winks: false));
    public static readonly Sprite MoonWinks = Sheet.Add("moon winks", c => DrawMoonFace(c, winks: true));
    public static readonly Sprite Ears = Sheet.Add("ears", c => Zoo.Head(c, 0, 0, 1.5f, Zoo.Bunny), lift: 5);

    /// <summary>Pellix flies in it: one picture for each moment of a wing beat.</summary>
    public static readonly Sprite[] Flying =
    [
        .. Enumerable
            .Range(0, 6)
            .Select(beat =>
                Sheet.Add($"flying {beat}", c => MapPictures.FlyingBox(c, 0, 0, 2, MathF.Tau / 48 * beat), lift: 12)
            ),
    ];

    public static void DrawLodge(SKCanvas c)
    {
        c.Ground(0, 0, 560);
        for (var row = 0; row < 6; row++)
        for (var log = 0; log < 6 - row; log++)
        {
            // Centres each row on 0. Row 0 has six logs from -240 to 240, row 5 a single one at 0.
            // Logs are 124 long but only 96 apart, so neighbours overlap by 28.
            var x = (log - (5 - row) / 2f) * 96;
            var paper = (row + log) % 2 == 0 ? Colour.Bark : Colour.Kraft;
            c.Cut(Strip(Line(x - 62, -20 - row * 42, x + 62, -30 - row * 42), 42), paper, 5, Wood(Colour.Ink, 9, .3f));
        }
    }

    /// <summary>
    /// Laid out from the corner of the screen, not about 0, 0, and 20 larger on each side, so that
    /// no cut edge shows.
    /// </summary>
    static void DrawPaper(SKCanvas c) =>
        c.Cut(Craft.Box(-20, -20, Screen.Width + 40, Screen.Height + 40, 0), Colour.Cream, 0);

    static void DrawBox(SKCanvas c)
    {
        using var _ = c.At(0, 0, 2.4f);
        ReefIslandWorld.TravelBox(c, 0, 22, .72f);
    }

    static void DrawNeedle(SKCanvas c)
    {
        using var _ = c.At(0, 0, 1.25f);
        HeadquartersPictures.CompassNeedle(c);
    }

    static void DrawWing(SKCanvas c)
    {
        var papers = new[] { Colour.Marigold, Colour.Cream, Colour.Coral };
        // The feathers fan out at 24, -2 and -28 degrees about the same point. The coral one comes
        // last and lies on top, and the brad must follow them all to seem to pin them.
        foreach (var (i, paper) in papers.Index())
            using (c.At(0, 0, rot: 24 - i * 26))
                c.Cut(
                    Blob(0, -14, 80, -34, 190, -16, 80, 26, 0, 14),
                    paper,
                    5,
                    Stripes(Tone(paper, .2f), 4, 22, 70, .6f)
                );
        c.Brad(4, 0, 10);
    }

    /// <summary>
    /// The branch and its twig are joined before the cut, so they get one outline and one grain.
    /// The twig starts at 20, -4, inside the width of the branch, which leaves no gap.
    /// </summary>
    static void DrawStick(SKCanvas c) =>
        c.Cut(
            Join(Strip(D("M-110 10 Q0 -16 110 4"), 24), Strip(D("M20 -4 L58 -46"), 14)),
            Colour.Bark,
            6,
            Wood(Colour.Ink, 8, .3f)
        );

    static void DrawBell(SKCanvas c)
    {
        // The clapper goes first, so that the bell hides its upper part. It reaches down to 59 and
        // the middle of the rim to 45, so 14 of it shows.
        c.Cut(Oval(0, 44, 15), Colour.Bark, 4);
        c.Cut(
            D("M-50 36 Q-34 18 -32 -14 Q-30 -50 0 -52 Q30 -50 32 -14 Q34 18 50 36 Q0 54 -50 36Z"),
            Colour.Marigold,
            5
        );
        c.Cut(Oval(0, -56, 11), Tone(Colour.Marigold, -.2f), 2);
    }

    static void DrawLetter(SKCanvas c)
    {
        c.Cut(Craft.Box(-110, -76, 220, 152, 10), Colour.Cream, 7);
        c.Cut(Poly(6, -104, -72, 104, -72, 0, 18), Tone(Colour.Cream, -.07f), 4);
        // The seal covers the tip of the flap, which ends at 18, so it must be cut after it.
        c.Cut(Scallop(0, 14, 27, 8, .14f), Colour.Coral, 4);
    }

    /// <summary>
    /// The feet stand at y 0, so a story places the table by its floor. The legs start at -150,
    /// behind a board that reaches down to -144. The cloth lies from -196 to -112 and thus hangs 32
    /// below the board.
    /// </summary>
    static void DrawTable(SKCanvas c)
    {
        c.Ground(0, 0, 760);
        c.Cut(Strip(D("M-280 -150 L-310 0 M280 -150 L310 0"), 30), Colour.Bark, 6);
        c.Cut(Craft.Box(-380, -190, 760, 46, 20), Colour.Kraft, 9, Wood(Colour.Bark, 9, .4f));
        c.Cut(Craft.Box(-300, -196, 600, 84, 6), Colour.Cream, 4, Check(Colour.Coral, 30, .4f));
    }

    static void DrawPlate(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 74, 26), Colour.Egg, 4);
        c.Cut(Oval(0, -3, 50, 15), Tone(Colour.Egg, .5f), 2);
        c.Cut(Oval(0, -16, 30, 16), Colour.Marigold, 3);
    }

    static void DrawWind(SKCanvas c)
    {
        // The numbers are whole, so no decimal comma of some culture can get into the text of the
        // path.
        foreach (var (y, length) in new[] { (-70, 300), (0, 380), (70, 260) })
            c.Cut(
                Strip(
                    D(
                        $"M{-length} {y} H{length - 60} C{length + 40} {y} {length + 40} {y - 90} {length - 30} {y - 84} C{length - 70} {y - 78} {length - 66} {y - 36} {length - 30} {y - 40}"
                    ),
                    17
                ),
                Colour.Cream,
                6
            );
    }

    /// <summary>
    /// Its foot is at 420, far below the point by which it is placed. Both waters end there, and
    /// the foam comes last to cover the crest.
    /// </summary>
    static void DrawWave(SKCanvas c)
    {
        c.Cut(D("M-330 420 Q-300 -20 0 -150 Q190 -210 230 -60 Q150 -110 70 -40 Q170 120 330 420Z"), "#4FA3A8", 10);
        c.Cut(D("M-230 420 Q-200 60 10 -70 Q60 -90 110 -70 Q40 20 190 420Z"), "#8CCBC8", 5);
        foreach (var (x, y) in new[] { (190f, -110f), (120f, -170f), (30f, -180f) })
            c.Cut(Scallop(x, y, 44, 7, .16f), Colour.Cream, 5);
    }

    /// <summary>
    /// Laid out about the middle of the moon, which ComicPlaces.Night has at 1540, 260. Only the
    /// eye at 42 changes for a wink, so the two sprites can take each other's place.
    /// </summary>
    static void DrawMoonFace(SKCanvas c, bool winks)
    {
        Faces.Eye(c, -42, -6, 15, "open");
        Faces.Eye(c, 42, -6, 15, winks ? "shut" : "open");
        c.Ink(D("M-20 36 Q0 54 20 36"), Colour.Ink, 6);
        foreach (var side in (int[])[-1, 1])
            c.Fill(Oval(side * 68, 28, 16, 10), Colour.Rose, .6f);
    }

    static void DrawEyes(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Fill(Oval(side * 56, 0, 52, 40), Colour.Leaf, .5f, 16);
            c.Cut(Oval(side * 56, 0, 34, 26), Tone(Colour.Leaf, .5f), 1);
            c.Cut(Oval(side * 56, 0, 10, 22), Colour.Ink, 1);
        }
    }
}
