/*
 * Draws an open storybook with a face, hands and feet, the pages, cards and paper slips that
 * belong to it, and two puppets of its owner. Most drawings are sprites on one sheet; the puppets
 * use a second, and Needs lists both. Gaps, Fillings, Slips and Cloths are each built from the
 * same array of widths, so the number from FittingWidth picks matching pieces from all four. Among
 * the movements of Shut, ahh ends with the arms at 96 and swallow begins there, so swallow is
 * meant to follow it.
 */
using Corvanta.Look.Widgets;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using static Corvanta.Look.Paper.Prints;

namespace Corvanta.Games.Words.MyReved;

/// <summary>Miss Reved, shut and open, and all that lies on her pages. Drawings count pixels.</summary>
static class BookParts
{
    public const float PageWidth = 640;
    public const float PageHeight = 580;

    const string Cover = "#7B4B83";
    const string Paper = Colour.Cream;

    static readonly string dark = Tone(Cover, -.28f);
    /// <summary>
    /// In pixels, and ascending: FittingWidth takes the first that is wide enough, so another order
    /// would give needlessly wide pieces. It must stand above the lists made from it.
    /// </summary>
    static readonly float[] widths = [150, 210, 280, 360, 450];

    public static readonly Sheet Sheet = new("reved-book");

    /// <summary>They lie on the book, with their place at the middle of the binding.</summary>
    public static readonly Sprite LeftPage = Sheet.Add("left page", c => DrawPage(c, -1));
    public static readonly Sprite RightPage = Sheet.Add("right page", c => DrawPage(c, 1));

    /// <summary>Open, with her hands at the rims and her feet below. Its place is the middle of the binding.</summary>
    public static readonly Sprite Book = Sheet.Add("book", DrawBook, lift: 12);
    public static readonly Sprite Corner = Sheet.Add("corner", DrawCorner, lift: 7);

    /// <summary>Behind a picture.</summary>
    public static readonly IReadOnlyList<Sprite> Grounds =
    [
        Panel("meadow", "#A8D4E6", c => c.Cut(D("M-300 60 Q0 10 300 60 V180 H-300Z"), Colour.Leaf, 2)),
        Panel("sun", "#F7D79A", c => Rays(0, 20, Colour.Cream, 14, .35f)(c, new SKRect(-300, -180, 300, 180))),
        Panel("room", "#F3C9A6", c => c.Cut(Box(-300, 90, 600, 120, 0), "#B9795F", 2)),
        Panel("water", "#8CC9C4", c => Ripples(Colour.Cream, 70, .7f)(c, new SKRect(-300, -180, 300, 180))),
        Panel("evening", "#B9A0D3", c => Dots(Colour.Cream, 5, 60, .7f)(c, new SKRect(-300, -180, 300, 180))),
        Panel("garden", "#CBE0A4", c => Leaves(Colour.Leaf, 54, .6f)(c, new SKRect(-300, -180, 300, 180))),
    ];

    /// <summary>Where a word belongs, from narrow to wide; and the paper on which one is written.</summary>
    public static readonly IReadOnlyList<Sprite> Gaps =
    [
        .. widths.Select(width => Gap(Box(-width / 2, -50, width, 100, 16))),
    ];
    /// <summary>
    /// For width 150 a filling reaches from -69 to 69 at its upper edge, which leaves a rim of the
    /// gap's -75 to 75 in sight.
    /// </summary>
    public static readonly IReadOnlyList<Sprite> Fillings = [.. widths.Select(Filling)];
    public static readonly IReadOnlyList<Sprite> Slips = [.. widths.Select(Slip)];
    public static readonly IReadOnlyList<Sprite> Cloths = [.. widths.Select(Cloth)];

    /// <summary>
    /// Its name comes from its own width, like those of the word gaps, so it must not round to one
    /// of theirs.
    /// </summary>
    public static readonly Sprite PictureGap = Gap(Scallop(0, 0, 142, 18, .03f));
    public static readonly Sprite PictureCard = Sheet.Add("picture card", DrawPictureCard, lift: 9);

    /// <summary>A picture with its word below.</summary>
    public static readonly Sprite WordCard = Sheet.Add("word card", DrawWordCard, lift: 9);

    /// <summary>Whoever taps it hears the sentence.</summary>
    public static readonly Sprite Ear = Sheet.Add("ear", DrawEar, lift: 9);
    public static readonly Sprite Thread = Sheet.Add("thread", c => c.Thread(0, -1000, 0));

