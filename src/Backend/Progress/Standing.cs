namespace Corvanta.Backend.Progress;

/// <summary>How far a child has come, and the sync time that goes with it, which may be empty.</summary>
sealed record Standing(long GamesCompleted, string Stamp, string? Stage)
{
    public DateTimeOffset Moment => Stamps.Read(Stamp) ?? DateTimeOffset.MinValue;

    /// <summary>The further progress wins; of two that are equally far, the later.</summary>
    public bool Beats(Standing other) =>
        GamesCompleted == other.GamesCompleted ? Moment > other.Moment : GamesCompleted > other.GamesCompleted;

    /// <summary>The winner's sync time. It must be the later one, or the loser's device would never fetch.</summary>
    public string StampOver(Standing loser) =>
        GamesCompleted > loser.GamesCompleted && Moment <= loser.Moment && loser.Stamp != ""
            ? loser.Moment.AddMilliseconds(1).ToStamp()
            : Stamp;
}
