namespace Corvanta.Stage;

/// <summary>The coarsest order of drawing: a higher rank is in front. A game may declare layers of its own.</summary>
public readonly record struct SortingLayer(string Name, int Rank)
{
    public static SortingLayer Backgrounds { get; } = new("Backgrounds", -100);
    public static SortingLayer Default { get; } = new("Default", 0);
    public static SortingLayer Foreground { get; } = new("Foreground", 100);

    public override string ToString() => Name;
}
