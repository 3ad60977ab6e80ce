namespace Corvanta.Game.Tests;

/// <summary>
/// Whether a toy is left behind as large as it was. It may swell once, as one that opens; but whatever grows on each time that
/// small hands hammer on it covers all others in the end.
/// </summary>
sealed class Wear
{
    const double Settling = 1.2;
    const double Settled = 1.5;

    // What has appeared may still stand out a little later.
    const float Growth = 1.5f;

    readonly Dictionary<StageObject, float> largest = [];
    readonly HashSet<StageObject> swollen = [];
    List<StageObject>? parts;
    List<float>? sizes;
    double touchedAt;

    public List<string> Faults { get; } = [];

    /// <summary>In every frame, before the game hears of a press.</summary>
    public void Look()
    {
        if (parts == null && Input.PressBegan && ToyUnderFinger() is { } toy)
        {
            parts = [.. toy.AllInChildren<Renderer>().Select(static part => part.Object).Append(toy).Distinct()];
            parts.ForEach(part => largest.TryAdd(part, SizeOf(part)));
        }
        if (Input.IsPressed)
            (touchedAt, sizes) = (Clock.Time, null);
        if (parts == null || Clock.Time < touchedAt + Settling)
            return;
        sizes ??= parts.ConvertAll(SizeOf);
        if (Clock.Time < touchedAt + Settled)
            return;
        foreach (var (part, size) in parts.Zip(sizes))
            // What is still on its way will have another size.
            if (part.IsAlive() && SizeOf(part) == size && size > Growth * largest[part])
                Note(part, size);
        parts = null;
    }

    void Note(StageObject part, float size)
    {
        if (!swollen.Add(part))
            Faults.Add($"At {Clock.Time:0} s {part.Path} has grown again, from {largest[part]:0.0} to {size:0.0}.");
        largest[part] = size;
    }

    // What is asked for may grow with what the child has done.
    static StageObject? ToyUnderFinger() =>
        Picking.Front(Input.Position)?.Object.GetInParents<Cue>() is { Role: CueRole.Toy } cue ? cue.Object : null;

    static float SizeOf(StageObject part) => Math.Abs(part.LocalScale.Y);
}
