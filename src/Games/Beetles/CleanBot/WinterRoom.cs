using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>A warm room on a winter evening, with a place for a tree.</summary>
static class WinterRoom
{
    const string Wood = "#7C3A3E";
    const float TreeSize = 0.96f;

    // From the foot of the tree.
    const float LowestBough = 1.2f;
    const float HighestBough = 5.6f;

    static readonly string[] baubleColours = [Colour.Marigold, Colour.Egg, Colour.Lilac, Colour.Rose, Colour.Leaf];

    public static readonly Sheet Sheet = new("winter-room");

    public static readonly Sprite Room = Sheet.Add("room", DrawRoom, area: Sheet.WholeScreen);
    public static readonly Sprite Porch = Sheet.Add("porch", DrawPorch);
    public static readonly Sprite Door = Sheet.Add("door", DrawDoor, lift: 7);
    public static readonly Sprite Bag = Sheet.Add("bag", DrawBag, lift: 8);
    public static readonly Sprite Present = Sheet.Add("present", c => DrawPresent(c, open: 0), lift: 7);
    public static readonly Sprite OpenPresent = Sheet.Add("open present", c => DrawPresent(c, open: 1), lift: 7);
    public static readonly Sprite Tree = Sheet.Add("tree", c => CleaningParts.Tree(c, 0, 0, TreeSize), lift: 12);

    /// <summary>Every second lamp of the tree, and the others.</summary>
    public static readonly Sprite[] TreeLamps =
    [
        .. new[] { 0, 1 }.Select(first => Sheet.Add($"tree lamps {first}", c => DrawLamps(c, first), lift: 3)),
    ];

    // The hooks in the middle of the tree come first.
    static readonly int[] fullest = [3, 4, 1, 5, 0, 2, 6];

    static readonly Sprite[] baubles =
    [
        .. baubleColours.Select((colour, i) => Sheet.Add($"bauble {i}", c => DrawBauble(c, colour), lift: 8)),
    ];

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 Hinge = Screen.Spot(120, 965);
    public static readonly Vector2 PorchFoot = Screen.Spot(285, 965);
    public static readonly Vector2 InPorch = Screen.Spot(290, 975);
    public static readonly Vector2 Elf = Screen.Spot(820, 1110);
    public static readonly Vector2 BesideTree = Screen.Spot(600, 1120);
    public static readonly Vector2 BagPlace = Screen.Spot(1060, 1130);
    public static readonly Vector2 PresentPlace = Screen.Spot(1720, 1120);
    public static readonly Vector2 BesideElf = Screen.Spot(836, 1140);
    public static readonly Vector2 TreeFoot = Screen.Spot(1390, 1080);

    /// <summary>Where the elf holds up what it has been brought.</summary>
    public static readonly Vector2 Check = Screen.Spot(1130, 600);

    public static Sprite Bauble(int number) => baubles[number % baubles.Length];

    /// <summary>Where so many baubles later one hangs on the tree.</summary>
    public static Vector2 OnTree(int number)
    {
        var place = CleaningParts.BaublePlace(fullest[number % fullest.Length]);
        return TreeFoot + new Vector2(place.X, -place.Y) * TreeSize / Screen.PixelsPerUnit;
    }

    /// <summary>All over the tree, so that each touch is near one.</summary>
    public static IEnumerable<Vector2> Twigs
    {
        get
        {
            // So near to this room, a whole unit would leave gaps.
            const float apart = 0.95f;
            for (var height = LowestBough; height < HighestBough + apart / 2; height += apart)
            for (var side = -2; side <= 2; side++)
                if (Math.Abs(side) < HalfWidthAt(height) + 0.5f)
                    yield return TreeFoot + new Vector2(side * apart, height);
        }
    }

    /// <summary>Of the boughs, if it is near them at all.</summary>
    public static Vector2? NearestOnTree(Vector2 place)
    {
        const float near = 2;

        var from = place - TreeFoot;
        var height = Math.Clamp(from.Y, LowestBough, HighestBough);
        var half = HalfWidthAt(height);
        var nearest = new Vector2(Math.Clamp(from.X, -half, half), height);
        return Vector2.Distance(nearest, from) < near ? TreeFoot + nearest : null;
    }

