namespace Corvanta.Look.Games.JellyBath;

/// <summary>Reference picture of the jelly bath.</summary>
public static class JellyBathPictures
{
    /// <summary>
    /// Colours: aqua, raspberry. Moves: sq squashes; springs stretch; hits wobble the boss; sponge wipes.
    /// </summary>
    [Picture("games/jellies")]
    public static void Bath(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Cut(
            c,
            Box(-20, -20, W + 40, H + 40, 0),
            "#8CCFCB",
            0,
            (k, b) =>
            {
                for (int j = 0; j < 10; j++)
                for (int i = 0; i < 17; i++)
                {
                    int q = (i * 7 + j * 5) % 9;
                    Fill(
                        k,
                        Box(-8 + i * 120, -14 + j * 120, 110, 110, 10),
                        q == 0 ? "#BFE6DE"
                            : q == 4 ? "#74BDBB"
                            : "#A3DAD4",
                        .9f
                    );
                }
            },
            0,
            .6f
        );
        Cut(c, Box(-20, 990, W + 40, 260, 0), "#F3D3C2", 12, Check(Colour.Rose, 130, .3f));
        Cut(c, Box(-20, 968, W + 40, 34, 5), Colour.Cream, 7);
        // splats, one half wiped
        JellyParts.Splat(c, 500, 330, 150, "#C94F6E", 4);
        JellyParts.Splat(c, 1230, 250, 84, Colour.Leaf, 8);
        JellyParts.Splat(c, 1500, 400, 150, Colour.Marigold, 3);
        var wipe = D("M1370 330 Q1480 230 1590 330 Q1650 390 1660 470");
        c.Save();
        c.ClipPath(Strip(wipe, 120), SKClipOperation.Intersect, true);
        Cut(
            c,
            Box(1300, 200, 500, 460, 0),
            "#B2E2DA",
            0,
            (k, b) =>
            {
                for (int j = 0; j < 10; j++)
                for (int i = 0; i < 17; i++)
                    Fill(k, Box(-8 + i * 120, -14 + j * 120, 110, 110, 10), "#D2F0E8", .9f);
            },
            0
        );
        c.Restore();
        foreach (
            var (x, y, r) in new[]
            {
                (1352f, 392f, 17f),
                (1392f, 408f, 11f),
                (1470f, 212f, 14f),
                (1600f, 262f, 18f),
                (1560f, 372f, 13f),
            }
        )
            Cut(c, Oval(x, y, r), Colour.Cream, 3, null, .3f);
        foreach (var (x, y, r) in new[] { (1410f, 300f, 26f), (1516f, 286f, 19f) })
            Cut(c, Star(x, y, r, 4, .34f, -90, 2), "#FFFBF0", 3, null, .3f);
        JellyParts.Sponge(c, 1690, 480, 1.1f, 24);
        Props.Pointer(c, 1720, 530, 1.1f, -8, 900);
        // tap
        Cut(
            c,
            Strip(D("M930 -20 V120 Q930 170 980 170 Q1030 170 1030 224"), 34),
            "#C9C0D6",
            8,
            Stripes(Colour.Cream, 8, 26, 0, .4f)
        );
        foreach (var (x, col) in new[] { (846f, Colour.Coral), (1110f, Colour.Teal) })
        {
            Cut(c, Scallop(x, 90, 50, 5, .16f), "#C9C0D6", 7);
            Cut(c, Oval(x, 90, 22), col, 3);
        }
        // jellies on springs behind the rim
        float rim = 860;
        foreach (
            var (x, y, tx, col, sq, r, e) in new[]
            {
                (400f, rim, 330f, Colour.Leaf, -.06f, -7f, "happy"),
                (1370f, rim, 1400f, "#E9845C", .04f, 6f, "open"),
            }
        )
        {
            float top = x < 600 ? 650 : 700;
            JellyParts.Spring(c, x, y, tx, top + 20, 90, Colour.Cream);
            JellyParts.Jelly(c, "home", tx, top, 1.12f, col, "b", new Pose { Eyes = e, Mouth = "open" }, sq, r);
        }
        JellyParts.Boss(
            c,
            880,
            880,
            .98f,
            "home",
            "#C94F6E",
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Lx = .3f,
            },
            .03f,
            3
        );
        // the tub
        foreach (float x in new[] { 330f, 1490f })
        {
            Ground(c, x, 1150, 150);
            Cut(
                c,
                D($"M{x - 44} 1060 Q{x - 30} 1120 {x - 66} 1150 H{x + 66} Q{x + 30} 1120 {x + 44} 1060Z"),
                Colour.Marigold,
                7
            );
        }
        Cut(
            c,
            D("M190 880 Q220 1110 420 1116 H1400 Q1600 1110 1630 880Z"),
            Colour.Cream,
            15,
            Stripes(Tone(Colour.Cream, -.07f), 7, 110, 0, .6f)
        );
        Cut(c, Box(140, 836, 1540, 60, 30), Tone(Colour.Cream, -.03f), 10);
        Cut(c, D("M240 1010 Q900 1050 1580 1010 L1560 1046 Q900 1086 262 1046Z"), Colour.Coral, 3);
        JellyParts.Foam(c, 300, 838, 1.1f, 3);
        JellyParts.Foam(c, 1560, 838, 1.1f, 6);
        JellyParts.Foam(c, 620, 850, .8f, 9);
        JellyParts.Foam(c, 1180, 850, .8f, 12);
        JellyParts.Jelly(
            c,
            "home",
            560,
            838,
            1.0f,
            Colour.Lilac,
            "b",
            new Pose
            {
                Eyes = "wide",
                Mouth = "o",
                Lx = .6f,
            },
            .1f,
            -3
        );
        JellyParts.Jelly(
            c,
            "home",
            1200,
            838,
            .92f,
            Colour.Marigold,
            "b",
            new Pose { Eyes = "happy", Mouth = "open" },
            -.04f,
            5
        );
        Ground(c, 1750, 1130, 170);
        JellyParts.Duck(c, 1750, 1130, 1.2f, true);
        Ground(c, 120, 1156, 160);
        Bots.Front.Draw(
            c,
            122,
            1156,
            .94f,
            new Pose
            {
                Shell = Colour.Teal,
                Eyes = "open",
                Mouth = "open",
                Lx = .8f,
                Ly = -.4f,
                Costume = "party",
            }
                .Turn("armR", -110)
                .Turn("armL", 20)
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c, col: Colour.Plum);
        LampLight(c, W, H, .4f, .24f, .7f);
    }
}
