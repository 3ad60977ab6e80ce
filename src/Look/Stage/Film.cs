namespace Corvanta.Look.Stage;

/// <summary>Takes pictures of a running scene: twelve moments on one strip, or the last moment in full size.</summary>
sealed class Film(StageOptions options) : IDisposable
{
    const int Moments = 12;
    const int Columns = 4;
    const int SmallWidth = 640;
    const int Gap = 8;

    readonly List<SKImage> strip = [];
    bool shotTaken;

    /// <summary>Everything asked for has been taken.</summary>
    public bool Complete =>
        options.Filming && (options.Strip == "" || strip.Count == Moments) && (options.Shot == "" || shotTaken);

    /// <summary>Takes a picture if it is time for one.</summary>
    public void Take(SKSurface surface, float now)
    {
        if (options.Strip != "" && strip.Count < Moments && now >= (strip.Count + .5f) * options.Seconds / Moments)
        {
            strip.Add(Small(surface));
            if (strip.Count == Moments)
                WriteStrip();
        }
        if (options.Shot != "" && !shotTaken && now >= options.Seconds)
        {
            using var image = surface.Snapshot();
            Write(image, options.Shot);
            shotTaken = true;
        }
    }

    /// <summary>Forgets the pictures.</summary>
    public void Dispose() => strip.ForEach(image => image.Dispose());

    static SKImage Small(SKSurface surface)
    {
        using var full = surface.Snapshot();
        using var raster = full.ToRasterImage();
        int height = SmallWidth * full.Height / full.Width;
        using var small = SKSurface.Create(new SKImageInfo(SmallWidth, height));
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        small.Canvas.DrawImage(raster, new SKRect(0, 0, SmallWidth, height), smooth);
        return small.Snapshot();
    }

    void WriteStrip()
    {
        int width = strip[0].Width + Gap;
        int height = strip[0].Height + Gap;
        using var sheet = SKSurface.Create(new SKImageInfo(width * Columns + Gap, height * (Moments / Columns) + Gap));
        sheet.Canvas.Clear(Rgb(Colour.Ink));
        for (int i = 0; i < Moments; i++)
        {
            int x = Gap + i % Columns * width;
            int y = Gap + i / Columns * height;
            sheet.Canvas.DrawImage(strip[i], x, y);
            Word(sheet.Canvas, $"{i + 1}", x + 22, y + 30, 26, Colour.Coral);
        }
        using var image = sheet.Snapshot();
        Write(image, options.Strip);
    }

    static void Write(SKImage image, string file)
    {
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }
}
