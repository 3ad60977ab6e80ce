using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>How the virtual screen lies in a window of so many pixels: whole, centred, as large as it can be.</summary>
public readonly record struct ScreenFit(int Width, int Height)
{
    /// <summary>Window pixels to the virtual pixel.</summary>
    public float Scale => Math.Min((float)Width / Screen.Width, (float)Height / Screen.Height);

    /// <summary>The window's pixels that show the virtual screen, from the upper left. The rest is curtain.</summary>
    public SKRectI Area
    {
        get
        {
            var (width, height) = ((int)MathF.Round(Screen.Width * Scale), (int)MathF.Round(Screen.Height * Scale));
            return SKRectI.Create((Width - width) / 2, (Height - height) / 2, width, height);
        }
    }

    internal Matrix3x2 ScreenToWindow => new(Scale, 0, 0, -Scale, Area.Left, Area.Top + Screen.Height * Scale);

    /// <summary>From window pixels, counted from the upper left, to virtual ones, counted from the lower left.</summary>
    public Vector2 ToScreen(Vector2 window) =>
        new((window.X - Area.Left) / Scale, Screen.Height - (window.Y - Area.Top) / Scale);

    public Vector2 ToWindow(Vector2 screen) => Vector2.Transform(screen, ScreenToWindow);
}
