namespace Corvanta.Kit;

/// <summary>One name of a <see cref="SoundTable"/>, with all the takes that can be heard for it.</summary>
/// <param name="Picture">The name of what is shown with it.</param>
public sealed record SoundEntry(string Name, int? Value, IReadOnlyList<Take> Takes, string? Picture = null)
{
    /// <summary>What its first take says or shows, in the child's accent.</summary>
    public string Text => Takes[0].InAccent(Accents.Current).Text ?? "";

    /// <summary>Its takes rise step by step, and are heard in their order.</summary>
    public bool IsLadder => Takes is [{ Address: "Effects/right-1.ogg" or "Effects/count-1.ogg" }, _, ..];

    /// <summary>A look's own takes or, where it has none, those of no look; failing that, all.</summary>
    public IReadOnlyList<Take> TakesFor(string? look)
    {
        return Of(look) ?? Of(null) ?? Takes;

        List<Take>? Of(string? wanted) =>
            Takes.Where(take => take.Look == wanted).ToList() is [_, ..] found ? found : null;
    }

    /// <summary>
    /// The take to be heard now, in the child's accent: each once before any comes again, and never the one before. A
    /// ladder takes its next step.
    /// </summary>
    public Take Next(string? look = null)
    {
        var (takes, memory) = (TakesFor(look), Theatre.Keep<Memory>());
        var last = memory.Last.GetValueOrDefault(this, -1);
        if (IsLadder || takes.Count == 1)
            return Pick((last + 1) % takes.Count, look);
        var due = Enumerable
            .Range(0, takes.Count)
            .Where(index => index != last)
            .GroupBy(index => memory.Heard.GetValueOrDefault(takes[index]))
            .MinBy(times => times.Key)!
            .ToList();
        return Pick(due[memory.Dice.Next(due.Count)], look);
    }

    /// <summary>A certain take, counted from 0; past the end, the last. A ladder goes on from there.</summary>
    public Take Pick(int index, string? look = null)
    {
        var (takes, memory) = (TakesFor(look), Theatre.Keep<Memory>());
        index = memory.Last[this] = Math.Clamp(index, 0, takes.Count - 1);
        memory.Heard[takes[index]] = memory.Heard.GetValueOrDefault(takes[index]) + 1;
        return takes[index].InAccent(Accents.Current);
    }

    sealed class Memory
    {
        public Dictionary<SoundEntry, int> Last { get; } = new(ReferenceEqualityComparer.Instance);
        public Dictionary<Take, int> Heard { get; } = new(ReferenceEqualityComparer.Instance);
        public Random Dice { get; } = Chance.NewGenerator();
    }
}
