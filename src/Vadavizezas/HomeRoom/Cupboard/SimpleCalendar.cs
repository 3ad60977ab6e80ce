using System.Globalization;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>A calendar's three lines. With a clock's record it turns its page at midnight.</summary>
public sealed class SimpleCalendar(TimeData? currentTimeData = null) : Component
{
    static readonly string[] WEEKDAYS = ["SUN", "MON", "TUE", "WED", "THU", "FRI", "SAT"];

    public required TextRenderer monthText { get; init; }
    public required TextRenderer dateText { get; init; }
    public required TextRenderer weekDayText { get; init; }

    /// <summary>The day that it shows.</summary>
    public DateTime DateTime { get; private set; }

    /// <summary>Today, in short.</summary>
    public void SetCalender() => ShowInShort(InternetDateTime.Fetch(Clock.Time));

    /// <summary>A day, written out.</summary>
    public void SetCalender(DateTime date)
    {
        ShowInShort(date);
        (monthText.Text, weekDayText.Text) = (monthText.Text.ToUpperInvariant(), date.DayOfWeek.ToString());
    }

    protected override void OnEnabled()
    {
        currentTimeData?.NextDay += TurnPage;
        Input.FocusChanged += SetAnew;
    }

    protected override void OnDisabled()
    {
        currentTimeData?.NextDay -= TurnPage;
        Input.FocusChanged -= SetAnew;
    }

    // The clock's midnight may come a moment before the machine's.
    void TurnPage() => ShowInShort(InternetDateTime.Fetch(Clock.Time).AddMinutes(1));

    void SetAnew(bool hasFocus)
    {
        if (hasFocus && currentTimeData != null)
            SetCalender();
    }

    void ShowInShort(DateTime date)
    {
        DateTime = date;
        monthText.Text = date.ToString("MMMM", CultureInfo.InvariantCulture);
        (dateText.Text, weekDayText.Text) = ($"{date.Day}", WEEKDAYS[(int)date.DayOfWeek]);
    }
}
