using Corvanta.Look.Paper;
using Corvanta.Look.Worlds.Travel;
using SkiaSharp;

namespace Corvanta.HQ.Memories;

/// <summary>A part of the story that a child can see again.</summary>
/// <param name="ProgressLevel">From which on.</param>
/// <param name="Scene">The one that tells it.</param>
public sealed record Memory(int ProgressLevel, string Scene, Sprite Picture)
{
    public static readonly Sheet Sheet = new("memories");

    public static readonly Sprite Locked = Sheet.Add(
        "locked",
        c => HeadquartersPictures.Memory(c, 0, 0, 1, null, Colour.Kraft),
        lift: 8
    );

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
        OfPlace(11, 4, Colour.Teal, "SouthAfrica"),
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

    static void DrawCompass(SKCanvas c) => HeadquartersPictures.Compass(c, 0, 2, 54, 24);

    static void DrawKey(SKCanvas c)
    {
        c.RotateDegrees(24);
        HeadquartersPictures.BigKey(c, -14, 4, .3f, Colour.Marigold, 1, 1);
    }

    static void DrawBunny(SKCanvas c) => Zoo.Head(c, 0, 26, .62f, Zoo.Bunny, "happy");

    static void DrawDoor(SKCanvas c)
    {
        c.Translate(0, 72);
        c.Scale(.42f);
        HeadquartersPictures.StarDoorFrame(c);
        HeadquartersPictures.StarDoor(c);
    }
}
