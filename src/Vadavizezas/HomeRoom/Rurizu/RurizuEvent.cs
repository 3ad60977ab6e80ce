using Corvanta.Dovodizudud.HomeRoom;
using static Corvanta.Dovodizudud.Homeroom.Rurizu.HRRurizuAudioDB.AudioClip;
using static Corvanta.Dovodizudud.PellixRobin.PellixRobinAudioDB.NAME;

namespace Corvanta.Dovodizudud.Homeroom.Rurizu;

/// <summary>One hiding place.</summary>
/// <param name="At">Where Rurizu's feet are while it hides.</param>
/// <param name="Out">Where it comes out.</param>
/// <param name="audios">What gives it away.</param>
public sealed record RurizuEvent(
    Vector2 At,
    Vector2 Out,
    int Order,
    HRRurizuAudioDB.AudioClip[] audios,
    PellixRobinAudioDB.NAME RobinDialogue,
    Vector2 CameraPosition,
    float CameraSize
)
{
    /// <summary>In the order of <see cref="RurizuEventType"/>.</summary>
    public static IReadOnlyList<RurizuEvent> All { get; } =
    [
        new(
            Screen.Spot(1260, 1100),
            Screen.Spot(1220, 1130),
            Depth.Floor,
            [SFX_Tiny_Shake, SFX_Mewling_Beep],
            RobinRurizuEvent1,
            new(0, -1),
            4
        ),
        new(
            Screen.Spot(1120, 1100),
            Screen.Spot(1220, 1130),
            Depth.Floor,
            [SFX_Rurizu_Breathing],
            RobinRurizuEvent2,
            new(0.6f, -0.6f),
            4.4f
        ),
        new(Screen.Spot(884, 596), Screen.Spot(1060, 1060), Depth.Floor, [], RobinRurizuEvent3, new(-1.6f, -0.4f), 4),
        new(
            Screen.Spot(944, 1078),
            Screen.Spot(1080, 1120),
            Depth.BehindTheTable,
            [SFX_Tiny_Shake, SFX_Mewling_Beep],
            RobinRurizuEvent4,
            new(-1.4f, -1),
            4
        ),
    ];
}
