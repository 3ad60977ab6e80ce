using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>A picture that is painted freely. It is kept as its pixels, so however long a child paints it never grows.</summary>
public abstract class UniPaint(Course course, int activity) : Technique(course, activity)
{
    const int Bytes = 4 * Sketches.Side * Sketches.Side;

    protected static readonly Vector2 Middle = new(Sketches.Side / 2f);

    bool hasPaint;

    public override bool HasPlacedSomethingOnCanvas => hasPaint;

    public override bool CanUndo => Page.HasPast;

    public override bool IsComplete => HasWantedTools;

    public override IReadOnlyList<Vector2> Example
    {
        get
        {
            // A wave, somewhere else each time.
            var turn = TapCount * 2.4f;
            var at = Middle + new Vector2(MathF.Cos(turn), MathF.Sin(turn)) * 150 + new Vector2(0, 40);
            return [at, at + new Vector2(60, -50), at + new Vector2(120, 0), at + new Vector2(60, 60)];
        }
    }

    public required (int Colours, int Tools) Needed { get; init; }

    protected override (int Colours, int Tools) Wanted => Needed;

    protected override string Extension => ArtFiles.Painted;

    protected override async Task LoadData(byte[] bytes)
    {
        if (bytes.Length != Bytes)
            throw new FormatException($"It has {bytes.Length} bytes.");
        var picture = await Workers.Run(() =>
        {
            var read = new Texture(Sketches.Side, Sketches.Side, "painted");
            read.WritePixels(bytes);
            return read;
        });
        if (IsDestroyed)
        {
            picture.Dispose();
            return;
        }
        Page.Replace(picture);
        Page.BeginAnew();
        LookForPaint();
    }

    protected override Func<byte[]> Pack()
    {
        var picture = Page.Picture.Copy(new(0, 0, Sketches.Side, Sketches.Side));
        return () =>
        {
            using (picture)
                return picture.ReadPixels();
        };
    }

    protected override void Remember() => Page.Remember();

    protected override bool TakeBack() => Page.TakeBack();

    protected override void LookForPaint() => hasPaint = Array.Exists(Page.Picture.ReadPixels(), part => part != 0);

    /// <summary>Every touch of paint goes through here: a picture may hold some of it back, or repeat it elsewhere.</summary>
    protected virtual void Lay(SKRect part, Action<SKCanvas> draw, bool isWet = false) => Page.Paint(part, draw, isWet);

    protected override Stroke? Begin(Vector2 place) => CanPaintAt(place) ? Enter(place) : null;

    protected override Stroke? Enter(Vector2 place) => StrokeOf(Tool);

    protected virtual bool CanPaintAt(Vector2 place) => Sketches.Contains(place);

    protected abstract Stroke? StrokeOf(Tool tool);

    /// <summary>A stroke with a sound that lasts as long.</summary>
    protected Stroke Brush(IPaint paint, string sound, bool withColour = true)
    {
        CountUse(withColour);
        return new Sounding(new BrushStroke(paint, Lay), Sounds, sound);
    }

    /// <summary>Something that is carried, and lies where it is let go.</summary>
    protected Stroke Carry(SKImage image, float turn = 0, string sound = "SFX_StickerPlacement", Action? laid = null) =>
        new Sticking(
            Page,
            image,
            turn,
            Lay,
            () =>
            {
                Sounds.Play(sound);
                CountUse(withColour: true);
                laid?.Invoke();
            }
        );
}
