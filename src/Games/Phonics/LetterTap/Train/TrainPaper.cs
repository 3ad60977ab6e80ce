using Corvanta.Look.Games.NumberTrain;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The train and its country.</summary>
static class TrainPaper
{
    /// <summary>Wagons and engine are drawn so many times their usual size.</summary>
    public const float Size = 1.25f;
    public const float Rails = 880;
    public const float ArchPitch = 476;

    public static readonly Sheet Far = new("letter-tap-country");

    /// <summary>What the camera comes close to.</summary>
    public static readonly Sheet Near = new("letter-tap-wagons") { Zoom = 1.8f };

    public static readonly Sprite Sky = Far.Add("sky", DrawSky, area: new SKRect(0, 0, 1920, 820));
    public static readonly Sprite Trees = Far.Add("trees", DrawTrees, area: new SKRect(0, 280, 1000, 780));
    public static readonly Sprite Valley = Far.Add("valley", DrawValley, area: new SKRect(0, 660, 1920, 1200));
    public static readonly Sprite Cloud = Far.Add(
        "cloud",
        c => Props.Cloud(c, 300, 150, .9f),
        area: new SKRect(140, 0, 480, 260)
    );
    public static readonly Sprite Arch = Far.Add(
        "arch",
        c => TrainParts.Viaduct(c, Rails + 12, "#A5728A", ArchPitch - 90),
        area: new SKRect(500, Rails - 10, 504 + ArchPitch, 1200)
    );
    public static readonly Sprite Engine = Far.Add(
        "engine",
        c => TrainParts.Engine(c, 0, 0, Size, Colour.Moss, Colour.Coral)
    );

    /// <summary>It is shown small, so that it has this size when the camera has come close.</summary>
    public static readonly DoorPaper Card = new(
        null,
        null,
        Far.Add("card", DrawCard),
        new Vector2(0, 3.2f),
        new Vector2(7.4f, 7.4f)
    )
    {
        Pot = new Vector2(4.3f, -0.3f),
        Paints = [CommonPaper.Red, CommonPaper.Green, CommonPaper.Blue],
    };

    public static readonly Sprite Wheel = Near.Add("wheel", c => TrainParts.Wheel(c, 0, 0, 46 * Size));
    public static readonly Sprite Duck = Near.Add(
        "duck",
        c => c.Sticker("duck", 0, 0, 200, 0, 3),
        area: new SKRect(-110, -110, 110, 110)
    );
    public static readonly Sprite Egg = Near.Add("egg", DrawEgg);
    public static readonly Sprite Star = Near.Add("star", c => c.Cut(Craft.Star(-6, -20, 48), Colour.Cream, 3));
    public static readonly Sprite Shutter = Near.Add("shutter", WagonPaper.Shutter, lift: 4);
    public static readonly (Sprite Body, Sprite Roof)[] Wagons =
    [
        Wagon("house", Colour.Teal, WagonPaper.Tiles),
        Wagon("market", Colour.Plum, WagonPaper.Awning),
        Wagon("barrel", Colour.Moss, WagonPaper.Barrel),
    ];

    static (Sprite, Sprite) Wagon(string name, string wall, Action<SKCanvas> roof) =>
        (
            Near.Add(
                $"{name} wagon",
                c =>
                {
                    using var _ = c.At(0, 0, Size);
                    WagonPaper.Body(c, wall);
                }
            ),
            Near.Add(
                $"{name} roof",
                c =>
                {
                    using var _ = c.At(0, 0, Size);
                    WagonPaper.OpenShutters(c);
                    roof(c);
                }
            )
        );

    static void DrawEgg(SKCanvas c)
    {
        var shell = Blob(0, -84, 50, -44, 64, 20, 36, 66, 0, 76, -36, 66, -64, 20, -50, -44);
        c.Cut(shell, Colour.Egg, 7, Dots(Colour.Teal, 7, 34, .6f));
    }

    static void DrawCard(SKCanvas c)
    {
        c.Cut(Box(-440, -390, 880, 780, 50), Colour.Marigold, 12, Stripes(Colour.Cream, 8, 36, 45, .4f));
        c.Cut(Box(-410, -360, 820, 720, 36), Colour.Cream, 3);
    }

    static void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#F7D07A", "#FBEBC4", 620);
        c.Cut(Oval(776, 450, 410), "#FDF0CC", 6, null, 1, .5f);
        c.Cut(Oval(776, 450, 316), "#FFF6DF", 3, null, 1, .3f);
        Backdrop.Hills(c, "#E4BFA8", 8, 8, null, 560, 430, 500, 390, 520, 430, 560, 470);
        Backdrop.Hills(c, "#D99A5B", 9, 8, Leaves("#BF7A40", 60, .35f), 640, 600, 540, 620, 570, 640, 560, 600);
    }

    static void DrawTrees(SKCanvas c)
    {
        Props.Tree(c, 170, 760, 1.1f, "#D9713F", 0);
        Props.Tree(c, 450, 760, .9f, "#B9642F", 2);
        Props.Tree(c, 800, 760, 1.2f, "#E9A23B", 0);
    }

    static void DrawValley(SKCanvas c)
    {
        Backdrop.Hills(c, "#C98446", 9, 7, Leaves("#A5602F", 56, .4f), 730, 705, 720, 700, 730, 710, 700, 720);
        Backdrop.Hills(c, "#8C9A55", 10, 7, Leaves("#6E7F47", 50, .4f), 955, 925, 945, 915, 945, 925, 955, 935);
        Backdrop.WaveEdge(c, 1110, "#6FB1AC", 170, 10, 40, 8, Prints.Ripples(Colour.Cream, 60, .5f));
    }
}
