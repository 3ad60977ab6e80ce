using static Corvanta.Dovodizudud.PellixRobin.PellixRobinAudioDB;
using static Corvanta.Dovodizudud.PellixRobin.PellixRobinAudioDB.NAME;

namespace Corvanta.Dovodizudud.PellixRobin;

/// <summary>Which of Robin's lines serves for what.</summary>
public sealed class PellixRobinAudio
{
    const int OClock = 12;

    public enum NamedDialogue
    {
        RobinBusy,
        RobinHint,
        RobinSaveBots,
        RobinPhoto,
        RobinRetry,
    }

    public enum ConditionalWelcomes
    {
        Morning,
        Afternoon,
        Evening,
        LongGap,
    }

    public enum ClockCalendarDialogue
    {
        SmallHand,
        BigHand,
        TimeIs,
        Minutes,
        Past,
        OClock,
        Calendar1,
        Calendar2,
        AM,
        PM,
    }

    /// <summary>Months, weekdays and numbers.</summary>
    public static SoundTable Words { get; } = SoundTable.Named(nameof(PellixRobinAudio));

    public NAME[] defaultWelcomes { get; } =
    [
        RobinWelcome1,
        RobinWelcome8,
        RobinWelcome9,
        RobinWelcome10,
        RobinGreet3,
        RobinGreet4,
        RobinGreet5,
        RobinGreet6,
        RobinGreet7,
        RobinGreet8,
        RobinGreet9,
        RobinGreet10,
    ];

    /// <summary>In the order of <see cref="ConditionalWelcomes"/>.</summary>
    public NAME[][] conditionalWelcomes { get; } =
    [
        [RobinWelcome2, RobinWelcome5],
        [RobinWelcome3, RobinWelcome6],
        [RobinWelcome4, RobinWelcome7],
        [RobinWelcome11],
    ];

    public NAME[] defaultGoodByes { get; } = [RobinBye1, RobinBye2, RobinBye3, RobinBye4, RobinBye5, RobinBye6];

    public NAME[] defaultRobinTaps { get; } = [RobinTap1];

    public NAME[] defaultRobinHappy { get; } = [RobinHappy1, RobinHappy2, RobinHappy3, RobinHappy4, RobinHappy5];

    public NAME[] NoBotsCollected { get; } = [NoBotsCollected1, NoBotsCollected2, NoBotsCollected3];

    public NAME[] RobinGivesDoorDialogues { get; } =
    [
        RobinGivesDoor1,
        RobinGivesDoor2,
        RobinGivesDoor3,
        RobinGivesDoor4,
        RobinGivesDoor5,
        RobinGivesDoor6,
        RobinGivesDoor7,
    ];

    readonly NAME[] namedDialogue = [RobinBusy, RobinHint, RobinSaveBots, RobinPhoto, RobinRetry];

    readonly NAME[] clockCalDialogue =
    [
        RobinTime1,
        RobinTime2,
        RobinTime3,
        RobinTime4,
        RobinTime5,
        RobinTime6,
        RobinCal1,
        RobinCal2,
        RobinAM,
        RobinPM,
    ];

    readonly SoundTable words = Words;

    public static ConditionalWelcomes PartOfDay(int hour) =>
        hour switch
        {
            >= 17 => ConditionalWelcomes.Evening,
            >= 12 => ConditionalWelcomes.Afternoon,
            _ => ConditionalWelcomes.Morning,
        };

    /// <summary>Every second time, by chance, one that suits any time of day.</summary>
    public NAME GetWelcome(ConditionalWelcomes condition) =>
        (RandomGenerator.Range(0f, 1f) < 0.5f ? conditionalWelcomes[(int)condition] : defaultWelcomes).Random();

    public NAME GetGoodBye() => defaultGoodByes.Random();

    public NAME GetRobinTap(int index) => defaultRobinTaps[index];

    public NAME GetRobinHappy() => defaultRobinHappy.Random();

    public NAME GetNamedDialogue(NamedDialogue name) => namedDialogue[(int)name];

    public NAME GetClockCalDialogue(ClockCalendarDialogue name) => clockCalDialogue[(int)name];

    /// <summary>0 is January.</summary>
    public SoundEntry GetMonth(int index) => words[$"months[{index}]"];

    /// <summary>0 is Sunday.</summary>
    public SoundEntry GetWeekday(int index) => words[$"weekdays[{index}]"];

    /// <summary>0 is the first.</summary>
    public SoundEntry GetCalendarNumber(int index) => words[$"calenderNumbers[{index}]"];

    /// <summary>By the place on the dial: at the top it is "twelve", or for the minutes "o'clock".</summary>
    public SoundEntry GetClockNumber(int index, bool isMinutes) =>
        words[$"clockNumbers[{(index == 0 && isMinutes ? OClock : index)}]"];

    /// <summary>The minutes by their place on the dial: at the top it is "zero" or "o'clock".</summary>
    public SoundEntry GetClockLearningNumber(int index, bool sayZero) =>
        index != 0 || sayZero ? words[$"clockLearningNumbers[{index}]"] : GetClockNumber(0, isMinutes: true);
}
