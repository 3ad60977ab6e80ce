namespace Corvanta.Look.Cast;

/// <summary>
/// Vodo, robot of the HQ: an old suitcase that travelled everywhere. Stickers, a window for its face, the
/// paper curl on the handle.
/// </summary>
public static class Vodo
{
    public static readonly Figure Body = Make();

    static Figure Make()
    {
        const string k = "#C98F5B";
        const string d = "#6E4450";
        void Arm(SKCanvas c, Pose p)
        {
            for (int i = 0; i < 3; i++)
                c.Cut(
                    Box(-10 + i * 1.6f, i * 15, 20 - i * 3.2f, 19, 4),
                    i % 2 == 0 ? Colour.Marigold : Tone(Colour.Marigold, -.2f),
                    2
                );
            c.Cut(Join(Oval(0, 58, 16, 17), Strip(D("M0 54 L15 44"), 11)), Colour.Cream, 2);
            c.Brad(0, 2, 5);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "wheels",
                "root",
                0,
                0,
                -2,
                (c, p) =>
                {
                    foreach (int m in new[] { -62, 62 })
                    {
                        c.Cut(Oval(m, -15, 17), d, 3);
                        c.Cut(Oval(m, -15, 7), Colour.Marigold, 1.5f);
                    }
                }
            )
            .Add(
                "body",
                "root",
                0,
                -26,
                0,
                (c, p) =>
                {
                    c.Cut(Craft.Minus(Box(-34, -196, 68, 48, 18), Box(-20, -183, 40, 44, 10)), d, 3);
                    c.Cut(Box(-108, -160, 216, 164, 26), k, 7, Wood(Colour.Bark, 15, .18f));
                    foreach (int m in new[] { -1, 1 })
                    {
                        c.Cut(Box(m * 82 - 11, -162, 22, 168, 4), d, 3, Dots(Colour.Marigold, 2.4f, 15, .8f));
                        foreach (int v in new[] { -1, 1 })
                            c.Cut(
                                Craft.And(Box(-108, -160, 216, 164, 26), Oval(m * 108, v > 0 ? 4 : -160, 31)),
                                Tone(d, .12f),
                                2
                            );
                    }
                    c.Cut(Star(-86 + 0, -24, 13), Colour.Coral, 2);
                    c.Cut(Oval(88, -128, 13), Colour.Egg, 2);
                    c.Cut(Oval(0, -78, 66), Tone(k, .42f), 3);
                }
            )
            .Add(
                "face",
                "body",
                0,
                -78,
                1,
                (c, p) =>
                {
                    using var _ = c.InHole(Oval(0, 0, 55), Colour.Cream, 7);
                    float x = p.Lx * 11;
                    float y = p.Ly * 9;
                    c.Fill(Oval(x - 36, y + 17, 12, 9), Colour.Coral, .42f, 2);
                    c.Fill(Oval(x + 36, y + 17, 12, 9), Colour.Coral, .42f, 2);
                    Faces.Eye(c, x - 21, y - 5, 13.5f, p.Eyes);
                    Faces.Eye(c, x + 22, y - 5, 13.5f, p.Eyes);
                    Faces.Lips(c, x, y + 18, 11, p.Mouth);
                }
            )
            .Add("armL", "body", -104, -84, 3, Arm, 22)
            .Add("armR", "body", 104, -84, 3, Arm, -22)
            .Add("curl", "body", 4, -190, -1, (c, p) => Faces.Curl(c, d, 1.15f));
    }
}
