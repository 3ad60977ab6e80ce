namespace Corvanta.Dovodizudud.OpeningExperience.MissionArea;

public sealed partial class TimelineStateMachine
{
    const int StepsOfABot = 6;

    /// <summary>Each is stored as the checkpoint of its number.</summary>
    public enum GameState
    {
        Frontdoor,
        FirsttimeInHR,
        MissionAreaIntro,
        FindingFirstBot,
        PouchShown,
        PouchSelection,
        Bot01Tappable,
        Bot01Tapped,
        Game01Selected,
        Game01Completed,
        Bot01Collected,
        Bot02Entry,
        Bot02Tappable,
        Bot02Tapped,
        Game02Selected,
        Game02Completed,
        Bot02Collected,
        Bot03Entry,
        Bot03Tappable,
        Bot03Tapped,
        Game03Selected,
        Game03Completed,
        Bot03Collected,
        Bot04Entry,
        Bot04Tappable,
        Bot04Tapped,
        Game04Selected,
        Game04Completed,
        Bot04Collected,
        Bot05Entry,
        Bot05Tappable,
        Bot05Tapped,
        Game05Selected,
        Game05Completed,
        Bot05Collected,
        Bot06Entry,
        Bot06Tappable,
        Bot06Tapped,
        Game06Selected,
        Game06Completed,
        Bot06Collected,
        LastGameCompleted,
    }

    /// <summary>What every bot goes through. The first has no entry.</summary>
    public enum BotStep
    {
        Entry,
        Tappable,
        Tapped,
        GameSelected,
        GameCompleted,
        Collected,
    }

    /// <summary>Whose turn it is at a state from <see cref="GameState.Bot01Tappable"/> on, and how far that has come.</summary>
    public static (int Bot, BotStep Step) TurnAt(GameState state)
    {
        var (bot, step) = Math.DivRem((int)state - (int)GameState.PouchSelection, StepsOfABot);
        return (bot, (BotStep)step);
    }

    public static GameState StateOf(int bot, BotStep step) => GameState.PouchSelection + StepsOfABot * bot + (int)step;
}
