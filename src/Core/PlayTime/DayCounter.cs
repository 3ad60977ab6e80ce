namespace Corvanta.Core;

/// <summary>Knows the day on which a child last played.</summary>
public sealed class DayCounter
{
    readonly string key;
    readonly string returned;
    DateTime launchDate;

    /// <summary>A date that cannot be read counts as today.</summary>
    public DayCounter(string childId)
    {
        (key, returned) = ($"LaunchDate{childId}", $"HasReturned{childId}");
        if (!DateTime.TryParse(Settings.GetText(key), out launchDate))
            SaveLaunchDateTime();
    }

    /// <summary>The child has not been here on any day before.</summary>
    public bool IsFirst => Settings.GetInt(returned) == 0;

    /// <summary>By the calendar; below 0 if the clock was set back.</summary>
    public int GetDaysElapsed() => (Clock.Now.Date - launchDate.Date).Days;

    /// <summary>True once for each new day. A clock that is set back gives no new day, and takes none away.</summary>
    public bool HasTurned()
    {
        var days = GetDaysElapsed();
        if (days != 0)
            SaveLaunchDateTime();
        if (days > 0)
            Settings.SetInt(returned, 1);
        return days > 0;
    }

    void SaveLaunchDateTime()
    {
        launchDate = Clock.Now;
        Settings.SetText(key, launchDate.ToString("s"));
    }
}
