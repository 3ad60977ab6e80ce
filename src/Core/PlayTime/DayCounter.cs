namespace Corvanta.Core;

/// <summary>
/// Knows when a child last played. What lies before that is a new day, too: with a dead battery, a computer begins each one at
/// the same moment. A date that cannot be read counts as today.
/// </summary>
public sealed class DayCounter(string childId)
{
    // By so much a clock is put right now and then.
    static readonly TimeSpan correction = TimeSpan.FromMinutes(5);

    readonly string key = $"LaunchDate{childId}";
    DateTime lastPlayed = DateTime.TryParse(Settings.GetText($"LaunchDate{childId}"), out var date) ? date : Clock.Now;

    /// <summary>True once for each new day. To be asked in every frame of play.</summary>
    public bool HasTurned()
    {
        var (before, now) = (lastPlayed, Clock.Now);
        lastPlayed = now;
        return now.Date > before.Date || now < before - correction;
    }

    public void Save() => Settings.SetText(key, $"{lastPlayed:s}");
}
