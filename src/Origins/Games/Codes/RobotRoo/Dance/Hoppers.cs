/*
 * Builds the two animal puppets from paper shapes drawn in code. Hopper hangs the parts on one
 * another by name, from the root outwards, and gives each the method that draws it; isBilby picks
 * the shapes where the two differ, such as scarf or pouch. Both puppets share one sheet and one
 * script, which is Laughing followed by the steps from DanceSteps. The script moves parts by their
 * names, so a renamed part has to be renamed there too. DrawHoop also serves the robots.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>The kangaroo of the day and the bilby of the night. They dance, and laugh about their robots.</summary>
static class Hoppers
{
    /// <summary>
    /// Has to stay above Roo and Bilby: static fields are set in the order of the text, and a
    /// puppet built earlier would be given a null sheet.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("outback hoppers", zoom: 1.3f);

    public static readonly Puppet Roo = Hopper(
        "Roo",
        Mix(Colour.Kraft, Colour.Coral, .32f),
        Tone(Colour.Sand, .25f),
        isBilby: false
    );
    public static readonly Puppet Bilby = Hopper("Bilby", "#9C93BE", Tone(Colour.Lilac, .75f), isBilby: true);

    /// <summary>
    /// The empty line at the end is needed. A raw string drops its last line break, so without that
    /// line the heading of Reach, which DanceSteps.Motions starts with, would run on from the last
    /// line of bound.
    /// </summary>
    const string Laughing = """
        laugh 1.4s
          body.squash  .1:.9 .2:1.05 .3:.9 .4:1.05 .5:.9 .6:1.05 .7:.9 .8:1.04 1.1:1
          body         .15:9 .5:-7 .9:8 1.4:0
          armL         .15:-40 1.1:-40 1.4:0
          armR         .2:70 .35:52 .5:74 .65:52 .8:74 1.1:20 1.4:0
          earL         .2:12 .5:-6 .8:12 1.2:0
          earR         .2:12 .5:-6 .8:12 1.2:0
          eyes         0:happy 1.3:open
          mouth        0:open 1.25:smile
        say .7s
          body.squash  .1:.92 .24:1.06^ .5:.98 .7:1
          arms         .24:50! .7:0
          mouth        .05:open .5:smile
        bound .62s
          body.squash  .08:.8 .2:1.12^ .44:1.04 .54:.82 .62:1
          arms         .1:-10 .3:60 .54:0
          legs         .12:0 .3:-26 .5:0
          tail         .2:-26 .5:12 .62:0
          eyes         .2:happy .56:open
          mouth        .1:open

        """;

    static Puppet Hopper(string name, string fur, string pale, bool isBilby)
    {
        // A part's place is counted from its parent, and the number after it is its layer. The
        // ears at 4 lie behind the head at 5, which hides their roots, and the tail at -4 lies
        // behind the body. The hoop is two parts, hoop at -6 and loop at 9, so that the dancer
        // stands inside it; the script has to switch and move both alike, or the ring comes apart.
        var puppet = new Puppet(name, sheet)
            .Ground(250)
            .Knowing(Laughing + DanceSteps.Motions)
            .Part("root")
            .Part("hoop", "root", (0, -128), -6, (c, look) => DrawHoop(c, look, isFront: false), "none hoop", lift: 3)
            .Part("legL", "root", (-56, 0), -1, (c, _) => DrawLeg(c, fur, -1), lift: 4)
            .Part("legR", "root", (56, 0), -1, (c, _) => DrawLeg(c, fur, 1), lift: 4)
            .Part("body", "root", (0, -34), 0, (c, _) => DrawBody(c, fur, pale, isBilby), lift: 7)
            .Part("tail", "body", (30, 0), -4, (c, _) => DrawTail(c, fur, isBilby), lift: 5, late: .06f)
            .Pair("arm", "body", (56, -156), 3, (c, _) => DrawArm(c, fur), rest: 26, late: .04f)
            .Part("head", "body", (0, -186), 5, (c, _) => DrawHead(c, fur, isBilby), lift: 6)
            .Part("earL", "head", (-46, -128), 4, (c, _) => DrawEar(c, fur, isBilby), rest: -20, late: .08f, lift: 4)
            .Part("earR", "head", (46, -128), 4, like: "earL", rest: -20, late: .08f)
            .Part("face", "head", (0, 0), 6, limit: (-8, 8), soft: true);
        // These hang from the face, which draws nothing itself, so that they shift over the head
        // as one. The mouth lies a layer above the muzzle, or the muzzle could cover it.
        return puppet
            .Part("eyes", "face", (0, -86), 7, Faces.Pair(46, 17, 1.48f, 2.35f), Faces.Eyes, lift: 0, soft: true)
            .Part("muzzle", "face", (0, 0), 7, (c, _) => DrawMuzzle(c, pale, isBilby), lift: 3, soft: true)
            .Part(
                "mouth",
                "face",
                (0, isBilby ? -24 : -32),
                8,
                Faces.Mouth(isBilby ? 12 : 17),
                Faces.Mouths,
                lift: 0,
                soft: true
            )
            .Part("loop", "root", (0, -128), 9, (c, look) => DrawHoop(c, look, isFront: true), "none hoop", lift: 5);
    }

    // Its far half lies behind the dancer.
    public static void DrawHoop(SKCanvas c, string look, bool isFront)
    {
        // Outside the Hoop step the part has the look none and leaves nothing on the canvas.
        if (look == "none")
            return;
        // The inner oval sits 6 higher than the outer one, which makes the near rim thicker: 62 -
        // 36 = 26 in front against 62 - 48 = 14 at the back. The box then keeps the half below or
        // above y = 0.
        var ring = Minus(Oval(0, 0, 172, 62), Oval(0, -6, 146, 42));
        c.Cut(
            And(ring, Box(-200, isFront ? 0 : -90, 400, 90, 0)),
            Tone(Colour.Marigold, isFront ? 0 : -.2f),
            3,
            Stripes(Colour.Coral, 14, 60, 20, .8f)
        );
    }

    /// <summary>
    /// The side is -1 or 1 and mirrors the foot by its sign, so that the toes point outwards: from
    /// -26 to about 86 on the right, from 26 to about -86 on the left.
    /// </summary>
    static void DrawLeg(SKCanvas c, string fur, int side)
    {
        c.Cut(Oval(side * 4, -34, 45, 52), Tone(fur, -.06f), 5);
        c.Cut(
            D(
                $"M{-side * 26} 4 Q{-side * 34} -24 0 -26 Q{side * 62} -26 {side * 84} -6 Q{side * 86} 8 {side * 62} 8 H{-side * 8} Q{-side * 22} 8 {-side * 26} 4Z"
            ),
            Tone(fur, -.3f),
            4
        );
    }

    static void DrawBody(SKCanvas c, string fur, string pale, bool isBilby)
    {
        c.Cut(
            Blob("0 -200, 44 -188, 62 -120, 82 -50, 58 8, 0 20, -58 8, -82 -50, -62 -120, -44 -188"),
            fur,
            7,
            Leaves(Tone(fur, -.2f), 34, .25f)
        );
        c.Cut(Blob(0, -160, 34, -140, 54, -60, 42, 0, 0, 10, -42, 0, -54, -60, -34, -140), pale, 3);
        if (isBilby)
        {
            var scarf = D("M-60 -182 Q0 -148 60 -182 L56 -160 Q0 -124 -56 -160Z");
            c.Cut(scarf, Colour.Marigold, 4, Dots(Colour.Cream, 4, 20, .7f));
            return;
        }
        // The upper edge of the pouch and the cream hem after it are the same curve written twice.
        // Change both, or the hem leaves the edge.
        var pouch = D("M-54 -66 Q0 -44 54 -66 Q58 8 0 14 Q-58 8 -54 -66Z");
        c.Cut(pouch, Tone(Colour.Coral, .12f), 4, Dots(Colour.Cream, 4, 22, .7f));
        c.Cut(Strip(D("M-54 -66 Q0 -44 54 -66"), 11), Colour.Cream, 2);
    }

    static void DrawTail(SKCanvas c, string fur, bool isBilby)
    {
        if (isBilby)
        {
            c.Cut(Strip(D("M0 0 C50 20 96 -10 128 -52"), 24), Colour.Ink, 4);
            // The pale tip starts at y = -30, before the dark strip ends at -52, so no gap shows
            // between them.
            c.Cut(Strip(D("M112 -30 Q134 -56 140 -92"), 22), Colour.Cream, 3);
            return;
        }
        var tail = D("M-20 -66 C60 -60 90 24 222 14 C244 14 246 34 224 38 C110 58 10 50 -30 26Z");
        c.Cut(tail, Tone(fur, -.16f), 6, Stripes(Tone(fur, -.3f), 4, 24, 0, .3f));
    }

    static void DrawArm(SKCanvas c, string fur)
    {
        c.Cut(Strip(D("M0 0 Q5 36 0 78"), 28), Tone(fur, -.12f), 4);
        c.Cut(Join(Oval(0, 90, 21, 22), Strip(D("M0 88 L17 76"), 12)), Tone(fur, -.42f), 3);
        c.Brad(0, 0, 5);
    }

    static void DrawEar(SKCanvas c, string fur, bool isBilby)
    {
        // The rose inside is cut from the same two figures, at 78 % of the length and 62 % of the
        // width: about 153 by 26 for the bilby's 196 by 42. Fur is left showing around it at
        // either size.
        var (length, width) = isBilby ? (196f, 42f) : (122f, 33f);
        c.Cut(Move(Faces.Feather(length, width), 0, 0, 1, 180), fur, 4);
        c.Cut(Move(Faces.Feather(length * .78f, width * .62f), 0, -8, 1, 180), Colour.Rose, 2);
    }

    static void DrawHead(SKCanvas c, string fur, bool isBilby)
    {
        var skull = isBilby
            ? Blob("0 -160, 62 -148, 94 -96, 76 -40, 30 2, 0 12, -30 2, -76 -40, -94 -96, -62 -148")
            : Blob("0 -166, 62 -154, 102 -96, 92 -34, 40 2, 0 8, -40 2, -92 -34, -102 -96, -62 -154");
        c.Cut(skull, fur, 7, Leaves(Tone(fur, -.2f), 38, .2f));
        c.Cut(Blob(0, -160, 26, -146, 22, -112, 0, -92, -22, -112, -26, -146), Tone(fur, .2f), 2);
    }

    static void DrawMuzzle(SKCanvas c, string pale, bool isBilby)
    {
        c.Cut(isBilby ? Blob(0, -70, 30, -50, 26, -8, 0, 10, -26, -8, -30, -50) : Oval(0, -32, 56, 39), pale, 3);
        var nose = Blob("0 -66, 18 -60, 12 -46, 0 -40, -12 -46, -18 -60");
        c.Cut(nose, isBilby ? Tone(Colour.Coral, .25f) : Colour.Ink, 3, null, .2f);
        c.Fill(Oval(-6, -60, 5, 3.4f), Colour.Cream, .85f);
    }
}
