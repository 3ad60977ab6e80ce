namespace Corvanta.Stage;

/// <summary>The keys of one property of one part.</summary>
abstract class KeyedLine(string path)
{
    public string Path => path;

    public abstract float Length { get; }

    /// <summary>The kind of thing it sets.</summary>
    public abstract Type Needs { get; }

    /// <summary>Takes a moment, a weight and that of a layer; none if the object lacks the part.</summary>
    public abstract Action<float, float, float?>? Bind(StageObject root);

    protected StageObject? PartOf(StageObject root) => path == "" ? root : root.Child(path);
}

/// <summary>Values that cannot be mixed jump at their keys. Those that cannot be read are not blended in.</summary>
sealed class KeyedLine<TOwner, T>(
    string path,
    ClipKey<T>[] unsorted,
    Action<TOwner, T> write,
    Func<T, T, float, T>? mix = null,
    Func<TOwner, T, T>? readNear = null
) : KeyedLine(path)
    where TOwner : class
{
    readonly ClipKey<T>[] keys =
        unsorted.Length > 0
            ? [.. unsorted.OrderBy(key => key.Time)]
            : throw new ArgumentException("There are no keys.");

    public override float Length => keys[^1].Time;

    public override Type Needs => typeof(TOwner);

    public override Action<float, float, float?>? Bind(StageObject root)
    {
        var part = PartOf(root);
        if ((part as TOwner ?? part?.Get<TOwner>()) is not { } owner)
            return null;
        if (readNear == null)
            return (time, _, layer) =>
            {
                if (layer is not <= 0)
                    write(owner, At(time, keys[0].Value));
            };
        var found = readNear(owner, keys[0].Value);
        var (below, laid) = (found, found);
        return (time, weight, layer) =>
        {
            var pose = weight < 1 ? mix!(found, At(time, found), weight) : At(time, found);
            if (layer is { } share)
            {
                // Whoever is below may have moved it since, or has left it as this layer did.
                var now = readNear(owner, keys[0].Value);
                below = EqualityComparer<T>.Default.Equals(now, laid) ? below : now;
                pose = mix!(below, pose, share);
            }
            write(owner, pose);
            if (layer != null)
                laid = readNear(owner, keys[0].Value);
        };
    }

    // Before a late first key, the way leads there from the value that the clip has found.
    T At(float time, T found)
    {
        var next = 0;
        while (next < keys.Length && Clock.HasCome(keys[next].Time, time))
            next++;
        var from = next == 0 ? new ClipKey<T>(0, found) : keys[next - 1];
        if (next == keys.Length || mix == null || time <= from.Time)
            return from.Value;
        var to = keys[next];
        return mix(from.Value, to.Value, (to.Ease ?? Ease.InOutSine).At((time - from.Time) / (to.Time - from.Time)));
    }
}
