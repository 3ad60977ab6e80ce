namespace Corvanta.Zadarid;

/// <summary>Starts a sound anew with each pass of a looping animation, so that the two never drift apart.</summary>
public sealed class SyncingSoundWithLoopingAnimation(Animator anim, SoundSource audioSource) : Component
{
    int pass = -1;

    public void PlayAudio()
    {
        audioSource.Stop();
        audioSource.Play();
    }

    protected override void Update()
    {
        if ((int)anim.Progress == pass)
            return;
        pass = (int)anim.Progress;
        PlayAudio();
    }
}
