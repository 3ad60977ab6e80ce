using static Corvanta.Look.Cast.Faces;

namespace Corvanta.Look.Cast;

/// <summary>Lapis paper with gold flecks, a drooping star; shy.</summary>
public static class Rurizu
{
    const string Blue = Colour.Lapis;
    static readonly Sheet sheet = Puppet.NewSheet("Rurizu");
    public static readonly Puppet Front = new Puppet("Rurizu", sheet)
        .Ground(150)
        .Part("root")
        .Pair("foot", "root", (24, -22), -2, (c, _) => c.Cut(D("M-22 22 Q-24 -2 0 -3 Q24 -2 23 22Z"), Colour.Lilac, 3))
        .Part(
            "body",
            "root",
            (0, -16),
            0,
            (c, _) =>
            {
                c.Cut(
                    D(
                        "M8 -208 C30 -186 44 -160 62 -128 C86 -84 82 -22 50 -4 C24 8 -26 8 -52 -4 C-86 -24 -84 -86 -60 -128 C-42 -160 -18 -176 8 -208Z"
                    ),
                    Blue,
                    6,
                    Flecks(Colour.Marigold, 74, 4.2f)
                );
                c.Cut(
                    Blob(0, -138, 42, -118, 58, -72, 44, -32, 0, -22, -44, -32, -58, -72, -42, -118),
                    Colour.Lilac,
                    2.5f
                );
                c.Hole(
                    Move(Blob(0, -48, 33, -32, 47, 4, 35, 36, 0, 45, -35, 36, -47, 4, -33, -32), 0, -78),
                    Colour.Cream,
                    7
                );
            },
            lift: 6
        )
        .Part("face", "body", (0, -78), 1, limit: (-8, 8), soft: true)
        .Part("eyes", "face", (0, 0), 2, Pair(18.5f, 13, 1.65f), Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 18), 2, Mouth(8.5f), Mouths, lift: 0, soft: true)
        .Part(
            "curl",
            "body",
            (6, -202),
            2,
            (c, _) =>
            {
                c.Cut(Strip(D("M0 6 C2 -20 30 -26 42 -6 C46 4 46 12 45 20"), 8), Tone(Blue, .2f), 2, null, .3f);
                c.Cut(Star(45, 30, 17, 5, .5f, -80), Colour.Marigold, 3);
            },
            loose: 1,
            sway: 2.5f
        )
        .Pair(
            "arm",
            "body",
            (66, -62),
            3,
            (c, _) =>
            {
                c.Cut(Strip(D("M0 0 Q3 16 0 32"), 17), Tone(Blue, -.2f), 2.5f, Flecks(Colour.Marigold, 8, 2));
                c.Cut(Oval(0, 42, 15, 17), Colour.Lilac, 2.5f);
                c.Brad(0, 0, 4.5f);
            },
            lift: 4,
            rest: 20,
            limit: (-150, 150),
            late: .06f
        );
}
