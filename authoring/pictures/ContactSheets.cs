namespace Corvanta.Pictures;

/// <summary>The rendered pictures side by side with their names, as the game will show them.</summary>
static class ContactSheets
{
    const int Columns = 12;
    const int Rows = 8;
    const int Cell = 166;
    const int Caption = 22;

    /// <summary>Writes sheets of each folder, and "changed" with what was rendered just now.</summary>
    public static void Write(IEnumerable<Plate> all, IEnumerable<Plate> changed)
    {
        if (Directory.Exists(Places.Sheets))
            Directory.Delete(Places.Sheets, recursive: true);
        Directory.CreateDirectory(Places.Sheets);

        var sheets = all.GroupBy(plate => Path.GetFileName(plate.Folder).ToLower())
            .SelectMany(folder => Pages(folder.Key, folder))
            .Concat(Pages("changed", changed));
        Parallel.ForEach(sheets, sheet => Write(sheet.File, sheet.Plates));
    }

    static IEnumerable<(string File, Plate[] Plates)> Pages(string title, IEnumerable<Plate> plates) =>
        plates
            .Chunk(Columns * Rows)
            .Select((page, i) => (Path.Combine(Places.Sheets, $"{title}-{i + 1:00}.jpg"), page));

    static void Write(string file, Plate[] plates)
    {
        var rows = (plates.Length + Columns - 1) / Columns;
        using var sheet = new SKBitmap(Columns * Cell, rows * (Cell + Caption));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(Rgb(Colour.Egg));
        for (var i = 0; i < plates.Length; i++)
            Place(canvas, plates[i], i % Columns * Cell, i / Columns * (Cell + Caption));
        using var data = sheet.Encode(SKEncodedImageFormat.Jpeg, 90);
        File.WriteAllBytes(file, data.AsSpan());
    }

    static void Place(SKCanvas canvas, Plate plate, float x, float y)
    {
        using var image = SKImage.FromEncodedData(Places.Rendered(plate.Name));
        var place = SKRect.Create(x + 3, y + 3, Cell - 6, Cell - 6);
        canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        canvas.Word(plate.Title, place.MidX, y + Cell + 13, 18, lift: 0);
    }
}
