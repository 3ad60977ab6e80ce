using Corvanta.Look.Paper;
using static Corvanta.Dovodizudud.PellixRobin.PellixRobinAudio;

namespace Corvanta.Dovodizudud.HomeRoom;

// What Robin says, and what lights up meanwhile.
public sealed partial class ClockCalendarZoomedIn
{
    const float Swell = 0.1f;

    static PellixRobinAudio Words => AudioHandler.PellixRobinAudio;

    Story ClockInteraction()
    {
        var (hour, minutes) = (clockFace.RegularNumbers(time.Hour), clockFace.TeachingNumbers(time.Minutes));
        var hourWord = Words.GetClockNumber(time.Hour, isMinutes: false);
        yield return Wait.Seconds(Tuning.delayAfterTapOnClock);

        yield return Wait.For(ObjectHighlight(hourHand, ClockCalendarDialogue.SmallHand));
        yield return Wait.For(TextHighlight(hour, hourWord));
        yield return Wait.Seconds(0.1f);
        yield return Wait.For(ObjectHighlight(minuteHand, ClockCalendarDialogue.BigHand));
        yield return Wait.For(TextHighlight(minutes, Words.GetClockLearningNumber(time.Minutes, sayZero: true)));

        yield return Say(ClockCalendarDialogue.TimeIs);
        yield return Wait.Seconds(1);
        yield return Wait.For(TextHighlight(hour, hourWord));
        yield return Wait.Seconds(0.3f);
        yield return Wait.For(TextHighlight(minutes, Words.GetClockLearningNumber(time.Minutes, sayZero: false)));
        yield return Wait.Seconds(0.05f);
        yield return Say(time.IsAM ? ClockCalendarDialogue.AM : ClockCalendarDialogue.PM);
        yield return Wait.Seconds(0.3f);
    }

    Story CalendarInteraction()
    {
        var date = calendar.DateTime;
        yield return Wait.Seconds(0.5f);
        yield return Say(ClockCalendarDialogue.Calendar1);
        yield return Wait.Seconds(0.1f);
        yield return Wait.For(TextHighlight(calendar.monthText, Words.GetMonth(date.Month - 1), 1.15f));
        yield return Wait.For(TextHighlight(calendar.dateText, Words.GetCalendarNumber(date.Day - 1), 1.15f));
        yield return Wait.Seconds(0.1f);
        yield return Say(ClockCalendarDialogue.Calendar2);
        yield return Wait.For(TextHighlight(calendar.weekDayText, Words.GetWeekday((int)date.DayOfWeek), 1.15f));
    }

    Beat Say(ClockCalendarDialogue line) => Room.Voice.NormalTalkingEnumSync(Words.GetClockCalDialogue(line));

    Story ObjectHighlight(SpriteRenderer hand, ClockCalendarDialogue line)
    {
        var glow = hand.Object.Child(0);
        var waving = hand.ScaleTo(1.15f, 0.35f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        (glow.IsOn, glow.Need<SpriteRenderer>().Colour) = (true, Tuning.FeatureHighlight);
        try
        {
            yield return Say(line);
        }
        finally
        {
            waving.Kill();
            if (!IsDestroyed)
                (glow.IsOn, hand.Object.LocalScale) = (false, Vector3.One);
        }
        yield return Wait.Seconds(0.4f);
    }

    Story TextHighlight(TextRenderer text, SoundEntry word, float scale = 1.5f)
    {
        var ink = text.Colour;
        text.Colour = Tuning.ClockCalendarTextHighlightColor;
        text.OutlineColour = Colour.Cream;
        text.OutlineWidth = 0.1f;
        text.ScaleTo(scale, Swell);
        try
        {
            yield return Room.Voice.Say(word);
        }
        finally
        {
            (text.Colour, text.OutlineWidth) = (ink, 0);
            text.OrNone()?.ScaleTo(1, Swell);
        }
    }
}
