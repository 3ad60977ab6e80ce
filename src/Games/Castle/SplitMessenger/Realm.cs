/*
 * Draws the scenery in two kinds, castles and towns, each with a sheet of its own. The private
 * constructor stores the colours and adds every sprite, so Castles and Towns are complete as soon
 * as they exist. The Draw methods read those colours, and isTown chooses between street and trees,
 * and between roofs and battlements. Land is as wide as two screens, while towers and balconies
 * are drawn around x = 0, to be placed as a whole.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.SplitMessengerGame;

/// <summary>What the land and the two towers look like: words travel between castles, sentences between towns.</summary>
sealed class Realm
{
    const int Width = 2 * Screen.Width;
    const string Wine = "#8E2F45";

    /// <summary>
    /// Must stay above Castles and Towns: their constructor reads it, and would find an empty area
    /// if it were set later.
    /// </summary>
    static readonly SKRect tower = new(-240, 0, 240, 1200);

    public static readonly Realm Castles = new(
        "castles",
        ("#F2CF86", "#FBF0D2"),
        ["#E7C99A", "#DDB15E", "#C98F45"],
        "#F8E5BC",
        isTown: false
    );

    public static readonly Realm Towns = new(
        "towns",
        ("#8FC3C4", "#F7E9CF"),
        ["#BFD6C4", "#8DBBA4", "#5F9A86"],
        "#E9DCC8",
        isTown: true
    );

    readonly (string Top, string Low) sky;
    readonly string[] hills;
    readonly string road;
    readonly bool isTown;

    Realm(string name, (string, string) sky, string[] hills, string road, bool isTown)
    {
        (this.sky, this.hills, this.road, this.isTown) = (sky, hills, road, isTown);
        // Comes after the fields, which the Draw methods read, and before the sprites, which are
        // added through it.
        Sheet = new Sheet($"royal-post {name}");
        Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
        Land = Sheet.Add("land", DrawLand, area: new SKRect(0, 380, Width, 1200));
        FarTower = Sheet.Add("far tower", DrawFarTower, lift: 6);
        FarRail = Sheet.Add("far rail", DrawFarRail, lift: 4);
        Towers =
        [
            (Sheet.Add("wine tower", c => DrawTower(c, Wine), area: tower), Balcony("wine", Wine)),
            (Sheet.Add("teal tower", c => DrawTower(c, Colour.Teal), area: tower), Balcony("teal", Colour.Teal)),
        ];
    }

    public Sheet Sheet { get; }
    public Sprite Sky { get; }
    public Sprite Land { get; }
    public Sprite FarTower { get; }
    public Sprite FarRail { get; }

    /// <summary>Of the first queen and of the second, with what hangs in front of each.</summary>
    public (Sprite Walls, Sprite Balcony)[] Towers { get; }

    Sprite Balcony(string name, string cloth) => Sheet.Add($"{name} balcony", c => DrawBalcony(c, cloth), lift: 10);

    void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, sky.Top, sky.Low, 640);
        Props.Sun(c, 900, 420, 60);
        Props.Cloud(c, 1190, 470, .7f);
        Props.Cloud(c, 560, 500, .55f);
    }

    void DrawLand(SKCanvas c)
    {
        // Painted from back to front, each layer over the foot of the one before. The houses stand
        // at 680, and the second ridge, with tops from 590 to 690, comes over them; the trees
        // stand on that ridge.
        Ridge(c, hills[0], 8, 560, 520, 500, 540, 470, 520, 560, 500, 540, 500, 560);
        if (isTown)
            DrawStreet(c);
        Ridge(c, hills[1], 10, 690, 660, 610, 590, 620, 680, 640, 600, 640, 600, 660);
        if (!isTown)
            foreach (
                var (x, y, s) in new[]
                {
                    (980f, 670f, .62f),
                    (1060f, 656f, .5f),
                    (2080f, 700f, .8f),
                    (2740f, 660f, .6f),
                }
            )
                Props.Tree(c, x, y, s, "#8E9B4E", 2, "#8A5A4C");
        Ridge(c, hills[2], 11, 780, 760, 740, 730, 750, 780, 750, 730, 740, 760, 780);
        c.Cut(
            Blob(-200, 850, 600, 800, 1400, 826, 2300, 800, 3200, 830, 4040, 800, 4040, 1320, -200, 1320),
            road,
            6,
            Dots(Colour.Kraft, 4, 50, .35f)
        );
    }

    static void DrawStreet(SKCanvas c)
    {
        string[] walls = [Colour.Sand, Colour.Rose, Colour.Cream, Colour.Egg];
        string[] roofs = [Colour.Coral, Colour.Plum, Colour.Teal, Colour.Bark];
        // The factors mix the rows without chance, so the street is the same each time. Heights
        // run 130, 208, 182, 156 and start again: for i = 1, 7 % 4 = 3 and 130 + 3 × 26 = 208.
        // With the last argument repeating after three, the whole pattern repeats after twelve
        // houses.
        for (var i = 0; i < 17; i++)
            Props.House(
                c,
                260 + i * 212,
                680,
                180,
                130 + i * 7 % 4 * 26,
                Tone(walls[i * 3 % 4], .25f),
                Tone(roofs[i * 5 % 4], .35f),
                i % 3
            );
    }

    // Like the hills of a backdrop, over both screens.
    static void Ridge(SKCanvas c, string colour, float lift, params float[] tops)
    {
        List<float> outline = [-160, tops[0]];
        // Spreads the tops evenly from -80 to Width + 80, so that the ends lie off the picture;
        // eleven tops make ten steps. It takes at least two: none fails at tops[0], and a single
        // one divides zero by zero.
        for (var i = 0; i < tops.Length; i++)
            outline.AddRange([-80 + i * (Width + 160f) / (tops.Length - 1), tops[i]]);
        outline.AddRange([Width + 160, 1320, -160, 1320]);
        c.TornWide(Blob([.. outline]), colour, lift, 8, Stripes(Tone(colour, -.12f), 6, 34, 12, .35f));
    }

    void DrawTower(SKCanvas c, string cloth)
    {
        var wall = isTown ? Tone(Colour.Rose, .3f) : "#E9CDAF";
        if (isTown)
            c.Cut(Poly(8, -236, 250, 0, 60, 236, 250), cloth, 9, Stripes(Tone(cloth, -.2f), 6, 30, 0, .5f));
        else
            for (var i = 0; i < 4; i++)
                c.Cut(Box(-216 + i * 118, 190, 76, 70, 5), wall, 7);
        // Cut after roof or battlements, to cover their lower edges: the wall starts at 240, the
        // roof ends at 250 and the battlements at 260.
        c.Cut(Box(-222, 240, 444, 1000, 4), wall, 15, Prints.Bricks(Tone(wall, -.14f), 84, 42, .34f));
        c.Cut(Box(-234, 236, 468, 24, 5), Colour.Cream, 6);
        c.Cut(Craft.Arch(0, 780, 330, 500), Colour.Cream, 5, Stripes(Colour.Sand, 5, 26, 90, .5f));
        c.Hole(Craft.Arch(0, 776, 286, 462), Tone(cloth, -.35f), 14);
    }

    static void DrawBalcony(SKCanvas c, string cloth)
    {
        // Uses the heights of DrawTower, so both sprites fit when they are put at the same place.
        // Each strip begins a little above the end of the last, 772 against 776 and 916 against
        // 922, so no gap shows.
        c.Cut(Box(-232, 742, 464, 34, 7), Colour.Cream, 12);
        c.Cut(Box(-206, 772, 412, 150, 4), cloth, 8, Stripes(Tone(cloth, .12f), 20, 60, 0, .6f));
        c.Cut(Star(0, 846, 42), Colour.Marigold, 5);
        c.Cut(
            D(
                "M-225 916 H225 L211 952 q-35 26 -70 0 q-35 26 -70 0 q-35 26 -70 0 q-35 26 -70 0 q-35 26 -70 0 q-35 26 -70 0Z"
            ),
            Colour.Marigold,
            6
        );
    }

    // The other court, as small as it looks from here. Its middle is where its queen stands.
    void DrawFarTower(SKCanvas c)
    {
        foreach (var (x, w, h, roof) in new[] { (-138f, 84f, 120f, 100f), (138f, 84f, 100f, 92f) })
        {
            c.Cut(Box(x - w / 2, -h, w, h + 190, 3), "#C9A0A6", 8, Prints.Bricks("#A9788A", 36, 18, .3f));
            c.Cut(Poly(5, x - w * .7f, 8 - h, x, -h - roof, x + w * .7f, 8 - h), Colour.Teal, 6);
        }
        // Cut last, over the inner edges of the side towers: it reaches to 112, and they begin at
        // 138 - 42 = 96.
        c.Cut(Box(-112, -50, 224, 240, 3), isTown ? Colour.Rose : "#D8B2B2", 8, Prints.Bricks("#B98A98", 44, 22, .3f));
    }

    static void DrawFarRail(SKCanvas c)
    {
        c.Cut(Box(-140, -22, 280, 24, 5), Colour.Cream, 7);
        // The posts run from -128 to 125, and both rails overlap them.
        for (var i = 0; i < 6; i++)
            c.Cut(Box(-128 + i * 47, 0, 18, 44, 4), Colour.Cream, 4);
        c.Cut(Box(-140, 36, 280, 18, 5), Colour.Cream, 6);
    }
}
