using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>Something from the kitchen or the toy box on four wheels, with a bot in it. It is 300 wide.</summary>
/// <param name="Number">On its plate.</param>
/// <param name="Paint">Its main colour.</param>
/// <param name="Driver">The bot's.</param>
/// <param name="Body">Its wheels stand at (0, 0).</param>
sealed record Car(string Name, int Number, string Paint, string Driver, Action<SKCanvas, string> Body)
{
    const string Metal = "#CFC4D3";
    const string Exhaust = "#8F86A8";

    static readonly int[] sides = [-1, 1];

    /// <summary>What sticks out on both sides, behind the driver.</summary>
    public Action<SKCanvas, string>? Handles { get; init; }

    public void Draw(SKCanvas c, float size, bool isFromBehind)
    {
        using var _ = c.At(0, 0, size);
        c.Ground(0, 0, 330);
        DrawWheels(c);
        Handles?.Invoke(c, Paint);
        if (isFromBehind)
            DrawDriversBack(c);
        else
            Bots.Front.Draw(
                c,
                0,
                -136,
                1,
                new Pose
                {
                    Shell = Driver,
                    Eyes = "happy",
                    Mouth = "open",
                }
            );
        Body(c, Paint);
        DrawLamps(c, isFromBehind);
        DrawBumper(c, isFromBehind);
    }

    static void DrawWheels(SKCanvas c)
    {
        var tread = Stripes(Tone(Colour.Ink, .3f), 5, 15, 90, .6f);
        foreach (var side in sides)
            c.Cut(Box(side * 112 - 34, -92, 68, 94, 24), Colour.Ink, 7, tread);
    }

    void DrawDriversBack(SKCanvas c)
    {
        using var _ = c.At(0, -222, .98f);
        using (c.At(2, -72))
            Faces.Curl(c, Tone(Driver, -.12f), 1);
        c.Cut(Box(-27, -78, 54, 18, 7), Tone(Driver, -.38f), 2);
        c.Translate(0, 68);
        Bots.DrawLantern(c, Driver);
    }

    static void DrawLamps(SKCanvas c, bool isFromBehind)
    {
        foreach (var side in sides)
            if (isFromBehind)
                c.Cut(Box(side * 96 - 21, -84, 42, 28, 10), "#B5362E", 4, Stripes(Colour.Rose, 4, 12, 0, .5f));
            else
            {
                c.Cut(Oval(side * 92, -78, 27), Colour.Cream, 5);
                c.Cut(Oval(side * 92, -78, 17), "#FFE08A", 2);
            }
    }

    void DrawBumper(SKCanvas c, bool isFromBehind)
    {
        c.Cut(Box(-148, -42, 296, 24, 12), Metal, 6);
        if (isFromBehind)
            foreach (var side in sides)
                c.Cut(Oval(side * 72, -18, 12), Exhaust, 4);
        c.Cut(Box(-44, -62, 88, 44, 8), Colour.Cream, 4);
        c.Word($"{Number}", 0, -28, 42, Colour.Ink, lift: 1);
    }
}
