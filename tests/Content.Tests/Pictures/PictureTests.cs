/*
 * Holds the pictures in the CurriculumImages folder to the tables that ask for them and to the SVG
 * drawings under authoring/pictures. File names are compared both ways as plain text, so Files()
 * and the wanted names must be built alike: relative to the folder, with forward slashes and an
 * extension. The pixel tests decode the files themselves, while the drawing tests go by Words()
 * and the tab-separated tables beside the drawings. Findings are gathered as lines that start with
 * the file or word at fault and are handed to Faults.None.
 */
using System.Security.Cryptography;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Corvanta.Stage;
using SkiaSharp;

namespace Corvanta.Content.Tests.Pictures;

public sealed class PictureTests
{
    /// <summary>
    /// The closing slash matters twice: it joins onto a puzzle's name, and FaultOf uses it to tell
    /// backgrounds from cut-out pictures.
    /// </summary>
    const string Puzzles = "Special/PuzzleBackgrounds/";

    static readonly string Images = ContentFolder.PathOf("CurriculumImages");

    [Fact]
    public void The_pictures_are_those_that_are_asked_for_or_drawn_and_no_others()
    {
        // Lines are cut at bare commas, so the first two cells may not hold one. A row that starts
        // "CurriculumImages/Animals,cat" becomes "Animals/cat".
        var listed = File.ReadLines(Checkout.PathOf("authoring/curriculum/media.csv"))
            .Select(line => line.Split(','))
            .Where(cells => cells[0].StartsWith("CurriculumImages/"))
            .Select(cells => $"{cells[0]["CurriculumImages/".Length..]}/{cells[1]}");
        var table = JsonNode.Parse(File.ReadAllText(ContentFolder.PathOf("CurriculumData/puzzlebackgrounds.json")))!;
        var puzzles = table["puzzleBackgrounds"]!.AsArray().Select(row => Puzzles + row!["Name"]);
        var wanted = listed.Union(puzzles).Union(Words().Select(word => "Flashcards/" + word));

        var files = wanted.Select(name => name + ".webp").ToList();
        // Except compares exact text, so a file whose name differs only in case is reported twice,
        // as missing and as stray.
        var missing = files.Except(Files()).Select(file => $"{file} is missing: run authoring/pictures/make");
        var stray = Files().Except(files).Select(file => $"{file} is asked for by nothing");
        Faults.None("Mend these pictures", missing.Concat(stray));
    }

    [Fact]
    public void Every_picture_opens_and_shows_something_whole() =>
        Faults.None(
            "Mend these pictures",
            Files().AsParallel().Select(file => FaultOf(file) is { } fault ? $"{file} {fault}" : null)
        );

    /// <summary>Of the box around it, each shape fills its own share, and some stand heavier on their feet. All have round
    /// corners.</summary>
    [Theory]
    [InlineData("circle", 0.785, 0.5, true)]
    [InlineData("oval", 0.785, 0.5, false)]
    [InlineData("square", 0.98, 0.5, true)]
    [InlineData("rectangle", 0.98, 0.5, false)]
    [InlineData("triangle", 0.57, 0.25, null)]
    [InlineData("diamond", 0.57, 0.5, null)]
    [InlineData("pentagon", 0.69, 0.45, null)]
    [InlineData("hexagon", 0.75, 0.5, false)]
    [InlineData("octagon", 0.83, 0.5, true)]
    [InlineData("semicircle", 0.785, 0.4, false)]
    public void A_shape_looks_as_it_is_called(string name, double filled, double upperHalf, bool? isAsWideAsHigh)
    {
        using var picture = SKBitmap.Decode(Path.Combine(Images, $"Special/Shapes/{name}.webp"));
        var side = picture.Width;
        // Pixels lie row by row in one flat array, so index % side is the column and index / side
        // the row. More than half opaque counts as inside; a picture with no such pixel makes Min
        // throw.
        var inside = picture
            .Pixels.Index()
            .Where(pixel => pixel.Item.Alpha > 127)
            .Select(pixel => pixel.Index)
            .ToList();
        // The added 1 puts right and bottom just past the shape: columns 10 to 19 give a width of
        // 10.
        var (left, right) = (inside.Min(i => i % side), inside.Max(i => i % side) + 1);
        var (top, bottom) = (inside.Min(i => i / side), inside.Max(i => i / side) + 1);
        var (width, height) = (right - left, bottom - top);

        Assert.Equal(filled, inside.Count / (double)(width * height), 0.035);
        // A sharp triangle on its base has a quarter of its area above half its height, hence the
        // .25 in its row.
        Assert.Equal(upperHalf, inside.Count(i => i / side < top + height / 2) / (double)inside.Count, 0.06);
        if (isAsWideAsHigh is { } isEven)
            Assert.Equal(isEven, Math.Abs(width - height) < 0.06 * height);
    }

