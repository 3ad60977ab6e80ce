using Sounds = Corvanta.Dovodizudud.EnergyGirl.EnergyGirlAudioDB.Clips;

namespace Corvanta.Dovodizudud.EnergyGirl;

// After each flight a spark runs round by itself and says the sounds again, quicker each time.
public sealed partial class GameEventManager
{
    /// <summary>The seconds of each round's replay: the spark enters a segment as its lantern speaks.</summary>
    static readonly float[] AutomaticPlaybackSpeeds = [2.6f, 2.1f, 1.6f];

    Story HandleEnergyPlayback(int size)
    {
        yield return EnergyGirl.MoveOffTrack();
        yield return Wait.Seconds(VariableSettings.DelayBeforeEnergyPlaybackStarts_EnergyPlayback);
        EnergyGirl.SetTrigger("Blast");
        yield return Wait.Seconds(0.5f);
        yield return GameElements.Throw(EnergyGirl.Palm, to: GameElements.PlaceAt(0));
        yield return Guide.Finishes();

        EnergyGirl.SetTrigger("LookRight");
        EnergyGirl.StartEyeTracking(GameElements.EnergyBlast);
        Sounds.SFX_PathUnfill.Play();
        StartRoutine(PlayBallAudioDelayed(AutomaticPlaybackSpeeds[size] / AutomaticPlaybackSpeeds[0]));
        yield return GameElements.RunBlast(AutomaticPlaybackSpeeds[size]);
        EnergyGirl.StopEyeTracking();
        Sounds.SFX_PathUnfill.Stop();

        yield return GameElements.EnergyBlast.ScaleTo(0, 0.2f);
        yield return GameElements.Fold();
    }

    Story PlayBallAudioDelayed(float ratio)
    {
        foreach (var (index, ball) in GameElements.CurriculumBalls.Index())
        {
            ball.Show(BallLook.Lit);
            ball.Speak();
            yield return Wait.Seconds(GameElements.Set.ReplaySecondsOf(index) * ratio);
            ball.Show(BallLook.Complete);
        }
    }

    Story HandleShrink(int size, bool isNews)
    {
        Sounds.SFX_Shrink.Play();
        GameElements.Stowaway.GrowBold();
        yield return Wait.All(GameElements.Shrink(size), EnergyGirl.SetTrigger("LookToIdle"));
        if (isNews)
            yield return Wait.For(Rejoice(Sounds.Dialogue_GettingSmaller));
        yield return Wait.Seconds(VariableSettings.DelayBeforeFlyingPathScaleUp_Shrink);
        yield return GameElements.Unfold();
        yield return Wait.For(EnergyGirl.MoveOnTrack());
    }

    Story Rejoice(Sounds line)
    {
        EnergyGirl.SetTrigger("Happy");
        yield return line.Play();
        EnergyGirl.SetTrigger("HappyEnd");
    }
}
