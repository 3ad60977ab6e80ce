/*
 * Builds the two puppets that wait in the street, out of jointed parts that share one sheet. Build
 * gives both the same skeleton, face, bag and motions, and takes costume, hat, colours and child
 * number from the caller. The Draw methods paint one part each, measured from that part's joint.
 * Eyes, mouth and bag have several looks, which the motions or the game can change without
 * painting the rest anew.
 */
using Corvanta.Look.Games.TapTheHat;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>A boy as a pumpkin and a girl as a witch. They stand behind the belt, which hides their feet.</summary>
static class TrickOrTreaters
{
    /// <summary>
    /// Sizes the painted head and also places the face on it, at -118 * 1.6 = -188.8. Both must use
    /// this one value, or eyes and mouth slip off the face.
    /// </summary>
    const float BustSize = 1.6f;
    const string Orange = "#E8823C";

    /// <summary>
    /// Needed by Build, so it has to be set before the two puppets below.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("Trick or treaters", zoom: 1.1f);

    public static readonly Puppet Pumpkin = Build("Pumpkin boy", child: 5, Orange, "#F3C9AC", DrawPumpkin, DrawStalk);
    public static readonly Puppet Witch = Build(
        "Witch girl",
        child: 7,
        Colour.Plum,
        Tone(Colour.Kraft, -.3f),
        DrawCape,
        DrawHat
    );

    /// <summary>
    /// A constant, so it is there for the puppets although it is written below them. The names in
    /// it must match the parts and looks in Build, with arms for the pair. Motions that follow each
    /// other share their values: eat starts with the bag at -96 and the arms at 34, where open
    /// holds them, and rise starts at 640, where duck ends.
    /// </summary>
    const string Motions = """
        idle 2.8s loop
          body.squash  0:1 1.4:.98 2.8:1
          head         0:-2 1.4:2 2.8:-2
          arms         0:0 1.4:4 2.8:0
          bag          0:-3 1.4:3 2.8:-3

        open 1s loop
          bag.y        0:-96 .5:-104 1:-96
          bag.size     0:1.2 .5:1.24 1:1.2
          arms         0:34 .5:38 1:34
          head         0:-4 .5:4 1:-4
          eyes         0:wide
          mouth        0:open

        eat 1.3s
          bag.y        0:-96 .2:-60! .45:-110 .7:-70 1.3:0
          bag.squash   .2:.8 .4:1.14! .6:.94 .9:1
          arms         0:34 1.3:0
          body.squash  .2:.93 .45:1.05! .8:1
          eyes         0:happy 1.2:open
          mouth        0:open 1.2:smile

        happy 1.7s
          root.y       .16:0 .36:-70^ .56:0v .64:0 .84:-56^ 1.04:0v
          arms         .1:0 .36:96! .6:60 .84:96 1.1:50 1.7:0
          head         .3:8 .84:-8 1.4:0
          eyes         .1:happy 1.5:open
          mouth        .1:open 1.5:smile

        wonder 1.4s
          head         .2:-12! .6:10 .95:-8 1.4:0
          arms         .2:24 1.1:24 1.4:0
          eyes         .1:wide 1.2:open
          mouth        .1:o 1.2:smile

        duck .7s hold
          body.squash  .14:.86 .4:1.06
          root.y       .16:0 .6:640v

        rise .9s
          root.y       0:640 .55:-30! .9:0
          eyes         0:happy .8:open
          mouth        0:open .8:smile

        dance 1.2s loop
          root.y       0:0 .15:-34^ .3:0v .6:0 .75:-34^ .9:0v 1.2:0
          root         0:-5 .3:5 .6:5 .9:-5 1.2:-5
          arms         0:20 .15:110 .3:40 .6:20 .75:110 .9:40 1.2:20
          head         0:8 .3:-8 .6:-8 .9:8 1.2:8
          bag          0:-14 .3:14 .6:14 .9:-14 1.2:-14
          eyes         0:happy
          mouth        0:open

        tickled .8s
          body         .1:-5 .24:5 .38:-4 .8:0
          arms         .12:50 .3:20 .45:50 .8:0
          eyes         .04:happy .7:open
          mouth        .04:open .7:smile
        """;

    /// <summary>
    /// Each part hangs on the one it names and moves with it, so the bag and arms follow the body
    /// and the face follows the head. The face paints nothing itself. It only carries eyes and
    /// mouth, so that they can shift together within the limit of 8 either way.
    /// </summary>
    static Puppet Build(
        string name,
        int child,
        string cloth,
        string skin,
        Action<SKCanvas> drawCostume,
        Action<SKCanvas> drawHat
    ) =>
        new Puppet(name, sheet)
            .Part("root")
            .Part("body", "root", (0, -40), 1, (c, _) => drawCostume(c), lift: 7)
            .Part("head", "body", (0, -136), 0, (c, _) => DrawHead(c, child, drawHat), lift: 6, late: .04f)
            .Part("face", "head", (0, -118 * BustSize), 2, limit: (-8, 8))
            .Part("eyes", "face", (0, 14), 2, DrawEyes, Faces.Eyes, lift: 0)
            .Part("mouth", "face", (0, 53), 2, Faces.Mouth(19), Faces.Mouths, lift: 0)
            .Pair("arm", "body", (112, -110), 3, (c, _) => DrawArm(c, cloth, skin), lift: 6, rest: -26, late: .05f)
            .Part("bag", "body", (0, -40), 4, DrawBag, looks: "empty full", lift: 8, late: .03f)
            .Knowing(Motions);

