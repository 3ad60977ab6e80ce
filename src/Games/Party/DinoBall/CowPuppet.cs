/*
 * Builds the cow as a tree of paper parts and teaches her the motions written as a table. Build
 * hangs legs, tail, bell and head on the body, and ears and face on the head, so that turning a
 * part takes along what hangs on it. Rows of the table name those parts, and the heads of its
 * blocks are the names Cow plays, so a renamed part or motion must be changed in both places. The
 * drawing methods work around the pivot of their own part.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>The cow from the rhyme, seen from the left. She can gallop, and leap over the moon.</summary>
static class CowPuppet
{
    /// <summary>
    /// Legs, tail and neck are tones of this colour too, so changing it recolours nearly the whole
    /// cow.
    /// </summary>
    const string Hide = Colour.Cream;
    const string Spots = Colour.Plum;

    /// <summary>
    /// Must stay above Side, whose Build reads it while static fields are set in order. Motions is
    /// a constant and may stand below.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("Moon cow", zoom: 1.1f);

    /// <summary>
    /// The table holds rules that are easy to break. Motions marked loop (idle, gallop, doze) end
    /// on the values they begin with, or they would jerk at each turn. "leap" begins where "crouch"
    /// ends, with body 8, foreNear -40 and head 14, for instance, and "land" takes over the body at
    /// 22, where "leap" leaves it. Change such pairs together.
    /// </summary>
    public static readonly Puppet Side = Build().Knowing(Motions);

    // Legs are turned forward by numbers below 0, and shins back by those above.
    const string Motions = """
        idle 3.6s loop
          body.squash  0:1 1.8:.97 3.6:1
          head         0:-2 1.2:3 2.4:-1 3.6:-2
          tail         0:10 .9:-14 1.8:12 2.7:-12 3.6:10
          earL         0:0 1:0 1.1:22 1.2:0 1.3:16 1.4:0 3.6:0
          earR         0:0 2.3:0 2.4:22 2.5:0 3.6:0

        moo 1.5s
          head         .2:10 .45:-22! 1.1:-20 1.5:0
          tail         .2:-20 .5:34! .8:-10 1.1:20 1.5:0
          earL         .3:-24 1.1:-20 1.5:0
          earR         .3:-24 1.1:-20 1.5:0
          bell         .4:18 .6:-16 .8:12 1:-8 1.3:0
          eyes         .2:happy 1.3:open
          mouth        .4:o 1.2:smile

        hop 1.5s
          body.y       .16:22 .32:0! .78:0 .9:26 1.2:0!
          root.y       .2:0 .5:-110^ .8:0v
          body         .16:5 .34:-13! .6:3 .8:6 1.1:0
          foreNear     .16:-30 .34:-52 .6:-30 .78:0 .9:-34 1.2:0
          foreFar      .16:-26 .38:-44 .6:-26 .78:0 .9:-30 1.2:0
          foreNearShin .16:58 .36:74 .7:0 .9:64 1.2:0
          foreFarShin  .16:50 .4:66 .7:0 .9:56 1.2:0
          hindNear     .16:30 .3:-6 .5:40 .78:0 .9:34 1.2:0
          hindFar      .16:26 .3:-6 .54:34 .78:0 .9:30 1.2:0
          hindNearShin .16:-56 .3:0 .5:-30 .78:0 .9:-62 1.2:0
          hindFarShin  .16:-50 .3:0 .54:-26 .78:0 .9:-56 1.2:0
          tail         .3:-20 .55:70! .85:-20 1.2:0
          earL         .3:30 .6:-50! .9:24 1.2:0
          earR         .3:30 .6:-50! .9:24 1.2:0
          bell         .3:-20 .6:24 .85:-26 1.05:16 1.3:0
          eyes         .3:happy 1.3:open
          mouth        .3:open 1.3:smile

        gallop .52s loop
          root.y       0:0 .13:-34^ .28:0v .4:-14^ .52:0v
          body         0:7 .13:2 .28:-8 .4:-2 .52:7
          foreNear     0:34 .2:-56 .36:-20 .52:34
          foreFar      0:20 .1:40 .3:-52 .46:-10 .52:20
          foreNearShin 0:10 .1:78 .26:0 .52:10
          foreFarShin  0:0 .18:78 .36:0 .52:0
          hindNear     0:-44 .14:-30 .3:44 .44:10 .52:-44
          hindFar      0:-30 .08:-44 .38:40 .52:-30
          hindNearShin 0:-8 .2:0 .38:-60 .52:-8
          hindFarShin  0:-40 .08:-8 .28:0 .46:-60 .52:-40
          head         0:-9 .26:9 .52:-9
          tail         0:64 .26:44 .52:64
          earL         0:-40 .26:-24 .52:-40
          earR         0:-40 .26:-24 .52:-40
          bell         0:22 .26:-18 .52:22
          eyes         0:open
          mouth        0:open

        crouch .42s hold
          body.y       .3:34
          body         .3:8
          foreNear     .3:-40
          foreFar      .3:-36
          foreNearShin .3:76
          foreFarShin  .3:70
          hindNear     .3:44
          hindFar      .3:40
          hindNearShin .3:-80
          hindFarShin  .3:-74
          head         .3:14
          earL         .3:20
          earR         .3:20
          eyes         .1:wide
          mouth        .1:smile

        leap 1.5s hold
          body         0:8 .14:-30! .7:-2 1.3:22
          foreNear     0:-40 .16:-84! .8:-66 1.3:-30
          foreFar      0:-36 .2:-72! .8:-56 1.3:-24
          foreNearShin 0:76 .2:30 .6:64 1.2:0
          foreFarShin  0:70 .24:24 .6:56 1.2:0
          hindNear     0:44 .16:70! .8:58 1.3:20
          hindFar      0:40 .2:60! .8:48 1.3:14
          hindNearShin 0:-80 .14:0 .6:-40 1.3:-30
          hindFarShin  0:-74 .18:0 .6:-34 1.3:-26
          head         0:14 .2:-12! .7:-4 1.3:-16
          tail         0:0 .2:-30 .5:84! 1.3:110
          earL         0:20 .2:40 .6:-40! 1.3:-64
          earR         0:20 .2:40 .6:-40! 1.3:-64
          bell         .2:30 .5:-24 .8:20 1.1:-16 1.4:10
          eyes         .1:wide .5:happy
          mouth        .1:o .5:open

        land 1.4s
          body.y       0:0 .12:44! .42:-8 .66:0
          body.squash  .12:.84 .36:1.05! .7:1
          body         0:22 .14:4 .4:-5 .7:0
          foreNear     .12:-46 .42:0
          foreFar      .12:-42 .42:0
          foreNearShin .12:88 .42:0
          foreFarShin  .12:80 .42:0
          hindNear     .14:50 .46:0
          hindFar      .14:46 .46:0
          hindNearShin .14:-92 .46:0
          hindFarShin  .14:-84 .46:0
          head         .16:20! .45:-10 .8:0
          tail         .14:-30! .5:24 .9:0
          earL         .14:50! .5:-16 .9:0
          earR         .14:50! .5:-16 .9:0
          bell         .12:-30 .3:30 .5:-22 .7:14 1:0
          eyes         .06:shut .4:happy 1.3:open
          mouth        .06:o .4:open 1.3:smile

        doze 4s loop
          body.squash  0:1 2:.95 4:1
          head         0:24 2:28 4:24
          tail         0:4 2:-4 4:4
          earL         0:30 2:34 4:30
          earR         0:30 2:34 4:30
          eyes         0:shut
          mouth        0:sleep
        """;

    static Puppet Build()
    {
        // The heights add up to the ground: body at -176, leg 44 below its middle, shin 58 below
        // that and hoof down to 74 make 0. Whoever changes a leg's length must move the body as
        // well.
        var cow = new Puppet("Cow", sheet)
            .Ground(300)
            .Part("root")
            .Part("body", "root", (0, -176), 1, (c, _) => DrawBody(c), lift: 9)
            .Part("tail", "body", (-150, -46), 0, (c, _) => DrawTail(c), rest: 10, late: .08f, loose: .4f);
        // Far legs lie behind at -2 and in a stronger tone than the near ones at 0. They also
        // stand 34 further to the right, 118 beside 84 and -84 beside -118, so that four legs can
        // be seen from the side.
        AddLeg(cow, "foreFar", 118, -2, Tone(Hide, -.16f));
        AddLeg(cow, "hindFar", -84, -2, Tone(Hide, -.16f));
        AddLeg(cow, "foreNear", 84, 0, Tone(Hide, -.05f));
        AddLeg(cow, "hindNear", -118, 0, Tone(Hide, -.05f));
        // The chain can go on from cow because AddLeg has changed this same puppet and returns
        // nothing.
        return cow.Part("bell", "body", (150, 4), 3, (c, _) => DrawBell(c), lift: 5, loose: .4f)
            .Part("head", "body", (132, -44), 4, (c, _) => DrawHead(c), lift: 9, late: .04f)
            .Part("earL", "head", (-20, -128), 3, (c, _) => DrawEar(c), lift: 4, rest: 76, late: .05f)
            .Part("earR", "head", (116, -128), 3, rest: 76, late: .05f, like: "earL")
            .Part("face", "head", (48, -96), 5, limit: (-8, 8))
            .Part("eyes", "face", (0, 0), 5, Faces.Pair(35, 16, 1.9f, 2), Faces.Eyes, lift: 0)
            .Part("mouth", "face", (0, 74), 5, Faces.Mouth(15), Faces.Mouths, lift: 0);
    }

    /// <summary>
    /// A shin hangs on its thigh, so turning the thigh swings both. The table relies on the ending
    /// "Shin", as in foreNearShin.
    /// </summary>
    static void AddLeg(Puppet cow, string name, float x, int z, string colour) =>
        cow.Part(name, "body", (x, 44), z, (c, _) => DrawThigh(c, colour), lift: 4)
            .Part($"{name}Shin", name, (0, 58), z, (c, _) => DrawShin(c, colour), lift: 3);

    /// <summary>
    /// The strip ends at 58, the pivot of the shin, and the brad at 56 marks the knee.
    /// </summary>
    static void DrawThigh(SKCanvas c, string colour)
    {
        c.Cut(Strip(Line(0, -6, 0, 58), 44), colour, 4);
        c.Brad(0, 56, 5);
    }

    static void DrawShin(SKCanvas c, string colour)
    {
        // Narrower than the thigh, 34 against 44, and starting close to the pivot, so the joint
        // stays covered when the knee bends.
        c.Cut(Strip(Line(0, 2, 0, 50), 34), colour, 3);
        c.Cut(D("M-24 74 Q-24 44 0 44 Q24 44 26 74Z"), Spots, 3);
    }

    static void DrawTail(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q-26 44 -12 104"), 13), Tone(Hide, -.1f), 3);
        // The tuft is moved to 98, a little above the strip's end at 104, so that no gap opens
        // between them.
        c.Cut(Move(Faces.Feather(50, 24), -12, 98), Spots, 3);
    }

    static void DrawBody(SKCanvas c)
    {
        // The udder comes before the hide, which covers its upper part; its lower edge at 96 hangs
        // out below the belly.
        c.Cut(Oval(-66, 70, 40, 26), Colour.Rose, 3);
        c.Cut(
            Blob(-166, -14, -140, -74, -40, -84, 76, -84, 148, -62, 168, -6, 128, 56, 0, 74, -124, 64, -162, 34),
            Hide,
            9,
            (k, _) =>
            {
                // Patches reach beyond the hide's points, -180 against -166 on the left and -100
                // against -84 at the top, so they run right up to its edge.
                k.Fill(Blob(-180, -90, -96, -96, -70, -46, -110, -10, -180, -20), Spots);
                k.Fill(Blob(-16, -30, 38, -46, 72, 2, 26, 44, -24, 26), Spots);
                k.Fill(Blob(80, -100, 150, -90, 140, -60, 96, -58), Spots);
            }
        );
    }

    static void DrawBell(SKCanvas c)
    {
        // The clapper reaches from 41 to 59 and is drawn first. The bell ends at 48, so only the
        // lowest 11 show.
        c.Cut(Oval(0, 50, 9), Tone(Colour.Marigold, -.4f), 2);
        c.Cut(D("M-15 4 H15 L26 48 H-26Z"), Colour.Marigold, 4);
        c.Brad(0, 6, 5);
    }

    static void DrawEar(SKCanvas c)
    {
        c.Cut(Faces.Feather(72, 27), Spots, 4);
        c.Cut(Move(Faces.Feather(50, 14), 0, 8), Colour.Rose, 1.5f);
    }

    // A neck, a coral collar, and a face that looks at the child.
    static void DrawHead(SKCanvas c)
    {
        // Neck and collar are drawn around the head's own pivot, so they must come before the
        // shift below.
        c.Cut(Blob(-46, 22, -30, -60, 40, -84, 70, -20, 48, 34, 0, 46), Tone(Hide, -.05f), 6);
        c.Cut(Strip(D("M-34 30 Q20 58 62 20"), 20), Colour.Coral, 3);
        // From here on numbers count from the middle of the face. The shift has to agree with the
        // face part in Build: the eyes' ground at -76 lands at (48 ± 35, -96), just where that
        // part and its pair of eyes are placed.
        c.Translate(48, -20);
        // side mirrors one horn to the other by turning the sign of x. Both come before the skull,
        // which covers their roots.
        foreach (var side in new[] { -1, 1 })
            c.Cut(
                D($"M{side * 38} -128 Q{side * 54} -172 {side * 86} -170 Q{side * 80} -134 {side * 60} -112Z"),
                Colour.Kraft,
                4
            );
        c.Cut(
            Blob(0, -142, 70, -126, 88, -62, 62, -4, 0, 10, -62, -4, -88, -62, -70, -126),
            Hide,
            8,
            (k, _) => k.Fill(Blob(12, -150, 100, -150, 100, -58, 44, -46), Spots)
        );
        // The patch above runs across the right eye's place. These ovals put plain hide under both
        // eyes, so that they stand out equally.
        foreach (var side in new[] { -1, 1 })
            c.Cut(Oval(side * 35, -76, 26, 29), Hide, 2);
        // The muzzle goes over the lower face, from -42 to 38. The mouth part, 74 below the eyes,
        // comes to lie at -2 in these numbers, within the muzzle and under the nostrils.
        c.Cut(Blob(0, -42, 68, -34, 80, 4, 44, 34, 0, 38, -44, 34, -80, 4, -68, -34), Colour.Rose, 4);
        foreach (var side in new[] { -1, 1 })
            c.Fill(Oval(side * 24, -18, 6, 8), Tone(Colour.Rose, -.5f));
    }
}
