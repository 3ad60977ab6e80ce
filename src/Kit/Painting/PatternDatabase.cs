using Corvanta.Look.Screens;
using SkiaSharp;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The chalks. Stored drawings name them by their place in the list, so new ones go to its end.</summary>
public static class PatternDatabase
{
    public static IReadOnlyList<MudRidav> brushes { get; } =
    [.. FeatureScenery.ChalkColours.Select((colour, index) => new MudRidav(index, SKColor.Parse(colour)))];

    /// <param name="density">The distance from one dab to the next.</param>
    /// <param name="size">The width of its line.</param>
    public sealed record MudRidav(int Index, SKColor color, float density = 0.07f, float size = 0.26f)
    {
        public const int Marks = 4;

        public MudData DabAt(Vector2 place, Vector2 heading, bool isEnd, int mark) =>
            new()
            {
                index = Index,
                pos = new(MathF.Round(place.X, 3), MathF.Round(place.Y, 3), 0),
                rot = new(0, 0, MathF.Round(float.RadiansToDegrees(MathF.Atan2(heading.Y, heading.X)) + 270) % 360),
                scale = new(size, size, size),
                col = new(color.Red, color.Green, color.Blue, color.Alpha),
                isBegin = isEnd,
                isMed = !isEnd,
                ridavIndex = mark,
            };
    }
}
