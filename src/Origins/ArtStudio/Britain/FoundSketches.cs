/*
 * Draws five figures that lack something, for the scene UK_Found. Draw lays a ground with leaves
 * and then one picture; DrawFaces is handed to Sketches beside it and adds eyes, beak, nose or
 * mouth in a pass of its own. Sails, crown and buttons are marked by dashes in the picture, while
 * owl and hedgehog carry no mark. Later paper covers earlier, so the order of the cuts matters,
 * and the faces sit at coordinates that fit the heads from the other pass.
 */
using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Somebody who lacks something: feathers, prickles, a sail, a crown, buttons.</summary>
static class FoundSketches
{
    public static Sketches All { get; } = new("UK_Found", "#E9E0C6", Draw, DrawFaces);

    static void Draw(SKCanvas c, int activity)
    {
        // One colour for each activity, 1 to 5. Another number throws on the index and does not
        // reach the default of the switch.
        string[] grounds = ["#E9E0C6", "#DCE3C4", "#CFE3E6", "#EBD3D6", "#D9D6E6"];
        c.Cut(
            Box(-530, -530, 1060, 1060, 0),
            grounds[activity - 1],
            0,
            Leaves(Tone(grounds[activity - 1], -.08f), 80, .4f),
            0
        );
        switch (activity)
        {
            case 1:
                Owl(c);
                break;
            case 2:
                Hedgehog(c);
                break;
            case 3:
                Boat(c);
                break;
            case 4:
                Queen(c);
                break;
            default:
                Robot(c);
                break;
        }
    }

    // A button on the owl's eye becomes its eye.
    static void DrawFaces(SKCanvas c, int activity)
    {
        // Boat and robot have no case here: the robot's eyes are dashed circles in its picture.
        switch (activity)
        {
            case 1:
                // The same middle as the pale discs in Owl, 112 to either side at y -170; move
                // both together.
                c.BothSides(() => Look.Cast.Faces.Eye(c, 112, -170, 30, "open"));
                c.Cut(Poly(6, -30, -120, 30, -120, 0, -60), Colour.Marigold, 4);
                break;
            case 2:
                Look.Cast.Faces.Eye(c, -292, 120, 20, "open");
                c.Cut(Oval(-424, 164, 30, 25), Colour.Ink, 4);
                break;
            case 4:
                c.BothSides(() => Look.Cast.Faces.Eye(c, 62, 40, 21, "open"));
                Look.Cast.Faces.Lips(c, 0, 116, 22, "smile");
                break;
        }
    }

    /// <summary>
    /// Branch first, then the body, whose lower end near 390 overlaps the branch from 380 on. The
    /// claws come last and hang down over the wood.
    /// </summary>
    static void Owl(SKCanvas c)
    {
        c.Cut(Box(-440, 380, 880, 44, 20), Colour.Bark, 7, Wood(Colour.Ink, 12, .3f));
        c.Cut(Blob(-170, -60, -250, 110, -210, 310, 0, 390, 210, 310, 250, 110, 170, -60), "#7A5640", 8);
        c.Cut(Blob(-110, 60, -140, 200, 0, 320, 140, 200, 110, 60, 0, 20), "#A9764B", 4, Leaves("#8E5C3C", 44, .4f));
        c.Cut(
            Blob(
                -260,
                -150,
                -230,
                -330,
                -120,
                -300,
                0,
                -330,
                120,
                -300,
                230,
                -330,
                260,
                -150,
                140,
                -20,
                0,
                10,
                -140,
                -20
            ),
            "#A9764B",
            9
        );
        c.BothSides(() => c.Cut(Oval(112, -170, 92), "#E6D3AE", 4));
        c.BothSides(() =>
            c.Cut(
                Join(Strip(D("M60 380 v46"), 16), Strip(D("M84 380 v50"), 16), Strip(D("M108 380 v44"), 16)),
                Colour.Marigold,
                3
            )
        );
    }

    static void Hedgehog(SKCanvas c)
    {
        c.Cut(Sketches.Hill(-560, 330, -100, 300, 560, 340), Colour.Leaf, 8, Leaves(Colour.Moss, 60, .4f));
        c.Cut(
            D("M-160 330 C-240 60 -60 -150 140 -120 C360 -90 440 130 380 330Z"),
            "#7A5640",
            9,
            Flecks("#A9764B", 60, 6)
        );
        // The face goes over the front of the body, so it has to be cut after it, and the ear
        // after both.
        c.Cut(
            D("M-110 330 C-200 350 -330 280 -430 180 C-440 130 -330 60 -230 50 C-130 50 -90 160 -110 330Z"),
            "#E8C49A",
            7
        );
        c.Cut(Oval(-190, 60, 38), "#D6A474", 5);
        foreach (var x in new[] { -90f, 40f, 200f, 320f })
            c.Cut(Oval(x, 338, 44, 22), "#D6A474", 5);
        foreach (var (x, y) in new[] { (-420f, 420f), (-250f, 450f), (430f, 430f) })
            Props.Mushroom(c, x, y, .5f);
    }

