using Corvanta.Look.Classic.ArtStudio;

namespace Corvanta.Look.Books;

/// <summary>Reference pictures of the library and the reader.</summary>
public static class LibraryPictures
{
    /// <summary>
    /// Attic under the roof: two shelves, four books each, wooden worlds between them. Colours: pale blue, oak.
    /// Moves: shelves slide.
    /// </summary>
    [Picture("books/library")]
    public static void Library(SKCanvas c)
    {
        Cut(
            c,
            Box(-20, -20, 1960, 1240, 0),
            "#A9C0D6",
            0,
            Both(Stripes("#BBD0E2", 44, 110, 0, .55f), Dots("#DCE8F0", 5, 55, .5f)),
            0,
            .4f
        );
        Hole(
            c,
            Oval(960, 96, 108),
            "#FBE3B4",
            12,
            () =>
            {
                Torn(c, Blob(800, 130, 900, 96, 1000, 130, 1120, 100, 1120, 260, 800, 260), "#E9A894", 5, 4);
                Props.Sun(c, 1000, 66, 30, -60);
            }
        );
        Cut(c, Minus(Oval(960, 96, 130), Oval(960, 96, 106)), Colour.Cream, 7);
        Cut(c, Box(953, -20, 14, 224, 3), Colour.Cream, 4);
        foreach (int k in new[] { -1, 1 })
            At(
                c,
                960,
                0,
                1,
                0,
                k > 0,
                () =>
                {
                    Cut(c, D("M-1000 -60 H-590 L-1000 450Z"), "#7A4A4E", 14, Wood(Colour.Ink, 26, .25f));
                    Cut(c, Strip(D("M-566 -60 L-1010 500"), 44, false), Colour.Kraft, 10, Wood(Colour.Bark, 12, .4f));
                }
            );
        BookParts.Shelf(c, 140, 1780, 528);
        BookParts.Shelf(c, 70, 1850, 1040);
        float[] xs = [420, 780, 1140, 1500];
        for (int i = 0; i < 4; i++)
        {
            Ground(c, xs[i], 526, 250);
            BookParts.Cover(
                c,
                xs[i],
                362,
                1.03f,
                i,
                i == 0 ? 2
                    : i == 3 ? 1
                    : 0,
                i == 2 ? 2
                    : i == 1 ? -1
                    : 0
            );
        }
        for (int i = 0; i < 2; i++)
        {
            Ground(c, xs[i], 1038, 260);
            BookParts.Cover(c, xs[i], 872, 1.03f, 4 + i, i, i == 0 ? -2 : 1);
        }
        foreach (
            var (x, y, k, q) in new[]
            {
                (222f, 528f, Colour.Coral, 2),
                (1696f, 528f, Colour.Coral, 2),
                (222f, 1040f, Colour.Plum, 10),
                (974f, 1040f, Colour.Plum, 10),
            }
        )
        {
            Ground(c, x, y, 90);
            BookParts.Divider(c, x, y, .92f, k, () => ArtWorks.Icon(c, q, .8f));
        }
        // a reader on the lower shelf
        Ground(c, 1220, 1040, 260);
        foreach (var (i, col, o) in new[] { (0, Colour.Moss, 0f), (1, Colour.Coral, 10f), (2, Colour.Marigold, -6f) })
            Cut(c, Box(1104 + o, 1006 - i * 34, 232, 34, 5), col, 5, Stripes(Colour.Cream, 6, 110, 0, .8f));
        Reved.Puppet.Draw(
            c,
            1500,
            1042,
            .98f,
            new Pose
            {
                Eyes = "happy",
                Mouth = "open",
                Lx = -.5f,
            }
                .Turn("armL", 84)
                .Turn("foreL", 54)
                .Turn("armR", -14)
        );
        Pip.Draw(c, 1218, 938, .84f, new Pose { Lx = .8f, Mouth = "open" }.Turn("wingR", -60));
        Cut(c, Box(-20, 1130, 1960, 100, 0), "#8A5A52", 8, Wood(Colour.Ink, 18, .2f));
        GameParts.ArrowButton(c, 96, 720, 76, Colour.Teal, true);
        GameParts.ArrowButton(c, 1824, 720, 76, Colour.Coral);
        GameParts.HomeButton(c, 100, 150, 74, Colour.Coral, -40);
        LampLight(c, 1920, 1200, .46f, .1f, .9f);
    }

