using Corvanta.Look.Cast;
using Corvanta.Look.Worlds;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.WorldScreens;

// Plants, land, and what people have made; and animals that are built like no other. About 300 wide, around (0, 0).
static partial class FactDrawings
{
    const string Stone = "#A9A5B4";

    static void AddThings()
    {
        Add("purple frog", c => Zoo.Frog(c, 0, 0, 1, "#7E5A94"));
        Add("poison frog", c => Zoo.Frog(c, 0, 0, 1, "#3B7FC4"));
        Add("tree frog", c => Zoo.Frog(c, 0, 0, 1, Colour.Leaf, 1));
        Add("glass frog", GlassFrog);
        Add("parrotfish", c => Zoo.Fish(c, 0, 0, 1.6f, "#3FA7A0", Colour.Coral, "round"));
        Add("pufferfish", Pufferfish);
        Add("axolotl", Axolotl);
        Add("narwhal", Narwhal);
        Add("sea cucumber", SeaCucumber);
        Add("sponge", Sponge);
        Add("banana slug", BananaSlug);
        Add("orange butterfly", OrangeButterfly);
        Add("barn owl", BarnOwl);
        Add("falcon", Falcon);
        Add("giant salamander", GiantSalamander);
        Add("termite tower", TermiteTower);
        Add("armadillo", Armadillo);
        Add("bamboo", Bamboo);
        Add("lily pad", c => AmazonWorld.LilyPad(c, 0, 0, 1.4f));
        Add("blue flower", BlueFlower);
        Add("cashew", Cashew);
        Add("baobab", Baobab);
        Add("christmas tree", ChristmasTree);
        Add("standing stones", StandingStones);
        Add("stone arch", StoneArch);
        Add("red rock", RedRock);
        Add("striped mountains", StripedMountains);
        Add("pink lake", PinkLake);
        Add("chalk horse", ChalkHorse);
        Add("great wall", GreatWall);
        Add("canyon river", CanyonRiver);
        Add("stalactites", Stalactites);
        Add("glow-worms", GlowWorms);
        Add("rope bridge", RopeBridge);
        Add("hot-air balloon", HotAirBalloon);
        Add("bootprint", Bootprint);
        Add("dinosaur footprint", DinosaurFootprint);
        Add("glass bottle", GlassBottle);
        Add("plastic bottle", PlasticBottle);
        Add("calabash", Calabash);
        Add("oil lamp", OilLamp);
        Add("ice pop", IcePop);
        Add("statue of liberty", Liberty);
        Add("hieroglyphs", Hieroglyphs);
        Add("totem pole", TotemPole);
        Add("maya eight", MayaEight);
    }

    /// <summary>A small picture of a place, with a cream rim.</summary>
    static void View(SKCanvas c, string sky, Action inside)
    {
        c.Cut(Box(-160, -130, 320, 260, 40), Colour.Cream, 7);
        using var _ = c.InHole(Box(-146, -116, 292, 232, 30), sky, 3);
        inside();
    }

    static void BearskinHat(SKCanvas c)
    {
        c.Cut(Leafy(0, -262, 72, 78, 14, 3, .05f), Night, 6);
        c.Cut(Box(-44, PawsY - 20, 88, 74, 14), Colour.Coral, 4);
        for (var button = 0; button < 3; button++)
            c.Cut(Oval(0, PawsY - 6 + button * 22, 6), Colour.Marigold, 1);
    }

    static void GlassFrog(SKCanvas c)
    {
        Zoo.Frog(c, 0, 0, 1, "#BFE3B0");
        c.Cut(D("M0 -22 C-14 -44 -34 -26 0 -2 C34 -26 14 -44 0 -22Z"), Colour.Coral, 2);
    }

    static void Narwhal(SKCanvas c)
    {
        const string skin = "#8FA6C4";
        c.Cut(Poly(3, 100, -42, 250, -112, 112, -18), Colour.Cream, 4, Stripes(Colour.Kraft, 4, 18, 60));
        c.Cut(D("M-130 0 Q-190 -16 -204 -66 Q-164 -66 -150 -44 Q-150 -84 -116 -96 Q-104 -50 -112 -14Z"), skin, 5);
        c.Cut(Blob(-136, -10, -60, -70, 50, -84, 124, -30, 110, 34, 10, 60, -90, 40), skin, 7, Dots("#6E86A8", 6, 30));
        c.Cut(Blob(-60, 40, 20, 26, 100, 20, 100, 40, 20, 60), Colour.Cream, 2);
        c.Cut(D("M0 20 Q-30 70 -66 74 Q-50 30 -30 12Z"), Tone(skin, -.15f), 4);
        Faces.Eye(c, 72, -18, 13, "open");
        Faces.Lips(c, 102, 10, 14, "smile");
    }

