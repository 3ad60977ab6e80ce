using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>A piece of paper to write on with one pen.</summary>
public sealed class PenPad(int width, int height, IPaint pen) : Component, IPressed
{
    /// <summary>Something to write for those who cannot write yet, in units from its middle.</summary>
    public static readonly Vector2[] Squiggle =
    [
        new(-2, -0.6f),
        new(-1, 0.9f),
        new(0, -0.6f),
        new(1, 0.9f),
        new(2, -0.6f),
    ];

    const float EraserRadius = 46;

    readonly PaintLayer page = new(width, height, Screen.PixelsPerUnit);

    Hands Hands => field ??= new(page);

    /// <summary>Something is written on it. All of it may have been erased again.</summary>
    public bool HasInk { get; private set; }

    public bool IsErasing { get; set; }

    /// <summary>Its pen is heard.</summary>
    public SFXHolder? Sounds { get; init; }

    public bool IsClosed { get; set; }

    public int Order
    {
        set => page.Order = value;
    }

    public void OnPressed(Pointer pointer)
    {
        if (IsClosed || pointer.Touch is not { } finger)
        {
            pointer.Sparkle();
            return;
        }
        Begin(finger);
    }

    /// <summary>A finger comes in over the edge. Answers whether it has arrived, and writes.</summary>
    public bool Join(Touch finger)
    {
        if (IsClosed || !new Box(default, new(width, height)).Contains(Hands.PixelAt(finger.Position)))
            return false;
        Begin(finger);
        return true;
    }

    public Vector2 InWorld(Vector2 place) => Object.ToWorld(new Vector3(place, 0)).AsVector2();

    /// <summary>So that it can be read on anything, what was written gets a rim.</summary>
    public void Outline(string colour, float wide)
    {
        const int Directions = 12;
        using var ink = page.Picture.ToImage();
        using var rim = new SKPaint
        {
            BlendMode = SKBlendMode.DstOver,
            ColorFilter = SKColorFilter.CreateBlendMode(Craft.Rgb(colour), SKBlendMode.SrcIn),
        };
        page.Paint(
            new(0, 0, width, height),
            canvas =>
            {
                for (var i = 0; i < Directions; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / Directions);
                    canvas.DrawImage(ink, wide * cos, wide * sin, SKSamplingOptions.Default, rim);
                }
            }
        );
    }

    protected override void OnCreated()
    {
        Object.Add(page).Order = 1;
        Object.Add(new BoxCollider((float)width / Screen.PixelsPerUnit, (float)height / Screen.PixelsPerUnit));
        Object.Add(Cue.Trace(Squiggle)).While(() => !HasInk && !IsClosed);
    }

    protected override void Update()
    {
        if (Hands.Follow() && IsErasing && !Hands.AreBusy)
            HasInk = Array.Exists(page.Picture.ReadPixels(), part => part != 0);
    }

    void Begin(Touch finger)
    {
        var stroke = new BrushStroke(IsErasing ? new Eraser(EraserRadius) : pen, page.Paint);
        Hands.Begin(
            finger,
            Sounds == null ? stroke : new Sounding(stroke, Sounds, IsErasing ? "SFX_Eraser" : "SFX_SignatureLoop")
        );
        HasInk |= !IsErasing;
    }
}
