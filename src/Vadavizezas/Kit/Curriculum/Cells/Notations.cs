using System.Text.RegularExpressions;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>A way of writing cells.</summary>
public interface IGameFilter
{
    GameCellData ProcessCell(string cellData);
}

/// <summary>In every notation, a blank cell or one with "#" has no parts.</summary>
public abstract class NotationFilter : IGameFilter
{
    public GameCellData ProcessCell(string cellData)
    {
        var cell = new GameCellData { UnfilteredData = cellData };
        if (!string.IsNullOrWhiteSpace(cellData) && !cellData.Contains('#'))
            Fill(cell, cellData.Replace(" ", ""));
        return cell;
    }

    protected abstract void Fill(GameCellData cell, string text);

    protected static FilteredGameCellData Part(string text, char separator, string bucket = "") =>
        new FilteredGameCellData { Data = text, Bucket = bucket }.AddOptions(text.Split(separator));
}

/// <summary>"^(P)2,3/(T)4,5": one to one, and a part with two options for each of two game functions.</summary>
public sealed partial class StandardNotationFilter : NotationFilter
{
    [GeneratedRegex(@"\(([A-Z])\)")]
    internal static partial Regex Bucket { get; }

    protected override void Fill(GameCellData cell, string text)
    {
        cell.IsOneToOne = text.Contains('^');
        foreach (var piece in text.Replace("^", "").Split('/'))
            cell.AddFilteredData(Part(Bucket.Replace(piece, ""), ',', Bucket.Match(piece).Groups[1].Value));
    }
}

/// <summary>"c/a/t": the pieces of a word.</summary>
public sealed class CurriculumNotationFilter : NotationFilter
{
    protected override void Fill(GameCellData cell, string text) => cell.AddFilteredData(Part(text, '/'));
}

/// <summary>"sh, i": options between commas; slashes mean nothing.</summary>
public sealed class PhonemeSegmentationNotationFilter : NotationFilter
{
    protected override void Fill(GameCellData cell, string text) =>
        cell.AddFilteredData(Part(text.Replace("/", ""), ','));
}
