using Mirolune.AnalyticsSystem.Utilities;

namespace Corvanta.AnalyticsSystem.Zadarid;

/// <summary>For a game of the classic half, which measures in real time, pauses included.</summary>
public sealed class AnalyticsGameTimeTracker() : TimeTracker(() => Clock.RealTime);

sealed class AnalyticsDownloadTimeTracker() : TimeTracker(() => Clock.RealTime);

sealed class AnalyticsComicTimeTracker() : TimeTracker(() => Clock.RealTime);

sealed class AnalyticsPsLevelTimeTracker() : TimeTracker(() => Clock.RealTime);
