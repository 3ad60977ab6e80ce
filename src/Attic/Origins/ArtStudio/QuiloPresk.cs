namespace Corvanta.ArtApp;

/// <summary>One panel of a print. Its parts stand in the same order on all panels, and have colliders.</summary>
public sealed record QuiloFigure(StageObject Panel, IReadOnlyList<SpriteRenderer> Items);

/// <summary>
/// Four panels with one figure, as in a print. A part that is tapped takes the colour in hand, and its like on the other
/// panels take the next colours of the palette.
/// </summary>
public sealed class QuiloPresk(IReadOnlyList<QuiloFigure> figures, IReadOnlyList<Rgba> allColors) : Component
{
    const int StepsBack = 3;
    const int Rounds = 4;
    const int ColoursToComplete = 3;

    // The panels lie in two rows; each goes to where this one is.
    static readonly int[] clockwise = [1, 3, 0, 2];

    readonly Rgba originalColor = figures[0].Items[0].Colour;
    readonly HashSet<Rgba> colorUsedList = [];
    readonly List<(int Part, Rgba[] Before)> taps = [];

    public Rgba Color { get; set; } = allColors[0];

    public bool CanUndo => taps.Count > 0;

    public bool CheckCompletion() =>
        colorUsedList.Count >= ColoursToComplete && figures[0].Items.All(part => part.Colour != originalColor);

    public void Undo()
    {
        if (!CanUndo)
            return;
        var (part, before) = taps[^1];
        taps.RemoveAt(taps.Count - 1);
        foreach (var (figure, colour) in figures.Zip(before))
            figure.Items[part].Colour = colour;
    }

    public Story PlayEndAnimation()
    {
        for (var round = 0; round < Rounds; round++)
        {
            var places = figures.Select(figure => figure.Panel.Position.AsVector2()).ToArray();
            yield return Wait.All([.. figures.Select((figure, i) => figure.Panel.MoveTo(places[clockwise[i]], 1))]);
        }
    }

    protected override void OnCreated()
    {
        foreach (var (number, figure) in figures.Index())
        foreach (var (part, item) in figure.Items.Index())
            item.Object.Add(new Tappable()).Tapped.Add(() => ColorItem(number, part));
    }

    void ColorItem(int touched, int part)
    {
        taps.Add((part, [.. figures.Select(figure => figure.Items[part].Colour)]));
        if (taps.Count > StepsBack)
            taps.RemoveAt(0);
        figures[touched].Items[part].Colour = Color;
        colorUsedList.Add(Color);
        var next = Math.Max(0, allColors.ToList().FindIndex(known => known with { A = Color.A } == Color));
        foreach (var other in figures.Where((_, i) => i != touched))
            other.Items[part].Colour = allColors[++next % allColors.Count];
    }
}
