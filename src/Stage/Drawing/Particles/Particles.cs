using System.Runtime.InteropServices;

namespace Corvanta.Stage;

/// <summary>Throws little bits of paper from where its object stands. Those in the air do not follow the object.</summary>
public sealed class Particles(ParticleKind kind) : Renderer
{
    const int Most = 2000;
    const int OverEverything = 30000;

    readonly List<Particle> flying = [];
    Random? dice;
    float elapsed;
    float owed;
    bool isDue;
    bool isDetached;

    public ParticleKind Kind { get; set; } = kind;

    /// <summary>Bits in a second; at first its kind's.</summary>
    public float Rate { get; set; } = kind.Rate;

    /// <summary>For how long it throws them after <see cref="Play"/>; at first its kind's.</summary>
    public float Duration { get; set; } = kind.Duration;

    /// <summary>It plays whenever its object is switched on.</summary>
    public bool PlaysByItself { get; init; }

    /// <summary>It goes on while game time stands still.</summary>
    public bool IsUnscaled { get; set; }

    public bool IsThrowing { get; private set; }

    /// <summary>It is still throwing, or bits are still in the air.</summary>
    public bool IsPlaying => isDue || IsThrowing || flying.Count > 0;

    /// <summary>How many bits are in the air.</summary>
    public int Count => flying.Count;

    public override Box LocalBounds
    {
        get
        {
            if (flying.Count == 0 || !Matrix3x2.Invert(Object.LocalToPlane, out var back))
                return default;
            var bounds = flying[0].Bounds;
            foreach (var bit in flying)
                bounds = bounds.Including(bit.Bounds);
            return bounds.Transformed(back);
        }
    }

    /// <summary>Plays a kind once at a point of the world, in front; a kind without an end for one second.</summary>
    public static Beat Burst(ParticleKind kind, Vector2 at)
    {
        var particles = new Particles(kind) { SortingLayer = SortingLayer.Foreground, Order = OverEverything };
        if (float.IsInfinity(kind.Duration))
            particles.Duration = 1;
        new StageObject("Particles") { LocalPosition = new Vector3(at, 0) }
            .Add(particles)
            .isDetached = true;
        return particles.Play();
    }

    /// <summary>Starts anew. The beat lasts until the last bit has gone; on a hidden object nothing plays.</summary>
    public Beat Play()
    {
        (elapsed, owed, isDue, IsThrowing) = (0, 0, false, IsRunning);
        Throw(Kind.Burst);
        return Wait.While(() => IsPlaying);
    }

    /// <summary>Moves its object to a point of the world, at the depth it has, and plays there.</summary>
    public Beat PlayAt(Vector2 point)
    {
        Object.Position = new Vector3(point, Object.Position.Z);
        return Play();
    }

    /// <summary>Throws so many now, whether it plays or not.</summary>
    public void Throw(int count)
    {
        if (!IsRunning)
            return;
        dice ??= Chance.NewGenerator();
        for (; count > 0 && flying.Count < Most; count--)
            flying.Add(new Particle(Kind, Object.LocalToPlane, dice));
    }

    /// <summary>No more follow; those in the air fly on.</summary>
    public void Stop() => IsThrowing = isDue = false;

    /// <summary>Stops, and takes those in the air away.</summary>
    public void Clear()
    {
        Stop();
        flying.Clear();
    }

    /// <summary>Takes its object from its parent, to outlive that, and destroys it once it is not playing.</summary>
    public void Detach()
    {
        Object.SetParent(null);
        isDetached = true;
    }

    protected internal override IEnumerable<string> CheckWiring()
    {
        if (Kind.Shapes.Count == 0 || Kind.Colours.Count == 0)
            yield return "Its kind needs a shape and a colour.";
    }

    protected internal override void Draw(Batch batch)
    {
        foreach (ref readonly var bit in CollectionsMarshal.AsSpan(flying))
            batch.Sprite(bit.Shape, bit.Place, bit.Colour * Colour);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        isDue = PlaysByItself;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Clear();
    }

    protected override void LateUpdate()
    {
        // Not before now, when whoever switched it on has also placed it.
        if (isDue)
            Play();
        var seconds = IsUnscaled ? Clock.UnscaledDelta : Clock.Delta;
        if (IsThrowing)
            ThrowFor(seconds);
        Fly(seconds);
        if (isDetached && !IsPlaying)
            Object.Destroy();
    }

    void ThrowFor(float seconds)
    {
        owed += Math.Max(0, Rate) * Math.Clamp(Duration - elapsed, 0, seconds);
        elapsed += seconds;
        Throw((int)owed);
        owed %= 1;
        IsThrowing = elapsed < Duration;
    }

    void Fly(float seconds)
    {
        var kept = 0;
        var bits = CollectionsMarshal.AsSpan(flying);
        foreach (ref var bit in bits)
            if (bit.Fly(seconds))
                bits[kept++] = bit;
        flying.RemoveRange(kept, flying.Count - kept);
    }
}
