/*
 * Steps that steer the story itself: they pause, restart or start other controllers, wait, call
 * out, save values and choose a branch. A branch works by setting NextStateName during Do, before
 * Exit marks the step done and the controller reads the name.
 */
namespace Corvanta.Zadarid.Platform.OX;

public sealed class PauseControllersStates(params StateFlowController[] controllers) : InstantState
{
    protected override void Do() => Array.ForEach(controllers, each => each.PauseStateMachine());
}

public sealed class ResumeControllersStates(params StateFlowController[] controllers) : InstantState
{
    /// <summary>
    /// Resuming goes through StartStateMachine, so each story begins again at its saved or first
    /// step, not where it was paused.
    /// </summary>
    protected override void Do() => Array.ForEach(controllers, each => each.ResumeStateMachine());
}

/// <summary>Begins other stories, and may wait for the first of them to end.</summary>
public sealed class StartControllersMachineStates(params StateFlowController[] controllers) : FlowState
{
    public bool LoadNextStateOnControllerComplete { get; init; }

    public override void Execute()
    {
        foreach (var controller in controllers)
        {
            controller.StartStateMachine();
            // Starting runs only the first step; the controller looks for its end in a later
            // update, so registering now is still in time.
            controller.Register(this);
        }
        if (!LoadNextStateOnControllerComplete)
            Exit();
    }

    public override void Exit()
    {
        // The first controller to end calls this Exit. Leaving all of them keeps the others, which
        // run on, from ending this step again later.
        Array.ForEach(controllers, each => each.Deregister(this));
        base.Exit();
    }
}

public sealed class WaitForMentionedTimeState(float timeDelay) : FlowState
{
    public override void Execute() => ExitAfter(Wait.RealSeconds(timeDelay));
}

public sealed class ExternalMethodCallState(Action methodCall) : InstantState
{
    protected override void Do() => methodCall();
}

/// <summary>On the device and in the child's record.</summary>
public sealed class DataSavingState(string attributeName, string value) : InstantState
{
    protected override void Do() => new OpeningExperienceServices().Save(attributeName, value);
}

/// <summary>On the device alone.</summary>
public sealed class MultiDataSavingState(params (string AttributeName, string Value)[] attributes) : InstantState
{
    protected override void Do() =>
        Array.ForEach(attributes, each => OpeningExperienceServices.Note(each.AttributeName, each.Value));
}

/// <summary>What was saved decides how the story goes on; if nothing fits, the first way is taken.</summary>
public sealed class ConditionOnStringValueStates(
    string savedAttributeName,
    params (string AttributeValue, string StateName)[] ways
) : InstantState
{
    protected override void Do()
    {
        var saved = OpeningExperienceServices.Recall(savedAttributeName);
        // With ways (a, X) and (b, Y), a saved b leads to Y and a saved c to X. With no ways the
        // name is empty and the story ends.
        NextStateName = ways.FirstOrDefault(way => way.AttributeValue == saved, ways.FirstOrDefault()).StateName ?? "";
    }
}
