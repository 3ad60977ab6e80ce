using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using static Corvanta.Look.Paper.Prints;

namespace Corvanta.Games.Words.MyReved;

/// <summary>Where Miss Reved lies open. Each leaf that is turned brings the next place along.</summary>
/// <param name="Sheet">Its sheet.</param>
/// <param name="Back">As large as the screen.</param>
/// <param name="Front">Before the children's sticks.</param>
/// <param name="Rack">On it come the answers. Its place is its middle.</param>
sealed record Place(Sheet Sheet, Sprite Back, Sprite Front, Sprite Rack)
{
    static readonly SKRect lowerEdge = new(0, 1000, 1920, 1200);

    /// <summary>Two of them with a word missing, two with a picture, and the wind in the last.</summary>
    public static readonly Place Greenhouse = New("greenhouse", DrawGreenhouse, DrawPots, DrawBoard);
    public static readonly Place Den = New("den", DrawDen, DrawCushions, DrawBar);
    public static readonly Place Yard = New("yard", DrawYard, DrawGrass, DrawLine);

    /// <summary>Where she sleeps, and says goodbye.</summary>
    public static readonly Sheet Stage = new("reved-stage");
    public static readonly Sprite Curtains = Stage.Add("curtains", DrawCurtains, area: Sheet.WholeScreen);

    static Place New(string name, Action<SKCanvas> back, Action<SKCanvas> front, Action<SKCanvas> rack)
    {
        var sheet = new Sheet($"reved-{name}");
        return new(
            sheet,
            sheet.Add("back", back, area: Sheet.WholeScreen),
            sheet.Add("front", front, area: lowerEdge, lift: 10),
            sheet.Add("rack", rack, lift: 12)
        );
    }

    static void DrawCurtains(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#B8456A", 0, Stripes("#C75A78", 60, 130, 0, .5f), 0, .5f);
        c.Cut(Scallop(960, 600, 520, 34, .025f), "#F2A9A0", 10, Rays(960, 600, "#F8C6B0", 20, .5f));
        c.Cut(Oval(960, 600, 420), "#FBE0BC", 5, Dots(Colour.Rose, 6, 54, .45f));
        c.Cut(Box(-20, 1010, 1960, 240, 0), "#7B3050", 10, Wood(Colour.Ink, 26, .2f));
        c.Save();
        c.Translate(960, 1078);
        c.Scale(1, .16f);
        c.Cut(Oval(0, 0, 420), Colour.Marigold, 10);
        c.Cut(Oval(0, 0, 380), Colour.Plum, 3, Dots(Colour.Marigold, 12, 70, .7f));
        c.Restore();
        Props.Valance(c, 1920, 40, "#5A2342");
        c.LampGlow(1920, 1200, .4f, .14f, .9f);
    }

    static void DrawGreenhouse(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#CBE5D2", 0, null, 0, .5f);
        for (var pane = 0; pane < 9; pane++)
        {
            var x = pane * 240;
            c.Fill(Poly(2, x - 60, 0, x + 40, 0, x - 120, 900, x - 220, 900), Colour.Cream, .28f);
        }
        c.Torn(Backdrop.HillShape(200, 640, 700, 560, 1200, 640, 1700, 570), "#A9D0A4", 4, 6);
        foreach (var (x, s, kind) in new[] { (150f, .9f, 2), (330f, .7f, 0), (1640f, .8f, 0), (1800f, 1f, 2) })
            Props.Tree(c, x, 760, s, "#8DBE93", kind, "#A9917C");
        for (var bar = 0; bar < 9; bar++)
            c.Cut(Box(bar * 240 - 10, -20, 20, 900, 3), Colour.Cream, 7);
        c.Cut(Box(-20, 470, 1960, 20, 3), Colour.Cream, 7);
        c.Cut(Box(-20, 850, 1960, 60, 4), Colour.Cream, 7);
        c.Cut(Box(-20, 900, 1960, 330, 0), "#D98F6C", 9, Check("#C77A58", 130, .45f));
        c.LampGlow(1920, 1200, .3f, .14f, .95f);
    }

