using SkiaSharp;
using static Corvanta.ArtApp.RegionPictures;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Old pictures on river grass, with their outlines in brown ink.</summary>
static class PapyrusSketches
{
    const string Reeds = "#F0D9A0";
    const string Ink = "#5B4334";
    const string Empty = "#FAEBC4";

    // In flight, with one wing up.
    static readonly SKPath Bird = D(
        "M-100 26 L-46 4 C-70 -50 -50 -96 10 -110 C0 -70 20 -40 40 -16 C50 -42 84 -42 90 -14 L124 0 L88 10 C70 44 0 60 -44 30Z"
    );

    static readonly Region[][] pictures = [Cat(), Boat(), Hippo(), Queen(), Beetle()];

    public static Sketches All { get; } = new("Egypt_Papyrus", Reeds, Draw, DrawFaces);

    public static IReadOnlyList<Region> Regions(int activity) => pictures[activity - 1];

    static void Draw(SKCanvas c, int activity)
    {
        var weave = Both(Stripes("#DDBE7C", 5, 26, 0, .5f), Stripes("#DDBE7C", 5, 26, 90, .4f));
        c.Cut(Box(-530, -530, 1060, 1060, 0), Reeds, 0, weave, 0);
        c.BothSides(() => c.Cut(Box(-486, -440, 22, 880, 4), Colour.Coral, 2));
        foreach (var y in new[] { -480f, 456f })
            for (var i = 0; i < 16; i++)
                c.Cut(
                    i % 2 == 0
                        ? Poly(2, -480 + i * 60, y + 24, -450 + i * 60, y, -420 + i * 60, y + 24)
                        : Oval(-450 + i * 60, y + 12, 10),
                    i % 4 == 0 ? Colour.Teal : Colour.Coral,
                    1.5f
                );
        foreach (var region in pictures[activity - 1])
        foreach (var piece in region.Pieces)
        {
            c.Fill(Strip(piece, 13), Ink);
            c.Cut(piece, Empty, 0, wob: 0, shade: .5f);
        }
    }

    static void DrawFaces(SKCanvas c, int activity)
    {
        // On the paint, too, as it covers what two parts share.
        DrawAlong(c, pictures[activity - 1], piece => Look.Paper.Craft.Ink(c, piece, Ink, 6));
        switch (activity)
        {
            case 1:
                Look.Cast.Faces.Eye(c, -44, -146, 22, "open");
                Look.Cast.Faces.Eye(c, 72, -152, 22, "open");
                c.Cut(Poly(4, -4, -104, 32, -106, 14, -84), Colour.Coral, 2);
                Look.Paper.Craft.Ink(c, D("M-18 -70 Q0 -56 14 -74 Q28 -56 46 -72"), Ink, 6);
                Look.Paper.Craft.Ink(
                    c,
                    D("M-70 -92 L-170 -110 M-70 -78 L-166 -70 M96 -94 L196 -112 M96 -80 L192 -72"),
                    Ink,
                    5
                );
                c.Fill(Oval(-220, 318, 8), Ink);
                break;
            case 3:
                Look.Cast.Faces.Eye(c, -262, -92, 18, "open");
                c.Fill(Join(Oval(-420, 4, 11, 15), Oval(-364, 2, 11, 15)), Ink);
                Look.Paper.Craft.Ink(c, D("M-446 66 Q-390 100 -320 62"), Ink, 8);
                break;
            case 4:
                Look.Cast.Faces.Eye(c, 66, -150, 21, "open");
                // In profile: the mouth begins at the edge of the face, and the eye's paint runs towards the ear.
                Look.Paper.Craft.Ink(
                    c,
                    D("M34 -186 Q70 -208 110 -184 M44 -142 L-8 -126 M154 -48 Q126 -24 98 -50"),
                    Ink,
                    9
                );
                c.Fill(Oval(226, -356, 6), Ink);
                c.BothSides(() =>
                    Look.Paper.Craft.Ink(
                        c,
                        D("M378 -96 V-206 M390 -106 Q398 -160 416 -196 M366 -106 Q358 -160 340 -196"),
                        Ink,
                        6
                    )
                );
                break;
            case 5:
                c.BothSides(() => Look.Cast.Faces.Eye(c, 34, -56, 14, "open"));
                break;
        }
    }

    static Region[] Cat() =>
        [
            new("sun", Oval(-270, -280, 118)),
            new("sun's heart", Oval(-270, -280, 62)),
            new("tail", Strip(D("M210 330 C400 330 400 150 306 150 C256 150 256 212 292 220"), 52)),
            new("body", D("M-130 360 C-140 160 -70 50 -20 -30 L146 -30 C230 70 270 220 250 360Z")),
            new("bib", D("M-22 100 C30 130 90 130 146 100 C150 190 110 250 62 262 C10 250 -30 190 -22 100Z")),
            new("paws", Oval(2, 344, 50, 30), Oval(120, 344, 50, 30)),
            new("ears", Poly(10, -66, -210, -78, -370, 36, -240), Poly(10, 70, -240, 150, -372, 164, -190)),
            new("head", Blob(-80, -230, 70, -254, 180, -180, 166, -74, 44, -24, -80, -60, -136, -134)),
            new("first collar", Strip(D("M-46 -6 Q60 44 164 -16"), 32)),
            new("second collar", Strip(D("M-62 34 Q64 88 186 22"), 32)),
            new("third collar", Strip(D("M-78 76 Q68 134 208 62"), 32)),
            new(
                "fish",
                D("M-180 330 C-220 270 -310 270 -360 318 L-416 282 V372 L-360 340 C-310 376 -220 376 -180 330Z")
            ),
            .. Enumerable.Range(0, 5).Select(i => new Region($"tile {i}", Box(-434 + i * 174, 376, 162, 60, 7))),
        ];

