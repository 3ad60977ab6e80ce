namespace Corvanta.Stage;

/// <summary>What a child understands an object to be.</summary>
public enum CueRole
{
    /// <summary>What the scene asks for now.</summary>
    Wanted,

    Wrong,

    /// <summary>Merely touchable.</summary>
    Toy,

    /// <summary>Leaves the scene: touched only if a hint points at it.</summary>
    Exit,

    /// <summary>Wanted of the pretend parent, who does it at once and well, whatever the child's temper.</summary>
    GrownUp,

    /// <summary>The stage has dozed off. A touch wakes it, and even a child that only watches gives it one.</summary>
    Asleep,
}

/// <summary>
/// Says to the <see cref="PretendChild"/> what an object's look and the spoken words say to a real one. It does nothing
/// itself, and counts only while it runs and its object is drawn, on the screen and can be touched.
/// </summary>
public sealed class Cue : Component
{
    Func<bool>? condition;

    Cue(Gesture? gesture, CueRole role) => (Gesture, Role) = (gesture, role);

    public CueRole Role { get; set; }

    /// <summary>None for a hint and for the end.</summary>
    internal Gesture? Gesture { get; set; }

    internal bool IsEnd { get; private init; }

    internal bool IsEndOfDay { get; private init; }

    internal StageObject? Hinted
    {
        get => Gesture == null && !IsEnd ? field ?? Object : null;
        private init;
    }

    /// <summary>Differs each time that any cue is shown anew.</summary>
    internal int Showing { get; private set; }

    public bool IsShown => IsRunning && (condition?.Invoke() ?? true);

    internal bool IsAsked => Gesture != null && Role is CueRole.Wanted or CueRole.GrownUp;

    /// <summary>All that run, the oldest first.</summary>
    internal static Roster<Cue> All => Theatre.Keep<Board>().Cues;

    /// <summary>In sight, all that could be what is asked for, whether it is right or not.</summary>
    public static List<StageObject> Answers
    {
        get
        {
            var answers = new List<StageObject>();
            foreach (var cue in All)
                if (cue is { Gesture: not null, Role: CueRole.Wanted or CueRole.Wrong, IsShown: true })
                    if (Sight.Shows(cue.Object))
                        answers.Add(cue.Object);
            return answers;
        }
    }

    public static Cue Tap(CueRole role = CueRole.Wanted) => Hold(0, role);

    public static Cue Hold(float seconds, CueRole role = CueRole.Wanted) => new(new Gesture.Press(seconds), role);

    public static Cue Drag(StageObject to, CueRole role = CueRole.Wanted) => new(new Gesture.Drag(to), role);

    /// <summary>One stroke, in the object's own units. It must begin on the object.</summary>
    public static Cue Trace(IReadOnlyList<Vector2> points, CueRole role = CueRole.Wanted) =>
        points.Count > 0 ? new(new Gesture.Trace(points), role) : throw new ArgumentException("A stroke needs points.");

    /// <summary>The pretend parent fills each such field once, before pressing anything else.</summary>
    public static Cue Type(string text) => new(new Gesture.Write(text), CueRole.GrownUp);

    /// <summary>On a pointing hand, say; without a target, on the object that calls attention to itself.</summary>
    public static Cue Hint(StageObject? at = null) => new(null, CueRole.Toy) { Hinted = at };

    /// <summary>The play of its scene is over. Its object need not be drawn.</summary>
    public static Cue End() => new(null, CueRole.Toy) { IsEnd = true };

    /// <summary>Also for a child that goes from scene to scene: there is nothing more to play.</summary>
    public static Cue EndOfDay() => new(null, CueRole.Toy) { IsEnd = true, IsEndOfDay = true };

    /// <summary>Lets it count only while something holds, so that nobody has to switch it.</summary>
    public Cue While(Func<bool> holds)
    {
        condition = holds;
        return this;
    }

    /// <summary>The same is asked once more, and that is a step forward. Switching it on says so too.</summary>
    public void Renew() => Showing = ++Theatre.Keep<Board>().Showings;

    protected override void OnEnabled()
    {
        All.Add(this);
        Renew();
    }

    protected override void OnDisabled() => All.Remove(this);

    sealed class Board
    {
        public Roster<Cue> Cues { get; } = new();
        public int Showings { get; set; }
    }
}
