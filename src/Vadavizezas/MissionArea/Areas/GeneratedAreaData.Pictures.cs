using Corvanta.Look;
using SkiaSharp;

namespace Corvanta.MissionArea;

// The area as a still picture, for which none of its sheets is baked.
public sealed partial class GeneratedAreaData
{
    const string PostcardName = "Postcard";
    const float PostcardScale = 0.75f;

    static readonly SKRect postcardArea = new(-360, -450, 360, 450);

    /// <summary>One small sheet with the <see cref="Postcard"/>.</summary>
    public Sheet Preview => LazyInitializer.EnsureInitialized(ref field, MakePreview);

    /// <summary>A look into the area, 6 units wide and 7.5 high about its centre.</summary>
    public Sprite Postcard => Preview[PostcardName];

    /// <summary>Draws so wide a stretch around an x of the area, about the canvas's origin.</summary>
    public void Paint(SKCanvas canvas, float x, float width)
    {
        Paint(canvas, GroundData[2]);
        var layers = BackgroundData.Concat(GroundData[3].ChildElements).Concat(PatternData);
        var midground = MidgroundData.OrderBy(each => each.Tagged).ThenByDescending(each => each.Position.Z);
        foreach (var element in layers.Concat(midground).Concat(ForegroundData))
            if (MathF.Abs(element.Position.X - x) < width / 2 + (layers.Contains(element) ? 11 : 3))
                Paint(canvas, element.Shifted(-x));
        Paint(canvas, GroundData[1]);
    }

    Sheet MakePreview()
    {
        var sheet = new Sheet($"preview-{landscape.Sheet.Name}");
        sheet.Add(PostcardName, PaintPostcard, area: postcardArea);
        return sheet;
    }

    void PaintPostcard(SKCanvas canvas)
    {
        var firstTwo = MidgroundData.Where(each => each is { Tagged: true, Position.X: > 0 }).Take(2);
        canvas.Scale(PostcardScale);
        Paint(
            canvas,
            firstTwo.Average(each => each.Position.X),
            postcardArea.Width / PostcardScale / Screen.PixelsPerUnit
        );
    }

    void Paint(SKCanvas canvas, SavedElementData element)
    {
        canvas.Save();
        canvas.Translate(element.Position.X * Screen.PixelsPerUnit, -element.Position.Y * Screen.PixelsPerUnit);
        canvas.Scale(element.FlipX ? -element.Scale.X : element.Scale.X, element.Scale.Y);
        if (element.Piece is { } piece)
            piece.Draw(canvas);
        else
            landscape.Draw(canvas, element.Sprite!);
        canvas.Restore();
    }
}
