using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds.Travel;

/// <summary>The passport and its stamps.</summary>
public static class PassportPictures
{
    /// <summary>Postage stamp with perforated edge; a round postmark when it has been used.</summary>
    public static void Stamp(
        SKCanvas c,
        float x,
        float y,
        float s,
        string scene,
        float rot = 0,
        bool marked = false,
        float lift = 5
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                var p = WorldPlaces.All.First(q => q.Scene == scene);
                var b = Box(-112, -132, 224, 264, 2);
                var holes = new SKPath();
                for (int i = 0; i <= 9; i++)
                {
                    holes.AddCircle(-112 + i * 24.9f, -132, 8);
                    holes.AddCircle(-112 + i * 24.9f, 132, 8);
                }
                for (int i = 1; i <= 10; i++)
                {
                    holes.AddCircle(-112, -132 + i * 24, 8);
                    holes.AddCircle(112, -132 + i * 24, 8);
                }
                Cut(c, Craft.Minus(b, holes), "#FFF8E8", lift, null, .3f);
                Cut(
                    c,
                    Box(-90, -110, 180, 168, 8),
                    p.Col,
                    2,
                    Array.IndexOf(WorldPlaces.All, p) % 3 == 0 ? Dots(Tone(p.Col, .25f), 4, 24, .7f)
                        : Array.IndexOf(WorldPlaces.All, p) % 3 == 1 ? Stripes(Tone(p.Col, .2f), 7, 24, 40, .6f)
                        : Leaves(Tone(p.Col, .25f), 40, .6f)
                );
                c.Save();
                c.ClipPath(Box(-90, -110, 180, 168, 8));
                Fill(c, Oval(0, -18, 74, 62), Colour.Cream, .5f, 14);
                WorldPlaces.Icon(c, scene, 0, -22, .96f);
                c.Restore();
                using (var f = Font(30))
                {
                    float w = f.MeasureText(p.Name);
                    float z = MathF.Min(30, 30 * 184 / w);
                    Word(c, p.Name, 0, 104, z, Colour.Ink, lift: .3f);
                }
                if (marked)
                {
                    c.Save();
                    c.Translate(70, -86);
                    c.RotateDegrees(-16);
                    Ink(c, Oval(0, 0, 62), Colour.Plum, 4, .62f);
                    Ink(c, Oval(0, 0, 46), Colour.Plum, 3, .62f);
                    Fill(c, Star(0, 0, 24), Colour.Plum, .55f);
                    for (int i = 0; i < 4; i++)
                        Ink(c, D($"M66 {-26 + i * 17} q18 -10 36 0 t36 0"), Colour.Plum, 3.4f, .55f);
                    c.Restore();
                }
            }
        );

    /// <summary>All stamps.</summary>
    [Picture("worlds/stamps")]
    public static void Stamps(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#3F7C86", 0, Dots("#5B97A0", 6, 60, .5f), 0);
        Cut(c, Box(36, 30, 1848, 1140, 30), "#F8EBD0", 12, Stripes("#EFDDBC", 5, 38, 90, .6f));
        for (int i = 0; i < 24; i++)
            Stamp(
                c,
                206 + i % 8 * 216,
                218 + i / 8 * 384,
                .92f,
                WorldPlaces.All[i].Scene,
                (i * 37 % 9) - 4,
                i % 3 == 1
            );
        LampLight(c, W, H, .3f, .1f, .8f);
    }

    /// <summary>Two pages with stamps.</summary>
    [Picture("worlds/passport")]
    public static void OpenPassport(SKCanvas c)
    {
        Cut(
            c,
            Box(-20, -20, 1960, 1240, 0),
            "#D99A5B",
            0,
            (k, b) =>
            {
                Wood(Colour.Bark, 34, .35f)(k, b);
                for (int i = 1; i < 5; i++)
                    Ink(k, Line(-20, i * 250, 1960, i * 250 + 8), Colour.Bark, 6, .5f);
            },
            0
        );
        Fill(c, Box(280, 170, 1400, 930, 40), "#23163A", .5f, 26);
        Cut(c, Box(250, 110, 1420, 940, 44), "#A83E4A", 14, Dots("#C25A62", 5, 40, .6f));
        foreach (int m in new[] { -1, 1 })
        {
            Cut(
                c,
                D($"M960 150 Q{960 + m * 300} 120 {960 + m * 664} 150 V1010 Q{960 + m * 300} 980 960 1012Z"),
                Tone(Colour.Cream, -.05f),
                5
            );
            Cut(
                c,
                D($"M960 158 Q{960 + m * 300} 130 {960 + m * 652} 158 V1000 Q{960 + m * 300} 972 960 1002Z"),
                "#FFF6E2",
                3,
                (k, b) =>
                {
                    for (int i = 0; i < 11; i++)
                        Ink(
                            k,
                            D(
                                $"M{960 + m * 40} {210 + i * 74} Q{960 + m * 300} {180 + i * 74} {960 + m * 640} {210 + i * 74}"
                            ),
                            m < 0 ? Colour.Egg : Colour.Rose,
                            3,
                            .35f
                        );
                }
            );
        }
        Fill(c, Box(930, 156, 60, 850, 20), "#5B3C66", .16f, 16);
        Word(c, "Passport", 620, 262, 74, "#A83E4A");
        Cut(c, Box(400, 310, 300, 340, 14), Colour.Teal, 5, Dots(Colour.Egg, 5, 34, .5f));
        c.Save();
        c.ClipPath(Box(412, 322, 276, 316, 10));
        Folk.Bust(c, 550, 592, 1.36f, 2);
        c.Restore();
        Cut(c, Box(528, 294, 46, 30, 5), Colour.Marigold, 4);
        Word(c, "Mia", 800, 420, 72, Colour.Ink);
        Ink(c, Line(722, 444, 890, 444), Colour.Kraft, 4);
        for (int i = 0; i < 3; i++)
            HeadquartersPictures.Zore(c, 750 + i * 62, 530, 27);
        Stamp(c, 440, 832, .86f, "AustraliaReef", -6, true);
        Stamp(c, 650, 842, .86f, "Canada", 4, true);
        Stamp(c, 850, 826, .82f, "BrazilAmazon", -3);
        Stamp(c, 1120, 340, .98f, "Mexico", 5, true);
        Stamp(c, 1400, 326, .98f, "Egypt", -4, true);
        // the new stamp lands, its date is typed
        Stamp(c, 1270, 690, 1.44f, "IndiaKerala", -5, false, 14);
        for (int i = 0; i < 9; i++)
        {
            float a = i * 40 / 57.3f;
            Cut(
                c,
                Star(1270 + MathF.Cos(a) * 236, 690 + MathF.Sin(a) * 232, 15 + i % 3 * 5),
                i % 2 == 0 ? Colour.Marigold : Colour.Coral,
                4
            );
        }
        Cut(c, Box(1070, 912, 400, 66, 8), Colour.Cream, 4);
        Word(c, "7 March 2024", 1270, 960, 46, Colour.Ink, lift: .5f);
        At(
            c,
            130,
            900,
            1,
            14,
            () =>
            {
                Cut(c, Box(-22, -260, 44, 420, 10), Colour.Teal, 9, Stripes(Tone(Colour.Teal, .25f), 8, 44, 0, .6f));
                Cut(c, Poly(3, -22, -258, 22, -258, 0, -330), Colour.Sand, 5);
                Cut(c, Poly(1, -7, -306, 7, -306, 0, -330), Colour.Ink, 1);
            }
        );
        At(
            c,
            1800,
            330,
            1,
            24,
            () =>
            {
                Cut(c, Oval(0, 0, 96), Colour.Marigold, 12);
                Cut(c, Oval(0, 0, 78), Colour.Cream, 2);
                Cut(c, Poly(3, 0, -62, 15, 0, 0, 62, -15, 0), Colour.Coral, 3);
                Cut(c, Poly(2, 0, 0, 15, 0, 0, 62, -15, 0), Colour.Teal, 1);
                Brad(c, 0, 0, 8);
            }
        );
        Craft.At(c, 1800, 1040, 1, () => Button(c, 0, 0, 84, Colour.Teal, q => Signs.Check(q), 11));
        Craft.At(c, 1800, 700, 1, () => Button(c, 0, 0, 74, Colour.Coral, q => Signs.Next(q), 10));
        LampLight(c, W, H, .34f, .2f);
    }
}
