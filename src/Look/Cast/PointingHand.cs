namespace Corvanta.Look.Cast;

/// <summary>
/// The hint: a paper hand on a stick, held by somebody below the stage. The fingertip is at (0, 0).
/// </summary>
public static class PointingHand
{
    public static readonly Puppet Stick = OnStick(430, Puppet.NewSheet("Hand"));

    /// <summary>Its stick reaches below the stage wherever it points.</summary>
    public static readonly Puppet Pole = OnStick(1050, Puppet.NewSheet("HandOnPole", zoom: 1.3f));

    /// <summary>Springs up around the fingertip when it touches. It lies on the sheet of <see cref="Pole"/>.</summary>
    public static readonly Sprite Ring = Pole.Sheet.Add("ring", DrawRing, lift: 4);

    static void DrawRing(SKCanvas c)
    {
        c.Cut(Minus(Scallop(0, 0, 52, 12, .06f), Oval(0, 0, 33)), Colour.Cream, 4);
        c.Cut(Minus(Oval(0, 0, 44), Oval(0, 0, 33)), Colour.Marigold, 1);
        for (var turn = -80; turn <= 80; turn += 40)
            using (c.At(0, 0, rot: turn))
                c.Cut(Strip(D("M0 -68 V-84"), 11), Colour.Marigold, 3);
    }

    static Puppet OnStick(float length, Sheet sheet) =>
        new Puppet("Hand", sheet)
            .Part("root")
            .Part(
                "stick",
                "root",
                (22, 150),
                0,
                (c, _) => c.Cut(Box(-9, 0, 18, length, 6), Colour.Kraft, 8, Wood(Colour.Bark, 5, .4f, true)),
                lift: 10
            )
            .Part(
                "hand",
                "stick",
                (0, 0),
                1,
                (c, k) =>
                {
                    c.Translate(-22, -150);
                    var palm = Box(-24, 44, 96, 94, 36);
                    var thumb = Strip(D("M-44 62 L-6 104"), 29);
                    c.Cut(
                        k == "open"
                            ? Join(
                                palm,
                                thumb,
                                Strip(D("M-12 4 L0 80"), 28),
                                Strip(D("M20 -10 L22 80"), 28),
                                Strip(D("M52 2 L44 80"), 28)
                            )
                            : Join(palm, thumb, Strip(D("M0 14 L4 90"), 34)),
                        Colour.Cream,
                        10
                    );
                    if (k != "open")
                    {
                        c.Cut(Strip(D("M36 62 Q40 78 34 90"), 29), Tone(Colour.Cream, -.05f), 3);
                        c.Cut(Strip(D("M61 70 Q64 84 58 94"), 25), Tone(Colour.Cream, -.1f), 3);
                    }
                    c.Cut(
                        D("M-24 124 Q22 140 68 124 L74 166 Q22 182 -28 166Z"),
                        Colour.Coral,
                        4,
                        Stripes(Colour.Cream, 7, 20, 0, .8f)
                    );
                    c.Brad(22, 152, 7);
                },
                "point open",
                lift: 10
            );
}
