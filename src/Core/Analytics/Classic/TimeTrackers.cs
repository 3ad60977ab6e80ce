using Mirolune.AnalyticsSystem.Utilities;

namespace Corvanta.AnalyticsSystem.Zadarid;

// The classic half measures in real time, pauses included.
sealed class AnalyticsGameTimeTracker() : TimeTracker(() => Clock.RealTime);

sealed class AnalyticsDownloadTimeTracker() : TimeTracker(() => Clock.RealTime);

sealed class AnalyticsComicTimeTracker() : TimeTracker(() => Clock.RealTime);

sealed class AnalyticsPsLevelTimeTracker() : TimeTracker(() => Clock.RealTime);
