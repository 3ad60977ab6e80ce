namespace Corvanta.Look.Screens;

/// <summary>The seaside fair, with the upper half of a big wheel in whose cabins the avatars ride.</summary>
public static class FairScenery
{
    public const float Radius = 920;
    public const int Spokes = 16;

    public static Sheet Sheet { get; } = new("fair");

    public static SKPoint Hub => new(960, 1190);

    public static Sprite Seaside { get; } = Sheet.Add("seaside", AvatarScreen.Seaside, area: Sheet.WholeScreen);

    /// <summary>Upright from the hub, with its share of the rim.</summary>
    public static Sprite Spoke { get; } =
        Sheet.Add("spoke", DrawSpoke, lift: 7, area: new SKRect(-200, -Radius - 30, 200, -200));

    /// <summary>What an avatar hangs by, from its pin down.</summary>
    public static Sprite Hanger { get; } = Sheet.Add("hanger", DrawHanger, lift: 4);

    /// <summary>In front of the wheel. Its pivot is the screen's upper left.</summary>
    public static Sprite Dune { get; } =
        Sheet.Add("dune", DrawDune, area: new SKRect(0, 940, Screen.Width, Screen.Height));

    /// <summary>A camera, for a button of radius 74.</summary>
    public static Sprite Camera { get; } = Sheet.Add("camera", DrawCamera);

    static void DrawSpoke(SKCanvas c)
    {
        const float half = 180f / Spokes + .3f;
        c.Cut(Box(-7, -Radius, 14, Radius, 0), Colour.Cream, 0, null, .4f);
        c.Cut(Arc(Radius * .62f, 24), Colour.Marigold, 2);
        c.Cut(Arc(Radius, 40), Colour.Cream, 2, Stripes(Colour.Coral, 18, 52, 45, .6f));
        c.Fill(Oval(0, -Radius * .62f, 26), "#FFE6A0", .5f, 9);
        c.Cut(Oval(0, -Radius * .62f, 16), "#FFF0BE", 2, null, 0);

        static SKPath Arc(float r, float width)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(half));
            return Strip(D($"M{-r * sin} {-r * cos} A{r} {r} 0 0 1 {r * sin} {-r * cos}"), width, false);
        }
    }

    static void DrawHanger(SKCanvas c)
    {
        c.Cut(Strip(Line(0, 0, 0, 60), 22), Colour.Bark, 0);
        c.Brad(0, 0, 12);
    }

    static void DrawCamera(SKCanvas c)
    {
        c.Cut(Join(Box(-44, -22, 88, 58, 12), Poly(5, -20, -18, -13, -36, 13, -36, 20, -18)), Colour.Cream, 3);
        c.Cut(Oval(0, 7, 21), Colour.Ink, 1);
        c.Cut(Oval(0, 7, 13), Colour.Egg, 1);
        c.Cut(Oval(31, -10, 5), Colour.Coral, .5f, null, 0);
    }

    static void DrawDune(SKCanvas c)
    {
        c.Cut(Scallop(Hub.X, Hub.Y, 240, 22, .035f), Colour.Coral, 14, Dots(Colour.Marigold, 5, 32, .7f));
        c.Cut(Scallop(Hub.X, Hub.Y, 172, 18, .035f), Colour.Cream, 6);
        var sand = Backdrop.HillShape(120, 975, 420, 1050, 760, 1130, 1160, 1130, 1500, 1050, 1800, 975);
        c.Torn(sand, "#E2B277", 12, 8, Dots(Colour.Bark, 3, 44, .3f));
        Props.Grass(c, 380, 1150, 1);
        Props.Grass(c, 1560, 1130, .8f);
        Props.Fern(c, 1905, 1290, .8f, -12, "#2A2A4C", 12);
    }
}
