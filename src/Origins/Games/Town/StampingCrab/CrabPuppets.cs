/*
 * Builds the crabs as jointed paper figures from shapes drawn in code. Crab strings together the
 * parts that all of them share, each with its parent, its place on that parent and its depth, and
 * Coach adds a whistle, a cap, a coil and the stamp. The draw methods work around the origin of
 * their own part, with y growing downwards, so up is negative. Both figures know the same motions,
 * which CoachCrab and BeachWord play by name. The tracks of a motion find their parts by name too,
 * so a part or motion can't be renamed in one place alone.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.StampingCrab;

/// <summary>The coach, who rides on his stamp as on a pogo stick, and the crabs of his team.</summary>
static class CrabPuppets
{
    /// <summary>What the team wears; without any, a crab is coral.</summary>
    public const string Shells = "marigold lilac teal leaf rose";

    /// <summary>
    /// The legs hang this far to either side of the body's middle, at -84 and 84.
    /// </summary>
    const float Side = 84;

    /// <summary>
    /// Has to stay above Coach and Team: static fields are filled from top to bottom, and Crab
    /// hands this sheet to the puppets it makes.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("stamping crabs", zoom: 1.1f);

    /// <summary>
    /// A track is a part followed by time:value pairs, in seconds; eyes and mouth take the name of
    /// a drawing instead of a number. The loops end on the values they began with, as the stalks do
    /// at -2 in idle, so they run on without a jerk. A leap has to outlast the flight: the highest,
    /// 9, takes 0.3 + 0.08 * 9 = 1.02 s of its 2 s. A hop takes 0.28 s, so the next bounce cuts in
    /// before the .34 s are over.
    /// </summary>
    const string Motions = """
        idle 2.2s loop
          body.y       0:0 .55:7 1.1:0 1.65:7 2.2:0
          coil.squash  0:1 .55:.9 1.1:1 1.65:.9 2.2:1
          arms         0:0 .6:6 1.1:0 1.7:8 2.2:0
          stalks       0:-2 1.1:3 2.2:-2
        bounce .34s
          body.y       0:22 .1:-14! .34:0
          coil.squash  0:.7 .1:1.17! .34:1
          body.squash  0:.86 .1:1.08! .34:1
          arms         0:-16 .14:14 .34:0
        crouch .2s hold
          body.y       .2:40
          coil.squash  .2:.73
          body.squash  .2:.8
          arms         .2:-34
          eyes         .05:shut
        leap 2s hold
          body.y       .1:-26! .3:-8
          coil.squash  .1:1.17! .3:1.05
          body.squash  .1:1.14! .3:1
          arms         .12:26! .4:12
          eyes         0:wide
          mouth        0:open
        land .8s
          body.y       0:46 .16:-22! .36:8 .6:0
          coil.squash  0:.73 .16:1.17! .36:.94 .6:1
          body.squash  0:.76 .16:1.12! .4:.96 .7:1
          arms         0:-46 .2:20! .6:0
          eyes         0:shut .24:happy .7:open
          mouth        0:o .24:open .75:smile
        cheer 1.7s
          root.y       .14:0 .34:-70^ .54:0v .66:0 .86:-56^ 1.06:0v
          body.squash  .14:.8 .26:1.13^ .56:.82 .74:1.1^ 1.08:.84 1.4:1!
          arms         .1:-30 .3:24! .5:-6 .7:24 .9:-6 1.1:20 1.7:0
          eyes         .1:happy 1.5:open
          mouth        .1:open 1.6:smile
        whistle 1s
          body.squash  .16:.86 .34:1.1! .8:1.04 1:1
          arms         .2:30! .8:28 1:0
          stalks       .3:-8! .8:-6 1:0
          eyes         .2:shut .9:open
          mouth        .2:o .9:smile
        shrink 1.5s
          body.size    .16:.62! 1.1:.64 1.4:1!
          arms         .16:34! 1.1:34 1.4:0
          eyes         .1:shut .5:wide 1.3:happy
          mouth        .1:o 1.2:open
        scuttle .3s loop
          root.y       0:0 .08:-9^ .15:0v .23:-9^ .3:0v
          body         0:-4 .15:4 .3:-4
          legL         0:-16 .15:16 .3:-16
          legR         0:16 .15:-16 .3:16
          arms         0:4 .15:-4 .3:4
        throw .8s
          body.squash  .16:.76 .3:1.16! .6:1
          arms         .16:-26 .3:26! .6:0
          eyes         .3:happy .75:open
          mouth        .3:open .75:smile
        wonder 1.8s
          stalks       .2:-12 .6:12 1:-12 1.4:10 1.8:0
          body         .3:-4 .9:4 1.5:-2 1.8:0
          arms         .2:-24 1.4:-22 1.8:0
          eyes         .1:wide 1.6:open
          mouth        .1:o 1.6:smile
        """;

    /// <summary>
    /// His body sits at -176 so that he rides above the stamp. The coil's post reaches from -186 to
    /// -94: its top hides behind the body, whose lower edge is at -150, and its foot behind the
    /// stamp, which begins at -106. Change one of these heights and the others must follow, or a
    /// gap shows. CoachCrab pins its letters to the part called "stamp".
    /// </summary>
    public static readonly Puppet Coach = Crab("Coach crab", 176, "")
        .Ground(190)
        .Part("whistle", "body", (0, -12), 3, (c, _) => DrawWhistle(c), lift: 2, soft: true)
        .Part("cap", "body", (0, -172), 6, (c, _) => DrawCap(c), lift: 5, late: .05f, hop: true)
        .Part("coil", "root", (0, -100), -3, (c, _) => DrawCoil(c), lift: 4)
        .Part("stamp", "root", (0, 0), -2, (c, _) => DrawStamp(c), lift: 7);

    /// <summary>
    /// At a height of 40 the feet just reach the ground: -40 for the body, -26 for the leg, and 66
    /// down to the end of the innermost one make 0.
    /// </summary>
    public static readonly Puppet Team = Crab("Team crab", 40, Shells).Ground(270);

    /// <summary>
    /// A part comes after the one it hangs on. The face draws nothing; it is a joint that carries
    /// the eyes and can shift a little on the stalks. The shell a crab wears reaches the draw
    /// methods as a name, and Tint turns it into a colour.
    /// </summary>
    static Puppet Crab(string name, float height, string shells) =>
        new Puppet(name, sheet)
            .Knowing(Motions)
            .Part("root")
            .Part("body", "root", (0, -height), 0, (c, shell) => DrawBody(c, Tint(shell)), shells, lift: 7)
            .Part("legL", "body", (-Side, -26), -1, (c, shell) => DrawLegs(c, Tint(shell), -1), shells)
            .Part("legR", "body", (Side, -26), -1, (c, shell) => DrawLegs(c, Tint(shell), 1), shells)
            .Pair(
                "arm",
                "body",
                (132, -78),
                4,
                (c, shell) => DrawClaw(c, Tint(shell)),
                shells,
                lift: 5,
                rest: -32,
                late: .04f
            )
            .Part("stalks", "body", (0, -152), 1, (c, shell) => DrawStalks(c, Tint(shell)), shells, lift: 4, late: .06f)
            .Part("face", "stalks", (0, -62), 2, limit: (-9, 9))
            .Part("eyes", "face", (0, 0), 7, DrawEyes, Faces.Eyes, lift: 0)
            .Part("mouth", "body", (0, -86), 5, Faces.Mouth(27), Faces.Mouths, lift: 0, soft: true);

    /// <summary>
    /// Must keep step with Shells: a name that is listed there but not here is drawn in coral, like
    /// a crab with no shell.
    /// </summary>
    static string Tint(string shell) =>
        shell switch
        {
            "marigold" => Colour.Marigold,
            "lilac" => Colour.Lilac,
            "teal" => Colour.Teal,
            "leaf" => Colour.Leaf,
            "rose" => Colour.Rose,
            _ => Colour.Coral,
        };

    static void DrawCap(SKCanvas c)
    {
        c.Cut(
            D("M-40 2 Q-36 -42 0 -44 Q36 -42 40 2 Q0 -12 -40 2Z"),
            Colour.Teal,
            5,
            Stripes(Colour.Cream, 6, 18, 0, .7f)
        );
        // The brim comes last, as it covers the lower edge of the crown.
        c.Cut(D("M-46 2 Q0 -16 46 2 Q64 20 0 15 Q-64 20 -46 2Z"), Tone(Colour.Teal, -.2f), 3);
    }

    static void DrawWhistle(SKCanvas c)
    {
        // The cord sags to -14 in the middle, where the whistle, cut after it, covers it.
        c.Cut(Strip(D("M-62 -34 Q0 6 62 -34"), 8), Colour.Lapis, 2);
        c.Cut(Join(Oval(4, 4, 19), Box(4, -14, 36, 17, 4)), Colour.Marigold, 4);
        c.Cut(Oval(4, 5, 7), Tone(Colour.Marigold, -.4f), 1);
    }

    static void DrawCoil(SKCanvas c)
    {
        c.Cut(Box(-14, -86, 28, 92, 8), Colour.Kraft, 3, Wood(Colour.Bark, 7, .4f, true));
        // Each turn lies 24 higher than the last and rises by 12 from left to right: -8 to -20,
        // -32 to -44, -56 to -68.
        for (var turn = 0; turn < 3; turn++)
            c.Cut(Strip(Line(-36, -8 - turn * 24, 36, -20 - turn * 24), 13), Tone(Colour.Lilac, -.1f), 3);
    }

    static void DrawStamp(SKCanvas c)
    {
        c.Cut(Box(-92, -14, 184, 16, 5), Colour.Ink, 3);
        c.Cut(Poly(12, -84, -106, 84, -106, 98, -12, -98, -12), Colour.Marigold, 6, Wood(Colour.Bark, 13, .22f));
        // This field stays blank, since the letters are put over it as text and differ from game
        // to game.
        c.Cut(Box(-74, -95, 148, 74, 12), Colour.Cream, 2);
    }

    static void DrawBody(SKCanvas c, string paper)
    {
        c.Cut(
            D("M-150 -60 Q-140 -170 0 -176 Q140 -170 150 -60 Q120 22 0 26 Q-120 22 -150 -60Z"),
            paper,
            6,
            Dots(Tone(paper, .3f), 7, 46, .6f)
        );
        // The belly is a lighter tone of the same paper, so it suits any shell.
        c.Cut(D("M-96 -18 Q0 6 96 -18 Q70 22 0 22 Q-70 22 -96 -18Z"), Tone(paper, .45f), 3);
        foreach (var side in (int[])[-1, 1])
            Faces.Blush(c, side * 92, -62, 19);
    }

    /// <summary>
    /// Side is -1 or 1 and mirrors the legs by turning x around.
    /// </summary>
    static void DrawLegs(SKCanvas c, string paper, int side)
    {
        // From the outermost leg to the innermost, the feet end at 88, 58 and 28 to the side, and
        // each leg overlaps the one before.
        for (var leg = 0; leg < 3; leg++)
            c.Cut(
                Strip(
                    D(
                        $"M0 {leg * 8} Q{side * (84 - leg * 18)} {-26 + leg * 18} {side * (88 - leg * 30)} {62 + leg * 2}"
                    ),
                    20
                ),
                Tone(paper, -.24f),
                4
            );
    }

    static void DrawClaw(SKCanvas c, string paper)
    {
        c.Cut(Strip(Line(0, 0, 4, -34, 0, -66), 30), Tone(paper, -.1f), 5);
        // The wedge reaches up to -200, past the claw's top at -184, so the cut opens the claw
        // instead of leaving a hole in it.
        c.Cut(
            Minus(Blob(0, -58, -54, -98, -50, -160, 0, -184, 50, -160, 54, -98), D("M0 -112 L-22 -200 L24 -200Z")),
            paper,
            6
        );
        // The pin sits on the origin, where the arm is joined to the body.
        c.Brad(0, 0, 6);
    }

    static void DrawStalks(SKCanvas c, string paper)
    {
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Strip(Line(side * 50, 10, side * 50, -44), 17), Tone(paper, -.1f), 3);
            // The white covers the end of the stem. Its centre, 50 to the side and 62 up, has to
            // match the place of the face in Crab and the 50 in DrawEyes, or the pupils slip out
            // of it.
            c.Cut(Oval(side * 50, -62, 38), Colour.Cream, 5);
        }
    }

    static void DrawEyes(SKCanvas c, string mood)
    {
        foreach (var side in (int[])[-1, 1])
            Faces.Eye(c, side * 50, 0, 22, mood);
    }
}
