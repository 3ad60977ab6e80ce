using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Travels.CargoPlane;

/// <summary>Fields like a patched blanket, a railway before them, and where everything stands.</summary>
static class Countryside
{
    /// <summary>Orders, back to front.</summary>
    public const int Clouds = 2;
    public const int Train = 30;

    /// <summary>It sinks into a wagon, and never hides the word behind the plane.</summary>
    public const int Parcel = Train + 4;
    public const int Plane = 45;
    public const int Buttons = 80;

    public static readonly Sheet Sheet = new("parcel countryside");

    public static readonly Sprite Fields = Sheet.Add("fields", DrawFields, area: Sheet.WholeScreen);
    public static readonly Sprite Cloud = Sheet.Add("cloud", c => Props.Cloud(c, 0, 0, 1));
    public static readonly Sprite Arrow = Sheet.Add(
        "arrow",
        c => c.Button(0, 0, 92, Colour.Coral, sign => sign.Cut(Poly(8, -34, -44, 46, 0, -34, 44), Colour.Cream, 4), 0),
        lift: 12
    );
    public static readonly Sprite Shadow = Sheet.Add("shadow", c => c.Ground(0, 0, 210));

    public static readonly Vector2 Corner = Screen.Spot(0, 0);

    /// <summary>Higher than all that the wagons carry.</summary>
    public static readonly Vector2 ArrowLeft = Screen.Spot(112, 480);

    /// <inheritdoc cref="ArrowLeft"/>
    public static readonly Vector2 ArrowRight = Screen.Spot(1808, 480);

    /// <summary>The middle wagon's place on the rails.</summary>
    public static readonly Vector2 Station = Screen.Spot(800, 1062);

    public static readonly Vector2 FlyingIn = Screen.Spot(-700, 240);
    public static readonly Vector2 OverStation = Screen.Spot(1400, 222);
    public static readonly Vector2 FlyingOut = Screen.Spot(3300, 60);

    /// <summary>A parcel hangs so high over the rails until a wagon is there.</summary>
    public static readonly float Hanging = Screen.Spot(0, 600).Y;

    /// <summary>Before the train, where nothing covers it.</summary>
    public static readonly float Shadows = Screen.Spot(0, 1128).Y;

    /// <summary>Between two wagons of a train that stands at its station, so that the child has to choose.</summary>
    public static readonly IReadOnlyList<float> Landings =
    [
        Screen.Spot(1003, 0).X,
        Screen.Spot(597, 0).X,
        Screen.Spot(1003, 0).X,
        Screen.Spot(1409, 0).X,
        Screen.Spot(597, 0).X,
        Screen.Spot(1003, 0).X,
    ];

    static readonly (string Colour, Print Print)[] fields =
    [
        ("#EBC26E", Stripes("#D8A653", 8, 24, 62, .5f)),
        ("#C9CF86", Dots("#A9B868", 5, 26, .6f)),
        ("#F2D48D", Stripes("#E0B468", 6, 20, -50, .5f)),
        ("#E0A65A", Check("#F2D48D", 34, .35f)),
        ("#B9C77E", Stripes("#9DB264", 8, 26, 20, .5f)),
        ("#F0CB7C", Dots("#D8A653", 4, 22, .6f)),
    ];

    static void DrawFields(SKCanvas c)
    {
        Backdrop.Sky(c, "#8EC7DA", "#F1EBCF", 760);
        Backdrop.Hills(c, "#D9D9B4", 8, 8, null, 740, 690, 720, 670, 700, 680, 730);
        float[] fences = [-140, 260, 560, 960, 1290, 1640, 2080];
        foreach (var (number, (colour, print)) in fields.Index())
        {
            var (left, right) = (fences[number], fences[number + 1]);
            c.Cut(
                Poly(
                    10,
                    left + 30,
                    752 + number * 37 % 30,
                    right + 36,
                    746 + number * 53 % 32,
                    right - 60,
                    1000,
                    left - 66,
                    1000
                ),
                colour,
                7,
                print,
                1.6f
            );
        }
        using (c.At(1330, 772, .5f))
            DrawFarm(c);
        Props.Tree(c, 640, 790, .42f, Colour.Moss, 0);
        Props.Tree(c, 700, 800, .32f, Tone(Colour.Moss, .1f), 0);
        DrawRails(c);
    }

    static void DrawFarm(SKCanvas c)
    {
        Props.House(c, 0, 0, 250, 190, Colour.Cream, Colour.Coral, 0);
        c.Cut(Box(-40, -110, 80, 116, 6), Colour.Teal, 4);
        Props.Tree(c, -220, 20, .9f, Colour.Moss, 2);
        Props.Tree(c, -310, 24, .7f, Tone(Colour.Leaf, -.1f), 2);
    }

    static void DrawRails(SKCanvas c)
    {
        c.TornWide(
            Blob(-120, 1010, 500, 996, 1200, 1008, 2040, 996, 2040, 1300, -120, 1300),
            "#A98C6C",
            12,
            7,
            Flecks("#D3B48A", 500, 11)
        );
        for (var sleeper = -10; sleeper < 1940; sleeper += 74)
            c.Cut(Box(sleeper, 1064, 46, 34, 4), Colour.Bark, 3);
        c.Cut(Box(-20, 1060, 1960, 14, 3), "#8F86A8", 5);
    }
}