    static void DrawPots(SKCanvas c)
    {
        c.Cut(Box(-20, 1160, 1960, 80, 0), Tone("#D98F6C", -.2f), 0, Wood(Colour.Ink, 16, .2f));
        foreach (
            var (x, colour, flower) in new[]
            {
                (330f, Colour.Coral, Colour.Marigold),
                (1590f, Colour.Teal, Colour.Rose),
            }
        )
            using (c.At(x, 1176, 1.1f))
            {
                for (var i = -1; i < 2; i++)
                    using (c.At(i * 18, -74, rot: i * 18))
                        Props.Flower(c, 0, 0, 1, i == 0 ? flower : Colour.Cream);
                c.Cut(
                    Poly(6, -46, -84, 46, -84, 34, 0, -34, 0),
                    colour,
                    6,
                    Stripes(Tone(colour, .35f), 8, 24, 90, .5f)
                );
            }
    }

    static void DrawBoard(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
            c.Thread(side * 590, -340, -60);
        c.Cut(Box(-690, -76, 1380, 152, 30), Colour.Moss, 2, Leaves(Tone(Colour.Moss, .25f), 46, .5f));
        c.Cut(Box(-666, -54, 1332, 108, 20), Tone(Colour.Moss, -.25f), 2);
    }

    static void DrawDen(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#4C3A6B", 0, Flecks("#8D78B4", 60, 5), 0, .5f);
        Backdrop.SoftGlow(c, 960, 520, 900, "#FFCF8A", .6f);
        foreach (var isRight in new[] { false, true })
            using (c.At(960, 0, isRight ? -1 : 1))
            {
                c.Cut(D("M20 -60 C-120 260 -560 620 -1040 760 V-60Z"), "#C6607A", 16, Check("#D97D8E", 120, .4f));
                c.Cut(
                    D("M20 -60 C-120 260 -560 620 -1040 760 L-1040 820 C-540 680 -60 300 40 -60Z"),
                    "#E9A0A0",
                    5,
                    Stripes(Colour.Cream, 8, 26, 40, .5f)
                );
            }
        c.Cut(Box(-20, 960, 1960, 280, 0), "#7C5A8C", 10, Dots("#9A7BA8", 12, 80, .5f));
        c.LampGlow(1920, 1200, .5f, .3f, .9f);
    }

    static void DrawCushions(SKCanvas c)
    {
        foreach (
            var (x, colour, tilt) in new[]
            {
                (150f, Colour.Marigold, -5f),
                (520f, Colour.Rose, 4f),
                (1380f, Colour.Leaf, -3f),
                (1770f, Colour.Teal, 6f),
            }
        )
            using (c.At(x, 1170, 1.15f, tilt))
                c.Cut(
                    Blob(-170, -50, 0, -76, 170, -50, 190, 50, 0, 80, -190, 50),
                    colour,
                    6,
                    Dots(Tone(colour, .35f), 9, 56, .6f)
                );
    }

    static void DrawBar(SKCanvas c)
    {
        c.Thread(0, -340, -60);
        c.Cut(Strip(D("M-660 -40 Q0 -110 660 -40"), 22), Colour.Kraft, 2, Wood(Colour.Bark, 7, .4f));
    }

    static void DrawYard(SKCanvas c)
    {
        Backdrop.Sky(c, "#7FB4DB", "#E6F0E4", 900);
        Props.Cloud(c, 1560, 420, .9f);
        Props.Cloud(c, 330, 450, .8f);
        c.Torn(Backdrop.HillShape(200, 760, 700, 700, 1200, 760, 1700, 690), "#B7D6C4", 8, 8);
        c.Torn(
            Backdrop.HillShape(200, 960, 700, 930, 1200, 970, 1700, 920),
            "#8FBF8A",
            11,
            9,
            Leaves("#6FA777", 56, .5f)
        );
        c.LampGlow(1920, 1200, .3f, .14f, .95f);
    }

    static void DrawGrass(SKCanvas c) =>
        c.TornWide(
            Blob(-120, 1150, 400, 1136, 960, 1156, 1500, 1136, 2040, 1150, 2040, 1300, -120, 1300),
            "#5F9A72",
            4,
            9,
            Leaves("#46825A", 56, .5f)
        );

    static void DrawLine(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Box(side * 890 - 15, -90, 30, 1100, 6), Colour.Cream, 4, Stripes(Colour.Coral, 24, 60, 90, .85f));
            c.Cut(Oval(side * 890, -94, 24), Colour.Marigold, 5);
        }
        c.Ink(D("M-890 -60 Q0 40 890 -60"), Colour.Ink, 6, .8f);
    }
}
