using System.Globalization;
using SkiaSharp;

namespace Corvanta.Content.Tests.Curriculum;

/// <summary>Each game row must survive loading, and find its template, its noises and letters that can be read.</summary>
static class GameCheck
{
    const double LeastContrast = 3;

    public static IEnumerable<string> Faults(Stock stock) =>
        [
            .. stock["games"].Concat(stock["openingexperiencegames"]).SelectMany(game => Game(game, stock)),
            .. from same in stock["games"]
                .CountBy(game => (game["Game Name"], game["Stage"], game["Competency"], game["Skill"]))
            where same.Value > 1
            select $"one game has two rows for one offer: {same.Key}",
            .. stock["colorcodes"].SelectMany(row => Colours(row, stock["coloroutline"])),
        ];

    static IEnumerable<string> Game(Row game, Stock stock)
    {
        if (game["Pillar"] == "" || game["Subject"] == "" || game["Stage"] == "")
            yield return $"loading drops {game}";
        if (IsRespelt(game["Competency"]) || IsRespelt(game["Skill"]))
            yield return $"loading puts into title case {game}";
        if (!stock["TemplateDB"].Exists(template => template["name"] == game["Template"]))
            yield return $"no template for {game}";
        if (!stock["colorcodes"].Exists(colours => colours["Game"] == game["Game Name"]))
            yield return $"no colours for {game}";

        var noises = $"CurriculumSound/{game["Skill"]}/{game["Game Name"]}/";
        if (
            game["Template"] == "Kiwi"
            && stock.Files.Count(file => file.StartsWith(noises)) < game.Number("Number of Questions")
        )
            yield return $"too few noises in {noises}";
    }

    static bool IsRespelt(string text) => CultureInfo.InvariantCulture.TextInfo.ToTitleCase(text) != text;

    static IEnumerable<string> Colours(Row row, List<Row> outlines)
    {
        var colours = row.Where(cell => cell.Key.Contains("Color") && !cell.Key.Contains("Outline"));
        foreach (var (colour, uses) in colours.CountBy(cell => cell.Value))
        {
            if (uses > 1)
                yield return $"{row["Game"]} uses {colour} for two things";
            if (!outlines.Exists(one => one["Color"] == colour && Contrast(colour, one["Outline"]) >= LeastContrast))
                yield return $"no outline sets off {colour}";
        }
    }

    static double Contrast(string one, string other)
    {
        var ratio = (Luminance(SKColor.Parse(one)) + .05) / (Luminance(SKColor.Parse(other)) + .05);
        return Math.Max(ratio, 1 / ratio);
    }

    static double Luminance(SKColor colour) =>
        .2126 * Linear(colour.Red) + .7152 * Linear(colour.Green) + .0722 * Linear(colour.Blue);

    static double Linear(byte value) =>
        value <= 10 ? value / 255.0 / 12.92 : Math.Pow((value / 255.0 + .055) / 1.055, 2.4);
}
