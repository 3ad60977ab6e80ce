namespace Corvanta.Look.Screens;

/// <summary>A parcel has come by balloon: the new version. Beside it stands a blank notice board.</summary>
public static class UpdateScenery
{
    public static Sheet Sheet { get; } = new("update");

    /// <summary>With its pivot at the screen's upper left.</summary>
    public static Sprite Meadow { get; } = Sheet.Add("meadow", DrawMeadow, area: Sheet.WholeScreen);

    /// <summary>It hangs from its pivot, which belongs on the screen's upper edge.</summary>
    public static Sprite Parcel { get; } = Sheet.Add("parcel", DrawParcel, lift: 12, area: new(-260, -40, 260, 900));

    static void DrawMeadow(SKCanvas c)
    {
        Backdrop.Sky(c, Colour.Egg, "#FBEBC4", 860);
        Props.Cloud(c, 640, 170, .9f);
        Props.Cloud(c, 1480, 110, .8f);
        c.Torn(Backdrop.HillShape(180, 820, 560, 880, 1000, 800, 1400, 860, 1780, 790), "#A9CDBD", 8, 9);
        Props.Tree(c, 110, 900, .6f, Tone(Colour.Moss, .3f), 1);
        Props.Tree(c, 1830, 880, .66f, Tone(Colour.Moss, .3f), 0);
        var near = Backdrop.HillShape(240, 990, 700, 960, 1200, 1000, 1700, 950);
        c.Torn(near, Colour.Leaf, 11, 8, Leaves(Colour.Moss, 64, .25f));
        DrawBoard(c);
        Props.Flower(c, 260, 1090, 1.2f, Colour.Rose);
        Props.Flower(c, 310, 1120, .9f, Colour.Cream);
        Props.Flower(c, 1230, 1110, 1.1f, Colour.Marigold);
        Props.Flower(c, 1400, 1140, 1, Colour.Cream);
        Props.Grass(c, 960, 1086, .9f);
        Props.Grass(c, 1610, 1084, .9f);
        Backdrop.DarkLeaves(c);
    }

    static void DrawBoard(SKCanvas c)
    {
        const float x = 1290;
        foreach (var post in (float[])[x - 330, x + 330])
        {
            c.Ground(post, 1076, 110);
            c.Cut(Box(post - 20, 200, 40, 876, 8), Colour.Kraft, 7, Wood(Colour.Bark, 8, .4f, true));
        }
        c.Cut(Controls.Plate(x, 570, 960, 680, 56, 48, 6), Colour.Teal, 14);
        c.Cut(Box(x - 450, 260, 900, 620, 36), Colour.Cream, 4);
        Props.Bunting(c, x - 440, 250, x + 440, 250, 34, 11, .8f);
    }

    static void DrawParcel(SKCanvas c)
    {
        c.Thread(0, -40, 110);
        foreach (var side in (float[])[-1, 1])
            c.Ink(Line(side * 96, 450, side * 104, 640), Colour.Bark, 5);
        c.Cut(Envelope(200), Colour.Coral, 4);
        c.Cut(Envelope(132), Colour.Cream, 3, Dots(Colour.Rose, 6, 34));
        c.Cut(Envelope(56), Colour.Coral, 3);
        c.Cut(Box(-108, 446, 216, 34, 12), Colour.Marigold, 4, Stripes(Tone(Colour.Marigold, -.3f), 4, 16, 0, .6f));
        c.Cut(Box(-116, 660, 232, 190, 12), Colour.Lilac, 4, Dots(Colour.Cream, 7, 40));
        c.Cut(Box(-132, 626, 264, 56, 10), Colour.Plum, 5);
        c.Cut(Box(-20, 626, 40, 224, 3), Colour.Marigold, 3);
        c.BothSides(() => c.Cut(D("M0 626 C30 550 110 560 84 608 C70 632 30 630 0 626Z"), Colour.Marigold, 4));
        c.Cut(Star(0, 622, 34), Colour.Coral, 3);

        static SKPath Envelope(float half) =>
            D(
                $"M0 90 C{half * 1.25f} 90 {half * 1.2f} 340 {half / 2} 460 H{-half / 2} C{-half * 1.2f} 340 {-half * 1.25f} 90 0 90Z"
            );
    }
}
