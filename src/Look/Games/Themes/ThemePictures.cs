using Corvanta.Look.Games.BugDrive;
using Corvanta.Look.Games.CleanBot;
using Corvanta.Look.Games.DinoBall;
using Corvanta.Look.Games.FairyDoor;
using Corvanta.Look.Games.FairySounds;
using Corvanta.Look.Games.LetterChoir;
using Corvanta.Look.Games.OceanBubbles;
using Corvanta.Look.Games.RoboRepeat;
using Corvanta.Look.Games.RocketZoom;
using Corvanta.Look.Games.SyllableLab;
using Corvanta.Look.Games.TapTheHat;

namespace Corvanta.Look.Games.Themes;

/// <summary>Small stages with the other themes of the games.</summary>
public static class ThemePictures
{
    const float PanelWidth = 604;
    const float PanelHeight = 566;

    static void Stages(SKCanvas c, string box, params Action[] themes)
    {
        SKPath all = new();
        for (int i = 0; i < themes.Length; i++)
        {
            float x = 24 + i % 3 * 634;
            float y = 24 + i / 3 * 588;
            c.Save();
            c.ClipRoundRect(
                new SKRoundRect(new SKRect(x, y, x + PanelWidth, y + PanelHeight), 36),
                SKClipOperation.Intersect,
                true
            );
            c.Translate(x, y);
            themes[i]();
            c.Restore();
            all = i == 0 ? Box(x, y, PanelWidth, PanelHeight, 36) : Join(all, Box(x, y, PanelWidth, PanelHeight, 36));
        }
        Cut(c, Minus(Box(-30, -30, 1980, 1260, 0), all), box, 13, Stripes(Tone(box, .14f), 3, 30, 45, .5f));
        LampLight(c, 1920, 1200, .3f, .1f, .7f);
    }

    static void Wall(SKCanvas c, string top, string low, Print? pr = null) =>
        Cut(
            c,
            Box(-10, -10, PanelWidth + 20, PanelHeight + 20, 0),
            low,
            0,
            (k, b) =>
            {
                using var g = SKShader.CreateLinearGradient(
                    new(0, 0),
                    new(0, PanelHeight),
                    [Rgb(top), Rgb(low)],
                    SKShaderTileMode.Clamp
                );
                using var p = new SKPaint { Shader = g };
                k.DrawPaint(p);
                pr?.Invoke(k, b);
            },
            0,
            .3f
        );

    static void Hill(SKCanvas c, string col, float a, float b, float d, Print? pr = null) =>
        Torn(
            c,
            Blob(-50, a, 150, (a + b) / 2 - 8, 320, b, 480, (b + d) / 2 + 6, 660, d, 660, 640, -50, 640),
            col,
            8,
            6,
            pr
        );

