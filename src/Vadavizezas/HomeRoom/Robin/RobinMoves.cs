using Corvanta.Look.Cast;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>All that Robin can do on his table. Whatever it is, he comes back to rest by himself.</summary>
public static class RobinMoves
{
    public const string Idle = "Idle";
    public const string NormalTalk = "NormalTalk";
    public const string HappyTalk = "HappyTalk";
    public const string VictoryTalk = "VictoryTalk";
    public const string GivesDoor = "RobinGivesDoor";
    public const string Waves = "RobinWave";

    public static StateChart Chart { get; } =
        new StateChart()
            .State(Idle, Clip("idle"))
            .Tracking(new AnimatorStateTracker(Idle, Idle))
            .Talking(NormalTalk, "talk")
            .Talking(HappyTalk, "happytalk")
            .Talking(VictoryTalk, "victory")
            .State("Robin_HR_WaitForPopUp", Clip("away"))
            .State("RobinWarmUp", Clip("admire"))
            .On("RobinWarmUpEnd", to: Idle)
            .State("RobinShake", Clip("shake"))
            .Once("RobinPopUp", "popup")
            .Once("Robin_Tickle", "tickle")
            .Once("Snap", "click")
            .Once("RobinIdle2_Left", "lookleft")
            .Once("RobinIdle2_Right", "lookright")
            .Once("RobinIdle3", "windup")
            .Once("RobinLookDoor_Start", "point")
            .Once(GivesDoor, "conjure")
            .Once(Waves, "wave");

    static Look.Motion Clip(string motion) => Robin.Front.Clip(motion);

    static StateChart Once(this StateChart chart, string name, string motion) =>
        chart.Triggered(name, Clip(motion)).Then(Idle);

    static StateChart Talking(this StateChart chart, string flag, string motion) =>
        chart
            .FromAny()
            .When(flag, true, to: flag)
            .And(Idle, true)
            .State(flag, Clip(motion))
            .When(flag, false, to: Idle);
}
