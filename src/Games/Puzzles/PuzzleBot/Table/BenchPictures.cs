using Corvanta.Look.Games.PuzzleBot;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>All paper of the puzzle that is the same in each game.</summary>
static class BenchPictures
{
    const string Blue = "#2C6F7C";

    static readonly string[] bitColours = [Colour.Coral, Colour.Marigold, Colour.Leaf, Colour.Egg];

    public static readonly Sheet Sheet = new("puzzle-bench");

    public static readonly Sprite Plan = Sheet.Add("plan", DrawPlan, area: Sheet.WholeScreen);
    public static readonly Sprite DrawnBot = Sheet.Add("drawn bot", c => PuzzleParts.Plan(c, 0, 0, 1.2f));
    public static readonly Sprite Cloth = Sheet.Add("cloth", DrawCloth, area: new SKRect(1360, -120, 1712, 1320));
    public static readonly Sprite Room = Sheet.Add("room", DrawRoom, area: Sheet.WholeScreen);
    public static readonly Sprite Chest = Sheet.Add("chest", DrawChest, lift: 9);
    public static readonly Sprite Door = Sheet.Add("door", DrawDoor, lift: 6);
    public static readonly Sprite[] Bits =
    [
        .. Enumerable.Range(0, 4).Select(i => Sheet.Add($"bit {i}", c => DrawBit(c, i), lift: 5)),
    ];

    /// <summary>What the puzzle shows if it has no other picture.</summary>
    public static Texture Portrait()
    {
        const int size = 768;
        return Texture.Drawn(
            size,
            size,
            c =>
            {
                c.DrawColor(Rgb("#F9DFA8"));
                Prints.Rays(size / 2, size / 2, Colour.Marigold, 14, .5f)(c, new SKRect(0, 0, size, size));
                c.Cut(Blob(-60, 600, 200, 540, 480, 590, 820, 540, 820, 900, -60, 900), Colour.Leaf, 8);
                Bots.Front.Draw(
                    c,
                    size / 2,
                    690,
                    3.05f,
                    new Pose
                    {
                        Shell = Colour.Teal,
                        Eyes = "happy",
                        Mouth = "open",
                    }
                );
            },
            "Patch"
        );
    }

    static void DrawPlan(SKCanvas c)
    {
        Backdrop.Sky(c, Blue, "#2A6272", 1200, DrawGrid);
        c.LampGlow(Screen.Width, Screen.Height, .34f, .2f);
    }

    static void DrawGrid(SKCanvas c, SKRect area)
    {
        for (var i = 0; i < 34; i++)
        {
            var width = i % 4 == 0 ? 3 : 1.6f;
            c.Fill(Box(i * 60, 0, width, 1200, 0), Colour.Egg, .26f);
            c.Fill(Box(0, i * 60, 1920, width, 0), Colour.Egg, .26f);
        }
    }

    static void DrawCloth(SKCanvas c)
    {
        c.Cut(Box(1370, -200, 330, 1600, 20), "#D7654B", 9, Stripes(Tone(Colour.Coral, .26f), 10, 60, 90, .45f));
        foreach (var x in new[] { 1362, 1684 })
            c.Cut(Box(x, -200, 24, 1600, 8), Colour.Kraft, 4);
    }

    static void DrawRoom(SKCanvas c)
    {
        Backdrop.Sky(c, "#CDBBDD", "#E7D3DD", 1000, Prints.PegHoles("#A893BF"));
        PuzzleParts.Plan(c, 960, 420, 1.5f, Colour.Plum, .35f);
        c.Cut(Box(-20, 960, 1960, 300, 0), Colour.Kraft, 10, Prints.Boards(Colour.Bark));
        c.Cut(Box(-20, 944, 1960, 26, 4), Colour.Cream, 5);
        c.LampGlow(Screen.Width, Screen.Height, .36f, .2f);
    }

    // Its inside is 300 wide, and begins 170 left of its middle.
    static void DrawChest(SKCanvas c)
    {
        c.Ground(0, 0, 420);
        foreach (var side in new[] { -1, 1 })
            c.Cut(Box(side * 130 - 34, -34, 68, 40, 12), Tone(Colour.Teal, -.3f), 4);
        c.Cut(Box(-200, -390, 400, 370, 46), Colour.Teal, 9, Stripes(Tone(Colour.Teal, .2f), 7, 46, 90, .4f));
        using (c.At(0, -386, 1.5f))
            Faces.Curl(c, Colour.Marigold);
        c.Hole(Box(-150, -340, 300, 270, 30), "#3A2A4C", 12);
        for (var i = 0; i < 4; i++)
            using (c.At(-70 + i % 2 * 130, -130 - i / 2 * 110, .74f, i * 24 - 30))
                DrawBit(c, i);
    }

    static void DrawDoor(SKCanvas c)
    {
        c.Cut(Box(0, -140, 310, 280, 34), Colour.Marigold, 5, Dots(Tone(Colour.Marigold, .4f), 6, 40, .5f));
        using var knob = PuzzleParts.Shape(0, 2, 2, 100, 100);
        c.Cut(Move(knob, 96, -62), Colour.Coral, 5);
        foreach (var y in new[] { -90, 90 })
            c.Brad(20, y, 9);
    }

    static void DrawBit(SKCanvas c, int i)
    {
        using var bit = PuzzleParts.Shape(i, 2, 2, 110, 110);
        c.Cut(Move(bit, -55 - i % 2 * 110, -55 - i / 2 * 110), bitColours[i], 4);
    }
}
