/*
 * Paints the backgrounds of the comics, each on a whole-screen sprite with its own sheet. World
 * takes the scenery of a place on the map, the others have a drawing method here, and both go
 * through Place, which makes the sheet, adds the lamp glow and notes which sheet belongs to the
 * sprite. PictureStory asks SheetOf for the sheets of its places when it lists what it needs, and
 * NewPicture shows the sprite. The drawings work from back to front, with y growing downwards.
 */
using Corvanta.Look.Areas;
using Corvanta.Look.Paper;
using Corvanta.Look.Worlds;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Zadarid.LostCompass;

/// <summary>Where the comics take place. Each place has a sheet of its own, so that a comic loads only what it shows.</summary>
public static class ComicPlaces
{
    /// <summary>
    /// Filled by Place while the fields below are initialised, so it must stay above them: static
    /// fields are set in the order of the text, and further down it would still be null when first
    /// used.
    /// </summary>
    static readonly Dictionary<Sprite, Sheet> sheets = [];

    public static readonly Sprite Canada = World("Canada");
    public static readonly Sprite Amazon = World("BrazilAmazon");
    public static readonly Sprite Savanna = World("SouthAfrica");
    public static readonly Sprite Egypt = World("Egypt");
    public static readonly Sprite Reef = World("AustraliaReef");
    public static readonly Sprite Moon = World("Moon");
    public static readonly Sprite Rio = World("Brazil");
    public static readonly Sprite Britain = World("UK");
    public static readonly Sprite Island = Place("BunnyIsland", DrawIsland);
    public static readonly Sprite Sky = Place("sky", DrawSky);
    public static readonly Sprite Night = Place("night", DrawNight);
    public static readonly Sprite Pyramid = Place("pyramid", DrawPyramid);

    /// <summary>Grandma Wren's home, high in her tree.</summary>
    public static readonly Sprite Nest = Place("nest", DrawNest);

    public static readonly Sprite Morning = Place("morning", DrawMorning);

    /// <summary>Where the compass fell.</summary>
    public static readonly Sprite BehindTheDoor = Place("behind the door", DrawBehindTheDoor);

    /// <summary>The garden on the evening of the great feast.</summary>
    public static readonly Sprite Feast = Place("feast", DrawFeast);

    /// <summary>
    /// Knows only sprites made by Place. Any other, such as one of ComicParts, throws a
    /// KeyNotFoundException.
    /// </summary>
    public static Sheet SheetOf(Sprite place) => sheets[place];

    // Its scenery alone, without its animals and toys.
    static Sprite World(string scene) => Place(scene, c => DrawWorld(c, scene));

    /// <summary>
    /// The scene must be spelt as in WorldList, for First throws if none matches. Items are drawn
    /// in the order of the list, so later ones lie over earlier ones.
    /// </summary>
    static void DrawWorld(SKCanvas c, string scene)
    {
        foreach (var item in WorldList.All().First(world => world.Scene == scene).Items)
            if (item.Kind == ' ')
                item.Draw(c, 0);
    }

    static Sprite Place(string name, Action<SKCanvas> draw)
    {
        var sheet = new Sheet($"comic {name}");
        var place = sheet.Add(name, Lit, area: Sheet.WholeScreen);
        sheets[place] = sheet;
        return place;

        // The glow comes after the whole drawing, so that it falls on everything in the place.
        void Lit(SKCanvas c)
        {
            draw(c);
            c.LampGlow(Screen.Width, Screen.Height);
        }
    }

    // The bunnies live in the hill.
    static void DrawIsland(SKCanvas c)
    {
        DrawWorld(c, "BunnyIsland");
        Props.Tree(c, 640, 850, .8f, Colour.Leaf);
        Props.Tree(c, 1330, 870, .95f, Colour.Rose);
        // The windows stand 170 to either side of the door's middle at 960. Their frames come
        // within 3 of the door frame: the left one ends at 852, and the door frame begins at 855.
        // A wider door or window would overlap.
        foreach (var x in (int[])[790, 1130])
        {
            c.Cut(Scallop(x, 770, 62, 12, .05f), Colour.Kraft, 5, Wood(Colour.Bark, 9, .4f));
            c.Hole(Oval(x, 770, 42), Colour.Marigold, 6);
        }
        c.Cut(Arch(960, 960, 210, 270), Colour.Kraft, 6, Wood(Colour.Bark, 10, .4f, true));
        c.Cut(Arch(960, 960, 168, 244), Colour.Coral, 4, Stripes(Tone(Colour.Coral, .25f), 8, 30, 0, .5f));
        c.Brad(1016, 860, 9);
        foreach (var (x, colour) in new[] { (700f, Colour.Coral), (800f, Colour.Cream), (1120f, Colour.Marigold) })
            Props.Flower(c, x, 985, 1.2f, colour);
    }

