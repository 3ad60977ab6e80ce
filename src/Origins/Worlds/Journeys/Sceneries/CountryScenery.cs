using Corvanta.Look.Areas;
using Corvanta.Look.Cast;
using Corvanta.Look.Worlds;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.LoadingScreens;

/// <summary>Four countries that pass by below the flying box.</summary>
static class CountryScenery
{
    public const float Length = 16;

    const float Half = Length / 2 * Screen.PixelsPerUnit;

    public static readonly Sheet Sheet = new("journey-countries");

    public static readonly Scenery[] All =
    [
        new(
            "Snow",
            Far("snow", "#A9CFE3", "#EEF2E6", DrawSnow),
            HatScenery.Bobble,
            ParticleKind.Confetti with
            {
                Colours = ["#FFF4DF", "#DCECF0"],
                Burst = 50,
            }
        )
        {
            Near = Near("snow ground", "#FFF8EA", DrawSnowmen),
        },
        new(
            "Sand",
            Far("sand", "#F6C178", "#FCE6B4", DrawPyramids),
            HatScenery.Straw,
            ParticleKind.Dust with
            {
                Burst = 26,
                Speed = (3, 8),
            }
        )
        {
            Near = Near("sand ground", "#E9B874", DrawCamels),
            Heaven = Sheet.Add("sun", c => Props.Sun(c, 0, 0, 120, -400)),
        },
        new(
            "Ice cream",
            Far("ice cream", "#F3B4C2", "#FFE9D6", DrawSundaes),
            HatScenery.IceCream,
            ParticleKind.Hearts with
            {
                Speed = (4, 9),
            }
        )
        {
            Near = Near("ice cream ground", "#B98468", DrawLollipops),
        },
        new("Night", Far("night", "#3B4580", "#8F86B8", DrawCity), HatScenery.Nightcap, ParticleKind.Stars)
        {
            Near = Near("night ground", "#2F3460", DrawRoofs),
            Heaven = Sheet.Add("moon", DrawMoon),
        },
    ];

    static Sprite Far(string name, string top, string low, Action<SKCanvas> draw) =>
        Sheet.Add(
            name,
            c =>
            {
                c.Cut(Craft.Box(-Half - 60, -660, 2 * Half + 120, 1320, 0), low, 0, Shade(top, low, -600, 300), 0, .3f);
                draw(c);
            },
            area: new(-Half - 2, -600, Half + 2, 600)
        );

    static Sprite Near(string name, string paper, Action<SKCanvas> draw) =>
        Sheet.Add(
            name,
            c =>
            {
                draw(c);
                var ground = new List<float>();
                for (var x = -Half - 160; x <= Half + 160; x += 160)
                    ground.AddRange([x, 500 + 18 * MathF.Cos(2 * MathF.PI * (x + Half) / (2 * Half))]);
                c.TornWide(
                    Blob([.. ground, Half + 200, 900, -Half - 200, 900]),
                    paper,
                    11,
                    8,
                    Dots(Tone(paper, -.1f), 5, 56, .5f)
                );
            },
            area: new(-Half - 2, 60, Half + 2, 620)
        );

    static void Hills(SKCanvas c, string paper, float height, float swing)
    {
        var ridge = new List<float>();
        for (var x = -Half - 120; x <= Half + 120; x += 120)
            ridge.AddRange([x, height + swing * MathF.Cos(3 * MathF.PI * (x + Half) / (2 * Half))]);
        c.TornWide(Blob([.. ridge, Half + 160, 900, -Half - 160, 900]), paper, 9, 8);
    }

    static void DrawSnow(SKCanvas c)
    {
        foreach (var (x, height) in new[] { (-560f, 470f), (40f, 560f), (600f, 430f) })
        {
            c.Cut(Poly(14, x - 400, 420, x, 420 - height, x + 400, 420), "#9DB9D0", 8);
            c.Cut(
                Poly(
                    8,
                    x - 120,
                    420 - height * .7f,
                    x,
                    420 - height,
                    x + 120,
                    420 - height * .7f,
                    x + 50,
                    430 - height * .62f,
                    x - 20,
                    420 - height * .72f,
                    x - 70,
                    430 - height * .6f
                ),
                Colour.Cream,
                4
            );
        }
        Hills(c, "#D9E8EA", 300, 40);
        for (var i = 0; i < 5; i++)
            CanadaWorld.SnowyFir(c, -Half + 200 + i * 380, 400, .7f + i % 2 * .2f, "#6E9C98");
    }

    static void DrawSnowmen(SKCanvas c)
    {
        foreach (var (x, size) in new[] { (-560f, 1f), (420f, 1.25f) })
            using (c.At(x, 520, size))
            {
                c.Cut(Oval(0, -70, 92), Colour.Cream, 7);
                c.Cut(Oval(0, -196, 66), Colour.Cream, 7);
                c.Cut(Craft.Box(-62, -150, 124, 30, 14), Colour.Coral, 4, Stripes(Colour.Cream, 8, 26, 0));
                AreaParts.Face(c, 0, -212, 11, "happy", "open");
                c.Cut(Poly(4, 0, -208, 62, -194, 0, -188), "#E88A3C", 4);
                c.Cut(D("M-50 -240 H50 V-258 H34 V-316 H-34 V-258 H-50Z"), Colour.Plum, 5);
            }
    }

