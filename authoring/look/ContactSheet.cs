namespace Corvanta.Show;

/// <summary>All reference pictures side by side with their names.</summary>
static class ContactSheet
{
    const int Columns = 10;
    const int CellWidth = 320;
    const int PictureHeight = 200;
    const int CellHeight = PictureHeight + 30;

    /// <summary>Writes look/contact-sheet.jpg from the picture files; missing ones are drawn first.</summary>
    public static void Write()
    {
        var names = Picture.All.Keys.ToArray();
        PictureFiles.Write(Array.FindAll(names, name => !File.Exists(PathOf(name))));
        var rows = (names.Length + Columns - 1) / Columns;
        using var surface = SKSurface.Create(new SKImageInfo(Columns * CellWidth, rows * CellHeight));
        surface.Canvas.Clear(Craft.Rgb(Colour.Cream));
        for (var i = 0; i < names.Length; i++)
            Place(surface.Canvas, names[i], i % Columns * CellWidth, i / Columns * CellHeight);
        Out.Save(surface, "look/contact-sheet.jpg");
    }

    static string PathOf(string name) => Out.PathOf(PictureFiles.FileOf(name));

    static void Place(SKCanvas canvas, string name, int x, int y)
    {
        using var image = SKImage.FromEncodedData(PathOf(name));
        var scale = MathF.Min((CellWidth - 6f) / image.Width, (PictureHeight - 6f) / image.Height);
        Out.DrawSmaller(canvas, image, SKRect.Create(x + 3, y + 3, image.Width * scale, image.Height * scale));
        Out.Caption(canvas, name, x + 6, y + PictureHeight + 18);
    }
}
