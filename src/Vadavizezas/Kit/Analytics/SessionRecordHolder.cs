/*
 * Holds the data of one play, which a derived class starts through Open and the setters then fill
 * in. Each setter passes a small edit to Change, which applies it to the open record and then
 * calls OnChanged, so a derived class can react to every edit. Opening again replaces the record,
 * and later edits go to the new one.
 */
namespace Corvanta.Dovodizudud.AnalyticsSystem;

/// <summary>Writes into the record of one play of a game. Before the first play, nothing is written.</summary>
public abstract class SessionRecordHolder
{
    protected Data.AnalyticsData? Record { get; set; }

    /// <summary>None before the first game.</summary>
    public Data.AnalyticsData? GetAllData() => Record;

    public void SetDurationOverall(int seconds) =>
        Change(record => record.DurationOverall = seconds, $"duration set : {seconds}");

    public void SetDurationGameCompletion(int seconds) =>
        Change(record => record.DurationGameCompletion = seconds, $"SetDurationGameCompletion : {seconds}");

    public void SetDurationFirstLegitimateTap(int seconds) =>
        Change(record => record.DurationFirstLegitimateTap = seconds, $"SetDurationFirstLegitimateTap : {seconds}");

    public void SetTapsForScreen1(int taps) =>
        Change(record => record.TapsForScreen1 = taps, $"SetTapsForScreen1 : {taps}");

    public void SetBotCollected(bool collected) => Change(record => record.BotCollected = collected ? 1 : 0);

    public void SetQuestion(Data.Question question) => Change(record => record.Questions.Add(question));

    public void SetGameCompletion(bool completed)
    {
        // This is a tally, not a flag: true, false, true raises it by 2. OnCompleted follows the
        // edit, so it finds the new count in the record.
        Change(record => record.GameCompletion += completed ? 1 : 0, $"SetGameCompletion : {completed}");
        if (Record != null)
            OnCompleted(Record.SessionData.Game, completed);
    }

    protected static void CountSession() => Settings.SetInt("Session", Settings.GetInt("Session") + 1);

    /// <summary>
    /// Email and session are read once, here, so they must be set in DataSystem before a play
    /// opens.
    /// </summary>
    protected void Open(SessionData session)
    {
        Record = new()
        {
            Email = DataSystem.Email,
            Session = DataSystem.Session,
            Date = Clock.Now.ToString("dd-MM-yyyy HH:mm:ss"),
            SessionData = session,
        };
        OnChanged();
    }

    protected abstract void OnCompleted(string game, bool completed);

    protected virtual void OnChanged() { }

    void Change(Action<Data.AnalyticsData> change, string? line = null)
    {
        // Logged before the check for a record, so a line in the log does not prove that a value
        // was stored.
        if (line != null)
            Log.Info(line);
        if (Record == null)
            return;
        change(Record);
        OnChanged();
    }
}
