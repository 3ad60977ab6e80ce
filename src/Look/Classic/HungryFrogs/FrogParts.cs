using Corvanta.Look.Classic.BunnyGarden;

namespace Corvanta.Look.Classic.HungryFrogs;

/// <summary>
/// The two frogs that speak a pair of words, the answers Same and Different, the numbered fireflies.
/// </summary>
public static class FrogParts
{
    /// <summary>
    /// Pose.Shell = skin; Costume "hat" = straw boater and bow tie, "bow" = bow and pearls; with
    /// "full1".."full3" the belly has grown. Mouth "gulp" = jaws wide open.
    /// </summary>
    public static readonly Figure Frog = MakeFrog();

    static Figure MakeFrog()
    {
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q10 30 0 66"), 24), Tone(p.Shell, -.12f), 4);
            foreach (float r in new[] { -28f, 0f, 28f })
            {
                Cut(c, Move(Strip(D("M0 0 V22"), 10), 0, 66, 1, r), Tone(p.Shell, -.12f), 2);
                Cut(c, Oval(0 - MathF.Sin(r / 57.3f) * 26, 66 + MathF.Cos(r / 57.3f) * 26, 8), Colour.Marigold, 2);
            }
            Brad(c, 0, 0, 5);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "legs",
                "root",
                0,
                0,
                -2,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(
                            c,
                            D(
                                $"M{k * 40} -10 C{k * 60} -96 {k * 150} -104 {k * 152} -40 C{k * 152} -8 {k * 96} 0 {k * 40} -10Z"
                            ),
                            Tone(p.Shell, -.16f),
                            5,
                            Dots(Tone(p.Shell, .12f), 6, 30, .5f)
                        );
                        foreach (float t in new[] { 92f, 122f, 152f })
                            Cut(c, Strip(Line(k * 100, -10, k * t, 4), 17), Tone(p.Shell, -.05f), 3);
                    }
                }
            )
            .Add(
                "body",
                "root",
                0,
                -10,
                0,
                (c, p) =>
                {
                    float f =
                        p.Costume.Contains("full3") ? 1.34f
                        : p.Costume.Contains("full2") ? 1.2f
                        : p.Costume.Contains("full1") ? 1.1f
                        : 1;
                    Cut(
                        c,
                        Blob(0, -168, 62, -150, 92 * f, -74, 80 * f, -4, 0, 12, -80 * f, -4, -92 * f, -74, -62, -150),
                        p.Shell,
                        7,
                        Dots(Tone(p.Shell, -.18f), 7, 38, .4f)
                    );
                    Cut(c, Oval(0, -66, 62 * f, 70), Tone(Colour.Cream, -.02f), 3);
                    for (int i = 0; i < 3; i++)
                        Ink(
                            c,
                            D($"M{-34 * f} {-84 + i * 26} Q0 {-70 + i * 26} {34 * f} {-84 + i * 26}"),
                            Tone(p.Shell, .1f),
                            4,
                            .7f
                        );
                }
            )
            .Add("armL", "body", -76, -122, 3, Arm, 26)
            .Add("armR", "body", 76, -122, 4, Arm, -26)
            .Add(
                "tie",
                "body",
                0,
                -146,
                5,
                (c, p) =>
                {
                    if (p.Costume.Contains("hat"))
                    {
                        foreach (int k in new[] { -1, 1 })
                            Cut(
                                c,
                                Poly(7, 0, 12, k * 54, -10, k * 50, 44),
                                k < 0 ? Colour.Coral : Tone(Colour.Coral, -.14f),
                                5,
                                Dots(Colour.Cream, 4, 17)
                            );
                        Cut(c, Oval(0, 14, 12), Colour.Marigold, 3);
                    }
                    else if (p.Costume.Contains("bow"))
                        for (int i = -4; i <= 4; i++)
                            Cut(c, Oval(i * 15, 16 - i * i * 1.1f, 9), Colour.Cream, 3, null, .2f);
                }
            )
            .Add(
                "head",
                "body",
                0,
                -148,
                6,
                (c, p) =>
                {
                    bool gulp = p.Mouth == "gulp";
                    float j = gulp ? 46 : 0;
                    string sh = p.Shell;
                    if (gulp)
                    {
                        Cut(c, Blob(-112, -30, 0, -44, 112, -30, 104, 34, 0, 62, -104, 34), Tone(sh, -.1f), 6);
                        Cut(c, Blob(-92, -34, 0, -44, 92, -34, 84, 22, 0, 44, -84, 22), "#7A2B3C", 1, null, 0);
                        Cut(c, Blob(-50, 12, 0, -6, 50, 12, 44, 32, 0, 42, -44, 32), Colour.Coral, 2, null, .3f);
                    }
                    c.Save();
                    c.Translate(0, -j);
                    foreach (int k in new[] { -1, 1 })
                        Cut(c, Oval(k * 62, -106, 45, 44), sh, 6);
                    Cut(
                        c,
                        Blob(0, -114, 84, -100, 130, -44, 112, 0, 0, 16, -112, 0, -130, -44, -84, -100),
                        sh,
                        6,
                        Dots(Tone(sh, -.18f), 7, 42, .35f)
                    );
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Oval(k * 62, -106, 34, 33), Colour.Cream, 3);
                        Faces.Eye(c, k * 60 + p.Lx * 9, -104 + p.Ly * 8, 19, p.Eyes);
                    }
                    Faces.Blush(c, -92, -38, 17);
                    Faces.Blush(c, 92, -38, 17);
                    Fill(c, Oval(-9, -62, 4, 5), Tone(sh, -.4f));
                    Fill(c, Oval(9, -62, 4, 5), Tone(sh, -.4f));
                    if (gulp)
                        Ink(c, D("M-110 -2 Q0 18 110 -2"), Tone(sh, -.3f), 5, .6f);
                    else if (p.Mouth == "sad")
                        Ink(c, D("M-56 -16 Q0 -40 56 -16"), Colour.Ink, 6);
                    else if (p.Mouth is "open" or "o")
                    {
                        var m =
                            p.Mouth == "o"
                                ? Oval(0, -24, 20, 22)
                                : D("M-58 -38 Q0 -22 58 -38 Q50 8 0 10 Q-50 8 -58 -38Z");
                        Cut(c, m, "#7A2B3C", 1, null, 0);
                        Fill(c, And(m, Oval(0, 4, 34, 17)), Colour.Coral);
                    }
                    else
                        Ink(c, D("M-66 -38 Q0 8 66 -38"), Colour.Ink, 6);
                    if (p.Costume.Contains("hat"))
                        At(
                            c,
                            66,
                            -144,
                            .86f,
                            13,
                            () =>
                            {
                                Cut(
                                    c,
                                    Poly(8, -42, -64, 42, -68, 38, 0, -38, 2),
                                    Tone(Colour.Marigold, .3f),
                                    6,
                                    Stripes(Tone(Colour.Marigold, -.1f), 3, 12, 90, .5f)
                                );
                                Cut(c, Box(-40, -28, 79, 22, 3), Colour.Coral, 3);
                                Cut(c, Oval(0, 0, 70, 13), Tone(Colour.Marigold, .3f), 6);
                            }
                        );
                    else if (p.Costume.Contains("bow"))
                    {
                        Cut(c, Scallop(0, -132, 42, 8, .16f), Colour.Rose, 6);
                        Cut(c, Scallop(0, -132, 27, 8, .16f), Tone(Colour.Rose, .35f), 3);
                        Cut(c, Oval(0, -132, 11), Colour.Marigold, 2);
                    }
                    c.Restore();
                }
            );
    }

    /// <summary>A lily pad, w wide.</summary>
    public static void Pad(SKCanvas c, float x, float y, float w, string col = Colour.Moss)
    {
        Cut(
            c,
            Minus(
                Oval(x, y, w, w * .2f),
                D($"M{x + w * .1f} {y} L{x + w * .5f} {y - w * .4f} L{x + w * .8f} {y - w * .4f}Z")
            ),
            col,
            11,
            (k, b) =>
            {
                for (int i = 0; i < 14; i++)
                {
                    float t = i * MathF.Tau / 14;
                    Ink(k, Line(x, y, x + w * MathF.Cos(t), y + w * .2f * MathF.Sin(t)), Tone(col, .3f), 3, .5f);
                }
            }
        );
    }

    /// <summary>
    /// Answer plate: two equal or two different signs say it without reading. Touch target w x 190.
    /// </summary>
    public static void Answer(SKCanvas c, bool same, float x, float y, float w, bool lit = false)
    {
        string k = same ? Colour.Teal : Colour.Plum;
        if (lit)
            Cut(
                c,
                SoundCardParts.ScallopedPlate(x, y, w + 44, 234),
                Colour.Marigold,
                13,
                Dots(Colour.Cream, 5, 26, .8f)
            );
        Cut(c, SoundCardParts.ScallopedPlate(x, y, w, 190), Colour.Cream, 12);
        Cut(c, Box(x - w / 2 + 16, y - 79, w - 32, 158, 40), k, 3, Dots(Tone(k, .2f), 4, 28, .5f));
        using var f = Font(62);
        float t = f.MeasureText(same ? "Same" : "Different");
        float s = 118;
        float x0 = x - (t + 34 + s) / 2;
        float cx = x0 + s / 2;
        if (same)
        {
            Cut(c, Scallop(cx - 32, y, 33, 6, .2f), Colour.Marigold, 4);
            Cut(c, Scallop(cx + 36, y, 33, 6, .2f), Colour.Marigold, 4);
        }
        else
        {
            Cut(c, Scallop(cx - 32, y, 33, 6, .2f), Colour.Marigold, 4);
            Cut(c, Poly(6, cx + 4, y + 30, cx + 37, y - 34, cx + 70, y + 30), Colour.Rose, 4);
        }
        Word(c, same ? "Same" : "Different", x0 + s + 34, y + 21, 62, Colour.Cream, center: false, lift: 2);
    }

    /// <summary>Numbered firefly on its thread; flap in degrees; lit = chosen. 270 × 180.</summary>
    public static void Firefly(
        SKCanvas c,
        string n,
        float x,
        float y,
        float s,
        bool lit = false,
        float flap = 0,
        float top = -40,
        Pose? p = null,
        bool halo = true
    )
    {
        if (top < y)
            Thread(c, x, top, y - 60 * s);
        if (lit && halo)
            GardenParts.Halo(c, x, y + 6 * s, 156 * s, "#F7CF7E", 5);
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(
                        c,
                        Move(D("M0 0 C-20 -30 -26 -80 0 -96 C26 -80 20 -30 0 0Z"), k * 22, -22, 1, k * (62 + flap)),
                        Tone(Colour.Egg, .45f),
                        4
                    );
                    Cut(
                        c,
                        Move(D("M0 0 C-14 -24 -18 -60 0 -72 C18 -60 14 -24 0 0Z"), k * 24, -8, 1, k * (98 + flap)),
                        Tone(Colour.Egg, .3f),
                        4
                    );
                    Cut(c, Strip(D($"M{k * 12} -56 Q{k * 20} -84 {k * 34} -88"), 5), Colour.Plum, 2);
                    Cut(c, Oval(k * 36, -88, 6), Colour.Marigold, 2);
                }
                Cut(
                    c,
                    Oval(0, 34, 46, 50),
                    lit ? "#FFE79A" : Colour.Marigold,
                    7,
                    lit ? null : Stripes(Tone(Colour.Marigold, -.2f), 6, 24, 90, .4f)
                );
                Cut(c, Oval(0, -32, 38, 34), Colour.Plum, 6);
                Faces.Face(c, 0, -34, 10, p ?? new Pose(), 1.5f, 1.5f);
                Word(c, n, 0, 56, 62, lit ? Colour.Coral : Colour.Ink, lift: 1.5f);
            }
        );
    }

    /// <summary>Reeds with two cattails. 190 × 450.</summary>
    public static void Reed(SKCanvas c, float x, float y, float s, string leaf, bool flip = false) =>
        At(
            c,
            x,
            y,
            s,
            0,
            flip,
            () =>
            {
                foreach (var (a, b, h) in new[] { (-34f, -70f, 260f), (26f, 58f, 300f), (52f, 120f, 190f) })
                    Cut(c, D($"M{a - 11} 10 Q{a} {-h * .6f} {b} {-h} Q{a + 22} {-h * .5f} {a + 11} 10Z"), leaf, 6);
                Cut(c, Strip(D("M0 8 Q6 -180 0 -330"), 9), Tone(leaf, -.2f), 3);
                Cut(c, Strip(D("M1 -330 V-420"), 34), Colour.Bark, 6, Dots(Tone(Colour.Bark, .2f), 3, 12, .5f));
            }
        );
}
