namespace Corvanta.Look.Games.PuzzleBot;

/// <summary>Reference picture of the puzzle.</summary>
public static class PuzzleBotPictures
{
    /// <summary>Colours: blueprint teal. Moves: tray scrolls.</summary>
    [Picture("games/puzzle-bot")]
    public static void Blueprint(SKCanvas c)
    {
        Backdrop.Sky(
            c,
            "#2C6F7C",
            "#2A6272",
            1200,
            (k, b) =>
            {
                for (int i = 0; i < 34; i++)
                {
                    Fill(k, Box(i * 60, 0, i % 4 == 0 ? 3 : 1.6f, 1200, 0), Colour.Egg, .26f);
                    Fill(k, Box(0, i * 60, 1920, i % 4 == 0 ? 3 : 1.6f, 0), Colour.Egg, .26f);
                }
                PuzzleParts.Plan(k, 236, 560, 1.36f);
                Ink(k, D("M60 690 H340 M60 680 V700 M340 680 V700"), Colour.Cream, 3, .5f);
            }
        );
        float w = 252;
        float h = 252;
        using var img = PuzzleParts.Picture(
            w * 3,
            h * 3,
            k =>
            {
                float W = w * 3;
                float H = h * 3;
                Cut(
                    k,
                    Box(-10, -10, W + 20, H + 20, 0),
                    "#F9DFA8",
                    0,
                    Prints.Rays(W / 2, H * .52f, Colour.Marigold, 14, .5f),
                    0
                );
                Props.Cloud(k, 150, 130, .8f);
                Props.Cloud(k, 640, 190, .6f);
                Cut(
                    k,
                    Blob(-60, 600, 200, 540, 480, 590, 820, 540, 820, 900, -60, 900),
                    Colour.Leaf,
                    8,
                    Leaves(Colour.Moss, 50, .4f)
                );
                Ground(k, W / 2, 680, 400);
                Bots.Front.Draw(
                    k,
                    W / 2,
                    682,
                    3.05f,
                    new Pose
                    {
                        Shell = Colour.Coral,
                        Eyes = "happy",
                        Mouth = "open",
                        Costume = "cap",
                    }
                        .Turn("armL", 50)
                        .Turn("armR", -50)
                );
                Props.Flower(k, 90, 700, 1.6f, Colour.Rose);
                Props.Flower(k, 680, 710, 1.5f, Colour.Marigold);
            }
        );
        PuzzleParts.Board(c, img, 3, 3, w, h, 520, 232, [0, 1, 3, 4, 6], Colour.Kraft, 5);
        // the tray: a belt of cloth that runs downwards
        Cut(c, Box(1440, -30, 330, 1260, 20), "#D7654B", 13, Stripes(Tone(Colour.Coral, .26f), 10, 60, 90, .45f));
        foreach (float x in new[] { 1426f, 1752f })
            Cut(c, Box(x, -30, 34, 1260, 8), Colour.Kraft, 6, Wood(Colour.Bark, 7, .4f, true));
        PuzzleParts.Piece(c, img, 2, 3, 3, w, h, 1604, 330, 5, 9, .86f);
        PuzzleParts.Piece(c, img, 8, 3, 3, w, h, 1606, 1000, -6, 9, .86f);
        PuzzleParts.Piece(c, img, 7, 3, 3, w, h, 1602, 664, 3, 9, .76f);
        PuzzleParts.Piece(c, img, 5, 3, 3, w, h, 1286, 790, 8, 18, 1f);
        Props.Pointer(c, 1336, 850, 1.16f, -10, 600);
        PuzzleParts.Loose(c, 200, 1070, 1.5f, Colour.Coral);
        Cut(
            c,
            Move(Poly(3, -12, -130, 12, -130, 14, 90, 0, 126, -14, 90), 440, 1080, 1, 64),
            Colour.Marigold,
            7,
            Stripes(Tone(Colour.Marigold, -.2f), 4, 9)
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c, 1830, 150);
        LampLight(c, 1920, 1200, .36f, .2f);
    }
}
