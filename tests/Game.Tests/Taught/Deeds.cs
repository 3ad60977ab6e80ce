namespace Corvanta.Game.Tests;

/// <summary>
/// What the child did as it was asked, and whether something of the lesson answered before its next deed. What speaks
/// once, as a door says its letter, has to speak each time.
/// </summary>
/// <param name="tries">So many answers the question has had.</param>
sealed class Deeds(Func<int> tries)
{
    readonly List<Deed> done = [];
    int triesBefore;

    public void Watch()
    {
        if (!Input.PressBegan || Picking.Front(Input.Position)?.Object is not { } touched)
            return;
        foreach (var cue in Cue.All)
            if (cue is { IsAsked: true, IsShown: true, Gesture: not Gesture.Trace } && touched.IsWithin(cue.Object))
            {
                done.Add(new(cue.Object.Name));
                triesBefore = tries();
                return;
            }
    }

    public void Note(bool isLessonHeard)
    {
        if (done is not [.., var last])
            return;
        last.IsAnswered |= isLessonHeard;
        last.IsTry |= tries() > triesBefore;
    }

    /// <summary>What answers questions may do other things, too: a dinosaur also runs past logs.</summary>
    public IEnumerable<string> Faults() =>
        from deeds in done.GroupBy(deed => deed.Name)
        let telling = deeds.Any(deed => deed.IsTry) ? deeds.Where(deed => deed.IsTry) : deeds
        where telling.Select(deed => deed.IsAnswered).Distinct().Count() > 1
        select $"\"{deeds.Key}\" says something of the lesson only now and then.";

    sealed class Deed(string name)
    {
        public string Name => name;
        public bool IsTry { get; set; }
        public bool IsAnswered { get; set; }
    }
}
