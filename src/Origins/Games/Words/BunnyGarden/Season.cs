/*
 * Builds the garden's background for four seasons and picks one by date. Of turns the month into
 * an index of the list, whose entries come from New: a sheet, a bed and a fence painted in that
 * season's papers, and particles copied from a shared base. Bed and fence are separate sprites, so
 * that something can stand between them. DrawFence ends by calling the season's own dressing,
 * which therefore lies in front of pickets and bushes. The initialisers run in order, so the fence
 * area and the base particles must be declared above the list.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Words.BunnyGarden;

/// <summary>The garden of a time of the year. Each has a sheet of its own, since nobody needs all four.</summary>
/// <param name="Bed">As large as the screen.</param>
/// <param name="Fence">Whoever looks over it stands behind.</param>
/// <param name="Air">What drifts through it.</param>
sealed record Season(Sheet Sheet, Sprite Bed, Sprite Fence, ParticleKind Air)
{
    const float FenceFoot = 396;
    const float FenceHeight = 140;
    const int Picket = 64;

    /// <summary>
    /// Pickets, snow and flowers must stay within y 130 to 440. The tallest are the sunflowers: at
    /// size 1 the head's middle is at 414 - 196 = 218, and its petals reach some 60 higher.
    /// </summary>
    static readonly SKRect fenceArea = new(0, 130, Screen.Width, 440);

    /// <summary>
    /// Seasons copy this with their own colours, and spring and autumn keep the leaf shapes. The
    /// burst is 0, so pieces come one by one at the given rate.
    /// </summary>
    static readonly ParticleKind drifting = ParticleKind.Leaves with
    {
        Burst = 0,
        Rate = 0.9f,
        Area = new Vector2(17, 0.2f),
        Lifetime = (7, 9),
        Size = (0.16f, 0.3f),
        Speed = (0, 0.4f),
        Gravity = 2,
        Spin = 60,
        Sway = 0.5f,
    };

    /// <summary>
    /// Of depends on this order. Month / 3 gives 0 for January and February, 1 from March, 2 from
    /// June, 3 from September and 4 for December, which the remainder by 4 brings back to winter.
    /// Down under 2 is added first: July gives (2 + 2) % 4 = 0, winter.
    /// </summary>
    static readonly IReadOnlyList<Season> all =
    [
        New(
            "winter",
            new("#B9D0E2", "#EFF0E8", "#E6ECEC", "#CFDCE2", "#BCD2D8", "#DBE7E7"),
            DrawSnow,
            drifting with
            {
                Shapes = [PaperBits.Dot],
                Colours = [Colour.Cream],
                Rate = 3,
                Spin = 0,
                Tumbles = false,
            }
        ),
        New(
            "spring",
            new("#BEE0D6", "#E9F0CB", "#CFE0B0", "#A9C98E", "#EDBDB6", Colour.Leaf),
            DrawTulips,
            drifting with
            {
                Colours = [Colour.Rose, "#F7CFC4", Colour.Cream],
            }
        ),
        New(
            "summer",
            new("#A5D6E2", "#F7EFC2", "#C9DC9A", "#A3C57C", "#93BF84", Colour.Moss),
            DrawSunflowers,
            drifting with
            {
                Shapes = [PaperBits.Puff],
                Colours = [Colour.Cream],
                Rate = 0.6f,
            }
        ),
        New(
            "autumn",
            new("#D3DDD0", "#F8E2BC", "#E4C791", "#D2A968", "#DD9A60", "#C98A4E"),
            DrawPumpkins,
            drifting with
            {
                Colours = ["#D98E3F", "#BF5A3C", "#E3AC4E"],
            }
        ),
    ];

    /// <param name="day">Of a year that begins with the winter.</param>
    /// <param name="isDownUnder">There it begins with the summer.</param>
    public static Season Of(DateTime day, bool isDownUnder) => all[(day.Month / 3 + (isDownUnder ? 2 : 0)) % all.Count];

    static Season New(string name, Papers papers, Action<SKCanvas> dress, ParticleKind air)
    {
        var sheet = new Sheet($"bunny-garden-{name}");
        return new(
            sheet,
            sheet.Add("bed", c => DrawBed(c, papers), area: Sheet.WholeScreen),
            sheet.Add("fence", c => DrawFence(c, papers, dress), area: fenceArea),
            air
        );
    }

    static void DrawBed(SKCanvas c, Papers papers)
    {
        // From far to near, since later paint covers earlier; the glow comes last, so that it
        // falls on the soil too.
        Backdrop.Sky(c, papers.Sky, papers.Horizon, 500);
        Backdrop.Hills(c, papers.Hills, 8, 7, Leaves(papers.Meadow, 50, .4f), 280, 220, 260, 200, 250, 220, 270);
        foreach (var (x, size, kind) in new[] { (240f, .74f, 0), (680f, .56f, 2), (1080f, .62f, 0), (1200f, .5f, 2) })
            Props.Tree(c, x, 310, size, papers.Trees, kind, "#B79A86");
        Props.Cloud(c, 820, 150, .8f);
        GardenScenery.DrawSoil(c);
        c.LampGlow(Screen.Width, Screen.Height, .3f, .16f, .9f);
    }

    static void DrawFence(SKCanvas c, Papers papers, Action<SKCanvas> dress)
    {
        // The rails come before the pickets, which cross them. Their upper edges are at y 295.2
        // and 354, measured as shares of the height up from the foot.
        foreach (var rail in (float[])[.72f, .3f])
            c.Cut(Box(-40, FenceFoot - FenceHeight * rail, Screen.Width + 80, 22, 4), Tone(Colour.Cream, -.12f), 5);
        foreach (var (number, (x, top)) in Pickets().Index())
            c.Cut(
                Poly(6, x, FenceFoot, x + 2, top, x + 24, top - 26, x + 46, top, x + 48, FenceFoot),
                number % 3 == 1 ? Tone(Colour.Cream, .14f) : Colour.Cream,
                6,
                Wood(Colour.Kraft, 10, .22f, true)
            );
        Props.Bush(c, 900, 404, .62f, papers.Bushes);
        Props.Bush(c, 210, 412, .74f, papers.Bushes);
        dress(c);
    }

    /// <summary>
    /// The unevenness is reckoned and not random, so DrawSnow gets the same pickets as DrawFence
    /// and its caps fit. For i = 1, 37 % 13 = 11, so x is 44 and the top 396 - 140 - 11 = 245. The
    /// remainder stays between 0 and 12, and the point rises 26 above the top.
    /// </summary>
    static IEnumerable<(float X, float Top)> Pickets()
    {
        for (var i = 0; i * Picket < Screen.Width + 40; i++)
            yield return (i * Picket - 20, FenceFoot - FenceHeight - i * 37 % 13);
    }

    // And a sledge that somebody has left there.
    static void DrawSnow(SKCanvas c)
    {
        const string snow = "#F6F8F6";
        // A cap is 3 wider than its picket on either side and peaks 8 above the point, so it has
        // to follow the shape in DrawFence.
        foreach (var (x, top) in Pickets())
            c.Cut(
                D(
                    $"M{x - 3} {top + 6} L{x + 24} {top - 34} L{x + 51} {top + 6} Q{x + 38} {top + 14} {x + 24} {top + 4} Q{x + 10} {top + 14} {x - 3} {top + 6}Z"
                ),
                snow,
                3
            );
        using var _ = c.At(1300, 412);
        foreach (var post in (int[])[-58, 22])
            c.Cut(Strip(Line(post, -4, post, -44), 9), Tone(Colour.Coral, -.2f), 3);
        c.Cut(Strip(D("M-96 -2 H62 Q116 -2 104 -62"), 10), Tone(Colour.Coral, -.1f), 5);
        c.Cut(Box(-92, -56, 168, 18, 7), Colour.Coral, 5, Wood(Colour.Plum, 7, .3f));
    }

    static void DrawTulips(SKCanvas c)
    {
        string[] colours = [Colour.Coral, Colour.Marigold, Colour.Rose, Colour.Lilac];
        // Remainders vary the row without chance: number 4 stands at 410 + 20 % 9 = 412, has size
        // 1.5 + 1 * .2 = 1.7 and takes colour 0 again.
        foreach (var (number, x) in new[] { 590f, 640, 1110, 1164, 1212, 1330, 1386, 1860 }.Index())
            Props.Flower(c, x, 410 + number * 5 % 9, 1.5f + number % 3 * .2f, colours[number % colours.Length]);
    }

    static void DrawSunflowers(SKCanvas c)
    {
        // The using ends each turn of the loop, so place and size are undone before the next
        // flower and do not add up.
        foreach (var (x, size) in new[] { (600f, .84f), (1350f, 1f), (1480f, .8f) })
            using (c.At(x, 414, size))
            {
                c.Cut(Strip(D("M0 0 Q8 -90 0 -180"), 12), Colour.Moss, 4);
                c.Cut(D("M2 -60 Q44 -112 78 -84 Q56 -44 2 -60Z"), Colour.Leaf, 4);
                c.Cut(D("M4 -96 Q-38 -144 -70 -112 Q-46 -76 4 -96Z"), Tone(Colour.Leaf, -.1f), 4);
                c.Cut(Scallop(0, -196, 58, 13, .16f), Colour.Marigold, 6);
                c.Cut(Oval(0, -196, 28), Colour.Bark, 3, Dots(Colour.Kraft, 4, 12, .7f));
            }
    }

    static void DrawPumpkins(SKCanvas c)
    {
        const string peel = "#E08A3C";
        foreach (var (x, size) in new[] { (610f, .9f), (1140f, 1.15f), (1230f, .8f), (1400f, 1f) })
            using (c.At(x, 420, size))
            {
                // The outer ribs come first, so that the lighter middle one overlaps both.
                c.Cut(Oval(-28, -30, 30, 32), peel, 6);
                c.Cut(Oval(28, -30, 30, 32), Tone(peel, -.08f), 5);
                c.Cut(Oval(0, -32, 27, 35), Tone(peel, .14f), 4);
                c.Cut(Strip(D("M0 -62 Q0 -76 12 -82"), 10), Colour.Moss, 3);
            }
    }

    /// <summary>
    /// Six strings in a row: two in the wrong order still compile and merely swap colours.
    /// </summary>
    sealed record Papers(string Sky, string Horizon, string Hills, string Meadow, string Trees, string Bushes);
}
