namespace Corvanta.Dovodizudud.BotSystem;

// How the rest of the mission area follows the search.
public sealed partial class BotEventHandler
{
    /// <summary>The area has been shown to a child who came from home, or has opened again after a game.</summary>
    public static ref Action? OnIntroComplete => ref Kept.Of<Action?>(null);

    public static ref Action? OnFirstScreenBehaviourComplete => ref Kept.Of<Action?>(null);

    public static ref Action<StageObject>? OnTappedBot => ref Kept.Of<Action<StageObject>?>(null);

    /// <summary>With the index of the chosen game, once the stage is covered.</summary>
    public static ref Action<int>? OnTapOnOptionComplete => ref Kept.Of<Action<int>?>(null);

    /// <summary>A found bot's turn has ended without a game.</summary>
    public static ref Action? OnRejectionComplete => ref Kept.Of<Action?>(null);

    public static ref Action? OnPuzzleBotRejectionComplete => ref Kept.Of<Action?>(null);

    /// <summary>The bot is in the pouch.</summary>
    public static ref Action? OnGameSuccessEventComplete => ref Kept.Of<Action?>(null);

    /// <summary>The bot of an unfinished game has gone, or a puzzle bot that the child scrolled away from.</summary>
    public static ref Action? OnBotLeaveComplete => ref Kept.Of<Action?>(null);

    public static ref Action? OnCallEyeExercises => ref Kept.Of<Action?>(null);

    public static ref Action? OnPuzzleBotIntro => ref Kept.Of<Action?>(null);

    static State Kept => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
