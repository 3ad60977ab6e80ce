namespace Corvanta.Look.Classic.TrashSorting;

/// <summary>Reference pictures of the sorting games.</summary>
public static class TrashSortingPictures
{
    /// <summary>Colours: lilac fog. Moves: lids open, vacuum spin.</summary>
    [Picture("classic/trash-sorting")]
    public static void Sorting(SKCanvas c)
    {
        Backdrop.Sky(c, "#D9CFE2", "#FBE3CC", 700);
        Props.Cloud(c, 620, 170, .7f, -40, "#F4ECEA");
        BinParts.Heap(c, 1000, 640, 600, 200, "#DBCCDA", 8, 6);
        BinParts.Heap(c, 300, 640, 800, 330, "#CFC0D6", 3, 6);
        BinParts.Heap(c, 1640, 650, 820, 380, "#C9B9D2", 5, 7);
        BinParts.Sock(c, 1690, 640, .92f, new Pose { Eyes = "happy", Mouth = "open" }, 1, Colour.Leaf, 6);
        Backdrop.Hills(c, "#A7A0C0", 11, 8, Dots("#B9B2CE", 6, 60, .5f), 600, 590, 606, 590, 600, 594, 600);
        Backdrop.Hills(c, "#7F7AA6", 12, 8, Dots("#908BB6", 6, 70, .5f), 940, 930, 946, 930, 940, 934, 940);
        // the vacuum has just shot them out
        BinParts.Vacuum(
            c,
            1010,
            250,
            .96f,
            new Pose
            {
                Eyes = "happy",
                Mouth = "open",
                Ly = .4f,
            },
            .3f,
            "#D9573F",
            -40,
            8
        );
        foreach (
            var (n, x, y, r) in new[]
            {
                ("newspaper", 520f, 730f, -6f),
                ("water bottle", 730f, 716f, 8f),
                ("apple core", 1100f, 728f, -6f),
                ("drink can", 1310f, 712f, 6f),
                ("letter", 1520f, 730f, 8f),
            }
        )
        {
            Ground(c, x, y + 2, 130, .3f);
            Rubbish.Draw(c, n, x, y, 1.24f, r);
        }
        Rubbish.Draw(c, "banana peel", 930, 566, 1.1f, 34);
        Rubbish.Draw(c, "food tin", 1120, 536, 1f, -24);
        var kinds = new (string k, string col, string pic, int kind, Pose p, float open)[]
        {
            (
                Rubbish.PaperKind,
                "#3E86B8",
                "newspaper",
                0,
                new Pose
                {
                    Eyes = "open",
                    Mouth = "smile",
                    Lx = .4f,
                },
                0
            ),
            (
                Rubbish.Plastic,
                "#F0B040",
                "water bottle",
                1,
                new Pose
                {
                    Eyes = "open",
                    Mouth = "open",
                    Ly = -.6f,
                }
                    .Turn("armL", 110)
                    .Turn("armR", -110),
                1
            ),
            (Rubbish.Food, "#7FB04A", "apple core", 4, new Pose { Eyes = "happy", Mouth = "smile" }, 0),
            (
                Rubbish.Metal,
                "#D9573F",
                "drink can",
                3,
                new Pose
                {
                    Eyes = "open",
                    Mouth = "o",
                    Lx = -.5f,
                },
                0
            ),
        };
        for (int i = 0; i < 4; i++)
        {
            var b = kinds[i];
            float x = 668 + i * 318;
            BinParts.Bin(
                c,
                x,
                1160,
                1.04f,
                b.kind,
                b.col,
                b.p,
                b.open,
                () => Rubbish.Draw(c, b.pic, 0, 40, .76f),
                b.open > 0 ? () => Rubbish.Draw(c, "shampoo", 10, -270, .9f, 14) : null
            );
        }
        Ground(c, 200, 1136, 250);
        BinParts.Toucan.Draw(
            c,
            200,
            1136,
            1.24f,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Lx = .4f,
            }
                .Turn("jaw", -15)
                .Turn("wingL", 20)
                .Turn("wingR", -104),
            true
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .34f, .16f, .9f);
    }

    /// <summary>Colours: orange, green. Moves: cans fly in, timer runs.</summary>
    [Picture("classic/trash-counting")]
    public static void Counting(SKCanvas c)
    {
        Backdrop.Sky(c, "#F58F5E", "#FBD48C", 760, Prints.Rays(960, 780, "#FBC178", 20, .45f));
        BinParts.Heap(c, 260, 760, 700, 260, "#D9784F", 3, 7);
        BinParts.Heap(c, 1660, 760, 760, 320, "#CF6E4C", 9, 7);
        Backdrop.Hills(c, "#5B8A72", 12, 8, Dots("#6F9C82", 6, 60, .5f), 780, 770, 780, 770, 780, 772, 780);
        Backdrop.Hills(c, "#3F6F62", 12, 8, Leaves("#51826F", 60, .5f), 1060, 1050, 1062, 1050, 1060, 1056, 1060);
        BinParts.Numbers(c, 960, 196, ["3", "4", "5", "6"], 1, "#2F4858");
        BinParts.Timer(c, 1640, 470, 100, .62f);
        BinParts.Bin(
            c,
            940,
            1150,
            1.56f,
            1,
            "#F0B040",
            new Pose { Eyes = "happy", Mouth = "open" }
                .Turn("armL", 104)
                .Turn("armR", -104),
            1,
            () => Word(c, "4", 0, 38, 104, Colour.Coral, lift: 3),
            () =>
            {
                foreach (var (x, y, r) in new[] { (-56f, -282f, -16f), (0f, -290f, 6f), (54f, -280f, 18f) })
                    Rubbish.Draw(c, "drink can", x, y, .8f, r);
            }
        );
        Rubbish.Draw(c, "drink can", 1130, 560, 1.34f, 40);
        Props.Pointer(c, 1180, 520, .8f, -20, 900);
        foreach (var (x, y, r) in new[] { (220f, 1130f, -8f), (400f, 1156f, 6f), (560f, 1120f, -4f) })
        {
            Ground(c, x, y, 140);
            Rubbish.Draw(c, "drink can", x, y, 1.34f, r);
        }
        Ground(c, 1660, 1060, 250);
        BinParts.Toucan.Draw(
            c,
            1690,
            1070,
            1.2f,
            new Pose { Eyes = "happy", Mouth = "open" }
                .Turn("jaw", 15)
                .Turn("wingL", 100)
                .Turn("wingR", -30)
        );
        BinParts.Vacuum(
            c,
            270,
            520,
            .9f,
            new Pose
            {
                Eyes = "open",
                Mouth = "smile",
                Lx = .6f,
                Ly = .5f,
            },
            .8f,
            "#8A5AA0"
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .4f, .2f, .9f);
    }

    /// <summary>All 45 pieces of rubbish in their classes.</summary>
    [Picture("classic/trash-items")]
    public static void AllItems(SKCanvas c)
    {
        string[] kinds = [Rubbish.PaperKind, Rubbish.Plastic, Rubbish.Glass, Rubbish.Metal, Rubbish.Food];
        string[] cols = ["#3E86B8", "#F0B040", "#6FB39A", "#D9573F", "#7FB04A"];
        string[] pic = ["letter", "canister", "jam jar", "food tin", "apple core"];
        Backdrop.Wall(c, "#EFE3D2");
        for (int r = 0; r < 5; r++)
        {
            float y = r * 240;
            Cut(
                c,
                Box(-30, y + (r == 0 ? -20 : 4), 1980, 262, 0),
                Tone(cols[r], .56f),
                7,
                Stripes(Tone(cols[r], .46f), 30, 90, 0, .5f)
            );
            Cut(c, Box(200, y + 196, 1760, 18, 5), Tone(cols[r], -.1f), 6, Wood(Tone(cols[r], -.4f), 7, .3f));
            int q = r;
            BinParts.Bin(
                c,
                118,
                y + 226,
                .58f,
                r == 4 ? 4 : r,
                cols[r],
                new Pose { Eyes = r % 2 == 0 ? "open" : "happy", Mouth = "open" },
                0,
                () => Rubbish.Draw(c, pic[q], 0, 44, .8f)
            );
            int i = 0;
            foreach (var n in Rubbish.Of(kinds[r]))
            {
                float x = 316 + i++ * 187;
                Fill(c, Oval(x + 6, y + 197, 56, 6), "#23163A", .35f, 3);
                Rubbish.Draw(c, n, x, y + 197, 1.22f);
            }
        }
        LampLight(c, 1920, 1200, .3f, .1f, .7f);
    }
}
