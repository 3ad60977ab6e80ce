namespace Corvanta.Stage;

/// <summary>Tweens of how things look.</summary>
public static class Fades
{
    public static Tween TintTo<T>(this T thing, Rgba colour, float seconds)
        where T : class, ITinted, IMortal =>
        Tween.Of(thing, () => thing.Colour, now => thing.Colour = now, colour, seconds);

    /// <summary>Only its alpha: 0 is gone, 1 is all there.</summary>
    public static Tween FadeTo<T>(this T thing, float alpha, float seconds)
        where T : class, ITinted, IMortal =>
        Tween.Of(thing, () => thing.Colour.A, now => thing.Colour = thing.Colour with { A = now }, alpha, seconds);

    /// <summary>To half the height that it shows, in units.</summary>
    public static Tween ZoomTo(this Camera camera, float size, float seconds) =>
        Tween.Of(camera, () => camera.Size, now => camera.Size = now, size, seconds);
}
