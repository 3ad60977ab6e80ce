namespace Corvanta.Stage;

/// <summary>The time that one step of a player covers. After a jump, its start is no moment played before.</summary>
readonly record struct Stretch(TimelinePlayer Player, double From, double To, bool IsJump)
{
    readonly int take = Player.Take;

    /// <summary>False once a cue has stopped the player or set its time: the rest of the step is dropped.</summary>
    public bool Holds => take == Player.Take;
}
