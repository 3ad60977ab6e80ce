using static Corvanta.Look.Cast.Faces;

namespace Corvanta.Look.Cast;

public static partial class Zoo
{
    /// <summary>A head seen from the front, middle at (x, y), 150 wide at s = 1. 160 × 130.</summary>
    public static void Head(
        SKCanvas c,
        float x,
        float y,
        float s,
        Fur f,
        string eyes = "open",
        string mouth = "smile",
        float lx = 0,
        float rot = 0
    )
    {
        using var _ = c.At(x, y, s, rot);
        string k = f.Coat;
        string l = f.Light;
        string d = f.Dark;
        float u = lx * 7;
        bool m(string n) => f.Marks == n;
        if (m("mane"))
        {
            c.Cut(Scallop(0, 4, 108, 15, .08f), d, 5, Stripes(Tone(d, .25f), 5, 20, 20, .4f));
            c.Cut(Scallop(0, 4, 90, 13, .07f), Tone(d, .18f), 3);
        }
        if (m("wool"))
            c.Cut(Leafy(0, -34, 84, 54, 10, 5, .04f), Colour.Cream, 5, Dots(Colour.Sand, 4, 22, .8f));
        if (m("antlers"))
            c.BothSides(() =>
                c.Cut(
                    D(
                        "M24 -50 Q40 -84 66 -84 Q60 -110 74 -132 Q84 -120 84 -104 Q96 -126 112 -134 Q118 -120 110 -100 Q126 -112 142 -112 Q140 -92 118 -78 Q92 -58 62 -62 Q44 -60 38 -42Z"
                    ),
                    Colour.Kraft,
                    4,
                    Dots(Tone(Colour.Kraft, -.2f), 2.5f, 18, .5f)
                )
            );
        if (m("horns"))
            c.BothSides(() =>
                c.Cut(
                    D("M26 -46 Q70 -48 84 -86 Q90 -108 80 -126 Q108 -104 106 -74 Q98 -30 36 -24Z"),
                    Tone(Colour.Sand, -.06f),
                    4
                )
            );
        if (m("curl"))
            c.BothSides(() =>
                c.Cut(
                    Strip(D("M30 -44 C72 -84 120 -50 108 0 C100 34 66 32 70 6"), 25),
                    Tone(Colour.Kraft, -.1f),
                    4,
                    Stripes(Colour.Bark, 3, 12, 20, .4f)
                )
            );
        if (m("ossicones"))
            c.BothSides(() =>
            {
                c.Cut(Strip(D("M22 -50 L28 -86"), 11), k, 3);
                c.Cut(Oval(29, -92, 11), d, 3);
            });
        if (m("crest"))
            c.Cut(Poly(8, -16, -50, -18, -104, 18, -104, 16, -50), d, 3, Stripes(Colour.Cream, 6, 14, 90, .9f));
        if (m("spines"))
        {
            var a = new List<float>();
            for (int i = 0; i <= 26; i++)
            {
                float t = (160 + i * 220f / 26) / 57.3f;
                float q = i % 2 == 0 ? 112 : 86;
                a.Add(MathF.Cos(t) * q);
                a.Add(MathF.Sin(t) * q * .95f + 8);
            }
            c.Cut(Poly(4, a.ToArray()), d, 5, Stripes(Tone(d, .3f), 3, 13, 14, .5f));
        }
        c.BothSides(() =>
        {
            switch (f.Ears)
            {
                case "round":
                    c.Cut(Oval(54, -46, 25), k, 4);
                    c.Cut(Oval(53, -44, 14), l, 1);
                    break;
                case "panda":
                    c.Cut(Oval(56, -50, 27), d, 4);
                    break;
                case "monkey":
                    c.Cut(Oval(76, 0, 26), k, 4);
                    c.Cut(Oval(74, 2, 15), l, 1);
                    break;
                case "cat":
                    c.Cut(Poly(9, 68, -6, 70, -92, 12, -54), k, 4);
                    c.Cut(Poly(6, 60, -32, 62, -74, 34, -56), m("cheeks") ? d : l, 1);
                    break;
                case "long":
                    using (c.At(28, -44, rot: 15))
                    {
                        c.Cut(D("M-2 10 C-32 -30 -24 -112 2 -128 C28 -112 30 -30 6 10Z"), k, 4);
                        c.Cut(D("M0 -8 C-14 -34 -12 -92 2 -106 C16 -92 16 -34 4 -8Z"), l, 1);
                    }
                    break;
                case "side":
                    using (c.At(54, -34, rot: 72))
                    {
                        c.Cut(D("M-4 14 C-30 -10 -22 -56 4 -70 C28 -54 28 -10 8 14Z"), k, 4);
                        c.Cut(D("M0 2 C-12 -12 -10 -42 4 -54 C16 -42 16 -12 6 2Z"), l, 1);
                    }
                    break;
                case "big":
                    c.Cut(Blob(46, -52, 96, -72, 136, -36, 132, 30, 98, 62, 58, 34), Tone(k, -.1f), 5);
                    c.Cut(Blob(62, -34, 96, -48, 118, -22, 114, 20, 92, 40, 66, 20), Colour.Rose, 1.5f);
                    break;
                case "flop":
                    c.Cut(D("M30 -56 Q78 -74 92 -26 Q100 26 76 34 Q56 20 54 -20Z"), d, 4);
                    break;
                case "mouse":
                    c.Cut(Oval(62, -54, 42), k, 4);
                    c.Cut(Oval(62, -52, 27), l, 1);
                    break;
                case "tiny":
                    c.Cut(Oval(66, -32, 15), k, 3);
                    break;
                case "white":
                    for (int i = 0; i < 5; i++)
                        using (c.At(58, -24, rot: 14 + i * 21))
                            c.Cut(D("M-8 6 Q-12 -40 0 -64 Q12 -40 8 6Z"), Colour.Cream, 3);
                    break;
                case "tuft":
                    c.Cut(Leafy(68, -36, 34, 32, 8, 4, .08f), k, 4);
                    c.Cut(Leafy(68, -32, 18, 17, 6, 2), l, 1);
                    break;
            }
        });
        bool lng = f.Muzzle is "long" or "hippo";
        var skull = lng
            ? Blob(0, -62, 44, -54, 60, -14, 48, 34, 0, 50, -48, 34, -60, -14, -44, -54)
            : Blob(0, -62, 52, -54, 77, -6, 64, 42, 0, 58, -64, 42, -77, -6, -52, -54);
        c.Cut(skull, k, 5, f.Pr);
        if (m("cheeks"))
            c.BothSides(() => c.Cut(And(skull, Blob(10, 14, 50, -14, 90, 10, 80, 60, 0, 70)), l, 1.5f, null, .3f));
        if (m("badger"))
            c.BothSides(() =>
                c.Cut(And(skull, D("M16 -70 Q52 -60 56 -10 Q52 30 22 40 Q14 0 16 -70Z")), d, 1.5f, null, .3f)
            );
        if (m("panda"))
            c.BothSides(() => c.Cut(Move(Oval(0, 0, 19, 25), 33, 4, 1, -30), d, 1.5f));
        if (m("sloth"))
        {
            c.Cut(Blob(0, -36, 42, -30, 58, 4, 40, 36, 0, 44, -40, 36, -58, 4, -42, -30), l, 2);
            c.BothSides(() => c.Cut(D("M14 -2 Q34 -20 62 4 Q50 18 20 12Z"), d, 1));
        }
        if (m("raccoon"))
        {
            c.Cut(Blob(0, -28, 40, -36, 76, 4, 74, 26, 40, 48, 0, 54, -40, 48, -74, 26, -76, 4, -40, -36), l, 2);
            c.BothSides(() => c.Cut(Blob(10, 6, 26, -22, 56, -14, 72, 24, 46, 32, 22, 24), d, 1.5f));
            c.BothSides(() => c.Cut(Oval(31 + 0 * u, 6, 16, 17), "#D4CACC", 1));
        }
        if (m("patch"))
        {
            c.Cut(Blob(0, -30, 40, -30, 56, 4, 36, 40, 0, 48, -36, 40, -56, 4, -40, -30), l, 1.5f);
            c.BothSides(() => c.Cut(Move(Oval(0, 0, 17, 22), 34, 3, 1, -30), Tone(d, .3f), 1));
        }
        if (m("wool"))
            c.Cut(Leafy(0, -52, 44, 24, 7, 3, .06f), Colour.Cream, 3);
        float ey = lng ? -14 : 0;
        float ex = lng ? 30 : 33;
        switch (f.Muzzle)
        {
            case "small":
                if (!m("raccoon") && !m("panda") && !m("sloth") && !m("patch") && !m("badger") && !m("cheeks"))
                    c.Cut(Oval(u, 30, 30, 21), l, 1.5f);
                c.Cut(
                    D($"M{u - 12} 15 Q{u} 9 {u + 12} 15 Q{u + 9} 27 {u} 28 Q{u - 9} 27 {u - 12} 15Z"),
                    d == Tone(Colour.Bark, -.3f) ? d : Night,
                    1.5f,
                    null,
                    0
                );
                Faces.Lips(c, u, 36, 9.5f, mouth);
                break;
            case "nose":
                c.Cut(Blob(u, -12, u + 17, 2, u + 15, 28, u, 35, u - 15, 28, u - 17, 2), Night, 3, null, 0);
                c.Fill(Oval(u - 5, 0, 5, 7), Colour.Cream, .5f);
                Faces.Lips(c, u, 43, 9, mouth);
                break;
            case "broad":
                c.Cut(Blob(u, 2, u + 38, 10, u + 44, 34, u, 54, u - 44, 34, u - 38, 10), l, 2);
                c.Cut(
                    D($"M{u - 14} 11 Q{u} 4 {u + 14} 11 Q{u + 10} 25 {u} 26 Q{u - 10} 25 {u - 14} 11Z"),
                    Night,
                    1.5f,
                    null,
                    0
                );
                if (m("teeth"))
                    c.Cut(Poly(2, u - 9, 38, u + 9, 38, u + 8, 58, u - 8, 58), Colour.Cream, 1.5f);
                Faces.Lips(c, u, 35, 10, m("teeth") && mouth == "open" ? "smile" : mouth);
                break;
            case "long":
                c.Cut(Blob(u, 2, u + 30, 10, u + 46, 44, u + 34, 74, u, 82, u - 34, 74, u - 46, 44, u - 30, 10), l, 3);
                c.Fill(Oval(u - 16, 40, 5, 7), d, .85f);
                c.Fill(Oval(u + 16, 40, 5, 7), d, .85f);
                Faces.Lips(c, u, 57, 11, mouth);
                break;
            case "hippo":
                c.Cut(Blob(u, 0, u + 48, 4, u + 72, 38, u + 54, 78, u, 84, u - 54, 78, u - 72, 38, u - 48, 4), l, 4);
                c.Fill(Oval(u - 26, 22, 7, 9), d, .85f);
                c.Fill(Oval(u + 26, 22, 7, 9), d, .85f);
                Faces.Lips(c, u, 54, 15, mouth);
                break;
            case "mole":
                c.Cut(
                    D(
                        $"M{u - 26} 20 Q{u - 22} 2 {u} 0 Q{u + 22} 2 {u + 26} 20 Q{u + 14} 42 {u} 44 Q{u - 14} 42 {u - 26} 20Z"
                    ),
                    l,
                    4
                );
                c.Cut(Star(u, 20, 15, 9, .72f), Colour.Coral, 2);
                Faces.Lips(c, u, 50, 8, mouth);
                break;
            case "trunk":
                c.BothSides(() => c.Cut(D("M20 36 Q36 62 56 52 Q44 46 40 28Z"), Colour.Cream, 3));
                float w = mouth == "open" ? -1 : 1;
                c.Cut(
                    Strip(
                        w > 0
                            ? D($"M{u} 14 Q{u - 4} 84 {u + 16} 108 Q{u + 36} 122 {u + 48} 100")
                            : D($"M{u} 14 Q{u - 6} 78 {u + 30} 78 Q{u + 76} 70 {u + 74} 6"),
                        33
                    ),
                    Tone(k, .08f),
                    5,
                    Stripes(d, 2.4f, 15, 90, .4f)
                );
                break;
        }
        if (m("whiskers"))
            c.BothSides(() => c.Ink(D("M34 26 L76 18 M36 34 L78 36 M34 42 L72 52"), Colour.Cream, 3, .9f));
        if (m("lashes"))
            c.BothSides(() => c.Ink(D("M18 -28 L14 -36 M30 -32 V-41 M42 -28 L48 -36"), d, 3.4f));
        Blush(c, u - (lng ? 46 : 54), lng ? 12 : 26, 11);
        Blush(c, u + (lng ? 46 : 54), lng ? 12 : 26, 11);
        Faces.Eye(c, u - ex, ey, 12.5f, eyes);
        Faces.Eye(c, u + ex, ey, 12.5f, eyes);
    }
}
