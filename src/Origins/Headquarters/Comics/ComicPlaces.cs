using Corvanta.Look.Areas;
using Corvanta.Look.Paper;
using Corvanta.Look.Worlds;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Zadarid.LostCompass;

/// <summary>Where the comics take place. Each place has a sheet of its own, so that a comic loads only what it shows.</summary>
static class ComicPlaces
{
    static readonly Dictionary<Sprite, Sheet> sheets = [];

    public static readonly Sprite Canada = World("Canada");
    public static readonly Sprite Amazon = World("BrazilAmazon");
    public static readonly Sprite Savanna = World("SouthAfrica");
    public static readonly Sprite Egypt = World("Egypt");
    public static readonly Sprite Reef = World("AustraliaReef");
    public static readonly Sprite Moon = World("Moon");
    public static readonly Sprite Rio = World("Brazil");
    public static readonly Sprite Britain = World("UK");
    public static readonly Sprite Island = World("BunnyIsland");
    public static readonly Sprite Sky = Place("sky", DrawSky);
    public static readonly Sprite Night = Place("night", DrawNight);
    public static readonly Sprite Pyramid = Place("pyramid", DrawPyramid);

    public static Sheet SheetOf(Sprite place) => sheets[place];

    // Its scenery alone, without its animals and toys.
    static Sprite World(string scene) =>
        Place(
            scene,
            c =>
            {
                foreach (var item in WorldList.All().First(world => world.Scene == scene).Items)
                    if (item.Kind == ' ')
                        item.Draw(c, 0);
            }
        );

    static Sprite Place(string name, Action<SKCanvas> draw)
    {
        var sheet = new Sheet($"comic {name}");
        var place = sheet.Add(name, Lit, area: Sheet.WholeScreen);
        sheets[place] = sheet;
        return place;

        void Lit(SKCanvas c)
        {
            draw(c);
            LampGlow(c, Screen.Width, Screen.Height);
        }
    }

    static void DrawSky(SKCanvas c)
    {
        AreaParts.SkyPaper(c, Screen.Width, "#7FB4CC", "#FFE3BE", end: 1100);
        Props.Sun(c, 1560, 260, 110, 1500);
        foreach (var (x, y, size) in new[] { (300f, 300f, 1.2f), (1180f, 210f, .8f), (1500f, 760f, 1.3f) })
            Props.Cloud(c, x, y, size, -40, "#DDEBEA");
        TornWide(c, HillShape(0), Colour.Leaf, 10, 7, Leaves(Colour.Moss, 52, .4f));
        TornWide(c, HillShape(70), Colour.Moss, 12, 8, Leaves(Colour.Leaf, 52, .4f));
    }

    static void DrawNight(SKCanvas c)
    {
        AreaParts.SkyPaper(c, Screen.Width, "#2F2C5E", "#8C7CB4", end: 1100);
        AreaParts.NightStars(c, 0, Screen.Width);
        AreaParts.FullMoon(c, 1540, 260, 120);
        TornWide(c, HillShape(0), "#4A5A7C", 10, 7);
        TornWide(c, HillShape(70), "#2C3A58", 12, 8);
    }

    static void DrawPyramid(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#7A5A5E", 0, AreaParts.SmallBricks("#5B4152", 190, 110, .6f), 0);
        Hole(c, Arch(960, 900, 520, 700), "#2B2340", 18);
        foreach (var x in new[] { 380f, 1540f })
        {
            Cut(c, Strip(Line(x, 620, x, 420), 26), Colour.Bark, 7);
            Fill(c, Oval(x, 360, 170), "#FFD98A", .35f, 60);
            Cut(c, Leafy(x, 350, 46, 66, 7, 3), Colour.Marigold, 4);
            Cut(c, Leafy(x, 366, 24, 36, 7, 5), Colour.Coral, 2);
        }
        TornWide(c, Box(-80, 900, 2080, 400, 0), "#C99A72", 12, 8, Flecks(Colour.Bark, 100, 5));
    }

    static SKPath HillShape(float lower) =>
        Blob(
            -100,
            900 + lower,
            400,
            850 + lower,
            1000,
            910 + lower,
            1500,
            860 + lower,
            2040,
            900 + lower,
            2040,
            1400,
            -100,
            1400
        );
}
