namespace Corvanta.Backend.Progress;

/// <summary>How far a child has come, and the sync time that goes with it, which may be empty.</summary>
/// <param name="Curriculum">All of it, as JSON.</param>
sealed record Standing(long GamesCompleted, string Stamp, string? Stage, string Curriculum)
{
    public DateTimeOffset Moment => Stamps.Read(Stamp) ?? DateTimeOffset.MinValue;

    /// <summary>The further progress wins; of two that are equally far, the later, or else the one with the greater text.</summary>
    public bool Beats(Standing other) =>
        (GamesCompleted, Moment, Curriculum).CompareTo((other.GamesCompleted, other.Moment, other.Curriculum)) > 0;

    /// <summary>The winner's sync time. It must be the later one, or the loser's device would never fetch.</summary>
    public string StampOver(Standing loser) =>
        Curriculum != loser.Curriculum && Moment <= loser.Moment && loser.Stamp != ""
            ? loser.Moment.AddMilliseconds(1).ToStamp()
            : Stamp;
}
