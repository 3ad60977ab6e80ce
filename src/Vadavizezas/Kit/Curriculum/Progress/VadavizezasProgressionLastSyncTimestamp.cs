using System.Globalization;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>When a child's progress last changed, in UTC.</summary>
public sealed class VadavizezasProgressionLastSyncTimestamp : VadavizezasProgressionBase
{
    const string Format = VadavizezasProgressionDataUtility.DateTimeFormat;
    const DateTimeStyles Utc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;

    public string timestamp = "";

    /// <summary>The earliest of all times if the text is empty or no time.</summary>
    internal DateTime Time =>
        DateTime.TryParseExact(timestamp, Format, CultureInfo.InvariantCulture, Utc, out var time) ? time : default;

    public override bool ShouldSyncToServer() => true;

    /// <summary>Now, but later than that time even on a device whose clock is slow.</summary>
    internal static VadavizezasProgressionLastSyncTimestamp After(DateTime time) =>
        new() { timestamp = (Clock.UtcNow > time ? Clock.UtcNow : time.AddMilliseconds(1)).ToString(Format) };
}

/// <summary>The server's answer when asked for its sync time.</summary>
public sealed class VadavizezasProgressionSyncTimeModel
{
    public VadavizezasProgressionLastSyncTimestamp? timestamp;
}
