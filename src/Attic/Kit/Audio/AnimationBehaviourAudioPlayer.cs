/*
 * Gives each entry into the state a sound source on an object of its own, destroyed when the sound
 * is over, so that a quick second entry does not cut off the first.
 */
namespace Corvanta;

/// <summary>A sound for a state: <c>chart.State(hop).Entered(new AnimationBehaviourAudioPlayer(boing).OnStateEnter)</c>.</summary>
public sealed record AnimationBehaviourAudioPlayer(SoundClip? AudioClip)
{
    public void OnStateEnter(Animator animator)
    {
        if (AudioClip == null)
            return;
        var temporary = new StageObject("Temp Source");
        temporary.MoveToScene(animator.Object.Scene);
        temporary.Add(new SoundSource(AudioClip)).Play().Then(temporary.Destroy);
    }
}
