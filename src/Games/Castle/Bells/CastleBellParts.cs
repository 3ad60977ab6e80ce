using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.BellsGame;

/// <summary>Bells, their guards and the herald.</summary>
static class CastleBellParts
{
    public static readonly Figure Guard = MakeGuard();
    public static readonly Figure Herald = MakeHerald();

    /// <summary>Station guard of the Martians: cap, whistle, signal. Three eyes.</summary>
    static Figure MakeGuard()
    {
        void Arm(SKCanvas c, Pose p)
        {
            c.Cut(Strip(D("M0 0 Q8 40 0 80"), 27), Tone(Colour.Plum, .06f), 4);
            c.Cut(Strip(D("M-12 74 H12"), 10), Colour.Marigold, 2);
            c.Cut(Oval(0, 94, 18, 18), p.Shell, 3);
            c.Brad(0, 0, 5);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "feet",
                "root",
                0,
                0,
                -3,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 0, 1 })
                    {
                        c.Cut(Strip(D($"M{k * 32} -40 V-10"), 20), p.Shell, 3);
                        c.Cut(
                            D($"M{k * 36 - 24} 2 Q{k * 36 - 22} -20 {k * 36} -20 Q{k * 36 + 22} -20 {k * 36 + 24} 2Z"),
                            Colour.Ink,
                            3
                        );
                    }
                }
            )
            .Add("armL", "body", -64, -150, 3, Arm, 22)
            .Add("armR", "body", 64, -150, 4, Arm, -22)
            .Add(
                "body",
                "root",
                0,
                -28,
                0,
                (c, p) =>
                {
                    c.Cut(
                        Blob(0, -206, 52, -190, 82, -90, 74, 0, 0, 14, -74, 0, -82, -90, -52, -190),
                        Colour.Plum,
                        7,
                        Stripes(Tone(Colour.Plum, .1f), 4, 30, 0, .5f)
                    );
                    c.Cut(D("M-30 -196 L0 -120 L30 -196Z"), Colour.Cream, 3);
                    c.Cut(Poly(3, -17, -178, 0, -166, 17, -178, 17, -152, 0, -164, -17, -152), Colour.Coral, 3);
                    for (int i = 0; i < 3; i++)
                        foreach (int k in new[] { -1, 1 })
                            c.Brad(k * 25, -104 + i * 38, 7);
                }
            )
            .Add(
                "head",
                "body",
                0,
                -184,
                5,
                (c, p) =>
                {
                    c.Cut(
                        Blob(0, -158, 60, -140, 92, -70, 78, -10, 0, 8, -78, -10, -92, -70, -60, -140),
                        p.Shell,
                        6,
                        Dots(Tone(p.Shell, .25f), 4, 30, .5f)
                    );
                    float x = p.Lx * 7;
                    float y = p.Ly * 6;
                    foreach (int k in new[] { -1, 0, 1 })
                        Faces.Eye(c, x + k * 40, y - 76 - (k == 0 ? 8 : 0), k == 0 ? 16 : 13.5f, p.Eyes);
                    foreach (int k in new[] { -1, 1 })
                        Faces.Blush(c, x + k * 66, -50, 11);
                    Faces.Lips(c, x, y - 21, 11, p.Mouth);
                    foreach (int k in new[] { -1, 1 })
                        c.Cut(
                            Strip(D($"M{k * 2} {-40} Q{k * 28} -28 {k * 44} -40 Q{k * 56} -50 {k * 48} -58"), 10),
                            Tone(p.Shell, -.45f),
                            3
                        );
                }
            )
            .Add(
                "hat",
                "head",
                0,
                -150,
                6,
                (c, p) =>
                {
                    c.Cut(D("M-70 4 Q-104 -58 -50 -66 Q0 -78 50 -66 Q104 -58 70 4Z"), Tone(Colour.Plum, -.12f), 5);
                    c.Cut(
                        D("M-70 -12 Q0 6 70 -12 L74 12 Q0 32 -74 12Z"),
                        Colour.Marigold,
                        3,
                        Stripes(Tone(Colour.Marigold, -.2f), 4, 15, 0, .5f)
                    );
                    c.Cut(D("M-68 12 Q0 34 68 12 Q60 36 0 40 Q-60 36 -68 12Z"), Colour.Ink, 4);
                    c.Cut(Star(0, -34, 19), Colour.Cream, 3);
                }
            );
    }

    /// <summary>Signal disc on a stick; (x, y) = hand. 120 × 240.</summary>
    public static void Signal(SKCanvas c, float x, float y, float s, float rot, string col = Colour.Leaf)
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(Box(-7, -110, 14, 140, 5), Colour.Kraft, 5);
        c.Cut(Oval(0, -150, 58), Colour.Cream, 7);
        c.Cut(Oval(0, -150, 45), col, 2);
        c.Cut(Poly(4, -13, -124, -13, -152, -28, -152, 0, -182, 28, -152, 13, -152, 13, -124), Colour.Cream, 2);
    }

    /// <summary>A bell with a face; hangs from (x, y). swing in degrees. 210 × 250.</summary>
    public static void Bell(SKCanvas c, float x, float y, float s, string word, Pose p, float swing = 0, int state = 0)
    {
        using var _ = c.At(x, y, s, swing);
        if (state == 1)
            c.Cut(Star(0, 118, 172, 20, .84f, -84, 5), "#FFF0C0", 6);
        BellClapper(c, p.Shell);
        BellBody(c, p.Shell);
        Faces.Face(c, 0, 80, 13, p, 1.8f, 1.6f, .8f);
        if (word != "")
            MartianParts.BellTag(c, word, 0, 162, 60, state == 1);
    }

    public static void BellClapper(SKCanvas c, string metal)
    {
        c.Cut(Strip(D("M0 186 V206"), 12), Tone(metal, -.4f), 2);
        c.Cut(Oval(0, 214, 24, 20), Tone(metal, -.35f), 4);
    }

    /// <summary>Hangs from (0, 0) by its ring.</summary>
    public static void BellBody(SKCanvas c, string metal)
    {
        c.Cut(Minus(Oval(0, 14, 21, 24), Oval(0, 12, 9, 11)), Tone(metal, -.25f), 4);
        var b = D(
            "M-28 30 Q0 16 28 30 C70 46 70 108 76 144 Q82 172 104 184 Q104 206 84 208 Q0 216 -84 208 Q-104 206 -104 184 Q-82 172 -76 144 C-70 108 -70 46 -28 30Z"
        );
        c.Cut(b, metal, 8, Stripes(Tone(metal, .22f), 6, 34, 0, .3f));
        c.Cut(And(b, D("M-120 182 Q0 198 120 182 V240 H-120Z")), Tone(metal, -.2f), 3, null, .4f);
        c.Cut(And(b, D("M-120 54 Q0 40 120 54 V64 Q0 50 -120 64Z")), Tone(metal, -.2f), 2, null, .3f);
    }

    /// <summary>Where the arches of a keep are, at the top of each, and how far below that their beams run.</summary>
    public static readonly (float X, float Y)[] KeepArches = [(0, -640), (-108, -330), (108, -330)];

    public const float BeamBelowArch = 36;

    /// <summary>A keep between two turrets, of which the higher is on the right, or on the left if flipped. 600 × 1070.</summary>
    public static void KeepWalls(SKCanvas c, string wall, string roof, bool flip = false)
    {
        float k = flip ? -1 : 1;
        string shade = Tone(wall, -.12f);
        void Turret(float tx, float w, float h, float rh, string r)
        {
            c.Cut(Box(tx - w / 2, -h, w, h, 4), shade, 10, Prints.Bricks(Tone(wall, -.26f), 60, 30, .35f));
            c.Cut(
                D(
                    $"M{tx - w * .66f} {-h + 12} Q{tx - w * .2f} {-h - rh * .4f} {tx} {-h - rh} Q{tx + w * .2f} {-h - rh * .4f} {tx + w * .66f} {-h + 12} Q{tx} {-h + 30} {tx - w * .66f} {-h + 12}Z"
                ),
                r,
                8,
                Stripes(Tone(r, -.25f), 5, 24, 90, .35f)
            );
            c.Cut(Strip(D($"M{tx} {-h - rh} v-46"), 6), Colour.Kraft, 2);
            c.Cut(Poly(3, tx, -h - rh - 48, tx + k * 54, -h - rh - 32, tx, -h - rh - 16), Colour.Marigold, 3);
            c.Cut(Craft.Arch(tx, -h + 108, 44, 70), Colour.Cream, 3);
            c.Hole(Craft.Arch(tx, -h + 104, 30, 56), "#FFDD92", 4);
        }
        Turret(-k * 240, 128, 560, 170, Tone(roof, -.1f));
        Turret(k * 236, 118, 830, 190, Tone(roof, .08f));
        c.Cut(Box(-226, -700, 452, 710, 4), wall, 14, Prints.Bricks(Tone(wall, -.2f), 76, 38, .34f));
        for (int i = 0; i < 5; i++)
            c.Cut(Box(-236 + i * 102, -748, 64, 62, 5), wall, 7);
        c.Cut(Box(-240, -706, 480, 24, 5), Tone(wall, .3f), 5);
    }

    /// <summary>A hollow with a beam from which a bell can hang; its top is at (x, y). 212 × 290.</summary>
    public static void KeepArch(SKCanvas c, float x, float y, string wall, string deep)
    {
        c.Cut(Craft.Arch(x, y + 272, 212, 290), Tone(wall, .35f), 4, Stripes(Tone(wall, .05f), 4, 24, 90, .4f));
        c.Hole(Craft.Arch(x, y + 264, 180, 266), deep, 12);
        c.Cut(Strip(D($"M{x - 84} {y + BeamBelowArch} H{x + 84}"), 13), Colour.Bark, 4);
    }

    /// <summary>The sheet above the gate of a keep, on which its word stands; its middle is at (0, -764).</summary>
    public static void KeepBanner(SKCanvas c, float w, string roof)
    {
        c.Cut(
            D(
                $"M{-w / 2 - 46} -826 H{w / 2 + 46} L{w / 2 + 16} -764 L{w / 2 + 46} -702 H{-w / 2 - 46} L{-w / 2 - 16} -764Z"
            ),
            roof,
            8
        );
        c.Cut(Poly(10, -w / 2, -846, w / 2, -844, w / 2 - 3, -690, -w / 2 + 3, -692), Colour.Cream, 7);
    }

    /// <summary>Herald of a castle: an owl with trumpet. Costume = colour of the tabard.</summary>
    static Figure MakeHerald()
    {
        void Wing(SKCanvas c, Pose p)
        {
            c.Cut(Faces.Feather(96, 30), Tone(p.Shell, -.2f), 4, Stripes(Tone(p.Shell, .15f), 4, 18, 90, .5f));
            c.Brad(0, 2, 5);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "feet",
                "root",
                0,
                0,
                -2,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                        c.Cut(
                            Join(Strip(D($"M{k * 30} -20 V-4"), 12), Strip(D($"M{k * 30 - 18} -2 H{k * 30 + 18}"), 12)),
                            Colour.Marigold,
                            3
                        );
                }
            )
            .Add(
                "body",
                "root",
                0,
                -16,
                0,
                (c, p) =>
                {
                    c.Cut(
                        Blob(0, -170, 56, -150, 78, -76, 62, 0, 0, 10, -62, 0, -78, -76, -56, -150),
                        p.Shell,
                        7,
                        Leaves(Tone(p.Shell, -.2f), 26, .5f)
                    );
                    c.Cut(D("M-46 -118 H46 L54 -18 L28 -30 L0 -8 L-28 -30 L-54 -18Z"), p.Costume, 4);
                    c.Cut(Poly(4, 0, -92, 24, -64, 0, -36, -24, -64), Colour.Cream, 2);
                    c.Cut(Oval(0, -64, 9), Colour.Marigold, 1.5f);
                }
            )
            .Add("wingL", "body", -62, -116, 3, Wing, 20)
            .Add("wingR", "body", 62, -116, 4, Wing, -20)
            .Add(
                "head",
                "body",
                0,
                -118,
                5,
                (c, p) =>
                {
                    c.Cut(
                        D(
                            "M-92 -30 C-98 -70 -94 -110 -84 -146 Q-50 -118 0 -120 Q50 -118 84 -146 C94 -110 98 -70 92 -30 Q70 14 0 16 Q-70 14 -92 -30Z"
                        ),
                        p.Shell,
                        6,
                        Leaves(Tone(p.Shell, -.2f), 26, .4f)
                    );
                    foreach (int k in new[] { -1, 1 })
                        c.Cut(Scallop(k * 38, -54, 41, 14, .05f), Colour.Cream, 3);
                    float x = p.Lx * 8;
                    float y = p.Ly * 7;
                    Faces.Eye(c, -35 + x, -54 + y, 18, p.Eyes);
                    Faces.Eye(c, 35 + x, -54 + y, 18, p.Eyes);
                    foreach (int k in new[] { -1, 1 })
                        Faces.Blush(c, k * 66, -14, 11);
                    c.Cut(Poly(5, -13, -42, 13, -42, 0, -14), Colour.Marigold, 3);
                }
            );
    }

    /// <summary>Trumpet with its banner, mouthpiece at (x, y), points along +x. 220 × 130.</summary>
    public static void Trumpet(SKCanvas c, float x, float y, float s, float rot, string cloth)
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(Poly(3, 44, 6, 136, 6, 136, 92, 90, 72, 44, 92), cloth, 5);
        c.Cut(Star(90, 42, 19), Colour.Cream, 2);
        c.Cut(
            D("M0 -8 H150 Q186 -10 206 -38 Q216 0 206 38 Q186 10 150 8 H0Z"),
            Colour.Marigold,
            6,
            Stripes(Tone(Colour.Marigold, -.2f), 4, 40, 0, .5f)
        );
        c.Cut(Oval(0, 0, 9, 13), Tone(Colour.Marigold, -.25f), 3);
    }
}
