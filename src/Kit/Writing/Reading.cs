namespace Corvanta.Kit;

/// <summary>What was read.</summary>
/// <param name="Text">What it looks like most; empty if it looks like nothing.</param>
/// <param name="IsRight">It is what was asked for, as far as a child can write it.</param>
/// <param name="IsUnfinished">It can still become that: a stroke or more may be to come.</param>
/// <param name="IsOther">It is another one for sure, and cannot become that.</param>
public readonly record struct Reading(string? Text, bool IsRight, bool IsUnfinished = false, bool IsOther = false)
{
    /// <summary>The right letter, but small in place of big or the other way round.</summary>
    public bool IsOtherCaseOf(string wanted) =>
        !IsRight && Text != wanted && string.Equals(Text, wanted, StringComparison.OrdinalIgnoreCase);
}