    [Fact]
    public void No_drawing_has_changed_since_its_sticker_was_rendered()
    {
        // A word without a row yields null, which equals no fingerprint, so a drawing that was
        // never rendered is reported too.
        var rendered = Table("rendered.tsv").ToDictionary(row => row[0], row => row[1]);

        Faults.None(
            "Mend these pictures",
            Words()
                .Where(word => rendered.GetValueOrDefault("Flashcards/" + word) != Fingerprint(word))
                .Select(word => $"{word}.svg has changed: run authoring/pictures/make")
        );
    }

    [Fact]
    public void Every_drawing_has_a_source_whose_licence_we_hold()
    {
        // Rows that say "none" are dropped first. They may therefore name a word without a
        // drawing, but a drawing with such a row fails as if it had no row.
        var sources = Table("pictures.tsv").Where(row => row[1] != "none").ToDictionary(row => row[0], row => row[1]);

        Faults.None(
            "Mend these pictures",
            Words()
                .Where(word => !Regex.IsMatch(sources.GetValueOrDefault(word, ""), "^(own|noto:[a-z0-9-]+)$"))
                .Select(word => $"{word}.svg needs a row in pictures.tsv that says own or noto:NAME")
        );
        Faults.None(
            "Mend these pictures",
            sources.Keys.Except(Words()).Select(word => $"pictures.tsv names {word}, which has no drawing")
        );
        Assert.Contains("Apache License", Checkout.Text("authoring/pictures/svg/LICENSE.txt"));
        Assert.Matches(@"Noto Emoji.*Apache-2\.0", Checkout.Text("CREDITS.md"));
    }

    /// <summary>
    /// Gives the first fault found, or null. The checks build on each other: the rim is indexed by
    /// side alone, which holds only once the picture is known to be square.
    /// </summary>
    static string? FaultOf(string file)
    {
        using var picture = SKBitmap.Decode(Path.Combine(Images, file));
        if (picture is null)
            return "cannot be decoded";
        var (side, pixels) = (picture.Width, picture.Pixels);
        if (side < 512 || picture.Height != side)
            return "is not a square of 512 pixels or more";

        // Bare card is cream, and no fibre in it is this dark.
        if (pixels.Count(pixel => pixel.Alpha == 255 && (pixel.Blue < 180 || pixel.Red < 220)) < pixels.Length / 50)
            return "is empty";
        if (file.StartsWith(Puzzles))
            return pixels.Any(pixel => pixel.Alpha < 255) ? "has a hole" : null;

        // These are the top row and the left column; counting the same indices from the end gives
        // the bottom row and the right column. With a side of 512, index 512 starts row 1 and its
        // mirror, 261631, ends row 510.
        var rim = Enumerable.Range(0, side).SelectMany(i => new[] { i, i * side });
        return rim.Any(i => pixels[i].Alpha > 0 || pixels[^(i + 1)].Alpha > 0) ? "is cut at its edge" : null;
    }

    static IEnumerable<string> Files() =>
        Directory
            .GetFiles(Images, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(Images, file).Replace('\\', '/'));

    static IEnumerable<string> Words() =>
        new DirectoryInfo(Checkout.PathOf("authoring/pictures/svg"))
            .GetFiles("*.svg")
            .Select(file => Path.GetFileNameWithoutExtension(file.Name));

    /// <summary>
    /// The first 16 hex digits of the hash, in lower case as rendered.tsv must have them. It covers
    /// raw bytes, so even a changed line ending counts as a change.
    /// </summary>
    static string Fingerprint(string word)
    {
        var drawing = File.ReadAllBytes(Checkout.PathOf($"authoring/pictures/svg/{word}.svg"));
        return Convert.ToHexStringLower(SHA256.HashData(drawing))[..16];
    }

    static IEnumerable<string[]> Table(string name) =>
        File.ReadLines(Checkout.PathOf($"authoring/pictures/{name}")).Skip(1).Select(line => line.Split('\t'));
}
