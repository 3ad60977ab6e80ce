namespace Corvanta.Kit;

/// <summary>
/// Counts what is said to somebody who does not answer. Only for what speaks outside the games, where no guide does.
/// </summary>
public sealed class Remarks
{
    int made;
    int presses = Input.Presses;

    /// <summary>One more may be made, and is counted. Each touch brings the voices back.</summary>
    public bool Another()
    {
        if (presses != Input.Presses)
            (presses, made) = (Input.Presses, 0);
        return made++ < Patience.Remarks;
    }
}
