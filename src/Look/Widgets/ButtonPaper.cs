using Corvanta.Look.Screens;

namespace Corvanta.Look.Widgets;

/// <summary>
/// A button is a white shape, tinted in any colour, under a cream plate whose window holds only print, light and grain.
/// </summary>
static class ButtonPaper
{
    public const string White = "#FFFFFF";
    public const float Height = 116;

    const string Clear = "#00FFFFFF";
    const float Fringe = 6;

    public static Sheet Sheet { get; } = new("widget-buttons");

    public static Sprite Pill { get; } =
        Sheet.Add(
            "pill",
            c => c.Fill(Box(-70, -54, 140, 108, 48), White),
            lift: 11,
            area: new SKRect(-80, -Height / 2 - Fringe, 80, Height / 2 + Fringe),
            borders: new Borders(62, 0, 62, 0)
        );

    /// <summary>White, with round ends, at any length.</summary>
    public static Sprite Dash { get; } =
        Sheet.Add(
            "dash",
            c => c.Fill(Box(-14, -7, 28, 14, 7), White),
            area: new SKRect(-15, -8, 15, 8),
            borders: new Borders(8, 0, 8, 0)
        );

    // A few lengths, so that scallops and dots are never stretched far.
    static readonly (float Width, Sprite Sprite)[] plates =
    [
        AddPlate(280),
        AddPlate(400),
        AddPlate(560),
        AddPlate(780),
    ];

    /// <summary>How far plate and pill reach beyond the button's panel.</summary>
    public static Panel Around => Panel.Whole(-Fringe);

    public static Sprite PlateFor(float width) =>
        plates.MinBy(plate => Math.Abs(MathF.Log(plate.Width / width))).Sprite;

    public static void Cover(SKCanvas c, SKPath plate, SKPath window, float dots)
    {
        using var edge = Wobble(window, .9f, 7);
        using var cutOut = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.DstOut };
        c.Cut(plate, Colour.Cream, 0);
        if (Flat)
            return;
        c.Cut(edge, Colour.Cream, 2, wob: 0);
        c.DrawPath(edge, cutOut);
        c.Cut(edge, Clear, 0, Dots(Colour.Cream, dots, 21, .12f), wob: 0, grainy: .1f);
    }

    static (float, Sprite) AddPlate(float width) =>
        (
            width,
            Sheet.Add(
                $"plate-{width}",
                c =>
                    Cover(
                        c,
                        Controls.Plate(0, 0, width, Height, 49),
                        Box(12 - width / 2, -46, width - 24, 92, 38),
                        dots: 3
                    ),
                area: SKRect.Inflate(SKRect.Create(-width / 2, -Height / 2, width, Height), Fringe, Fringe),
                borders: new Borders(62, 0, 62, 0)
            )
        );
}
