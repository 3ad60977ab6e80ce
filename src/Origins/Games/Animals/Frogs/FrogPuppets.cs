/*
 * Builds the two frog puppets from flat shapes drawn on a Skia canvas. Frog() hangs named parts on
 * one another, gives them their Draw methods and teaches the puppet the motions in Motions; Mrs
 * and Mr differ in name, skin, hat and neckwear. The game asks for motions, parts and looks by
 * plain strings, such as "gape", "jaw" or "fed", so a name changed here must be changed wherever
 * it is played, pinned or worn.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Animals.Frogs;

/// <summary>Mrs. and Mr. Frog, who sit, beg, gulp and burp. What they have eaten shines through their tummies.</summary>
static class FrogPuppets
{
    /// <summary>Looks of the tummy, from empty to round.</summary>
    public static readonly string[] Tummies = ["hungry", "fed", "full", "round"];

    /// <summary>
    /// Static fields are set in the order they are written, and Frog() reads this sheet and Tummies
    /// while Mrs and Mr are being made. Moved below them, it would still be null then.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("hungry frogs", zoom: 1.6f);

    public static readonly Puppet Mrs = Frog("Mrs. Frog", "#8DBB4E", DrawBow, DrawPearls);
    public static readonly Puppet Mr = Frog("Mr. Frog", Colour.Moss, DrawBoater, DrawTie);

    /// <summary>
    /// A motion opens with its name and length, then loop or hold if it has one; the lines below
    /// give a part and its time:value pairs. Some motions hand over to another: gape ends with
    /// skull.y at -40 and jaw.y at 26, just where gulp begins, so the mouth doesn't jump. Others
    /// fit the game's waits: burp opens the mouth at about .5, when Burp lets the firefly out, and
    /// hiccup's .6s ends within the 0.65 s before the next one. Change such numbers on both sides.
    /// </summary>
    const string Motions = """
        say .9s
          body.squash  .1:.94 .25:1.05^ .5:.98 .9:1
          skull.y      .1:0 .25:-12! .5:-4 .75:0
          mouth        .08:open .3:talk .5:open .75:smile
          head         .2:-3 .5:3 .9:0
        beg 1s loop
          body.squash  .14:.86 .32:1.1^ .5:.94 .7:1.04 1:1
          root.y       .2:0 .36:-26^ .52:0v
          arms         0:60 .3:128! .5:100 .7:126 1:60
          eyes         0:wide
          mouth        0:open
        gape .4s hold
          skull.y      .08:6 .26:-40!
          jaw.y        .08:0 .26:26!
          arms         .26:36!
          eyes         0:open
          mouth        0:gape
        gulp 1.7s
          skull.y      0:-40 .12:6! .3:0
          jaw.y        0:26 .12:0!
          body.squash  .1:1.12 .26:.78! .5:1.1 .74:.95 1:1
          belly.size   .2:1 .4:1.25! .8:.94 1.1:1
          arms         .3:20 .6:-6 1.7:0
          eyes         .1:shut .5:happy 1.5:open
          mouth        .12:smile
        burp 1.5s
          body.squash  .34:.78 .5:1.17! .9:.96 1.2:1
          belly.size   .34:1.12 .5:.86! 1:1
          skull.y      .44:0 .52:-44! .92:-34 1.04:0!
          jaw.y        .44:0 .52:26! .92:22 1.04:0!
          arms         .34:-10 .5:64! 1:40 1.5:0
          eyes         .1:shut .5:wide 1.1:happy 1.45:open
          mouth        .46:gape 1.04:smile
        pardon 1.5s
          head         .2:8 1.1:8 1.5:0
          armR         .14:0 .3:150! 1.1:148 1.5:0
          body.squash  .2:.94 1.1:.96 1.5:1
          eyes         .1:shut 1.2:open
          mouth        .1:smile
        no 1.3s
          head         .12:-8 .3:9 .5:-9 .7:8 .95:0
          body.squash  .2:.94 .95:.97 1.3:1
          arms         .2:44! .9:40 1.3:0
          mouth        .1:o 1:smile
        trumpet 1.7s
          body.squash  .4:.8 .56:1.16! 1.2:1.1 1.5:1
          head         .3:7 .56:-12! 1.2:-10 1.5:0
          skull.y      .46:0 .56:-52! 1.2:-44 1.36:0!
          jaw.y        .46:0 .56:32! 1.2:28 1.36:0!
          arms         .4:-10 .56:104! 1.2:92 1.6:0
          eyes         .2:shut 1.3:wide 1.6:open
          mouth        .48:gape 1.36:o 1.6:smile
        hot .5s loop
          root.y       0:0 .12:-16^ .25:0v .37:-16^ .5:0v
          arms         0:130 .25:100 .5:130
          skull.y      0:-14 .25:-8 .5:-14
          eyes         0:wide
          mouth        0:open
        hiccup .6s
          root.y       .08:0 .2:-58^ .4:0v
          body.squash  .08:.84 .2:1.17! .42:.88 .6:1
          arms         .08:10 .2:70! .6:0
          eyes         .06:wide .5:open
          mouth        .06:o .44:smile
        swell 1.2s hold
          belly.size   .3:1.3 .5:1.2 .8:1.7 1:1.6 1.2:2
          body.squash  .3:1.04 .5:1 1.2:1.1
          skull.y      1.2:-12
          arms         .3:40 1.2:96
          eyes         .1:wide
          mouth        .1:o
        whizz .3s loop
          belly.size   0:1.5 .15:1.4 .3:1.5
          body         0:-16 .15:16 .3:-16
          head         0:10 .15:-10 .3:10
          skull.y      0:-40
          jaw.y        0:26
          arms         0:120 .15:60 .3:120
          eyes         0:shut
          mouth        0:gape
        giggle 1.9s
          belly.x      .15:-16 .35:16 .55:-16 .75:16 .95:-14 1.15:14 1.4:0
          body         .15:8 .35:-8 .55:8 .75:-8 .95:7 1.15:-6 1.5:0
          body.squash  .15:.94 .35:1.05 .55:.94 .75:1.05 .95:.95 1.15:1.04 1.5:1
          arms         .15:-16 1.3:-16 1.9:0
          eyes         0:happy 1.7:open
          mouth        0:open 1.6:smile
        sulk 2s
          head         .3:9! 1.5:8 2:0
          body.squash  .3:.9 1.5:.91 2:1
          arms         .3:-12 1.5:-12 2:0
          eyes         .2:shut .9:open
          mouth        .2:o 1.5:smile
        dance 1.2s loop
          root.y       .1:0 .24:-40^ .42:0v .7:0 .84:-40^ 1.02:0v
          body.squash  .08:.88 .24:1.08^ .44:.88 .68:.88 .84:1.08^ 1.04:.88 1.2:.95
          body         0:-7 .3:7 .6:7 .9:-7 1.2:-7
          head         0:6 .3:-6 .6:-6 .9:6 1.2:6
          armL         0:130 .3:40 .6:40 .9:130 1.2:130
          armR         0:40 .3:130 .6:130 .9:40 1.2:40
          eyes         0:happy
          mouth        0:open
        """;

    /// <summary>
    /// A part names its parent and moves with it. Skull and jaw both hang from the head, so they
    /// can move apart to open the mouth, while eyes, mouth and hat go up with the skull. Motions
    /// moves the arm pair as arms, or singly as armL and armR. The belly's looks are Tummies joined
    /// to "hungry fed full round", and DrawBelly gets one of these names.
    /// </summary>
    static Puppet Frog(string name, string skin, Action<SKCanvas> hat, Action<SKCanvas> neck) =>
        new Puppet(name, sheet)
            .Ground(250)
            .Knowing(Motions)
            .Part("root")
            .Part("haunches", "root", (0, 0), -2, (c, _) => DrawHaunches(c, skin), lift: 5)
            .Part("body", "root", (0, -10), 0, (c, _) => DrawBody(c, skin), lift: 7)
            .Part("belly", "body", (0, -66), 1, (c, look) => DrawBelly(c, skin, look), string.Join(' ', Tummies))
            .Pair("arm", "body", (76, -122), 3, (c, _) => DrawArm(c, skin), lift: 4, rest: 24, late: .05f)
            .Part("neck", "body", (0, -146), 4, (c, _) => neck(c), lift: 4)
            .Part("head", "body", (0, -148), 5)
            .Part("jaw", "head", (0, -44), 5, (c, _) => DrawJaw(c, skin), lift: 5)
            .Part("skull", "head", (0, 0), 6, (c, _) => DrawSkull(c, skin), lift: 6)
            .Part("face", "skull", (0, 0), 7, limit: (-9, 9), soft: true)
            .Part("eyes", "face", (0, -104), 7, Faces.Pair(61, 19, 1.5f, 3.4f), Faces.Eyes, lift: 0, soft: true)
            .Part("mouth", "skull", (0, -32), 7, DrawMouth, $"{Faces.Mouths} gape", lift: 0, soft: true)
            .Part("hat", "skull", (0, -132), 8, (c, _) => hat(c), lift: 6, late: .07f, hop: true);

    static void DrawHaunches(SKCanvas c, string skin)
    {
        // Multiplying x by side lets one path serve both legs: it starts at x -40 on the left and
        // 40 on the right.
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(
                D(
                    $"M{side * 40} -10 C{side * 60} -96 {side * 150} -104 {side * 152} -40 C{side * 152} -8 {side * 96} 0 {side * 40} -10Z"
                ),
                Tone(skin, -.16f),
                5,
                Dots(Tone(skin, .12f), 6, 30, .5f)
            );
            foreach (var toe in (int[])[92, 122, 152])
                c.Cut(Strip(Line(side * 100, -10, side * toe, 4), 17), Tone(skin, -.05f), 3);
        }
    }

    /// <summary>
    /// The points mirror each other, such as 92 -74 and -92 -74; move one without its twin and the
    /// body turns lopsided.
    /// </summary>
    static void DrawBody(SKCanvas c, string skin) =>
        c.Cut(
            Blob(0, -168, 62, -150, 92, -74, 80, -4, 0, 12, -80, -4, -92, -74, -62, -150),
            skin,
            7,
            Dots(Tone(skin, -.18f), 7, 38, .4f)
        );

    // A firefly goes on shining.
    static void DrawBelly(SKCanvas c, string skin, string look)
    {
        // The place in Tummies is the number of flies to show, from 0 for hungry to 3 for round.
        // WearTummy stops at the last look, so five flies are drawn like three.
        var flies = Array.IndexOf(Tummies, look);
        // The width grows faster than the height: at round it is 1 + .17 * 3 = 1.51 times as wide,
        // but 1 + .07 * 3 = 1.21 times as high.
        var size = 1 + .17f * flies;
        c.Cut(
            Oval(0, 0, 62 * size, 68 * (1 + .07f * flies)),
            flies == 0 ? Colour.Cream : Tone(Colour.Marigold, .45f),
            3
        );
        if (flies > 0)
            c.Cut(Oval(0, 4, 44 * size, 46 * size), Tone(Colour.Marigold, .7f), 1, null, 0);
        // The folds begin at y -18, 8 and 34. They are inked last, or the glow would cover them.
        for (var fold = 0; fold < 3; fold++)
            c.Ink(
                D($"M{-34 * size} {-18 + fold * 26} Q0 {-4 + fold * 26} {34 * size} {-18 + fold * 26}"),
                Tone(skin, .1f),
                4,
                .6f
            );
    }

    static void DrawArm(SKCanvas c, string skin)
    {
        var colour = Tone(skin, -.12f);
        c.Cut(Strip(D("M0 0 Q10 30 0 66"), 24), colour, 4);
        foreach (var spread in (int[])[-28, 0, 28])
        {
            // Move takes degrees, sine and cosine need radians. The pad sits 26 from the palm at
            // (0, 66), so a spread of 28 puts it at about x -12, y 89; the minus is needed because
            // y runs downwards.
            var tip = float.DegreesToRadians(spread);
            c.Cut(Move(Strip(D("M0 0 V22"), 10), 0, 66, 1, spread), colour, 2);
            c.Cut(Oval(-26 * MathF.Sin(tip), 66 + 26 * MathF.Cos(tip), 8), Colour.Marigold, 2);
        }
        c.Brad(0, 0, 5);
    }

    // Closed, all of it is behind the skull.
    static void DrawJaw(SKCanvas c, string skin)
    {
        // The jaw hangs 44 above the head's origin, so its lowest point, 62, comes to 18, about
        // level with the skull's 16. A deeper chin would show below a shut mouth.
        c.Cut(Blob(-110, 14, 0, 0, 110, 14, 100, 46, 0, 62, -100, 46), Tone(skin, -.1f), 5);
        c.Cut(Blob(-92, 8, 0, -20, 92, 8, 84, 34, 0, 46, -84, 34), "#7A2B3C", 1, null, 0);
        c.Cut(Blob(-50, 26, 0, 8, 50, 26, 44, 38, 0, 46, -44, 38), Colour.Coral, 2, null, .3f);
    }

    static void DrawSkull(SKCanvas c, string skin)
    {
        // These bumps come before the head, which covers their lower part.
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * 62, -106, 45, 44), skin, 6);
        c.Cut(
            Blob(0, -114, 84, -100, 130, -44, 112, 0, 0, 16, -112, 0, -130, -44, -84, -100),
            skin,
            6,
            Dots(Tone(skin, -.18f), 7, 42, .35f)
        );
        // The cream is cut after the head, or it would be hidden. The "eyes" part sits at nearly
        // the same place, 61 to each side at y -104, so the two have to move together.
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Oval(side * 62, -106, 34, 33), Colour.Cream, 3);
            c.Fill(Oval(side * 9, -62, 4, 5), Tone(skin, -.4f));
        }
    }

    static void DrawMouth(SKCanvas c, string look)
    {
        // Faces draws the looks that have no case here, such as "o". Faces.Mouth gives back a
        // drawing method, which is called at once.
        switch (look)
        {
            case "smile":
                c.Ink(D("M-66 -6 Q0 40 66 -6"), Colour.Ink, 6);
                break;
            case "gape":
                // Just a faint lip, as the opening itself comes from skull and jaw moving apart.
                c.Ink(D("M-104 26 Q0 46 104 26"), Tone(Colour.Pine, -.1f), 5, .5f);
                break;
            default:
                Faces.Mouth(look is "open" or "talk" ? 40 : 32)(c, look);
                break;
        }
    }

    static void DrawBow(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 42, 8, .16f), Colour.Rose, 6);
        c.Cut(Scallop(0, 0, 27, 8, .16f), Tone(Colour.Rose, .35f), 3);
        c.Cut(Oval(0, 0, 11), Colour.Marigold, 2);
    }

    static void DrawPearls(SKCanvas c)
    {
        // Nine pearls on a hanging curve: the middle one is at y 16, the outermost at 16 - 16 *
        // 1.1 = -1.6.
        for (var pearl = -4; pearl <= 4; pearl++)
            c.Cut(Oval(pearl * 15, 16 - pearl * pearl * 1.1f, 9), Colour.Cream, 3, null, .2f);
    }

    static void DrawBoater(SKCanvas c)
    {
        // Shifts, shrinks and tilts what follows, so the hat can be drawn upright about its own
        // origin. It holds until the method ends.
        using var _ = c.At(66, -12, .86f, 13);
        var straw = Tone(Colour.Marigold, .3f);
        c.Cut(
            Poly(8, -42, -64, 42, -68, 38, 0, -38, 2),
            straw,
            6,
            Stripes(Tone(Colour.Marigold, -.1f), 3, 12, 90, .5f)
        );
        c.Cut(Box(-40, -28, 79, 22, 3), Colour.Coral, 3);
        // The brim comes last and hides the lower edge of the band.
        c.Cut(Oval(0, 0, 70, 13), straw, 6);
    }

    static void DrawTie(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
            c.Cut(
                Poly(7, 0, 12, side * 54, -10, side * 50, 44),
                side < 0 ? Colour.Coral : Tone(Colour.Coral, -.14f),
                5,
                Dots(Colour.Cream, 4, 17)
            );
        // The knot covers the point where the two wings meet.
        c.Cut(Oval(0, 14, 12), Colour.Marigold, 3);
    }
}
