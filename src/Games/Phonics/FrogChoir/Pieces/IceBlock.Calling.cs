using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// How it asks to be carried home.
sealed partial class IceBlock
{
    readonly Cue hint = Cue.Hint();
    Tween? pulse;

    /// <summary>While it waits, its singer reaches up now and then. Where only one place is left, that stirs.</summary>
    public Story Yearn()
    {
        try
        {
            for (var pause = 0.4f; ; pause = 3)
            {
                yield return Wait.Seconds(pause);
                if (CurrentState != IceBlockState.IDLE || !CanBeMoved || IsSinging || hint.Enabled)
                    continue;
                if (Offered.Count == 1)
                {
                    Seal.Watched = place;
                    place.Beckon();
                }
                yield return Seal.Actor.Play("reach");
            }
        }
        finally
        {
            Seal.Watched = null;
        }
    }

    /// <summary>It calls for the child's attention. From now on, only its own place lights up for it.</summary>
    public Story ScaleUpAndDown()
    {
        isShownHome = true;
        hint.Enabled = true;
        try
        {
            Sounds.TapOnMe.Play();
            scalingUpAndDown(times: 2);
            yield return Seal.Actor.Play("wave");
        }
        finally
        {
            hint.Enabled = false;
        }
    }

    public Tween scalingUpAndDown(int times)
    {
        sizing?.Complete();
        return sizing = pulse = this.ScaleTo(Choir.Swollen, 0.25f).ThereAndBack().Times(2 * times);
    }

    /// <summary>Ends a pulse, and no other change of size.</summary>
    public void ForceStopScaling()
    {
        if (pulse != null && sizing == pulse)
            Resize(1, 0.1f);
    }
}
