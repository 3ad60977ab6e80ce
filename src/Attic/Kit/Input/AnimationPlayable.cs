namespace Corvanta;

/// <summary>Plays the state that is named like a clip, if there is one, to its end.</summary>
public sealed class AnimationPlayable(Animator animator, AnimationClip clip) : PlayableReference
{
    public Animator Animator { get; set; } = animator;

    public AnimationClip Clip { get; set; } = clip;

    public override void Play()
    {
        if (Animator.Controller?.Find(Clip.Name) != null)
            Animator.Play(Clip.Name);
    }

    public override void Stop() { }
}
