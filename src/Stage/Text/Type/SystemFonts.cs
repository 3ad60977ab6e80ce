using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>
/// For its first paint, Skia opens every font of the machine to choose a default one, which takes a fifth of a second.
/// The stage reads its own <see cref="Typeface"/>. Skia has no setting for this, so the choice is made for it.
/// </summary>
static class SystemFonts
{
    public static void Forgo() => (DefaultOf(null), IsChosen(null)) = (SKTypeface.Empty, true);

    [UnsafeAccessor(UnsafeAccessorKind.StaticField, Name = "defaultTypeface")]
    static extern ref SKTypeface DefaultOf(SKTypeface? owner);

    [UnsafeAccessor(UnsafeAccessorKind.StaticField, Name = "defaultTypefaceInitialized")]
    static extern ref bool IsChosen(SKTypeface? owner);
}
