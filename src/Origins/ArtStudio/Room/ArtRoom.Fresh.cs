namespace Corvanta.ArtApp;

// Clean paper, for a child that wants it and for none that only touched the button.
public abstract partial class ArtRoom
{
    OldOrNew choice = null!;

    /// <summary>The child has chosen clean paper: what it had begun makes room for it.</summary>
    public static ref bool PutsOldAway => ref Theatre.Keep<Wish>().PutsOldAway;

    /// <summary>So many the child has painted a picture with, since it was in the headquarters.</summary>
    public static ref int ColoursUsed => ref Theatre.Keep<Palette>().Colours;

    // While it is asked, only the two pictures answer: whoever taps the button on and on has chosen nothing.
    void BeginAnew()
    {
        NoteTouch();
        if (!isLeaving && !Technique.IsClosed && Technique.HasPlacedSomethingOnCanvas)
            StartRoutine(AskOldOrNew());
    }

    // Who does not answer, or takes up a tool, keeps its picture.
    Story AskOldOrNew()
    {
        Technique.IsClosed = true;
        sounds.Play("SFX_Submenu_SlideDown");
        using var paint = Technique.Page.Picture.Copy(new(0, 0, Sketches.Side, Sketches.Side));
        var asking = StartRoutine(choice.Ask(Course.Activity, paint));
        silence.BeginAnew();
        yield return Wait.Any(asking, Wait.Until(() => silence.IsAlone));
        choice.Close();
        yield return asking;
        if (choice.Answer == false)
            yield return Wait.For(PutAway());
        else
            Technique.IsClosed = isLeaving;
    }

    // Whatever a child has made is kept: what makes room for clean paper hangs in the gallery.
    Story PutAway()
    {
        (isLeaving, Technique.IsClosed, easel.IsMounted) = (true, true, true);
        yield return Wait.For(Technique.ClearAway());
        yield return Wait.Frame;
        var hanging = Exhibition.Hang(Course, easel.Photograph());
        var words = davev.Say("Audio_HangUp");
        yield return Wait.Seconds(0.5f);
        sounds.Play("SFX_WipeUp");
        yield return easel.MoveYTo(12, 0.8f).Eased(Ease.InBack);
        yield return Wait.For(hanging);
        if (hanging.Result is { } file)
        {
            yield return Wait.For(Technique.Forget());
            ActivityScreen.NewPicture = file;
        }
        yield return words;
        Scenes.Load(OpenedAs);
    }

    sealed class Palette
    {
        public int Colours;
    }

    sealed class Wish
    {
        public bool PutsOldAway;
    }
}
