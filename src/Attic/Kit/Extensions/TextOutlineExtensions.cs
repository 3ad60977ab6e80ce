/*
 * Reads, sets and fades the outline's colour.
 */
namespace Corvanta.Dovodizudud;

/// <summary>The colour of a text's outline.</summary>
public static class TextOutlineExtensions
{
    public static Rgba GetOutlineColor(this TextRenderer text) => text.OutlineColour;

    public static void SetOutlineColor(this TextRenderer text, Rgba colour) => text.OutlineColour = colour;

    public static Tween DoOutlineColor(this TextRenderer text, Rgba target, float time)
    {
        // Read once, when the fade is made, so that each step blends from the same colour.
        var start = text.OutlineColour;
        // A share beyond the ends, such as 1.1, counts as 1.
        return Tween.Over(text, time, share => text.OutlineColour = Rgba.Lerp(start, target, Math.Clamp(share, 0, 1)));
    }
}
