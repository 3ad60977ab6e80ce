namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>A time as a beginner reads it, with the long hand straight on a number. Places count from 0 at the top to 11.</summary>
public readonly record struct TeachingTime(int Hour, int Minutes, bool IsAM)
{
    /// <summary>To the nearest five minutes, which may be the next full hour.</summary>
    public static TeachingTime Of(TimeSpan time)
    {
        var fives = (int)Math.Round((time.Minutes + time.Seconds / 60.0) / 5);
        var hour = (time.Hours + fives / 12) % 24;
        return new(hour % 12, fives % 12, hour < 12);
    }
}
