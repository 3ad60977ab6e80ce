using SkiaSharp;
using static Corvanta.ArtApp.RegionPictures;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Umbrellas of oiled paper, with something on each that the bucket can fill.</summary>
static class UmbrellaSketches
{
    const int Ribs = 20;
    const float Rim = 486;

    static readonly string[] papers = ["#F7E3D4", "#E4EDF2", "#F3E7C6", "#E2EBDD", "#F4D9D2"];

    static readonly Region[][] motifs = [Koi(), Blossom(), Cranes(), Hills(), Dragon()];

    public static Sketches All { get; } = new("China_Umbrella", "#C8DCC8", Draw, DrawFaces);

    public static SKPath Paper { get; } = Scallop(0, 0, Rim, Ribs, .016f);

    /// <summary>The paper between the ribs, and the motif that lies on it.</summary>
    public static IReadOnlyList<Region> Regions(int activity) =>
        [
            .. Enumerable.Range(0, Ribs / 2).Select(i => new Region($"panel {i}", And(Wedge(2 * i, 2), Paper))),
            .. motifs[activity - 1],
        ];

    static void Draw(SKCanvas c, int activity)
    {
        var paper = papers[activity - 1];
        c.Cut(
            Paper,
            paper,
            12,
            (canvas, _) =>
            {
                for (var i = 0; i < Ribs; i += 2)
                    canvas.Fill(Wedge(i, 1), Tone(paper, .4f), .7f);
            }
        );
        foreach (var region in motifs[activity - 1])
        foreach (var piece in region.Pieces)
            c.Fill(piece, Colour.Cream, .85f);
    }

