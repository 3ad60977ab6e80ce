namespace Corvanta;

/// <summary>Lets a timeline's signals switch an animator.</summary>
public sealed class EyeExercisesTimelineAttacher(Animator anim) : Component
{
    [Operation]
    public void EnableAnimator() => anim.Enabled = true;

    [Operation]
    public void DisableAnimator() => anim.Enabled = false;
}
