namespace Corvanta.Dovodizudud.AnalyticsSystem;

/// <summary>Holds the record of the game that is being played, until the next one starts.</summary>
public sealed class AnalyticsData : SessionRecordHolder
{
    /// <summary>A game of this name has ended, completed or not.</summary>
    public static event Action<string, bool> OnGameCompletion
    {
        add => Theatre.Keep<Listeners>().GameEnded += value;
        remove => Theatre.Keep<Listeners>().GameEnded -= value;
    }

    public static void ProcessSessionEnd()
    {
        Log.Info("ProcessSessionEnd");
        CountSession();
    }

    public void StartSession(SessionData session)
    {
        Log.Info("Session Starting");
        Open(session);
        Log.Info("Call Game StartEvent here to call for every game");
        AnalyticsManager.Instance.AnalyticsGameEvent_GameStared(session);
    }

    protected override void OnCompleted(string game, bool completed) =>
        Theatre.Keep<Listeners>().GameEnded?.Invoke(game, completed);

    sealed class Listeners
    {
        public Action<string, bool>? GameEnded;
    }
}
