/*
 * Holds the cut-paper drawings: a jointed parrot whose parts are looked up by name, and separate
 * routines for a ring, a fruit and a fish. Make runs once, when the static field is initialised,
 * and hands the figure a name, parent, offset and drawing callback for each joint. A callback
 * takes its colours, costume, mouth and look direction from the Pose it is given, so one figure
 * serves birds of different colours. Ring, Fruit and Fish keep no state and paint straight onto
 * the canvas passed to them.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>The hungry parrot, letter fruit, fish and the counting tray.</summary>
static class ParrotParts
{
    /// <summary>
    /// ParrotPuppet draws its birds through this one figure, so a change to a part shows in
    /// islanders and skaters alike.
    /// </summary>
    public static readonly Figure Polly = Make();

    /// <summary>
    /// Shell = feathers; Costume = second colour, "ice" in front of it adds bobble hat and scarf. Mouth "open" =
    /// wide open to be fed. Joint "jaw" moves the lower beak.
    /// </summary>
    static Figure Make()
    {
        // Costume carries two facts in one string, so the prefix is cut away to leave the colour:
        // "ice#F08A3C" gives "#F08A3C", while "ice" alone or an empty Costume falls back to
        // marigold. Costume must not be null.
        string Two(Pose p)
        {
            var s = p.Costume.Replace("ice", "");
            return s == "" ? Colour.Marigold : s;
        }
        // k is the side, 1 for wingL and -1 for wingR. It only mirrors the feather angles (10, -8,
        // -22 become -10, 8, 22); the covering shape is the same for both.
        void Wing(SKCanvas c, Pose p, int k)
        {
            // The tone rises from -.24 to 0, so the feather cut last, on top of the others, shows
            // the plain second colour.
            foreach (var (a, l, t) in new[] { (10f, 150f, -.24f), (-8f, 158f, -.12f), (-22f, 134f, 0f) })
                c.Cut(Move(Faces.Feather(l, 25), 0, 0, 1, k * a), Tone(Two(p), t), 4);
            // Cut after the feathers so that it hides the point where their roots meet.
            c.Cut(
                D("M-36 -16 Q0 -40 36 -16 Q52 40 30 78 q-15 14 -30 2 q-15 12 -30 -2 Q-52 40 -36 -16Z"),
                p.Shell,
                4,
                Leaves(Tone(p.Shell, -.2f), 30, .5f)
            );
            c.Brad(0, -4, 6);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "tail",
                "body",
                0,
                -10,
                -4,
                (c, p) =>
                {
                    // Unlike in Wing, k is no side here but a switch: 0 takes the darkened shell
                    // colour and any other value the second colour, so the size of .16 has no
                    // effect. The longest feather comes last and lies over the two outer ones.
                    foreach (var (a, l, k) in new[] { (16f, 190f, 0f), (-16f, 184f, 0f), (4f, 220f, .16f) })
                        c.Cut(Move(Faces.Feather(l, 26), 0, 0, 1, a), k == 0 ? Tone(p.Shell, -.2f) : Two(p), 4);
                }
            )
            .Add("wingL", "body", -82, -150, 3, (c, p) => Wing(c, p, 1), 12)
            .Add("wingR", "body", 82, -150, 4, (c, p) => Wing(c, p, -1), -12)
            .Add(
                "body",
                "root",
                0,
                -10,
                0,
                (c, p) =>
                {
                    // The numbers are x, y pairs mirrored about x = 0, from -230 at the top to 8
                    // at the bottom. Moving a point on one side needs the same move on the other.
                    c.Cut(
                        Blob(0, -230, 74, -200, 98, -104, 72, -14, 0, 8, -72, -14, -98, -104, -74, -200),
                        p.Shell,
                        7,
                        Leaves(Tone(p.Shell, -.2f), 34, .45f)
                    );
                    // The paler breast is narrower than the body, 62 against 98 at its widest
                    // pairs, which leaves a rim of shell colour round it.
                    c.Cut(
                        Blob(0, -180, 54, -140, 62, -80, 42, -20, 0, -6, -42, -20, -62, -80, -54, -140),
                        Tone(p.Shell, .45f),
                        3,
                        Leaves(Tone(p.Shell, .15f), 30, .6f)
                    );
                }
            )
            .Add(
                "feet",
                "root",
                0,
                0,
                2,
                (c, p) =>
                {
                    // k * 36 is the middle of a foot and the toes stand 17 to either side: -53,
                    // -36, -19 for the left and 19, 36, 53 for the right. Joining them makes each
                    // foot one piece of paper.
                    foreach (int k in new[] { -1, 1 })
                        c.Cut(
                            Join(
                                Strip(D($"M{k * 36 - 17} -14 V10"), 15),
                                Strip(D($"M{k * 36} -16 V13"), 15),
                                Strip(D($"M{k * 36 + 17} -14 V10"), 15)
                            ),
                            Colour.Marigold,
                            4
                        );
                }
            )
            .Add(
                "crest",
                "head",
                0,
                -160,
                4,
                (c, p) =>
                {
                    // The bobble hat takes this place, so an "ice" costume draws no crest. The
                    // same feather shape hangs down in the tail; adding 180 makes it stand up, at
                    // 146, 210 and 176 degrees.
                    if (!p.Costume.StartsWith("ice"))
                        foreach (var (a, l, k) in new[] { (-34f, 74f, -.1f), (30f, 84f, 0f), (-4f, 104f, .12f) })
                            c.Cut(Move(Faces.Feather(l, 22), 0, 14, 1, 180 + a), Tone(Two(p), k), 4);
                }
            )
            .Add(
                "head",
                "body",
                0,
                -186,
                5,
                (c, p) =>
                {
                    c.Cut(
                        Blob(0, -172, 72, -156, 116, -88, 92, -12, 0, 12, -92, -12, -116, -88, -72, -156),
                        p.Shell,
                        7,
                        Leaves(Tone(p.Shell, -.18f), 36, .35f)
                    );
                    // Only the eyes follow the look; the cream patches and the blush stay put. A
                    // look of Lx = 1, Ly = 1 moves the eyes 9 right and 7 down, a little
                    // differently from the beak's 10 and 6.
                    float x = p.Lx * 9;
                    float y = p.Ly * 7;
                    foreach (int k in new[] { -1, 1 })
                    {
                        c.Cut(Oval(k * 66, -76, 46, 50), Colour.Cream, 3);
                        Faces.Blush(c, k * 84, -44, 13);
                        Faces.Eye(c, k * 64 + x, -86 + y, 19, p.Eyes);
                    }
                }
            )
            .Add(
                "jaw",
                "head",
                0,
                -48,
                6,
                (c, p) =>
                {
                    // The beak uses the same shift, and both must change together or its halves
                    // come apart when the bird looks aside.
                    c.Translate(p.Lx * 10, p.Ly * 6);
                    // Any other mouth draws nothing here, which leaves the upper beak alone as a
                    // closed mouth.
                    if (p.Mouth is "open" or "talk")
                    {
                        // g stretches only the depth, while the upper edge stays at -12 behind the
                        // beak. The lowest point is 72 * 1.3 = 93.6 for "open" and 72 * .7 = 50.4
                        // for "talk"; the beak's tip ends near 41, so talking shows just a narrow
                        // edge.
                        float g = p.Mouth == "open" ? 1.3f : .7f;
                        var m = D($"M-34 -12 Q-34 {66 * g} 2 {72 * g} Q38 {66 * g} 38 -12Z");
                        c.Cut(m, "#4A4058", 4, null, .3f);
                        var i = D($"M-25 -12 Q-25 {50 * g} 2 {55 * g} Q28 {50 * g} 29 -12Z");
                        c.Cut(i, "#7A2B3C", 1, null, 0);
                        // The oval reaches down to 70 * g but the inner mouth only to 55 * g, so
                        // it is cut to the part they share. For "open" that is 91 against 71.5.
                        c.Fill(And(i, Oval(2, 50 * g, 20, 20 * g)), Colour.Coral);
                    }
                }
            )
            .Add(
                "beak",
                "head",
                0,
                -48,
                7,
                (c, p) =>
                {
                    // For "open" the upper beak also rises by 6, so the gap widens both ways;
                    // "talk" moves the jaw alone.
                    c.Translate(p.Lx * 10, p.Ly * 6 - (p.Mouth == "open" ? 6 : 0));
                    c.Cut(
                        D(
                            "M-44 -22 C-42 -62 -24 -76 2 -76 C28 -76 46 -62 46 -22 C42 0 24 8 14 34 Q4 48 -6 34 C-16 8 -38 0 -44 -22Z"
                        ),
                        "#5C5070",
                        5,
                        Stripes(Tone("#5C5070", .2f), 5, 22, 0, .3f)
                    );
                    c.Fill(Oval(-14, -48, 10, 7), Colour.Cream, .6f);
                    foreach (int k in new[] { -1, 1 })
                        c.Fill(Oval(k * 14 + 2, -36, 3.4f, 4.4f), Colour.Ink, .8f);
                }
            )
            .Add(
                "hat",
                "head",
                0,
                -130,
                8,
                (c, p) =>
                {
                    // The crest makes the same test the other way round, so a costume shows either
                    // hat or crest and never both.
                    if (!p.Costume.StartsWith("ice"))
                        return;
                    // Bobble, cap and band are laid in this order so that each covers the lower
                    // edge of the one before.
                    c.Cut(Scallop(6, -100, 32, 11, .14f), Colour.Cream, 5);
                    c.Cut(
                        D("M-94 8 Q-86 -86 4 -88 Q90 -84 94 6 Q0 -20 -94 8Z"),
                        Colour.Coral,
                        6,
                        Stripes(Colour.Cream, 12, 40, 90, .8f)
                    );
                    c.Cut(
                        D("M-98 -4 Q0 -34 98 -6 L98 24 Q0 -2 -98 26Z"),
                        Tone(Colour.Coral, -.14f),
                        4,
                        Stripes(Tone(Colour.Coral, .2f), 4, 12, 0, .5f)
                    );
                }
            )
            .Add(
                "scarf",
                "body",
                0,
                -176,
                5,
                (c, p) =>
                {
                    if (!p.Costume.StartsWith("ice"))
                        return;
                    // The hanging end goes first, so the wrap cut after it covers its upper edge.
                    c.Cut(
                        D("M34 6 L72 14 L62 110 L24 102Z"),
                        Tone(Colour.Coral, -.12f),
                        4,
                        Stripes(Colour.Cream, 11, 30, 90, .85f)
                    );
                    c.Cut(
                        Blob(-86, -18, -40, 8, 40, 10, 88, -18, 80, 22, 0, 46, -80, 22),
                        Colour.Coral,
                        5,
                        Stripes(Colour.Cream, 11, 32, 14, .85f)
                    );
                }
            );
    }

    /// <summary>Big perch ring on two ropes; the bird stands on y + r.</summary>
    public static void Ring(SKCanvas c, float x, float y, float r, float top, string col = Colour.Kraft)
    {
        // One rope runs from (x, top) to the highest point of the ring at y - r. It is drawn
        // before the ring, and the brad comes last to cover the join.
        c.Cut(Strip(Line(x, top, x + 3, y - r), 9), Colour.Sand, 5, Stripes(Colour.Bark, 4, 13, 62, .5f));
        c.Cut(Strip(Oval(x, y, r), 24), col, 9, Stripes(Colour.Coral, 16, 62, 40, .75f));
        c.Brad(x, y - r, 10);
    }

    /// <summary>
    /// Fruit with a letter; hangs from (x, top). kind: 0 mango, 1 pear, 2 plum, 3 pineapple, 4 lemon. state 1
    /// glows, 2 grey. 190 × 220.
    /// </summary>
    public static void Fruit(
        SKCanvas c,
        int kind,
        float x,
        float y,
        float s,
        string t,
        float rot = 0,
        int state = 0,
        float lift = 8
    )
    {
        // Everything below is in the fruit's own coordinates until the using ends. The origin lies
        // near the middle of the fruit, so (x, y) is not the tip of the stalk, which is at -122.
        using var _ = c.At(x, y, s, rot);
        // Kinds outside 0 to 3, negative ones included, become the lemon.
        var (col, p) = kind switch
        {
            0 => ("#F08A3C", Blob(-10, -92, 60, -84, 96, -14, 66, 66, -12, 90, -84, 50, -92, -24, -62, -76)),
            1 => (
                Colour.Leaf,
                Blob(0, -112, 32, -90, 42, -34, 84, 22, 66, 84, 0, 100, -66, 84, -84, 22, -42, -34, -32, -90)
            ),
            2 => ("#8E4D8E", Blob(0, -82, 66, -74, 94, 0, 66, 76, 0, 92, -66, 76, -94, 0, -66, -74)),
            3 => (Colour.Marigold, Blob(0, -78, 58, -68, 82, 8, 62, 84, 0, 104, -62, 84, -82, 8, -58, -68)),
            _ => (
                "#F6D24A",
                Blob(0, -104, 26, -82, 80, -46, 84, 34, 26, 78, 0, 100, -26, 78, -84, 34, -80, -46, -26, -82)
            ),
        };
        // Greyed before anything is cut, so the dots or stripes derived from col fade too. Stalk,
        // leaves and the coral cheek of kind 0 keep their colours.
        if (state == 2)
            col = Mix(col, "#A79CB0", .75f);
        // Cut first, so that the glow lies behind the fruit and shows only round its edge.
        if (state == 1)
            c.Cut(Star(0, 0, 142, 18, .84f, -84, 5), "#FFF0B8", 6);
        // The else below belongs to this test, since the whole loop is a single statement. The
        // pineapple gets a crown of five leaves, outer ones first and the tallest last on top; the
        // other kinds get a stalk and one leaf.
        if (kind == 3)
            foreach (
                var (a, l, k) in new[]
                {
                    (-54f, 62f, -.1f),
                    (54f, 62f, -.1f),
                    (-26f, 82f, 0f),
                    (26f, 82f, 0f),
                    (0f, 96f, .1f),
                }
            )
                c.Cut(Move(Faces.Feather(l, 18), 0, -60, 1, 180 + a), Tone(Colour.Moss, k), 4);
        else
        {
            c.Cut(Strip(D("M0 -84 Q-2 -108 8 -122"), 10), Colour.Bark, 3);
            c.Cut(Move(Faces.Feather(66, 20), 4, -100, 1, -100), Colour.Moss, 4);
        }
        // The flesh comes after crown or stalk and hides their lower ends: the crown starts at
        // -60, inside a pineapple whose top is at -78. Crossing stripes at 45 and -45 give the
        // pineapple its lattice.
        c.Cut(
            p,
            col,
            lift,
            kind == 3
                ? Both(Stripes(Tone(col, -.25f), 5, 34, 45, .5f), Stripes(Tone(col, -.25f), 5, 34, -45, .5f))
                : Dots(Tone(col, .3f), 4, 30, .45f)
        );
        if (kind == 0)
        {
            // The coral oval reaches x = 140 while the mango ends near 96, so it is clipped to the
            // outline. Restore lifts the clip again before the letter is drawn.
            c.Save();
            c.ClipPath(p, SKClipOperation.Intersect, true);
            c.Fill(Oval(70, 40, 70, 80), Colour.Coral, .5f, 16);
            c.Restore();
        }
        // An empty string gives a bare fruit; null is not caught here and would go on to
        // LetterDisc.
        if (t != "")
            GameParts.LetterDisc(c, t, 0, 8, 60, state == 1, 4);
    }

    /// <summary>Paper fish, mouth to the left, 220 wide. 220 × 120.</summary>
    public static void Fish(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col,
        float rot = 0,
        string eyes = "open",
        int kind = 0
    )
    {
        using var _ = c.At(x, y, s, rot);
        // Tail and back fin go before the body, which then covers their inner edges.
        c.Cut(D("M58 0 L118 -50 Q104 0 120 48Z"), Tone(col, -.2f), 5, Stripes(Tone(col, .1f), 5, 16, 90, .5f));
        c.Cut(D("M-20 -40 Q20 -92 56 -40Z"), Tone(col, -.12f), 4);
        // Kind 0 has stripes and 1 has dots; every other value gets leaves.
        c.Cut(
            D("M-104 6 C-88 -54 -20 -66 30 -40 C54 -28 70 -12 76 0 C70 14 54 32 26 44 C-24 64 -84 56 -104 6Z"),
            col,
            6,
            kind == 0 ? Stripes(Tone(col, .35f), 13, 34, 8, .6f)
                : kind == 1 ? Dots(Tone(col, .4f), 6, 28, .7f)
                : Leaves(Tone(col, .4f), 26, .7f)
        );
        // The face starts at (-104, 6), the same nose point as the body, so the two outlines have
        // to be moved together.
        c.Cut(D("M-104 6 C-94 -34 -62 -52 -34 -52 Q-14 0 -36 54 C-68 54 -92 44 -104 6Z"), Tone(col, .3f), 3, null, .4f);
        Faces.Eye(c, -60, -8, 11.5f, eyes);
        Faces.Blush(c, -50, 18, 9);
        c.Ink(D("M-96 18 Q-86 28 -76 24"), Colour.Ink, 3.4f);
        c.Cut(D("M-6 12 Q24 18 16 44 Q-8 38 -6 12Z"), Tone(col, -.2f), 3);
    }
}
