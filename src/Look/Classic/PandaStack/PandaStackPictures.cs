namespace Corvanta.Look.Classic.PandaStack;

/// <summary>Reference picture of the panda's tower.</summary>
public static class PandaStackPictures
{
    /// <summary>Colours: celadon, blossom. Moves: blocks tip, leaves eaten.</summary>
    [Picture("classic/panda-stack")]
    public static void BambooGrove(SKCanvas c)
    {
        Backdrop.Sky(c, "#DCEBDD", "#F8E3DA", 900);
        Thread(c, 470, -40, 150);
        Cut(c, Oval(470, 280, 130), "#F5BDB0", 6);
        foreach (
            var (x, w, h, k) in new[]
            {
                (240f, 330f, 470f, "#C3DDD2"),
                (520f, 260f, 340f, "#CFE3D8"),
                (1120f, 380f, 420f, "#C6DED4"),
                (1420f, 300f, 560f, "#B9D6CA"),
                (850f, 250f, 300f, "#D3E5DA"),
            }
        )
            Cut(
                c,
                D(
                    $"M{x - w / 2} 800 C{x - w * .44f} {800 - h * .7f} {x - w * .3f} {800 - h} {x} {800 - h} C{x + w * .34f} {800 - h} {x + w * .4f} {800 - h * .6f} {x + w / 2} 800Z"
                ),
                k,
                6,
                Leaves(Tone(k, -.08f), 60, .5f)
            );
        Backdrop.Hills(c, "#E9F0E2", 7, 9, null, 720, 700, 730, 690, 740, 710, 730);
        foreach (var (x, y, w) in new[] { (60f, -40f, 46f), (150f, -40f, 34f), (1880f, -40f, 50f), (1800f, -40f, 32f) })
            BambooParts.Cane(c, x, y, 1120, w, w > 40 ? "#7FA85A" : "#9DBF7C", 7, x < 900 ? 30 : -20);
        Backdrop.Hills(c, "#A9C98C", 12, 9, Leaves("#8DB36E", 54, .5f), 1020, 1034, 1030, 1028, 1030, 1024, 1010);
        // building place: dotted grid on a raked floor
        float cell = 142;
        float gx = 592;
        float gy = 1052;
        int W = 5;
        Cut(
            c,
            Poly(16, gx - 50, gy, gx + W * cell + 50, gy, gx + W * cell + 24, gy + 52, gx - 24, gy + 52),
            "#C98E6B",
            12,
            Wood(Colour.Bark, 12, .4f)
        );
        for (int i = 0; i <= W; i++)
        for (int j = 1; j <= 6; j++)
            Cut(c, Oval(gx + i * cell, gy - j * cell, 6), Colour.Cream, 1.5f, null, 0);
        // leaves up there: the aim
        Cut(c, D("M-40 -40 H1960 V40 Q1300 96 1120 70 Q700 50 -40 110Z"), "#5F8E56", 12, Leaves("#7FAA6A", 48, .5f));
        Cut(c, Strip(D("M1010 50 Q1030 110 1010 160"), 15), "#7FA85A", 5);
        BambooParts.Clump(c, 1010, 190, 360);
        // tower
        BambooParts.Piece(c, 2, gx + cell, gy, cell, 2);
        BambooParts.Piece(c, 8, gx, gy, cell, 5);
        BambooParts.Piece(c, 7, gx + 4 * cell, gy, cell, 5);
        BambooParts.Piece(c, 6, gx + 2 * cell, gy - cell, cell, 1);
        BambooParts.Piece(c, 0, gx + cell, gy - cell, cell, 6);
        BambooParts.Piece(c, 16, gx + cell, gy - 3 * cell, cell, 0);
        BambooParts.Piece(c, 0, gx + 2 * cell + 6, gy - 4 * cell - 30, cell, 3, 9, 18);
        Props.Pointer(c, gx + 2.66f * cell, gy - 4.16f * cell, .74f, -8, 1100);
        // panda waits and looks up
        Ground(c, 360, 1096, 280);
        BambooParts.Panda.Draw(
            c,
            360,
            1090,
            1.42f,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Lx = .8f,
                Ly = -.8f,
            }
                .Turn("armL", 14)
                .Turn("armR", -92)
                .Turn("head", 4)
        );
        BambooParts.Rack(c, 1560, 690, 300, 720, [(0, 3, 3), (1, 4, 2), (13, 0, 1), (16, 7, 2)]);
        foreach (
            var (x, y, r) in new[]
            {
                (560f, 1130f, 20f),
                (620f, 1154f, 15f),
                (1330f, 1140f, 19f),
                (200f, 1150f, 17f),
                (1160f, 1160f, 14f),
            }
        )
            BambooParts.Blossom(c, x, y, r);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .34f, .16f, .9f);
    }
}
