/*
 * Draws the wood and water of the dam game onto one sheet, and works out where the logs of a word
 * lie. The static fields register the sprites: logs, gaps and rims for each joint and letter
 * count, the rest one by one. Log, Gap, Rim and Litter look them up, while WidthOf and PlacesOf
 * give widths and middles in units. Letter counts are clamped alike everywhere, and Shape serves
 * logs, gaps and rims, so what is drawn fits what is placed.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Animals.Beavers;

/// <summary>Where a log belongs in its word, which its ends show: tongues on the right, sockets on the left.</summary>
enum Joint
{
    /// <summary>
    /// Rounded on its left, where it has no socket; it has only the tongue.
    /// </summary>
    First,
    Middle,
    /// <summary>
    /// Rounded on its right, with a socket and no tongue.
    /// </summary>
    Last,
}

/// <summary>Logs, the gaps that they fit, and the walls in which these are.</summary>
static class Timber
{
    /// <summary>From the middle of one course to that of the next.</summary>
    public const float CourseHeight = 175 / Screen.PixelsPerUnit;

    /// <summary>Of the capitals on logs and gaps, which are three quarters as high.</summary>
    public const float LetterSize = 0.84f;

    /// <summary>Of the letters on a log, which has a knot on its left.</summary>
    public const float LetterX = 0.04f;

    /// <summary>
    /// Longer pieces are treated as this long in width and look alike: 7 letters get the log for 5,
    /// which is 420 wide before Scale.
    /// </summary>
    const int MostLetters = 5;
    /// <summary>
    /// Enlarges logs, gaps, rims and litter, whose drawing numbers are all before it. WidthOf and
    /// PlacesOf have to multiply by it too, or logs would be placed closer than they are wide.
    /// </summary>
    const float Scale = 1.2f;
    const float Height = 118;
    /// <summary>
    /// Before Scale, like Height. A tongue reaches about 26 beyond its log, so it crosses these 18
    /// and enters the socket of the next.
    /// </summary>
    const float Between = 18;
    const string Bark = "#A8734C";
    const string DarkWood = "#4A3034";

    /// <summary>
    /// Stands before the sprites because static fields are filled from top to bottom, and each Add
    /// below needs it; moved under them, it would still be null.
    /// </summary>
    public static readonly Sheet Sheet = new("beaver timber");

    static readonly Dictionary<(Joint, int), Sprite> logs = AddEach("log", DrawLog, lift: 9);
    static readonly Dictionary<(Joint, int), Sprite> gaps = AddEach("gap", DrawGap);
    static readonly Dictionary<(Joint, int), Sprite> rims = AddEach("rim", DrawRim);

    static readonly Sprite[] litters =
    [
        .. Enumerable
            .Range(1, MostLetters)
            .Select(letters => Sheet.Add($"litter {letters}", c => DrawLitter(c, letters), lift: 4)),
    ];

    /// <summary>A course of each of the six dams.</summary>
    public static readonly IReadOnlyList<Sprite> Courses =
    [
        .. new[] { "logs", "log ends", "lodge", "stones", "palisade", "bricks" }.Select(kind =>
            Sheet.Add(kind, c => DrawCourse(c, kind), area: new(-1020, -150, 1020, 110))
        ),
    ];

    public static readonly Sprite Fall = Sheet.Add("fall", DrawFall, area: new(-90, 0, 90, 840));
    public static readonly Sprite Foam = Sheet.Add("foam", DrawFoam, lift: 4);
    public static readonly Sprite Wake = Sheet.Add("wake", DrawWake);
    public static readonly Sprite Sign = Sheet.Add("sign", DrawSign, lift: 7);
    public static readonly Sprite Peg = Sheet.Add("peg", DrawPeg, lift: 4);
    public static readonly Sprite Stink = Sheet.Add("stink", DrawStink, lift: 8);

    /// <summary>The fall repeats itself after so much.</summary>
    public const float FallPeriod = 120 / Screen.PixelsPerUnit;

    public static Sprite Log(Joint joint, int letters) => logs[Key(joint, letters)];

    /// <summary>Fallen leaves that hide its letters.</summary>
    public static Sprite Litter(int letters) => litters[Math.Clamp(letters, 1, MostLetters) - 1];

    public static Sprite Gap(Joint joint, int letters) => gaps[Key(joint, letters)];

    /// <summary>Around the gap that is to be filled now.</summary>
    public static Sprite Rim(Joint joint, int letters) => rims[Key(joint, letters)];

    /// <summary>
    /// Counts the body of the log without its tongue, which sticks out on the right.
    /// </summary>
    public static float WidthOf(int letters) => Scale * Width(letters) / Screen.PixelsPerUnit;

    /// <summary>The logs of a word that is centred on 0, with their middles.</summary>
    public static IEnumerable<(Item Piece, Joint Joint, float X)> PlacesOf(IReadOnlyList<Item> pieces)
    {
        const float between = Scale * Between / Screen.PixelsPerUnit;
        // Pieces of 2 and 3 letters are 280.8 and 355.2 pixels wide with 21.6 between, 657.6 in
        // all. So left starts at -328.8, and the middles come at -188.4 and 151.2. With no pieces
        // the loop yields nothing.
        var left = -(pieces.Sum(piece => WidthOf(piece.Text.Length)) + between * (pieces.Count - 1)) / 2;
        foreach (var (number, piece) in pieces.Index())
        {
            var width = WidthOf(piece.Text.Length);
            // First is asked before Last, so a word of one piece gets First.
            var joint =
                number == 0 ? Joint.First
                : number == pieces.Count - 1 ? Joint.Last
                : Joint.Middle;
            yield return (piece, joint, left + width / 2);
            left += width + between;
        }
    }

    /// <summary>
    /// Clamped just as in Width, so that a sprite and the width reckoned for it belong to the same
    /// count, and no count misses the dictionary.
    /// </summary>
    static (Joint, int) Key(Joint joint, int letters) => (joint, Math.Clamp(letters, 1, MostLetters));

    static float Width(int letters) => 110 + 62 * Math.Clamp(letters, 1, MostLetters);

    static Dictionary<(Joint, int), Sprite> AddEach(string name, Action<SKCanvas, Joint, int> draw, float lift = 0)
    {
        Dictionary<(Joint, int), Sprite> all = [];
        foreach (var joint in Enum.GetValues<Joint>())
            for (var letters = 1; letters <= MostLetters; letters++)
            {
                // A for loop has one variable for all its rounds. Scaled would see its last value,
                // 6, if it ran after the loop, so each round keeps its own copy.
                var count = letters;
                all[(joint, letters)] = Sheet.Add($"{name} {joint} {letters}", Scaled, lift);

                void Scaled(SKCanvas c)
                {
                    c.Scale(Scale);
                    draw(c, joint, count);
                }
            }
        return all;
    }

    /// <summary>
    /// The outline around 0. Both ends start out rounded alike; a squarer half is joined on where
    /// another log follows, then the tongue, and last the socket is cut out, so that nothing fills
    /// it again. At a height of 118 the tongue has a radius of about 20 and the socket about 22,
    /// which leaves some play.
    /// </summary>
    static SKPath Shape(Joint joint, int letters, float height)
    {
        var width = Width(letters);
        var shape = Box(-width / 2, -height / 2, width, height, height * (joint == Joint.Middle ? .12f : .36f));
        if (joint == Joint.First)
            shape = Join(shape, Box(0, -height / 2, width / 2, height, height * .12f));
        if (joint == Joint.Last)
            shape = Join(shape, Box(-width / 2, -height / 2, width / 2, height, height * .12f));
        if (joint != Joint.Last)
            shape = Join(shape, Oval(width / 2 + 6, 0, height * .17f));
        return joint == Joint.First ? shape : Minus(shape, Oval(-width / 2 + 5, 0, height * .19f));
    }

    static void DrawLog(SKCanvas c, Joint joint, int letters)
    {
        var width = Width(letters);
        c.Cut(
            Shape(joint, letters, Height),
            Bark,
            0,
            Both(Wood("#6B4638", 13, .55f), Stripes(Tone(Bark, .2f), 3, 31, 90, .35f))
        );
        if (joint == Joint.First)
        {
            c.Cut(Oval(-width / 2 + 21, 0, 17, 42), Colour.Sand, 3);
            c.Ink(Oval(-width / 2 + 21, 0, 9, 25), Colour.Kraft, 3);
        }
        if (joint == Joint.Last)
            c.Cut(
                Blob(width / 2 - 26, -48, width / 2 - 4, -72, width / 2 + 8, -50, width / 2 - 10, -40),
                Colour.Leaf,
                4
            );
        // The paper for the letters. It keeps 42 free on the left and 34 on the right, so its
        // middle lies 4 to the right of the log's.
        c.Cut(Box(-width / 2 + 42, -46, width - 76, 92, 20), Colour.Cream, 3);
    }

    static void DrawLitter(SKCanvas c, int letters)
    {
        c.Scale(Scale);
        var colours = new[] { "#D98E3F", "#BF5A3C", "#E3AC4E", "#C9683F" };
        // One letter gets 8 leaves within 40 of the middle, five letters get 20 within 164.
        var (count, reach) = (5 + 3 * letters, Width(letters) / 2 - 46);
        for (var leaf = 0; leaf < count; leaf++)
        {
            var x = float.Lerp(-reach, reach, (leaf + .5f) / count);
            var y = leaf % 3 * 27 - 27;
            var shape = D("M-44 4 Q-20 -34 12 -24 Q40 -18 50 4 Q30 28 2 24 Q-24 30 -44 4Z");
            c.Cut(Move(shape, x, y, .92f, 67 * leaf), colours[leaf % colours.Length], 3);
            c.Ink(Move(Line(-38, 4, 44, 4), x, y, .92f, 67 * leaf), Tone(colours[leaf % colours.Length], -.3f), 3, .6f);
        }
    }

    static void DrawGap(SKCanvas c, Joint joint, int letters)
    {
        // Six higher than the log, so 3 stay open above and below it. The hole lasts until the
        // method ends, which keeps the ripples inside; their box, 500 by 140, covers even the
        // widest gap with its tongue.
        using var _ = c.InHole(Shape(joint, letters, Height + 6), "#3F6E70", 12);
        Prints.Ripples(Colour.Egg, 44, .35f)(c, Box(-250, -70, 500, 140, 0).Bounds);
    }

    static void DrawRim(SKCanvas c, Joint joint, int letters) =>
        c.Cut(Strip(Shape(joint, letters, Height + 6), 18), Colour.Marigold, 5, Dots(Colour.Cream, 4, 18, .8f));

    static void DrawCourse(SKCanvas c, string kind)
    {
        // The last line takes bricks, and would take an unknown kind too, while DrawCrest would
        // give that one trunks.
        var (paper, print) = kind switch
        {
            "logs" => ("#8E5E43", Both(Wood("#5C3C33", 15, .55f), Stripes("#A8734C", 3, 60, 90, .3f))),
            "log ends" => ("#7A4F3A", Wood(DarkWood, 15, .5f)),
            "lodge" => ("#8A604B", Both(Stripes("#C99B7E", 6, 26, 50, .6f), Stripes("#5C3C33", 6, 26, -50, .5f))),
            "stones" => ("#857A9C", Flecks(Colour.Cream, 90, 4)),
            "palisade" => ("#A8744A", Wood(Colour.Bark, 12, .5f, true)),
            _ => ("#A9574A", Prints.Bricks("#CC7763", 44, 24, .7f)),
        };
        c.Cut(Box(-1010, -100, 2020, 200, 8), paper, 10, print);
        DrawCrest(c, kind, paper);
        // Comes after the crest, so that this darker front hides the lower parts of what stands
        // there.
        c.Cut(Box(-1010, -74, 2020, 150, 8), Tone(paper, -.3f), 5, Wood(DarkWood, 14, .4f));
    }

    // What lies along its top, and looks out over it.
    static void DrawCrest(SKCanvas c, string kind, string paper)
    {
        // There are 29 places, 71 apart, from -994 to 994, just within the 1010 of the course.
        for (var i = 0; i <= 28; i++)
        {
            var x = 71f * (i - 14);
            var odd = i % 2;
            switch (kind)
            {
                case "log ends":
                    c.Cut(Oval(x, -99 - 5 * odd, 37), Bark, 6);
                    c.Cut(Oval(x, -99 - 5 * odd, 26), Colour.Sand, 2);
                    c.Ink(Oval(x, -99 - 5 * odd, 13), Colour.Kraft, 3);
                    break;
                case "lodge":
                    c.Cut(Strip(Line(x - 52, -88 - 8 * odd, x + 52, -108 + 14 * odd), 17), Tone(paper, .12f * odd), 4);
                    break;
                case "stones":
                    c.Cut(
                        Blob(x - 42, -92, x - 24, -126 - 8 * odd, x + 22, -124, x + 42, -94, x + 20, -72, x - 22, -72),
                        Tone(paper, .14f * odd),
                        5,
                        Flecks(Colour.Cream, 6, 4)
                    );
                    break;
                case "palisade":
                    c.Cut(
                        Poly(5, x - 33, 90, x - 33, -104, x, -140 + 12 * odd, x + 33, -104, x + 33, 90),
                        Tone(paper, -.14f * odd),
                        5,
                        Wood(Colour.Bark, 11, .45f, true)
                    );
                    break;
                case "bricks":
                    c.Cut(Box(x - 33, -124, 66, 36, 5), Tone("#CC7763", -.12f * odd), 4);
                    break;
                default:
                    // A trunk is 524 long, so only each seventh place gets one: five of them, 497
                    // apart, overlapping by 27.
                    if (i % 7 == 0)
                        DrawTrunk(c, x, i);
                    break;
            }
        }
    }

    static void DrawTrunk(SKCanvas c, float x, int number)
    {
        using var _ = c.At(x, -104, rot: number % 2 == 0 ? .6f : -.5f);
        c.Cut(Box(-262, -30, 524, 60, 28), "#94644A", 7, Wood("#5C3C33", 13, .5f));
        c.Cut(Oval(-244, 0, 14, 25), Colour.Sand, 3);
        c.Ink(Oval(-244, 0, 7, 14), Colour.Kraft, 3);
    }

    static void DrawFall(SKCanvas c) =>
        c.Cut(
            Box(-76, -60, 152, 1100, 6),
            "#A9D3C6",
            5,
            (canvas, _) =>
            {
                // Starts a period early for the streak that crosses the upper edge: at x 46 it
                // runs from -36 to 10, just as the one at the lower edge runs from 804 to 850. The
                // step has to stay equal to FallPeriod.
                for (var y = -120; y < 960; y += 120)
                    foreach (var (x, from) in new[] { (-52f, 10), (-22f, 66), (12f, 24), (46f, 84) })
                        canvas.Ink(Line(x, y + from, x, y + from + 46), Colour.Cream, 9, .8f);
            },
            wob: 0,
            grainy: .3f
        );

    static void DrawFoam(SKCanvas c)
    {
        foreach (
            var (x, y, size) in new[]
            {
                (-74f, 4f, 24f),
                (-40f, -8f, 32f),
                (0f, -2f, 38f),
                (42f, -10f, 31f),
                (78f, 4f, 23f),
            }
        )
            c.Cut(Oval(x, y, size, size * .7f), x == 0 ? Colour.Cream : Tone(Colour.Egg, .55f), 3);
    }

    static void DrawWake(SKCanvas c)
    {
        for (var wave = 0; wave < 2; wave++)
        {
            // Four arcs of reach make a wave, so the first spans 130 to either side and the second
            // 156. Keep these whole: a fraction would be written with the decimal sign of the
            // current culture, which may be a comma.
            var (reach, dip) = (65 + 13 * wave, 34 + 7 * wave);
            c.Ink(
                D(
                    $"M{-2 * reach} {wave * 16} q{dip} 16 {reach} 0 q{dip} -16 {reach} 0 q{dip} 16 {reach} 0 q{dip} -16 {reach} 0"
                ),
                "#B5DCCB",
                7 - 2 * wave,
                .95f - .4f * wave
            );
        }
    }

    // It stands on the wall, and shows what a word means.
    static void DrawSign(SKCanvas c)
    {
        c.Cut(Box(-9, -70, 18, 90, 5), Colour.Bark, 4, Wood(DarkWood, 7, .4f, true));
        c.Cut(Scallop(0, -150, 104, 16, .04f), Colour.Cream, 6);
        c.Cut(Oval(0, -150, 90), "#F7DDA0", 2);
    }

    static void DrawPeg(SKCanvas c)
    {
        // The sign of side mirrors the two bars; the band comes last and binds both.
        foreach (var side in (int[])[-1, 1])
            c.Cut(
                Move(Box(-7, -34, 14, 62, 6), side * 9, 0, 1, side * 7),
                Colour.Coral,
                3,
                Wood(Colour.Plum, 5, .3f, true)
            );
        c.Cut(Strip(Line(-18, -6, 18, -6), 7), Colour.Marigold, 2);
    }

    static void DrawStink(SKCanvas c)
    {
        c.Cut(Leafy(0, 0, 92, 66, 9, 4, .2f), "#A9B86A", 6);
        c.Cut(Leafy(-12, -8, 62, 42, 8, 2, .2f), "#C4CE86", 3);
        c.Ink(D("M-34 2 q14 -26 34 -8 q16 16 -4 20 q-14 0 -8 -12"), "#7E8E4A", 6, .8f);
    }
}
