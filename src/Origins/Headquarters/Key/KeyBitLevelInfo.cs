namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>
/// How a child's levels lie on the key. Each level earns one bit, and the bits stand in sections, which turn golden
/// when they are full. A level counts the bits that the child has; sections and bits are counted from 1.
/// </summary>
public sealed class KeyBitLevelInfo(params int[] bitCountPerSection)
{
    /// <summary>What completing a level has done to the key.</summary>
    public enum CompleteType
    {
        None,
        KeyBitComplete,
        FirstKeySectionComplete,
        SucceedingKeySectionComplete,
    }

    /// <summary>A new place, a story and a bunny make a section.</summary>
    public static KeyBitLevelInfo Usual { get; } = new(3, 3, 3, 3, 3, 3, 3, 3);

    public IReadOnlyList<int> BitCountPerSection => bitCountPerSection;

    /// <summary>So many levels does the key show.</summary>
    public int TotalBitCount => bitCountPerSection.Sum();

    public bool IsKeyCompleteForLevel(int level) => level == TotalBitCount;

    /// <summary>Where the newest bit of a level is: (0, 0) before there is one, and past the last section beyond the key.</summary>
    public (int Section, int Bit) GetSectionAndBitNumberForCurrentLevel(int level)
    {
        if (level == 0)
            return (0, 0);
        var remaining = level;
        foreach (var (index, count) in bitCountPerSection.Index())
        {
            if (remaining <= count)
                return (index + 1, remaining);
            remaining -= count;
        }
        return (bitCountPerSection.Length + 1, remaining);
    }

    public (int Section, int Bit) GetSectionAndBitNumberForNextLevel(int level) =>
        GetSectionAndBitNumberForCurrentLevel(level + 1);

    public CompleteType GetCompleteTypeForLevel(int level) =>
        GetSectionAndBitNumberForNextLevel(level) switch
        {
            (1, 1) => CompleteType.None,
            (2, 1) => CompleteType.FirstKeySectionComplete,
            (_, 1) => CompleteType.SucceedingKeySectionComplete,
            var (section, _) when section > bitCountPerSection.Length => CompleteType.None,
            _ => CompleteType.KeyBitComplete,
        };
}