    static Region[] Boat()
    {
        var sail = D("M-10 -390 C180 -330 250 -140 220 60 H-10Z");
        return
        [
            new("sun", Oval(320, -310, 92)),
            new("mast", Box(-54, -440, 44, 540, 8)),
            new("big sail", sail),
            new("stripe", And(sail, Box(-20, -210, 300, 110, 0))),
            new("small sail", D("M-54 -330 C-200 -240 -260 -80 -250 60 H-54Z")),
            new("flag", Poly(5, -54, -434, -180, -396, -54, -358)),
            new(
                "hull",
                D(
                    "M-430 40 C-400 20 -370 30 -360 90 H350 C360 20 400 10 440 40 C420 200 300 250 180 250 H-180 C-300 250 -420 200 -430 40Z"
                )
            ),
            new("shields", [.. Enumerable.Range(-2, 5).Select(i => Oval(i * 124, 168, 42))]),
            new("first wave", Wave(270)),
            new("second wave", Wave(350)),
            new("birds", Move(Bird, -340, -300, 0.9f), Move(Bird, 340, -90, 0.7f)),
        ];
    }

    static SKPath Wave(float y) =>
        D(
            $"M-446 {y} Q-390 {y - 40} -334 {y} T-222 {y} T-110 {y} T2 {y} T114 {y} T226 {y} T338 {y} T450 {y} V{y + 62} H-446Z"
        );

    static Region[] Hippo() =>
        [
            new("sun", Oval(350, -330, 88)),
            new("tail", Strip(D("M370 10 C450 20 460 90 424 130"), 28)),
            new(
                "legs",
                Box(-130, 150, 100, 190, 26),
                Box(10, 150, 100, 190, 26),
                Box(160, 150, 100, 190, 26),
                Box(280, 130, 90, 210, 26)
            ),
            new("body", Blob(-170, -60, 0, -200, 240, -180, 400, -20, 370, 190, 170, 240, -80, 220, -200, 90)),
            new("ears", Oval(-270, -196, 34), Oval(-160, -192, 34)),
            new("head", Blob(-440, -10, -350, -150, -200, -180, -90, -90, -110, 70, -240, 130, -400, 110)),
            new("nose", Blob(-470, 30, -420, -50, -320, -40, -290, 50, -340, 130, -440, 120)),
            new(
                "leaves",
                Move(Backdrop.LeafShape(150, 40), 190, 60, 1, 120),
                Move(Backdrop.LeafShape(150, 40), 50, 60, 1, -120)
            ),
            new("flower", Scallop(120, 10, 96, 7, .14f)),
            new("flower's heart", Oval(120, 10, 38)),
            new("water", Wave(350)),
            new("bird", Move(Bird, 60, -320, 0.9f)),
        ];

    static Region[] Queen() =>
        [
            new("stalks", Twins(Box(-392, -100, 28, 536, 8))),
            new(
                "reeds",
                Twins(
                    "M-400 -70 C-408 -130 -432 -170 -454 -190 C-422 -246 -334 -246 -302 -190 C-324 -170 -348 -130 -356 -70Z"
                )
            ),
            new("hair", D("M-150 -230 C-260 -100 -270 110 -230 210 H-60 C-90 60 -70 -60 -20 -210Z")),
            new("neck", D("M-80 -60 H60 L80 120 H-80Z")),
            new(
                "face",
                D(
                    "M-46 -226 C60 -250 150 -230 160 -160 L196 -100 L160 -84 C160 -20 110 14 60 12 C10 10 -40 -6 -70 -40Z"
                )
            ),
            new("snake", Strip(D("M150 -226 C220 -216 240 -270 206 -300 C180 -326 200 -366 240 -356"), 30)),
            new("crown", D("M-140 -250 L-190 -430 C-60 -455 60 -455 166 -430 L150 -250Z")),
            new("band", D("M-150 -260 Q0 -300 160 -260 L166 -206 Q0 -244 -150 -200Z")),
            new("earring", Oval(-56, -40, 32)),
            new("first row", D("M-170 130 Q0 70 170 130 L196 186 Q0 126 -196 186Z")),
            new("second row", D("M-200 196 Q0 136 200 196 L232 256 Q0 196 -232 256Z")),
            new("third row", D("M-236 266 Q0 206 236 266 L272 326 Q0 266 -272 326Z")),
            new("dress", D("M-280 336 Q0 276 280 336 L330 436 H-330Z")),
        ];

    static Region[] Beetle() =>
        [
            new("sun", Oval(0, -300, 140)),
            new("sun's heart", Oval(0, -300, 76)),
            new("upper feathers", Twins("M-120 40 C-220 -60 -350 -130 -450 -130 C-440 -70 -330 20 -130 90Z")),
            new("middle feathers", Twins("M-136 100 C-320 30 -420 -30 -452 -96 C-460 10 -360 110 -130 150Z")),
            new("lower feathers", Twins("M-134 160 C-340 130 -430 60 -450 30 C-430 140 -320 220 -110 214Z")),
            new("head", D("M-92 20 C-110 -90 -50 -126 0 -126 C50 -126 110 -90 92 20Z")),
            new("shoulders", D("M-130 100 C-136 30 -80 20 0 20 C80 20 136 30 130 100Z")),
            new("wings", Twins("M-6 112 H-132 C-150 240 -90 350 -6 372Z")),
            new("front legs", Twins(Strip(D("M-80 -60 C-150 -90 -150 -160 -110 -200"), 28))),
            new("hind legs", Twins(Strip(D("M-96 290 C-180 320 -170 430 -46 412"), 28))),
            new("ball", Oval(0, 412, 38)),
        ];
}