    static float HalfWidthAt(float height)
    {
        const float widest = 2.1f;
        return widest * (1 - 0.85f * (height - LowestBough) / (HighestBough - LowestBough));
    }

    // On four chains that hang from side to side.
    static void DrawLamps(SKCanvas c, int first)
    {
        foreach (var (height, reach) in new[] { (-150, 205), (-330, 160), (-460, 112), (-572, 70) })
            for (var x = -reach + first * 32; x <= reach; x += 64)
            {
                var sag = 34 * (1 - (float)x * x / (reach * reach));
                c.Cut(Oval(x, height + sag, 13), first == 0 ? Colour.Marigold : Colour.Rose, 3);
                c.Cut(Oval(x - 3, height + sag - 3, 5), Colour.Cream, 0);
            }
    }

    static void DrawRoom(SKCanvas c)
    {
        Backdrop.Sky(c, "#A63F44", "#C9604E", 960, Dots(Colour.Cream, 4, 60, .4f));
        var window = Oval(1180, 560, 210);
        using (c.InHole(window, "#2C3A66", 12))
        {
            Flecks(Colour.Cream, 40, 7, 5)(c, new SKRect(960, 340, 1400, 780));
            c.Cut(Oval(1140, 790, 260, 120), Colour.Cream, 5);
        }
        c.Cut(Minus(Oval(1180, 560, 232), Oval(1180, 560, 204)), Colour.Cream, 6);
        c.Cut(Box(1174, 350, 12, 420, 4), Colour.Cream, 3);
        Backdrop.Floor(c, 940, Wood, Prints.Boards("#5B2740"), Colour.Cream);
        c.Cut(Oval(1120, 1110, 660, 84), Colour.Moss, 5, Stripes(Colour.Cream, 14, 80, 0, .35f));
        c.Cut(Oval(1120, 1106, 560, 60), Tone(Colour.Moss, .25f), 2);
    }

    static void DrawPorch(SKCanvas c)
    {
        c.Cut(Arch(212, 640), Colour.Cream, 9, Stripes(Colour.Sand, 6, 44, 90, .5f));
        using var _ = c.InHole(Arch(165, 560), "#2C3A66", 14);
        Flecks(Colour.Cream, 40, 7, 4)(c, new SKRect(-165, -560, 165, 0));
    }

    // Hangs at its left edge.
    static void DrawDoor(SKCanvas c)
    {
        c.Cut(Move(Arch(165, 560), 165, 0), Colour.Pine, 7, Stripes(Tone(Colour.Pine, .2f), 7, 66, 0, .5f));
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            c.Cut(Oval(165 + 74 * cos, -350 + 74 * sin, 27), i % 3 == 0 ? Colour.Coral : Colour.Leaf, 4);
        }
        c.Cut(Oval(292, -250, 15), Colour.Marigold, 4);
    }

    static SKPath Arch(float half, float height) =>
        D($"M{-half} 0 V{-height + half} Q{-half} {-height} 0 {-height} Q{half} {-height} {half} {-height + half} V0Z");

    static void DrawBag(SKCanvas c)
    {
        c.Ground(0, 0, 190);
        c.Cut(Oval(0, -176, 84, 24), Tone(Colour.Kraft, -.4f), 3);
        c.Cut(
            D("M-86 -176 Q-126 -70 -104 -6 Q0 14 104 -6 Q126 -70 86 -176 Q0 -140 -86 -176Z"),
            Colour.Kraft,
            9,
            Check(Colour.Sand, 40, .3f)
        );
        c.Cut(Strip(D("M-92 -150 Q0 -112 92 -150"), 15), Colour.Coral, 4);
        c.Cut(Star(0, -66, 38, 5, .5f), Colour.Marigold, 4);
    }

    static void DrawPresent(SKCanvas c, float open) => GameParts.Present(c, 0, 0, 1, Colour.Egg, Colour.Coral, open);

    static void DrawBauble(SKCanvas c, string colour)
    {
        const float radius = 132;
        CleaningParts.Bauble(c, 0, 0, radius, "", colour);
        c.Cut(Scallop(0, 0, radius * .68f, 16, .03f), Colour.Cream, 3);
    }
}
