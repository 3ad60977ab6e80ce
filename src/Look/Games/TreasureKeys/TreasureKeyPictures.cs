using Corvanta.Look.Games.LetterChoir;
using Corvanta.Look.Games.SpaceRockets;
using Corvanta.Look.Games.WordBells;

namespace Corvanta.Look.Games.TreasureKeys;

/// <summary>Reference pictures of the treasure keys.</summary>
public static class TreasureKeyPictures
{
    /// <summary>A burning torch on the wall. 100 × 250.</summary>
    public static void Torch(SKCanvas c, float x, float y, float s)
    {
        Backdrop.Glow(c, x, y - 70 * s, 430 * s, .5f, "#FFB860");
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Cut(c, Strip(D("M0 60 Q0 90 -34 96"), 12), Colour.Ink, 4);
                Cut(c, Poly(5, -26, -30, 26, -30, 12, 84, -12, 84), Colour.Bark, 6, Wood(Colour.Ink, 8, .4f, true));
                Cut(
                    c,
                    D(
                        "M-40 -26 C-60 -80 -16 -90 -14 -150 C20 -130 10 -104 26 -96 C30 -108 32 -116 30 -128 C64 -96 56 -50 38 -26Z"
                    ),
                    Colour.Coral,
                    5
                );
                Cut(c, D("M-22 -26 C-32 -62 -4 -70 0 -106 C24 -84 34 -56 20 -26Z"), Colour.Marigold, 3);
                Cut(c, D("M-9 -26 C-12 -46 2 -50 4 -68 C16 -52 16 -40 9 -26Z"), Colour.Cream, 2);
                Cut(c, Box(-38, -38, 76, 20, 7), "#8F86A8", 4);
            }
        );
    }

    /// <summary>Colours: slate violet, amber. Moves: Lid open; armour flies on.</summary>
    [Picture("games/knight-keys")]
    public static void Cellar(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        string wall = "#6A5F86";
        Cut(c, Box(-20, -20, W + 40, H + 40, 0), wall, 0, Prints.Bricks("#544A70", 130, 62, .55f), 0);
        foreach (var (x, w) in new[] { (330f, 560f), (960f, 560f), (1590f, 560f) })
        {
            Hole(
                c,
                Craft.Arch(x, 900, w, 790),
                "#40365C",
                16,
                () =>
                {
                    Prints.Bricks("#352C50", 110, 54, .6f)(c, new SKRect(x - w / 2, 90, x + w / 2, 900));
                }
            );
            var o = Minus(Craft.Arch(x, 900, w + 70, 830), Craft.Arch(x, 910, w, 790));
            Cut(c, o, "#8A7DA6", 10, Stripes("#6F638C", 6, 54, 90, .5f));
        }
        // moonlit window behind the hero
        Cut(c, Craft.Arch(330, 420, 190, 250), "#8A7DA6", 5);
        Hole(
            c,
            Craft.Arch(330, 414, 152, 226),
            "#9FC6D8",
            12,
            () =>
            {
                Cut(c, Oval(352, 270, 40), "#FFF0C8", 3);
            }
        );
        foreach (int k in new[] { -1, 0, 1 })
            Cut(c, Box(330 + k * 44 - 5, 190, 10, 224, 3), Colour.Ink, 4);
        Fill(c, D("M256 414 H404 L620 1120 H150Z"), "#CFE6EE", .12f, 20);
        Torch(c, 650, 470, 1f);
        Torch(c, 1276, 380, .9f);
        Cut(c, Box(-20, 890, W + 40, 340, 0), "#5A4C70", 12, Prints.Bricks("#463A5C", 190, 74, .5f));
        // steps with three chests
        foreach (var (x, y, w) in new[] { (1560f, 720f, 520f), (1290f, 850f, 1060f), (1230f, 990f, 1480f) })
        {
            Cut(c, Box(x - w / 2, y, w + 400, 600, 6), "#9487AE", 12, Prints.Bricks("#766A94", 150, 66, .5f));
            Cut(c, Box(x - w / 2 - 16, y - 12, w + 430, 34, 7), "#B9ADCB", 7);
        }
        Backdrop.Glow(c, 1240, 660, 620, .26f, "#FFC27A");
        KeyParts.Chest(c, 1640, 712, 1.04f, "castle");
        KeyParts.Chest(c, 1240, 842, 1.12f, "castle", 0, null, true);
        KeyParts.Chest(c, 690, 982, 1.1f, "castle", 1);
        Ground(c, 330, 1120, 240);
        KnightArmour.Hero.Draw(
            c,
            330,
            1120,
            1.52f,
            new Pose
            {
                Shell = Colour.Cream,
                Costume = "castle0",
                Eyes = "open",
                Mouth = "smile",
                Lx = .7f,
            }
                .Turn("armL", -46)
                .Turn("armR", 40)
                .Turn("head", -3)
        );
        Props.Pointer(c, 1252, 790, 1.12f, -10);
        At(
            c,
            964,
            982,
            .78f,
            () =>
            {
                Ground(c, 0, 0, 110);
                Cut(c, Strip(D("M-44 -12 Q-110 -6 -104 -50"), 7), Colour.Rose, 3);
                Cut(c, D("M-54 0 Q-56 -62 4 -62 Q40 -56 62 -14 Q60 0 40 0Z"), "#B9ADCB", 5);
                Cut(c, Oval(18, -58, 19), "#B9ADCB", 4);
                Cut(c, Oval(18, -58, 11), Colour.Rose, 1.5f);
                Faces.Eye(c, 34, -34, 7, "open");
                Cut(c, Oval(62, -14, 6), Colour.Coral, 1, null, 0);
            }
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .52f, .34f, .9f);
    }

    /// <summary>Colours: berry sunset, sand. Moves: Pieces drop in; crab sidesteps.</summary>
    [Picture("games/pirate-keys")]
    public static void Island(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#B8537C", "#FBC48F", 560);
        Cut(c, Oval(1010, 420, 150), "#FFE3A0", 8, null, 1, .5f);
        At(
            c,
            420,
            520,
            1,
            () =>
            {
                var v = Poly(18, -420, 30, -120, -250, -40, -270, 60, -266, 120, -240, 440, 30);
                Cut(c, v, "#8E4D74", 9, Stripes("#A35F84", 9, 60, 14, .35f));
                Cut(
                    c,
                    And(
                        v,
                        D(
                            "M-300 -400 H300 V-190 H150 Q110 -150 86 -176 Q60 -214 30 -140 Q0 -110 -16 -160 Q-40 -204 -70 -150 Q-100 -130 -130 -190 H-300Z"
                        )
                    ),
                    Colour.Coral,
                    4
                );
                foreach (var (a, b, r) in new[] { (-20f, -330f, 40f), (30f, -380f, 52f), (-30f, -440f, 60f) })
                    Cut(c, Oval(a, b, r * 1.2f, r), "#E9A7B0", 6);
            }
        );
        Backdrop.WaveEdge(c, 500, "#7A4B86", 230, 8, 30, 8, Prints.Ripples("#F0A9B0", 70, .5f));
        Fill(c, Blob(960, 520, 1060, 520, 1110, 600, 1010, 680, 900, 600), "#FFE3A0", .4f, 16);
        Backdrop.WaveEdge(c, 580, "#5F3D78", 260, 9, 130, 8, Prints.Ripples("#E9A7B0", 80, .4f));
        foreach (
            var (x, y, a, b, k, col) in new[]
            {
                (1760f, 620f, 260f, 180f, 3, "#2F6A56"),
                (1560f, 680f, 150f, 96f, 6, Colour.Moss),
                (60f, 680f, 190f, 130f, 5, "#2F6A56"),
            }
        )
            Cut(c, Leafy(x, y, a, b, 11, k), col, 11, Leaves(Tone(col, .25f), 50, .45f));
        Backdrop.Hills(c, "#F6CF86", 12, 10, Flecks("#CB9660", 240, 5, 9), 740, 760, 730, 740, 760, 700, 700);
        ChoirPictures.Palm(c, 1700, 800, .96f, -1);
        KeyParts.Chest(c, 1420, 730, .86f, "pirate");
        // the map with the key
        At(
            c,
            870,
            800,
            1,
            () =>
            {
                Cut(
                    c,
                    D(
                        "M-640 -150 Q-400 -186 0 -160 Q400 -134 646 -168 Q620 0 650 176 Q300 150 0 176 Q-340 200 -650 170 Q-618 0 -640 -150Z"
                    ),
                    "#FBE8C0",
                    14,
                    (k, b) =>
                    {
                        Ink(k, D("M-600 -110 Q-300 -146 0 -120 Q400 -100 610 -130"), Colour.Kraft, 4, .4f);
                        Ink(k, D("M-600 130 Q-300 160 0 136 Q400 110 610 136"), Colour.Kraft, 4, .4f);
                    }
                );
                foreach (int k in new[] { -1, 1 })
                    Cut(
                        c,
                        D(
                            $"M{k * 646} -166 Q{k * 620} 0 {k * 650} 174 Q{k * 606} 180 {k * 590} 168 Q{k * 566} 0 {k * 588} -160 Q{k * 610} -172 {k * 646} -166Z"
                        ),
                        "#EFCF95",
                        7,
                        Stripes(Colour.Kraft, 4, 22, 0, .3f)
                    );
            }
        );
        string[] t = ["sh", "e", "ll"];
        KeyParts.Key(c, 850, 788, 1.12f, t, 1, Colour.Marigold, "#C79A5E", 1);
        Presenters.Crab(c, 1610, 1160, 1.16f, Colour.Coral, "happy", 0);
        KeyParts.KeyPiece(c, 2, 3, "ll", 1610, 878, 1.08f, -8, Colour.Marigold);
        KeyParts.KeyPiece(c, 1, 3, "e", 900, 1030, 1.16f, 7, Colour.Marigold, true, 16);
        Props.Pointer(c, 960, 1066, 1.12f, -14);
        Ground(c, 210, 1140, 200);
        KnightArmour.Hero.Draw(
            c,
            196,
            1150,
            1.2f,
            new Pose
            {
                Shell = Colour.Cream,
                Costume = "pirate",
                Eyes = "open",
                Mouth = "open",
                Lx = .7f,
                Ly = -.1f,
            }
                .Turn("armR", -96)
                .Turn("armL", 10)
                .Turn("head", 4)
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .5f, .3f, .75f);
    }

    /// <summary>Colours: tomato, cream. Moves: Lamps light; planet sinks at take-off.</summary>
    [Picture("games/alien-keys")]
    public static void Cockpit(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Cut(
            c,
            Box(-20, -20, W + 40, H + 40, 0),
            "#D8553F",
            0,
            Both(Stripes("#C74A38", 60, 160, 0, .45f), Dots("#F0856A", 4, 80, .5f)),
            0,
            .6f
        );
        var win = D("M300 560 Q250 110 960 104 Q1670 110 1620 560 Q1500 640 960 646 Q420 640 300 560Z");
        Cut(c, Strip(win, 84), Colour.Cream, 14, null, .6f);
        Cut(c, Strip(win, 44), "#B9B3CB", 4, null, .4f);
        Hole(
            c,
            win,
            "#252850",
            18,
            () =>
            {
                Flecks(Colour.Sand, 130, 7, 8)(c, new SKRect(260, 90, 1660, 660));
                Cut(
                    c,
                    Oval(560, 600, 230),
                    Colour.Teal,
                    8,
                    (k, b) =>
                    {
                        Fill(k, Blob(420, 500, 560, 430, 640, 500, 560, 560, 470, 570), Colour.Leaf, .9f);
                        Fill(k, Blob(640, 560, 760, 520, 760, 640, 660, 640), Colour.Leaf, .9f);
                    }
                );
                RocketParts.Planet(c, 1300, 300, 66, Colour.Lilac, Colour.Marigold, 60);
                foreach (
                    var (x, y, r) in new[]
                    {
                        (760f, 240f, 20f),
                        (1010f, 190f, 15f),
                        (1470f, 440f, 18f),
                        (1080f, 420f, 14f),
                    }
                )
                {
                    Thread(c, x, 60, y - r);
                    Cut(c, Star(x, y, r), "#FFE7AE", 4);
                }
            }
        );
        for (int i = 0; i < 9; i++)
        {
            float t = (198 + i * 18) / 57.3f;
            Brad(c, 960 + 712 * MathF.Cos(t), 470 + 376 * MathF.Sin(t), 10);
        }
        // the crew on both sides
        Ground(c, 250, 812, 190);
        MartianParts.Martian.Draw(
            c,
            236,
            830,
            1.36f,
            new Pose
            {
                Shell = Colour.Leaf,
                Costume = "3",
                Eyes = "open",
                Mouth = "open",
                Lx = .7f,
            }
                .Turn("armR", -80)
                .Turn("armL", 30)
        );
        MartianParts.Martian.Draw(
            c,
            1690,
            830,
            1.36f,
            new Pose
            {
                Shell = Colour.Lilac,
                Costume = "1",
                Eyes = "happy",
                Mouth = "smile",
            }
                .Turn("armL", 60)
                .Turn("armR", -20)
        );
        // desk
        Cut(c, D("M-60 800 Q960 700 1980 800 V1300 H-60Z"), "#8E2F45", 16, Stripes("#7A2539", 6, 120, 0, .5f));
        Cut(
            c,
            D("M-60 792 Q960 692 1980 792 V830 Q960 730 -60 830Z"),
            Colour.Marigold,
            7,
            Stripes(Tone(Colour.Marigold, -.2f), 5, 36, 0, .5f)
        );
        Cut(c, Box(330, 792, 1260, 196, 44), Colour.Cream, 11);
        string[] s = ["star", "circle", "star", "circle", "star", "circle"];
        for (int i = 0; i < 6; i++)
        {
            bool st = s[i] == "star";
            KeyParts.Pattern(
                c,
                i < 3 ? s[i] : "",
                450 + i * 204,
                890,
                1.06f,
                st ? Colour.Marigold : Colour.Teal,
                0,
                5,
                i == 3
            );
        }
        Cut(c, D("M270 1060 H1650 L1720 1260 H200Z"), "#6E2338", 8);
        KeyParts.Pattern(c, "star", 640, 1100, 1.06f, Colour.Marigold, -5);
        KeyParts.Pattern(c, "star", 900, 1112, 1.06f, Colour.Marigold, 4);
        KeyParts.Pattern(c, "circle", 1420, 1106, 1.06f, Colour.Teal, 5);
        KeyParts.Pattern(c, "circle", 1130, 1046, 1.12f, Colour.Teal, -6, 17);
        Props.Pointer(c, 1166, 1090, 1.12f, -12);
        KeyParts.Lamps(c, 960, 700, 1f, 3, 1);
        GameParts.HomeButton(c, col: Colour.Plum);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .5f, .3f, .8f);
    }
}
