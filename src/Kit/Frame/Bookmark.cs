using System.Text.Json.Serialization;

namespace Corvanta.Kit;

/// <summary>
/// What a child finds again that was called away from a game. This one lasts for a visit; each half keeps its own with the
/// child.
/// </summary>
public class Bookmark
{
    /// <summary>The names of the questions that were answered, in the child's order.</summary>
    public virtual IReadOnlyList<string> Answered => [];

    /// <summary>What else the game has to know, under names of its own choice.</summary>
    public virtual Dictionary<string, string> Kept { get; } = [];

    /// <summary>In this visit the child has answered something, or done a part of it.</summary>
    [JsonIgnore]
    public bool HasGrown { get; set; }

    public virtual void Save() { }

    /// <summary>The game begins anew.</summary>
    public virtual void Clear() => Kept.Clear();
}
