namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>What the girl, the lanterns, the loop and the story tell each other.</summary>
public static class Events
{
    public static ref Action? EnergyGirlTapped => ref Kept.Tapped;

    /// <summary>In every frame in which she flies along the loop, led or by herself.</summary>
    public static ref Action? EnergyGirlDragged => ref Kept.Dragged;

    public static ref Action? EnergyGirlReleased => ref Kept.Released;

    public static ref Action? SegmentComplete => ref Kept.SegmentComplete;

    /// <summary>A segment is done, and still the current one.</summary>
    public static ref Action? PreSegmentAdvancement => ref Kept.Advancing;

    public static ref Action<CurriculumBall>? OnCurriculumBallTapped => ref Kept.BallTapped;

    static State Kept => Theatre.Keep<State>();

    sealed class State
    {
        public Action? Tapped;
        public Action? Dragged;
        public Action? Released;
        public Action? SegmentComplete;
        public Action? Advancing;
        public Action<CurriculumBall>? BallTapped;
    }
}
