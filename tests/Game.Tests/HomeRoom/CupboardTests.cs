using System.Numerics;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.PellixRobin;

namespace Corvanta.Game.Tests;

public sealed class CupboardTests
{
    static ClockCalendarZoomedIn CloseUp => Find.First<ClockCalendarZoomedIn>()!;

    [Theory]
    [InlineData("15:37:30", 3, 8, false)]
    [InlineData("15:32:30", 3, 6, false)]
    [InlineData("12:05:00", 0, 1, false)]
    [InlineData("11:57:29", 11, 11, true)]
    [InlineData("11:57:30", 0, 0, false)]
    [InlineData("1.00:05:00", 0, 1, true)]
    public void The_hands_stand_on_the_nearest_five_minutes(string time, int hour, int minutes, bool isAM) =>
        Assert.Equal(new TeachingTime(hour, minutes, isAM), TeachingTime.Of(TimeSpan.Parse(time)));

    [Theory]
    [InlineData("2027-01-04T15:11", "three ten three ten p m", "january fourth monday")]
    [InlineData("2028-02-29T07:59", "eight zero eight o'clock a m", "february twenty-ninth tuesday")]
    [InlineData("2027-12-31T23:58", "twelve zero twelve o'clock a m", "december thirty-first friday")]
    public void Robin_tells_the_time_and_the_day(string moment, string time, string day)
    {
        using var home = new AtHome(moment);
        home.ComeIn();
        home.ZoomIn<ClockCalendarFeature>();

        home.Tap(CloseUp.clockGroup);
        var clock = Words(home.ListenUntil(() => InputController.InputAvailable));
        home.Tap(CloseUp.calendarGroup);
        var calendar = Words(home.ListenUntil(() => InputController.InputAvailable));

        Assert.Equal(time, string.Join(' ', clock[1], clock[3], clock[5], clock[6], clock[7][..3]));
        Assert.Equal(day, string.Join(' ', calendar[1], calendar[2], calendar[4]));
    }

    /// <summary>Who cannot read it yet sees what is meant.</summary>
    [Theory]
    [InlineData(
        "2027-01-04T15:11",
        "3 10",
        "short, 3 three, long, 10 ten, 3 three, 10 ten",
        "JANUARY january, 4 fourth, Monday monday"
    )]
    [InlineData(
        "2028-02-29T08:01",
        "8 0",
        "short, 8 eight, long, 0 zero, 8 eight, 0 o'clock",
        "FEBRUARY february, 29 twenty-ninth, Tuesday tuesday"
    )]
    public void What_is_said_lights_up_and_both_clocks_point_at_it(string moment, string hands, string time, string day)
    {
        using var home = new AtHome(moment);
        home.ComeIn();
        home.ZoomIn<ClockCalendarFeature>();

        var (large, small) = (CloseUp, Find.First<SimpleClock>()!);
        Assert.Equal(hands, Read(large.hourHand.Object, large.minuteHand.Object));
        Assert.Equal(hands, Read(small.hourHand, small.minuteHand));
        home.Tap(large.clockGroup);
        Assert.Equal(time, LitUp(home));
        home.Tap(large.calendarGroup);
        Assert.Equal(day, LitUp(home));
    }

    [Fact]
    public void The_calendar_turns_at_midnight_and_the_close_up_closes_in_mid_sentence_or_by_itself_if_nobody_is_there()
    {
        using var home = new AtHome("2027-12-31T23:59:30");
        home.ComeIn();
        home.ZoomIn<ClockCalendarFeature>();
        home.Tap(CloseUp.clockGroup);
        home.Show.Play(2);

        home.PressBack();
        home.Show.Play(1);
        Assert.Equal((null, true, false), (CloseUp, InputController.InputAvailable, AtHome.Room.Voice.IsTalking));

        home.ZoomIn<ClockCalendarFeature>();
        Assert.InRange(home.Show.PlayUntil(() => Find.First<CloseUp>() == null, atMost: 120) / 60f, 100, 115);
        Assert.True(InputController.InputAvailable);
        var page = Find.First<SimpleCalendar>()!;
        Assert.Equal(("January", "1", "SAT"), (page.monthText.Text, page.dateText.Text, page.weekDayText.Text));
    }

    [Fact(Explicit = true)]
    public void Every_month_day_hour_and_minute_is_heard_at_some_moment()
    {
        using var home = new AtHome();
        home.ComeIn();
        var heard = new HashSet<string>();
        for (var i = 0; i < 31; i++)
        {
            // The late days lie in a long month.
            Clock.Skip(new DateTime(2028 + i / 12, i < 24 ? i % 12 + 1 : 1, i + 1, i % 24, i % 12 * 5, 0) - Clock.Now);
            home.ZoomIn<ClockCalendarFeature>();
            foreach (var thing in (SortingGroup[])[CloseUp.clockGroup, CloseUp.calendarGroup])
            {
                home.Tap(thing);
                heard.UnionWith(Words(home.ListenUntil(() => InputController.InputAvailable)));
            }
            home.PressBack();
            home.Show.Play(1);
        }

        // The minute hand at the top says "zero", and never "sixty".
        Assert.Equal(
            ["sixty"],
            PellixRobinAudio.Words.Entries.Select(entry => entry.Text.ToLowerInvariant()).Except(heard)
        );
        Assert.Equal(2, heard.Count(line => line.Contains("noon")));
    }

    static string Read(StageObject hourHand, StageObject minuteHand) =>
        $"{PointedAt(hourHand, CloseUp.clockFace.RegularNumbers)} {PointedAt(minuteHand, CloseUp.clockFace.TeachingNumbers)}";

    static string PointedAt(StageObject hand, Func<int, TextRenderer> numbers)
    {
        var (sin, cos) = MathF.SinCos(hand.LocalAngle * MathF.PI / 180);
        return Enumerable
            .Range(0, 12)
            .Select(numbers)
            .MaxBy(number => Vector2.Dot(new(-sin, cos), number.Object.LocalPosition.AsVector2()))!
            .Text;
    }

    /// <summary>What shines while each word is heard, and that word.</summary>
    static string LitUp(AtHome home)
    {
        List<string> lit = [];
        while (!InputController.InputAvailable)
        {
            var before = home.Heard.Count;
            home.Show.PlayUntil(() => home.Heard.Count > before || InputController.InputAvailable);
            home.Show.Play(0.1f);
            var word = Words([home.Heard[^1]])[0];
            foreach (var (hand, name) in new[] { (CloseUp.hourHand, "short"), (CloseUp.minuteHand, "long") })
                if (hand.Object.Child(0).IsOn)
                    lit.Add(word.Contains($"the {name} hand") ? name : $"{name}: {word}");
            lit.AddRange(
                Find.All<TextRenderer>()
                    .Where(text => text.Colour == HomeRoomSettings.Usual.ClockCalendarTextHighlightColor)
                    .Select(text => $"{text.Text} {word}")
            );
        }
        return string.Join(", ", lit);
    }

    static List<string> Words(List<SoundClip> heard)
    {
        var takes = ((string[])["PellixRobinAudio", "PellixRobinAudioDB"])
            .SelectMany(table => SoundTable.Named(table).Entries)
            .SelectMany(entry => entry.Takes)
            .ToList();
        return heard.ConvertAll(clip =>
            takes
                .First(take => take.Clip == clip)
                .Text!.ToLowerInvariant()
                .Replace("{", "")
                .Replace("}", "")
                .TrimEnd('.')
        );
    }
}
