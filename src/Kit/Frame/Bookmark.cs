using System.Text.Json.Serialization;

namespace Corvanta.Kit;

/// <summary>
/// What a child finds again that was called away from a game. This one lasts for a visit; each half keeps its own with the
/// child.
/// </summary>
public class Bookmark
{
    readonly Notebook notes = new();

    /// <summary>The names of the questions that were answered, in the child's order.</summary>
    public virtual IReadOnlyList<string> Answered => [];

    [JsonIgnore]
    public virtual Notebook Notes => notes;

    /// <summary>In this visit the child has tried something itself, right or wrong.</summary>
    [JsonIgnore]
    public bool HasTried { get; set; }

    /// <summary>It has also done something of what it was asked, and that was right.</summary>
    [JsonIgnore]
    public bool HasAnswered { get; set; }

    public virtual void Save() { }

    /// <summary>The game begins anew.</summary>
    public virtual void Clear() => Notes.Clear();
}
