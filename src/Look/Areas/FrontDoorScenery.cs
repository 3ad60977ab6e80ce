using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>Robin's house in loose parts, all in their colours of the day.</summary>
public static class FrontDoorScenery
{
    const string Lamplight = "#FFE9B0";

    public static Sheet Sheet { get; } = new("front-door");

    /// <summary>Like all down to the leaves, it hangs from the upper left corner of the screen.</summary>
    public static Sprite Sky { get; } =
        Sheet.Add("sky", c => Backdrop.Sky(c, "#A9D8D0", "#F8EBCB", 700), area: new(0, 0, 1920, 900));
    public static Sprite Stars { get; } =
        Sheet.Add("stars", c => NightStars(c, 0, 1920, 19), area: new(0, 0, 1920, 440));
    public static Sprite Land { get; } = Sheet.Add("land", DrawLand, area: new(0, 400, 1920, 1200));
    public static Sprite House { get; } = Sheet.Add("house", DrawHouse, area: new(290, 0, 1740, 1200));
    public static Sprite Beam { get; } =
        Sheet.Add(
            "beam",
            c => c.Fill(D("M880 1000 L820 1210 H1330 L1150 1000Z"), Lamplight, .45f, 6),
            area: new(790, 980, 1360, 1200)
        );
    public static Sprite Leaves { get; } =
        Sheet.Add("leaves", c => LeafFrame(c, 1920, "#1F3F4A", "#2A2A4C", true), area: Sheet.WholeScreen);

    /// <summary>These three hang from the upper end of their threads.</summary>
    public static Sprite Sun { get; } =
        Sheet.Add("sun", c => Props.Sun(c, 0, 300, 72, 0), area: new(-150, 0, 160, 460));
    public static Sprite Moon { get; } =
        Sheet.Add("moon", c => Backdrop.CrescentMoon(c, 0, 300, 88, 0, Colour.Cream), area: new(-150, 0, 160, 460));
    public static Sprite Cloud { get; } =
        Sheet.Add("cloud", c => Props.Cloud(c, 0, 380, .9f, 0), area: new(-190, 0, 200, 470));

    /// <summary>The pivot is the middle of the sill.</summary>
    public static Sprite Doorway { get; } = Sheet.Add("doorway", FrontDoor.Doorway, area: new(-160, -570, 160, 4));

    public static Sprite Doormat { get; } = Sheet.Add("doormat", FrontDoor.Doormat);

    /// <summary>The pivot is the foot of its hinge.</summary>
    public static Sprite Leaf { get; } =
        Sheet.Add(
            "leaf",
            c =>
            {
                using var _ = c.At(153, 0);
                FrontDoor.Leaf(c, Colour.Coral);
            },
            area: new(-6, -570, 320, 2)
        );
    public static Sprite Knocker { get; } = Sheet.Add("knocker", c => FrontDoor.Knocker(c, 0));
    public static Sprite Rosette { get; } =
        Sheet.Add("rosette", c => c.Cut(Minus(Scallop(0, 0, 112, 12, .12f), Oval(0, 0, 86)), Lamplight, 2));
    public static Sprite Window { get; } = Sheet.Add("window", c => FrontDoor.Window(c, 0, 0, .88f));
    public static Sprite Lamp { get; } = Sheet.Add("lamp", c => FrontDoor.Lamp(c, 0, 0, .96f, false));
    public static Sprite LitLamp { get; } = Sheet.Add("lit lamp", c => FrontDoor.Lamp(c, 0, 0, .96f, true));
    public static Sprite Bush { get; } = Sheet.Add("bush", c => FrontDoor.Bush(c, 0, 0, 1.16f));
    public static Sprite SmallBush { get; } =
        Sheet.Add("small bush", c => FrontDoor.Bush(c, 0, 0, .7f, new PieceLook(A: Colour.Leaf, B: Colour.Coral)));
    public static Sprite PostBox { get; } = Sheet.Add("post box", c => Props.PostBox(c, 0, 0, 1.1f));

    public static Vector2 Corner => Screen.Spot(0, 0);
    public static Vector2 Mat => Screen.Spot(1010, 1046);
    public static Vector2 Sill => Screen.Spot(1008, 960);

    static void DrawLand(SKCanvas c)
    {
        FrontDoor.Land(c);
        FrontDoor.Flowers(c);
    }

    static void DrawHouse(SKCanvas c)
    {
        FrontDoor.House(c);
        using (c.At(1008, 960))
            FrontDoor.Frame(c);
        using (c.At(1008, 960))
            FrontDoor.Steps(c);
        FrontDoor.SteppingStones(c);
    }
}
