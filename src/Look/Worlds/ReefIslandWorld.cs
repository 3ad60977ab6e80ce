using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "reef-island" and everything in it. Colours: peach sky, aqua below.</summary>
public static class ReefIslandWorld
{
    /// <summary>The travellers' box; t opens its wings. 380 × 170.</summary>
    public static void TravelBox(SKCanvas c, float x, float y, float s, float t = 0, Action? hide = null)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 260);
        c.Cut(Poly(4, -110, -120, 110, -120, 96, -150, -96, -150), Tone(Colour.Kraft, -.45f), 2);
        hide?.Invoke();
        c.BothSides(() =>
        {
            using var _ = c.At(110, -128, rot: 12 - 26 * t);
            c.Cut(Poly(4, -4, -10, 64, -46, 78, -26, 0, 14), Tone(Colour.Kraft, .1f), 5);
        });
        c.Cut(Poly(6, -116, -134, 116, -134, 108, 4, -108, 4), Colour.Kraft, 9, Wood(Colour.Bark, 20, .16f));
        c.Cut(Box(-18, -134, 36, 138, 2), Tone(Colour.Kraft, .3f), 2);
        c.Cut(Star(-66, -66, 30), Colour.Coral, 3);
        c.Cut(Poly(4, 40, -96, 94, -98, 94, -56, 42, -54), Colour.Cream, 2);
        c.Ink(D("M50 -84 q8 -8 16 0 t18 0 M50 -70 q8 -8 16 0 t18 0"), Colour.Teal, 4);
    }

    public static WorldScene Scene =>
        new(
            "AustraliaReef_OX",
            "Reef island at sunrise",
            "peach sky over aqua water: half above, half below",
            [
                Sky("#F9E3C2", "#F2B29A", 560),
                Sheet(c =>
                {
                    Props.Sun(c, 1380, 430, 150, 2000);
                    Props.Cloud(c, 560, 200, 1, -40, "#FCE9DC");
                    Props.Cloud(c, 1610, 250, .8f, -40, "#FCE9DC");
                    Waves(c, 520, "#E6B9A6", 20, 190, 16);
                    Waves(c, 560, "#C3C6BE", 90, 170, 18);
                }),
                Sheet(c =>
                    c.TornWide(
                        D("M180 660 C260 560 420 520 640 520 C880 520 1010 580 1080 660 L1180 1320 H60Z"),
                        "#F5DFB4",
                        9,
                        9,
                        Flecks(Colour.Kraft, 120, 4)
                    )
                ),
                Tap(
                    "palms",
                    "a coconut drops",
                    (c, t) =>
                    {
                        Palm(c, 330, 590, .92f, t, Colour.Moss, -70);
                        Palm(c, 440, 570, 1.06f, t, Tone(Colour.Moss, .12f), 50);
                    }
                ),
                Tap("gull", "spreads its wings", (c, t) => Zoo.Bird(c, 950, 566, .9f, Zoo.Gull, t)),
                Game(
                    "travel box",
                    "Pellix looks out",
                    (c, t) =>
                    {
                        PlaySign(c, 850, 330, .9f, 170, t, 4);
                        TravelBox(
                            c,
                            690,
                            576,
                            1.2f,
                            t,
                            () =>
                            {
                                c.Save();
                                c.ClipRect(new SKRect(-300, -600, 300, -110));
                                Pellix.Front.Draw(
                                    c,
                                    0,
                                    20 - 40 * t,
                                    .82f,
                                    new Pose { Eyes = "open", Mouth = t > .5f ? "open" : "smile" }
                                        .Turn("armR", -120)
                                        .Turn("armL", 20)
                                );
                                c.Restore();
                            }
                        );
                    }
                ),
                Tap(
                    "dolphin",
                    "leaps",
                    (c, t) =>
                    {
                        c.Save();
                        c.ClipRect(new SKRect(0, 0, W, 700));
                        Zoo.Whale(c, 1560, 640 - 60 * t, 1.1f, "#6F8FB8", Colour.Cream, "dolphin", t);
                        c.Restore();
                    }
                ),
                Sheet(c =>
                {
                    using var p = new SKPathBuilder();
                    p.MoveTo(-80, 1320);
                    p.LineTo(-80, 640);
                    for (float u = -80; u < 2000; u += 160)
                        p.QuadTo(u + 80, 690, u + 160, 640);
                    p.LineTo(2000, 1320);
                    p.Close();
                    using (var l = new SKPaint { Color = SKColors.White.WithAlpha(232) })
                    {
                        c.SaveLayer(l);
                        c.TornWide(p.Detach(), "#63B5B4", 14, 10, Shade("#8FD0C6", "#2E7C8E", 640, 1180), Colour.Cream);
                        c.Restore();
                    }
                    SunBeams(c);
                    c.TornWide(
                        Blob(
                            "-80 980, 180 920, 460 980, 760 1080, 1100 1090, 1460 1010, 1720 930, 2000 920, "
                                + "2000 1320, -80 1320"
                        ),
                        "#E9D2A4",
                        12,
                        9,
                        Flecks(Colour.Kraft, 140, 4)
                    );
                }),
                Tap(
                    "corals",
                    "sway",
                    (c, t) =>
                    {
                        ReefWorld.SeaFan(c, 250, 990, .9f, Colour.Coral, t);
                        ReefWorld.StaghornCoral(c, 420, 1030, .9f, Colour.Marigold, t);
                    }
                ),
                Tap(
                    "two fish",
                    "circle each other",
                    (c, t) =>
                    {
                        Zoo.Fish(c, 760 + 80 * t, 850, .9f, Colour.Coral, Colour.Cream, "band", t);
                        using var _ = c.At(1000 - 80 * t, 920);
                        c.Scale(-1, 1);
                        Zoo.Fish(c, 0, 0, .76f, Colour.Marigold, Colour.Teal, "round", t);
                    }
                ),
                Tap(
                    "starfish",
                    "waves an arm",
                    (c, t) =>
                    {
                        using var _ = c.At(1110, 1110, rot: -10 + 24 * t);
                        c.Cut(Star(0, 0, 96, 5, .52f, -90, 18), Colour.Coral, 7, Dots(Colour.Marigold, 5, 22, .7f));
                        c.Cut(Oval(0, 0, 40, 34), Tone(Colour.Coral, .35f), 2);
                        AreaParts.Face(c, 0, -8, 9, t > .5f ? "happy" : "open");
                    }
                ),
                Tap(
                    "octopus",
                    "changes colour",
                    (c, t) => Zoo.Octopus(c, 1540, 1060, 1f, t > .5f ? Colour.Marigold : Colour.Lilac, t)
                ),
                Fact(640, 1090, 170, 100),
                Sheet(c =>
                {
                    ReefWorld.StaghornCoral(c, 1830, 1220, 1.5f, "#1F4C5C");
                    ReefWorld.BrainCoral(c, 60, 1240, 1.2f, "#1F4C5C");
                }),
            ],
            .6f,
            .2f
        );

    static void SunBeams(SKCanvas c)
    {
        for (int i = 0; i < 4; i++)
            c.Fill(
                D($"M{500 + i * 260} 700 L{580 + i * 270} 700 L{360 + i * 330} 1200 L{180 + i * 330} 1200Z"),
                Colour.Cream,
                .13f,
                9
            );
    }
}
