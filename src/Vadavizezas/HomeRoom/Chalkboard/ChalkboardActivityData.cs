using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud;

/// <summary>The built-in drawings: the sketches, then the four greetings, then the one that ends the first visit.</summary>
public static class ChalkboardActivityData
{
    public const int FirstGreeting = 15;

    public static IReadOnlyList<string> Sketches { get; } =
    [
        "Sun",
        "House",
        "Fish",
        "Flower",
        "Boat",
        "Cat",
        "Rainbow",
        "Tree",
        "Rocket",
        "Snail",
        "Butterfly",
        "Car",
        "Star",
        "Balloons",
        "Bird",
        "Good\nMorning",
        "Good\nAfternoon",
        "Good\nEvening",
        "Good\nNight",
        "Heart",
    ];

    /// <summary>On any thread.</summary>
    public static AllMudData Drawing(int number) => InChalk(ChalkSketches.Named(Sketches[number]));

    public static AllMudData InChalk(IEnumerable<ChalkLine> lines) => AllMudData.Of(lines.SelectMany(DabsOf));

    static IEnumerable<MudData> DabsOf(ChalkLine line) =>
        line.Points.Select(
            (point, i) =>
                PatternDatabase
                    .brushes[line.Chalk]
                    .DabAt(
                        point,
                        point - line.Points[Math.Max(0, i - 1)],
                        i == 0 || i == line.Points.Length - 1,
                        i * i / 3 % PatternDatabase.MudRidav.Marks
                    )
        );
}
