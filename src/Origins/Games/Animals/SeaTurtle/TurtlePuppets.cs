/*
 * Puts together three puppets from named parts, most of them hung on another part, and gives each
 * puppet a script of its moves. A script speaks of parts by name, as in "head" or "head.x", so a
 * part and its lines there must be renamed together. Shelly borrows her limbs from PatchworkTurtle
 * and gets only her face here, while the octopus and the baby are drawn by the methods below.
 * Static fields are set from top to bottom, so Shells and sheet must stay above the puppets.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>Shelly, who rows with four flippers; her children; and the octopus that blows words.</summary>
static class TurtlePuppets
{
    const string Octopink = "#B4556A";

    /// <summary>The papers of the babies' shells, as looks.</summary>
    public static readonly string[] Shells = ["coral", "marigold", "rose", "cream", "teal", "mustard"];

    static readonly Sheet sheet = Puppet.NewSheet("sea turtle", zoom: 1.2f);

    /// <summary>
    /// A move begins with its name and length; the lines under it give a part's values at their
    /// times. Numbers in a looping move end as they began, or the part would jump at each round.
    /// Turtle.Row changes between idle, swim and race only, and does not break into munch or
    /// bounce. Bounce brings the flippers back to 4, 26 and -24, where idle begins, and its 1.2
    /// seconds are over before the 1.4 for which Turtle stays dazed.
    /// </summary>
    const string Strokes = """
        idle 3.2s loop
          flip1        0:4 1.6:26 3.2:4
          flip2        0:26 1.5:42 3.2:26
          flip3        0:-24 1.7:-2 3.2:-24
          flip4        0:8 1.6:24 3.2:8
          head         0:1 1.6:-3 3.2:1
          head.y       0:0 1.6:-5 3.2:0
        swim 1.5s loop
          flip1        0:-42 .5:58 1.5:-42
          flip2        0:8 .62:50 1.5:8
          flip3        0:-52 .55:38 1.5:-52
          flip4        0:-4 .66:36 1.5:-4
          root         0:2 .5:-3 1.5:2
          head         0:-2 .5:4 1.5:-2
          head.x       0:0 .5:9 1.5:0
        race .56s loop
          flip1        0:-52 .2:66 .56:-52
          flip2        0:6 .24:60 .56:6
          flip3        0:-60 .22:50 .56:-60
          flip4        0:-8 .26:44 .56:-8
          root         0:1 .2:-2 .56:1
          head.x       0:8 .2:14 .56:8
          eyes         0:happy
          mouth        0:open
        munch .62s
          head         .08:-13 .2:7! .34:-5 .48:3 .62:0
          head.x       .08:16 .34:4 .62:0
          eyes         .14:happy .56:open
          mouth        0:open .18:smile .3:open .42:smile
        bounce 1.2s
          head.x       .08:-66! .7:-60 1.2:0
          flip1        .1:96! .7:90 1.2:4
          flip2        .1:90! .7:84 1.2:26
          flip3        .1:80! .7:76 1.2:-24
          shell.squash .06:.9 .2:1.06! .5:1
          eyes         .08:shut .8:wide 1.1:open
          mouth        .08:o 1.1:smile
        cheer 1.5s
          flip1        .14:-76! .4:-30 .66:-78 .92:-30 1.5:4
          flip3        .14:-90! .4:-44 .66:-92 .92:-44 1.5:-24
          flip2        .2:70! 1.5:26
          head         .14:-9! .6:7 1:-7 1.5:0
          eyes         .1:happy 1.3:open
          mouth        .1:open 1.3:smile
        crawl 1.1s loop
          flip1        0:-40 .5:34 1.1:-40
          flip2        0:52 .5:10 1.1:52
          flip3        0:20 .5:-50 1.1:20
          root         0:3 .5:-3 1.1:3
          root.y       0:0 .28:-7^ .5:0v .8:-7^ 1.1:0v
        sleep 4.4s loop
          flip1        0:40 4.4:40
          flip2        0:60 4.4:60
          flip3        0:30 4.4:30
          head         0:14 2.2:11 4.4:14
          head.y       0:20 2.2:14 4.4:20
          shell.squash 0:.98 2.2:1.02 4.4:.98
          eyes         0:shut
          mouth        0:sleep
        """;

    /// <summary>
    /// None of these loops, so each brings head and arms back to 0 by its end. In blow the cheeks
    /// swell from .2 to 1.35 at .6 seconds and are empty again at .95, just as the head is thrown
    /// to -9 and the eyes are shut.
    /// </summary>
    const string Games = """
        blow 1.5s
          cheeks.size  0:.2 .6:1.35! .95:.2
          head.squash  .5:1.08 .9:.86! 1.4:1
          head         .5:4 .9:-9! 1.4:0
          arms         .5:-5 .9:7! 1.5:0
          eyes         .4:wide .9:shut 1.3:open
          mouth        .1:o 1.2:smile
        clap 1.5s
          root.y       .1:0 .26:-46^ .44:0v .6:0 .76:-40^ .94:0v
          head.squash  .1:.86 .28:1.1^ .48:.88 .62:.86 .78:1.08^ 1:.92 1.4:1
          arms         .12:-12 .3:12! .5:-12 .7:12 .9:-10 1.5:0
          eyes         .1:happy 1.3:open
          mouth        .1:open 1.3:smile
        no 1.2s
          head         .15:-8 .4:8 .65:-7 .9:5 1.2:0
          eyes         .1:wide 1:open
          mouth        .1:o 1:smile
        """;

    /// <summary>
    /// In hop the body is pressed to .78 before the root leaves the ground, is highest at .36 and
    /// down at .58, and is pressed again at .64 by the landing. In eat the mouth opens three times,
    /// at .1, .34 and .6, while the head rocks.
    /// </summary>
    const string Steps = """
        hop .9s
          body.squash  .1:.78 .24:1.16^ .5:1 .64:.8 .9:1!
          root.y       .16:0 .36:-62^ .58:0v
          flips        .1:-10 .3:80! .6:20 .9:0
          eyes         .2:happy .8:open
        eat 1.1s
          head         .1:-8 .26:8 .44:-6 .62:6 .8:0
          body.squash  .1:1.06 .3:.92 .5:1.04 .7:.94 1.1:1
          eyes         .1:happy 1:open
          mouth        .1:open .2:smile .34:open .46:smile .6:open .72:smile
        """;

    /// <summary>
    /// The borrowed body comes with no eyes and no mouth, since these two take their place and
    /// change with the strokes. They hang on its head and so go along when it turns.
    /// </summary>
    public static readonly Puppet Shelly = new Puppet("Shelly at sea", sheet)
        .Knowing(Strokes)
        .WithPartsOf(PatchworkTurtle.Body, new Pose { Eyes = "none", Mouth = "none" })
        .Part("eyes", "head", (76, -46), 1, Faces.Pair(33, 17, 1.65f, 1.35f), Faces.Eyes, lift: 0)
        .Part("mouth", "head", (76, -20), 1, Faces.Mouth(18), Faces.Mouths, lift: 0);

    /// <summary>
    /// The face has no drawing of its own: it carries eyes and mouth, so that both move together
    /// within its limit. The arms lie behind the head, the cheeks between it and the face.
    /// </summary>
    public static readonly Puppet Octopus = new Puppet("Octopus", sheet)
        .Knowing(Games)
        .Part("root")
        .Part("arms", "root", (0, -40), -1, (c, _) => DrawArms(c), lift: 5, sway: 2)
        .Part("head", "root", (0, -30), 0, (c, _) => DrawHead(c), lift: 8)
        .Part("cheeks", "head", (0, -48), 1, (c, _) => DrawCheeks(c), lift: 3, soft: true)
        .Part("face", "head", (0, -92), 2, limit: (-9, 9), soft: true)
        .Part("eyes", "face", (0, 0), 2, Faces.Pair(36, 19, 1.65f, 1.35f), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 36), 2, Faces.Mouth(19), Faces.Mouths, lift: 0, soft: true);

    /// <summary>
    /// The shell names are joined by blanks into the list of looks, so each of them must be a
    /// single word. DrawShell is then given one of them.
    /// </summary>
    public static readonly Puppet Baby = new Puppet("Baby turtle", sheet)
        .Ground(170)
        .Knowing(Steps)
        .Part("root")
        .Pair("flip", "root", (58, -18), -1, (c, _) => DrawFin(c), lift: 4, rest: 62, late: .04f)
        .Part("body", "root", (0, 0), 0, DrawShell, string.Join(' ', Shells), lift: 6)
        .Part("head", "body", (0, -6), 1, (c, _) => DrawBabyHead(c), lift: 5)
        .Part("eyes", "head", (0, -44), 2, Faces.Pair(22, 13, 1.7f, 1.35f), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "head", (0, -24), 2, Faces.Mouth(11), Faces.Mouths, lift: 0, soft: true);

    static void DrawArms(SKCanvas c)
    {
        for (var arm = -3; arm <= 3; arm++)
        {
            // All its points would have x 0, a bare line straight down. Without it there are three
            // arms on each side.
            if (arm == 0)
                continue;
            // Multiplying by the arm's number mirrors the left side and spreads the outer arms:
            // arm 3 starts at 66, swings out to 198 and curls back to 144. Arms -2 and 2 are
            // darker than their neighbours, to stand out from them.
            c.Cut(
                Strip(D($"M{arm * 22} 0 Q{arm * 62} 30 {arm * 66} 66 Q{arm * 66} 94 {arm * 48} 90"), 30),
                Tone(Octopink, arm % 2 == 0 ? -.14f : -.04f),
                5
            );
            foreach (var sucker in (int[])[44, 66])
                c.Cut(Oval(arm * 65, sucker, 6), Colour.Rose, 1.5f, null, .2f);
        }
    }

    static void DrawHead(SKCanvas c)
    {
        c.Cut(
            Blob("0 -206, 78 -180, 108 -106, 92 -22, 40 6, 0 10, -40 6, -92 -22, -108 -106, -78 -180"),
            Octopink,
            9,
            Dots(Tone(Octopink, .2f), 9, 48, .45f)
        );
        c.Cut(
            D("M-82 -168 Q-60 -222 0 -228 Q60 -222 82 -168 Q0 -196 -82 -168Z"),
            Colour.Marigold,
            5,
            Dots(Colour.Cream, 6, 26, .8f)
        );
        c.Cut(Scallop(62, -186, 24, 6, .2f), Colour.Cream, 4);
        c.Cut(Oval(62, -186, 8), Colour.Coral, 2);
    }

    /// <summary>
    /// One part holds both cheeks, so a single size in the script blows up the two. They reach 52 +
    /// 37 = 89 to each side, within the 108 of the head, but about 120 at a size of 1.35, and so
    /// bulge out past it.
    /// </summary>
    static void DrawCheeks(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * 52, 0, 37), Tone(Octopink, .2f), 4);
    }

    /// <summary>
    /// It hangs down from its joint, from -6 to 58, so that a turn swings the tip and not the root.
    /// </summary>
    static void DrawFin(SKCanvas c) => c.Cut(Oval(0, 26, 15, 32), Tone(PatchworkTurtle.Skin, -.1f), 4);

    static void DrawShell(SKCanvas c, string look)
    {
        // The look must be one of Shells, as its place there picks the patch: the two lists have
        // to keep the same order. Shore numbers its eggs by the same patches, so egg 2 has the
        // paper of the "rose" baby.
        var number = Array.IndexOf(Shells, look);
        var paper = PatchworkTurtle.Patches[number];
        // Papers with even numbers get lighter dots and those with odd ones darker checks: coral,
        // 0, is dotted, marigold, 1, is checked.
        c.Cut(
            D("M-80 -6 C-82 -98 -42 -126 0 -126 C42 -126 82 -98 80 -6 Q0 18 -80 -6Z"),
            paper,
            6,
            number % 2 == 0 ? Dots(Tone(paper, .4f), 6, 26, .7f) : Check(Tone(paper, -.3f), 24, .3f)
        );
    }

    static void DrawBabyHead(SKCanvas c) =>
        c.Cut(
            Blob(0, -84, 40, -72, 52, -36, 38, -2, 0, 8, -38, -2, -52, -36, -40, -72),
            PatchworkTurtle.Skin,
            6,
            Dots(Tone(PatchworkTurtle.Skin, -.18f), 5, 26, .35f)
        );
}
