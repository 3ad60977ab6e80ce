/*
 * Draws five pale pictures for the scene Canada_Tissue. Draw shades the sky and puts one scene on
 * it; DrawFaces, the second pass given to Sketches, traces the outer line of the animal and adds
 * its face. Fox, Bear and Whale return their parts as arrays that both passes read, so picture and
 * line agree. The order of the parts counts twice: later ones cover earlier ones, and DrawFaces
 * takes the first few by number.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Pale winter pictures that wait for coloured paper. Their lines lie on it, like the lead of a church window.</summary>
static class TissueSketches
{
    const string Snow = "#F1F4EE";
    const string Line = "#A9B8C6";

    public static Sketches All { get; } = new("Canada_Tissue", "#D9EAF2", Draw, DrawFaces);

    static void Draw(SKCanvas c, int activity)
    {
        var (top, low) = activity == 5 ? ("#25325E", "#5C6CA0") : ("#A9CBE0", "#F4F2E6");
        // Shade gives back a painter, which is called at once; the sky runs from one colour at y
        // -512 to the other at 420.
        Shade(top, low, -512, 420)(c, default);
        c.Fibre(7);
        switch (activity)
        {
            case 1:
                Hills(c);
                Pale(c, Fox());
                break;
            case 2:
                Hills(c);
                Tree(c);
                break;
            case 3:
                BearAtLake(c);
                break;
            case 4:
                WhaleAtSea(c);
                break;
            default:
                Night(c);
                break;
        }
    }

    static void DrawFaces(SKCanvas c, int activity)
    {
        // Takes parts by their place: the bear's first four are body, head and two ears, without
        // the legs; the whale's first two are tail and body, without belly and fin. A part added
        // in front would shift this. Activities 2 and 5 have no animal, and their empty array
        // draws no line.
        SKPath[] animal = activity switch
        {
            1 => Fox(),
            // Their feet are in the snow, and their fins in the water.
            3 => Bear()[..4],
            4 => Whale()[..2],
            _ => [],
        };
        // Only the outermost: seams across its body would lie like wire on the child's paper.
        if (animal.Length > 0)
            c.Ink(Join(animal), Snow, 8, .9f);
        if (activity == 1)
        {
            c.BothSides(() => Look.Cast.Faces.Eye(c, 74, -150, 21, "open"));
            c.Cut(Oval(0, -20, 25, 20), Colour.Ink, 3);
        }
        if (activity == 3)
        {
            Look.Cast.Faces.Eye(c, -122, -150, 13, "open");
            c.Cut(Oval(-62, -96, 20, 15), Colour.Ink, 2);
        }
        if (activity == 4)
            Look.Cast.Faces.Eye(c, 210, 30, 18, "happy");
    }

    /// <summary>
    /// Cuts and lines part by part, so that a later part also covers the line of the one beneath
    /// it.
    /// </summary>
    static void Pale(SKCanvas c, params SKPath[] parts)
    {
        foreach (var part in parts)
        {
            c.Cut(part, Snow, 3, shade: .5f);
            c.Ink(part, Line, 5, .7f);
        }
    }

    static void Hills(SKCanvas c)
    {
        c.Torn(Sketches.Hill(-560, 210, -160, 130, 240, 220, 560, 150), "#C3D6E2", 4, 6);
        foreach (var (x, s) in new[] { (-430f, .9f), (-340f, .6f), (400f, 1f), (470f, .7f) })
            Props.Tree(c, x, 300, s, "#A9C4D2", 1, "#9AA9B8");
        c.Torn(Sketches.Hill(-560, 330, 0, 290, 560, 340), "#EDF3F4", 5, 6);
        Flakes(c);
    }

    static void Flakes(SKCanvas c)
    {
        // The fixed seed puts the flakes in the same places whenever the picture is drawn. Next
        // leaves out its upper bound, so the radius is 4 to 10. One more call to dice would move
        // the flakes after it.
        var dice = new Random(4);
        for (var i = 0; i < 46; i++)
            c.Fill(Oval(dice.Next(-500, 500), dice.Next(-500, 420), 4 + dice.Next(7)), Colour.Cream, .9f);
    }

    /// <summary>
    /// From back to front: tail, body, chest, both ears, head. The head comes last to cover the
    /// roots of the ears.
    /// </summary>
    static SKPath[] Fox() =>
        [
            D("M60 400 C220 440 450 340 420 110 C404 10 310 10 304 96 C310 240 170 260 80 260Z"),
            D("M-160 420 C-210 160 -120 0 0 -20 C120 0 210 160 160 420Z"),
            D("M-80 420 C-100 250 -50 90 0 60 C50 90 100 250 80 420Z"),
            Poly(10, -206, -350, -196, -140, -50, -224),
            Poly(10, 206, -350, 196, -140, 50, -224),
            Poly(12, 0, 20, -226, -164, -120, -256, 0, -240, 120, -256, 226, -164),
        ];

    static void Tree(SKCanvas c)
    {
        // Trunk and branches are joined before they are cut, so they are one piece of paper with
        // no edges where they meet.
        var trunk = Join(
            D("M-52 430 C-30 250 -40 120 -30 0 L36 0 C40 130 40 260 74 430Z"),
            Strip(D("M0 20 C-40 -90 -150 -130 -260 -160"), 34),
            Strip(D("M0 40 C40 -80 140 -110 260 -190"), 34),
            Strip(D("M0 40 C-10 -110 20 -220 -10 -340"), 36),
            Strip(D("M-130 -108 C-170 -200 -190 -250 -180 -320"), 22),
            Strip(D("M130 -104 C160 -200 200 -240 190 -330"), 22),
            Strip(D("M-170 -130 C-240 -90 -300 -60 -360 -70"), 20),
            Strip(D("M170 -130 C240 -90 300 -50 370 -70"), 20)
        );
        c.Cut(trunk, "#8C6A5C", 7, Wood(Colour.Ink, 14, .3f, true));
    }

    static SKPath[] Bear() =>
        [
            Blob(-470, 70, -440, -120, -320, -210, -180, -190, -130, -60, -170, 70),
            Blob(-250, -150, -180, -240, -90, -226, -36, -160, -26, -90, -80, -66, -170, -70),
            Oval(-206, -224, 32),
            Oval(-116, -244, 30),
            Box(-430, 30, 86, 130, 30),
            Box(-240, 30, 86, 130, 30),
        ];

    static SKPath[] Whale() =>
        [
            D("M-400 -110 C-460 -200 -420 -260 -340 -200 C-300 -260 -220 -240 -250 -140 C-260 -90 -290 -70 -310 -40Z"),
            D(
                "M-350 -90 C-260 -40 -160 -140 60 -130 C300 -120 400 20 380 130 C340 260 -120 280 -240 120 C-290 60 -340 -10 -350 -90Z"
            ),
            D("M-150 200 C30 250 280 240 372 150 C350 270 40 300 -150 200Z"),
            D("M20 170 C60 260 40 320 -40 340 C-50 280 -60 220 -40 170Z"),
        ];

    static void BearAtLake(SKCanvas c)
    {
        c.Torn(Sketches.Hill(-560, -120, -200, -230, 240, -120, 560, -190), "#BFD3DE", 4, 6);
        foreach (var (x, s) in new[] { (240f, 1f), (350f, 1.3f), (460f, .9f) })
            Props.Tree(c, x, -20, s, "#9DBBC9", 1, "#9AA9B8");
        Pale(c, Bear());
        // Has to follow the bear: the snow hides the ends of its legs.
        c.Cut(Sketches.Hill(-560, 120, -200, 160, 200, 90, 560, 130), Snow, 6);
        // The lake is the same blob twice, once as paper and once as a line, so both rows of
        // numbers have to stay alike.
        c.Cut(Blob(-420, 300, -180, 200, 160, 190, 440, 280, 400, 430, 40, 470, -330, 440), "#E4EEF2", 2);
        c.Ink(Blob(-420, 300, -180, 200, 160, 190, 440, 280, 400, 430, 40, 470, -330, 440), Line, 6, .8f);
    }

    static void WhaleAtSea(SKCanvas c)
    {
        // The whale goes in first, so that the waves cut below cover its belly and fin.
        Pale(c, Whale());
        // One jet, 210 long, is drawn three times from (150, -140): upright and turned by 24 to
        // either side.
        foreach (var turn in new[] { -24f, 0f, 24f })
            using (c.At(150, -140, rot: turn))
                c.Fill(D("M-10 0 C-22 -90 -30 -160 0 -210 C30 -160 22 -90 10 0Z"), Snow, .9f);
        for (var i = 0; i < 3; i++)
            c.Torn(
                Sketches.Hill(
                    -560,
                    240 + i * 90,
                    -280,
                    200 + i * 90,
                    0,
                    250 + i * 90,
                    280,
                    200 + i * 90,
                    560,
                    246 + i * 90
                ),
                Mix("#DDEAF0", "#B9D0DE", i * .4f),
                5,
                6
            );
    }

    static void Night(SKCanvas c)
    {
        // Seed 9 keeps the sixty stars in place from one drawing to the next. Their radius is 2 to
        // 6.
        var dice = new Random(9);
        for (var i = 0; i < 60; i++)
            c.Fill(Oval(dice.Next(-500, 500), dice.Next(-500, 160), 2 + dice.Next(5)), Colour.Cream, .8f);
        // Three broad, faint bands of light, starting at y -60, -180 and -300.
        for (var i = 0; i < 3; i++)
            c.Ink(
                D(
                    $"M-520 {-60 - i * 120} C-300 {-220 - i * 110} -80 {60 - i * 120} 120 {-120 - i * 110} S400 {-230 - i * 100} 540 {-90 - i * 120}"
                ),
                "#8FA0D0",
                46,
                .22f
            );
        c.Torn(Sketches.Hill(-560, 250, -200, 170, 200, 270, 560, 190), "#7C8DBC", 5, 6);
        foreach (var (x, s) in new[] { (-420f, 1.2f), (-300f, .8f), (330f, 1.1f), (430f, 1.5f) })
            Props.Tree(c, x, 350, s, "#3E4C80", 1, "#3A3F68");
        c.Torn(Sketches.Hill(-560, 360, 0, 320, 560, 370), "#DCE5F2", 6, 6);
        c.Cut(Box(-96, 240, 190, 120, 4), "#8C6A5C", 6, Wood(Colour.Ink, 12, .3f));
        // The roof starts at 246, 6 below the top of the wall, and juts out by about 35 on both
        // sides, so no slit shows between them.
        c.Cut(Poly(5, -130, 246, 0, 150, 130, 246), Snow, 6);
        c.Cut(Box(-60, 276, 44, 44, 3), Colour.Marigold, 2);
        // 280 + 80 makes 360, the foot of the wall, so the door stands on the ground.
        c.Cut(Box(20, 280, 42, 80, 3), "#5B4334", 2);
    }
}