    /// <summary>Three children on sticks, each in three moods.</summary>
    public static readonly IReadOnlyList<(Sprite Wondering, Sprite Happy, Sprite Surprised)> Children =
    [
        .. new[] { 2, 4, 11 }.Select(who =>
            (
                Child(
                    who,
                    "wondering",
                    new Pose
                    {
                        Lx = .3f,
                        Ly = -.4f,
                        Mouth = "o",
                    }
                ),
                Child(who, "happy", new Pose { Eyes = "happy", Mouth = "open" }),
                Child(who, "surprised", new Pose { Eyes = "wide", Mouth = "open" })
            )
        ),
    ];

    /// <summary>
    /// Apart from Sheet and private, so other classes get at it through Needs. It has to be made
    /// before the two puppets that are built on it.
    /// </summary>
    static readonly Sheet puppets = Puppet.NewSheet("reved", zoom: 1.75f);
    /// <summary>
    /// Takes eyes and mouth out of the drawn face, because both puppets add them as parts of their
    /// own, which can change while the face stays. With an ordinary pose they would be there twice.
    /// </summary>
    static readonly Pose faceless = new() { Eyes = "none", Mouth = "none" };

    /// <summary>On her feet.</summary>
    public static readonly Puppet Shut = new Puppet("Miss Reved", puppets)
        .Ground(330)
        .WithPartsOf(Reved.Puppet, faceless)
        .Part("eyes", "face", (0, -4), 3, Faces.Pair(31, 15.5f), Faces.Eyes, lift: 0)
        .Part("mouth", "face", (0, 34), 3, Faces.Mouth(15), Faces.Mouths, lift: 0)
        .Knowing(
            """
            ahh 1s hold
              body.squash  0:1 .2:1.07!
              arms         .1:0 .35:96!
              fores        .1:0 .35:30!
              eyes         .1:wide
              mouth        .1:o
            swallow 1.1s rouse
              body.squash  .1:.86 .3:1.12^ .5:.94 .8:1
              arms         0:96 .4:20 1.1:0
              eyes         .1:shut .7:happy 1:open
              mouth        .1:sleep .5:smile
            bow 3.2s
              body.squash  .6:.84 1.6:.84 2.3:1!
              face.y       .6:34 1.6:34 2.3:0
              arms         .4:44 .7:52 1.8:52 2.5:0
              fores        .4:90 .7:112 1.8:112 2.5:0
              eyes         .4:shut 1.9:happy 3:open
              mouth        .3:smile
            """
        );

    /// <summary>Over her bow while she sleeps.</summary>
    public static readonly Sprite Nightcap = Sheet.Add(
        "nightcap",
        c => Reved.Puppet.DrawPart(c, "cap", new Pose { Costume = "nightcap" }),
        lift: 5
    );

    /// <summary>What looks over the open book, whose binding's middle is her place.</summary>
    public static readonly Puppet Head = new Puppet("Reved's head", puppets)
        .Part("root")
        .Part("head", "root", (0, -PageHeight / 2 - 20), 2, (c, _) => DrawHead(c), lift: 6)
        .Part("eyes", "head", (0, -32), 3, Faces.Pair(29, 14.6f), Faces.Eyes, lift: 0)
        .Part("mouth", "head", (0, 8), 3, Faces.Mouth(14), Faces.Mouths, lift: 0);

    /// <summary>
    /// Stands below both sheets, since an initialiser further up would put null in the list.
    /// </summary>
    public static readonly Asset[] Needs = [Sheet, puppets];

    /// <summary>The narrowest that a text fits.</summary>
    /// <param name="text">In units.</param>
    public static int FittingWidth(float text)
    {
        // Units become pixels, and 50 of each width is kept free, so the five hold texts up to
        // 100, 160, 230, 310 and 400. A text of 170 pixels gets number 2, the width 280. Beyond
        // 400 nothing is found and the widest is given, although the text is wider than its room.
        var fitting = Array.FindIndex(widths, width => width - 50 >= text * Screen.PixelsPerUnit);
        return fitting < 0 ? widths.Length - 1 : fitting;
    }

    /// <summary>
    /// Takes a number as FittingWidth gives it and answers in units, the whole width with its
    /// margin; a number outside 0 to 4 throws.
    /// </summary>
    public static float WidthOf(int number) => widths[number] / Screen.PixelsPerUnit;

