using Corvanta.Dovodizudud.Homeroom.Rurizu;
using Corvanta.Look.Paper;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The tuning of the whole home room. Times are seconds.</summary>
public sealed record HomeRoomSettings
{
    public const string LAST_SAVED_TIME = "Chalkboard_Time";
    public const string SESSION_PREF = "ChalkBoard_Session";
    public const string SKETCH_INDEX_PREF = "Chalkboard_SketchIndex";
    public const string FORCE_SKETCH_PREF = "ChalkBoard_ForceSketch";

    /// <summary>What the next home room is built with.</summary>
    public static ref HomeRoomSettings Usual => ref Kept.Made(static () => new HomeRoomSettings());

    /// <summary>A tester's three values below go before those of any record.</summary>
    public static ref bool UseStaticRurizuParams => ref Kept.Of(false);
    public static ref float percentChanceofRurizuStatic => ref Kept.Of(0f);
    public static ref bool allowRurizuToAppearOnSameDay => ref Kept.Of(false);
    public static ref RurizuEventType forceRurizuEvent => ref Kept.Of(RurizuEventType.HideUnderCarpet);

    // The room opens.
    public float RobinSnapDelay { get; init; } = 1;
    public float preZoomOutDelay { get; init; } = 0.6f;
    public float robinZoomOutTime { get; init; } = 1.5f;
    public float delayBeforeRevealFeatures { get; init; } = 0.2f;
    public float RoomOpenDelay { get; init; } = 0.5f;
    public float cupboardOpenDelay { get; init; } = 1;

    // The child does nothing.
    public float robinMinTimeBeforeIdleChange { get; init; } = 3;
    public float robinMaxTimeBeforeIdleChange { get; init; } = 6;
    public float VisualHintFeatureTimeout { get; init; } = 10;
    public float VisualHintDelay { get; init; } = 1;

    // The door.
    public float delayBeforeMADoorScaffolding1 { get; init; } = 5;
    public float delayBeforeMADoorScaffolding2 { get; init; } = 5;
    public float NumberOfTimesScaffolding1RunsBeforeScaffolding2 { get; init; } = 1;
    public float missionAreaPreviewScaleAmount { get; init; } = 1.3f;
    public float missionAreaPreviewScaleTime { get; init; } = 1.1f;
    public float missionAreaPreviewPreScaleDelay { get; init; } = 0.9f;

    // The clock and the calendar.
    public float delayAfterTapOnClock { get; init; } = 1;
    public Rgba FeatureHighlight { get; init; } = Colour.Coral;
    public Rgba FeatureFaded { get; init; } = Colour.Lilac;
    public Rgba ClockCalendarTextHighlightColor { get; init; } = Colour.Coral;

    // The chalkboard.
    public float ChalkPopInDelay { get; init; } = 0.4f;
    public float ChalkPopInOffsetDelay { get; init; } = 0.08f;
    public float ChalkPopOutDisableDelay { get; init; } = 0.5f;
    public float ChalkMoveDownDistance { get; init; } = 0.3f;
    public float ChalkMoveDownDuration { get; init; } = 0.2f;
    public float BoardEnableDelay { get; init; } = 0.5f;
    public int SessionToChangeSketch { get; init; } = 3;
    public int DaysToResetDrawing { get; init; } = 7;
    public float ChalkScaleInPercentage { get; init; } = 15;
    public float ChalkboardVisualHintTimer { get; init; } = 8;

    // Rurizu.
    public float PercentChanceOfRurizuEvent { get; init; } = 20;
    public bool AllowRurizuToAppearOnSameDay { get; init; }
    public RurizuEventType ForceRurizuEvent { get; init; } = RurizuEventType.None;
    public float RurizuTimeOut { get; init; } = 20;

    // For developers.
    public bool ForceCollectScatterbots { get; init; }
    public bool ForceTransitionToOrigins { get; init; }

    public float GetPercentChanceOfRurizuEventS =>
        UseStaticRurizuParams ? percentChanceofRurizuStatic : PercentChanceOfRurizuEvent;

    public bool GetAllowRurizuToAppearOnSameDay =>
        UseStaticRurizuParams ? allowRurizuToAppearOnSameDay : AllowRurizuToAppearOnSameDay;

    public RurizuEventType GetForceRurizuEvent => UseStaticRurizuParams ? forceRurizuEvent : ForceRurizuEvent;

    static State Kept => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
