using System.Globalization;

namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>Finds the pictures of the bit that a child earns next: the zore in it, and the frame around them.</summary>
public sealed class KeyBitSpriteSet(KeyBitLevelInfo info)
{
    const string BodyFormat = "zore {1}";
    const string BorderFormat = "frame {0} {1}";

    public static KeyBitSpriteSet Usual { get; } = new(KeyBitLevelInfo.Usual);

    /// <param name="level">The one that the child has.</param>
    /// <exception cref="ArgumentOutOfRangeException">The key has no such bit.</exception>
    public (Sprite Body, Sprite Border) GetKeyBitSpriteForLevel(int level)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(level);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(level, info.TotalBitCount);
        var (section, bit) = info.GetSectionAndBitNumberForNextLevel(level);
        return OfBit(section, bit);
    }

    internal static (Sprite Body, Sprite Border) OfBit(int section, int bit)
    {
        return (Named(BodyFormat), Named(BorderFormat));

        Sprite Named(string format) =>
            KeyParts.Sheet[string.Format(CultureInfo.InvariantCulture, format, section, bit)];
    }
}
