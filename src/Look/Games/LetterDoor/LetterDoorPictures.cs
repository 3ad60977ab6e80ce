/*
 * Paints one still scene on a 1920 by 1200 canvas, from back to front: wall, floor, rug and door,
 * then the figures and objects before them. Order matters throughout, since a later shape covers
 * an earlier one. Nothing is kept between calls; within the method, the point returned by the
 * letter drawing is carried on to place the brush.
 */
namespace Corvanta.Look.Games.LetterDoor;

/// <summary>Reference picture of the painted door.</summary>
public static class LetterDoorPictures
{
    /// <summary>
    /// Colours: deep teal, marigold. Moves: at 0..2 paints; brush follows the returned point; door opens at its
    /// hinges.
    /// </summary>
    [Picture("games/trace-door")]
    public static void BigDoor(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Cut(
            c,
            Box(-20, -20, W + 40, H + 40, 0),
            "#2E7C7E",
            0,
            Both(Stripes("#3B8E8E", 60, 150, 0, .5f), Leaves("#6DB5AC", 96, .3f)),
            0,
            .5f
        );
        Cut(c, Box(-20, 900, W + 40, 160, 0), "#1F5B63", 9, Stripes("#17474F", 5, 76, 0, .6f));
        Cut(c, Box(-20, 888, W + 40, 22, 4), Colour.Cream, 6);
        Cut(c, Box(-20, 1050, W + 40, 200, 0), "#8A5348", 9, Wood(Colour.Ink, 24, .2f));
        At(
            c,
            960,
            1130,
            1,
            () =>
            {
                // Flattens both circles to 17 % of their height, so the radius of 640 gives a rug
                // 1280 wide and about 218 high, as if seen at a slant.
                c.Scale(1, .17f);
                Cut(c, Oval(0, 0, 640), Colour.Cream, 10);
                Cut(c, Oval(0, 0, 610), Colour.Rose, 3, Dots(Colour.Cream, 13, 80, .7f));
            }
        );
        LetterDoorParts.Door(c, 960, 1096, 780, 1020);
        // The point is held until the end because the brush has to lie over cards and pots. Change
        // the letter's place, size or progress here and the brush moves along.
        var p = LetterDoorParts.Draw(c, "b", 976, 612, 1.2f, 1.46f);
        LetterDoorParts.Ladder(c, 300, 1110, 500, 190);
        Bots.Front.Draw(
            c,
            292,
            604,
            1.3f,
            new Pose
            {
                Shell = Colour.Coral,
                Eyes = "happy",
                Mouth = "open",
                Costume = "cap",
                Lx = .7f,
            }
                .Turn("armR", -100)
                .Turn("armL", 22)
                .Turn("body", 3)
        );
        var l = D("M1402 330 Q1640 440 1990 350");
        Ink(c, l, Colour.Cream, 4, .9f);
        foreach (
            var (x, y, n, r) in new[]
            {
                (1486f, 462f, "ball", -4f),
                (1642f, 482f, "bee", 3f),
                (1798f, 476f, "bus", -2f),
            }
        )
        {
            GameParts.PictureCard(c, n, x, y, 142, r);
            Cut(c, Box(x - 8, y - 90, 16, 40, 4), Colour.Kraft, 4);
        }
        LetterDoorParts.Pot(c, 1520, 1140, 1.25f, Colour.Coral);
        LetterDoorParts.Pot(c, 1690, 1160, 1f, Colour.Marigold);
        LetterDoorParts.Brush(c, p.X, p.Y, 1.08f, 113, Colour.Coral, Colour.Plum);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c, col: Colour.Plum);
        LampLight(c, W, H, .42f, .3f, .9f);
    }
}