    static void DrawSky(SKCanvas c)
    {
        AreaParts.SkyPaper(c, Screen.Width, "#7FB4CC", "#FFE3BE", end: 1100);
        Props.Sun(c, 1560, 260, 110, 1500);
        foreach (var (x, y, size) in new[] { (300f, 300f, 1.2f), (1180f, 210f, .8f), (1500f, 760f, 1.3f) })
            Props.Cloud(c, x, y, size, -40, "#DDEBEA");
        // The nearer hill is lower by 70 and comes second. The other way round, the far one would
        // cover it.
        c.TornWide(HillShape(0), Colour.Leaf, 10, 7, Leaves(Colour.Moss, 52, .4f));
        c.TornWide(HillShape(70), Colour.Moss, 12, 8, Leaves(Colour.Leaf, 52, .4f));
    }

    static void DrawNight(SKCanvas c)
    {
        AreaParts.SkyPaper(c, Screen.Width, "#2F2C5E", "#8C7CB4", end: 1100);
        AreaParts.NightStars(c, 0, Screen.Width);
        // The faces MoonAwake and MoonWinks of ComicParts are made to lie here. If the moon moves
        // or changes its size, they no longer fit.
        AreaParts.FullMoon(c, 1540, 260, 120);
        c.TornWide(HillShape(0), "#4A5A7C", 10, 7);
        c.TornWide(HillShape(70), "#2C3A58", 12, 8);
    }

    static void DrawNest(SKCanvas c)
    {
        AreaParts.SkyPaper(c, Screen.Width, "#F2A98A", "#FFE7C4", end: 1100);
        Props.Cloud(c, 420, 260, 1, -40, "#FFF1DC");
        Props.Tree(c, 240, 980, 1, "#D8A070");
        c.Cut(Box(1180, -40, 420, 1280, 40), Colour.Bark, 16, Wood(Colour.Ink, 26, .25f, true));
        // The hollow is centred in the trunk, which runs from 1180 to 1600, and the light after it
        // shines inside.
        c.Hole(Arch(1390, 860, 250, 420), "#4B2C33", 16);
        c.Fill(Oval(1390, 700, 90), "#FFD98A", .5f, 40);
        foreach (
            var (x, y, size) in new[]
            {
                (1150f, 120f, 420f),
                (1640f, 60f, 520f),
                (1880f, 330f, 330f),
                (960f, 30f, 300f),
            }
        )
            c.Cut(Leafy(x, y, size, size * .62f, 13, (int)x % 7), Colour.Moss, 12, Leaves(Colour.Leaf, 54, .5f));
        // The floor covers the foot of the trunk, and the pots must follow it to stand on it.
        c.Cut(Box(-40, 960, 2000, 300, 8), Colour.Kraft, 14, Wood(Colour.Bark, 22, .45f));
        Props.Bunting(c, -20, 380, 1190, 300, 130, 9);
        AreaParts.Pot(c, 1700, 1010, 1.7f, Colour.Teal, Colour.Rose);
        AreaParts.Pot(c, 110, 1040, 1.5f, Colour.Coral, Colour.Marigold);
    }

    static void DrawMorning(SKCanvas c)
    {
        AreaParts.SkyPaper(c, Screen.Width, "#E58FA0", "#FFE3A8", end: 1000);
        // Reaches down to about 950, while the farthest hill begins near 800, so the hills drawn
        // next hide its lower part and it seems to rise.
        Props.Sun(c, 480, 760, 190, 1500);
        foreach (var (x, y, size) in new[] { (1300f, 260f, 1.3f), (1720f, 480f, .8f), (860f, 180f, .7f) })
            Props.Cloud(c, x, y, size, -40, "#FFD9CF");
        c.TornWide(HillShape(-60), "#B98FB4", 10, 7);
        c.TornWide(HillShape(30), "#8FA878", 10, 7, Leaves(Colour.Leaf, 52, .3f));
        c.TornWide(HillShape(110), Colour.Moss, 12, 8, Leaves(Colour.Leaf, 52, .4f));
        Props.Tree(c, 1700, 960, .9f, "#7E9A66");
    }