    static void Boat(SKCanvas c)
    {
        Props.Sun(c, -330, -330, 64);
        Props.Cloud(c, 290, -380, .8f);
        // The mast is 24 wide around x 20. Its foot at 190 is hidden by the hull, which starts at
        // 170 and is cut later.
        c.Cut(Strip(D("M20 190 V-330"), 24), Colour.Bark, 7, Wood(Colour.Ink, 9, .3f, true));
        // The sails are dashes without paper. They start at 52 and -14, about 20 clear of the mast
        // on either side.
        GameParts.Dashes(c, D("M52 -300 C250 -200 300 0 290 130 H52Z"), "#8FA9AE", 7, 24);
        GameParts.Dashes(c, D("M-14 -250 C-150 -150 -230 20 -240 130 H-14Z"), "#8FA9AE", 7, 24);
        c.Cut(
            D("M-370 170 H400 C380 310 290 350 200 350 H-190 C-280 350 -350 290 -370 170Z"),
            Colour.Coral,
            9,
            Wood(Tone(Colour.Coral, -.3f), 26, .35f)
        );
        foreach (var x in new[] { -190f, 10f, 210f })
            c.Cut(Oval(x, 250, 34), Colour.Cream, 4);
        // Two waves, the nearer one 80 lower and cut second. The first lies around 330 to 370 and
        // so covers the keel at 350.
        for (var i = 0; i < 2; i++)
            c.Cut(
                Sketches.Hill(
                    -560,
                    330 + i * 80,
                    -380,
                    370 + i * 80,
                    -190,
                    330 + i * 80,
                    0,
                    370 + i * 80,
                    190,
                    330 + i * 80,
                    380,
                    370 + i * 80,
                    560,
                    330 + i * 80
                ),
                i == 0 ? Colour.Egg : Colour.Teal,
                8
            );
    }

    static void Queen(SKCanvas c)
    {
        c.Cut(
            D("M-330 520 C-320 330 -190 260 0 256 C190 260 320 330 330 520Z"),
            Colour.Lapis,
            9,
            Dots(Tone(Colour.Lapis, .3f), 7, 50, .6f)
        );
        // Hair behind the head, then neck, face and the front of the hair. In this order the face
        // hides the top of the neck, and the front hair the upper edge of the face.
        c.Cut(D("M-210 -60 C-300 60 -270 230 -170 270 H170 C270 230 300 60 210 -60Z"), "#8A4F3A", 6);
        c.Cut(Box(-52, 180, 104, 120, 30), "#E8B48E", 4);
        c.Cut(Blob(-170, 40, -150, -130, 0, -190, 150, -130, 170, 40, 100, 180, 0, 212, -100, 180), "#F0C4A0", 7);
        c.Cut(
            D(
                "M-190 -20 C-190 -190 -90 -230 0 -230 C90 -230 190 -190 190 -20 C120 -60 90 -120 60 -140 C-40 -80 -130 -70 -190 -20Z"
            ),
            "#8A4F3A",
            5
        );
        c.BothSides(() => Look.Cast.Faces.Blush(c, 110, 92, 25));
        c.Cut(Strip(D("M-150 300 Q0 390 150 300"), 30), Colour.Cream, 5);
        // The foot of the crown at -220 lies 10 below the top of the hair, so a crown laid along
        // the dashes sits on the head.
        GameParts.Dashes(
            c,
            D("M-180 -220 L-200 -400 L-100 -310 L0 -440 L100 -310 L200 -400 L180 -220Z"),
            "#B98A92",
            7,
            24
        );
    }

    static void Robot(SKCanvas c)
    {
        c.Cut(Strip(D("M0 -330 V-420"), 14), Colour.Plum, 4);
        c.Cut(Oval(0, -436, 28), Colour.Coral, 5);
        // Arms and legs are cut before the trunk, which then hides their inner ends: an arm starts
        // at x 200 and the trunk reaches 210, a leg starts at y 320 and the trunk ends at 350.
        c.BothSides(() => c.Cut(Strip(D("M200 40 C300 60 330 130 320 210"), 46), "#8C9AAE", 6));
        // A disc with a box taken out makes the claw. The box runs from y 258 to 338 and the disc
        // ends at 306, so the claw is open at the bottom.
        c.BothSides(() => c.Cut(Minus(Oval(320, 250, 56), Box(292, 258, 56, 80, 6)), "#6C7C94", 6));
        c.BothSides(() => c.Cut(Box(60, 320, 84, 130, 14), "#6C7C94", 6));
        c.BothSides(() => c.Cut(Box(40, 430, 130, 50, 22), "#4E5C78", 6));
        c.Cut(Box(-210, -40, 420, 390, 40), "#A9B6C6", 9, Dots("#C2CCD8", 6, 50, .6f));
        c.Cut(Box(-150, 20, 300, 270, 24), "#DDE3EA", 4);
        c.Cut(Box(-180, -330, 360, 270, 50), "#A9B6C6", 9);
        c.Hole(Box(-140, -290, 280, 170, 40), "#2F4450", 7);
        // Five rings on the panel. The middle one is about 97 from the others, more than twice the
        // radius of 44, so no two touch.
        foreach (var (x, y) in new[] { (-72f, 90f), (72f, 90f), (-72f, 220f), (72f, 220f), (0f, 155f) })
            GameParts.Dashes(c, Oval(x, y, 44), "#97A6B8", 6, 20);
        c.BothSides(() => GameParts.Dashes(c, Oval(64, -208, 46), Colour.Egg, 6, 20));
    }
}
