/*
 * Runs its steps in order at a press. OnPressed first asks whether any handler is still in its
 * first step, and then only sparkles; otherwise StartTransition sets the count back and starts the
 * routine. That skips the parts a step lacks and raises the count after each step, so presses
 * count again from the second step on.
 */
namespace Corvanta.HQ;

/// <summary>What its object does at a tap, one step after the other. Until the first is done, nothing else can be tapped.</summary>
public sealed class HqTransitionHandler(params StepToExecute[] executeStep) : Component, IPressed
{
    StageObject? instantiatedObj;
    Routine? running;
    int done;

    /// <summary>Somebody's first step goes on.</summary>
    public static bool IS_HQ_IN_BETWEEN_TRANSITION =>
        Find.All<HqTransitionHandler>().Exists(each => each is { done: 0, running.IsRunning: true });

    public void OnPressed(Pointer pointer)
    {
        if (IS_HQ_IN_BETWEEN_TRANSITION)
            pointer.Sparkle();
        else
            StartTransition();
    }

    /// <summary>
    /// Only OnPressed looks for other transitions; a direct call starts at once.
    /// </summary>
    public void StartTransition()
    {
        // Back to 0 before the start, or a second run would not hold off other taps during its
        // first step.
        done = 0;
        running = StartRoutine(ExecuteTransitionSteps());
    }

    Story ExecuteTransitionSteps()
    {
        foreach (var step in executeStep)
        {
            yield return Wait.Seconds(step.delayBeforeStartingThisStep);
            if (step.currentStepObj is { } thing)
                Show(thing);
            if (step.currentStepAnimation is { } animation)
                animation.animator.Fire(animation.animTriggerName);
            if (step.currentStepAudio is { } sound)
            {
                sound.audSource.Volume = sound.volume;
                sound.audSource.Play(sound.clip);
            }
            if (step.callBackMethod is { } call)
            {
                // This wait is part of the step, so the scene below and all later steps come after
                // it too.
                yield return Wait.Seconds(call.callMethodWithDelay);
                call.method.Make();
            }
            if (step.nextSceneNeedsToLoad is { } scene)
                Scenes.Load(
                    scene.nextSceneNeedToLoad,
                    scene.loadNextSceneWithExistingScene ? LoadMode.Additive : LoadMode.Single
                );
            done++;
        }
    }

    // What is there already is not copied again.
    void Show(StepObj thing)
    {
        // For an object that is active already, instantiatedObj stays as it was, and the trigger
        // goes to the copy from an earlier step, or nowhere if there is none.
        if (!thing.obj.IsActive)
        {
            instantiatedObj = thing.obj.Copy();
            instantiatedObj.IsOn = true;
        }
        if (thing.animTriggerName != null)
            instantiatedObj?.Need<Animator>().Fire(thing.animTriggerName);
    }
}