    /// <summary>Other themes.</summary>
    [Picture("games/more-themes-1")]
    public static void FirstPage(SKCanvas c) =>
        Stages(
            c,
            "#2A2A4C",
            () =>
            {
                Wall(c, "#BFD9B8", "#E6E7BE");
                foreach (var (x, w) in new[] { (60f, 40f), (560f, 46f), (480f, 24f), (150f, 22f) })
                    FairyParts.Birch(c, x, w, "#8FB394", "#6D9478", 6, 4, 500);
                Hill(c, Colour.Moss, 420, 400, 430, Leaves(Colour.Pine, 44, .35f));
                LabParts.Altar(c, 302, 424, .62f, "ladybug", [1, 0, 0], 1);
                LabParts.Rune(c, 130, 540, .66f, "bug");
                LabParts.Rune(c, 478, 540, .66f, "dy", false, "#B49CC4", 0, 1);
                LabParts.Rune(c, 306, 530, .7f, "la", true, "#9A8FB2", 0, 0);
            },
            () =>
            {
                Wall(c, "#F3C9C4", "#F9E7D6");
                Props.Sun(c, 300, 130, 40);
                Hill(c, "#C9D8E4", 260, 220, 290);
                foreach (var (x, y, s) in new[] { (70f, 300f, .42f), (540f, 300f, .5f) })
                    Props.Tree(c, x, y, s, "#7FB0B4", 1);
                Hill(c, "#E4EEF0", 330, 340, 300);
                var way = D("M-60 190 C160 190 160 470 330 470 C470 470 470 380 660 400");
                ZoomParts.Track(c, way, "#8CC3D2", 74, Colour.Cream, 4);
                foreach (var (t, s, st) in new[] { (.62f, "sh", 1), (.85f, "i", 0) })
                {
                    var (x, y, _) = ZoomParts.PointOn(way, t);
                    ZoomParts.Sound(c, x, y - 6, 54, s, Colour.Plum, st);
                }
                {
                    var (x, y, r) = ZoomParts.PointOn(way, .3f);
                    ZoomParts.Penguin(c, x + 20, y + 6, .78f, Faces.Mood("happy", "open"), r * .7f);
                }
            },
            () =>
            {
                Wall(c, "#7E2540", "#B43D48", Stripes("#8F2C45", 18, 44, 0, .5f));
                Fill(c, D("M300 -20 L60 480 H560Z"), "#FFE3A0", .3f, 14);
                Cut(c, Box(-20, 470, 660, 120, 2), "#4A2440", 6, Wood("#2B1738", 14, .4f));
                foreach (int k in new[] { -1, 1 })
                    Cut(
                        c,
                        D(
                            $"M{302 + k * 330} -20 H{302 + k * 190} Q{302 + k * 230} 240 {302 + k * 280} 480 H{302 + k * 330}Z"
                        ),
                        Colour.Coral,
                        9,
                        Stripes(Tone(Colour.Coral, -.3f), 8, 30, 0, .5f)
                    );
                Ground(c, 302, 540, 320);
                Cut(c, D("M130 420 H474 L448 540 H156Z"), Colour.Plum, 8, Dots(Colour.Marigold, 7, 42, .7f));
                Cut(c, Box(112, 400, 380, 30, 8), Colour.Marigold, 6);
                HatParts.Rabbit(c, 224, 244, .64f, Faces.Mood("happy", "open", .5f));
                At(
                    c,
                    224,
                    236,
                    .84f,
                    () =>
                    {
                        c.Scale(1, -1);
                        HatParts.Hat(c, 0, 0, 1, 0, "#4B3A66", Colour.Coral);
                    }
                );
                HatParts.Puff(c, 410, 200, .6f, "r", true, -20);
                HatParts.Wand(c, 400, 392, .66f, 70);
            },
            () =>
            {
                Wall(c, "#F7D98E", "#FBEBC0");
                foreach (var (x, y, r, k) in new[] { (60f, 60f, 110f, 3), (560f, 40f, 130f, 5), (330f, -10f, 90f, 2) })
                    Cut(c, Leafy(x, y, r, r * .7f, 9, k), Tone(Colour.Leaf, k * .05f), 6, Leaves(Colour.Moss, 34, .4f));
                Cut(c, Strip(D("M-40 500 Q300 440 650 520"), 64), Colour.Bark, 8, Wood(Colour.Ink, 11, .3f));
                RepeatParts.Nest(c, 302, 470, .6f, false);
                RepeatParts.Duck(c, 196, 420, .8f, "b", Faces.Mood("happy", "open"), Colour.Marigold, true, 40, true);
                RepeatParts.Duck(
                    c,
                    408,
                    420,
                    .8f,
                    "b",
                    Faces.Mood("open", "open", -.5f),
                    Tone(Colour.Marigold, .3f),
                    true,
                    60,
                    true
                );
                RepeatParts.Nest(c, 302, 470, .6f, true);
            },
            () =>
            {
                Wall(c, "#A9C4CF", "#D6E0D8");
                DoorParts.Tower(c, 70, 480, 120, 210, "#9AA3B8", Colour.Teal);
                DoorParts.Tower(c, 534, 480, 120, 210, "#9AA3B8", Colour.Teal);
                Cut(c, Box(110, 90, 384, 420, 10), "#8A93AC", 9, DoorParts.CastleStones("#A7AFC4", 70, 34, .5f));
                for (int i = 0; i < 6; i++)
                    Cut(c, Box(104 + i * 68, 62, 46, 48, 6), "#8A93AC", 5);
                for (int i = 0; i < 3; i++)
                    DoorParts.Crest(
                        c,
                        186 + i * 116,
                        184,
                        .48f,
                        i == 1 ? Colour.Marigold : Colour.Coral,
                        i == 1 ? Colour.Coral : Colour.Marigold,
                        2
                    );
                Hill(c, Colour.Leaf, 490, 480, 500, Leaves(Colour.Moss, 40, .4f));
                DoorParts.Slate(
                    c,
                    302,
                    392,
                    190,
                    190,
                    () =>
                    {
                        Cut(
                            c,
                            Strip(D("M-40 -48 Q0 -84 34 -50 Q44 -12 -4 -6 Q50 0 40 42 Q4 80 -42 46"), 25),
                            Colour.Coral,
                            3
                        );
                    }
                );
                DoorParts.Knight(c, 98, 548, .64f, Faces.Mood("happy"), "#A9AFC4", Colour.Coral, 40);
                DoorParts.Knight(c, 510, 548, .64f, Faces.Mood("open", "open", -.6f), "#A9AFC4", Colour.Teal, 70);
            },
            () =>
            {
                Wall(c, "#3C4A7A", "#C0708A", Flecks(Colour.Cream, 30, 4));
                Cut(c, Oval(120, 120, 54), "#FBE0A8", 4);
                foreach (
                    var (x, w, h, k) in new[]
                    {
                        (60f, 130f, 260f, "#5B4A7E"),
                        (200f, 110f, 340f, "#6B5288"),
                        (560f, 140f, 300f, "#5B4A7E"),
                        (430f, 90f, 380f, "#6B5288"),
                    }
                )
                    Cut(
                        c,
                        Box(x - w / 2, 520 - h, w, h, 4),
                        k,
                        6,
                        (q, b) =>
                        {
                            for (float y = b.Top + 18; y < b.Bottom; y += 40)
                            for (float a = b.Left + 16; a < b.Right - 20; a += 32)
                                if ((int)(a + y) % 3 > 0)
                                    Fill(q, Box(a, y, 15, 20, 2), "#FFDD92", .8f);
                        }
                    );
                Cut(c, Box(-20, 500, 660, 90, 2), "#3A2C58", 8, DoorParts.CastleStones("#55437A", 80, 36, .5f));
                DoorParts.HeroDoor(c, 380, 508, .72f, "zoo", 2, .2f);
                DoorParts.Cape(c, 140, 524, 1.06f, Colour.Coral, -10);
                Bots.Front.Draw(
                    c,
                    140,
                    524,
                    1.06f,
                    new Pose
                    {
                        Shell = Colour.Marigold,
                        Eyes = "open",
                        Mouth = "open",
                        Lx = .4f,
                    }
                        .Turn("armR", -120)
                        .Turn("armL", 40)
                );
                DoorParts.Mask(c, 142, 524, 1.06f, Colour.Teal);
            }
        );

