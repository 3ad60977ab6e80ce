using Corvanta.Look.Cast;

namespace Corvanta.Look.Classic.BunnyGarden;

/// <summary>The bunnies of the island, alive: three hungry ones, and the two who read the cards in their burrow.</summary>
public static class GardenBunnies
{
    static readonly Sheet sheet = Puppet.NewSheet("garden-bunnies", zoom: 1.3f);

    /// <summary>They take turns. Each can be worn "super".</summary>
    public static readonly IReadOnlyList<Puppet> Hungry =
    [
        Make("Spotty", "#E8C9A0", Apron, isSpotted: true),
        Make("Grey", "#B7A8B8", Apron),
        Make("Ginger", "#D99A6C", Apron),
    ];

    public static readonly Puppet MrsWarren = Make("Mrs Warren", "#E9B7A0", Collar, hasFlower: true);
    public static readonly Puppet MrWarren = Make("Mr Warren", "#B7A8B8", BowTie);

    static Puppet Make(
        string name,
        string fur,
        Action<SKCanvas> clothes,
        bool isSpotted = false,
        bool hasFlower = false
    )
    {
        var spots = isSpotted ? Dots(Tone(fur, -.34f), 12, 58, .6f) : null;
        return new Puppet(name, sheet)
            .Ground(180)
            .Knowing(
                """
                hungry 2.6s loop
                  body.squash  0:1 .5:.95 1.1:1.02 1.6:.95 2.6:1
                  body         0:-3 1.3:3 2.6:-3
                  arms         0:-28 1.3:-34 2.6:-28
                  head         0:4 1.3:-4 2.6:4
                  mouth        0:o 1.2:open 1.9:o
                talk .9s
                  head         .2:5 .6:-3 .9:0
                  arms         .2:40! .6:20 .9:0
                  mouth        0:open .2:smile .35:open .6:o .75:smile
                munch .5s loop
                  body.squash  0:1 .12:.86 .3:1.08 .5:1
                  body         0:-9 .25:9 .5:-9
                  root.y       0:0 .25:-26 .5:0
                  arms         0:30 .25:56 .5:30
                  eyes         0:happy
                  mouth        0:open .14:smile .3:open
                transform 1.5s
                  body.squash  .14:.74v .34:1.17^ .9:1.06 1.5:1
                  root.y       .2:0 .5:-110^ 1.1:-95 1.4:0v
                  arms         .2:-24 .44:168! 1.2:160 1.5:70
                  eyes         .1:shut .5:wide 1.2:happy
                  mouth        .1:o .5:open
                zap 1.2s
                  body         .16:-14 .34:12! .9:8 1.2:0
                  body.squash  .16:.82 .34:1.12! 1.2:1
                  armL         .16:-20 .34:96! .9:92 1.2:20
                  armR         .16:-30 .34:30 1.2:20
                  eyes         .1:happy 1:open
                  mouth        .2:open
                """
            )
            .Part("root")
            .Part("legs", "root", (0, 0), 2, (c, _) => Feet(c, fur))
            .Part("body", "root", (0, -16), 0, (c, _) => Body(c, fur, spots), lift: 6)
            .Part("cape", "body", (0, -112), -4, (c, _) => Cape(c), "none super", loose: .3f)
            .Part("clothes", "body", (0, -104), 3, (c, look) => Clothe(c, look, clothes), "usual super")
            .Pair("arm", "body", (56, -92), 4, (c, _) => Arm(c, fur), rest: 20, late: .05f)
            .Part("head", "body", (0, -110), 6, (c, _) => Head(c, fur, spots, hasFlower), lift: 6, late: .03f)
            .Part("earL", "head", (-44, -132), 5, (c, _) => Ear(c, fur), rest: -9, loose: .5f)
            .Part(
                "earR",
                "head",
                (44, -132),
                5,
                (c, look) => SoftEar(c, fur, look),
                "bent super",
                rest: -12,
                loose: .5f
            )
            .Part("face", "head", (0, -50), 7, limit: (-9, 9))
            .Part("mask", "face", (0, -32), 8, (c, _) => Mask(c), "none super", lift: 2)
            .Part("muzzle", "face", (0, 14), 8, (c, _) => Muzzle(c, fur), lift: 2)
            .Part("eyes", "face", (0, -30), 9, Faces.Pair(38, 17, 1.95f), Faces.Eyes, lift: 0)
            .Part("mouth", "face", (0, 24), 10, Mouth, Faces.Mouths, lift: 0);
    }

    static void Cape(SKCanvas c) =>
        c.Cut(
            D(
                "M-40 -8 H40 C84 40 104 96 116 132 Q92 118 74 140 Q50 120 26 144 Q0 122 -26 144 "
                    + "Q-50 120 -74 140 Q-92 118 -116 132 C-104 96 -84 40 -40 -8Z"
            ),
            Colour.Coral,
            6,
            Stripes(Tone(Colour.Coral, -.2f), 5, 26, 0, .5f)
        );

