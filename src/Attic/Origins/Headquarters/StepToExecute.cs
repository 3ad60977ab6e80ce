namespace Corvanta.HQ;

/// <summary>A step of an <see cref="HqTransitionHandler"/>. It has any of these parts, and they follow each other. Delays are in seconds.</summary>
public sealed record StepToExecute
{
    public float delayBeforeStartingThisStep { get; init; }
    public StepObj? currentStepObj { get; init; }
    public StepAnimation? currentStepAnimation { get; init; }
    public StepAudio? currentStepAudio { get; init; }
    public StepCallBackMethod? callBackMethod { get; init; }
    public StepScene? nextSceneNeedsToLoad { get; init; }
}

/// <param name="obj">Switched off, it is a template: a copy of it appears.</param>
/// <param name="animTriggerName">For the copy that was made last.</param>
public sealed record StepObj(StageObject obj, string? animTriggerName = null);

public sealed record StepAnimation(Animator animator, string animTriggerName);

public sealed record StepAudio(SoundSource audSource, SoundClip clip, float volume = 1);

public sealed record StepCallBackMethod(Call method, float callMethodWithDelay = 0);

/// <param name="loadNextSceneWithExistingScene">The open scene stays.</param>
public sealed record StepScene(string nextSceneNeedToLoad, bool loadNextSceneWithExistingScene = false);
