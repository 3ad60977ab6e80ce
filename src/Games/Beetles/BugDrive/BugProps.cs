using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>What is the same in every maze.</summary>
static class BugProps
{
    public static readonly Sheet Sheet = new("bug-props");

    public static readonly Sprite Goal = Sheet.Add("goal", DrawGoal, lift: 4);
    public static readonly Sprite Arrow = Sheet.Add("arrow", DrawArrow, lift: 4);
    public static readonly Sprite Bubble = Sheet.Add("bubble", DrawBubble, lift: 10);
    public static readonly Sprite Card = Sheet.Add("card", DrawCard, lift: 12);

    public static string ColourOf(BugKind kind) =>
        kind switch
        {
            BugKind.Dotted => Colour.Coral,
            BugKind.Striped => Colour.Marigold,
            BugKind.Hearted => Colour.Lilac,
            _ => Colour.Egg,
        };

    static void DrawGoal(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 190, 16, .05f), Colour.Coral, 9, Dots(Tone(Colour.Coral, .4f), 8, 44, .6f));
        c.Cut(Scallop(0, 0, 140, 16, .05f), Colour.Cream, 4);
    }

    // It points up.
    static void DrawArrow(SKCanvas c) =>
        c.Cut(
            D("M0 -43 L48 10 L21 10 L21 38 L-21 38 L-21 10 L-48 10Z"),
            Colour.Coral,
            5,
            Dots(Colour.Cream, 4, 18, .5f)
        );

    static void DrawBubble(SKCanvas c) =>
        c.Cut(Join(Oval(0, -130, 150, 100), D("M-50 -56 L-30 0 L30 -50Z")), Colour.Cream, 8);

    static void DrawCard(SKCanvas c)
    {
        c.Cut(Box(-260, -290, 520, 580, 44), Colour.Cream, 12);
        c.Cut(Box(-226, -256, 452, 400, 30), "#CFE0B2", 3);
    }
}
