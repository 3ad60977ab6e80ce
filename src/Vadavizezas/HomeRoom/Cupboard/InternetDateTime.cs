namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The machine's own date and time: one and the same for all who ask in a frame.</summary>
public sealed class InternetDateTime : Component
{
    public static DateTime LastFetched => Kept.Instant;

    static State Kept => Theatre.Keep<State>();

    /// <param name="time">The game time of the asking.</param>
    public static DateTime Fetch(double time)
    {
        if (time != Kept.LastRequestTime)
            (Kept.LastRequestTime, Kept.Instant) = (time, Clock.Now);
        return LastFetched;
    }

    protected override void OnEnabled() => Kept.LastRequestTime = -1;

    sealed class State
    {
        public double LastRequestTime { get; set; } = -1;
        public DateTime Instant { get; set; }
    }
}
