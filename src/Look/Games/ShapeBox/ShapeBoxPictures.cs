namespace Corvanta.Look.Games.ShapeBox;

/// <summary>Reference picture of the gem shelf.</summary>
public static class ShapeBoxPictures
{
    /// <summary>Colours: dusty pink. Moves: gem flies into mouth, feathers fan.</summary>
    [Picture("games/shape-box")]
    public static void GemShelf(SKCanvas c)
    {
        Backdrop.Sky(c, "#E7B0A6", "#F1CDBB", 900, Dots("#D98F86", 16, 130, .28f));
        int n = 0;
        foreach (var q in new[] { "square", "circle", "triangle", "diamond" })
        {
            float x = 330 + n * 190;
            float y = 250 + n % 2 * 36;
            float r = 56;
            Thread(c, x, -40, y - r);
            Cut(
                c,
                Join(ShapeBoxParts.GemShape(q, x, y, r), Strip(ShapeBoxParts.GemShape(q, x, y, r), 20)),
                Colour.Cream,
                6
            );
            if (n < 2)
                Cut(
                    c,
                    ShapeBoxParts.GemShape(q, x, y, r * .84f),
                    n == 0 ? Colour.Leaf : Colour.Marigold,
                    2,
                    Dots(Colour.Cream, 4, 22, .4f)
                );
            else
                Hole(c, ShapeBoxParts.GemShape(q, x, y, r * .8f), "#C98379", 5);
            n++;
        }
        Backdrop.Floor(c, 1010, "#C0756F", Check("#E7A79B", 110, .22f), Colour.Cream);
        (float, float, string, string, string)[] st =
        [
            (166, 1010, "square", Colour.Moss, Colour.Leaf),
            (426, 900, "diamond", Colour.Marigold, Colour.Lilac),
            (686, 790, "circle", Colour.Teal, Colour.Marigold),
            (946, 680, "triangle", Colour.Coral, Colour.Egg),
        ];
        foreach (var (x, y, kd, col, g) in st)
        {
            for (int i = 0; y + 110 * i < 1150; i++)
                ShapeBoxParts.Step(
                    c,
                    x,
                    y + 110 * i,
                    250,
                    106,
                    i == 0 ? col : Tone(Colour.Kraft, .1f + (i + x / 90) % 3 * .1f),
                    null,
                    i == 1
                );
        }
        foreach (var (x, y, kd, col, g) in st)
        {
            if (kd != "triangle")
            {
                Ground(c, x, y - 6, 170);
                ShapeBoxParts.Gem(c, x, y - (kd == "diamond" ? 118 : 92), 88, kd, g);
            }
        }
        ShapeBoxParts.HungryBox(
            c,
            1470,
            1100,
            1.16f,
            "triangle",
            Faces.Mood("open", "none", -.8f, .5f),
            Colour.Plum,
            [Colour.Marigold, Colour.Coral, Colour.Egg, Colour.Cream, Colour.Leaf],
            0,
            100
        );
        ShapeBoxParts.Gem(c, 968, 530, 98, "triangle", Colour.Egg, false, 12, 18);
        Props.Pointer(c, 996, 596, 1.1f, -8, 700);
        Ground(c, 330, 1170, 170);
        Rurizu.Front.Draw(
            c,
            330,
            1172,
            .95f,
            new Pose { Eyes = "happy", Mouth = "open" }
                .Turn("armL", 84)
                .Turn("armR", -74)
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .36f, .2f);
    }
}
