/*
 * Builds Vedud as one shared Puppet: a tree of paper parts, each with its own drawing method, and
 * a script of named motions that move them. The script speaks to the parts by name and picks looks
 * such as the belly's, which reach the drawing method as text. Names therefore have to agree in
 * three places: the script, the list of parts and the drawing code. Callers play motions by name
 * too, as TapOnVedud does with "giggle".
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Origin.VedudRedo;

/// <summary>Vedud: a cardboard radio on springs. His ears are horns, which come out when he listens.</summary>
public static class VedudPuppet
{
    const string Card = "#D9A066";

    /// <summary>
    /// Has to stand above Front, which takes it while the static fields are being filled from top
    /// to bottom.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("Vedud", zoom: 1.2f);

    /// <summary>
    /// Each line of the script names a part and gives pairs of seconds and value. Looping motions
    /// end on the values they began with, or they would jerk at the seam; only belly.turn runs on,
    /// from 0 to 45. Parts name a parent that comes before them, and their places count from its
    /// pivot, upwards being negative: neck at -44 - 164 = -208, head at -238, face at -312. A
    /// larger layer lies further in front. The arms' motions stay between -14 and 128, within their
    /// limit of -40 to 170.
    /// </summary>
    public static readonly Puppet Front = new Puppet("Vedud", sheet)
        .Knowing(
            """
            idle 3.2s loop
              body.squash  0:1 1.5:.96 3.2:1
              arms         0:6 1.7:12 3.2:6
              head         0:-2 1.6:2 3.2:-2
              earL.size    0:.02 3.2:.02
              earR.size    0:.02 3.2:.02
              belly        0:rest
            hush 1.6s loop
              body.squash  0:.95 .8:.97 1.6:.95
              armR         0:128 1.6:128
              armL         0:14 1.6:14
              head         0:5 .8:7 1.6:5
              earL.size    0:.5 .8:.62 1.6:.5
              earR.size    0:.5 .8:.62 1.6:.5
              eyes         0:wide
              mouth        0:o
              belly        0:rest
            listen 1.8s loop
              body.squash  0:1.03 .9:.99 1.8:1.03
              arms         0:34 .9:40 1.8:34
              head         0:-4 .9:4 1.8:-4
              earL         0:-5 .9:6 1.8:-5
              earR         0:-5 .9:6 1.8:-5
              earL.size    0:1 1.8:1
              earR.size    0:1 1.8:1
              eyes         0:open
              mouth        0:smile
              belly        0:listen
            perk .5s
              body.squash  .1:.86 .28:1.1! .5:1
              arms         .28:70! .5:36
              earL.size    0:.02 .12:.02 .32:1.3^ .5:1
              earR.size    0:.02 .16:.02 .36:1.3^ .5:1
              eyes         .1:wide
              mouth        .1:o
              belly        .2:listen
            think 1.6s loop
              body.squash  0:1 .4:.97 .8:1 1.2:.97 1.6:1
              armR         0:118 .8:126 1.6:118
              armL         0:20 1.6:20
              head         0:6 .8:9 1.6:6
              face.y       0:-6 1.6:-6
              belly        0:think
              belly.turn   0:0 1.6:45/
              earL.size    0:.02 1.6:.02
              earR.size    0:.02 1.6:.02
            puzzled 1.8s
              body         .2:-5 1.3:-5 1.8:0
              head         .25:17! 1.3:14 1.8:0
              armL         .3:96! 1.3:90 1.8:6
              earL.size    .1:.02 .35:.8! 1.3:.8 1.6:.02
              earR.size    .1:.02 .45:.5! 1.3:.5 1.6:.02
              earL         .35:-30 1.3:-24 1.6:0
              eyes         .2:wide 1.5:open
              mouth        .2:o 1.5:smile
            giggle 1.4s
              body.squash  .1:.9 .2:1.06 .3:.92 .4:1.06 .5:.92 .6:1.05 .75:.94 .9:1
              body         .2:4 .4:-4 .6:4 .8:-3 1:0
              arms         .2:60 1:56 1.4:6
              eyes         .1:happy 1.2:open
              mouth        .1:open 1.2:smile
            leap 1.5s
              body.squash  .2:.7 .32:1.16^ .75:1.05 .98:1 1.08:.72v 1.3:1.06 1.5:1
              arms         .2:-14 .4:128^ .9:118 1.08:40 1.5:6
              legs         .2:0 .42:26 .8:14 .98:0
              earL.size    0:.02 .16:.02 .28:1.35! .9:1 1.2:.02
              earR.size    0:.02 .16:.02 .28:1.35! .9:1 1.2:.02
              earL         .28:-46 .9:-38 1.2:0
              earR         .28:-46 .9:-38 1.2:0
              eyes         .2:happy 1.05:shut 1.2:open
              mouth        .2:open 1.1:smile
              belly        .2:listen 1.2:rest
            sing .8s loop
              body.squash  0:.94 .2:1.08 .4:.94 .6:1.08 .8:.94
              body         0:-4 .4:4 .8:-4
              arms         0:70 .4:110 .8:70
              earL.size    0:1 .2:1.15 .4:1 .6:1.15 .8:1
              earR.size    0:1 .2:1.15 .4:1 .6:1.15 .8:1
              eyes         0:happy
              mouth        0:open
              belly        0:listen
            pointL 1.6s
              body         .14:4 .4:-5! 1.2:-5 1.6:0
              head         .4:-7! 1.2:-7 1.6:0
              armL         .14:-14 .42:82! .7:70 .95:84 1.2:74 1.6:6
              face.x       .4:-12 1.2:-12 1.6:0
            pointR 1.6s
              body         .14:-4 .4:5! 1.2:5 1.6:0
              head         .4:7! 1.2:7 1.6:0
              armR         .14:-14 .42:82! .7:70 .95:84 1.2:74 1.6:6
              face.x       .4:12 1.2:12 1.6:0
            """
        )
        .Ground(190)
        .Part("root")
        .Pair("leg", "root", (41, -52), -2, DrawLeg)
        .Part("body", "root", (0, -44), 0, DrawBody, lift: 8)
        .Part("belly", "body", (0, -74), 1, DrawBelly, "rest listen think", lift: 4, soft: true)
        .Pair("arm", "body", (100, -134), 3, DrawArm, rest: 8, limit: (-40, 170), late: .05f)
        .Part("neck", "body", (0, -164), 1, DrawNeck, soft: true)
        .Part("head", "neck", (0, -30), 6, DrawHead, lift: 7, late: .04f)
        .Part("curl", "head", (44, -148), 5, (c, _) => Faces.Curl(c, Colour.Coral, 1.2f), loose: 1, sway: 2)
        .Part("earL", "head", (-104, -76), 5, (c, _) => DrawHorn(c, -1), lift: 5)
        .Part("earR", "head", (104, -76), 5, (c, _) => DrawHorn(c, 1), lift: 5)
        .Part("muffs", "head", (0, -76), 8, DrawMuffs, "none woolly", lift: 5)
        .Part("face", "head", (0, -74), 7, limit: (-14, 14), soft: true)
        .Part("eyes", "face", (0, -4), 7, Faces.Pair(34, 16), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 25), 7, Faces.Mouth(13), Faces.Mouths, lift: 0, soft: true);

    static void DrawLeg(SKCanvas c, string look)
    {
        c.Cut(Box(-15, -8, 30, 44, 6), Colour.Teal, 3, Stripes(Tone(Colour.Teal, .25f), 6, 13, 90, .6f));
        c.Cut(D("M-37 52 Q-37 24 0 22 Q38 24 37 52Z"), Colour.Coral, 4);
    }

    static void DrawBody(SKCanvas c, string look)
    {
        c.Cut(Poly(22, -92, 6, -98, -166, 98, -166, 92, 6), Card, 0, Corrugated);
        c.Cut(Box(-98, -166, 196, 20, 6), Tone(Card, -.28f), 3);
        foreach (var side in (int[])[-1, 1])
            c.Brad(side * 78, -8, 6);
    }

    static void DrawBelly(SKCanvas c, string look)
    {
        c.Cut(Scallop(0, 0, 70, 18, .03f), Colour.Coral, 0);
        // Until the method returns, drawing happens inside the hole. The resting look depends on
        // that: its dots fill a square reaching 60 to each side, while the hole has a radius of
        // only 52.
        using var _ = c.InHole(Oval(0, 0, 52), look == "listen" ? "#FFE6A8" : "#5A4058", 6);
        DrawInside(c, look);
    }

    static void DrawInside(SKCanvas c, string look)
    {
        if (look == "think")
        {
            // The cogs touch: their radii add up to 47, and their centres are 36 across and 30
            // down apart, which is about 46.9. Move or resize one, and the other has to follow.
            GameParts.Cog(c, -16, -10, 27, 8, Colour.Marigold, 10, 3);
            GameParts.Cog(c, 20, 20, 20, 7, Colour.Egg, 0, 3);
        }
        else if (look == "listen")
            for (var bar = -3; bar <= 3; bar++)
            {
                // Half the height of a bar, as it grows both up and down from the middle. The
                // cosine makes the row uneven yet the same on both sides: 36 in the middle, then
                // about 18, 33 and 29 outwards.
                var height = 12 + 24 * MathF.Abs(MathF.Cos(bar * 1.3f));
                c.Cut(Box(bar * 14 - 4.5f, -height, 9, 2 * height, 4), Colour.Coral, 1.5f, null, 0);
            }
        else
            Dots(Colour.Rose, 4.4f, 17, 1)(c, new SKRect(-60, -60, 60, 60));
    }

    static void DrawArm(SKCanvas c, string look)
    {
        // Four rings follow each other without a gap, from -4 to 56. The hand begins at 50 and
        // covers the last end. The arm hangs straight down from its brad, which marks the pivot it
        // turns about.
        for (var ring = 0; ring < 4; ring++)
            c.Cut(Box(-14, ring * 15 - 4, 28, 15, 6), ring % 2 == 0 ? Colour.Teal : Tone(Colour.Teal, .25f), 2);
        c.Cut(Oval(0, 70, 20, 20), Colour.Cream, 3);
        c.Brad(0, 0, 6);
    }

    static void DrawNeck(SKCanvas c, string look)
    {
        // Rings are 13 high but only 11 apart, so they overlap by 2 and no gap shows. The middle
        // one is 4 pixels narrower on each side, which makes the stack look like a spring.
        for (var ring = 0; ring < 3; ring++)
            c.Cut(
                Box(-30 + ring % 2 * 4, -10 - ring * 11, 60 - ring % 2 * 8, 13, 6),
                ring % 2 == 0 ? Colour.Teal : Tone(Colour.Teal, .25f),
                2
            );
    }

    static void DrawHead(SKCanvas c, string look)
    {
        c.Cut(Poly(30, -112, 4, -118, -154, 118, -154, 112, 4), Card, 0, Corrugated);
        c.Cut(Box(-92, -160, 184, 18, 8), Tone(Card, -.28f), 3);
        c.Cut(Box(-98, -134, 196, 120, 52), Colour.Teal, 3);
        // Leaves a teal rim of 10 pixels all round. The middle of the hole is at -74, which is
        // where the face is attached; the two have to move together.
        c.Hole(Box(-88, -124, 176, 100, 44), Colour.Cream, 7);
    }

    /// <summary>
    /// The side mirrors every x, with -1 for left. The horn starts at the pivot and reaches 114
    /// pixels outwards. At the script's size of .02 that is about 2 pixels, and as the pivot lies
    /// inside the head's edge and on a layer behind it, the horn disappears there without being
    /// switched off.
    /// </summary>
    static void DrawHorn(SKCanvas c, int side)
    {
        c.Cut(Strip(Line(0, 0, side * 34, -8), 20), Colour.Teal, 3);
        c.Cut(
            D($"M{side * 30} -20 Q{side * 62} -30 {side * 92} -74 L{side * 92} 58 Q{side * 62} 14 {side * 30} 4Z"),
            Colour.Marigold,
            6,
            Stripes(Tone(Colour.Marigold, -.18f), 4, 18, 90, .5f)
        );
        c.Cut(Oval(side * 92, -8, 22, 68), Tone(Colour.Marigold, .35f), 4);
        c.Hole(Oval(side * 93, -8, 14, 54), "#8A4A3C", 7);
    }

    static void DrawMuffs(SKCanvas c, string look)
    {
        c.Cut(Strip(D("M-116 0 Q-112 -104 0 -106 Q112 -104 116 0"), 18), Colour.Rose, 4);
        foreach (var side in (int[])[-1, 1])
        {
            // The cups sit at the edge of the head and at the height of the ears, on a higher
            // layer, so they cover the place where the horns come out.
            c.Cut(Leafy(side * 118, 2, 40, 46, 11, 3), Colour.Rose, 7, Dots(Colour.Cream, 5, 20, .8f));
            c.Cut(Oval(side * 118, 2, 17), Colour.Coral, 3);
        }
    }

    static void Corrugated(SKCanvas c, SKRect box) => Stripes(Tone(Card, -.16f), 3, 13, 0, .5f)(c, box);
}
