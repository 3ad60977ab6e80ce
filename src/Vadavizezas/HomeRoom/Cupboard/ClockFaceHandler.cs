using Corvanta.Look.Paper;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The large clock's numbers: the hours, and around them the minutes. Both count from the top.</summary>
public sealed class ClockFaceHandler : Component
{
    readonly TextRenderer[] regularNumbers = Numbers(place => $"{(place == 0 ? 12 : place)}", 0.58f, Colour.Pine);
    readonly TextRenderer[] teachingNumbers = Numbers(place => $"{5 * place}", 0.4f, Colour.Plum);

    public TextRenderer RegularNumbers(int place) => regularNumbers[place];

    public TextRenderer TeachingNumbers(int place) => teachingNumbers[place];

    protected override void OnCreated()
    {
        PlaceNumbers(regularNumbers, radius: 1.58f);
        PlaceNumbers(teachingNumbers, radius: 2.47f);
    }

    static TextRenderer[] Numbers(Func<int, string> text, float size, string colour) =>
        [
            .. Enumerable
                .Range(0, 12)
                .Select(place => new TextRenderer(text(place), size)
                {
                    Colour = colour,
                    Level = Level.CapLine,
                    Order = 4,
                }),
        ];

    void PlaceNumbers(TextRenderer[] numbers, float radius)
    {
        foreach (var (place, number) in numbers.Index())
        {
            var (sin, cos) = MathF.SinCos(place * MathF.Tau / 12);
            Object.Put(number.Text, number, radius * new Vector2(sin, cos));
        }
    }
}
