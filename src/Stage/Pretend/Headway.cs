namespace Corvanta.Stage;

/// <summary>
/// Knows how long ago the play last moved on: another scene opened, or what is asked changed after the child had done
/// as asked. Bubbles that come and go while it does nothing are no step forward.
/// </summary>
sealed class Headway
{
    // One change for the answer that is taken, one for the next question.
    const int ChangesForAnAnswer = 2;

    double movedOnAt = Clock.UnscaledTime;
    double openedAt = Clock.UnscaledTime;
    int changesDue = 1;
    int asked;

    public double SinceMovingOn => Clock.UnscaledTime - movedOnAt;

    public double SinceOpening => Clock.UnscaledTime - openedAt;

    public void NoteScene(Scene scene) => BeginAnew();

    public void BeginAnew() => (movedOnAt, openedAt, changesDue) = (Clock.UnscaledTime, Clock.UnscaledTime, 1);

    public void NoteAnswer() => changesDue = ChangesForAnAnswer;

    public void Watch()
    {
        var askedNow = 0;
        foreach (var cue in Cue.All)
            if (cue.IsAsked && cue.IsShown)
                askedNow = askedNow * 31 + cue.Showing;
        if (askedNow != asked && changesDue > 0)
            (movedOnAt, changesDue) = (Clock.UnscaledTime, changesDue - 1);
        asked = askedNow;
    }
}
