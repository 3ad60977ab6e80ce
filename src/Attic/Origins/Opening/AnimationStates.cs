/*
 * Steps that drive animators and timelines within a story. The controller moves on once IsDone is
 * set, so a step that waits keeps it false until a timer or the timeline's Stopped event comes.
 * TimelineState ties showing, playing and hiding to Enter, Execute and Exit; the looping pair
 * leaves the timeline running between two separate steps.
 */
namespace Corvanta.Zadarid.Platform.OX;

public sealed class PlayAnimationState(Animator animator, string animationName) : FlowState
{
    public bool LoadNextStateOnAnimationComplete { get; init; }

    public override void Execute()
    {
        animator.Play(animationName);
        // Without the flag the step ends at once and the animation plays on beside the next one.
        if (LoadNextStateOnAnimationComplete)
            ExitAfter(Wait.Seconds(animator.ClipLength(animationName)));
        else
            Exit();
    }
}

/// <summary>Shows a timeline, plays it to its end, and hides it again. It is reported as a film if it has a name.</summary>
public class TimelineState(TimelinePlayer timeline, string analyticsTimelineName = "") : FlowState
{
    public bool SendTimelineStartedEvent { get; init; } = true;

    public bool SendTimelineEndedEvent { get; init; } = true;

    protected TimelinePlayer Timeline => timeline;

    public override void Enter()
    {
        base.Enter();
        timeline.Object.IsOn = true;
    }

    public override void Execute()
    {
        timeline.Stopped += Stop;
        timeline.Play();
        Report(SendTimelineStartedEvent, hasEnded: false);
    }

    public override void Exit()
    {
        // Removed before the object is hidden, so that a Stopped event raised by hiding could not
        // run Stop a second time.
        timeline.Stopped -= Stop;
        base.Exit();
        timeline.Object.IsOn = false;
    }

    protected void Report(bool isWanted, bool hasEnded)
    {
        if (isWanted && analyticsTimelineName != "")
            AnalyticsSystemManager.LogAnalyticsPropertiesVideoEvents?.Invoke(analyticsTimelineName, hasEnded, 0, null);
    }

    protected virtual void Stop()
    {
        Report(SendTimelineEndedEvent, hasEnded: true);
        Exit();
    }
}

/// <summary>Plays only a part, and leaves its last picture standing.</summary>
public sealed class TimelinePlayDecidedFramesState(
    TimelinePlayer timeline,
    float startTime,
    float endTime,
    string analyticsTimelineName = ""
) : TimelineState(timeline, analyticsTimelineName)
{
    public override void Execute()
    {
        base.Execute();
        Timeline.Time = startTime;
        StartRoutine(Playing());
    }

    Story Playing()
    {
        // From 2 to 5.5 this waits 3.5 seconds. If the timeline stops sooner, the inherited Stop
        // calls Exit, which ends this routine and hides the object.
        yield return Wait.Seconds(endTime - startTime);
        Timeline.Stopped -= Stop;
        Timeline.Pause();
        Report(SendTimelineEndedEvent, hasEnded: true);
        // Set directly, because Exit would hide the object and with it the last picture.
        IsDone = true;
    }
}

/// <summary>It goes on while the story does, until a <see cref="TimelineStoppingState"/> hides it.</summary>
public sealed class TimelineLoopingState(TimelinePlayer timeline) : InstantState
{
    protected override void Do()
    {
        timeline.Object.IsOn = true;
        // Taking the handler off first keeps it single when the step is visited again.
        timeline.Stopped -= Again;
        timeline.Stopped += Again;
        timeline.Play();
    }

    void Again()
    {
        if (timeline.Object.IsOn)
            timeline.Play();
    }
}

public sealed class TimelineStoppingState(TimelinePlayer timeline) : InstantState
{
    protected override void Do()
    {
        // Hidden before it is stopped: Again checks IsOn, and would otherwise restart the
        // timeline.
        timeline.Object.IsOn = false;
        timeline.Stop();
    }
}
