namespace Corvanta.Look.Classic.ArtStudio;

public static partial class ArtWorks
{
    /// <summary>Dot painting; done lays the dots flower by flower.</summary>
    public static void Turtle(SKCanvas c, float done)
    {
        foreach (
            var (x, y, r) in new[]
            {
                (-190f, -150f, -48f),
                (-190f, 150f, -132f),
                (150f, -170f, 30f),
                (150f, 170f, 150f),
            }
        )
            using (c.At(x, y, rot: r))
            {
                c.Cut(D("M-46 40 C-60 -60 -30 -150 20 -170 C70 -130 60 -20 46 40Z"), Colour.Moss, 6);
                for (var i = 0; i < 3 * done; i++)
                    Dot(c, 14 - i * 3, -128 + i * 44, 12 + i * 5, Colour.Cream);
            }
        c.Cut(Join(Oval(326, 0, 86, 74), Poly(10, 210, -50, 300, -40, 300, 40, 210, 50)), Colour.Moss, 6);
        Faces.Eye(c, 352, -26, 14, "open");
        Faces.Eye(c, 352, 26, 14, "open");
        c.Cut(Poly(8, -260, -24, -370, 0, -260, 24), Colour.Moss, 4);
        c.Cut(Blob(-270, 0, -180, -160, 0, -206, 180, -160, 256, 0, 180, 160, 0, 206, -180, 160), Colour.Pine, 9);
        var flowers = new[]
        {
            (-6f, 0f, Colour.Coral),
            (-154f, -82f, Colour.Marigold),
            (142f, -82f, Colour.Egg),
            (-154f, 82f, Colour.Lilac),
            (142f, 82f, Colour.Rose),
        };
        foreach (var (x, y, heart) in flowers.Take((int)(flowers.Length * done)))
        {
            Dot(c, x, y, 36, heart);
            for (var turn = 0; turn < 6; turn++)
                Dot(
                    c,
                    x + 62 * MathF.Cos(turn * MathF.Tau / 6),
                    y + 62 * MathF.Sin(turn * MathF.Tau / 6),
                    17,
                    Colour.Cream
                );
        }
    }

    /// <summary>Picture of cut shapes; done adds them one by one.</summary>
    public static void Toucan(SKCanvas c, float done)
    {
        c.Cut(Box(-380, 236, 760, 44, 4), Colour.Bark, 6, Wood(Colour.Ink, 12, .3f));
        foreach (var (x, r) in new[] { (-290f, 0f), (-230f, 180f), (300f, 0f) })
            using (c.At(x, r == 0 ? 236 : 280, rot: r))
                c.Cut(D("M-54 0 A54 54 0 0 1 54 0Z"), r == 0 ? Colour.Moss : Colour.Leaf, 5);
        int i = 0;
        foreach (var k in new[] { Colour.Lapis, Colour.Teal, Colour.Coral })
            using (c.At(120, 90, rot: -46 + i++ * 15))
                c.Cut(Box(-26, 0, 52, 250, 3), k, 5);
        c.Cut(D("M-150 10 A170 170 0 0 0 190 10 V-60 H-150Z"), Colour.Ink, 7);
        c.Cut(Oval(-30, -130, 132), Colour.Ink, 7);
        c.Cut(D("M-150 -40 A110 110 0 0 0 70 -40Z"), Colour.Cream, 5);
        c.Cut(D("M-150 -40 H70 L50 -4 H-130Z"), Colour.Coral, 3);
        if (done > .8f)
        {
            c.Cut(Poly(3, 10, -20, 200, -20, 150, 150), Colour.Teal, 7);
            c.Cut(Poly(3, 60, 0, 176, 0, 144, 100), Colour.Egg, 3);
        }
        c.Cut(D("M-120 -238 H-170 A200 200 0 0 0 -370 -38 L-350 0 L-120 -100Z"), Colour.Marigold, 8);
        c.Cut(D("M-370 -38 A200 200 0 0 1 -330 -160 L-300 -20 L-350 0Z"), Colour.Coral, 4);
        c.Cut(Poly(3, -120, -100, -350, 0, -300, 10, -120, -56), Tone(Colour.Marigold, -.25f), 5);
        c.Cut(Oval(-52, -150, 58), Colour.Egg, 4);
        c.Cut(Oval(-52, -150, 42), Colour.Cream, 3);
        Faces.Eye(c, -54, -148, 24, "open");
        foreach (int k in new[] { 0, 52 })
            c.Cut(Box(-20 + k, 170, 26, 76, 4), Colour.Marigold, 4);
    }

