using static Corvanta.AnalyticsSystem.Zadarid.AnalyticsSystemEventsConstantOrigins;

namespace Corvanta.AnalyticsSystem.Zadarid;

// The events of games, two of which are sent only once for each child.
public sealed partial class AnalyticsSystemManager
{
    readonly AnalyticsGameTimeTracker gameTime = new();

    AnalyticsGameStepTracker Steps => field ??= AnalyticsGameStepTracker.From(new StepTrackerSaver());

    string ChildId => family.CurrentChild?.profID ?? ChildProfId;

    public static bool IsMechanicEventNotTriggeredForGame(string key) => Settings.GetInt(key) != 1;

    /// <summary>True for good once the game's current grade has been completed.</summary>
    public static bool IsStepCompletedTriggeredForGame(string key)
    {
        if (Progress is { IsCurrentGradeCompleted: true })
            Settings.SetInt(key, 1);
        return Settings.GetInt(key) == 1;
    }

    void AnalyticsEventGames(string name, bool hasEnded) => SendOfGame(name, hasEnded);

    void AnalyticsEventGamesStarted() => AnalyticsEventGamesStartedCustomName(Scenes.Active.Name);

    void AnalyticsEventGamesStartedCustomName(string game)
    {
        CurrentGameName = game;
        gameTime.Start();
        SendOfGame(GameStarted);
    }

    void AnalyticsEventGamesEnded()
    {
        gameTime.Stop();
        SendOfGame(GameEnded, hasEnded: true);
    }

    void AnalyticEventGamesMechanicsUnderstood()
    {
        var key = $"{CurrentGameName}_mechanic_understood_{ChildId}";
        if (IsMechanicEventNotTriggeredForGame(key) && SendOfGame(MechanicUnderstood))
            Settings.SetInt(key, 1);
    }

    void AnalyticEventGamesStepCompleted(string stepId)
    {
        var scene = Scenes.Active.Name;
        var step = scene + stepId + ChildId;
        if (
            Steps.IsNotCompleted(step)
            && !IsStepCompletedTriggeredForGame($"{scene}_step_completed_{ChildId}")
            && SendOfGame(StepCompleted)
        )
            Steps.MarkStepCompleted(step);
    }

    bool SendOfGame(string name, bool hasEnded = false)
    {
        Property[] end = [("duration", gameTime.Time), ("completed", Constants.IS_CURRENT_GAME_COMPLETED ? 1 : 0)];
        return Send(name, [World, ("game", CurrentGameName), .. Usual, DeviceType, Points, .. hasEnded ? end : []]);
    }
}