    // Ribs and outlines shine through whatever is painted.
    static void DrawFaces(SKCanvas c, int activity)
    {
        DrawAlong(c, motifs[activity - 1], Trace);

        void Trace(SKPath piece)
        {
            Look.Paper.Craft.Ink(c, piece, Colour.Cream, 13, .85f);
            Look.Paper.Craft.Ink(c, piece, "#8E4F40", 5);
        }
        for (var i = 0; i < Ribs; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / Ribs);
            Look.Paper.Craft.Ink(c, Line(34 * cos, 34 * sin, 474 * cos, 474 * sin), "#8E4F40", 4, .38f);
        }
        Look.Paper.Craft.Ink(c, Oval(0, 0, 444), Colour.Coral, 13, .8f);
        c.Cut(Scallop(0, 0, 40, 8, .1f), Colour.Coral, 6);
        c.Cut(Oval(0, 0, 17), Colour.Marigold, 4);
        switch (activity)
        {
            case 1:
                Look.Cast.Faces.Eye(c, -262, -176, 11, "open");
                Look.Cast.Faces.Eye(c, 262, 176, 11, "open");
                break;
            case 3:
                c.Fill(Oval(-318, -196, 8), Colour.Ink);
                c.Fill(Oval(318, 132, 8), Colour.Ink);
                break;
            case 5:
                Look.Cast.Faces.Eye(c, -196, -130, 19, "shut");
                break;
        }
    }

    static SKPath Wedge(int first, int count) =>
        Poly(
            0,
            [
                0,
                0,
                .. Enumerable
                    .Range(first, count + 1)
                    .Select(i => MathF.SinCos((i + .5f) * MathF.Tau / Ribs))
                    .SelectMany(way => new[] { 700 * way.Cos, 700 * way.Sin }),
            ]
        );

    static Region[] Koi()
    {
        var body = D("M0 -150 C66 -126 66 40 14 132 H-16 C-66 40 -64 -126 0 -150Z");
        var tail = D("M-22 110 C-84 150 -70 216 -34 226 C-24 190 12 180 24 220 C70 204 60 140 18 108Z");
        var fin = D("M40 -44 C110 -44 116 14 84 40 Q60 8 40 -4Z");
        return [.. Fish("red", -210, -80, -36), .. Fish("gold", 210, 80, 144)];

        IEnumerable<Region> Fish(string name, float x, float y, float turn) =>
            [
                new(
                    $"{name} fins",
                    Move(Move(fin, 0, 0), x, y, 1.1f, turn),
                    Move(Move(fin, 0, 0, 1, 0, true), x, y, 1.1f, turn)
                ),
                new($"{name} tail", Move(tail, x, y, 1.1f, turn)),
                new($"{name} koi", Move(body, x, y, 1.1f, turn)),
            ];
    }

    static Region[] Blossom() =>
        [
            new("branch", Strip(D("M-420 180 C-260 200 -180 60 -60 60 C80 60 120 -120 300 -190"), 30)),
            new(
                "twigs",
                Strip(D("M-210 140 C-200 40 -240 -40 -300 -100"), 17),
                Strip(D("M20 40 C80 120 160 160 250 160"), 17)
            ),
            .. new[] { (-300f, -130f), (-60f, -30f), (270f, 170f), (300f, -210f), (110f, -170f) }.Select(
                (at, i) => new Region($"blossom {i}", Scallop(at.Item1, at.Item2, 74, 5, .18f))
            ),
            new(
                "hearts",
                [
                    .. new[] { (-300f, -130f), (-60f, -30f), (270f, 170f), (300f, -210f), (110f, -170f) }.Select(at =>
                        Oval(at.Item1, at.Item2, 20)
                    ),
                ]
            ),
        ];

    static Region[] Cranes()
    {
        var wings = D("M-20 0 C-40 -90 -120 -150 -190 -160 C-170 -90 -110 0 -30 30Z");
        var body = D("M-60 -10 C-20 -50 60 -40 150 20 L230 50 L140 56 C60 70 -40 60 -60 -10Z");
        var neck = Strip(D("M-44 0 C-100 -10 -100 -60 -150 -66"), 24);
        return
        [
            .. Crane("first", -170, -130, 0, false),
            .. Crane("second", 170, 200, 0, true),
            new("sun", Oval(200, -220, 86)),
        ];

        IEnumerable<Region> Crane(string name, float x, float y, float turn, bool flip) =>
            [
                new($"{name} far wing", Move(Move(wings, 90, 10, 1, 40), x, y, 1, turn, flip)),
                new($"{name} crane", Move(Join(body, neck, Oval(-158, -70, 20)), x, y, 1, turn, flip)),
                new($"{name} wing", Move(Move(wings, 20, 10, 1.1f, 74), x, y, 1, turn, flip)),
            ];
    }

    static Region[] Hills() =>
        [
            new("sun", Oval(-180, -240, 80)),
            new(
                "far hills",
                And(
                    Oval(0, 0, 430),
                    D(
                        "M-500 0 C-400 -150 -320 -170 -220 -20 C-140 -190 -20 -240 80 -20 C160 -170 300 -190 500 0 V120 H-500Z"
                    )
                )
            ),
            new(
                "middle hills",
                And(
                    Oval(0, 0, 430),
                    D("M-500 120 C-360 -30 -220 40 -120 130 C-20 0 120 -10 220 140 C320 40 420 60 500 130 V260 H-500Z")
                )
            ),
            new(
                "near hills",
                And(Oval(0, 0, 430), D("M-500 260 C-300 130 -100 170 60 280 C200 190 340 190 500 270 V500 H-500Z"))
            ),
            new("clouds", Join(Oval(170, -250, 60, 30), Oval(230, -266, 56, 36), Oval(290, -246, 50, 26))),
            new("boat", D("M-60 330 Q0 390 90 330 L60 320 H-30Z"), D("M10 316 V210 L70 300Z")),
        ];

    static Region[] Dragon() =>
        [
            new("tail", Strip(D("M60 250 C200 330 360 250 330 110 C310 20 220 20 210 90"), 62)),
            new("body", D("M-270 40 C-300 220 -120 330 60 300 C220 270 230 90 120 30 C20 -20 -120 10 -160 60Z")),
            new("belly", D("M-190 160 C-180 250 -60 280 40 260 C110 240 120 160 70 130 C-20 100 -130 110 -190 160Z")),
            new(
                "head",
                D("M-370 -70 C-390 -150 -290 -210 -180 -200 C-90 -190 -60 -110 -90 -40 C-120 30 -330 40 -370 -70Z")
            ),
            new("horns", Poly(6, -150, -190, -90, -300, -100, -170), Poly(6, -220, -200, -210, -310, -170, -196)),
            new(
                "scales",
                [
                    .. Enumerable
                        .Range(0, 5)
                        .Select(i =>
                            Poly(6, -70 + i * 56, 24 + i * 14, -30 + i * 56, -50 + i * 20, 0 + i * 54, 36 + i * 18)
                        ),
                ]
            ),
            new("paws", Oval(-200, 300, 46, 30), Oval(60, 320, 46, 30)),
            new("dreams", Oval(-40, -240, 20), Oval(20, -290, 30), Oval(110, -320, 46)),
        ];
}
