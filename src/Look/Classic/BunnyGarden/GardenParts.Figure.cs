namespace Corvanta.Look.Classic.BunnyGarden;

public static partial class GardenParts
{
    static Figure MakeBunny()
    {
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q10 26 2 50"), 27), Tone(p.Shell, -.1f), 3);
            Cut(c, Oval(2, 60, 18, 17), Tone(p.Shell, .45f), 3);
            Brad(c, 0, 0, 5);
        }
        void Ear(SKCanvas c, Pose p, bool bent)
        {
            if (bent)
            {
                Cut(c, D("M-22 10 C-34 -20 -36 -60 -30 -96 L30 -96 C34 -60 32 -20 20 10Z"), p.Shell, 5);
                Cut(c, D("M-10 4 C-18 -20 -20 -56 -16 -88 L16 -88 C18 -56 16 -20 10 4Z"), Colour.Rose, 2);
                Cut(
                    c,
                    D(
                        "M-32 -104 C20 -122 96 -94 104 -50 C108 -28 92 -22 80 -30 C50 -48 4 -62 -34 -76 Q-42 -92 -32 -104Z"
                    ),
                    Tone(p.Shell, -.14f),
                    5
                );
                Brad(c, -12, -90, 5);
                return;
            }
            Cut(c, D("M-22 10 C-46 -60 -38 -158 2 -170 C40 -156 40 -60 20 10Z"), p.Shell, 5);
            Cut(
                c,
                D("M-10 4 C-26 -56 -20 -132 2 -140 C22 -130 22 -56 9 4Z"),
                Colour.Rose,
                2,
                Stripes(Tone(Colour.Rose, -.12f), 3, 13, 0, .5f)
            );
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "cape",
                "body",
                0,
                -112,
                -4,
                (c, p) =>
                {
                    if (p.Costume.Contains("super"))
                        Cut(
                            c,
                            D(
                                "M-40 -8 H40 C84 40 104 96 116 132 Q92 118 74 140 Q50 120 26 144 Q0 122 -26 144 Q-50 120 -74 140 Q-92 118 -116 132 C-104 96 -84 40 -40 -8Z"
                            ),
                            Colour.Coral,
                            6,
                            Stripes(Tone(Colour.Coral, -.2f), 5, 26, 0, .5f)
                        );
                }
            )
            .Add(
                "legs",
                "root",
                0,
                0,
                2,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Oval(k * 42, -14, 40, 21), Tone(p.Shell, -.06f), 4);
                        Cut(c, Oval(k * 46, -12, 15, 10), Colour.Rose, 1.5f);
                    }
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
                    Cut(
                        c,
                        Blob(0, -128, 44, -114, 70, -54, 62, -6, 0, 8, -62, -6, -70, -54, -44, -114),
                        p.Shell,
                        6,
                        p.Costume.Contains("spots") ? Dots(Tone(p.Shell, -.34f), 12, 52, .7f) : null
                    );
                    Cut(c, Oval(0, -40, 44, 46), Tone(p.Shell, .5f), 2.5f);
                }
            )
            .Add("armL", "body", -56, -92, 4, Arm, 20)
            .Add("armR", "body", 56, -92, 5, Arm, -20)
            .Add(
                "bib",
                "body",
                0,
                -104,
                3,
                (c, p) =>
                {
                    if (p.Costume.Contains("super"))
                    {
                        Cut(c, Star(0, 46, 32, 5, .52f, -90, 5), Colour.Marigold, 4);
                        return;
                    }
                    if (p.Costume.Contains("mrs"))
                    {
                        Cut(
                            c,
                            D("M-56 -6 Q0 30 56 -6 L44 44 Q0 62 -44 44Z"),
                            Colour.Teal,
                            4,
                            Dots(Colour.Cream, 4, 20)
                        );
                        return;
                    }
                    if (p.Costume.Contains("mr"))
                    {
                        foreach (int k in new[] { -1, 1 })
                            Cut(
                                c,
                                Poly(6, 0, 12, k * 44, -10, k * 40, 38),
                                k < 0 ? Colour.Coral : Tone(Colour.Coral, -.14f),
                                4,
                                Dots(Colour.Cream, 3, 14)
                            );
                        Cut(c, Oval(0, 13, 10), Colour.Marigold, 3);
                        return;
                    }
                    Cut(
                        c,
                        D("M-48 0 H48 L56 56 Q30 96 0 100 Q-30 96 -56 56Z"),
                        Colour.Cream,
                        4,
                        Check(Colour.Coral, 24, .5f)
                    );
                }
            )
            .Add("earL", "head", -44, -132, 5, (c, p) => Ear(c, p, false), -9)
            .Add("earR", "head", 44, -132, 5, (c, p) => Ear(c, p, !p.Costume.Contains("super")), 12)
            .Add(
                "head",
                "body",
                0,
                -110,
                6,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob("0 -152, 62 -140, 98 -88, 112 -40, 60 -6, 0 2, -60 -6, -112 -40, -98 -88, " + "-62 -140"),
                        p.Shell,
                        6,
                        p.Costume.Contains("spots") ? Dots(Tone(p.Shell, -.34f), 12, 64, .55f) : null
                    );
                    float x = p.Lx * 7;
                    float y = p.Ly * 5;
                    if (p.Costume.Contains("super"))
                        Cut(
                            c,
                            Join(
                                Oval(x - 36, y - 82, 36, 30),
                                Oval(x + 36, y - 82, 36, 30),
                                Box(x - 96, y - 94, 192, 20, 9)
                            ),
                            Colour.Teal,
                            3
                        );
                    Cut(c, Join(Oval(x - 21, y - 36, 27, 22), Oval(x + 21, y - 36, 27, 22)), Tone(p.Shell, .55f), 2.5f);
                    Faces.Blush(c, x - 74, y - 50, 14);
                    Faces.Blush(c, x + 74, y - 50, 14);
                    Faces.Eye(c, x - 38, y - 80, 17, p.Eyes);
                    Faces.Eye(c, x + 38, y - 80, 17, p.Eyes);
                    if (p.Mouth is "open" or "o")
                    {
                        float h = p.Mouth == "o" ? 14 : 24;
                        Cut(
                            c,
                            D(
                                $"M{x - 19} {y - 26} Q{x} {y - 20} {x + 19} {y - 26} Q{x + 20} {y - 22 + h} {x} {y - 22 + h} Q{x - 20} {y - 22 + h} {x - 19} {y - 26}Z"
                            ),
                            "#7A2B3C",
                            1,
                            null,
                            0
                        );
                        Fill(c, Oval(x, y - 26 + h, 10, 6), Colour.Coral);
                    }
                    else
                    {
                        Ink(
                            c,
                            D(
                                $"M{x} {y - 40} V{y - 30} M{x - 22} {y - 28} Q{x - 12} {y - 18} {x} {y - 29} Q{x + 12} {y - 18} {x + 22} {y - 28}"
                            ),
                            Colour.Ink,
                            4
                        );
                    }
                    Cut(c, Box(x - 11, y - 26, 10.5f, 15, 3), Colour.Cream, 1.5f, null, .2f);
                    Cut(c, Box(x + .5f, y - 26, 10.5f, 15, 3), Colour.Cream, 1.5f, null, .2f);
                    Cut(c, Blob(x, y - 40, x + 13, y - 51, x, y - 57, x - 13, y - 51), Colour.Coral, 2, null, .2f);
                    Cut(c, D("M-14 -146 Q-20 -172 -4 -178 Q-6 -166 4 -166 Q20 -168 12 -146Z"), Tone(p.Shell, -.12f), 3);
                    if (p.Costume.Contains("mrs"))
                    {
                        Cut(c, Scallop(62, -134, 29, 6, .2f), Colour.Marigold, 5);
                        Cut(c, Oval(62, -134, 10), Colour.Coral, 2);
                    }
                }
            );
    }
}
