using System.Text.Json.Serialization;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>How far a child has come in a lesson, and what it takes to ask the same once more.</summary>
public sealed class LessonMark : Bookmark
{
    /// <summary>The game, and what of the curriculum it teaches. Without that, it lasts for a visit.</summary>
    public string Lesson = "";

    /// <summary>Of the dice that have drawn its questions.</summary>
    public int Seed;

    /// <summary>What was chosen in the cells of its row before.</summary>
    public List<string> Choices = [];

    public List<string> Done = [];

    public Notebook Notebook = new();

    bool isOver;

    /// <summary>So many questions were answered before this visit.</summary>
    internal int FoundDone { get; private set; }

    [JsonIgnore]
    public override IReadOnlyList<string> Answered => Done;

    [JsonIgnore]
    public override Notebook Notes => Notebook;

    /// <summary>What the child has left in this lesson, if it has, or the first of it.</summary>
    internal static LessonMark In(GameData row, params ReadOnlySpan<List<string>?> sets)
    {
        var lesson = string.Join('|', [row.Lesson, .. sets.ToArray().Select(set => string.Join(',', set ?? []))]);
        if (Bookmarks.GetInstance().In(lesson) is not { } known)
            return new()
            {
                Lesson = lesson,
                Seed = RandomGenerator.GetRandomObject().Next(),
                Choices = row.Choices,
            };
        (row.Choices, known.FoundDone) = (known.Choices, known.Done.Count);
        known.HasTried = known.HasAnswered = false;
        return known;
    }

    public override void Save()
    {
        if (Lesson != "" && !isOver)
            Bookmarks.GetInstance().Put(this);
    }

    public override void Clear()
    {
        isOver = false;
        FoundDone = 0;
        Done.Clear();
        base.Clear();
        Bookmarks.GetInstance().Take(this);
    }

    internal void Add(string answered)
    {
        Done.Add(answered);
        Notebook.Open = null;
    }

    /// <summary>All is answered: the lesson is not asked again, unless it is begun anew.</summary>
    internal void Close()
    {
        isOver = true;
        Bookmarks.GetInstance().Take(this);
    }
}
