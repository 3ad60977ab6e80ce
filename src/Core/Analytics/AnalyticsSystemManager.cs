namespace Corvanta.AnalyticsSystem.Zadarid;

/// <summary>The channels on which the classic half says what has happened.</summary>
public static class AnalyticsSystemManager
{
    /// <summary>With the event's name.</summary>
    public static ref Action<string>? LogAnalyticsPropertiesPlatform => ref Kept.Of<Action<string>?>(null);

    /// <summary>With a ready table, whose "name" is the event's.</summary>
    public static ref Action<Dictionary<string, object>>? LogAnalyticsPropertiesSpecialGame =>
        ref Kept.Of<Action<Dictionary<string, object>>?>(null);

    static State Kept => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
