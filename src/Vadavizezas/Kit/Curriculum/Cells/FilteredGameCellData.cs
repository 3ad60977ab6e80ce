namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>One part of a cell: its options, for one game function or for all.</summary>
public sealed class FilteredGameCellData
{
    // There are ten thousand of these parts, most with one option: a list is smaller than a set.
    readonly List<string> everAdded = new(1);

    public string Data { get; set; } = "";

    /// <summary>The letter of a game function; empty for all of them.</summary>
    public string Bucket { get; set; } = "";

    public List<string> Options { get; } = new(1);

    /// <summary>At -1 the part's value is its whole text.</summary>
    public int OptionSelection { get; set; } = -1;

    public FilteredGameCellData AddOptions(IReadOnlyCollection<string> texts)
    {
        Options.AddRange(texts);
        everAdded.AddRange(texts);
        return this;
    }

    public string GetSelectedData() => OptionSelection < 0 ? Data : Options[OptionSelection];

    public void SetCurrentData(string text)
    {
        if (OptionSelection < 0)
            Data = text;
        else
            Options[OptionSelection] = text;
    }

    public void SelectOption(int index) => OptionSelection = Math.Clamp(index, -1, Options.Count - 1);

    public void SelectOption(string? text) => OptionSelection = Options.IndexOf(text!);

    /// <exception cref="InvalidOperationException">No option passes.</exception>
    public void SelectRandomOption(Func<string, bool>? condition = null)
    {
        var choices = condition == null ? Options : [.. Options.Where(condition)];
        SelectOption(choices.Count > 1 ? choices.Random() : choices.First());
    }

    public bool OptionExists(string? text) => text != null && everAdded.Contains(text);

    public bool HasOptions() => Options.Count > 0;

    public bool IsUniversalBucket() => Bucket == "";

    public int GetCurrentOptionIndex() => OptionSelection;

    public FilteredGameCellData Clone() =>
        new FilteredGameCellData
        {
            Data = Data,
            Bucket = Bucket,
            OptionSelection = OptionSelection,
        }.AddOptions(Options);

    public override string ToString() => GetSelectedData();
}
