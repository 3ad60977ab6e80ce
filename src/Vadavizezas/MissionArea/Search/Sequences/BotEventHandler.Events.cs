namespace Corvanta.Dovodizudud.BotSystem;

// How the rest of the mission area follows the search.
public sealed partial class BotEventHandler
{
    /// <summary>The area has been shown to a child who came from home, or has opened again after a game.</summary>
    public static event Action? OnIntroComplete
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public static event Action? OnFirstScreenBehaviourComplete
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public static event Action<StageObject>? OnTappedBot
    {
        add => Events.Of<Action<StageObject>?>(null) += value;
        remove => Events.Of<Action<StageObject>?>(null) -= value;
    }

    /// <summary>With the index of the chosen game, once the stage is covered.</summary>
    public static event Action<int>? OnTapOnOptionComplete
    {
        add => Events.Of<Action<int>?>(null) += value;
        remove => Events.Of<Action<int>?>(null) -= value;
    }

    /// <summary>A found bot's turn has ended without a game.</summary>
    public static event Action? OnRejectionComplete
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public static event Action? OnPuzzleBotRejectionComplete
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    /// <summary>The bot is in the pouch.</summary>
    public static event Action? OnGameSuccessEventComplete
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    /// <summary>The bot of an unfinished game has gone, or a puzzle bot that the child scrolled away from.</summary>
    public static event Action? OnBotLeaveComplete
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public static event Action? OnCallEyeExercises
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public static event Action? OnPuzzleBotIntro
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    internal static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