    static void DrawBook(SKCanvas c)
    {
        const float bottom = PageHeight / 2;
        // Legs before cover: they begin at about y 311, and the cover reaches down to 320, so it
        // hides where they start.
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 92, bottom + 98, 1.1f))
            {
                c.Cut(Strip(D("M0 -70 V-14"), 19), Colour.Cream, 3, Stripes(Colour.Coral, 9, 19, 90, .9f));
                c.Cut(D("M-28 0 Q-30 -25 0 -26 Q30 -25 32 0Z"), Colour.Teal, 3);
            }
        c.Cut(
            Box(-PageWidth - 34, -bottom - 16, 2 * PageWidth + 68, PageHeight + 46, 20),
            Cover,
            10,
            Leaves(Tone(Cover, .25f), 52, .35f)
        );
        c.Cut(Box(-26, -bottom - 20, 52, PageHeight + 54, 10), dark, 4);
        // The largest sheet goes down first. Each following one is 7 narrower and 4 shorter, from
        // 21 and 12 down to 7 and 4, so a strip of every sheet stays visible at the outer and
        // lower edges. The darker tone of the odd ones sets them apart.
        for (var sheet = 3; sheet > 0; sheet--)
            foreach (var side in new[] { -1, 1 })
                c.Cut(Outline(side, sheet * 7, sheet * 4), sheet % 2 == 0 ? Paper : Tone(Paper, -.1f), 1.6f, null, .5f);
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * (PageWidth + 26), 40, side < 0 ? -1.25f : 1.25f))
            {
                c.Cut(
                    Join(
                        Oval(-6, 0, 20, 22),
                        Strip(D("M-8 -10 L-34 -14"), 14),
                        Strip(D("M-8 3 L-36 3"), 14),
                        Strip(D("M-8 15 L-32 19"), 13)
                    ),
                    Colour.Cream,
                    6
                );
                c.Cut(Strip(D("M14 -14 V14"), 12), Colour.Marigold, 3);
            }
    }

    static void DrawHead(SKCanvas c)
    {
        // The side mirrors the control points, and both halves of the bow meet at x 0. They come
        // before the face, which may cover their lower parts.
        foreach (var side in new[] { -1, 1 })
            c.Cut(
                D(
                    $"M0 -112 C{side * 12} -152 {side * 66} -158 {side * 68} -124 C{side * 68} -90 {side * 20} -90 0 -112Z"
                ),
                side < 0 ? Colour.Coral : Tone(Colour.Coral, -.12f),
                6,
                Dots(Colour.Cream, 4, 20)
            );
        using var _ = c.At(0, -28);
        Reved.Face(c, faceless, .94f);
    }

    static void DrawPage(SKCanvas c, int side)
    {
        using var page = Outline(side, 0, 0);
        c.Cut(page, Paper, 3, null, .5f);
        c.Save();
        // DrawPaint fills whatever the clip allows, so without it the shade would spill past the
        // paper; Restore takes the clip away again.
        c.ClipPath(page, SKClipOperation.Intersect, true);
        // Darkest at the binding and gone after 640 * .22 = 140.8 pixels, most of it within the
        // first 49. The side turns it round for the left page, and the clamp keeps the rest of the
        // paper clear.
        using var shade = SKShader.CreateLinearGradient(
            new(0, 0),
            new(side * PageWidth * .22f, 0),
            [Faint("#3B2148", .42f), Faint("#3B2148", .1f), Faint("#3B2148", 0)],
            [0, .35f, 1],
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { Shader = shade };
        c.DrawPaint(paint);
        c.Restore();
    }

    /// <summary>The outer edge swells a little.</summary>
    static SKPath Outline(int side, float wider, float higher)
    {
        // The side makes w negative for the left page, which mirrors the outline about the binding
        // at x 0. The extra sizes move only the outer and lower edges; the upper one stays at
        // -290, so stacked sheets line up there.
        var (w, t, b) = (side * (PageWidth + wider), -PageHeight / 2, PageHeight / 2 + higher);
        return D(
            $"M0 {t + 8} C{w * .1f} {t - 14} {w * .3f} {t - 4} {w} {t} L{w} {b} C{w * .3f} {b - 4} {w * .1f} {b - 14} 0 {b + 8}Z"
        );
    }

    // Folded up at the lower right, to be taken hold of.
    static void DrawCorner(SKCanvas c)
    {
        c.Cut(D("M-104 6 L6 -104 L10 10Z"), Colour.Kraft, 1);
        // Shares the slanting edge from -104 6 to 6 -104 with the piece below, as paper does where
        // it is folded.
        c.Cut(D("M-104 6 L6 -104 Q-70 -92 -84 -78 Q-96 -50 -104 6Z"), Tone(Paper, -.06f), 6);
    }

    static Sprite Panel(string name, string colour, Action<SKCanvas> draw) =>
        Sheet.Add(
            $"panel {name}",
            c =>
            {
                // Stays open until draw has finished, so that the scene is painted inside the
                // hole. The scenes reach 300 by 180 from the middle, the hole only 280 by 150, so
                // their own edges are not seen.
                using var _ = c.InHole(Box(-280, -150, 560, 300, 22), colour, 4);
                draw(c);
            }
        );

    /// <summary>
    /// The shape is made once and kept by the lambda for whenever the sprite is drawn, so nobody
    /// may dispose of it. Its rounded width is the sprite's name, and two gaps of one width would
    /// share it.
    /// </summary>
    static Sprite Gap(SKPath shape) =>
        Sheet.Add(
            $"gap {shape.Bounds.Width:0}",
            c =>
            {
                c.Hole(shape, "#E6CBA8", 6);
                c.Stitch(shape, Colour.Plum, 4, 11, 12, .55f);
            }
        );

    // What has been found lies there on a paper of its own.
    static Sprite Filling(float width) =>
        Sheet.Add(
            $"filling {width}",
            c =>
                c.Cut(
                    Poly(10, -width / 2 + 6, -46, width / 2 - 6, -44, width / 2 - 8, 46, -width / 2 + 8, 44),
                    Tone(Colour.Marigold, .55f),
                    3
                )
        );

    /// <summary>
    /// As wide as the gap of the same number and slightly taller, 52 against 50 from the middle,
    /// with corners 2 out of true.
    /// </summary>
    static Sprite Slip(float width) =>
        Sheet.Add(
            $"slip {width}",
            c => c.Cut(Poly(12, -width / 2, -52, width / 2, -50, width / 2 - 2, 52, -width / 2 + 2, 50), Paper, 0),
            lift: 8
        );

    // Washing: two pegs hold it.
    static Sprite Cloth(float width) =>
        Sheet.Add(
            $"cloth {width}",
            c =>
            {
                var half = width / 2;
                c.Cut(
                    D(
                        $"M{-half} -62 H{half} L{half - 6} 54 Q{width * .2f} 66 0 56 Q{-width * .25f} 46 {-half + 8} 58Z"
                    ),
                    Paper,
                    0
                );
                // The pegs' places are a share of the width: 51 from the middle on a cloth of 150,
                // 153 on one of 450. They reach from y -86 to -36, across the cloth's upper edge
                // at -62.
                foreach (var side in new[] { -1, 1 })
                    c.Cut(Box(side * width * .34f - 9, -86, 18, 50, 6), Colour.Coral, 3);
            },
            lift: 8
        );

    static void DrawPictureCard(SKCanvas c)
    {
        c.Cut(Box(-112, -112, 224, 224, 20), Paper, 0);
        c.Cut(Box(-98, -98, 196, 196, 14), Tone(Colour.Egg, .35f), 1.5f);
    }

    static void DrawWordCard(SKCanvas c)
    {
        c.Cut(Box(-118, -112, 236, 226, 18), Paper, 0);
        // The picture's field ends at y 34 and the card at 114, which leaves 80 for the word.
        c.Cut(Box(-104, -98, 208, 132, 12), Tone(Colour.Marigold, .4f), 1.5f);
    }

    static void DrawEar(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 74, 16, .04f), Colour.Cream, 0);
        c.Cut(Oval(0, 0, 58), Colour.Teal, 3);
        using var _ = c.At(0, 0, .8f);
        Signs.Speaker(c);
    }

    static Sprite Child(int who, string mood, Pose pose) =>
        Sheet.Add(
            $"child {who} {mood}",
            c =>
            {
                // The stick comes first and starts at y -20, so that the bust covers its upper
                // end.
                c.Cut(Box(-13, -20, 26, 320, 6), Colour.Kraft, 5, Wood(Colour.Bark, 6, .4f, true));
                Folk.Bust(c, 0, 0, 1.25f, who, pose);
            },
            lift: 6
        );
}
