using System.Xml;
using Svg.Skia;

namespace Corvanta.Pictures;

/// <summary>Prints a drawing in warmed colours on cream card and cuts it out with a border. It casts no shadow yet.</summary>
static class DieCut
{
    const int Border = 25;

    // csharpier-ignore
    static readonly SKColorFilter Warm = SKColorFilter.CreateColorMatrix([
        .93f, .05f, .02f, 0, .020f,
        .03f, .92f, .03f, 0, .012f,
        .04f, .07f, .82f, 0, .020f,
           0,    0,    0, 1,     0,
    ]);

    // Blurred and made hard again, an outline loses the steps and notches that no die could cut.
    static readonly SKImageFilter Rounded = SKImageFilter.CreateColorFilter(
        SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 10, -4.2f]),
        SKImageFilter.CreateBlur(5, 5)
    );

    /// <summary>Fills the square of a sticker, from the canvas's origin.</summary>
    public static void Draw(SKCanvas canvas, string word)
    {
        using var print = Print(word);
        using var card = CardAround(print);

        canvas.SaveLayer();
        canvas.DrawColor(Rgb(Colour.Cream));
        Lay(canvas, print, new() { ColorFilter = Warm });
        canvas.Fibre(17, .75f);
        ShadeEdge(canvas, card);
        Lay(canvas, card, new() { BlendMode = SKBlendMode.DstIn });
        canvas.Restore();
    }

    /// <summary>Prints the drawing so that its ink lies in the middle and fills the sticker.</summary>
    static SKBitmap Print(string word)
    {
        using var svg = new SKSvg();
        var drawing = Load(svg, Places.Drawing(word));
        var framed = Fitting(drawing.CullRect);
        using var proof = Print(drawing, framed);
        var ink = new Mask(proof).Bounds() ?? throw new InvalidDataException($"{Places.Drawing(word)} is blank.");
        return Print(drawing, Fitting(framed.Invert().MapRect(ink)));
    }

    static SKMatrix Fitting(SKRect part)
    {
        const float Middle = StickerSide / 2;
        var scale = StickerPrint / MathF.Max(part.Width, part.Height);
        return SKMatrix.CreateScaleTranslation(scale, scale, Middle - part.MidX * scale, Middle - part.MidY * scale);
    }

    static SKBitmap Print(SKPicture drawing, SKMatrix matrix) =>
        Plate.Paint(
            StickerSide,
            canvas =>
            {
                canvas.SetMatrix(matrix);
                canvas.ClipRect(drawing.CullRect);
                canvas.DrawPicture(drawing);
            }
        );

    static SKPicture Load(SKSvg svg, string file)
    {
        try
        {
            return svg.Load(file) ?? throw new InvalidDataException($"{file} holds no drawing.");
        }
        catch (XmlException error)
        {
            throw new InvalidDataException($"{file}: {error.Message}");
        }
    }

    /// <summary>The shape that is cut out. Rounding can close a bay into a hole, so holes are filled after it.</summary>
    static SKBitmap CardAround(SKBitmap print)
    {
        using var grown = Plate.Paint(StickerSide, canvas => new Mask(print).DrawGrown(canvas, Border));
        using var rounded = Round(grown);
        using var whole = Plate.Paint(StickerSide, new Mask(rounded).DrawWithoutHoles);
        return Round(whole);
    }

    static SKBitmap Round(SKBitmap shape) =>
        Plate.Paint(StickerSide, canvas => Lay(canvas, shape, new() { ImageFilter = Rounded }));

    /// <summary>The thickness of the card, away from the lamp: it tells the border from a cream sheet below.</summary>
    static void ShadeEdge(SKCanvas canvas, SKBitmap card)
    {
        canvas.SaveLayer();
        canvas.DrawColor(Faint(Colour.Plum, .3f));
        canvas.Translate(-1.5f, -2.5f);
        Lay(canvas, card, new() { BlendMode = SKBlendMode.DstOut });
        canvas.Restore();
    }

    static void Lay(SKCanvas canvas, SKBitmap sheet, SKPaint paint)
    {
        using (paint)
            canvas.DrawBitmap(sheet, 0, 0, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }
}
