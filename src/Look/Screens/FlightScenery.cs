namespace Corvanta.Look.Screens;

/// <summary>The land over which Pellix flies on Vodo, and the heap of leaves in which they come down.</summary>
public static class FlightScenery
{
    /// <summary>Of the land, in a drawing's pixels: hills, sea, and hills again.</summary>
    public const float Length = 3 * Screen.Width;

    public static Sheet Sheet { get; } = new("flight");

    /// <summary>Its pivot is the screen's upper left.</summary>
    public static Sprite Sky { get; } = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);

    /// <summary>A screen's width of hills, with its pivot at the screen's upper left. Its ends go down into the sea.</summary>
    public static Sprite Island { get; } = Sheet.Add("island", DrawIsland, area: new(-260, 520, 2180, 1200));

    public static Sprite Cloud { get; } = Sheet.Add("cloud", c => Props.Cloud(c, 0, 0, 1.3f, top: -560));
    public static Sprite Heap { get; } = Sheet.Add("heap", DrawHeap);
    public static Sprite Boat { get; } = Sheet.Add("boat", c => c.Sticker("boat", 0, -70, 200));

    /// <summary>With his wheels on the pivot.</summary>
    public static Sprite FlyingVodo { get; } = Vodo("open", "open", 100);

    public static Sprite StartledVodo { get; } = Vodo("wide", "o", 140);
    public static Sprite GladVodo { get; } = Vodo("happy", "smile", 10);

    /// <summary>By which he flies, with the same pivot.</summary>
    public static Sprite Threads { get; } =
        Sheet.Add("threads", c => c.BothSides(() => c.Thread(128, -1150, -250)), area: new(-140, -1150, 140, -240));

    static Sprite Vodo(string eyes, string mouth, float arms) =>
        Sheet.Add(
            $"vodo {eyes}",
            c =>
                Cast.Vodo.Body.Draw(
                    c,
                    0,
                    0,
                    1.4f,
                    new Pose { Eyes = eyes, Mouth = mouth }
                        .Turn("armL", arms - 22)
                        .Turn("armR", 22 - arms)
                )
        );

    static void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#8FC3CB", "#FDEDC6", 860);
        Props.Sun(c, 1620, 220, 90);
        c.Torn(Backdrop.HillShape(300, 900, 900, 890, 1500, 902), Tone(Colour.Teal, .25f), 6, 6);
        c.Torn(Backdrop.HillShape(300, 1030, 900, 1046, 1500, 1024), Colour.Teal, 8, 6, Dots(Colour.Egg, 4, 60, .4f));
    }

    static void DrawIsland(SKCanvas c)
    {
        Props.Tree(c, 420, 850, .8f, Colour.Coral, 0);
        Props.Tree(c, 1500, 860, .9f, Colour.Marigold, 2);
        c.TornWide(
            Blob("-120 1300, 60 940, 480 790, 960 880, 1440 800, 1860 940, 2040 1300"),
            Colour.Leaf,
            9,
            8,
            Leaves(Colour.Moss, 64, .25f)
        );
        c.TornWide(
            Blob("-200 1340, 120 1080, 700 1000, 1300 1020, 1820 1080, 2120 1340"),
            Colour.Moss,
            12,
            8,
            Leaves(Colour.Pine, 60, .25f)
        );
        Props.Mushroom(c, 330, 1130, .6f);
        Props.Flower(c, 1560, 1130, .9f, Colour.Rose);
    }

    static void DrawHeap(SKCanvas c)
    {
        c.Cut(Leafy(-90, -40, 190, 80, 11, 2), Colour.Coral, 8, Leaves(Colour.Bark, 40, .35f));
        c.Cut(Leafy(100, -30, 190, 70, 11, 5), Colour.Marigold, 8, Leaves(Colour.Coral, 40, .4f));
    }
}
