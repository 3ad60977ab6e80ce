namespace Corvanta.Game.Tests;

/// <summary>
/// What the child did as it was asked, and whether something of the lesson answered before its next deed. What speaks
/// once, as a door says its letter, has to speak each time.
/// </summary>
sealed class Deeds
{
    readonly HashSet<string> speaking = [];
    readonly HashSet<string> silent = [];
    string? last;
    bool isAnswered;

    public void Watch()
    {
        if (!Input.PressBegan || Picking.Front(Input.Position)?.Object is not { } touched)
            return;
        foreach (var cue in Cue.All)
            if (cue is { IsAsked: true, IsShown: true, Gesture: not Gesture.Trace } && touched.IsWithin(cue.Object))
            {
                Close();
                (last, isAnswered) = (cue.Object.Name, false);
                return;
            }
    }

    public void Note(bool isLessonHeard) => isAnswered |= isLessonHeard;

    public IEnumerable<string> Faults()
    {
        Close();
        return speaking.Intersect(silent).Select(name => $"\"{name}\" says something of the lesson only now and then.");
    }

    void Close()
    {
        if (last != null)
            (isAnswered ? speaking : silent).Add(last);
    }
}
