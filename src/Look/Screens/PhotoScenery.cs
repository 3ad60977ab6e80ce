namespace Corvanta.Look.Screens;

/// <summary>The flower by the sea through which a child looks to be photographed. Behind it lies <see cref="FairScenery.Seaside"/>.</summary>
public static class PhotoScenery
{
    /// <summary>Of the hole in the flower.</summary>
    public const float Radius = 225;

    const float PetalsReach = 424;
    const float StalkHeight = 800;

    public static Sheet Sheet { get; } = new("photo");

    /// <summary>The middle of the hole, on the screen.</summary>
    public static SKPoint Hole => new(960, 440);

    /// <summary>The pivot is the middle of its hole, which is cut through.</summary>
    public static Sprite Flower { get; } = Sheet.Add("flower", c => Sunflower.Head(c, Radius, PetalsReach));

    /// <summary>With its leaves, from the middle of the flower down.</summary>
    public static Sprite Stalk { get; } = Sheet.Add("stalk", DrawStalk, lift: 8);

    /// <summary>In front of the stalk. Its pivot is the screen's upper left.</summary>
    public static Sprite Dune { get; } =
        Sheet.Add("dune", DrawDune, area: new SKRect(0, 900, Screen.Width, Screen.Height));

    static void DrawStalk(SKCanvas c)
    {
        c.Cut(Strip(Line(0, 300, 26, 480, 0, StalkHeight), 50), Colour.Moss, 0);
        Leaf(-1, 590, 1);
        Leaf(1, 540, .86f);

        void Leaf(int side, float y, float size)
        {
            using var _ = c.At(12, y, side < 0 ? -size : size, side * 12);
            c.Cut(Blob(0, 0, 90, -84, 230, -96, 350, -20, 230, 30, 90, 34), Colour.Leaf, 6, Leaves());
            c.Cut(Strip(Line(10, -4, 160, -40, 310, -24), 8), Colour.Moss, 1);
        }

        static Print Leaves() => Stripes(Tone(Colour.Leaf, -.12f), 6, 44, 60, .4f);
    }

    static void DrawDune(SKCanvas c)
    {
        var back = Backdrop.HillShape(120, 1010, 520, 960, 960, 1050, 1420, 985, 1800, 940);
        c.Torn(back, "#EBC596", 10, 8);
        var front = Backdrop.HillShape(160, 1085, 560, 1050, 960, 1110, 1380, 1080, 1780, 1020);
        c.Torn(front, "#E2B277", 12, 8, Dots(Colour.Bark, 3, 44, .3f));
        Props.Grass(c, 700, 1090, 1);
        Props.Grass(c, 1500, 1080, .8f);
        Props.Fern(c, 1905, 1290, .8f, -12, "#2A2A4C", 12);
    }
}
