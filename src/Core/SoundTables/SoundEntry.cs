namespace Corvanta.Core;

/// <summary>One name of a <see cref="SoundTable"/>, with all the takes that can be heard for it.</summary>
public sealed record SoundEntry(string Name, int? Value, IReadOnlyList<Take> Takes)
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

    /// <summary>The take to be heard now, in the child's accent: never the one before, and a ladder's next step.</summary>
    public Take Next(string? look = null)
    {
        var (takes, memory) = (TakesFor(look), Theatre.Keep<Memory>());
        var last = memory.Last.GetValueOrDefault(this, -1);
        var step = IsLadder ? 1 : 1 + memory.Dice.Next(last < 0 ? takes.Count : takes.Count - 1);
        return Pick((last + step) % takes.Count, look);
    }

    /// <summary>A certain take, counted from 0; past the end, the last. A ladder goes on from there.</summary>
    public Take Pick(int index, string? look = null)
    {
        var takes = TakesFor(look);
        index = Theatre.Keep<Memory>().Last[this] = Math.Clamp(index, 0, takes.Count - 1);
        return takes[index].InAccent(Accents.Current);
    }

    sealed class Memory
    {
        public Dictionary<SoundEntry, int> Last { get; } = new(ReferenceEqualityComparer.Instance);
        public Random Dice { get; } = Chance.NewGenerator();
    }
}