    static void SeaCucumber(SKCanvas c)
    {
        const string skin = "#B5646E";
        c.Cut(Blob(-150, 10, -110, -40, 0, -50, 110, -44, 150, 0, 110, 44, 0, 40, -110, 50), skin, 7);
        for (var bump = 0; bump < 7; bump++)
            c.Cut(Oval(-108 + bump * 36, -18 + bump % 2 * 34, 12), Tone(skin, .3f), 3);
        Faces.Eye(c, 96, -18, 11, "open");
        Faces.Eye(c, 126, -16, 11, "open");
        Faces.Lips(c, 116, 10, 12, "smile");
    }

    static void Sponge(SKCanvas c)
    {
        foreach (var (x, height) in new[] { (-80, 150), (76, 170), (0, 230) })
        {
            c.Cut(Box(x - 44, 100 - height, 88, height, 36), Colour.Marigold, 7, Dots("#C98A3C", 6, 26));
            c.Cut(Oval(x, 116 - height, 32, 14), "#A86A32", 2);
        }
    }

    static void BananaSlug(SKCanvas c)
    {
        foreach (var horn in new[] { 92, 124 })
        {
            c.Cut(Strip(Line(horn - 8, -20, horn + 10, -78), 9), Colour.Marigold, 3);
            c.Cut(Oval(horn + 10, -80, 10), Night, 2);
        }
        c.Cut(Blob(-170, 34, -90, 0, 0, -26, 90, -40, 136, -10, 120, 36, 0, 40, -100, 42), Colour.Marigold, 7);
        c.Cut(Blob(-10, -26, 60, -44, 80, -6, 20, 6), Tone(Colour.Marigold, -.14f), 3, Dots("#8A5A44", 4, 24));
        Faces.Lips(c, 112, 10, 15, "smile");
    }

    static void OrangeButterfly(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
        {
            Wing(side, $"M0 10 C{side * 60} 6 {side * 150} 60 {side * 104} 120 Q{side * 40} 140 0 24Z", "#F2A04A");
            Wing(side, $"M0 6 C{side * 10} -80 {side * 120} -150 {side * 176} -116 Q{side * 186} -20 0 20Z", "#EC8433");
            c.Cut(Strip(D($"M{side * 4} -40 Q{side * 12} -84 {side * 40} -104"), 7), Night, 2);
            for (var dot = 0; dot < 3; dot++)
                c.Cut(Oval(side * (164 - dot * 9), -98 + dot * 24, 6), Colour.Cream, 1);
        }
        c.Cut(Strip(Line(0, -34, 0, 62), 24), Night, 4);

        void Wing(int side, string outline, string paper)
        {
            c.Cut(D(outline), Night, 5);
            using var _ = c.At(0, 0, .8f);
            c.Cut(D(outline), paper, 2, Stripes(Night, 4, 34, side * 60, .8f));
        }
    }

    static void BarnOwl(SKCanvas c)
    {
        const string gold = "#D9A25E";
        foreach (var side in new[] { -1, 1 })
            c.Cut(Strip(Line(side * 26, 120, side * 26, 160), 14), Colour.Marigold, 3);
        c.Cut(Blob(0, -110, 84, -70, 104, 40, 60, 130, 0, 142, -60, 130, -104, 40, -84, -70), gold, 7);
        c.Cut(Blob(0, -10, 54, 20, 48, 104, 0, 130, -48, 104, -54, 20), Colour.Cream, 3, Dots(Colour.Kraft, 4, 26));
        foreach (var side in new[] { -1, 1 })
            c.Cut(
                D($"M{side * 78} -30 Q{side * 132} 40 {side * 84} 136 Q{side * 50} 70 {side * 78} -30Z"),
                Tone(gold, -.18f),
                5,
                Flecks(Colour.Cream, 20, 4)
            );
        c.Cut(Oval(0, -86, 112, 98), gold, 6);
        c.Cut(D("M0 4 C-130 -66 -96 -186 0 -132 C96 -186 130 -66 0 4Z"), Tone(gold, -.3f), 3);
        c.Cut(D("M0 -10 C-112 -72 -84 -168 0 -116 C84 -168 112 -72 0 -10Z"), Snow, 3);
        Faces.Eye(c, -38, -92, 14, "open");
        Faces.Eye(c, 38, -92, 14, "open");
        c.Cut(Poly(4, -9, -72, 9, -72, 0, -42), Colour.Rose, 2);
    }

