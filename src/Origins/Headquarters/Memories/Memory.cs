using Corvanta.Look.Paper;
using Corvanta.Look.Worlds.Travel;
using Corvanta.ProgressionSystem.Impl;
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

    /// <summary>They hang on it with clips, as far below it as <see cref="BelowLine"/> says at their usual size.</summary>
    public static readonly Sprite Line = WallSheet.Add(
        "line",
        c => c.Ink(D("M-980 -30 Q0 40 980 -30"), Colour.Cream, 5, .9f)
    );

    public const float BelowLine = 0.68f;

    /// <summary>The wall on which they all hang.</summary>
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

    /// <summary>So many of them, from the first one on, have been told to the child.</summary>
    public static int CountTold =>
        All.Count(memory =>
            memory.ProgressLevel <= Rewards.LevelReached
            || memory.Scene == ProfileSceneSelector.FirstZoreStory && ProgressEventCheckHandler.HasToldOfZore
        );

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
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#2F6E7C", 0, Stripes("#3B7E8B", 60, 150, 90, .6f), 0);
        c.Cut(Box(-40, 1016, 2000, 220, 0), "#8A5550", 10, Wood(Colour.Ink, 30, .2f));
        c.Cut(Box(-40, 990, 2000, 34, 4), Tone("#8A5550", .35f), 6);
        c.Cut(Oval(960, 1160, 620, 100), Colour.Coral, 3, Stripes(Colour.Marigold, 18, 74, 0, .6f));
        DrawSofa(c, 360, 1150);
        DrawShelf(c, 1560, 1140);
        c.LampGlow(Screen.Width, Screen.Height, .5f, .3f);
    }

    // For whoever listens to a story.
    static void DrawSofa(SKCanvas c, float x, float y)
    {
        c.Ground(x, y, 560);
        c.Cut(Box(x - 250, y - 190, 500, 150, 46), "#B9506A", 9, Dots("#D07088", 6, 44, .6f));
        c.Cut(Box(x - 230, y - 96, 460, 78, 24), "#D0687F", 7);
        foreach (var side in (int[])[-1, 1])
            c.Cut(Box(x + side * 238 - 46, y - 130, 92, 122, 34), "#A84460", 8);
        c.Cut(Box(x + 70, y - 150, 96, 84, 20), Colour.Marigold, 6, Stripes(Colour.Cream, 7, 26, 20, .7f));
    }

    // What the two have brought home.
    static void DrawShelf(SKCanvas c, float x, float y)
    {
        c.Cut(Box(x - 200, y - 120, 400, 140, 10), Colour.Kraft, 10, Wood(Colour.Bark, 12, .4f));
        c.Hole(Box(x - 178, y - 100, 356, 100, 6), Colour.Bark, 8);
        foreach (
            var (i, paper) in new[] { Colour.Teal, Colour.Coral, Colour.Leaf, Colour.Lilac, Colour.Marigold }.Index()
        )
            c.Cut(Box(x - 168 + i * 38, y - 84 + i % 3 * 8, 33, 84 - i % 3 * 8, 4), paper, 4);
        c.Cut(Star(x + 100, y - 40, 38), Colour.Marigold, 5);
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
