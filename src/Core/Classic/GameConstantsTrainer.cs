namespace Corvanta.Core;

/// <summary>The classic half's tables and flags.</summary>
public static class GameConstantsTrainer
{
    /// <summary>Set by whichever probe or request ended last.</summary>
    public static ref bool IS_INTERNET_CONNECTION_AVAILABLE => ref Theatre.Keep<State>().IsOnline;

    sealed class State
    {
        public bool IsOnline = true;
    }
}