    static void Falcon(SKCanvas c)
    {
        const string slate = "#5B6B8C";
        foreach (var side in new[] { -1, 1 })
            c.Cut(Strip(Line(side * 24, 110, side * 24, 150), 15), Colour.Marigold, 3);
        c.Cut(Poly(4, -26, 90, 26, 90, 18, 176, -18, 176), slate, 4);
        c.Cut(
            Blob(0, -70, 66, -40, 74, 40, 40, 120, 0, 130, -40, 120, -74, 40, -66, -40),
            Colour.Cream,
            6,
            Stripes(slate, 5, 20, 90)
        );
        foreach (var side in new[] { -1, 1 })
            c.Cut(
                D(
                    $"M{side * 40} -56 Q{side * 112} -30 {side * 96} 60 Q{side * 74} 130 {side * 34} 164 Q{side * 62} 60 {side * 40} -56Z"
                ),
                slate,
                6
            );
        c.Cut(Oval(0, -92, 70, 62), slate, 6);
        c.Cut(Blob(0, -76, 40, -84, 58, -62, 30, -36, 0, -32, -30, -36, -58, -62, -40, -84), Colour.Cream, 2);
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(D($"M{side * 18} -92 H{side * 46} L{side * 36} -46Z"), slate, 1);
            c.Cut(Oval(side * 30, -98, 17), Colour.Marigold, 1);
            Faces.Eye(c, side * 30, -98, 12, "open");
        }
        c.Cut(D("M-13 -92 H13 Q14 -66 0 -52 Q-14 -66 -13 -92Z"), Colour.Marigold, 3);
        c.Cut(D("M-8 -70 H8 Q8 -60 0 -52 Q-8 -60 -8 -70Z"), Night, 1);
    }

    static void GiantSalamander(SKCanvas c)
    {
        const string skin = "#8A6B58";
        c.Cut(D("M-20 -30 Q-120 -60 -210 10 Q-130 60 -20 40Z"), Tone(skin, -.12f), 4);
        foreach (var (x, lean, tone) in new[] { (-24, 14, -.3f), (100, 14, -.3f), (-62, -16, -.12f), (62, -16, -.12f) })
        {
            c.Cut(Strip(Line(x, 24, x + lean, 72), 26), Tone(skin, tone), 4);
            foreach (var toe in new[] { -13, 0, 13 })
                c.Cut(Oval(x + lean + toe, 80, 8, 7), Tone(skin, tone + .2f), 2);
        }
        c.Cut(
            Blob(-100, 0, -50, -40, 50, -42, 110, -54, 190, -34, 204, 14, 150, 42, 60, 40, -50, 44),
            skin,
            7,
            Dots(Tone(skin, -.3f), 9, 44, .8f)
        );
        c.Ink(D("M126 20 Q170 32 200 8"), Night, 5);
        Faces.Eye(c, 134, -22, 8, "open");
        Faces.Eye(c, 178, -20, 8, "open");
    }

    // Whoever has built it is tiny.
    static void TermiteTower(SKCanvas c)
    {
        const string earth = "#C4623E";
        c.Cut(Oval(0, 130, 160, 26), Tone(earth, .3f), 3);
        c.Cut(
            D("M-110 136 Q-84 40 -66 -30 L-44 -96 L-30 -60 L-4 -190 L26 -90 L46 -120 Q70 -20 84 40 Q96 100 112 136Z"),
            earth,
            8,
            Flecks(Tone(earth, -.25f), 30, 6)
        );
        foreach (var (x, y) in new[] { (-30, 40), (36, -10), (10, 92) })
            c.Hole(Oval(x, y, 13, 18), "#5B2F2A", 3);
        foreach (var (x, y) in new[] { (-70, 108), (-12, 4), (58, 70), (72, 130), (-24, 134) })
        {
            c.Cut(Oval(x, y, 12, 7), Colour.Cream, 2);
            c.Cut(Oval(x + 13, y, 6), Colour.Marigold, 1);
        }
    }

    static void Armadillo(SKCanvas c)
    {
        const string shell = "#A98F86";
        c.Cut(Strip(D("M-96 20 Q-150 30 -180 0"), 18), Tone(shell, -.1f), 4);
        foreach (var leg in new[] { -60, 40 })
            c.Cut(Box(leg, 20, 34, 50, 12), Tone(shell, -.2f), 4);
        c.Cut(Blob(70, -20, 120, -40, 176, 14, 160, 28, 90, 34), "#D9BCA8", 5);
        c.Cut(Oval(104, -46, 15, 26), "#D9BCA8", 4);
        c.Cut(D("M-118 34 Q-120 -100 0 -104 Q110 -96 104 34Z"), shell, 8, Stripes(Tone(shell, -.25f), 7, 30));
        Faces.Eye(c, 130, -8, 10, "open");
    }

    static void Bamboo(SKCanvas c)
    {
        ChinaWorld.Bamboo(c, -50, 240, 470, 52, "#7DB373");
        ChinaWorld.Bamboo(c, 60, 240, 350, 44, "#95C78A");
    }

    static void BlueFlower(SKCanvas c)
    {
        c.Cut(Strip(D("M0 20 Q10 90 0 150"), 12), Colour.Moss, 3);
        c.Cut(D("M4 110 Q60 50 100 80 Q70 124 4 120Z"), Colour.Leaf, 4);
        for (var petal = 0; petal < 6; petal++)
            using (c.At(0, 0, rot: petal * 60))
                c.Cut(Oval(0, -62, 34, 52), petal % 2 == 0 ? "#5B7FD0" : "#7C9AE0", 4);
        c.Cut(Oval(0, 0, 30), Colour.Marigold, 4, Dots("#C98A3C", 3, 11));
    }

    static void Cashew(SKCanvas c)
    {
        c.Cut(Strip(D("M0 -110 Q-4 -146 -30 -170"), 14), Colour.Bark, 3);
        c.Cut(D("M-6 -132 Q50 -196 124 -156 Q74 -106 -6 -132Z"), Colour.Leaf, 4);
        c.Cut(Strip(D("M-34 104 Q-26 152 34 138"), 52), "#A08A78", 6, Flecks("#7A6252", 20, 4));
        c.Cut(Blob(0, -122, 62, -116, 82, -50, 66, 50, 0, 92, -66, 50, -82, -50, -62, -116), Colour.Coral, 8);
        c.Cut(Blob(-46, -80, -30, -86, -32, -20, -48, -14), Tone(Colour.Coral, .35f), 1);
    }

    static void Baobab(SKCanvas c)
    {
        const string bark = "#A9796A";
        c.Cut(Strip(D("M-40 -60 Q-60 -130 -120 -150 M0 -60 V-180 M40 -60 Q60 -130 120 -150"), 34), bark, 5);
        c.Cut(
            D("M-96 130 Q-60 60 -76 -20 Q-70 -80 0 -80 Q70 -80 76 -20 Q60 60 96 130Z"),
            bark,
            8,
            Wood(Night, 15, .2f, true)
        );
        foreach (var (x, y) in new[] { (-124, -160), (0, -196), (124, -160) })
            c.Cut(Leafy(x, y, 70, 34, 9, 4), Colour.Moss, 6, Leaves(Colour.Leaf, 30, .5f));
    }

    static void ChristmasTree(SKCanvas c)
    {
        c.Cut(Box(-20, 100, 40, 50, 5), Colour.Bark, 4);
        for (var tier = 0; tier < 3; tier++)
        {
            var (width, y) = (130 - tier * 30, 110 - tier * 74);
            c.Cut(Poly(10, -width, y, 0, y - 120, width, y), Colour.Pine, 6, Leaves(Colour.Moss, 30, .5f));
            for (var ball = -1; ball <= 1; ball++)
                c.Cut(Oval(ball * width * .56f, y - 18, 12), tier % 2 == 0 ? Colour.Coral : Colour.Marigold, 3);
        }
        c.Cut(Star(0, -166, 36), Colour.Marigold, 4);
    }

    static void StoneArch(SKCanvas c) =>
        View(
            c,
            "#F7DCA8",
            () =>
            {
                c.Cut(Box(-170, 80, 340, 80, 0), "#D98A5E", 4);
                c.Cut(
                    D("M-120 90 Q-130 -80 0 -84 Q130 -80 120 90 H64 Q70 -20 0 -22 Q-70 -20 -64 90Z"),
                    "#C9633F",
                    8,
                    Stripes("#E08A58", 9, 30, 90, .6f)
                );
            }
        );

    static void RedRock(SKCanvas c) =>
        View(
            c,
            "#F4B98A",
            () =>
            {
                c.Cut(Oval(80, -40, 34), Colour.Marigold, 3);
                c.Cut(
                    D("M-136 70 Q-120 -30 -60 -44 Q20 -60 84 -36 Q126 -10 136 70Z"),
                    "#C4502F",
                    8,
                    Stripes("#A23C28", 6, 26)
                );
                c.Cut(Box(-170, 64, 340, 80, 0), "#D98A4E", 4, Flecks("#A65A2A", 40, 4));
            }
        );

    static void StripedMountains(SKCanvas c) =>
        View(
            c,
            "#CFE3EA",
            () =>
            {
                string[] layers = ["#C4502F", Colour.Marigold, "#E08A58", "#F2D38A", "#B5646E"];
                for (var layer = 0; layer < 5; layer++)
                {
                    var y = -70 + layer * 38;
                    c.Cut(
                        D($"M-170 {y + 60} L-70 {y} L10 {y + 50} L90 {y - 16} L170 {y + 50} V160 H-170Z"),
                        layers[layer],
                        5
                    );
                }
            }
        );

    static void PinkLake(SKCanvas c) =>
        View(
            c,
            "#BFE3EA",
            () =>
            {
                c.Cut(Box(-170, -34, 340, 180, 0), "#D98A4E", 3, Flecks("#A65A2A", 40, 4));
                c.Cut(Blob(-124, 30, -70, -8, 30, -12, 118, 14, 130, 70, 50, 104, -80, 96), Snow, 3);
                c.Cut(Blob(-106, 32, -60, 4, 30, 0, 102, 22, 110, 66, 44, 90, -70, 82), "#F08FA9", 4);
                c.Ink(D("M-60 36 H-10 M20 56 H80 M-40 66 H0"), "#FAC3D0", 6);
                foreach (var x in new[] { -110, -70, 96 })
                    c.Cut(Leafy(x, -46, 30, 22, 8, 4), Colour.Moss, 4);
            }
        );

    // Its lines are trenches full of chalk.
    static void ChalkHorse(SKCanvas c) =>
        View(
            c,
            "#BFE3EA",
            () =>
            {
                c.Cut(
                    D("M-170 -20 Q-60 -110 40 -84 Q130 -70 170 -30 V160 H-170Z"),
                    "#8FBF6C",
                    5,
                    Leaves(Colour.Moss, 40, .3f)
                );
                foreach (
                    var (line, width) in new[]
                    {
                        ("M-82 4 Q-116 -10 -122 44", 9),
                        ("M-76 8 Q-20 -14 34 6", 38),
                        ("M34 0 Q66 -16 74 -58", 26),
                        ("M74 -58 L112 -34", 19),
                        ("M70 -62 L64 -84", 8),
                        ("M-78 14 Q-96 56 -74 98", 12),
                        ("M-56 18 Q-34 56 -48 98", 12),
                        ("M22 18 Q16 60 34 98", 12),
                        ("M42 12 Q84 30 78 68", 12),
                    }
                )
                    c.Cut(Strip(D(line), width), Snow, 1);
                c.Cut(Oval(84, -54, 4), "#8FBF6C", 0);
            }
        );

    static void GreatWall(SKCanvas c) =>
        View(
            c,
            "#DDEBDD",
            () =>
            {
                c.Cut(
                    D("M-170 20 Q-90 -70 0 0 Q80 -80 170 -20 V160 H-170Z"),
                    "#8FBF8C",
                    5,
                    Leaves(Colour.Moss, 30, .4f)
                );
                using var way = D("M-160 90 Q-90 -10 -10 50 Q70 70 150 -34");
                c.Cut(Strip(way, 48), "#C9B79C", 7);
                c.Cut(Strip(way, 22), "#E6D8BE", 2);
                foreach (var (x, y) in new[] { (-80, 26), (96, 20) })
                {
                    c.Cut(Box(x - 28, y - 70, 56, 76, 4), "#BDA888", 6, Check(Night, 14, .15f));
                    c.Cut(Poly(4, x - 40, y - 66, x, y - 98, x + 40, y - 66), Colour.Coral, 5);
                }
            }
        );

    static void CanyonRiver(SKCanvas c) =>
        View(
            c,
            "#FBEFC2",
            () =>
            {
                c.Cut(D("M-40 -30 Q30 10 -20 50 Q-50 90 20 130 H90 Q10 90 40 50 Q70 10 0 -30Z"), "#57A9A6", 3);
                foreach (var side in new[] { -1, 1 })
                    for (var step = 3; step >= 0; step--)
                        c.Cut(
                            Poly(
                                8,
                                side * 170,
                                -90 + step * 50,
                                side * (120 - step * 22),
                                -90 + step * 50,
                                side * (96 - step * 22),
                                140,
                                side * 170,
                                140
                            ),
                            step % 2 == 0 ? "#D9754E" : "#F0A868",
                            6
                        );
            }
        );

    static void Stalactites(SKCanvas c) =>
        View(
            c,
            "#5B5090",
            () =>
            {
                for (var icicle = 0; icicle < 5; icicle++)
                {
                    var (x, length) = (-112 + icicle * 56, 90 + icicle * 53 % 90);
                    c.Cut(
                        Poly(4, x - 26, -130, x, length - 130, x + 26, -130),
                        "#C9BFE6",
                        6,
                        Stripes("#9C8FCC", 4, 15)
                    );
                    c.Cut(Poly(4, x - 20, 130, x, 104 - length / 4, x + 20, 130), "#9C8FCC", 5);
                }
                c.Cut(D("M0 50 Q-10 66 0 72 Q10 66 0 50Z"), Colour.Egg, 1);
            }
        );

    static void GlowWorms(SKCanvas c) => View(c, "#2F2A5C", () => CaveWorld.GlowWorms(c, -116, -130, 232, 1));

    static void RopeBridge(SKCanvas c) =>
        View(
            c,
            "#D5EBC4",
            () =>
            {
                foreach (var side in new[] { -1, 1 })
                {
                    c.Cut(Box(side * 124 - 22, -130, 44, 270, 0), Colour.Bark, 6, Wood(Night, 12, .3f, true));
                    c.Cut(Leafy(side * 124, -96, 74, 44, 9, 5), Colour.Moss, 6, Leaves(Colour.Leaf, 30, .5f));
                }
                for (var board = 0; board < 9; board++)
                {
                    var x = -92 + board * 23;
                    var sag = 40 - x * x / 230f;
                    c.Ink(Line(x, sag - 44, x, sag + 20), Colour.Kraft, 3);
                    c.Cut(Box(x - 9, sag + 14, 18, 14, 3), Colour.Kraft, 3);
                }
                c.Ink(D("M-100 -44 Q0 34 100 -44"), Colour.Kraft, 6);
            }
        );

    static void HotAirBalloon(SKCanvas c)
    {
        c.Ink(D("M-40 60 L-22 116 M40 60 L22 116"), Colour.Bark, 4);
        c.Cut(D("M0 -160 C130 -160 140 -20 44 70 H-44 C-140 -20 -130 -160 0 -160Z"), Colour.Coral, 8);
        c.Cut(D("M0 -158 C70 -150 70 -20 22 70 H-22 C-70 -20 -70 -150 0 -158Z"), Colour.Marigold, 3);
        c.Cut(D("M0 -156 C26 -150 26 -20 8 70 H-8 C-26 -20 -26 -150 0 -156Z"), Colour.Teal, 3);
        c.Cut(Box(-32, 110, 64, 50, 10), Colour.Kraft, 5, Check(Colour.Bark, 13, .4f));
    }

    static void Bootprint(SKCanvas c) =>
        View(
            c,
            "#C9C5D4",
            () =>
            {
                c.Hole(Join(Box(-42, -100, 84, 124, 40), Box(-34, 40, 68, 62, 26)), "#8F89A4", 7);
                for (var groove = 0; groove < 6; groove++)
                    c.Cut(Box(-30, -80 + groove * 30 + (groove > 3 ? 12 : 0), 60, 11, 5), "#B9B4C8", 2);
            }
        );

    static void DinosaurFootprint(SKCanvas c) =>
        View(
            c,
            "#E8B98A",
            () =>
                c.Hole(
                    D(
                        "M-30 90 Q-60 40 -34 10 L-92 -40 L-24 -26 L0 -100 L24 -26 L92 -40 L34 10 Q60 40 30 90 Q0 104 -30 90Z"
                    ),
                    "#A8694F",
                    8
                )
        );

    static void GlassBottle(SKCanvas c)
    {
        c.Cut(Box(-24, -170, 48, 30, 8), Colour.Kraft, 4);
        c.Cut(
            D("M-22 -146 V-80 Q-64 -50 -64 0 V120 Q-64 146 -40 146 H40 Q64 146 64 120 V0 Q64 -50 22 -80 V-146Z"),
            "#7DBFA2",
            8
        );
        c.Cut(Box(-64, 10, 128, 74, 4), Colour.Cream, 2);
        c.Cut(Star(0, 47, 26), Colour.Marigold, 2);
        c.Ink(D("M-42 -10 Q-42 -40 -22 -56"), Colour.Cream, 8, .7f);
    }

    static void PlasticBottle(SKCanvas c)
    {
        c.Cut(Box(-30, -172, 60, 34, 9), Colour.Coral, 4);
        c.Cut(
            D(
                "M-22 -140 V-116 Q-60 -96 -60 -56 V-10 Q-48 8 -60 26 V118 Q-60 146 -34 146 H34 Q60 146 60 118 V26 Q48 8 60 -10 V-56 Q60 -96 22 -116 V-140Z"
            ),
            "#8FCBD6",
            8,
            Stripes("#C4E6EC", 8, 34, 90, .6f)
        );
        c.Cut(Box(-60, 44, 120, 58, 4), Colour.Cream, 2);
        c.Ink(D("M-40 -56 Q-40 -84 -24 -94"), Colour.Cream, 8, .7f);
    }

    static void Calabash(SKCanvas c)
    {
        c.Cut(Strip(D("M0 -140 Q10 -166 34 -164"), 12), Colour.Moss, 3);
        c.Cut(Join(Oval(0, -84, 48, 58), Oval(0, 50, 92, 90)), "#D9A050", 8, Flecks("#A86A32", 40, 4));
        c.Cut(Strip(D("M-88 40 Q0 74 88 40"), 18), Colour.Coral, 2, Check(Colour.Cream, 9, .7f));
    }

    static void OilLamp(SKCanvas c)
    {
        c.Fill(Oval(70, -80, 90), "#FFE7A0", .5f, 20);
        c.Cut(D("M70 -150 Q114 -80 70 -44 Q26 -80 70 -150Z"), Colour.Marigold, 4);
        c.Cut(D("M70 -112 Q90 -76 70 -54 Q50 -76 70 -112Z"), Colour.Cream, 1);
        c.Cut(
            D("M-130 -40 Q-20 -24 110 -56 Q100 60 -10 66 Q-110 60 -130 -40Z"),
            "#C4603F",
            8,
            Dots(Colour.Marigold, 7, 32)
        );
    }

    static void IcePop(SKCanvas c)
    {
        c.Cut(Box(-14, 70, 28, 90, 12), Colour.Sand, 4);
        c.Cut(Box(-62, -150, 124, 236, 56), Colour.Coral, 8);
        c.Cut(Box(-62, -30, 124, 116, 20), Colour.Marigold, 3);
        c.Ink(Line(-30, -100, -30, -20), Colour.Cream, 10, .6f);
    }

    static void Liberty(SKCanvas c)
    {
        const string copper = "#7DBFA8";
        c.Cut(Box(-90, 130, 180, 50, 6), Stone, 6);
        c.Cut(Strip(D("M44 -20 Q80 -60 84 -130"), 32), copper, 5);
        c.Cut(Box(66, -166, 36, 34, 6), Colour.Marigold, 4);
        c.Cut(D("M84 -226 Q112 -190 84 -164 Q56 -190 84 -226Z"), Colour.Coral, 4);
        c.Cut(D("M-56 -30 Q0 -50 56 -30 L76 134 H-76Z"), copper, 7, Stripes(Tone(copper, -.2f), 6, 24));
        c.Cut(Box(-74, 6, 52, 66, 6), Tone(copper, .25f), 5);
        c.Cut(Star(0, -112, 78, 9, .62f), Tone(copper, -.1f), 5);
        c.Cut(Oval(0, -84, 48, 50), Tone(copper, .2f), 5);
        Faces.Eye(c, -17, -84, 8, "open");
        Faces.Eye(c, 17, -84, 8, "open");
        Faces.Lips(c, 0, -62, 12, "smile");
    }

    static void Hieroglyphs(SKCanvas c)
    {
        c.Cut(Box(-150, -130, 300, 260, 16), "#E6C78E", 9, Flecks("#A86A32", 50, 3));
        c.Ink(D("M-120 -70 Q-76 -110 -30 -70 Q-76 -36 -120 -70 M-76 -52 V-16 M-62 -54 Q-50 -20 -24 -24"), Night, 8);
        c.Cut(Oval(-76, -72, 13), Colour.Teal, 1);
        c.Ink(D("M20 -40 l18 -24 l18 24 l18 -24 l18 24 l18 -24"), Colour.Teal, 9);
        c.Cut(D("M-100 30 Q-90 6 -70 20 Q-30 40 -14 78 Q-56 84 -84 66Z"), Colour.Coral, 3);
        c.Ink(D("M-62 78 V104 M-44 80 V104"), Night, 6);
        c.Cut(Oval(66, 54, 38), Colour.Marigold, 3);
        c.Cut(Oval(66, 54, 14), "#E6C78E", 1);
    }

    static void Pufferfish(SKCanvas c)
    {
        c.Cut(Poly(8, 90, 0, 150, -44, 138, 0, 150, 44), Colour.Coral, 4);
        c.Cut(Star(0, 0, 128, 22, .8f), "#C98A3C", 4);
        c.Cut(Oval(0, 0, 104), Colour.Marigold, 5, Dots("#C98A3C", 7, 34));
        c.Cut(Oval(-6, 46, 76, 48), Colour.Cream, 2);
        c.Cut(Oval(56, 20, 30, 18), Colour.Coral, 4);
        Faces.Eye(c, -54, -14, 17, "open");
        Faces.Eye(c, 14, -14, 17, "open");
        Faces.Lips(c, -20, 28, 14, "open");
    }

    static void Axolotl(SKCanvas c)
    {
        const string pink = "#F5B9BC";
        c.Cut(Strip(D("M30 60 Q120 110 190 40"), 46), pink, 5);
        foreach (var side in new[] { -1, 1 })
            for (var gill = 0; gill < 3; gill++)
                c.Cut(Strip(Line(side * 70, -10, side * (128 - gill * 8), -62 + gill * 44), 17), Colour.Coral, 3);
        c.Cut(Oval(0, 80, 62, 54), pink, 5);
        foreach (var side in new[] { -1, 1 })
            c.Cut(Strip(Line(side * 44, 96, side * 78, 122), 22), pink, 3);
        c.Cut(Oval(0, 0, 102, 74), Tone(pink, .15f), 6);
        Faces.Eye(c, -56, -4, 13, "open");
        Faces.Eye(c, 56, -4, 13, "open");
        Faces.Lips(c, 0, 20, 26, "smile");
    }

    static void StandingStones(SKCanvas c)
    {
        c.Cut(Oval(0, 104, 230, 34), Colour.Moss, 4, Leaves(Colour.Leaf, 30, .5f));
        for (var pillar = 0; pillar < 4; pillar++)
            c.Cut(Box(-186 + pillar * 104, -70, 58, 170, 14), Tone(Stone, pillar % 2 * .15f), 7, Flecks(Night, 24, 3));
        foreach (var lintel in new[] { -198, 8 })
            c.Cut(Box(lintel, -112, 186, 50, 14), Tone(Stone, .22f), 7, Flecks(Night, 24, 3));
    }

    static void TotemPole(SKCanvas c)
    {
        c.Cut(Box(-62, -330, 124, 440, 20), Colour.Bark, 6, Wood(Night, 12, .3f));
        c.Cut(Poly(6, -60, -250, -210, -300, -190, -226, -60, -190), Colour.Teal, 5, Stripes(Colour.Cream, 5, 26));
        c.Cut(Poly(6, 60, -250, 210, -300, 190, -226, 60, -190), Colour.Teal, 5, Stripes(Colour.Cream, 5, 26));
        c.Cut(Oval(0, -236, 72, 60), Colour.Cream, 5);
        c.BothSides(() => Faces.Eye(c, 34, -242, 13, "open"));
        c.Cut(D("M-20 -240 Q0 -256 20 -240 Q26 -214 2 -188 Q-26 -214 -20 -240Z"), Colour.Marigold, 4);
        Zoo.Head(c, 0, -88, .95f, Zoo.Beaver);
        Zoo.Head(c, 0, 56, .95f, new Fur("#4F4668", Colour.Sand, Night, "round", "broad"));
    }

    // A dot means one, and a bar five.
    static void MayaEight(SKCanvas c)
    {
        c.Cut(Box(-150, -130, 300, 250, 30), "#C9C3B4", 9, Flecks(Night, 40, 3));
        foreach (var dot in new[] { -78, 0, 78 })
            c.Cut(Oval(dot, -50, 27), Colour.Coral, 4);
        c.Cut(Box(-110, 20, 220, 46, 14), Colour.Teal, 4);
    }
}
