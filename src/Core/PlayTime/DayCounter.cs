namespace Corvanta.Core;

/// <summary>Knows the day on which a child last played. A date that cannot be read counts as today.</summary>
public sealed class DayCounter(string childId)
{
    readonly string key = $"LaunchDate{childId}";
    DateTime? launchDate = DateTime.TryParse(Settings.GetText($"LaunchDate{childId}"), out var date) ? date : null;

    /// <summary>By the calendar; below 0 if the clock was set back.</summary>
    public int GetDaysElapsed() => launchDate is { } last ? (Clock.Now.Date - last.Date).Days : 0;

    /// <summary>True once for each new day. A clock that is set back gives no new day, and takes none away.</summary>
    public bool HasTurned()
    {
        var days = GetDaysElapsed();
        if (days != 0 || launchDate == null)
            SaveLaunchDateTime();
        return days > 0;
    }

    void SaveLaunchDateTime()
    {
        launchDate = Clock.Now;
        Settings.SetText(key, $"{launchDate:s}");
    }
}
