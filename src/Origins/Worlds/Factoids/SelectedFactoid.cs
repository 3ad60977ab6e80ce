namespace Corvanta.WorldScreens;

/// <summary>A fact that waits in the world at present.</summary>
/// <param name="index">Counted from 1.</param>
public sealed class SelectedFactoid(int index, SoundEntry data, bool completed)
{
    public int Index => index;

    /// <summary>What its card says.</summary>
    public SoundEntry Data => data;

    /// <summary>The child has uncovered it.</summary>
    public bool Completed { get; set; } = completed;

    /// <summary>What its card shows.</summary>
    public Sprite? Picture { get; init; }
}
