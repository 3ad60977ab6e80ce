namespace Corvanta.Pictures;

/// <summary>A word's sticker in a small landscape that has something in every corner, so that no two pieces look alike.</summary>
static class Jigsaw
{
    public const int Side = 768;
    const float Scale = 1.2f;

    public static void Draw(SKCanvas canvas, string word)
    {
        Action<SKCanvas> landscape = word switch
        {
            "duck" or "lighthouse" or "treasure" => Shore,
            "fish" => Seabed,
            "rocket" or "dragon" => Night,
            "sun" => sheet => Meadow(sheet, sunny: false),
            _ => sheet => Meadow(sheet, sunny: true),
        };
        landscape(canvas);

        using var sticker = Plate.Paint(StickerSide, sheet => DieCut.Draw(sheet, word));
        using var image = SKImage.FromBitmap(sticker);
        canvas.Sticker(image, Side / 2, Side * .52f, StickerPrint * Scale, -3, 10);
    }

    static void Meadow(SKCanvas canvas, bool sunny)
    {
        Backdrop.Sky(canvas, Colour.Egg, "#F6DDB4", 560);
        if (sunny)
            Props.Sun(canvas, 104, 104, 58);
        else
            Props.Cloud(canvas, 110, 100, .6f);
        Props.Cloud(canvas, 640, 120, .8f);
        Backdrop.Hills(canvas, "#A9CDBD", 6, 6, null, 430, 500, 410, 480, 450, 470);
        Props.Tree(canvas, 716, 560, .5f);
        Backdrop.Hills(canvas, Colour.Leaf, 9, 7, Leaves(Colour.Moss), 590, 540, 580, 560, 570, 560);
        Props.Flower(canvas, 80, 730, 1.3f, Colour.Coral);
        Props.Grass(canvas, 380, 756, 1);
        Props.Mushroom(canvas, 684, 744, .4f);
    }

    static void Shore(SKCanvas canvas)
    {
        Backdrop.Sky(canvas, "#C9BBD8", "#F6DDB4", 440);
        Props.Sun(canvas, 664, 104, 58);
        Props.Cloud(canvas, 130, 120, .8f);
        Backdrop.WaveEdge(canvas, 400, Colour.Egg);
        Backdrop.WaveEdge(canvas, 490, Colour.Teal, phase: 80);
        Backdrop.Hills(canvas, Colour.Sand, 9, 7, Dots(Colour.Kraft, 3, 40, .5f), 640, 580, 620, 600, 600, 600);
        Starfish(canvas, 86, 700);
        Props.Rocks(canvas, 676, 746, .45f);
    }

    static void Seabed(SKCanvas canvas)
    {
        Backdrop.Sky(canvas, "#F6DDB4", "#F6DDB4");
        Backdrop.WaveEdge(canvas, 60, Colour.Egg);
        Backdrop.WaveEdge(canvas, 250, Mix(Colour.Egg, Colour.Teal, .5f), phase: 80);
        Backdrop.WaveEdge(canvas, 460, Colour.Teal, phase: 30);
        foreach (var (x, y, radius) in ((int, int, int)[])[(70, 210, 30), (124, 136, 20), (690, 140, 26)])
            canvas.Cut(Oval(x, y, radius), Colour.Cream);
        Props.Fern(canvas, 700, 720, .8f, -4, Colour.Leaf);
        Backdrop.Hills(canvas, Colour.Sand, 9, 7, Dots(Colour.Kraft, 3, 40, .5f), 640, 690, 660, 680, 680, 680);
        Starfish(canvas, 96, 700);
    }

    static void Night(SKCanvas canvas)
    {
        Backdrop.Sky(canvas, "#2A2A4C", Colour.Lilac, 760, Flecks(Colour.Cream, 500, 4));
        Backdrop.CrescentMoon(canvas, 104, 120, 66);
        foreach (var (x, y, radius) in ((int, int, int)[])[(390, 50, 26), (716, 330, 34), (690, 70, 22), (52, 380, 26)])
        {
            canvas.Thread(x, -10, y);
            canvas.Cut(Star(x, y, radius), Colour.Marigold);
        }
        Backdrop.Hills(canvas, Colour.Plum, 6, 6, null, 560, 660, 570, 620, 600, 600);
        Backdrop.Hills(canvas, Colour.Pine, 9, 7, Leaves(Colour.Moss), 700, 670, 710, 690, 690, 690);
        Props.Flower(canvas, 70, 750, 1.1f, Colour.Rose);
        Props.Tent(canvas, 670, 748, .42f);
    }

    static void Starfish(SKCanvas canvas, float x, float y) =>
        canvas.Cut(Star(x, y, 56, 5, .45f, -70, 12), Colour.Coral, 5, Dots(Colour.Rose, 3, 16));
}