    /// <summary>Six covers on a reading rug. Colours: violet rug. Moves: book hops when tapped.</summary>
    [Picture("books/covers")]
    public static void Covers(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#D9B7A8", 0, Wood("#B98A78", 46, .5f), 0, .5f);
        Cut(c, Box(70, 60, 1780, 1080, 40), Colour.Cream, 10);
        Cut(
            c,
            Box(94, 84, 1732, 1032, 30),
            "#8C6A92",
            3,
            Both(Check("#A585AA", 120, .35f), Dots("#C7AFCB", 5, 60, .4f))
        );
        for (int i = 0; i < 36; i++)
            foreach (float x in new[] { 70f, 1850f })
                Cut(c, Box(x - 16, 76 + i * 30, 32, 9, 4), Colour.Cream, 2);
        float[] rot = [-3, 2, -1.5f, 2, -2, 3];
        for (int i = 0; i < 6; i++)
            BookParts.Cover(c, 400 + i % 3 * 560, 346 + i / 3 * 510, 1.42f, i, 0, rot[i], 13);
        LampLight(c, 1920, 1200, .3f, .14f, .9f);
    }

    /// <summary>
    /// Breakfast cloth: the book lies open, a leaf turns. Colours: apricot check. Moves: Peel; spoken word
    /// lights up.
    /// </summary>
    [Picture("books/reader")]
    public static void Reader(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#F4DDB4", 0, Check("#E58F62", 190, .42f), 0, .5f);
        Cut(c, Oval(1812, 88, 170), Colour.Cream, 10);
        Cut(c, Oval(1812, 88, 124), Tone(Colour.Egg, .3f), 3);
        BeetleBakeryTale.Bun(c, 1806, 84, 84, 10, 2);
        Cut(c, Oval(74, 1130, 150), Colour.Teal, 12);
        Cut(c, Oval(74, 1130, 118), Tone(Colour.Rose, .5f), 4, null);
        Cut(c, Oval(74, 1130, 104), "#9A5F4A", 2);
        foreach (var (x, y) in new[] { (1560f, 60f), (1610f, 96f), (1590f, 34f), (1880f, 300f) })
            Cut(c, Blob(x - 8, y, x, y - 7, x + 9, y, x, y + 7), Colour.Kraft, 2);
        using var a = BookParts.Spread(BeetleBakeryTale.Pages[4]);
        using var b = BookParts.Spread(BeetleBakeryTale.Pages[5]);
        BookParts.Peel(c, a, b, 240, 128, 1440, 1210, 800, "#7B4B83");
        Props.Pointer(c, 1200, 786, .84f, -12, 420);
        Cut(
            c,
            D("M930 1030 L990 1030 L984 1180 L960 1150 L936 1180Z"),
            Colour.Coral,
            6,
            Stripes(Tone(Colour.Coral, -.2f), 4, 14, 0, .5f)
        );
        GameParts.HomeButton(c, 104, 104, 74, Colour.Coral, -60);
        GameParts.ArrowButton(c, 112, 600, 78, Colour.Teal, true);
        GameParts.ArrowButton(c, 1808, 600, 78, Colour.Coral);
        GameParts.HangingButton(c, 760, 1110, 72, Colour.Plum, Signs.Speaker);
        GameParts.HangingButton(c, 1160, 1110, 72, Colour.Moss, Signs.Again);
        LampLight(c, 1920, 1200, .3f, .1f, .9f);
    }

    /// <summary>The leaf that turns by itself (arrow tapped): six moments.</summary>
    [Picture("books/page-turn")]
    public static void PageTurn(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#EBC596", 0, Dots("#F5D9AE", 6, 60, .7f), 0, .5f);
        using var a = BookParts.Spread(BeetleBakeryTale.Pages[6]);
        using var b = BookParts.Spread(BeetleBakeryTale.Pages[7]);
        for (int i = 0; i < 6; i++)
            BookParts.Turn(
                c,
                a,
                b,
                66 + i % 3 * 620,
                190 + i / 3 * 500,
                548,
                new[] { .1f, .25f, .38f, .5f, .64f, .82f }[i],
                Colour.Teal
            );
        LampLight(c, 1920, 1200, .3f, .14f, .8f);
    }
}
