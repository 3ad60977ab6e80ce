/*
 * Lets a story report to analytics as one of its steps. Each Do runs inside InstantState.Execute,
 * which then calls Exit, so the story waits for nothing beyond the call itself. Where a delegate
 * of AnalyticsSystemManager is called, ?.Invoke lets the step pass without a report if nothing is
 * attached.
 */
using Corvanta.WorldScreens;

namespace Corvanta.Zadarid.Platform.OX;

public sealed class AnalyticsFactoidInteractedState(string factoidName) : InstantState
{
    protected override void Do() => AnalyticsSystemManager.LogAnalyticsPropertiesFactoidInteracted?.Invoke(factoidName);
}

public sealed class AnalyticsGameStartedState(string gameName) : InstantState
{
    protected override void Do() =>
        AnalyticsSystemManager.LogAnalyticsPropertiesGameStartedCustomName?.Invoke(gameName);
}

public sealed class AnalyticsGameEndedState : InstantState
{
    protected override void Do() => AnalyticsSystemManager.LogAnalyticsPropertiesGameEnded?.Invoke();
}

public sealed class AnalyticsMechanicUnderstoodState : InstantState
{
    protected override void Do() => AnalyticsSystemManager.LogAnalyticsPropertiesGameMechanicsUnderstood?.Invoke();
}

public sealed class AnalyticsPlayObjectInteracted(string playObjectName) : InstantState
{
    protected override void Do() => AnalyticsSystemManager.LogAnalyticsPlayObjectInteracted?.Invoke(playObjectName);
}

public sealed class AnalyticsWorldStartedState(string countryName) : InstantState
{
    protected override void Do()
    {
        // Set before the report, so that whatever Opened runs already finds the new world's name.
        GameConstantsTrainer.CURRENT_WORLD_NAME = countryName;
        WorldReports.Opened("worldscreen_started");
    }
}

/// <summary>The end of the first day.</summary>
public sealed class AnalyticsOXCompletedState : InstantState
{
    protected override void Do() => new OpeningExperienceServices().CompleteAndReport();
}