    /// <summary>Picture of torn tissue; done adds sheet after sheet.</summary>
    public static void Fox(SKCanvas c, float done)
    {
        foreach (
            var (x, y, s, r, k) in new[]
            {
                (-270f, -250f, 1.1f, -20f, Colour.Marigold),
                (270f, -200f, 1.3f, 24f, Colour.Coral),
                (300f, 180f, .9f, -30f, Colour.Marigold),
                (-300f, 60f, .8f, 40f, Colour.Coral),
                (170f, -310f, .7f, 10f, "#C9406A"),
            }
        )
            Tissue(c, Maple(x, y, s, r), k, .72f);
        if (done < .6f)
            return;
        Tissue(c, D("M40 300 C160 320 330 260 310 90 C300 20 230 10 220 70 C230 170 130 190 60 190Z"), Colour.Coral);
        Tissue(c, D("M310 110 C306 20 230 10 220 70 C224 110 216 130 206 146Z"), Colour.Cream, .9f);
        Tissue(c, D("M-120 310 C-160 120 -90 0 0 -20 C90 0 160 120 120 310Z"), "#E8743F");
        Tissue(c, D("M-60 310 C-80 180 -40 60 0 40 C40 60 80 180 60 310Z"), Colour.Cream, .85f);
        foreach (int k in new[] { -1, 1 })
        {
            Tissue(c, Poly(8, k * 160, -260, k * 150, -110, k * 40, -170), "#C9502F");
            Tissue(c, Poly(8, 0, 20, k * 170, -120, k * 90, -190, 0, -180), Colour.Coral, .82f);
            Tissue(c, Poly(8, 0, 20, k * 170, -120, k * 60, -70), Colour.Cream, .88f);
        }
        Faces.Eye(c, -58, -96, 17, "open");
        Faces.Eye(c, 58, -96, 17, "open");
        c.Cut(Oval(0, 8, 20, 16), Colour.Ink, 3, null, 0);
        c.Fill(Oval(-6, 3, 5, 3), Colour.Cream, .8f);
        Faces.Blush(c, -96, -60, 15);
        Faces.Blush(c, 96, -60, 15);
    }

    /// <summary>Owl of found things; done adds them.</summary>
    public static void Owl(SKCanvas c, float done)
    {
        c.Cut(Blob(-130, -40, -196, 90, -160, 250, 0, 310, 160, 250, 196, 90, 130, -40), "#7A5640", 7);
        for (int r = 0; r < 5; r++)
        for (int i = 0; i < 6 - Math.Abs(r - 1) % 4; i++)
        {
            int n = 6 - Math.Abs(r - 1) % 4;
            Found(
                c,
                3,
                (i - (n - 1) / 2f) * 72,
                250 - r * 74,
                1.16f,
                (i + r) % 3 == 0 ? "#B5693F"
                    : (i + r) % 3 == 1 ? Colour.Kraft
                    : "#8E6A45",
                180 + (i - (n - 1) / 2f) * -7
            );
        }
        foreach (int k in new[] { -1, 1 })
        {
            for (int i = 0; i < 3; i++)
                Found(
                    c,
                    2,
                    k * (178 + i * 16),
                    -10 + i * 40,
                    2.1f - i * .2f,
                    i == 1 ? "#5E7A80" : "#7E949A",
                    k * (-16 + i * -9)
                );
            for (int j = -1; j < 2; j++)
                Found(c, 7, k * 70 + j * 24, 330, .6f, Colour.Marigold, j * 28);
        }
        c.Cut(
            Blob(-200, -110, -170, -250, 0, -270, 170, -250, 200, -110, 110, -10, 0, 14, -110, -10),
            "#A9764B",
            7,
            Leaves("#8E5C3C", 36, .5f)
        );
        foreach (int k in new[] { -1, 1 })
        {
            Found(c, 2, k * 140, -238, 1.2f, "#5E7A80", k * 150 + (k < 0 ? 0 : 0));
            Found(c, 0, k * 88, -130, 2.1f, k < 0 ? "#E6D3AE" : Colour.Egg);
            Found(c, 4, k * 88, -130, 1.24f, k < 0 ? Colour.Coral : Colour.Marigold);
            Faces.Eye(c, k * 88, -130, 24, "open");
        }
        Found(c, 5, 0, -60, .92f, Colour.Marigold, 180);
        if (done >= 1)
            Found(c, 6, 0, 110, 1.1f, Colour.Coral, 6);
    }

    /// <summary>Lion of animal tracks in mud.</summary>
    public static void Lion(SKCanvas c, float done)
    {
        int n = (int)(16 * done);
        for (int i = 0; i < n; i++)
        {
            float a = i * 22.5f;
            Track(
                c,
                2,
                236 * MathF.Sin(a / 57.3f),
                -40 - 236 * MathF.Cos(a / 57.3f),
                1.5f,
                a,
                i % 2 == 0 ? "#A8623A" : Clay
            );
        }
        Mud(c, Leafy(0, -40, 158, 146, 11, 8, .03f), "#C98A4C");
        foreach (int k in new[] { -1, 1 })
        {
            Mud(c, Oval(k * 56, -76, 19, 23), "#3A2430");
            c.Fill(Oval(k * 56 - 6, -85, 6), Colour.Cream, .9f);
            Mud(c, Oval(k * 34, 0, 34, 28), "#E2B57C");
            Track(c, 3, k * 190, 290, 1, k * 10);
        }
        Mud(c, Poly(9, -28, -36, 28, -36, 0, -4), "#6B2F2C");
    }
}
