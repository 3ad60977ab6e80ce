/*
 * Builds the genie as one shared jointed puppet: a tree of parts, a drawing function for each
 * paper piece, and a script of named motions that turn, squash and resize them. The tail hangs on
 * the root, the body on the tail, and arms, sash, face and hat on the body, so a turn low down
 * carries what is above it. The script finds parts by name, so names in the tree and the script
 * must change together.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>A genie of paper steam. His root is the spout that he comes from.</summary>
static class GeniePuppet
{
    /// <summary>
    /// Tail, body and upper arms all derive their tones from this one, so a change recolours them
    /// together.
    /// </summary>
    const string Steam = Colour.Lilac;
    const string Cloth = Colour.Teal;

    // Of the neck of his tail, on which his body sways.
    const float Neck = -340;

    /// <summary>
    /// Must stay above Front: static fields are set in the order they are written, and Front would
    /// otherwise be given null.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("Genie");

    /// <summary>
    /// In idle, tail and body turn against each other: at 0 they are at -5 and 5, which add up to
    /// 0, so the chest stays upright while the neck swings. Loops end on the values they begin
    /// with, or they would jump. The last tail and body keys of rise are the first of idle, so one
    /// runs into the other. Host plays idle and tickled by name.
    /// </summary>
    public static readonly Puppet Front = new Puppet("Genie", sheet)
        .Ground(0)
        .Part("root")
        .Part("tail", "root", (0, 0), 0, (c, _) => DrawTail(c), lift: 9)
        .Part("body", "tail", (0, Neck), 2, (c, _) => DrawBody(c), lift: 11)
        .Pair("arm", "body", (172, -66), 1, (c, _) => DrawArm(c), rest: 40, late: .07f)
        .Part("sash", "body", (0, 0), 3, (c, _) => DrawSash(c), lift: 7, sway: 1)
        .Part("face", "body", (0, -158), 4, limit: (-14, 14))
        .Part("eyes", "face", (0, 0), 4, Faces.Pair(54, 25, 1.9f, 1.6f), Faces.Eyes, lift: 0)
        .Part("mouth", "face", (0, 38), 5, Faces.Mouth(30), Faces.Mouths, lift: 0)
        .Part("hat", "body", (-6, -296), 6, (c, _) => DrawHat(c), lift: 7, late: .09f, hop: true)
        .Knowing(
            """
            idle 3.6s loop
              tail         0:-5 1.8:5 3.6:-5
              body         0:5 1.8:-5 3.6:5
              body.squash  0:1 .9:.975 1.8:1 2.7:.975 3.6:1
              arms         0:0 1.6:12 3.6:0

            rise 1.7s
              root.size    0:.06 .5:.5^ .9:1.1! 1.3:1
              tail         .2:-20 .5:18 .8:-12 1.1:7 1.7:-5
              body         .2:20 .5:-24 .8:14 1.1:-7 1.7:5
              arms         .4:-30 .9:110! 1.7:0
              eyes         0:shut 1:wide 1.5:open
              mouth        .6:o 1.4:smile

            snap 1s
              body         .16:-6 .4:5! 1:0
              armR         .14:-16 .36:96! .7:92 1:0
              eyes         .1:happy .8:open
              mouth        .3:open .9:smile

            take 1.2s
              body         .2:6! 1:4 1.2:0
              arms         .18:54! .95:50 1.2:0
              eyes         .1:wide .8:happy 1.15:open
              mouth        .1:open 1:smile

            wonder 1.5s
              body         .3:-9 .8:8 1.5:0
              armR         .3:76! 1.1:70 1.5:0
              eyes         .1:wide 1.2:open
              mouth        .1:o 1.2:smile

            tickled .9s
              body         .1:-7 .25:7 .4:-6 .55:5 .9:0
              body.squash  .1:.93 .3:1.05 .5:.95 .9:1
              arms         .12:64 .3:24 .5:58 .9:0
              eyes         .04:happy .8:open
              mouth        .04:open .8:smile

            conjure 1.6s loop
              tail         0:-6 .8:6 1.6:-6
              arms         0:70 .4:100 .8:70 1.2:100 1.6:70
              body.squash  0:.97 .4:1.03 .8:.97 1.2:1.03 1.6:.97
              eyes         0:happy
              mouth        0:smile

            fold 1.1s hold
              root.size    0:1 .25:1.1 1:.05v
              tail         .3:-14 .6:18 .9:-20
              arms         .2:140! .9:150
              eyes         0:happy
              mouth        0:open
            """
        );

    /// <summary>
    /// Drawn upwards from the root, so y is negative. The top at -372 goes 32 past the neck, so
    /// that no gap opens when the body turns.
    /// </summary>
    static void DrawTail(SKCanvas c) =>
        c.Cut(
            D(
                "M0 0 C70 -50 -66 -92 -74 -160 C-82 -230 -170 -250 -150 -372 L156 -372 C160 -250 54 -236 46 -160 C38 -92 66 -50 0 0Z"
            ),
            Tone(Steam, -.16f),
            9,
            (k, _) =>
            {
                // Each curl sits 66 above the one before: the left ends run from -30 to -294,
                // which stays below the neck.
                for (var curl = 0; curl < 5; curl++)
                    k.Ink(
                        D($"M-220 {-30 - curl * 66} Q0 {24 - curl * 66} 220 {-60 - curl * 66}"),
                        Tone(Steam, .3f),
                        15,
                        .5f
                    );
            }
        );

    static void DrawBody(SKCanvas c)
    {
        // A part is drawn from its own joint, here the neck. This shift lets the shapes be given
        // from the root, as in the tail: the puff at -470 lands 130 above the neck.
        c.Translate(0, -Neck);
        var puffs = Join(
            Oval(0, -470, 186, 156),
            Oval(-150, -400, 76, 68),
            Oval(150, -404, 78, 70),
            Oval(-126, -566, 84, 74),
            Oval(118, -576, 88, 76),
            Oval(0, -616, 92, 70),
            Oval(-60, -366, 96, 62),
            Oval(70, -364, 92, 60)
        );
        c.Cut(puffs, Steam, 11, Dots(Tone(Steam, .3f), 7, 52, .35f));
        c.Cut(
            Blob(0, -592, 104, -570, 140, -474, 96, -388, 0, -370, -96, -388, -140, -474, -104, -570),
            Colour.Cream,
            4
        );
    }

    /// <summary>
    /// Hangs down from the shoulder at 0, 0. The cuff, from 70 to 100, covers the strip's end at 88
    /// and meets the hand, whose top is at 93.
    /// </summary>
    static void DrawArm(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q10 44 0 88"), 52), Tone(Steam, -.16f), 6);
        c.Cut(Box(-31, 70, 62, 30, 12), Colour.Marigold, 4);
        c.Cut(Oval(0, 128, 37, 35), Colour.Cream, 5);
        c.Brad(0, 0, 8);
    }

    static void DrawSash(SKCanvas c)
    {
        // The same shift as for the body; without it the band would sit 340 too high, instead of
        // across the neck.
        c.Translate(0, -Neck);
        c.Cut(
            Blob(-164, -372, -60, -342, 60, -342, 166, -374, 158, -326, 0, -286, -158, -324),
            Cloth,
            7,
            Stripes(Colour.Cream, 12, 44, 14, .8f)
        );
        c.Cut(
            D("M40 -320 L92 -330 L112 -232 L62 -220Z"),
            Tone(Cloth, -.12f),
            6,
            Stripes(Colour.Cream, 12, 36, 80, .8f)
        );
    }

    static void DrawHat(SKCanvas c)
    {
        // Before the cuts, so that all pieces of the hat lean together.
        c.RotateDegrees(-8);
        c.Cut(D("M-74 10 L-54 -96 Q0 -112 54 -96 L74 10 Q0 36 -74 10Z"), Cloth, 7, Dots(Colour.Marigold, 6, 34, .7f));
        c.Cut(D("M-76 -14 Q0 14 76 -14 L78 14 Q0 44 -78 14Z"), Colour.Marigold, 4);
        c.Cut(Oval(0, -104, 13), Colour.Marigold, 3);
        c.Ink(D("M0 -104 Q60 -112 84 -60"), Colour.Marigold, 6);
        // Hung at the end of the thread, 84, -60, so the two must move together.
        c.Cut(Move(Faces.Feather(44, 15), 84, -56), Colour.Marigold, 4);
    }
}