    static void DrawBehindTheDoor(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#B9733F", 0, Dots("#D79254", 6, 60, .6f), 0);
        // Arches within arches on one foot at 1180, the largest first, as each covers the middle
        // of the last. They shrink from 1700 by 1120 to 700 by 600, and the tone shifts by .14
        // each time.
        for (var ring = 0; ring < 5; ring++)
            c.Hole(Arch(960, 1180, 1700 - ring * 250, 1120 - ring * 130), Tone("#E8A24E", .14f * ring), 14);
        foreach (
            var (x, y, size) in new[] { (300f, 320f, 30f), (520f, 180f, 22f), (1420f, 210f, 26f), (1650f, 380f, 34f) }
        )
            c.Cut(Star(x, y, size), Colour.Cream, 4);
        // Each step is 90 narrower at both ends, which keeps the stairs centred on 960: step 0
        // runs from 420 to 1500, step 3 from 690 to 1230. They rise by 70 but are 90 high, so no
        // gap opens between them.
        for (var step = 0; step < 4; step++)
            c.Cut(
                Box(420 + step * 90, 1090 - step * 70, 1080 - step * 180, 90, 8),
                Tone(Colour.Marigold, .12f * step),
                9
            );
    }

    static void DrawFeast(SKCanvas c)
    {
        AreaParts.SkyPaper(c, Screen.Width, "#2B2458", "#B0628E", end: 1000);
        AreaParts.NightStars(c, 0, Screen.Width);
        AreaParts.FullMoon(c, 330, 250, 110);
        // Nine bushes from -40 to 1960, every other one 60 higher and in another green. The grass
        // drawn next hides their feet.
        for (var bush = 0; bush < 9; bush++)
            c.Cut(
                Leafy(bush * 250 - 40, 900 - bush % 2 * 60, 380, 330, 13, bush + 2),
                bush % 2 == 0 ? "#2F5A50" : "#3A6C58",
                10,
                Leaves("#4C8468", 50, .4f)
            );
        c.TornWide(Box(-80, 940, 2080, 400, 0), "#7C8F5A", 12, 8, Leaves(Colour.Leaf, 46, .4f));
        c.Cut(Oval(960, 1110, 860, 96), "#C98A5E", 4, Dots(Colour.Marigold, 6, 50, .5f));
        foreach (var y in (int[])[150, 260])
        {
            c.Ink(D($"M-20 {y} Q960 {y + 190} 1940 {y}"), Colour.Cream, 4, .8f);
            for (var lamp = 0; lamp < 9; lamp++)
            {
                var x = 110 + lamp * 212 + y % 100;
                // The height of the cord at x. Its curve hangs 95 at the middle, half of the 190
                // by which its control point lies lower, and 0 at the ends, 980 away. For y 150,
                // the first lamp at 160 gets about 182 and the fifth at 1008 about 245. Change the
                // cord and this together, or the lamps come off it.
                var at = y + 95 * (1 - MathF.Pow((x - 960) / 980f, 2));
                var paper = (lamp % 3) switch
                {
                    0 => Colour.Coral,
                    1 => Colour.Marigold,
                    _ => Colour.Egg,
                };
                c.Fill(Oval(x, at + 44, 74), "#FFD98A", .35f, 30);
                c.Cut(Scallop(x, at + 44, 36, 10, .06f), paper, 5);
            }
        }
    }

    static void DrawPyramid(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#7A5A5E", 0, AreaParts.SmallBricks("#5B4152", 190, 110, .6f), 0);
        c.Hole(Arch(960, 900, 520, 700), "#2B2340", 18);
        // A torch on each side, 580 from the middle. The glow lies over the top of the handle and
        // behind both flames.
        foreach (var x in new[] { 380f, 1540f })
        {
            c.Cut(Strip(Line(x, 620, x, 420), 26), Colour.Bark, 7);
            c.Fill(Oval(x, 360, 170), "#FFD98A", .35f, 60);
            c.Cut(Leafy(x, 350, 46, 66, 7, 3), Colour.Marigold, 4);
            c.Cut(Leafy(x, 366, 24, 36, 7, 5), Colour.Coral, 2);
        }
        // Comes last, to cover the foot of the doorway at 900.
        c.TornWide(Box(-80, 900, 2080, 400, 0), "#C99A72", 12, 8, Flecks(Colour.Bark, 100, 5));
    }

    /// <summary>
    /// Only the five points of the ridge move with lower, and a larger value sinks the hill: 70
    /// takes its first point from 900 to 970. The other corners stay at 1400, and the sides go past
    /// the screen, so only the ridge is seen.
    /// </summary>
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
