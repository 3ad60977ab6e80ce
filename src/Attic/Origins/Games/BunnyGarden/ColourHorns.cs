using Corvanta.Look.Classic.BunnyGarden;

namespace Corvanta.Games.Words.BunnyGarden;

/// <summary>
/// Four horns in place of the one: a card goes into the one of its own colour, and glides home from the others.
/// </summary>
sealed class ColourHorns : Component
{
    const int Count = 4;
    const float Apart = 2.6f;

    public static readonly Sheet Sheet = new("colour-horns");

    static readonly string[] colours = ["#F19A1E", "#FFDF37", "#72A441", "#0195D3", "#7C45A3", "#C64699"];

    static readonly Sprite[] horns =
    [
        .. colours.Select(colour => Sheet.Add(colour, c => SoundCardParts.Funnel(c, 0, 0, 0.5f, colour))),
    ];

    readonly List<DraggableSlot> shown = [];

    /// <summary>Over when the card has found the horn of this colour.</summary>
    /// <param name="colour">Of the card's group of words, from 0 to 5.</param>
    public Beat Sort(FlashCard card, int colour)
    {
        shown.ForEach(horn => horn.Object.Destroy());
        shown.Clear();
        List<int> others = [.. Enumerable.Range(0, colours.Length).Where(other => other != colour)];
        others.Shuffle();
        List<int> offered = [colour, .. others.Take(Count - 1)];
        offered.Shuffle();
        foreach (var (place, kind) in offered.Index())
        {
            var horn = Object.Put("Horn", new DraggableSlot(), new Vector2(0, ((Count - 1) / 2f - place) * Apart));
            shown.Add(horn.With(new SpriteRenderer(horns[kind])).With(new BoxCollider { Size = new(2, 2.2f) }));
        }
        return card.DropOn(shown[offered.IndexOf(colour)]);
    }
}
