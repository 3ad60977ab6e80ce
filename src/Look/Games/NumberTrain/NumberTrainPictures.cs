namespace Corvanta.Look.Games.NumberTrain;

/// <summary>Reference picture of the number train.</summary>
public static class NumberTrainPictures
{
    /// <summary>
    /// Colours: honey yellow, mauve bridge. Moves: Train slides, wheels turn; shutters open; buttons pop one by
    /// one.
    /// </summary>
    [Picture("games/number-train")]
    public static void Bridge(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        float y = 830;
        Backdrop.Sky(c, "#F7D07A", "#FBEBC4", 620, null);
        Cut(c, Oval(776, 450, 410), "#FDF0CC", 6, null, 1, .5f);
        Cut(c, Oval(776, 450, 316), "#FFF6DF", 3, null, 1, .3f);
        Backdrop.Hills(c, "#E4BFA8", 8, 8, null, 560, 430, 500, 390, 520, 430, 560, 470);
        Backdrop.Hills(c, "#D99A5B", 9, 8, Leaves("#BF7A40", 60, .35f), 640, 600, 540, 620, 570, 640, 560, 600);
        foreach (
            var (x, b, s, k, col) in new[]
            {
                (60f, 700f, .95f, 0, "#D9713F"),
                (270f, 690f, .8f, 2, "#B9642F"),
                (640f, 700f, .8f, 0, "#E9A23B"),
                (1046f, 690f, .86f, 2, "#D9713F"),
                (1150f, 700f, .7f, 0, "#C98A35"),
                (1500f, 690f, .9f, 0, "#B9642F"),
                (1840f, 690f, 1f, 2, "#E9A23B"),
            }
        )
            Props.Tree(c, x, b, s, col, k, "#7A4A3C");
        Backdrop.Hills(c, "#C98446", 9, 7, Leaves("#A5602F", 56, .4f), 700, 670, 690, 660, 700, 680, 660, 690);
        // the valley below
        Backdrop.Hills(c, "#8C9A55", 10, 7, Leaves("#6E7F47", 50, .4f), 980, 940, 960, 930, 960, 940, 970, 950);
        Backdrop.WaveEdge(c, 1090, "#6FB1AC", 170, 10, 40, 8, Prints.Ripples(Colour.Cream, 60, .5f));
        foreach (
            var (x, b, s, k, col) in new[]
            {
                (250f, 1076f, .55f, 1, Colour.Moss),
                (330f, 1082f, .42f, 1, Colour.Moss),
                (1010f, 1078f, .5f, 0, "#D9713F"),
                (1700f, 1078f, .56f, 1, Colour.Moss),
            }
        )
            Props.Tree(c, x, b, s, col, k);
        At(
            c,
            640,
            1120,
            1,
            () =>
            {
                Cut(c, Strip(D("M4 0 V-150"), 8), Colour.Kraft, 3);
                Cut(c, D("M14 -150 Q86 -90 92 -30 H14Z"), Colour.Cream, 5, Stripes(Colour.Coral, 8, 26, 90, .6f));
                Cut(c, D("M-4 -120 L-52 -30 H-4Z"), Tone(Colour.Cream, -.1f), 4);
                Cut(c, D("M-84 -20 H104 Q84 30 50 34 H-40 Q-72 26 -84 -20Z"), Colour.Coral, 6);
            }
        );
        TrainParts.Viaduct(c, y, "#A5728A", 340, -70);
        TrainParts.Steam(c, 1664, 384, 1.0f);
        float z = .95f;
        float w = 404;
        y -= 12;
        TrainParts.Wagon(c, 776 - 2 * w, y, z, 0, Colour.Plum, Colour.Marigold, 0);
        Rurizu.Front.Draw(
            c,
            300,
            y - 418,
            .6f,
            new Pose { Lx = .7f, Mouth = "shy" }
                .Turn("armR", -60)
                .Turn("armL", 30)
        );
        TrainParts.Wagon(
            c,
            776 - w,
            y,
            z,
            2,
            Colour.Teal,
            Colour.Coral,
            1,
            () => Word(c, "3", 0, 92, 268, Colour.Coral, lift: 5),
            3
        );
        Bots.Front.Draw(
            c,
            776,
            y - 424,
            .72f,
            new Pose
            {
                Shell = Colour.Rose,
                Eyes = "happy",
                Mouth = "open",
                Costume = "party",
            }
                .Turn("armL", 118)
                .Turn("armR", -118)
                .Turn("footL", 8)
                .Turn("footR", -8)
        );
        TrainParts.Wagon(
            c,
            776,
            y,
            z,
            1,
            Colour.Plum,
            Colour.Coral,
            1,
            () =>
            {
                Sticker(c, "duck", -74, 56, 138, -4, 5);
                Sticker(c, "duck", 74, 56, 138, 3, 5);
                Sticker(c, "duck", 0, -58, 138, 0, 6);
            },
            3
        );
        TrainParts.Wagon(
            c,
            776 + w,
            y,
            z,
            0,
            Colour.Teal,
            Colour.Marigold,
            1,
            () => Word(c, "three", 0, 36, 104, Colour.Ink, lift: 3),
            3
        );
        TrainParts.Engine(
            c,
            1590,
            y,
            1f,
            Colour.Moss,
            Colour.Coral,
            () =>
                Bots.Front.Draw(
                    c,
                    -126,
                    -212,
                    .76f,
                    new Pose
                    {
                        Shell = Colour.Marigold,
                        Eyes = "happy",
                        Mouth = "open",
                        Costume = "cap",
                        Lx = .5f,
                    }
                )
        );
        foreach (var (x, r, k) in new[] { (-10f, 130f, 1), (1930f, 150f, 3) })
            Cut(
                c,
                Leafy(x, 1215, r * 1.2f, r * .72f, 9, k),
                k % 2 == 0 ? "#2A2A4C" : "#4A2A44",
                14,
                Leaves(Colour.Coral, 44, .35f)
            );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .4f, .22f);
    }
}
