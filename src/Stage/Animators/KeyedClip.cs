namespace Corvanta.Stage;

/// <summary>
/// A clip written as keys; it lasts until its last key or event. Places and turns are local. A line whose first key
/// comes late sets off from the value it finds.
/// <code>
/// static readonly KeyedClip Open = new KeyedClip("Open")
///     .Part("Leaf").Turn((0, 0), (0.5f, 80, Ease.OutBack))
///     .Calling(0.1f, "Creak");
/// </code>
/// </summary>
public sealed record KeyedClip(string Name) : AnimationClip(Name)
{
    public override float Length => Math.Max(KeyedLength, Events.Count > 0 ? Events[^1].Time : 0);

    KeyedLine[] Lines { get; init; } = [];
    float KeyedLength { get; init; }
    string Path { get; init; } = "";

    public KeyedClip Looping() => this with { Loops = true };

    /// <summary>At least so long, whatever its keys.</summary>
    public KeyedClip Lasting(float seconds) => this with { KeyedLength = Math.Max(KeyedLength, seconds) };

    /// <summary>The lines that follow are for the child at this slash path; with "", for the object itself again.</summary>
    public KeyedClip Part(string path) => this with { Path = path };

    public KeyedClip Move(params ClipKey<Vector2>[] keys) =>
        Line<StageObject, Vector2>(
            keys,
            (part, place) => part.LocalPosition = new Vector3(place, part.LocalPosition.Z),
            Vector2.Lerp,
            (part, _) => part.LocalPosition.AsVector2()
        );

    public KeyedClip X(params ClipKey<float>[] keys) =>
        Number<StageObject>(
            part => part.LocalPosition.X,
            (part, x) => part.LocalPosition = part.LocalPosition with { X = x },
            keys
        );

    public KeyedClip Y(params ClipKey<float>[] keys) =>
        Number<StageObject>(
            part => part.LocalPosition.Y,
            (part, y) => part.LocalPosition = part.LocalPosition with { Y = y },
            keys
        );

    /// <summary>Degrees, anticlockwise; from key to key past 360 if need be.</summary>
    public KeyedClip Turn(params ClipKey<float>[] keys) =>
        Line<StageObject, float>(
            keys,
            (part, degrees) => part.LocalAngle = degrees,
            float.Lerp,
            (part, first) => first + Angles.Between(first, part.LocalAngle)
        );

    public KeyedClip Scale(params ClipKey<float>[] keys) => ScaleX(keys).ScaleY(keys);

    public KeyedClip ScaleX(params ClipKey<float>[] keys) =>
        Number<StageObject>(
            part => part.LocalScale.X,
            (part, x) => part.LocalScale = part.LocalScale with { X = x },
            keys
        );

    public KeyedClip ScaleY(params ClipKey<float>[] keys) =>
        Number<StageObject>(
            part => part.LocalScale.Y,
            (part, y) => part.LocalScale = part.LocalScale with { Y = y },
            keys
        );

    public KeyedClip Tint(params ClipKey<Rgba>[] keys) =>
        Line<ITinted, Rgba>(keys, (part, colour) => part.Colour = colour, Rgba.Lerp, (part, _) => part.Colour);

    public KeyedClip Fade(params ClipKey<float>[] keys) =>
        Number<ITinted>(part => part.Colour.A, (part, alpha) => part.Colour = part.Colour with { A = alpha }, keys);

    /// <summary>Switches the part on and off.</summary>
    public KeyedClip Shown(params ClipKey<bool>[] keys) => Steps<StageObject, bool>((part, on) => part.IsOn = on, keys);

    /// <summary>Exchanges the part's picture.</summary>
    public KeyedClip Sprites(params ClipKey<Sprite?>[] keys) =>
        Steps<SpriteRenderer, Sprite?>((part, sprite) => part.Sprite = sprite, keys);

    /// <summary>Sets a bool of the part's animator.</summary>
    public KeyedClip Bool(string name, params ClipKey<bool>[] keys) =>
        Steps<Animator, bool>((animator, value) => animator.Set(name, value), keys);

    /// <summary>Any number of one of the part's components.</summary>
    public KeyedClip Number<T>(Func<T, float> read, Action<T, float> write, params ClipKey<float>[] keys)
        where T : class => Line(keys, write, float.Lerp, (owner, _) => read(owner));

    /// <summary>Any value of one of the part's components that jumps from key to key.</summary>
    public KeyedClip Steps<T, TValue>(Action<T, TValue> write, params ClipKey<TValue>[] keys)
        where T : class => Line(keys, write, null, null);

    public override Performance Enter(StageObject target) =>
        new Playing(this, [.. Lines.Select(line => line.Bind(target)).OfType<Action<float, float, float?>>()]);

    public override IEnumerable<string> Faults(StageObject target) =>
        Lines
            .Where(line => line.Bind(target) == null)
            .Select(line => $"The clip \"{Name}\" finds no {line.Needs.Name} at \"{line.Path}\".")
            .Distinct()
            .Concat(base.Faults(target));

    KeyedClip Line<T, TValue>(
        ClipKey<TValue>[] keys,
        Action<T, TValue> write,
        Func<TValue, TValue, float, TValue>? mix,
        Func<T, TValue, TValue>? readNear
    )
        where T : class
    {
        var line = new KeyedLine<T, TValue>(Path, keys, write, mix, readNear);
        return Lasting(line.Length) with { Lines = [.. Lines, line] };
    }

    sealed class Playing(KeyedClip clip, Action<float, float, float?>[] lines) : Performance
    {
        public override void Pose(float time, float weight)
        {
            var moment = clip.Within(time);
            foreach (var line in lines)
                line(moment, weight, Layer);
        }

        // A layer that is lifted off leaves what is below it.
        public override void Leave()
        {
            if (Layer != null)
                foreach (var line in lines)
                    line(0, 1, 0);
        }
    }
}
