namespace Corvanta.Look.Classic.BirdMelody;

/// <summary>Reference picture of the melody game.</summary>
public static class BirdMelodyPictures
{
    /// <summary>Colours: honey, aubergine. Moves: bars sink when hit (hot).</summary>
    [Picture("classic/melody")]
    public static void Marimba(SKCanvas c)
    {
        Backdrop.Sky(c, "#F8D98C", "#FBEBC0", 900, Prints.Rays(1080, 480, "#FFF1C8", 18, .5f));
        Backdrop.Hills(c, "#E8B96A", 8, 7, Leaves("#D49C50", 54, .4f), 640, 600, 620, 560, 590, 640, 600);
        foreach (var (x, y, s, k) in new[] { (1500f, 700f, .84f, "#C98A4C"), (1730f, 740f, 1.1f, "#B9743F") })
        {
            Cut(
                c,
                D(
                    $"M{x - 40 * s} {y} Q{x - 60 * s} {y - 170 * s} {x - 26 * s} {y - 230 * s} H{x + 26 * s} Q{x + 64 * s} {y - 170 * s} {x + 42 * s} {y}Z"
                ),
                k,
                6
            );
            for (int i = -3; i <= 3; i++)
            {
                Cut(
                    c,
                    Strip(
                        D(
                            $"M{x} {y - 220 * s} Q{x + i * 22 * s} {y - 270 * s} {x + i * 44 * s} {y - (330 - MathF.Abs(i) * 20) * s}"
                        ),
                        11 * s
                    ),
                    k,
                    3
                );
                Cut(
                    c,
                    Oval(x + i * 46 * s, y - (336 - MathF.Abs(i) * 20) * s, 34 * s, 22 * s),
                    Mix(k, Colour.Leaf, .5f),
                    4
                );
            }
        }
        Backdrop.Hills(c, "#8E5A62", 12, 8, Dots("#A87078", 6, 64, .5f), 820, 800, 790, 800, 790, 800, 830);
        // staff: five threads from the beak across the sky
        for (int i = 0; i < 5; i++)
        {
            float y = 186 + i * 38;
            Ink(c, D($"M600 {y + 74} C860 {y - 80} 1200 {y + 130} 1980 {y - 50}"), "#8E5A62", 4, .6f);
        }
        foreach (
            var (x, y, k, t) in new[]
            {
                (800f, 270f, 0, 1),
                (1240f, 318f, 1, 4),
                (1400f, 262f, 0, 3),
                (1590f, 216f, 0, 5),
            }
        )
            At(
                c,
                x,
                y,
                1.5f,
                6,
                () =>
                    Cut(
                        c,
                        k == 0
                            ? Join(
                                Oval(0, 0, 17, 13),
                                Strip(D("M14 -2 V-56"), 7),
                                D("M11 -60 Q38 -48 34 -18 Q28 -36 11 -36Z")
                            )
                            : Join(
                                Oval(-22, 4, 16, 12),
                                Oval(28, -4, 16, 12),
                                Strip(D("M-9 0 V-52"), 7),
                                Strip(D("M41 -8 V-60"), 7),
                                Poly(2, -12, -58, 44, -68, 44, -50, -12, -40)
                            ),
                        MelodyParts.Tones[t],
                        5,
                        null,
                        .3f
                    )
            );
        // branch with the singer
        Cut(
            c,
            D("M-40 470 Q200 500 420 440 Q560 410 660 450 L664 470 Q560 446 440 480 Q240 560 -40 560Z"),
            "#6C4560",
            12,
            Wood(Colour.Ink, 14, .3f)
        );
        foreach (
            var (x, y, r, k) in new[]
            {
                (130f, 480f, 150f, 0),
                (60f, 540f, -30f, 1),
                (600f, 432f, 170f, 0),
                (560f, 456f, 20f, 1),
                (230f, 540f, 10f, 0),
            }
        )
            Cut(c, Move(Faces.Feather(86, 26), x, y, 1, r), k == 0 ? Colour.Leaf : Colour.Moss, 6);
        MelodyParts.BirdSide(c, 400, 452, 1.28f, new Pose { Eyes = "happy", Mouth = "open" });
        // the chameleon behind the marimba
        MelodyParts.Zizu.Draw(
            c,
            1010,
            700,
            1.1f,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Lx = -.7f,
                Ly = -.4f,
            }
                .Turn("armL", 44)
                .Turn("armR", -26)
                .Turn("head", -4)
        );
        Ground(c, 1010, 990, 1300, .3f);
        MelodyParts.Marimba(c, 1010, 740, [0, 1, -1, 3, 4, 5, 6], 182, 3);
        // board for the child's melody
        Cut(c, Poly(30, 330, 938, 1540, 930, 1552, 1130, 322, 1136), "#5A3656", 16, Wood(Colour.Ink, 20, .3f));
        int[] put = [2, 5, -1, -1, -1];
        for (int i = 0; i < 5; i++)
        {
            float x = 460 + i * 232;
            GameParts.Slot(c, x, 1034, 162, 162, "#2F1C3A", i == 2, 38);
            if (put[i] >= 0)
                MelodyParts.Tile(c, x, 1032, 1, put[i]);
            if (i < 4)
                Ink(c, Line(x + 90, 1034, x + 142, 1034), Colour.Rose, 5, .5f);
        }
        GameParts.PlayButton(c, 1726, 1020, 120, false);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .3f, .16f, .9f);
    }
}
