using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Show;

/// <summary>The four main characters on four little stages.</summary>
static class CharacterPictures
{
    static void Panel(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string wall,
        string floor,
        Print pr,
        string name,
        int tilt
    )
    {
        c.Save();
        c.ClipRect(new SKRect(x, y, x + w, y + h));
        c.Cut(Box(x - 20, y - 20, w + 40, h + 40, 0), wall, 0, pr, 0);
        c.Torn(
            Blob(
                $"{x - 60} {y + h - 108}, {x + w * .3f} {y + h - 124}, {x + w * .7f} {y + h - 104}, "
                    + $"{x + w + 60} {y + h - 120}, {x + w + 60} {y + h + 60}, {x - 60} {y + h + 60}"
            ),
            floor,
            10
        );
        c.Restore();
    }

    /// <summary>Pellix, Robin, the bots and Rurizu, three poses each.</summary>
    [Picture("cast/characters")]
    public static void Characters(SKCanvas c)
    {
        Panel(c, 0, 0, 960, 600, "#8FC3B5", Colour.Moss, Leaves(Colour.Teal, 80, .16f), "Pellix", -2);
        Panel(c, 960, 0, 960, 600, Colour.Sand, Colour.Kraft, Stripes(Colour.Kraft, 26, 64, 0, .22f), "Robin", 2);
        Panel(c, 0, 600, 960, 600, "#F2B99A", "#B5604A", Dots(Colour.Coral, 6, 56, .2f), "bots", 2);
        Panel(c, 960, 600, 960, 600, "#6D6FA8", "#3E3A72", Flecks(Colour.Sand, 60, 5), "Rurizu", -2);
        var P = Pellix.Front;
        float y = 556;
        c.Ground(186, y - 14, 200);
        P.Draw(c, 186, y - 14, 1.02f, new Pose { }.Turn("head", -3));
        c.Ground(790, y - 16, 200);
        P.Draw(
            c,
            778,
            y - 16,
            1.0f,
            new Pose
            {
                Eyes = "wide",
                Mouth = "o",
                Lx = -.8f,
            }
                .Turn("armL", 56)
                .Turn("armR", -34)
                .Turn("head", -6)
                .Turn("hat", -10, 1, 1, 0, -9)
        );
        c.Ground(488, y + 8, 160, .25f);
        P.Draw(
            c,
            482,
            y - 20,
            1.12f,
            new Pose { Eyes = "happy", Mouth = "open" }
                .Turn("armL", 112)
                .Turn("armR", -116)
                .Turn("head", 5)
                .Turn("legL", 24)
                .Turn("legR", -20)
                .Turn("hat", 4, 1, 1, 0, -16)
        );
        var R = Robin.Front;
        c.Ground(1128, y - 14, 210);
        R.Draw(c, 1128, y - 14, .93f, new Pose { Lx = .4f }.Turn("head", -7));
        c.Ground(1752, y - 14, 210);
        R.Draw(
            c,
            1752,
            y - 14,
            .93f,
            new Pose { Mouth = "talk", Lx = -.5f }
                .Turn("armL", 74)
                .Turn("foreL", 66)
                .Turn("head", 5)
        );
        c.Ground(1396, y + 6, 210);
        R.Draw(
            c,
            1396,
            y + 6,
            .98f,
            new Pose { Eyes = "happy", Mouth = "open" }
                .Turn("armL", 96)
                .Turn("foreL", 66)
                .Turn("armR", -24)
                .Turn("foreR", 88)
                .Turn("head", 4)
        );
        Hologram(
            c,
            1592,
            330,
            150,
            200,
            k =>
            {
                k.Cut(Oval(0, 0, 34), Colour.Marigold, 3);
                k.Cut(Strip(D("M-56 14 Q0 30 56 -14"), 9), Colour.Coral, 3);
            }
        );
        Props.Bunting(c, 300, 612, 975, 640, 30, 11, 1.12f);
        Props.Cloud(c, 1700, 742, .6f, 600, Colour.Lilac);
        c.Thread(1300, 600, 690);
        c.Cut(Minus(Oval(1300, 734, 50), Oval(1324, 720, 42)), Colour.Marigold, 7);
        foreach (var (sx, sy, r) in new[] { (1430f, 690f, 15f), (1566f, 716f, 19f), (1836f, 700f, 18f) })
        {
            c.Thread(sx, 600, sy - r);
            c.Cut(Star(sx, sy, r), Colour.Cream, 5);
        }
        var B = Bots.Front;
        y = 1150;
        c.Ground(196, y - 14, 200);
        B.Draw(c, 196, y - 14, 1.5f, new Pose { });
        c.Ground(772, y - 16, 190);
        B.Draw(
            c,
            764,
            y - 16,
            1.36f,
            new Pose
            {
                Eyes = "wide",
                Mouth = "o",
                Shell = Colour.Leaf,
                Costume = "leafhat",
                Lx = -.5f,
            }
                .Turn("armL", 40)
                .Turn("armR", -56)
                .Turn("body", 5)
        );
        c.Ground(486, y + 10, 170, .25f);
        B.Draw(
            c,
            486,
            y - 36,
            1.75f,
            new Pose
            {
                Eyes = "happy",
                Mouth = "open",
                Shell = Colour.Teal,
                Costume = "sailor",
            }
                .Turn("armL", 104)
                .Turn("armR", -116)
                .Turn("footL", 12)
                .Turn("footR", -16)
                .Turn("body", -4)
        );
        var U = Rurizu.Front;
        c.Ground(1136, y - 14, 210);
        U.Draw(
            c,
            1136,
            y - 14,
            1.6f,
            new Pose
            {
                Mouth = "shy",
                Lx = -.8f,
                Ly = .3f,
            }
                .Turn("armL", -66)
                .Turn("armR", 66)
                .Turn("body", -3)
        );
        c.Ground(1764, y - 14, 210);
        U.Draw(
            c,
            1764,
            y - 14,
            1.55f,
            new Pose
            {
                Eyes = "open",
                Mouth = "o",
                Lx = -.4f,
            }
                .Turn("armL", -138, 1, 1.08f)
                .Turn("armR", 96)
                .Turn("body", 4)
        );
        c.Ground(1450, y + 8, 210);
        U.Draw(
            c,
            1450,
            y + 8,
            1.68f,
            new Pose { Eyes = "happy", Mouth = "open" }
                .Turn("armL", 84)
                .Turn("armR", -74)
                .Turn("body", 5)
        );
        // the box that holds the four little stages
        var box = Minus(
            Box(-30, -30, 1980, 1260, 0),
            Join(
                Box(20, 20, 928, 568, 34),
                Box(972, 20, 928, 568, 34),
                Box(20, 612, 928, 568, 34),
                Box(972, 612, 928, 568, 34)
            )
        );
        c.Cut(box, Colour.Ink, 12, Stripes(Colour.Plum, 3, 30, 45, .4f));
        void Name(string s, float x, float yy, float r)
        {
            c.Thread(x - 46, yy - 60, yy - 20);
            c.Thread(x + 46, yy - 60, yy - 20);
            c.Label(s, x, yy, 40, 1, r);
        }
        Name("Pellix", 140, 84, -3);
        Name("Robin", 1650, 80, 2);
        Name("bots", 130, 676, 2);
        Name("Rurizu", 1092, 676, -2);
        c.LampLight(1920, 1200, .3f, .1f, .7f);
    }

    /// <summary>Light of a projector caught on tracing paper.</summary>
    static void Hologram(SKCanvas c, float x, float y, float w, float h, Action<SKCanvas> sign)
    {
        var f = D(
            $"M{x} {y} L{x - w / 2} {y - h * .55f} Q{x - w / 2} {y - h} {x} {y - h} Q{x + w / 2} {y - h} {x + w / 2} {y - h * .55f}Z"
        );
        c.Fill(f, "#BFF3E4", .5f, 12);
        c.Save();
        c.ClipPath(f, SKClipOperation.Intersect, true);
        c.Fill(f, "#E8FFF4", .62f);
        for (int i = 0; i < 12; i++)
            c.Ink(Line(x - w, y - i * h / 11, x + w, y - i * h / 11 - 4), Colour.Teal, 1.6f, .22f);
        c.Fibre(8);
        c.Restore();
        c.Ink(f, Colour.Cream, 3, .9f);
        c.Save();
        c.Translate(x, y - h * .6f);
        sign(c);
        c.Restore();
    }
}
