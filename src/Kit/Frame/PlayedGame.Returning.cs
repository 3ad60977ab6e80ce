namespace Corvanta.Kit;

// How far the child has come. Whoever is called away finds it so.
public abstract partial class PlayedGame
{
    readonly Bookmark bookmark = new();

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

    /// <summary>Something is answered or noted: the child needs no introduction.</summary>
    protected bool HasBegun => Bookmark.Answered.Count > 0 || Bookmark.Kept.ContainsValue("");

    protected internal virtual Bookmark Bookmark => bookmark;

    /// <summary>Under which the question is known at the next visit. Noises have no text.</summary>
    protected internal virtual string NameOf(Question question) =>
        question.Wanted is { Text: "", Audio: { } noise } ? noise.Name : question.Wanted.Text;

    /// <summary>
    /// What was decided when the child first came to these questions, for all its visits until the last is answered: "did
    /// it begin with the lesson's word?"
    /// </summary>
    /// <param name="name">Of the game's own choice.</param>
    protected string Keep(string name, Func<string> decide)
    {
        var kept = Bookmark.Kept;
        if (kept.TryGetValue(name, out var known))
            return known;
        kept[name] = decide();
        Bookmark.Save();
        return kept[name];
    }

    /// <summary>The same for codes, places and all else that is drawn by chance.</summary>
    protected T Draw<T>(Func<T> draw)
    {
        _ = int.TryParse(Keep("Seed", () => $"{Chance.Range(0, int.MaxValue)}"), out var seed);
        return RandomGenerator.Replay(seed, draw);
    }

    /// <summary>What was decided at an earlier visit, as <see cref="HasDone"/> has told.</summary>
    protected string Recall(string name) => Bookmark.Kept[name];

    /// <summary>
    /// For a question that takes several deeds: the child has done this one, or has undone it. A later visit asks for it by
    /// <see cref="HasDone"/>, until the last question is answered.
    /// </summary>
    /// <param name="deed">A name of the game's own choice.</param>
    protected void Note(string deed, bool isDone = true)
    {
        if (isDone)
            Bookmark.Kept[deed] = "";
        else
            Bookmark.Kept.Remove(deed);
        Bookmark.HasGrown |= isDone;
        Bookmark.Save();
    }

    protected bool HasDone(string deed) => Bookmark.Kept.ContainsKey(deed);
}
