namespace Corvanta.Dovodizudud.AnalyticsSystem;

/// <summary>Holds the record of the game that is being played, until the next one starts.</summary>
public sealed class AnalyticsData
{
    Data.AnalyticsData? record;

    /// <summary>A game of this name has ended, completed or not.</summary>
    public static event Action<string, bool> OnGameCompletion
    {
        add => Theatre.Keep<Listeners>().GameEnded += value;
        remove => Theatre.Keep<Listeners>().GameEnded -= value;
    }

    /// <summary>None before the first game.</summary>
    public Data.AnalyticsData? GetAllData() => record;

    public void StartSession(SessionData session)
    {
        Log.Info("Session Starting");
        record = new()
        {
            Email = DataSystem.Email,
            Session = DataSystem.Session,
            Date = Clock.Now.ToString("dd-MM-yyyy HH:mm:ss"),
            SessionData = session,
        };
    }

    public void SetGameCompletion(bool completed)
    {
        Log.Info($"SetGameCompletion : {completed}");
        if (record == null)
            return;
        record.GameCompletion += completed ? 1 : 0;
        Theatre.Keep<Listeners>().GameEnded?.Invoke(record.SessionData.Game, completed);
    }

    public static void ProcessSessionEnd()
    {
        Log.Info("ProcessSessionEnd");
        Settings.SetInt("Session", Settings.GetInt("Session") + 1);
    }

    sealed class Listeners
    {
        public Action<string, bool>? GameEnded;
    }
}