    static void Feet(SKCanvas c, string fur)
    {
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Oval(side * 42, -14, 40, 21), Tone(fur, -.06f), 4);
            c.Cut(Oval(side * 46, -12, 15, 10), Colour.Rose, 1.5f);
        }
    }

    static void Body(SKCanvas c, string fur, Print? spots)
    {
        c.Cut(Blob(0, -128, 44, -114, 70, -54, 62, -6, 0, 8, -62, -6, -70, -54, -44, -114), fur, 6, spots);
        c.Cut(Oval(0, -40, 44, 46), Tone(fur, .5f), 2.5f);
    }

    static void Arm(SKCanvas c, string fur)
    {
        c.Cut(Strip(D("M0 0 Q10 26 2 50"), 27), Tone(fur, -.1f), 3);
        c.Cut(Oval(2, 60, 18, 17), Tone(fur, .45f), 3);
        c.Brad(0, 0, 5);
    }

    static void Ear(SKCanvas c, string fur)
    {
        c.Cut(D("M-22 10 C-46 -60 -38 -158 2 -170 C40 -156 40 -60 20 10Z"), fur, 5);
        c.Cut(
            D("M-10 4 C-26 -56 -20 -132 2 -140 C22 -130 22 -56 9 4Z"),
            Colour.Rose,
            2,
            Stripes(Tone(Colour.Rose, -.12f), 3, 13, 0, .5f)
        );
    }

    // It hangs over, until the bunny turns super.
    static void SoftEar(SKCanvas c, string fur, string look)
    {
        if (look == "super")
        {
            Ear(c, fur);
            return;
        }
        c.Cut(D("M-22 10 C-34 -20 -36 -60 -30 -96 L30 -96 C34 -60 32 -20 20 10Z"), fur, 5);
        c.Cut(D("M-10 4 C-18 -20 -20 -56 -16 -88 L16 -88 C18 -56 16 -20 10 4Z"), Colour.Rose, 2);
        c.Cut(
            D("M-32 -104 C20 -122 96 -94 104 -50 C108 -28 92 -22 80 -30 C50 -48 4 -62 -34 -76 Q-42 -92 -32 -104Z"),
            Tone(fur, -.14f),
            5
        );
        c.Brad(-12, -90, 5);
    }

    static void Head(SKCanvas c, string fur, Print? spots, bool hasFlower)
    {
        c.Cut(Blob("0 -152, 62 -140, 98 -88, 112 -40, 60 -6, 0 2, -60 -6, -112 -40, -98 -88, -62 -140"), fur, 6, spots);
        c.Cut(D("M-14 -146 Q-20 -172 -4 -178 Q-6 -166 4 -166 Q20 -168 12 -146Z"), Tone(fur, -.12f), 3);
        if (!hasFlower)
            return;
        c.Cut(Scallop(62, -134, 29, 6, .2f), Colour.Marigold, 5);
        c.Cut(Oval(62, -134, 10), Colour.Coral, 2);
    }

    static void Mask(SKCanvas c) =>
        c.Cut(Join(Oval(-36, 0, 36, 30), Oval(36, 0, 36, 30), Box(-96, -12, 192, 20, 9)), Colour.Teal, 3);

    static void Muzzle(SKCanvas c, string fur)
    {
        c.Cut(Join(Oval(-21, 0, 27, 22), Oval(21, 0, 27, 22)), Tone(fur, .55f), 2.5f);
        c.Cut(Blob(0, -4, 13, -15, 0, -21, -13, -15), Colour.Coral, 2, null, .2f);
    }

    // With the two teeth that know what to do with a radish.
    static void Mouth(SKCanvas c, string look)
    {
        if (look is "open" or "o" or "talk")
        {
            var deep = look == "open" ? 24 : 14;
            c.Cut(D($"M-19 0 Q0 6 19 0 Q20 {4 + deep} 0 {4 + deep} Q-20 {4 + deep} -19 0Z"), "#7A2B3C", 1, null, 0);
            c.Fill(Oval(0, deep, 10, 6), Colour.Coral);
        }
        else
            c.Ink(D("M0 -14 V-4 M-22 -2 Q-12 8 0 -3 Q12 8 22 -2"), Colour.Ink, 4);
        foreach (var x in (float[])[-11, .5f])
            c.Cut(Box(x, 0, 10.5f, 15, 3), Colour.Cream, 1.5f, null, .2f);
    }

    static void Clothe(SKCanvas c, string look, Action<SKCanvas> usual)
    {
        if (look == "super")
            c.Cut(Star(0, 46, 32, 5, .52f, -90, 5), Colour.Marigold, 4);
        else
            usual(c);
    }

    static void Apron(SKCanvas c) =>
        c.Cut(D("M-48 0 H48 L56 56 Q30 96 0 100 Q-30 96 -56 56Z"), Colour.Cream, 4, Check(Colour.Coral, 24, .5f));

    static void Collar(SKCanvas c) =>
        c.Cut(D("M-56 -6 Q0 30 56 -6 L44 44 Q0 62 -44 44Z"), Colour.Teal, 4, Dots(Colour.Cream, 4, 20));

    static void BowTie(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
            c.Cut(
                Poly(6, 0, 12, side * 44, -10, side * 40, 38),
                side < 0 ? Colour.Coral : Tone(Colour.Coral, -.14f),
                4,
                Dots(Colour.Cream, 3, 14)
            );
        c.Cut(Oval(0, 13, 10), Colour.Marigold, 3);
    }
}
