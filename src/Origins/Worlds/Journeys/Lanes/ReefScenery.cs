using Corvanta.Look.Areas;
using Corvanta.Look.Cast;
using Corvanta.Look.Worlds;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.LoadingScreens;

/// <summary>The sea, seen from the side: half the stage is air, half is water.</summary>
static class ReefScenery
{
    public const float Length = 16;

    const float Half = Length / 2 * Screen.PixelsPerUnit;

    /// <summary>Where air and water meet, in a drawing of the whole stage.</summary>
    const float Surface = 560;

    public static readonly SoundClip Whee = SoundClip.At("Effects/whee-long.ogg");

    public static readonly Sheet Sheet = new("journey-reef");

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: new(0, 0, Screen.Width, 700));
    public static readonly Sprite Islands = Sheet.Add("islands", DrawIslands, area: new(-Half - 2, -330, Half + 2, 40));
    public static readonly Sprite Sea = Sheet.Add("sea", DrawSea, area: new(0, 500, Screen.Width, Screen.Height));
    public static readonly Sprite FarReef = Sheet.Add(
        "far reef",
        c => DrawGround(c, 430, "#4D9FA6", ["#7DBBBB", "#6AAEB0"]),
        area: new(-Half - 2, 200, Half + 2, 620)
    );
    public static readonly Sprite Reef = Sheet.Add(
        "reef",
        c => DrawGround(c, 560, Colour.Sand, [Colour.Coral, Colour.Lilac, Colour.Marigold]),
        area: new(-Half - 2, 300, Half + 2, 620)
    );
    public static readonly Sprite Wave = Sheet.Add("wave", DrawWave, area: new(-Half - 2, -90, Half + 2, 40));
    public static readonly Sprite Whale = Sheet.Add(
        "whale",
        c => Zoo.Whale(c, 0, 40, 1.9f, "#5B79A8", Colour.Cream, "orca", 1),
        lift: 9
    );
    public static readonly Sprite Spout = Sheet.Add("spout", DrawSpout, lift: 6);

    public static readonly Sprite[] Swimmers =
    [
        Add("clownfish", c => Zoo.Fish(c, 0, 0, 1.15f, Colour.Coral, Colour.Cream)),
        Add("round fish", c => Zoo.Fish(c, 0, 0, 1.15f, Colour.Marigold, Colour.Teal, "round")),
        Add("long fish", c => Zoo.Fish(c, 0, 0, 1.2f, Colour.Lilac, Colour.Plum, "long")),
        Add("octopus", c => Zoo.Octopus(c, 0, 40, .62f, Colour.Rose, .5f)),
    ];

    public static readonly Sprite[] Flyers =
    [
        Add("flying fish", DrawFlyingFish),
        Add("gull", c => Folk.Bird(c, 0, 0, 1.05f, Colour.Cream, "fly")),
        Add("pelican", c => Folk.Bird(c, 0, 0, 1.2f, Colour.Rose, "fly")),
    ];

    // They come from the right, and look where they go.
    static Sprite Add(string name, Action<SKCanvas> draw) =>
        Sheet.Add(
            name,
            c =>
            {
                c.Scale(-1, 1);
                draw(c);
            },
            lift: 7
        );

    static void DrawSky(SKCanvas c)
    {
        AreaParts.SkyPaper(c, Screen.Width, "#8CCBD8", "#FFE9C2", end: 620);
        Props.Sun(c, 1330, 300, 110, 2000);
        foreach (var (x, y, size) in new[] { (360f, 180f, .8f), (900f, 260f, .6f) })
            Props.Cloud(c, x, y, size, -40, "#FFF4DF");
        c.LampGlow(Screen.Width, Screen.Height, .6f, .2f, .7f);
    }

    static void DrawIslands(SKCanvas c)
    {
        foreach (var (x, width, paper) in new[] { (-520f, 230f, "#A9CDA0"), (330f, 330f, "#93BF95") })
        {
            c.Cut(
                D($"M{x - width} 40 Q{x - width * .5f} -120 {x} -110 Q{x + width * .6f} -100 {x + width} 40Z"),
                paper,
                5
            );
            Props.Palm(c, x - 30, -90, .5f, "#7DAE86", "#B08A68");
            Props.Palm(c, x + 60, -84, .38f, "#8DBB92", "#B08A68");
        }
    }

    static void DrawSea(SKCanvas c)
    {
        c.TornWide(
            Craft.Box(-60, Surface, Screen.Width + 120, 900, 0),
            "#6FC0C4",
            12,
            8,
            Shade("#8FD3CF", "#1F6E7C", Surface, 1200)
        );
        for (var i = 0; i < 6; i++)
            c.Fill(
                Poly(
                    4,
                    160 + i * 330,
                    Surface + 20,
                    250 + i * 330,
                    Surface + 20,
                    90 + i * 330,
                    1240,
                    -60 + i * 330,
                    1240
                ),
                Colour.Cream,
                .13f,
                12
            );
    }

    static void DrawWave(SKCanvas c)
    {
        const int waves = 12;
        const float width = 2 * Half / waves;
        // One more on either side, or the edge of the paper shows where two pieces meet.
        c.Cut(
            D($"M{-Half - width} -30 {Crests(1, 54)} V6 {Crests(-1, 44)}Z"),
            "#9EDBD3",
            3,
            Dots(Colour.Cream, 4, 40, .5f)
        );

        string Crests(int way, int depth) =>
            string.Join(' ', Enumerable.Repeat($"q{way * width / 2} {depth} {way * width} 0", waves + 2));
    }

    static void DrawGround(SKCanvas c, float height, string sand, string[] corals)
    {
        for (var i = 0; i < 6; i++)
        {
            var (x, coral) = (-Half + 170 + i * 310f, corals[i % corals.Length]);
            if (i % 3 == 0)
                ReefWorld.SeaFan(c, x, height + 24, .72f, coral);
            else if (i % 3 == 1)
                ReefWorld.StaghornCoral(c, x, height + 24, .8f, coral);
            else
                ReefWorld.BrainCoral(c, x, height + 24, .8f, coral);
        }
        var ground = new List<float>();
        for (var x = -Half - 160; x <= Half + 160; x += 160)
            ground.AddRange([x, height + 14 * MathF.Cos(3 * MathF.PI * (x + Half) / (2 * Half))]);
        c.TornWide(
            Blob([.. ground, Half + 200, 900, -Half - 200, 900]),
            sand,
            9,
            7,
            Dots(Tone(sand, -.12f), 4, 44, .5f)
        );
    }

    static void DrawFlyingFish(SKCanvas c)
    {
        using (c.At(-6, -20, rot: -30))
            c.Cut(D("M0 0 C-70 -30 -90 -90 -70 -120 C-20 -100 20 -50 20 0Z"), Colour.Egg, 5);
        Zoo.Fish(c, 0, 0, 1.1f, Colour.Teal, Colour.Cream, "long", 1);
        using (c.At(6, 0, rot: 8))
            c.Cut(D("M0 0 C-70 -30 -90 -90 -70 -120 C-20 -100 20 -50 20 0Z"), Tone(Colour.Egg, .3f), 5);
    }

    /// <summary>It stands below its pivot, as high as two units.</summary>
    static void DrawSpout(SKCanvas c)
    {
        c.Cut(
            D("M-90 0 Q-40 30 -30 250 H30 Q40 30 90 0 Q60 -50 0 -24 Q-60 -50 -90 0Z"),
            Colour.Egg,
            6,
            Stripes(Colour.Cream, 8, 26, 90, .6f)
        );
        foreach (var side in new[] { -1, 1 })
            c.Cut(
                D($"M0 -10 Q{side * 70} -70 {side * 120} 20 Q{side * 80} -20 {side * 20} 30Z"),
                Tone(Colour.Egg, .4f),
                5
            );
    }
}
