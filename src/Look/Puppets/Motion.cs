namespace Corvanta.Look;

/// <summary>
/// A few lines of Motions.txt: a clip for any object with an <see cref="Actor"/>. Get one from
/// <see cref="Puppet.Clip"/>. Parts that a puppet lacks are passed over.
/// </summary>
public sealed record Motion : AnimationClip
{
    internal Motion(string name, float length)
        : base(name) => Length = length;

    public override float Length { get; }

    /// <summary>The puppet stays in the last pose.</summary>
    public bool Holds { get; init; }

    public bool IsInProfile { get; init; }

    /// <summary>It ends a habit such as sleeping or being away: afterwards the puppet is idle.</summary>
    public bool Rouses { get; init; }

    internal MotionTrack[] Tracks { get; init; } = [];

    public override Performance Enter(StageObject target) => new Lead(this, target.Get<Actor>());

    public override IEnumerable<string> Faults(StageObject target) =>
        target.Get<Actor>() == null ? [$"The motion \"{Name}\" needs an actor on {target.Name}."] : base.Faults(target);
}

/// <summary>A motion whose time an animator or a timeline keeps.</summary>
sealed class Lead(Motion motion, Actor? actor) : Performance
{
    public Motion Motion => motion;
    public float Time { get; private set; }
    public float Weight { get; private set; }
    public bool HasLeft { get; private set; }

    /// <summary>The actor has taken it up before.</summary>
    public bool IsKnown { get; set; }

    public override void Pose(float time, float weight)
    {
        (Time, Weight) = (time, weight);
        actor?.Follow(this);
    }

    public override void Leave() => HasLeft = true;
}
