using System.Globalization;

namespace Corvanta.Dovodizudud.Homeroom.Rurizu;

/// <summary>When and where Rurizu last hid from this child.</summary>
public sealed class RurizuSaveData : VadavizezasProgressionBase
{
    /// <summary>The time is local, in spite of the Z.</summary>
    public const string DateTimeFormat = "yyyyMMdd'T'HH:mm:ss'Z'";

    public string LastRurizuEventTime = "";
    public int LastSelectedEvent;

    /// <summary>Only the day of the month counts. A time that cannot be read is no day at all.</summary>
    public bool WasOnDayOf(DateTime today) =>
        DateTime.TryParseExact(
            LastRurizuEventTime,
            DateTimeFormat,
            CultureInfo.InvariantCulture,
            DateTimeStyles.None,
            out var last
        )
        && last.Day == today.Day;

    public void NoteEnd(DateTime now) =>
        LastRurizuEventTime = now.ToString(DateTimeFormat, CultureInfo.InvariantCulture);
}
