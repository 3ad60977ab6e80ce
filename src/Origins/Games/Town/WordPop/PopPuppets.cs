using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.WordPop;

/// <summary>The two bunnies who throw the words, dressed for each place, and who is the last in the way there.</summary>
static class PopPuppets
{
    const string BunnyMotions = """
        throw 1s
          body.squash  .2:.8 .38:1.13! .7:.97 1:1
          body         .2:8 .4:-10! 1:0
          arms         .2:-16 .4:160! .7:120 1:0
          ears         .2:16 .42:-14! 1:0
          eyes         .3:wide .55:happy .95:open
          mouth        .35:open .9:smile
        wonder 1.3s
          body         .2:-6 1:-6 1.3:0
          ears         .15:-14! .9:-8 1.3:0
          eyes         .1:wide 1.1:open
          mouth        .1:o 1.1:smile
        """;

    const string BossMotions = """
        idle 3s loop
          body         0:-2 1.5:2 3:-2
          body.squash  0:1 1.5:.97 3:1
          lid          0:0 1.5:-3 3:0
        wobble .9s
          body.squash  .1:.86 .26:1.1! .5:.96 .9:1
          body         .1:-9 .3:9! .55:-5 .9:0
          lid          .1:0 .26:-16! .6:0
          eyes         .08:wide .8:open
          brows        .08:raised .8:cross
        strain .26s loop
          body         0:-3 .13:3 .26:-3
          body.squash  0:1.04 .13:.95 .26:1.04
          lid          0:-5 .13:3 .26:-5
          eyes         0:shut
          brows        0:raised
          mouth        0:o
        """;

    static readonly Sheet bunnies = Puppet.NewSheet("word pop bunnies");
    static readonly Sheet bosses = Puppet.NewSheet("word pop bosses", zoom: 1.5f);

    /// <summary>Left and right.</summary>
    public static readonly Puppet[] Bunnies = [Bunny("Cream bunny", "#F6E6CC"), Bunny("Brown bunny", "#D9A273")];

    public static readonly string[] Costumes = ["space", "rain", "park"];

    /// <summary>The space rock, the thundercloud and the magic box.</summary>
    public static readonly Puppet[] Bosses =
    [
        Boss("Great rock", (0, -212), DrawRock, eyes: 66, browsAt: -66, mouthAt: 84),
        Boss("Thundercloud", (0, -180), DrawCloud, eyes: 60, browsAt: -62, mouthAt: 50),
        Boss("Magic box", (0, -4), DrawBox, eyes: 62, browsAt: -64, mouthAt: 50, up: 140)
            .Part("lid", "body", (0, -262), 6, (c, _) => DrawLid(c), lift: 9, hop: true),
    ];

    static Puppet Bunny(string name, string fur) =>
        new Puppet(name, bunnies)
            .Ground(120)
            .Knowing(BunnyMotions)
            .Part("root")
            .Pair("foot", "root", (28, 0), 1, (c, _) => c.Cut(Oval(0, -10, 27, 15), fur, 4))
            .Part("body", "root", (0, -14), 0, DrawSuit, "space rain park", lift: 6)
            .Pair("arm", "body", (42, -74), 3, (c, _) => DrawArm(c, fur), rest: 20, late: .05f)
            .Part(
                "head",
                "body",
                (0, -80),
                5,
                (c, hat) => DrawHead(c, fur, hat),
                "space rain park",
                lift: 6,
                late: .03f
            )
            .Pair("ear", "head", (28, -100), 4, (c, _) => DrawEar(c, fur), rest: 8, late: .08f)
            .Part("eyes", "head", (0, -58), 7, Faces.Pair(32, 14, 1.7f, 1.7f), Faces.Eyes, lift: 0)
            .Part("mouth", "head", (0, -28), 7, Faces.Mouth(11), Faces.Mouths, lift: 0);

    static Puppet Boss(
        string name,
        (float, float) middle,
        Action<SKCanvas> draw,
        float eyes,
        float browsAt,
        float mouthAt,
        float up = 0
    ) =>
        new Puppet(name, bosses)
            .Ground(300)
            .Knowing(BossMotions)
            .Part("root")
            .Part("body", "root", middle, 0, (c, _) => draw(c), lift: 12)
            .Part("eyes", "body", (0, -up - 10), 2, Faces.Pair(eyes, 27, 1.8f, 1.9f), Faces.Eyes, lift: 0)
            .Part("brows", "body", (0, browsAt - up), 3, (c, look) => DrawBrows(c, eyes, look), "cross raised", lift: 2)
            .Part("mouth", "body", (0, mouthAt - up), 3, DrawMouth, "smile open o talk sleep", lift: 0);

    static void DrawSuit(SKCanvas c, string suit)
    {
        var colour = suit switch
        {
            "space" => "#6F7FC0",
            "rain" => Colour.Marigold,
            _ => Colour.Coral,
        };
        c.Cut(
            Blob(0, -98, 36, -88, 58, -34, 46, 6, 0, 12, -46, 6, -58, -34, -36, -88),
            colour,
            0,
            suit == "park" ? Stripes(Colour.Cream, 9, 26, 90, .8f) : Dots(Tone(colour, .3f), 4, 24, .6f)
        );
        c.Cut(Oval(0, -40, 17), Colour.Cream, 2);
        c.Cut(Star(0, -39, 12), Colour.Marigold, 1.5f);
    }

