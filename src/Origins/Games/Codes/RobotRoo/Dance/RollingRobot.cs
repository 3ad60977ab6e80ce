/*
 * Builds the two robot puppets, which differ only in name, in the colour of their tin and in the
 * length of their ears. Robot hangs the parts on one another by name, and the methods after it
 * draw them, each around its own joint at (0, 0). The script is Rolling followed by the steps from
 * DanceSteps, so a robot dances like the hoppers and has motions for rolling, dozing and mishaps
 * besides. The hoop is drawn by Hoppers.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>The robot that does just what the child has laid. It rolls on one wheel, and its head sits on a spring.</summary>
static class RollingRobot
{
    /// <summary>
    /// Has to be set before the two robots, which take it while they are built; static fields are
    /// set in the order of the text.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("rolling robots", zoom: 1.3f);

    public static readonly Puppet Roo = Robot("Robot Roo", Colour.Teal, ears: 112);
    public static readonly Puppet Bilby = Robot("Robot Bilby", "#E7A24B", ears: 170);

    /// <summary>
    /// Each mishap is named as DanceSteps.MishapOf makes the name, and lasts 1.5 seconds like
    /// MishapSeconds. Several start where their step is at its fullest, such as Reach with the arms
    /// at 124 and Bow with the body at 34 and the head at 18. Wheels that are set back to 0 within
    /// a hundredth of a second have made full turns, -1080 for Airplane and 1440 for Headstand, so
    /// the jump can't be seen. The empty line at the end keeps the first heading of
    /// DanceSteps.Motions on a line of its own.
    /// </summary>
    const string Rolling = """
        roll .5s loop
          wheel        0:0 .5:-360/
          body         0:-7 .25:-9 .5:-7
          arms         0:20 .25:30 .5:20
        brake .9s
          body         .16:20! .4:-12 .62:6 .9:0
          body.squash  .16:.9 .4:1.06 .9:1
          arms         .16:90! .5:10 .9:0
          eyes         0:wide .6:open
        doze 2.4s loop
          head.y       0:0 1.2:10 2.4:0
          head         0:6 1.2:13 2.4:6
          body         0:3 1.2:5 2.4:3
          arms         0:-8
          earL         0:-40 1.2:-48 2.4:-40
          earR         0:-40 1.2:-48 2.4:-40
          eyes         0:shut
          mouth        0:sleep
        power-on 1.1s
          spring       .3:spring .96:none
          head.y       .3:0 .46:-96! .62:-60 .78:-84 1:0v
          eyes         0:shut .46:wide .9:happy
          mouth        .46:o .9:smile
          arms         .46:60! .9:0
        say .7s
          head.y       .1:4 .24:-16! .5:0
          arms         .24:50! .7:0
          mouth        .05:open .5:smile
        proud .9s
          body.squash  .15:.88 .35:1.1! .9:1
          arms         .15:-10 .35:110! .7:100 .9:0
          eyes         .1:happy .8:open
          mouth        .1:open .8:smile
        Reach-mishap 1.5s
          arms         0:124 .2:124 1.05:130 1.4:0
          arms.size    0:1 .5:2.3! .66:2.1 1:2.2 1.16:.8v 1.3:1
          root.y       .5:-30! 1:-24 1.16:0v
          eyes         0:wide 1.1:shut 1.35:open
          mouth        0:o 1.3:smile
        StarJump-mishap 1.5s
          body.squash  .1:.6 .2:1.2^ .9:1 1.02:.55 1.2:1.12! 1.5:1
          root.y       .12:0 .46:-1100^ .6:-1100 .96:0v
          root         .46:0 .6:180 .9:180 1.1:0
          arms         .2:120 .9:120 1.1:60 1.5:0
          eyes         0:wide 1:shut 1.4:open
          mouth        0:o 1.4:smile
        Clap-mishap 1.5s
          arms         0:-70 .1:40 .24:-84! 1:-84 1.2:60! 1.5:0
          head.squash  .2:1 .28:.42! .95:.46 1.12:1.3! 1.3:.94 1.5:1
          earL         .28:-50! .95:-50 1.12:20! 1.5:0
          earR         .28:-50! .95:-50 1.12:20! 1.5:0
          eyes         .24:wide 1.2:open
          mouth        .24:o 1.2:smile
        Airplane-mishap 1.5s
          arms         0:62 1.2:62 1.5:0
          root.y       .1:0 .4:-330^ .7:-420 .96:-300 1.24:0v
          root.x       .1:0 .4:-190 .7:60 .96:210 1.24:0
          body         .1:-20 .4:-34 .7:30 .96:34 1.24:0
          wheel        0:0 1.24:-1080/ 1.25:0
          eyes         0:wide .5:happy 1.4:open
          mouth        0:open 1.4:smile
        Kick-mishap 1.5s
          wheel.x      0:70 .5:560^ .66:560 1.1:0v
          wheel        0:0 .5:720 .66:720 1.1:0
          body.y       .06:0 .2:58v .3:44 .38:58 1.06:58 1.2:-30^ 1.36:0v
          body.squash  .2:.78 .36:1 1.2:1.1 1.36:.86 1.5:1
          arms         .1:110! .4:30 1:30 1.2:100 1.5:0
          eyes         .1:wide .5:shut .7:open 1.2:happy
          mouth        .1:o 1.2:smile
        Bow-mishap 1.5s
          body         0:34 .9:30 1.2:0
          head.y       0:0 .22:250v .36:170^ .5:250v .6:222^ .7:250v .95:250 1.16:-90! 1.34:0v
          head.x       0:0 .5:60 .7:84 .95:84 1.16:0
          head         0:18 .5:200 .7:196 .95:196 1.16:0
          spring       1:spring 1.34:none
          arms         .3:10 .5:60 .7:10 .9:60 1.16:110! 1.5:0
          eyes         .2:wide 1.3:open
          mouth        .2:o 1.3:smile
        Headstand-mishap 1.5s
          root         0:0 .16:180! 1:180 1.24:0
          root.y       0:0 .16:-404 1:-404 1.24:0
          head.squash  .16:.7 .3:1 .5:.8 .7:1 .9:.8 1.1:1
          wheel        .16:0 1.2:1440/ 1.21:0
          body         .2:0 .4:14 .6:-14 .8:14 1:0
          arms         .2:108 .4:60 .6:120 .8:60 1:108 1.24:0
          eyes         .1:wide 1.3:shut 1.45:open
          mouth        .1:o 1.4:smile
        Hoop-mishap 1.5s
          hoop         0:hoop 1.16:none
          loop         0:hoop 1.16:none
          hoop.y       0:0 .5:-150 .9:-150 1.12:0v
          loop.y       0:0 .5:-150 .9:-150 1.12:0v
          arms         0:62 .4:-30! .9:-30 1.16:90! 1.5:0
          body         0:-12 .2:12 .4:-12 .6:12 .8:-8 1.1:0
          root.y       .9:0 1.04:-60^ 1.18:0v
          eyes         .3:shut 1:wide 1.4:open
          mouth        .3:o 1.4:smile

        """;

    /// <summary>
    /// Parts that move in the shared steps carry the same names as on the hoppers: body, arms,
    /// tail, ears, eyes, mouth, hoop and loop. There are no legs, only a wheel. The spring at layer
    /// 2 lies behind the head at 5, and so do the ears at 4. The face sits at (0, -80), the middle
    /// of the opening that DrawHead cuts, and has to move along with it.
    /// </summary>
    static Puppet Robot(string name, string tin, float ears) =>
        new Puppet(name, sheet)
            .Ground(190)
            .Knowing(Rolling + DanceSteps.Motions)
            .Part("root")
            .Part("hoop", "root", (0, -140), -6, (c, look) => Hoppers.DrawHoop(c, look, isFront: false), "none hoop")
            .Part("wheel", "root", (0, -56), -1, (c, _) => DrawWheel(c, tin), lift: 5)
            .Part("body", "root", (0, -74), 0, (c, _) => DrawBody(c, tin), lift: 7)
            .Part("tail", "body", (40, -10), -4, (c, _) => DrawTail(c, tin), late: .08f)
            .Pair("arm", "body", (62, -138), 3, (c, _) => DrawArm(c, tin), rest: 26, late: .04f)
            .Part("spring", "body", (0, -164), 2, DrawSpring, "none spring", lift: 2)
            .Part("head", "body", (0, -172), 5, (c, _) => DrawHead(c, tin), lift: 6)
            .Part("earL", "head", (-52, -140), 4, (c, _) => DrawEar(c, tin, ears), rest: -17, late: .08f, lift: 4)
            .Part("earR", "head", (52, -140), 4, like: "earL", rest: -17, late: .08f)
            .Part("curl", "head", (0, -150), 4, (c, _) => Faces.Curl(c, Tone(tin, -.2f), .9f), loose: .8f, sway: 2)
            .Part("face", "head", (0, -80), 6, limit: (-11, 11), soft: true)
            .Part("eyes", "face", (0, -5), 7, Faces.Pair(24, 14.5f, 1.75f, 1.6f), Faces.Eyes, lift: 0, soft: true)
            .Part("mouth", "face", (0, 17), 7, Faces.Mouth(11), Faces.Mouths, lift: 0, soft: true)
            .Part("loop", "root", (0, -140), 9, (c, look) => Hoppers.DrawHoop(c, look, isFront: true), "none hoop");

    static void DrawWheel(SKCanvas c, string tin)
    {
        // The radius of 56 is also the height of the wheel's joint above the root, so the wheel
        // just touches the ground. Change both together.
        c.Cut(Oval(0, 0, 56), Colour.Ink, 6);
        c.Cut(Oval(0, 0, 40), Colour.Cream, 2);
        for (var spoke = 0; spoke < 6; spoke++)
        {
            // SinCos gives the sine first, hence y before x. Spoke 1 stands at 1.05 + .3 = 1.35
            // radians and ends near (7.5, 33). A length of 34 stays inside the cream disc of 40.
            var (y, x) = MathF.SinCos(spoke * MathF.Tau / 6 + .3f);
            // A single coral spoke makes the turning visible; six alike would look the same after
            // each sixth of a turn.
            c.Cut(Strip(D($"M0 0 L{34 * x} {34 * y}"), 7), spoke == 0 ? Colour.Coral : Tone(tin, -.2f), 1.5f);
        }
        // Comes last, to cover the middle where the spokes meet.
        c.Brad(0, 0, 9);
    }

    static void DrawBody(SKCanvas c, string tin)
    {
        // The foot of the body goes first, so that the belly, which hangs down to 10 in the
        // middle, overlaps it and no gap opens between them.
        c.Cut(D("M-46 0 L-38 26 H38 L46 0Z"), Tone(tin, -.35f), 3);
        var belly = Poly(26, -56, -166, 56, -166, 78, -4, 0, 10, -78, -4);
        c.Cut(belly, tin, 7, Stripes(Tone(tin, .22f), 5, 26, 90, .4f));
        c.Cut(D("M-48 -74 H48 L54 -20 Q0 -6 -54 -20Z"), Tone(tin, -.18f), 4);
        // Lies from -82 to -67, across the upper edge of the apron at -74, and so hides that edge.
        c.Cut(Box(-52, -82, 104, 15, 6), Colour.Cream, 3);
        foreach (var (x, colour) in new[] { (-30f, Colour.Coral), (0, Colour.Marigold), (30, Colour.Cream) })
            c.Cut(Oval(x, -112, 10), colour, 3);
        c.Brad(-62, -12, 5);
        c.Brad(62, -12, 5);
    }

    static void DrawTail(SKCanvas c, string tin)
    {
        c.Cut(Strip(D("M0 0 C70 10 110 -20 150 -70"), 22), Tone(tin, -.3f), 4, Stripes(Colour.Cream, 4, 16, 30, .5f));
        // Sits just past the end of the strip at (150, -70), and with its radius of 18 covers the
        // cut end, which is 22 wide.
        c.Cut(Oval(154, -78, 18), Colour.Coral, 4);
    }

    static void DrawArm(SKCanvas c, string tin)
    {
        c.Cut(Strip(D("M0 0 V62"), 20), Tone(tin, -.25f), 4, Stripes(Tone(tin, .2f), 4, 12, 90, .6f));
        // The claw is a disc with a wedge taken out. The wedge widens from 18 to 32 and runs down
        // to 112, past the lower edge of the disc at 100, so the claw is open at the bottom.
        c.Cut(Minus(Oval(0, 78, 22), Poly(2, -9, 82, 9, 82, 16, 112, -16, 112)), Colour.Cream, 3);
        c.Brad(0, 0, 6);
    }

    static void DrawSpring(SKCanvas c, string look)
    {
        // The script shows the spring only while the head is off the body, in power-on and at the
        // end of the Bow mishap. With the look none nothing is drawn.
        if (look == "none")
            return;
        // Each coil stands 17 above the last and rises by 8 from left to right. The sixth ends at
        // -8 - 5 * 17 = -93, about as far as the head is thrown: -96 in power-on and -90 after the
        // bow. A higher throw would need more coils.
        for (var coil = 0; coil < 6; coil++)
            c.Cut(
                Strip(D($"M-26 {-coil * 17} Q0 {12 - coil * 17} 26 {-8 - coil * 17}"), 9),
                Tone(Colour.Lilac, coil % 2 * .2f),
                2
            );
    }

    static void DrawEar(SKCanvas c, string tin, float length)
    {
        // The length stretches the ear only upwards; its width stays at 52, so the bilby's ear of
        // 170 is slimmer in shape than the kangaroo's of 112. The rose inside ends at .8 of the
        // length, 136 and about 90.
        c.Cut(Poly(14, -17, 8, -26, -length * .5f, 0, -length, 26, -length * .5f, 17, 8), Tone(tin, -.1f), 4);
        c.Cut(Poly(8, -8, -6, -13, -length * .5f, 0, -length * .8f, 13, -length * .5f, 8, -6), Colour.Rose, 2);
        c.Brad(0, 0, 5);
    }

    static void DrawHead(SKCanvas c, string tin)
    {
        // The neck comes first, so that the helmet covers its upper end.
        c.Cut(Box(-24, -12, 48, 26, 6), Tone(tin, -.35f), 3);
        var helmet = Poly(34, -96, -152, 96, -152, 102, -8, -102, -8);
        c.Cut(helmet, tin, 7, Stripes(Tone(tin, .22f), 5, 30, 90, .35f));
        c.Cut(Oval(0, -80, 74, 66), Tone(tin, .4f), 3);
        // Shares its middle with the pale oval before it and is 11 smaller in both radii, which
        // leaves an even rim. Eyes and mouth are parts of their own and lie over this opening.
        c.Hole(Oval(0, -80, 63, 55), Colour.Cream, 7);
        c.Brad(-84, -24, 5);
        c.Brad(84, -24, 5);
    }
}
