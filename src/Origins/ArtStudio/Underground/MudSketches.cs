/*
 * Paints the five boards on which mud is laid, with separate drawings for the lion's eyes and for
 * faint examples. Draw lays a speckled ground and then adds the scene of the activity, from back
 * to front. DrawFaces and DrawExample are handed to Sketches beside it, and draw nothing for
 * activities that have no case there. Faintly lets a whole drawing show through as one.
 */
using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Boards for mud: an empty one, a wall to throw at, a lion without a mane, a path, a bed for a garden.</summary>
static class MudSketches
{
    /// <summary>
    /// One for each activity, read at activity - 1; a number outside 1 to 5 throws here, before the
    /// switch is reached.
    /// </summary>
    static readonly string[] grounds = ["#E6D4B2", "#D6E0D2", "#EBD9B0", "#DCC8A6", "#A9744C"];

    public static Sketches All { get; } = new("UND_Mud", "#DCC8A6", Draw, DrawFaces, DrawExample);

    static void Draw(SKCanvas c, int activity)
    {
        var ground = grounds[activity - 1];
        c.Cut(Box(-530, -530, 1060, 1060, 0), ground, 0, Flecks(Tone(ground, -.14f), 120, 7), 0);
        switch (activity)
        {
            case 1:
                // Two tracks in opposite corners, at 70 of 255, or about 27 percent, so they stay
                // a hint.
                foreach (var (x, y, s, r) in new[] { (-400f, -390f, 1.4f, -16f), (410f, 400f, 1.4f, 22f) })
                    Faintly(c, 70, () => ArtWorks.Track(c, 0, x, y, s, r, "#B98F66"));
                break;
            case 2:
                foreach (var r in new[] { 330f, 220f, 110f })
                    c.Ink(Oval(0, 0, r), "#A9BDA6", 16, .7f);
                break;
            case 3:
                // Ears come before the head, which covers their inner edges. The eyes are left to
                // DrawFaces.
                c.BothSides(() => c.Cut(Oval(150, -170, 54), "#D39A58", 4));
                c.Cut(Leafy(0, 0, 214, 200, 11, 8, .03f), "#E0AC66", 8);
                c.BothSides(() => c.Cut(Oval(46, 66, 56, 46), "#F3D3A0", 3));
                c.Cut(Poly(10, -36, 10, 36, 10, 0, 54), "#8C4A3A", 3);
                break;
            case 4:
                // Runs from -560 to 560, past the ground's edge at 530, so the torn ends of the
                // path stay out of sight.
                c.Torn(
                    D(
                        "M-560 260 C-300 120 -160 400 60 200 S340 -160 560 -260 V-60 C340 60 260 300 80 400 S-300 340 -560 480Z"
                    ),
                    "#C9A878",
                    4,
                    8,
                    Flecks("#B08A5C", 70, 6)
                );
                foreach (var (x, y, s) in new[] { (-380f, 60f, 1.1f), (-180f, -60f, .8f), (350f, 420f, 1.1f) })
                    Props.Tree(c, x, y, s, "#9DAF7C", 0);
                foreach (var (x, y) in new[] { (-300f, -380f), (180f, -350f) })
                    Props.Rocks(c, x, y, .7f);
                break;
            default:
                c.Torn(
                    Sketches.Hill(-560, -250, -200, -300, 200, -250, 560, -290),
                    "#8E5C3C",
                    6,
                    8,
                    Flecks("#6E4530", 110, 8)
                );
                // Four furrows, 160 apart, from -130 to 350. T mirrors the bend of Q, so each
                // rises 40 towards its left control point and dips as much on the right.
                for (var i = 0; i < 4; i++)
                    c.Ink(
                        D($"M-540 {-130 + i * 160} Q-200 {-170 + i * 160} 0 {-130 + i * 160} T540 {-130 + i * 160}"),
                        "#6E4530",
                        20,
                        .5f
                    );
                // Laid after the earth, so it also tints what rises above -280; the fence then
                // stands in front of both.
                c.Fill(Box(-530, -530, 1060, 250, 0), "#BFE0E0", .8f);
                // Pickets are 72 wide and start 106 apart, which leaves gaps of 34. The tenth ends
                // at 526, just inside the board.
                for (var i = 0; i < 10; i++)
                    c.Cut(
                        Poly(
                            8,
                            -500 + i * 106,
                            -250,
                            -500 + i * 106,
                            -390,
                            -464 + i * 106,
                            -430,
                            -428 + i * 106,
                            -390,
                            -428 + i * 106,
                            -250
                        ),
                        Colour.Cream,
                        5,
                        Wood(Colour.Kraft, 14, .3f, true)
                    );
                break;
        }
    }

    static void DrawFaces(SKCanvas c, int activity)
    {
        if (activity == 3)
            c.BothSides(() => Look.Cast.Faces.Eye(c, 78, -46, 27, "open"));
    }

    static void DrawExample(SKCanvas c, int activity)
    {
        // Only the first two boards show an example; the others get an empty drawing.
        if (activity == 1)
            Faintly(c, 150, () => DrawMudling(c));
        else if (activity == 2)
            Faintly(c, 150, () => DrawSplashes(c));
    }

    // With raised arms and feelers.
    static void DrawMudling(SKCanvas c)
    {
        const string mud = "#A8562F";
        // Arms and feelers go first, so that the body hides where they begin.
        c.BothSides(() => ArtWorks.Mud(c, Strip(D("M150 60 C250 40 290 -40 300 -130"), 62), mud));
        c.BothSides(() => ArtWorks.Mud(c, Strip(D("M80 -180 Q100 -290 170 -330"), 44), mud));
        ArtWorks.Mud(c, Blob(-210, 250, -230, -20, -120, -220, 120, -220, 230, -20, 210, 250), mud);
        ArtWorks.Mud(c, Strip(D("M-90 70 Q0 140 90 70"), 30), "#6B4031");
        c.BothSides(() => c.Fill(Oval(84, -60, 62, 68), Colour.Cream));
        c.BothSides(() => c.Fill(Oval(78, -50, 32, 38), Colour.Ink));
    }

    // Thrown at the rings, they make a sun.
    static void DrawSplashes(SKCanvas c)
    {
        const int splash = 5;
        // Eight splashes, 45 degrees apart and 290 from the middle, in two colours by turns. The
        // large one comes last and lies over their inner ends.
        for (var ray = 0; ray < 8; ray++)
            using (c.At(0, 0, rot: ray * 45))
                ArtWorks.Track(c, splash, 290, 0, 1.5f, col: ray % 2 == 0 ? "#A8562F" : "#6B4031");
        ArtWorks.Track(c, splash, 0, 0, 3.4f, 20, "#D08A3C");
    }

    static void Faintly(SKCanvas c, byte strength, Action draw)
    {
        // The drawing goes into a layer of its own, which is blended once on Restore. Overlapping
        // parts thus don't show through each other, as they would if each were faint by itself.
        // Only the alpha of the white counts: 150 gives about 59 percent.
        using var faint = new SKPaint { Color = SKColors.White.WithAlpha(strength) };
        c.SaveLayer(faint);
        draw();
        c.Restore();
    }
}
