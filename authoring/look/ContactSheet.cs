namespace Corvanta.Show;

/// <summary>All reference pictures side by side with their names.</summary>
public static class ContactSheet
{
    const int Columns = 10;
    const int CellWidth = 320;
    const int PictureHeight = 200;
    const int CellHeight = PictureHeight + 30;

    /// <summary>Writes pictures/contact-sheet.jpg from the picture files; missing ones are drawn first.</summary>
    public static void Write()
    {
        var missing = Picture.All.Keys.Where(name => !File.Exists(FileOf(name))).ToArray();
        if (missing.Length > 0)
            PictureFiles.Write(missing);
        var names = Picture.All.Keys.ToArray();
        int rows = (names.Length + Columns - 1) / Columns;
        using var surface = SKSurface.Create(new SKImageInfo(Columns * CellWidth, rows * CellHeight));
        surface.Canvas.Clear(Craft.Rgb(Colour.Cream));
        for (int i = 0; i < names.Length; i++)
            Place(surface.Canvas, names[i], i % Columns * CellWidth, i / Columns * CellHeight);
        using var sheet = surface.Snapshot();
        PictureFiles.Save(sheet, "contact-sheet.jpg", SKEncodedImageFormat.Jpeg);
    }

    static string FileOf(string name) => Path.Combine(PictureFiles.Folder, name + ".jpg");

    // Wide pictures are made to fit; their name stands below.
    static void Place(SKCanvas canvas, string name, int x, int y)
    {
        using var image = SKImage.FromEncodedData(FileOf(name));
        float scale = MathF.Min((CellWidth - 6f) / image.Width, (PictureHeight - 6f) / image.Height);
        var place = SKRect.Create(x + 3, y + 3, image.Width * scale, image.Height * scale);
        canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var font = Craft.Font(17);
        using var ink = new SKPaint { Color = Craft.Rgb(Colour.Ink), IsAntialias = true };
        canvas.DrawText(name, x + 6, y + PictureHeight + 18, font, ink);
    }
}