    static void DrawHead(SKCanvas c, int child, Action<SKCanvas> drawHat)
    {
        // Eyes and mouth are left out here because they are parts of their own, and would
        // otherwise be seen twice. The hat is painted last and lies over the hair.
        Folk.Bust(c, 0, 0, BustSize, child, new Pose { Eyes = "none", Mouth = "none" });
        drawHat(c);
    }

    // The cheeks are on the head already.
    static void DrawEyes(SKCanvas c, string look)
    {
        Faces.Eye(c, -43, 0, 20, look);
        Faces.Eye(c, 43, 0, 20, look);
    }

    /// <summary>
    /// The sleeve is a shade darker than the costume, so that the arm stands out in front of it.
    /// </summary>
    static void DrawArm(SKCanvas c, string cloth, string skin) =>
        Folk.Arm(c, 0, 0, 1.5f, 0, Tone(cloth, -.14f), skin, 66);

    // A bucket like a pumpkin's grin, for the treats.
    static void DrawBag(SKCanvas c, string look)
    {
        // The order gives the bucket its depth: handle, dark opening, treats if the look is full,
        // and then the front, which hides the lower edges of the treats.
        c.Cut(Strip(D("M-66 -10 Q0 -92 66 -10"), 10), Colour.Bark, 4);
        c.Cut(Oval(0, -8, 74, 20), "#4A2D3E", 2);
        if (look == "full")
            DrawTreats(c);
        c.Cut(D("M-78 -10 Q0 16 78 -10 Q86 74 44 92 H-44 Q-86 74 -78 -10Z"), Colour.Marigold, 8);
        foreach (var side in new[] { -1, 1 })
            c.Fill(Poly(3, side * 30 - 14, 40, side * 30, 18, side * 30 + 14, 40), Colour.Ink, .85f);
        c.Fill(D("M-36 54 Q0 66 36 54 Q26 80 0 80 Q-26 80 -36 54Z"), Colour.Ink, .85f);
    }

    static void DrawTreats(SKCanvas c)
    {
        foreach (
            var (x, y, colour) in new[] { (-6, -34, Colour.Teal), (-42, -18, Colour.Coral), (40, -20, Colour.Lilac) }
        )
            c.Cut(Oval(x, y, 26), colour, 4, Stripes(Tone(colour, .4f), 6, 16, 35, .6f));
    }

    static void DrawPumpkin(SKCanvas c)
    {
        // The body's joint is 40 above the root, so this moves the origin back down to the root.
        // The ribs then reach to 56 below it.
        c.Translate(0, 40);
        foreach (
            var (x, width, tone) in new[]
            {
                (-122, 62, -.1f),
                (122, 62, -.1f),
                (-66, 78, 0),
                (66, 78, 0),
                (0, 76, .14f),
            }
        )
            c.Cut(Oval(x, -70, width, 126), Tone(Orange, tone), 5, Stripes(Tone(Orange, -.2f), 3, 26, 0, .25f));
        // Seven leaves make a collar, fanned out from -96 to 96 degrees in steps of 32, so the
        // fourth stands at 0 and the sides mirror each other.
        for (var i = 0; i < 7; i++)
            c.Cut(Move(Faces.Feather(66, 28), 0, -196, 1, -96 + i * 32), i % 2 == 0 ? Colour.Leaf : Colour.Moss, 4);
    }

    static void DrawStalk(SKCanvas c)
    {
        // Moves the origin from the head's joint to the root: 136 from head to body and 40 from
        // body to root make 176. The heights below are therefore measured from the root.
        c.Translate(0, 176);
        c.Cut(
            D("M-66 -424 Q-96 -486 0 -494 Q96 -486 66 -424 Q0 -452 -66 -424Z"),
            Orange,
            6,
            Stripes(Tone(Orange, -.25f), 5, 30, 0, .5f)
        );
        c.Cut(Strip(D("M0 -486 Q0 -520 26 -530"), 19), Colour.Moss, 4);
    }

    static void DrawCape(SKCanvas c)
    {
        // Back to the root, as in DrawPumpkin. The hem lies 40 below it.
        c.Translate(0, 40);
        c.Cut(
            D("M-84 -176 Q0 -140 84 -176 Q176 -100 186 40 H-186 Q-176 -100 -84 -176Z"),
            Colour.Plum,
            6,
            Dots(Colour.Marigold, 6, 44, .6f)
        );
        // The collar is cut after the cape, whose neckline it covers.
        c.Cut(D("M-84 -178 Q0 -130 84 -178 L70 -128 Q0 -96 -70 -128Z"), Colour.Coral, 4);
    }

    /// <summary>
    /// Measured from the head's joint without moving the origin, unlike DrawStalk, so -264 here is
    /// as high as -440 there.
    /// </summary>
    static void DrawHat(SKCanvas c) => HatParts.Hat(c, 0, -264, 1.06f, 4, Colour.Plum, Colour.Coral, null, -5);
}
