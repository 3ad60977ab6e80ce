using Corvanta.Look.Games.DinoBall;

namespace Corvanta.Look.Games.CleanBot;

/// <summary>Reference picture of the cleaning game.</summary>
public static class CleanBotPictures
{
    /// <summary>Colours: cream, powder blue. Moves: lift open, lamps light per sound.</summary>
    [Picture("games/clean-bot")]
    public static void Household(SKCanvas c)
    {
        Backdrop.Sky(c, "#FBEBD0", "#FBF1DC", 900, Both(Stripes("#F3D3B0", 10, 90, 0, .5f)));
        Cut(c, Box(-20, 640, 1960, 300, 2), "#BCD3DC", 3, Stripes("#A5C2CF", 8, 60, 0, .6f));
        Backdrop.Floor(c, 930, "#E4A58F", Check("#F3C9B4", 130, .3f), Colour.Cream);
        Cut(c, Box(-20, 626, 1960, 22, 3), Colour.Cream, 5);
        Cut(c, Oval(1170, 1100, 640, 92), "#7FA9B8", 5, Stripes(Colour.Cream, 16, 70, 0, .4f));
        Cut(c, Oval(1170, 1096, 540, 66), Tone(Colour.Egg, .2f), 2);
        CleaningParts.Lift(
            c,
            300,
            962,
            1.06f,
            1,
            () =>
                Bots.Front.Draw(
                    c,
                    -14,
                    -8,
                    1.14f,
                    new Pose
                    {
                        Shell = Colour.Leaf,
                        Eyes = "happy",
                        Mouth = "open",
                        Costume = "cap",
                    }
                        .Turn("armL", 110)
                        .Turn("armR", -30)
                ),
            Colour.Teal
        );
        // the line with the pictures
        var l = D("M520 210 Q1190 320 1960 236");
        c.Save();
        c.Translate(4, 8);
        Ink(c, l, "#23163A", 5, .18f);
        c.Restore();
        Ink(c, l, Colour.Bark, 5);
        Brad(c, 522, 210, 11);
        using var m = new SKPathMeasure(l);
        (string p, string b)[] q = [("bed", "#F7D9A8"), ("", ""), ("sun", "#BBD9D4"), ("mouse", "#F3C3B2")];
        for (int i = 0; i < 4; i++)
        {
            m.GetPosition(m.Length * (.12f + i * .225f), out var t);
            if (q[i].p != "")
                CleaningParts.Clipped(c, t.X, t.Y, 264, q[i].p, q[i].b, i % 2 * 5 - 3);
            else
            {
                Cut(c, Box(t.X - 13, t.Y - 30, 26, 74, 6), Colour.Kraft, 4);
                Cut(c, Box(t.X - 15, t.Y - 6, 30, 9, 3), Colour.Marigold, 1.5f);
            }
        }
        // toys that are still lying about
        Props.Blocks(c, 1680, 1110, 1.15f);
        BallParts.Ball(c, 1440, 1080, 56, "", Colour.Marigold, 20);
        Cut(c, Box(1500, 760, 330, 22, 5), Colour.Kraft, 6, Wood(Colour.Bark, 8));
        foreach (
            var (x, h, k) in new[]
            {
                (1540f, 110f, Colour.Plum),
                (1576f, 130f, Colour.Marigold),
                (1612f, 104f, Colour.Moss),
            }
        )
            Cut(c, Box(x - 16, 760 - h, 32, h, 4), k, 4, Stripes(Tone(k, .35f), 5, 40, 90, .6f));
        Cut(c, Poly(5, 1700, 690, 1770, 690, 1760, 760, 1710, 760), Colour.Coral, 5, Dots(Colour.Cream, 4, 18, .7f));
        Props.Fern(c, 1735, 700, .34f, -16, Colour.Moss, 6);
        Props.Fern(c, 1735, 700, .34f, 18, Colour.Moss, 6);
        CleaningParts.Sweeper(
            c,
            760,
            1110,
            1.2f,
            Faces.Mood("open", "open", .5f, -.4f),
            3,
            3,
            Colour.Coral,
            Colour.Cream,
            34,
            30,
            false
        );
        CleaningParts.Bucket(c, 470, 1120, 1.1f);
        GameParts.PictureCard(c, "cat", 1080, 720, 280, 5, "#CFE0B2", 19);
        Props.Pointer(c, 1130, 800, 1.14f, -10, 500);
        Props.Valance(c, 1920, 74, "#B5483F");
        GameParts.HomeButton(c, 100, 172);
        GameParts.SoundButton(c, 1820, 172, 74);
        LampLight(c, 1920, 1200, .4f, .2f);
    }
}
