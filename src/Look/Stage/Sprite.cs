namespace Corvanta.Look.Stage;

/// <summary>
/// One baked picture: where it lies in the sheet (pixels), how big it is around its pivot (stage units).
/// </summary>
public sealed class Sprite
{
    public required string Name;
    public required Action<SKCanvas> Draw;
    public float Lift;
    public float Hang;
    public SKRect? Area;
    public SKRect Src;
    public SKRect Box;
    public SKRect ShadowSrc;
    public SKRect ShadowBox;
    internal SKPicture? Flat;
}
