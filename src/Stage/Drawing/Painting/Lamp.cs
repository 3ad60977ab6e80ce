namespace Corvanta.Stage;

/// <summary>The theatre's lamp, upper left of the centre. It lives in the colours of corners and so costs nothing.</summary>
readonly struct Lamp(Matrix3x2 screenToWindow)
{
    const float BrightWithin = 0.3f;
    const float DuskWithin = 0.52f;

    readonly Vector2 centre = Vector2.Transform(Screen.Size * new Vector2(0.42f, 0.6f), screenToWindow);
    readonly float perPixel = 1 / (Screen.Width * screenToWindow.M11);

    /// <summary>Over so many pixels its light changes evenly enough to be told by the two ends.</summary>
    public float EvenWithin { get; } = Screen.Width / 6f * screenToWindow.M11;

    /// <summary>What to multiply a colour by at a pixel of the window.</summary>
    public Vector4 At(Vector2 pixel)
    {
        var dusk = Math.Clamp((Vector2.Distance(pixel, centre) * perPixel - BrightWithin) / DuskWithin, 0, 1);
        return Vector4.One - new Vector4(0.28f, 0.37f, 0.23f, 0) * (dusk * dusk * 0.9f);
    }
}
