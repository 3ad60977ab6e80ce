namespace Corvanta.Game.Tests;

/// <summary>
/// What the child did as it was asked, and when something of the lesson was heard after it. What speaks once, as a door
/// says its letter, has to speak each time, and soon.
/// </summary>
/// <param name="tries">So many answers the question has had.</param>
/// <param name="isPlay">All is done, and the child only plays: what is called out then answers nothing that was done before.</param>
sealed class Deeds(Func<int> tries, Func<bool> isPlay)
{
    const double LongestPause = 3;

    readonly List<Deed> done = [];
    int triesBefore;

    public void Watch()
    {
        if (!Input.PressBegan || Picking.Front(Input.Position)?.Object is not { } touched)
            return;
        foreach (var cue in Cue.All)
            if (cue is { IsAsked: true, IsShown: true, Gesture: not Gesture.Trace } && touched.IsWithin(cue.Object))
            {
                done.Add(new(cue.Object.Name, isPlay()));
                triesBefore = tries();
                return;
            }
    }

    public void Note(bool isLessonHeard)
    {
        if (done is not [.., var last])
            return;
        // Two quick taps, or the hand's and the child's, may have one answer.
        if (isLessonHeard && last.IsPlay == isPlay())
            foreach (var deed in done)
                if (deed == last || deed.DoneAt >= last.DoneAt - LongestPause)
                    deed.AnsweredAt ??= Clock.Time;
        // Whoever carries or steers something has answered when that arrives.
        if (!last.IsTry && tries() > triesBefore)
            (last.IsTry, last.DoneAt) = (true, Clock.Time);
        last.LeadsToTracing |= IsTracing();
    }

    /// <summary>What answers questions may do other things, too: a dinosaur also runs past logs.</summary>
    public IEnumerable<string> Faults() =>
        from deeds in done.GroupBy(deed => deed.Name)
        let telling = deeds.Any(deed => deed.IsTry) ? deeds.Where(deed => deed.IsTry) : deeds
        from fault in (string?[])
            [
                telling.Select(deed => deed.AnsweredAt != null).Distinct().Count() > 1 ? "only now and then" : null,
                telling.Any(deed => deed is { IsTry: true, LeadsToTracing: false, Pause: > LongestPause })
                    ? $"later than {LongestPause} s after an answer"
                    : null,
            ]
        where fault != null
        select $"\"{deeds.Key}\" says something of the lesson {fault}.";

    static bool IsTracing()
    {
        foreach (var cue in Cue.All)
            if (cue is { Gesture: Gesture.Trace, IsAsked: true })
                return true;
        return false;
    }

    sealed class Deed(string name, bool isPlay)
    {
        public string Name => name;
        public bool IsPlay => isPlay;
        public double DoneAt { get; set; } = Clock.Time;
        public double? AnsweredAt { get; set; }
        public double? Pause => AnsweredAt - DoneAt;
        public bool IsTry { get; set; }
        public bool LeadsToTracing { get; set; }
    }
}
