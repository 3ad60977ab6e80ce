using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// The finished word: its picture comes up, its parts slide together, and all sing it.
public sealed partial class FrogChoirManager
{
    Story HandleWordReveal()
    {
        yield return Wait.For(GameType == GameTypes.ROBOT ? UnboxPicture() : FishForPicture());
        Choir.Watch(null);
        if (!Lesson.Grows && GameType is (GameTypes.F_AND_F or GameTypes.PIRATES))
            yield return Wait.For(Choir.phonemeAwareness());
        if (!Lesson.Grows && GameType == GameTypes.PIRATES)
            yield return presenter.SetState(SealState.SealWave);
        if (!Choir.IsJoined)
        {
            yield return Wait.Seconds(0.5f);
            yield return Wait.For(Choir.Merge(Choir.Blocks.Count));
        }

        presenter.Board.ScaleTo(Choir.Swollen, 0.1f);
        presenter.Cheer(true);
        yield return Wait.For(Choir.SingTogether(Choir.Blocks.Count, Choir.Word.wordAudio, after: 0.5f));
        presenter.Board.ScaleTo(1, 0.1f);
        presenter.Cheer(false);
        conductor.Play("cheer");

        if (GameType is GameTypes.ROBOT or GameTypes.F_AND_F)
            (GameType == GameTypes.ROBOT ? Sounds.LargeBoxDown : Sounds.BoardDown).Play();
        presenter.SetState(SealState.SealPopOut);
        yield return Wait.Seconds(VariableSettings.DelayBeforeTransition_Transition);
    }

    Story FishForPicture()
    {
        Choir.Watch(bubble);
        yield return Wait.For(bubble.Show());
        Choir.Watch(presenter.Board);
        Choir.Blocks.ForEach(block => block.Seal.Actor.Play(GameType == GameTypes.F_AND_F ? "hop" : "surprise"));
        presenter.Hold(Choir.Word.wordPicture);
        yield return presenter.SetState(SealState.SealEnding);
        yield return GameType == GameTypes.Arctic ? presenter.SetState(SealState.SealWave) : presenter.Focus();
    }

    Story UnboxPicture()
    {
        Choir.Watch(presenter.Board);
        Sounds.LargeBoxUp.Play();
        presenter.Hold(Choir.Word.wordPicture);
        yield return presenter.SetState(SealState.SealPopIn);
        Sounds.BoxSparks.Play();
        yield return Wait.For(bubble.Show());
        Sounds.BoxSparks.Stop();
        yield return presenter.OpenShutter();
        Sounds.MechanicalShake.Play();
        yield return presenter.SetState(SealState.SealWave);
    }
}
