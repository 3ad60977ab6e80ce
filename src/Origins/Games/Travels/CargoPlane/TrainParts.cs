using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Travels.CargoPlane;

/// <summary>Hay wagons, and the pony that rides in the last one. Their rails are at 0.</summary>
static class TrainParts
{
    public const float WagonsApart = 3.38f;
    public const float PonyAhead = 6.3f;
    public const float WheelRadius = 0.325f;

    /// <summary>Above the rails.</summary>
    public const float Hay = 1.95f;
    public const float Board = 1.12f;
    public const float Axle = 0.28f;

    public static readonly Sheet Sheet = new("parcel train");

    public static readonly IReadOnlyList<Sprite> Wagons =
    [
        .. new[] { Colour.Teal, "#C4573F", Colour.Moss }.Select(
            (colour, number) => Sheet.Add($"wagon {number}", c => DrawWagon(c, colour))
        ),
    ];
    public static readonly Sprite Inside = Sheet.Add("inside", DrawInside);
    public static readonly Sprite Lit = Sheet.Add("lit", DrawLit, lift: 5);
    public static readonly Sprite Wheel = Sheet.Add("wheel", DrawWheel, lift: 4);
    public static readonly Sprite Cart = Sheet.Add("cart", DrawCart);

    static readonly Sheet puppets = Puppet.NewSheet("parcel pony");

    public static readonly Puppet Rider = new Puppet("Parcel pony", puppets)
        .Knowing(
            """
            laugh 1.8s
              body.squash  .1:.88 .24:1.1^ .4:.92 .56:1.08 .72:.92 .88:1.08 1.1:.95 1.4:1
              head         .1:8 .26:-14! .8:-10 1.1:6 1.5:0
              ears         .2:-16 .4:14 .6:-14 .8:12 1.2:0
              eyes         .1:happy 1.6:open
              mouth        .1:open 1.5:smile
            sneeze 2s
              head         .3:-14 .75:-22 .9:16! 1.2:10 1.7:0
              body.squash  .3:1.05 .75:1.1 .9:.82! 1.2:1.04 1.5:1
              ears         .4:22 .75:30 .9:-26! 1.5:0
              eyes         .1:wide .5:shut 1.2:happy 1.9:open
              mouth        .1:o .6:open 1.2:smile
            snort 1.4s
              body.squash  .12:.9 .3:1.08! .6:1
              head         .14:-9 .3:10! .9:8 1.4:0
              ears         .2:26 1:24 1.4:0
              eyes         .1:shut .9:open
              mouth        .2:o 1:smile
            """
        )
        .Part("root")
        .Part("body", "root", (0, 0), 0, (c, _) => DrawNeck(c), lift: 5)
        .Part("head", "body", (0, -64), 2, (c, _) => DrawHead(c), lift: 6, late: .03f)
        .Pair("ear", "head", (40, -88), 1, (c, _) => DrawEar(c), rest: 164, late: .08f)
        .Part("face", "head", (0, -42), 3, limit: (-8, 8), soft: true)
        .Part("eyes", "face", (0, 0), 4, Faces.Pair(32, 15, 1.55f, 1.9f), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 92), 4, Faces.Mouth(16), Faces.Mouths, lift: 0, soft: true)
        .Part("tuft", "head", (6, -84), 5, (c, _) => DrawTuft(c), lift: 4, loose: .5f, sway: 2);

    static void DrawInside(SKCanvas c)
    {
        c.Ground(0, 0, 330);
        c.Cut(Box(150, -66, 90, 16, 6), Colour.Bark, 3);
        c.Cut(Poly(8, -172, -236, 172, -236, 158, -190, -158, -190), Tone(Colour.Bark, -.2f), 3);
    }

    // What lies in it looks out over the hay.
    static void DrawWagon(SKCanvas c, string colour)
    {
        var hay = new List<float> { -150, -200 };
        for (var blade = 0; blade <= 12; blade++)
            hay.AddRange([-150 + blade * 25, -236 - blade * 41 % 23 - blade % 2 * 9]);
        hay.AddRange([150, -200]);
        var straw = Tone(Colour.Marigold, .3f);
        c.Cut(Poly(3, [.. hay]), straw, 4, Stripes(Tone(Colour.Marigold, -.1f), 3, 11, 24, .6f));
        c.Cut(
            Poly(10, -176, -216, 176, -216, 154, -54, -154, -54),
            colour,
            9,
            Stripes(Tone(colour, -.2f), 4, 44, 90, .5f)
        );
        c.Cut(Box(-184, -226, 368, 24, 8), Tone(colour, .2f), 5);
        c.Cut(Box(-116, -198, 232, 128, 22), Colour.Cream, 4);
    }

    static void DrawLit(SKCanvas c) =>
        c.Cut(Poly(16, -200, -242, 200, -242, 174, -36, -174, -36), Colour.Marigold, 0, Dots(Colour.Cream, 6, 30, .7f));

    static void DrawWheel(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 39), Colour.Ink, 0);
        c.Cut(Oval(0, 0, 28), Colour.Rose, 3);
        foreach (var (x, y) in new[] { (-8f, -8f), (8f, -8f), (-8f, 8f), (8f, 8f) })
            c.Fill(Oval(x, y, 4.4f), Colour.Ink);
    }

    static void DrawCart(SKCanvas c)
    {
        c.Ground(0, 0, 250);
        c.Cut(
            Poly(10, -132, -176, 132, -176, 116, -54, -116, -54),
            Colour.Plum,
            9,
            Dots(Tone(Colour.Plum, .25f), 6, 32, .6f)
        );
        c.Cut(Box(-140, -186, 280, 24, 8), Tone(Colour.Plum, .2f), 5);
    }

    static void DrawNeck(SKCanvas c) =>
        c.Cut(D("M-66 20 Q-80 -60 -40 -110 H40 Q80 -60 66 20Z"), Tone(Colour.Kraft, -.1f), 5);

    static void DrawHead(SKCanvas c)
    {
        c.Cut(Blob("0 -132, 52 -116, 70 -60, 56 4, 60 46, 0 76, -60 46, -56 4, -70 -60, -52 -116"), Colour.Kraft, 6);
        c.Cut(Blob(0, 8, 50, 20, 60, 54, 34, 78, 0, 82, -34, 78, -60, 54, -50, 20), Tone(Colour.Kraft, .42f), 3);
        foreach (var side in (int[])[-1, 1])
            c.Fill(Oval(side * 22, 38, 6, 8), Colour.Bark);
    }

    static void DrawEar(SKCanvas c)
    {
        c.Cut(D("M-20 -6 Q-26 44 0 72 Q26 44 20 -6Z"), Colour.Kraft, 4);
        c.Cut(D("M-9 4 Q-12 36 0 54 Q12 36 9 4Z"), Colour.Rose, 2);
    }

    static void DrawTuft(SKCanvas c) =>
        c.Cut(
            D("M-14 36 C-40 16 -46 -34 -24 -66 C-12 -50 12 -66 24 -50 C32 -24 20 20 -14 36Z"),
            Colour.Bark,
            4,
            Stripes(Tone(Colour.Bark, .2f), 4, 14, 14, .6f)
        );
}
