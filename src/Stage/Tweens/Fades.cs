namespace Corvanta.Stage;

/// <summary>Tweens of how a thing looks and sounds.</summary>
public static class Fades
{
    public static Tween TintTo<T>(this T thing, Rgba colour, float seconds)
        where T : class, ITinted, IMortal =>
        Tween.Of(thing, () => thing.Colour, now => thing.Colour = now, colour, seconds);

    /// <summary>Only its alpha: 0 is gone, 1 is all there.</summary>
    public static Tween FadeTo<T>(this T thing, float alpha, float seconds)
        where T : class, ITinted, IMortal =>
        Tween.Of(thing, () => thing.Colour.A, now => thing.Colour = thing.Colour with { A = now }, alpha, seconds);
}
