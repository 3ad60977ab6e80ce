using Corvanta.Look.Paper;
using Corvanta.Look.Worlds.Travel;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.HQ.Memories;

/// <summary>A part of the story that a child can see again.</summary>
/// <param name="ProgressLevel">From which on.</param>
/// <param name="Scene">The one that tells it.</param>
public sealed record Memory(int ProgressLevel, string Scene, Sprite Picture)
{
    public static readonly Sheet Sheet = new("memories");
    public static readonly Sheet WallSheet = new("memories wall");

    public static readonly Sprite Locked = Sheet.Add(
        "locked",
        c => HeadquartersPictures.Memory(c, 0, 0, 1, null, Colour.Kraft),
        lift: 8
    );

    /// <summary>The wall on which they all hang, in two rows.</summary>
    public static readonly Sprite Wall = WallSheet.Add("wall", DrawWall, area: Sheet.WholeScreen);

    /// <summary>In the order in which they are earned.</summary>
    public static IReadOnlyList<Memory> All { get; } =
    [
        Of(0, "LostCompassIntro", Colour.Coral, "#C9BBD8", DrawCompass),
        Of(1, "FirstZoreComic", Colour.Marigold, "#A9CDBD", c => HeadquartersPictures.Zore(c, 0, 0, 52)),
        Of(1, "FirstKeyBitComic", Colour.Rose, "#F6DDB4", DrawKey),
        OfPlace(2, 1, Colour.Coral, "AustraliaReef_OX"),
        Of(3, "FirstBunnyComic", Colour.Leaf, "#C9BBD8", DrawBunny),
        OfPlace(5, 2, Colour.Marigold, "Canada"),
        OfPlace(8, 3, Colour.Rose, "BrazilAmazon"),
        Of(11, "StoryComic4", Colour.Teal, "#EBC596", DrawElephant),
        OfPlace(14, 5, Colour.Coral, "Egypt"),
        OfPlace(17, 6, Colour.Marigold, "AustraliaReef"),
        OfPlace(20, 7, Colour.Lilac, "Moon"),
        Of(23, "StoryComic8", Colour.Rose, "#EBC596", DrawDoor),
    ];

    static Memory OfPlace(int level, int story, string frame, string place) =>
        new(
            level,
            $"StoryComic{story}",
            Sheet.Add($"story {story}", c => HeadquartersPictures.Memory(c, 0, 0, 1, place, frame), lift: 8)
        );

    static Memory Of(int level, string scene, string frame, string paper, Action<SKCanvas> picture) =>
        new(level, scene, Sheet.Add(scene, c => HeadquartersPictures.Memory(c, frame, paper, picture), lift: 8));

    static void DrawWall(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#2F6E7C", 0, Stripes("#3B7E8B", 60, 150, 90, .6f), 0);
        Cut(c, Box(-40, 1096, 2000, 140, 0), "#8A5550", 10, Wood(Colour.Ink, 30, .2f));
        Cut(c, Box(-40, 1070, 2000, 34, 4), Tone("#8A5550", .35f), 6);
        foreach (var y in new[] { 290, 690 })
            Ink(c, D($"M-20 {y - 30} Q960 {y + 40} 1940 {y - 30}"), Colour.Cream, 5, .9f);
        LampGlow(c, Screen.Width, Screen.Height, .5f, .3f);
    }

    static void DrawCompass(SKCanvas c) => HeadquartersPictures.Compass(c, 0, 2, 54, 24);

    static void DrawKey(SKCanvas c)
    {
        c.RotateDegrees(24);
        HeadquartersPictures.BigKey(c, -14, 4, .3f, Colour.Marigold, 1, 1);
    }

    static void DrawBunny(SKCanvas c) => Zoo.Head(c, 0, 26, .62f, Zoo.Bunny, "happy");

    static void DrawElephant(SKCanvas c) => Zoo.Head(c, 0, 2, .62f, Zoo.Elephant);

    static void DrawDoor(SKCanvas c)
    {
        c.Translate(0, 72);
        c.Scale(.42f);
        HeadquartersPictures.StarDoorFrame(c);
        HeadquartersPictures.StarDoor(c);
    }
}
