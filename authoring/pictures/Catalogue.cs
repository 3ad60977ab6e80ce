using System.Text.Json.Nodes;

namespace Corvanta.Pictures;

/// <summary>Every picture there is: a sticker of each drawing, and whatever else the tables ask for.</summary>
static class Catalogue
{
    const string Prefix = "CurriculumImages/";

    public static List<Plate> Read()
    {
        var drawn = Directory
            .GetFiles(Places.Drawings, "*.svg")
            .Select(file => (Folder: "Flashcards", Title: Path.GetFileNameWithoutExtension(file)));
        return
        [
            .. drawn
                .Union(Listed())
                .Union(Puzzles())
                .Select(wanted => PlateOf(wanted.Folder, wanted.Title))
                .OrderBy(plate => plate.Name, StringComparer.Ordinal),
        ];
    }

    static IEnumerable<(string Folder, string Title)> Listed() =>
        File.ReadLines(Places.Media)
            .Where(line => line.StartsWith(Prefix))
            .Select(line => line[Prefix.Length..].Split(','))
            .Select(cells => (cells[0], cells[1]));

    static IEnumerable<(string Folder, string Title)> Puzzles() =>
        JsonNode.Parse(File.ReadAllText(Places.Puzzles))!["puzzleBackgrounds"]!
            .AsArray()
            .Select(row => ("Special/PuzzleBackgrounds", (string)row!["Name"]!));

    static Plate PlateOf(string folder, string title)
    {
        var name = $"{folder}/{title}";
        return folder switch
        {
            "Flashcards" => new(name, StickerSide, canvas => DieCut.Draw(canvas, title), Drawn(title)),
            "Special/PuzzleBackgrounds" => new(name, Jigsaw.Side, canvas => Jigsaw.Draw(canvas, title), Drawn(title)),
            "Numbers" when int.TryParse(title, out var count) => Centred(name, canvas => Numbers.Count(canvas, count)),
            "Numbers" => Centred(name, canvas => Numbers.Spell(canvas, title)),
            "Special/Shapes" => Centred(name, canvas => Shapes.Draw(canvas, title)),
            "Special/Coins" => Centred(name, canvas => Coins.Draw(canvas, title)),
            _ => throw new InvalidDataException($"Nothing draws the pictures of {folder}: add it to Catalogue.cs."),
        };
    }

    static Plate Centred(string name, Action<SKCanvas> draw) =>
        new(
            name,
            StickerSide,
            canvas =>
            {
                using var _ = canvas.At(StickerSide / 2, StickerSide / 2);
                draw(canvas);
            }
        );

    static string Drawn(string word) =>
        File.Exists(Places.Drawing(word))
            ? word
            : throw new InvalidDataException($"The tables ask for \"{word}\": draw {Places.Drawing(word)}.");
}
