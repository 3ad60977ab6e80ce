namespace Corvanta.Stage;

/// <summary>
/// Numbers the fingers of a screen, which calls them as it likes: each gets the lowest number that is free, so that a
/// single one is always 0, the mouse.
/// </summary>
public sealed class FingerNumbers
{
    readonly List<ulong?> names = [];

    public int Press(ulong name)
    {
        if (Of(name) is { } known)
            return known;
        if (!names.Contains(null))
            names.Add(null);
        var number = names.IndexOf(null);
        names[number] = name;
        return number;
    }

    /// <summary>None if it isn't down.</summary>
    public int? Of(ulong name) => names.IndexOf(name) is >= 0 and var number ? number : null;

    /// <summary>Answers the number that it had.</summary>
    public int? Lift(ulong name)
    {
        var number = Of(name);
        if (number is { } free)
            names[free] = null;
        return number;
    }

    public bool IsFree(int number) => names.Count <= number || names[number] == null;

    public void LiftAll() => names.Clear();
}