    static void DrawPyramids(SKCanvas c)
    {
        Hills(c, "#F2CE8D", 240, 30);
        EgyptWorld.Pyramid(c, -420, 330, 620, 460, "#E2AC62");
        EgyptWorld.Pyramid(c, 60, 340, 380, 280, "#EBBC77");
        WorldParts.Palm(c, 640, 380, .9f);
    }

    static void DrawCamels(SKCanvas c)
    {
        Zoo.Stand(c, -460, 520, 1.15f, Zoo.Camel, 1, neck: 70, back: () => DrawHump(Colour.Teal));
        Zoo.Stand(c, -90, 520, .8f, Zoo.Camel, neck: 60, back: () => DrawHump(Colour.Coral));
        for (var i = 0; i < 2; i++)
            MexicoWorld.Nopal(c, 380 + i * 340, 520, .8f, 0, Colour.Coral);

        void DrawHump(string cloth)
        {
            c.Cut(D("M-92 -142 Q-62 -168 -46 -216 Q-22 -262 2 -216 Q18 -168 46 -142Z"), Zoo.Camel.Coat, 6);
            c.Cut(D("M-74 -168 Q-22 -186 30 -168 L38 -98 H-82Z"), cloth, 5, Stripes(Colour.Marigold, 9, 34, 0, .9f));
        }
    }

    static void DrawSundaes(SKCanvas c)
    {
        Hills(c, "#F9D3C6", 260, 60);
        string[] scoops = ["#F08FA6", "#FFF1D2", "#9AD0B8", "#C59BD1"];
        for (var i = 0; i < 4; i++)
        {
            var x = -Half + 240 + i * 480;
            c.Cut(Poly(8, x - 90, 90, x + 90, 90, x + 12, 420, x - 12, 420), "#E0A866", 7, Check(Colour.Bark, 26, .3f));
            c.Cut(Leafy(x, 40, 130, 90, 9, i + 2, .08f), scoops[i], 8, Dots(Colour.Cream, 6, 44));
            c.Cut(Leafy(x + 8, -74, 94, 74, 8, i + 5, .08f), scoops[(i + 1) % 4], 7);
            c.Cut(Oval(x + 14, -164, 30), Colour.Coral, 5);
        }
    }

    static void DrawLollipops(SKCanvas c)
    {
        string[] papers = [Colour.Coral, Colour.Teal, Colour.Marigold];
        for (var i = 0; i < 6; i++)
        {
            var (x, y) = (-Half + 160 + i * 320, 250 + i % 3 * 50);
            c.Cut(Craft.Box(x - 8, y, 16, 300, 6), Colour.Cream, 4);
            c.Cut(Scallop(x, y, 72, 12, .05f), papers[i % 3], 7);
            c.Ink(D($"M{x} {y} q22 -8 16 -26 q-22 -26 -44 0 q-14 42 28 54 q56 -4 52 -54"), Colour.Cream, 10);
        }
    }

    static void DrawMoon(SKCanvas c)
    {
        c.Thread(0, -400, -100);
        AreaParts.FullMoon(c, 0, 0, 110);
    }

    static void DrawCity(SKCanvas c)
    {
        for (var i = 0; i < 16; i++)
            c.Cut(Craft.Star(-Half + 60 + i * 122, -480 + i * 137 % 420, 11 + i % 3 * 5), "#FFF0C8", 3);
        for (var i = 0; i < 8; i++)
        {
            var (x, height) = (-Half + 120 + i * 240, 330 + i * 97 % 240);
            c.Cut(Craft.Box(x - 100, 480 - height, 200, 700, 6), i % 2 == 0 ? "#5A5F98" : "#676BA4", 7);
            for (var j = 0; j < 6; j++)
                c.Fill(
                    Craft.Box(x - 66 + j % 2 * 80, 520 - height + j / 2 * 90, 46, 56, 5),
                    (i + j) % 3 == 0 ? "#4A4E86" : "#FFDE9A"
                );
        }
    }

    static void DrawRoofs(SKCanvas c)
    {
        for (var i = 0; i < 5; i++)
        {
            var x = -Half + 192 + i * 384;
            c.Cut(
                Poly(8, x - 190, 560, x - 130, 380, x + 130, 380, x + 190, 560),
                i % 2 == 0 ? "#7A4F7E" : "#5F4A80",
                8,
                AreaParts.RoofTiles("#B78AA8", 40, .3f)
            );
            c.Cut(Craft.Box(x + 40, 300, 50, 110, 4), "#8C5A74", 6);
        }
        Zoo.Sit(c, -Half + 560, 384, .8f, Zoo.Cat, 1);
        Zoo.Sit(c, 420, 384, .7f, Zoo.Raccoon);
    }
}
