using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

// Asha's house, and all in it that gets wet.
public static partial class DripDropDrum
{
    const string Brown = "#B5764A";
    const string Hair = "#2C2130";
    const string Wall = "#E7A75E";
    const string Brass = "#E9B24A";

    static readonly Fellow Asha = new(Brown)
    {
        Eye = 13,
        Gap = 2,
        Sleeve = Colour.Coral,
        Leg = Colour.Teal,
        Shoe = Brown,
        Behind = (c, back) =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                for (var i = 4; i >= 0; i--)
                    c.Cut(Oval(side * (82 + i * 2), 18 + i * 20, 17 - i, 14), i % 2 == 0 ? Hair : Tone(Hair, .16f), 3);
                c.Cut(Oval(side * 90, 112, 10), Colour.Marigold, 2);
            }
            if (!back)
                c.Cut(Oval(0, -14, 86, 74), Hair, 4);
        },
        Nape = c => c.Cut(Oval(0, -6, 82, 74), Hair, 3),
        Top = c =>
        {
            c.Cut(D("M0 -72 Q-80 -74 -80 14 Q-62 -26 0 -52 Q62 -26 80 14 Q80 -74 0 -72Z"), Hair, 3);
            c.Cut(Oval(0, -24, 6), Colour.Coral, 1);
        },
        Clothes = (c, trunk) =>
        {
            c.Cut(trunk, Colour.Coral, 2, Dots(Colour.Marigold, 4, 22, .9f));
            c.Cut(And(trunk, Box(-90, -52, 180, 18, 2)), Colour.Marigold, 2);
        },
    };

    static readonly Fellow Gran = new("#A86C44")
    {
        Tall = 1.2f,
        Wide = 1.3f,
        Eye = 11.5f,
        Sleeve = Colour.Plum,
        Leg = Colour.Plum,
        Shoe = Colour.Bark,
        Behind = (c, back) =>
        {
            c.Cut(Oval(0, -84, 30, 26), "#D9D3DC", 4);
            if (!back)
                c.Cut(Oval(0, -10, 86, 70), "#D9D3DC", 4);
        },
        Nape = c => c.Cut(Oval(0, -6, 82, 72), "#D9D3DC", 3),
        Top = c =>
        {
            c.Cut(D("M0 -70 Q-78 -72 -80 6 Q-54 -34 0 -54 Q54 -34 80 6 Q78 -72 0 -70Z"), "#D9D3DC", 3);
            using var rims = Join(
                Minus(Oval(-24, 6, 24), Oval(-24, 6, 19)),
                Minus(Oval(24, 6, 24), Oval(24, 6, 19)),
                Box(-5, 3, 10, 5, 2)
            );
            c.Cut(rims, Colour.Marigold, 2, null, 0);
            c.Cut(Oval(0, -26, 6), Colour.Coral, 1);
        },
        Clothes = (c, trunk) =>
        {
            c.Cut(trunk, "#7A4B83", 2, Leaves("#9A6AA0", 30, .7f));
            c.Cut(
                And(trunk, D("M-90 -190 L-20 -190 L100 -40 V0 H40Z")),
                Colour.Marigold,
                3,
                Stripes(Colour.Coral, 7, 30, 52, .8f)
            );
        },
    };

    /// <summary>A cat with principles. 260 × 250, sitting.</summary>
    static void Cat(
        SKCanvas c,
        float x,
        float y,
        float s,
        string eyes = "open",
        string mouth = "shy",
        float rot = 0,
        float lx = 0,
        bool cross = true
    )
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(Strip(D("M60 -20 Q130 -10 120 -70 Q112 -110 140 -120"), 24), "#8D8799", 4);
        c.Cut(
            Blob(-66, -4, -72, -70, -40, -130, 40, -130, 74, -70, 68, -4, 0, 4),
            "#A39DAE",
            6,
            Stripes("#8D8799", 9, 30, 8, .6f)
        );
        c.Cut(Oval(0, -50, 34, 46), Colour.Cream, 2);
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Poly(8, side * 16, -196, side * 66, -252, side * 74, -176), "#A39DAE", 4);
            c.Cut(Oval(side * 28, -6, 24, 15), Colour.Cream, 3);
        }
        c.Cut(Blob(0, -222, 60, -206, 82, -160, 54, -118, -54, -118, -82, -160, -60, -206), "#A39DAE", 5);
        Faces.Face(c, 0, -166, 13, Mood(eyes, mouth, lx: lx), 2.3f, 2f, .8f);
        c.Cut(Poly(3, -7, -150, 7, -150, 0, -142), Colour.Rose, 1);
        if (cross && eyes != "shut" && eyes != "happy")
            c.Ink(D("M-50 -192 L-16 -182 M50 -192 L16 -182"), "#5E5870", 6);
        foreach (var side in new[] { -1, 1 })
            c.Ink(D($"M{side * 44} -142 L{side * 96} -150 M{side * 44} -136 L{side * 94} -128"), Colour.Cream, 3, .8f);
    }

    /// <summary>Grandfather watches from his frame, and has his own ideas. 190 × 230.</summary>
    static void Portrait(
        SKCanvas c,
        float x,
        float y,
        float s,
        string eyes = "open",
        string mouth = "smile",
        float lx = 0,
        bool umbrella = false,
        float rot = 0
    )
    {
        using var _ = c.At(x, y, s, rot);
        c.Thread(0, -170, -110);
        c.Cut(Box(-96, -114, 192, 230, 8), Colour.Marigold, 8, Stripes(Tone(Colour.Marigold, -.2f), 5, 18, 45, .6f));
        using (c.InHole(Box(-76, -94, 152, 190, 4), "#CFE0D4", 8))
        {
            c.Cut(D("M-80 110 Q-74 34 0 30 Q74 34 80 110Z"), Colour.Cream, 4);
            c.Cut(Oval(0, -6, 46, 42), "#A86C44", 4);
            c.Cut(
                Blob(-54, -22, -40, -64, 0, -76, 40, -64, 54, -22, 0, -34),
                Colour.Coral,
                4,
                Stripes(Tone(Colour.Coral, .3f), 6, 16, 62)
            );
            Faces.Eye(c, -16 + lx * 4, -8, 6.5f, eyes);
            Faces.Eye(c, 16 + lx * 4, -8, 6.5f, eyes);
            Faces.Lips(c, lx * 4, 24, 7, mouth);
            c.Cut(D("M0 10 Q-16 2 -34 18 Q-14 24 0 16 Q14 24 34 18 Q16 2 0 10Z"), "#D9D3DC", 2);
        }
        if (umbrella)
        {
            c.Cut(Strip(D("M52 70 V-110"), 7), Colour.Bark, 3);
            c.Cut(
                D("M-50 -96 Q-30 -170 52 -176 Q134 -170 154 -96 Q120 -116 86 -96 Q52 -116 18 -96 Q-16 -116 -50 -96Z"),
                Colour.Teal,
                6,
                Dots(Colour.Egg, 5, 24, .8f)
            );
        }
    }

    static void Pot(SKCanvas c, float x, float y, float s)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 200);
        c.Cut(Oval(0, -126, 66, 16), Tone(Brass, -.3f), 3);
        c.Cut(
            D("M-50 -122 Q-40 -100 -84 -70 Q-110 -20 -50 0 H50 Q110 -20 84 -70 Q40 -100 50 -122Z"),
            Brass,
            7,
            Stripes(Tone(Brass, -.2f), 5, 26, 90, .6f)
        );
        c.Fill(Oval(-44, -50, 13, 24), Colour.Cream, .6f, 3);
        c.Cut(Minus(Oval(0, -126, 66, 16), Oval(0, -130, 52, 9)), Tone(Brass, .2f), 3);
    }

    static void Pan(SKCanvas c, float x, float y, float s)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 220);
        c.Cut(Strip(D("M80 -46 L196 -70"), 20), Colour.Bark, 5);
        c.Cut(D("M-106 -58 H106 L86 -4 Q0 10 -86 -4Z"), "#5E6A7E", 7);
        c.Cut(Oval(0, -58, 108, 20), "#7F8CA0", 3);
        c.Cut(Oval(0, -56, 90, 13), "#9FC6D8", 2);
    }

    /// <summary>Grandfather's drum, standing. 260 × 300.</summary>
    internal static void Drum(SKCanvas c, float x, float y, float s, float rot = 0)
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(
            D("M-118 -240 Q-146 -120 -104 0 Q0 26 104 0 Q146 -120 118 -240Z"),
            Colour.Coral,
            9,
            Stripes(Tone(Colour.Coral, -.18f), 10, 40, 0, .7f)
        );
        for (var i = 0; i < 6; i++)
            c.Ink(D($"M{-118 + i * 40} -228 L{-98 + i * 40} 4 L{-78 + i * 40} -228"), Colour.Cream, 6, .9f);
        c.Cut(Oval(0, -240, 126, 36), Colour.Marigold, 6);
        c.Cut(Oval(0, -242, 104, 26), Colour.Cream, 2);
        c.Cut(Oval(0, -242, 44, 12), Hair, 1);
    }

    static void Drop(SKCanvas c, float x, float y, float s, float rot = 0, string colour = "#8CC6DC")
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(D("M0 -46 C26 -8 34 10 34 22 A34 34 0 0 1 -34 22 C-34 10 -26 -8 0 -46Z"), colour, 5);
        c.Fill(Oval(-11, 18, 7, 12), "#FFFFFF", .8f);
    }

    static void Splash(SKCanvas c, float x, float y, float s)
    {
        for (var i = 0; i < 7; i++)
        {
            var a = MathF.PI * (1.1f + i * .133f);
            Drop(c, x + 96 * s * MathF.Cos(a), y + 78 * s * MathF.Sin(a), .4f * s, (i - 3) * 22);
        }
    }

    static void Frog(SKCanvas c, float x, float y, float s, int kind, string eyes = "happy", float rot = 0)
    {
        using var _ = c.At(x, y, s, rot);
        var green = kind % 2 == 0 ? Colour.Leaf : Colour.Moss;
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Strip(D($"M{side * 34} -20 Q{side * 84} -40 {side * 66} 2 H{side * 92}"), 17), Tone(green, -.1f), 3);
            c.Cut(
                Strip(D($"M{side * 36} -54 Q{side * 80} -70 {side * 84} -{(kind % 3 == 0 ? 120 : 96)}"), 15),
                Tone(green, -.1f),
                3
            );
            c.Cut(Oval(side * 30, -104, 21), green, 4);
        }
        c.Cut(Blob(-56, -20, -60, -74, 0, -104, 60, -74, 56, -20, 0, -4), green, 5);
        c.Cut(Oval(0, -34, 34, 26), Colour.Cream, 2);
        Faces.Eye(c, -30, -104, 10, eyes);
        Faces.Eye(c, 30, -104, 10, eyes);
        Faces.Lips(c, 0, -74, 18, "open");
    }

    /// <summary>The room: a printed wall, a tiled floor, and a ceiling that has seen better days.</summary>
    static void Room(SKCanvas c, float floor, params float[] leaks)
    {
        Backdrop.Wall(c, Wall, Both(Stripes(Tone(Wall, .16f), 40, 160, 0, .6f), Blossoms(Tone(Wall, .32f))));
        c.Cut(Box(-20, floor - 40, 1960, 44, 3), Colour.Teal, 4, Dots(Colour.Egg, 6, 40));
        c.Cut(Box(-20, floor, 1960, 1300 - floor, 2), "#B85C48", 6, FloorTiles("#D58A6C", 150, 6, .6f));
        c.Cut(Box(-20, -40, 1960, 100, 0), "#8A5B4A", 10, Wood(Colour.Ink, 16, .3f));
        foreach (var x in leaks)
        {
            c.Cut(Blob(x - 120, 20, x - 90, 90, x, 116, x + 100, 84, x + 120, 20), "#7FA5A8", 3);
            Drop(c, x, 150, .8f);
        }
    }

    static Print Blossoms(string colour) =>
        (c, b) =>
        {
            for (var y = 150; y < 1100; y += 190)
            for (var x = 60 + y / 190 % 2 * 80; x < 1960; x += 160)
            {
                c.Fill(Scallop(x, y, 26, 6, .26f), colour, .8f);
                c.Fill(Oval(x, y, 8), Colour.Coral, .5f);
            }
        };

    static void Sound(SKCanvas c, string word, float x, float y, float size, float rot, string colour = Colour.Cream)
    {
        using var _ = c.At(x, y, rot: rot);
        c.Word(word, 0, 0, size, colour, lift: 4);
    }
}