    static void DrawArm(SKCanvas c, string fur)
    {
        c.Cut(Strip(D("M0 0 Q4 24 0 48"), 24), Tone(fur, -.1f), 0);
        c.Cut(Oval(0, 56, 16), fur, 2);
        c.Brad(0, 0, 4.5f);
    }

    static void DrawEar(SKCanvas c, string fur)
    {
        c.Cut(Move(Faces.Feather(104, 23), 0, 0, 1, 180), fur, 0);
        c.Cut(Move(Faces.Feather(76, 12), 0, -8, 1, 180), Colour.Rose, 2);
    }

    static void DrawHead(SKCanvas c, string fur, string hat)
    {
        if (hat == "rain")
            c.Cut(Blob(0, -134, 66, -118, 88, -56, 62, 6, 0, 18, -62, 6, -88, -56, -66, -118), Colour.Marigold, 0);
        c.Cut(Blob(0, -118, 52, -108, 78, -54, 58, -4, 0, 8, -58, -4, -78, -54, -52, -108), fur, hat == "rain" ? 4 : 0);
        c.Cut(Poly(4, -9, -42, 9, -42, 0, -32), Colour.Coral, 2, null, .2f);
        if (hat == "space")
        {
            c.Ink(Oval(0, -56, 96, 88), Colour.Cream, 6, .9f);
            c.Fill(Blob(-80, -70, -62, -108, -34, -126, -44, -100, -64, -74), Colour.Cream, .6f);
            c.Cut(Box(-54, 20, 108, 18, 8), "#C9C3D2", 4);
        }
        if (hat == "park")
        {
            c.Cut(D("M-50 -98 Q-44 -140 4 -140 Q50 -138 52 -96 Q0 -112 -50 -98Z"), Colour.Teal, 4);
            c.Cut(D("M-54 -96 Q-80 -98 -92 -82 Q-70 -78 -20 -100Z"), Tone(Colour.Teal, -.2f), 3);
        }
    }

    static void DrawRock(SKCanvas c)
    {
        c.Cut(
            Blob(
                "-30 -206, 60 -226, 150 -170, 206 -110, 232 0, 196 110, 120 170, 20 216, -100 196, -176 150, -232 40, -214 -70, -150 -130, -120 -196"
            ),
            "#A0688C",
            0,
            Flecks("#C492AC", 60, 12)
        );
        foreach (
            var (x, y, r) in new[] { (-130f, -110f, 40f), (140f, -116f, 32f), (150f, 100f, 40f), (-150f, 90f, 28f) }
        )
            c.Hole(Oval(x, y, r, r * .85f), "#7C4A70", 6);
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * 66, -10, 50), Colour.Cream, 4);
    }

    static void DrawCloud(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
            c.Cut(
                Poly(
                    4,
                    $"{side * 90} 118, {side * 124} 118, {side * 108} 166, {side * 140} 166, {side * 84} 240, {side * 100} 184, {side * 72} 184"
                ),
                Colour.Marigold,
                6
            );
        c.Cut(
            Join(
                Oval(-130, 20, 110, 96),
                Oval(130, 20, 112, 98),
                Oval(0, -60, 150, 130),
                Oval(-60, 70, 120, 84),
                Oval(70, 74, 120, 84)
            ),
            "#7D86B4",
            4,
            Dots("#959DC8", 7, 46, .6f)
        );
        c.Cut(Join(Oval(-90, 76, 96, 54), Oval(80, 80, 100, 52), Oval(0, 96, 90, 50)), "#9CA6D0", 5);
    }

    static void DrawBox(SKCanvas c)
    {
        c.Cut(Poly(10, -186, -258, 186, -258, 168, 0, -168, 0), "#7A4E9A", 0, Dots("#A57CC4", 9, 52, .7f));
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Poly(4, side * 150, -258, side * 178, -258, side * 162, 0, side * 136, 0), Colour.Marigold, 3);
            c.Cut(Oval(side * 62, -150, 48), Colour.Cream, 4);
        }
    }

    static void DrawLid(SKCanvas c)
    {
        c.Cut(
            Poly(12, -206, -44, 206, -44, 198, 16, -198, 16),
            Tone("#7A4E9A", .16f),
            0,
            Stripes(Colour.Marigold, 8, 60, 90, .8f)
        );
        c.Cut(Star(0, -62, 46, 5, .5f, -90, 8), Colour.Marigold, 5);
    }

    static void DrawBrows(SKCanvas c, float gap, string look)
    {
        foreach (var side in (int[])[-1, 1])
            using (c.At(side * gap, look == "raised" ? -16 : 0, rot: side * (look == "raised" ? 16 : -10)))
                c.Cut(Box(-48, -9, 96, 18, 9), "#4E3058", 0);
    }

    // It sulks, but never bares its teeth.
    static void DrawMouth(SKCanvas c, string look)
    {
        if (look is "o" or "open" or "talk")
            c.Cut(Oval(0, 0, 26, 30), "#5C2B48", 1);
        else
            c.Cut(Strip(D("M-38 12 Q0 -16 38 12"), 13), "#5C3458", 1);
    }
}
