using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>
/// The stage reads its own <see cref="Typeface"/>, and asks the machine's fonts only for letters which that lacks: to open
/// them takes a fifth of a second.
/// </summary>
static class SystemFonts
{
    const float Size = 1000;

    /// <summary>
    /// For its first paint, Skia opens them all to choose a default one. It has no setting for this, so the choice is made
    /// for it.
    /// </summary>
    public static void Forgo() => (DefaultOf(null), IsChosen(null)) = (SKTypeface.Empty, true);

    /// <summary>None if no font of the machine can draw it. Emoji are often pictures, which have no outline.</summary>
    public static Glyph? Read(int character, bool isBold)
    {
        if (IsInterwoven(character))
            return null;
        var style = isBold ? SKFontStyle.Bold : SKFontStyle.Normal;
        var fonts = SKFontManager.Default;
        using var best = fonts.MatchCharacter(null, style, null, character);
        // On Linux, Skia knows the fonts, but not which of them to take.
        return Read(character, best)
            ?? fonts
                .FontFamilies.OrderByDescending(family => family.Contains("Sans"))
                .Select(ReadFrom)
                .FirstOrDefault(glyph => glyph != null);

        Glyph? ReadFrom(string family)
        {
            using var face = fonts.MatchFamily(family, style);
            return Read(character, face);
        }
    }

    // Hindi and its neighbours, Khmer and the rarer Arabic letters: set one beside the other, they make no word.
    static bool IsInterwoven(int character) =>
        character
            is (>= 0x620 and < 0x64B)
                or (>= 0x671 and < 0xE00)
                or (>= 0xF00 and < 0x10A0)
                or (>= 0x1780 and < 0x18B0);

    static Glyph? Read(int character, SKTypeface? face)
    {
        if (face == null)
            return null;
        using var font = new SKFont(face, Size) { Hinting = SKFontHinting.None, LinearMetrics = true };
        var number = font.GetGlyph(character);
        if (number == 0)
            return null;
        using var path = font.GetGlyphPath(number);
        return path is { IsEmpty: false } ? Glyph.Traced(path, Size, font.GetGlyphWidths([number])[0]) : null;
    }

    [UnsafeAccessor(UnsafeAccessorKind.StaticField, Name = "defaultTypeface")]
    static extern ref SKTypeface DefaultOf(SKTypeface? owner);

    [UnsafeAccessor(UnsafeAccessorKind.StaticField, Name = "defaultTypefaceInitialized")]
    static extern ref bool IsChosen(SKTypeface? owner);
}
