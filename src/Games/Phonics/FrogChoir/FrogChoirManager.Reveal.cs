using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// The finished word: its picture comes up, its parts slide together, and all sing it.
public sealed partial class FrogChoirManager
{
    // So long a child can keep the parts of a word in mind.
    const float Memory = 10;

    internal Story OpenBubble()
    {
        Say(verse == 0 ? Sounds.InBubble : Sounds.WhichWord);
        // The guide knows only the singers.
        Guide.IsHeldBack = true;
        Bubble.Rise();
        yield return OfferOrGoOn(Bubble.Tap(), Bubble.Call);
        Guide.IsHeldBack = false;
        Bubble.Pop();
    }

    Story HandleWordReveal()
    {
        var built = Clock.Time;
        yield return Wait.For(Dressing.BringPicture(this));
        Choir.Watch(null);
        if (!Songbook.Grows)
            yield return Wait.For(Dressing.Recall(this, isForgotten: Clock.Time - built > Memory));
        if (!Choir.IsJoined)
        {
            yield return Wait.Seconds(0.5f);
            yield return Wait.For(Choir.Merge(Choir.Blocks.Count));
        }

        Presenter.Board.ScaleTo(Choir.Swollen, 0.1f);
        Presenter.Cheer(true);
        yield return Wait.For(Choir.SingTogether(Choir.Blocks.Count, Choir.Word.wordAudio, after: 0.5f));
        Presenter.Board.ScaleTo(1, 0.1f);
        Presenter.Cheer(false);
        conductor.Play("cheer");

        Dressing.PictureLeaves?.Play();
        Presenter.SetState(SealState.SealPopOut);
        yield return Wait.Seconds(VariableSettings.DelayBeforeTransition_Transition);
    }
}
