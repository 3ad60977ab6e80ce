using Corvanta.Look.Cast;

namespace Corvanta.Kit;

/// <summary>How the pause menu moves. Places are pixels on its canvas.</summary>
static class PauseCues
{
    public const float BeckonsAt = 4.3f;

    const float In = 0.6f;
    const float Out = 0.35f;
    const float LeavesAt = In + 0.05f;
    const float Top = Screen.Height / 2f;
    const float Side = Screen.Width / 2f;
    const float Floor = -550;

    static readonly KeyedClip arrive = new KeyedClip("Arrive")
        .Part("Dark")
        .Fade((0, 0), (0.3f, 0.74f))
        .Part("Left curtain")
        .Move((0, new(-Side - 620, Top)), (0.45f, new(-Side, Top), Ease.OutCubic))
        .Part("Right curtain")
        .Move((0, new(Side + 620, Top)), (0.45f, new(Side, Top), Ease.OutCubic))
        .Part("Valance")
        .Move((0, new(-Side, Top + 160)), (0.25f, new(-Side, Top), Ease.OutCubic))
        .Part("Rurizu")
        .Move((0, new(-490, -1000)), (0.2f, new(-490, -1000)), (In, new(-490, Floor), Ease.OutBack))
        .Part("Robin")
        .Move((0, new(590, -1150)), (0.1f, new(590, -1150)), (0.5f, new(590, Floor), Ease.OutBack))
        .Part("Mobile")
        .Y((0, Top + 1050), (In, Top, Ease.OutBack));

    static readonly KeyedClip leave = new KeyedClip("Leave")
        .Part("Dark")
        .Fade((Out, 0))
        .Part("Left curtain")
        .X((Out, -Side - 620, Ease.InCubic))
        .Part("Right curtain")
        .X((Out, Side + 620, Ease.InCubic))
        .Part("Valance")
        .Y((Out, Top + 160, Ease.InCubic))
        .Part("Rurizu")
        .Y((Out, -1000, Ease.InBack))
        .Part("Robin")
        .Y((Out, -1150, Ease.InBack))
        .Part("Mobile")
        .Y((Out, Top + 1050, Ease.InBack));

    static readonly KeyedClip duck = new KeyedClip("Duck").Y((0, 0), (0.25f, 260, Ease.InBack));
    static readonly KeyedClip comeBack = new KeyedClip("Come back").Y((Out, 0, Ease.OutCubic));

    static readonly KeyedClip swing = new KeyedClip("Swing").Turn(
        (0, 0),
        (0.5f, 1.4f),
        (1.6f, -1),
        (2.8f, 0.6f),
        (4.2f, -0.4f),
        (6, 0)
    );
    static readonly KeyedClip beckon = new KeyedClip("Beckon").Scale(
        (0, 1),
        (0.3f, 1.07f),
        (0.6f, 1),
        (0.9f, 1.07f),
        (1.2f, 1)
    );

    /// <summary>A strip of tape lies over the sign of what is switched off.</summary>
    public static StateChart Switch { get; } =
        new StateChart()
            .State(new KeyedClip("On").Part("Face/Tape").Scale((0, 0)))
            .When(PauseMenuController.SwitchedOn, false, to: "Off")
            .State(new KeyedClip("Off").Part("Face/Tape").Scale((0, 0), (0.2f, 1, Ease.OutBack)))
            .When(PauseMenuController.SwitchedOn, true, to: "On");

    public static Timeline Interval(PauseMenuController menu, Action opening) =>
        new("Pause")
        {
            new AnimationTrack("Menu", "") { { 0, arrive }, { LeavesAt, leave } },
            new AnimationTrack("RobinButtonAnimator") { { 0, duck }, { LeavesAt, comeBack } },
            new SignalTrack("PauseDialogue") { { 0.35f, menu.Greet } },
            new SignalTrack("Signals")
            {
                { 0, opening },
                { In, () => menu.ToggleMainPauseTimeline(false) },
                { LeavesAt + Out, menu.OnBackToGame },
            },
        };

    /// <summary>Every few seconds Robin shows the way back to the game.</summary>
    public static Timeline Idling() =>
        new("Idle", TimelineEnd.Loop, atLeast: 7)
        {
            new AnimationTrack("Mobile", "Mobile") { { 0, swing } },
            new AnimationTrack("Robin", "Robin")
            {
                { 0.1f, Robin.Front.Clip("wave") },
                { 4, Robin.Front.Clip("show") },
            },
            new AnimationTrack("Rurizu", "Rurizu") { { 1.3f, Rurizu.Front.Clip("wave") } },
            new AnimationTrack("Play", "Mobile/play") { { BeckonsAt, beckon } },
        };
}
