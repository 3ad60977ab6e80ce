using System.Reflection;
using Corvanta.Vadavizeza;

namespace Corvanta.Show;

/// <summary>The single sprites of a sheet on a grid, each with its name.</summary>
static class SpriteSheet
{
    const int Columns = 6;
    const int CellWidth = 300;
    const float MostEnlarged = 2;
    const int PictureHeight = 240;
    const int CellHeight = PictureHeight + 34;

    /// <summary>Writes sprites/SHEET.png for each of these. Answers 0 if all exist.</summary>
    public static int Write(string[] names)
    {
        using var show = new Rehearsal(Repertoire.Of([.. Shelves()]));
        var known = Sheets().DistinctBy(sheet => sheet.Name).ToDictionary(sheet => sheet.Name);
        if (names.Length == 0 || !Array.TrueForAll(names, known.ContainsKey))
        {
            Console.Error.WriteLine($"the sheets are: {string.Join(", ", known.Keys.Order())}");
            return 2;
        }
        foreach (var name in names)
            Write(known[name]);
        return 0;
    }

    static IEnumerable<Assembly> Shelves() =>
        Directory
            .GetFiles(AppContext.BaseDirectory, "Corvanta.*.dll")
            .Select(file => Assembly.Load(Path.GetFileNameWithoutExtension(file)));

    static IEnumerable<Sheet> Sheets() =>
        Theatre
            .Current.Options.Repertoire.Names.SelectMany(NeedsOf)
            .SelectMany(need => need.WithContents)
            .OfType<Sheet>()
            .Concat(BuiltIn.All<GameIcon>(GameIcon.Folder).Select(icon => icon.Value.Sheet));

    // A few scenes can say what they need only after a login.
    static IReadOnlyList<Asset> NeedsOf(string scene)
    {
        try
        {
            return Scenes.NeedsOf(scene);
        }
        catch (ArgumentException)
        {
            return [];
        }
    }

    static void Write(Sheet sheet)
    {
        Camera.Main.Object.Hold(sheet);
        var sprites = sheet.Sprites.ToArray();
        using var pixels = sprites[0].Texture!.ToImage();
        var rows = (sprites.Length + Columns - 1) / Columns;
        using var surface = SKSurface.Create(new SKImageInfo(Columns * CellWidth, rows * CellHeight));
        surface.Canvas.Clear(Craft.Rgb(Colour.Sand));
        for (var i = 0; i < sprites.Length; i++)
            Place(surface.Canvas, pixels, sprites[i], i % Columns * CellWidth, i / Columns * CellHeight);
        Out.Save(surface, $"sprites/{sheet.Name}.png");
    }

    static void Place(SKCanvas canvas, SKImage pixels, Sprite sprite, int x, int y)
    {
        var source = sprite.Cutout!.Source;
        var scale = MathF.Min(
            MostEnlarged,
            MathF.Min((CellWidth - 12) / source.Width, (PictureHeight - 12) / source.Height)
        );
        var (width, height) = (source.Width * scale, source.Height * scale);
        var place = SKRect.Create(x + 6, y + PictureHeight - height, width, height);
        canvas.DrawImage(pixels, source, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        Out.Caption(canvas, sprite.Name, x + 6, y + PictureHeight + 20);
    }
}