    /// <summary>More themes.</summary>
    [Picture("games/more-themes-2")]
    public static void SecondPage(SKCanvas c) =>
        Stages(
            c,
            "#1F3F4A",
            () =>
            {
                Wall(c, "#E9A79C", "#B5698A");
                Hill(c, "#8E4F80", 420, 380, 430);
                SeaParts.Weed(c, 60, 470, .8f, Colour.Marigold, 1);
                SeaParts.Weed(c, 560, 470, .72f, "#D97F8E", 2);
                Hill(c, "#F3D3A6", 480, 470, 490, Flecks(Colour.Kraft, 60, 4));
                SeaParts.Bubble(c, 150, 170, 88, () => Word(c, "sun", 0, 20, 68));
                SeaParts.Bubble(c, 452, 150, 88, () => Word(c, "cat", 0, 20, 68));
                SeaParts.Bubble(c, 312, 286, 56, () => { });
                Presenters.Crab(c, 302, 526, 1.2f, Colour.Coral, "happy");
            },
            () =>
            {
                Wall(c, "#27305E", "#6B6AA0", Flecks(Colour.Cream, 40, 4));
                Cut(
                    c,
                    Minus(Oval(430, 180, 130), Oval(490, 140, 112)),
                    Colour.Marigold,
                    9,
                    Dots(Colour.Cream, 6, 40, .4f)
                );
                Thread(c, 400, -20, 58);
                Hill(c, "#4C7A72", 470, 450, 470, Leaves("#6B9A86", 40, .4f));
                At(
                    c,
                    0,
                    0,
                    1,
                    () =>
                    {
                        Thread(c, 250, -20, 140);
                        BallParts.Cow(c, 250, 330, .72f, Faces.Mood("happy", "open", .4f), 120);
                    }
                );
                BallParts.Dish(c, 118, 530, .66f, Faces.Mood("open", "open", .5f), Colour.Egg, 110);
                BallParts.Spoon(c, 470, 536, .66f, Faces.Mood("happy", "open", -.4f), "#C4C4D8", 100);
                BallParts.Ball(c, 330, 440, 60, "we", Colour.Coral);
            },
            () =>
            {
                Wall(c, "#A63F44", "#C9604E", Dots(Colour.Cream, 4, 46, .45f));
                Hole(
                    c,
                    Oval(110, 130, 70),
                    "#2C3A66",
                    8,
                    () => Flecks(Colour.Cream, 26, 7, 5)(c, new SKRect(40, 60, 180, 200))
                );
                Cut(c, Minus(Oval(110, 130, 84), Oval(110, 130, 68)), Colour.Cream, 4);
                Cut(c, Box(-20, 480, 660, 110, 2), "#7C3A3E", 6, Prints.Boards("#5B2740"));
                At(
                    c,
                    380,
                    536,
                    .58f,
                    () =>
                    {
                        CleaningParts.Tree(c, 0, 0, 1);
                        string[] k = [Colour.Coral, Colour.Marigold, Colour.Egg, Colour.Lilac];
                        for (int i = 0; i < 4; i++)
                        {
                            var q = CleaningParts.BaublePlace(i);
                            CleaningParts.Bauble(c, q.X, q.Y + 36, 60, (i + 1).ToString(), k[i]);
                        }
                    }
                );
                CleaningParts.Elf(
                    c,
                    128,
                    540,
                    .78f,
                    Faces.Mood("open", "open", .5f, -.2f),
                    Colour.Leaf,
                    "#B77B56",
                    30,
                    96
                );
                CleaningParts.Bauble(c, 250, 330, 52, "5", Colour.Marigold, true, 10, 12);
            },
            () =>
            {
                Wall(c, "#2E8E97", "#3F7F9A", Prints.Ripples(Colour.Egg, 60, .3f));
                BugParts.LeafPath(
                    c,
                    BugParts.Way(-60, 420, 250, 420, 250, 170, 660, 170),
                    110,
                    "#86C6BA",
                    "#F0D6A4",
                    Colour.Kraft
                );
                SeaParts.Weed(c, 430, 470, .9f, Colour.Coral, 1);
                SeaParts.Weed(c, 90, 250, .6f, Colour.Marigold, 2);
                SeaParts.Weed(c, 550, 500, .7f, Colour.Plum, 1);
                BugParts.PathTile(c, 420, 170, .62f, "fish", 1, Colour.Coral, 1);
                BugParts.PathTile(c, 556, 170, .5f, "", 1, Colour.Plum, 0);
                BugParts.Bug(c, 226, 330, .82f, -70, 3, Colour.Marigold, Faces.Mood("happy", "open"));
            },
            () =>
            {
                Wall(
                    c,
                    "#3A3560",
                    "#4C4A80",
                    (k, b) =>
                    {
                        for (int i = 0; i < 8; i++)
                        for (int j = 0; j < 8; j++)
                        {
                            Fill(
                                k,
                                Box(i * 90 + 4, j * 90 + 4, 82, 82, 10),
                                Colour.Lilac,
                                (i + j) % 3 == 0 ? .16f : .08f
                            );
                            Fill(k, Oval(i * 90 + 14, j * 90 + 14, 3), Colour.Cream, .4f);
                        }
                    }
                );
                BugParts.LeafPath(
                    c,
                    BugParts.Way(-60, 470, 380, 470, 380, 250, 660, 250),
                    112,
                    Colour.Egg,
                    "#CFC6E0",
                    "#A79CC4"
                );
                BugParts.PathTile(c, 516, 250, .58f, "a", 2, Colour.Teal, 1);
                BugParts.PathTile(c, 130, 470, .54f, "", 2, Colour.Teal, 2);
                BugParts.Bug(c, 330, 440, .84f, -40, 4, Colour.Coral, Faces.Mood("happy", "open", .3f));
                BugParts.SoundBar(c, 302, 90, 124, ["c", "a", "t"], 1, Colour.Plum);
            }
        );
}
