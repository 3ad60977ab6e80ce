namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Sets one bool of an animator when a state begins, and clears one when it ends. Either may be empty.</summary>
public sealed record AnimatorStateTracker(string onStateEnterBool = "", string onStateExitBool = "");

public static class AnimatorStateTracking
{
    /// <summary>For the state written last: <c>.State("Idle", rest).Tracking(new("Idle", "Idle"))</c>.</summary>
    public static StateChart Tracking(this StateChart chart, AnimatorStateTracker tracker) =>
        chart.Entered(Setting(tracker.onStateEnterBool, true)).Left(Setting(tracker.onStateExitBool, false));

    static Action<Animator> Setting(string name, bool value) =>
        animator =>
        {
            if (name != "")
                animator.Set(name, value);
        };
}
