namespace Corvanta.Kit;

// How far the child has come. Whoever is called away finds it so.
public abstract partial class PlayedGame
{
    readonly Bookmark bookmark = new();
    bool hasPlayed;

    /// <summary>What the child has answered, today or before, in its own order.</summary>
    public IReadOnlyList<Question> Done
    {
        get
        {
            List<Question> done = [];
            var open = Agenda.ToList();
            // One that nobody knows any more was asked in its turn.
            foreach (var name in Bookmark.Answered.Take(open.Count))
            {
                var place = open.FindIndex(question => NameOf(question) == name);
                done.Add(open[Math.Max(0, place)]);
                open.RemoveAt(Math.Max(0, place));
            }
            return done;
        }
    }

    /// <summary>The others. They are still to be asked.</summary>
    protected IEnumerable<Question> Due
    {
        get
        {
            var open = Agenda.ToList();
            foreach (var question in Done)
                open.RemoveAt(open.FindIndex(each => ReferenceEquals(each, question)));
            return open;
        }
    }

    /// <summary>The child was in the middle of this one when it went on to something else, or was called away.</summary>
    protected Question? LeftOpen => Due.FirstOrDefault(question => NameOf(question) == Bookmark.Notes.Open?.Of);

    /// <summary>Something is done: the child needs no introduction.</summary>
    protected bool HasBegun => Bookmark.Answered.Count > 0 || Bookmark.Notes.Deeds.Count > 0;

    protected internal virtual Bookmark Bookmark => bookmark;

    // Nothing is done yet of the first question. What the child has chosen before is no part of it.
    bool IsAtFirst => Bookmark.Answered.Count == 0 && !answering.HasBegun;

    /// <summary>Under which the question is known at the next visit. Noises have no text.</summary>
    protected internal virtual string NameOf(Question question) =>
        question.Wanted is { Text: "", Audio: { } noise } ? noise.Name : question.Wanted.Text;

    /// <summary>
    /// For a question that takes several deeds: this one is done. Said at the deed, and not after the cheering; whether it
    /// was the child's or the hand's, the kit knows by itself. A later visit asks for it by <see cref="HasDone"/>.
    /// </summary>
    /// <param name="deed">A name of the game's own choice.</param>
    /// <param name="how">What belongs to it, such as a colour, for <see cref="Recall"/>.</param>
    protected void Note(string deed, string how = "")
    {
        Bookmark.Notes.Deeds[deed] = how;
        NotePlay(isAnswer: asked != null);
        SaveDeeds();
    }

    /// <summary>It was undone.</summary>
    protected void Forget(string deed)
    {
        if (Bookmark.Notes.Deeds.Remove(deed))
            SaveDeeds();
    }

    protected bool HasDone(string deed) => Bookmark.Notes.Deeds.ContainsKey(deed);

    /// <summary>
    /// What was decided when the child first came to these questions, for all its visits until the last is answered: "did
    /// it begin with the lesson's word?" It is no deed, and no reason to offer the game again.
    /// </summary>
    /// <param name="name">Of the game's own choice.</param>
    protected string Keep(string name, Func<string> decide)
    {
        var decisions = Bookmark.Notes.Decisions;
        if (decisions.TryGetValue(name, out var known))
            return known;
        decisions[name] = decide();
        Bookmark.Save();
        return decisions[name];
    }

    /// <summary>The same for what went wrong, or may still change.</summary>
    protected void Keep(string name, string value)
    {
        Bookmark.Notes.Decisions[name] = value;
        SaveDeeds();
    }

    /// <summary>The same for codes, places and all else that is drawn by chance.</summary>
    protected T Draw<T>(Func<T> draw)
    {
        _ = int.TryParse(Keep("Seed", () => $"{Chance.Range(0, int.MaxValue)}"), out var seed);
        return RandomGenerator.Replay(seed, draw);
    }

    /// <summary>What was noted with a deed, or decided.</summary>
    protected string Recall(string name) =>
        Bookmark.Notes.Deeds.GetValueOrDefault(name) ?? Bookmark.Notes.Decisions.GetValueOrDefault(name, "");

    /// <summary>
    /// A game that cannot go on from what is kept of it begins anew, and the child sees no more of that than a cover. Once the
    /// child has done something in this visit, the notes were good, and the fault is another.
    /// </summary>
    protected sealed override bool MakesUpFor(Exception error)
    {
        if (hasPlayed || IsComplete || !HasBegun)
            return false;
        Log.Warning($"{OpenedAs} cannot go on from what is kept of it, and begins anew.", this);
        Bookmark.Clear();
        if (Object.Scene.IsLoaded)
            StartRoutine(BeginAnew());
        return true;
    }

    // The menu's scene comes a moment after the game's.
    Story BeginAnew()
    {
        yield return Wait.Until(() => Find.First<PauseMenuController>() != null);
        Find.First<PauseMenuController>()!.BeginAnew(Object.Scene);
    }

    // What the hand has done, or the game has laid out, is no play.
    void NotePlay(bool isAnswer = false)
    {
        if (DoneBy == Doer.Hand)
            return;
        hasPlayed = Bookmark.HasTried = true;
        Bookmark.HasAnswered |= isAnswer;
    }

    // With its errors, and what the hand did of it: nobody comes back wiser than it went.
    void SaveDeeds()
    {
        if (IsComplete)
            return;
        Bookmark.Notes.Open = answering;
        Bookmark.Save();
    }
}
