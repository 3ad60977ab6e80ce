namespace Corvanta.Stage;

/// <summary>
/// A movement that any number of objects can play, through an <see cref="Animator"/> or on a timeline. It never
/// changes and knows no object: what belongs to one playing lies in its <see cref="Performance"/>.
/// </summary>
public abstract record AnimationClip(string Name)
{
    /// <summary>Counting from this much before a moment, an event that lies exactly on it is called.</summary>
    internal const double Hair = 1e-4;

    /// <summary>Of one pass, in seconds.</summary>
    public abstract float Length { get; }

    public bool Loops { get; init; }

    public IReadOnlyList<ClipEvent> Events { get; init; } = [];

    /// <summary>Called each time the clip is entered, while the object still holds the pose it comes from.</summary>
    public abstract Performance Enter(StageObject target);

    /// <summary>Poses an object once, without events.</summary>
    public void Sample(StageObject target, float time)
    {
        var performance = Enter(target);
        performance.Pose(time, weight: 1);
        performance.Leave();
    }

    /// <summary>A running time as a moment within the clip: round and round if it loops, else held at its end.</summary>
    public float Within(float time) => Loops && Length > 0 ? time % Length : Math.Min(time, Length);

    /// <summary>Why it cannot be played on this object: for <see cref="Component.CheckWiring"/>.</summary>
    public virtual IEnumerable<string> Faults(StageObject target) =>
        Events.SelectMany(each => each.On(target).Faults()).Select(fault => $"The clip \"{Name}\": {fault}");

    public sealed override string ToString() => Name;

    /// <summary>How far a blend of so many seconds has come.</summary>
    internal static float Weight(float time, float blend) => time < blend ? Ease.InOutSine.At(time / blend) : 1;

    /// <summary>Makes the calls that lie after one running time, up to and at another.</summary>
    internal void CallEvents(StageObject target, double after, double upTo)
    {
        if (Events.Count == 0)
            return;
        var (first, last) = Loops && Length > 0 ? ((int)(after / Length), (int)(upTo / Length) + 1) : (0, 0);
        for (var pass = first; pass <= last; pass++)
        for (var i = 0; i < Events.Count; i++)
        {
            var moment = (double)pass * Length + Events[i].Time;
            if (Clock.HasCome(moment, upTo) && !Clock.HasCome(moment, after))
                Events[i].On(target).Make();
        }
    }
}

/// <summary>One playing of a clip by one object.</summary>
public abstract class Performance : IOwnState
{
    /// <summary>Of a layer over other animators, its weight: see <see cref="Animator.Weight"/>.</summary>
    public float? Layer { get; set; }

    /// <param name="time">Seconds since the clip's start. It runs on past the end: see <see cref="AnimationClip.Within"/>.</param>
    /// <param name="weight">Below 1 during an authored blend: how far to go from the pose it was entered in.</param>
    public abstract void Pose(float time, float weight);

    /// <summary>Nothing more of this playing is shown.</summary>
    public virtual void Leave() { }
}
