using System.Text.Json.Serialization;
using System.Text.RegularExpressions;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>
/// A cell of a table that holds more than one value, such as "(P)3,4/(T)5": its parts, and which option of which part
/// is selected. That option is the cell's current value.
/// </summary>
[JsonConverter(typeof(GameCellDataJsonConverter))]
public sealed partial class GameCellData
{
    const string NoPart = "[Cell Data] No buckets available to select options.";

    public string UnfilteredData { get; set; } = "";

    public List<FilteredGameCellData> FilteredData { get; private init; } = [];

    /// <summary>At -1 the cell's value is its text as read.</summary>
    public int FilterSelection { get; set; } = -1;

    /// <summary>Its options pair by position with those of the vocabulary difficulty.</summary>
    public bool IsOneToOne { get; set; }

    /// <summary>Which option of which part is selected, as a text.</summary>
    internal string Choice
    {
        get => $"{FilterSelection},{GetCurrentOptionIndex()}";
        set
        {
            if (value.Split(',') is not [var part, var option])
                return;
            FilterSelection = Math.Min(int.Parse(part), FilteredData.Count - 1);
            Selected?.SelectOption(int.Parse(option));
        }
    }

    FilteredGameCellData? Selected => FilterSelection < 0 ? null : FilteredData[FilterSelection];

    public static implicit operator string(GameCellData cell) => cell.GetCurrentData();

    /// <summary>Reads a text in the standard notation.</summary>
    public static GameCellData Of(string text) => new StandardNotationFilter().ProcessCell(text);

    public void AddFilteredData(FilteredGameCellData part)
    {
        FilteredData.Add(part);
        FilterSelection = Math.Max(FilterSelection, 0);
    }

    public string GetCurrentData() => Selected?.GetSelectedData() ?? UnfilteredData;

    public bool Equals(string? text) => GetCurrentData() == text;

    public void SetCurrentData(string text)
    {
        if (Selected is { } part)
            part.SetCurrentData(text);
        else
            UnfilteredData = text;
    }

    public int GetBucketIndex(string? bucket)
    {
        for (var index = 0; index < FilteredData.Count; index++)
            if (FilteredData[index].Bucket == bucket)
                return index;
        return -1;
    }

    public bool BucketExists(string? bucket) => GetBucketIndex(bucket) >= 0;

    public void SelectBucket(string? bucket) => FilterSelection = GetBucketIndex(bucket);

    /// <exception cref="InvalidOperationException">No bucket passes.</exception>
    public void SelectRandomBucket(Func<string, bool>? condition = null) =>
        FilterSelection = FilteredData.IndexOf(
            FilteredData.Where(part => condition?.Invoke(part.Bucket) ?? true).Shuffled().First()
        );

    public string GetCurrentBucket() => Selected?.Bucket ?? "";

    /// <summary>Selects the bucket's part and answers its own list. Without one, a universal part lets the first serve.</summary>
    public List<string>? GetOptions(string? bucket)
    {
        SelectBucket(bucket);
        if (Selected == null && BucketExists(""))
            FilterSelection = 0;
        return Selected?.Options;
    }

    public void SelectOption(string? option)
    {
        if (Selected is { } part)
            part.SelectOption(option);
        else
            Log.Warning($"{NoPart}\n{UnfilteredData}");
    }

    public void SelectOption(int index, string? bucket = null)
    {
        if (bucket != null)
            SelectBucket(bucket);
        if (Selected is { } part)
            part.SelectOption(index);
        else
            Log.Warning(NoPart);
    }

    /// <summary>Within the bucket's part, or the selected one if there is none such.</summary>
    /// <exception cref="InvalidOperationException">No option passes.</exception>
    public void SelectRandomOption(Func<string, bool>? condition = null, string? bucket = null)
    {
        if (BucketExists(bucket))
            SelectBucket(bucket);
        Selected?.SelectRandomOption(condition);
    }

    public int GetCurrentOptionIndex() => Selected?.OptionSelection ?? -1;

    public bool HasOptions() => Selected?.HasOptions() ?? false;

    public bool OptionExists(string? option) => Selected?.OptionExists(option) ?? false;

    /// <summary>The first number in the current value.</summary>
    /// <exception cref="FormatException">It has no digit.</exception>
    public int GetCurrentDataNumeric() => int.Parse(Digits.Match(this).Value);

    /// <summary>"3-6" gives 3 to 6, and "4" gives 1 to 4.</summary>
    public List<string> GetCurrentDataRange()
    {
        var (low, high) = EndsOf(this);
        return NumbersBetween(low, high);
    }

    /// <summary>The 4 of "1 (4)"; -1 if there is none.</summary>
    public int GetSubData() =>
        WithSubData.Match(this) is { Success: true } match ? int.Parse(match.Groups[2].Value) : -1;

    /// <summary>Turns "1 (4)" into "4 (1)".</summary>
    public void SwapSubData() => SetCurrentData(WithSubData.Replace(this, "$2 ($1)"));

    public bool IsRepeatOption() => GetCurrentData().Contains('*');

    public bool IsShuffleOption() => Equals("Shuffle");

    /// <summary>"Random" stands for the "T" part: selects that, and answers whether it was so.</summary>
    public bool ApplyRandomOption()
    {
        if (!Equals("Random"))
            return false;
        SelectBucket("T");
        return true;
    }

    /// <summary>With parts and selection, but never one to one.</summary>
    public GameCellData Clone() =>
        new()
        {
            UnfilteredData = UnfilteredData,
            FilterSelection = FilterSelection,
            FilteredData = FilteredData.ConvertAll(part => part.Clone()),
        };

    public override string ToString() => GetCurrentData();

    internal static (int Low, int High) EndsOf(string range) =>
        range.Split('-') is [var low, var high, ..] ? (NumberIn(low), NumberIn(high)) : (1, NumberIn(range));

    internal static List<string> NumbersBetween(int low, int high) =>
        [.. Enumerable.Range(low, high - low + 1).Select(number => number.ToString())];

    /// <summary>0 if the text is no whole number.</summary>
    internal static int NumberIn(string text) => int.TryParse(text, out var number) ? number : 0;

    [GeneratedRegex("[0-9]+")]
    internal static partial Regex Digits { get; }

    [GeneratedRegex(@"([0-9]+).*\(([0-9]+)\)")]
    internal static partial Regex WithSubData { get; }
}
