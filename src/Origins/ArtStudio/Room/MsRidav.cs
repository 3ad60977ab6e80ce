namespace Corvanta.ArtApp;

/// <summary>
/// Re Davev, the hedgehog with the brushes. She comes in from the nearer side to say something, and is gone again: a child
/// that paints is left in peace.
/// </summary>
/// <param name="inView">Where she covers nothing.</param>
public sealed class MsRidav(Vector2 inView) : Component
{
    const float Size = 0.76f;
    const float MovingSeconds = 0.4f;
    const float BreathBeforeLeaving = 0.9f;
    const float SecondsToPeep = 1.4f;

    static readonly string[] gestures = ["wave", "cheer", "point"];

    readonly Vector2 outOfView = inView + new Vector2(5 * MathF.Sign(inView.X), 0);
    readonly SoundSource voice = new();
    Actor actor = null!;
    double silentSince;
    SoundEntry? latest;
    Beat? speech;

    public static Asset[] Needs => [Friends.Davev, .. Tables];

    static SoundTable[] Tables =>
        [
            SoundTable.Named("ArtApp.TechniqueAudio"),
            SoundTable.Named("ArtApp.Intros"),
            SoundTable.Named("ArtApp.Tutorials"),
            ActivityScreen.Lines,
        ];

    public bool IsExited { get; private set; } = true;

    public bool IsPlaying => voice.IsPlaying;

    /// <summary>She says it now, in place of what she was saying. Over with her last word.</summary>
    /// <param name="name">A line of the studio, or the beginning of several, of which one is chosen.</param>
    /// <param name="isTrue">Asked for the names of those that there are: not every line is true of every picture.</param>
    public Beat Say(string name, Func<string, bool>? isTrue = null) => Say(LineOf(name, isTrue));

    /// <inheritdoc cref="Say(string, Func{string, bool})"/>
    public Beat Say(SoundEntry line)
    {
        // Whoever taps twice hears it once.
        if (line == latest && speech is { IsOver: false })
            return speech;
        latest = line;
        if (IsExited)
            Enter();
        actor.Play(Chance.Pick(gestures));
        return speech = voice.Play(line);
    }

    /// <summary>She only looks what the child is doing.</summary>
    public Story Peep()
    {
        if (!IsExited)
            yield break;
        Enter();
        silentSince += SecondsToPeep;
        yield return Wait.Seconds(MovingSeconds);
        actor.Play("wave");
    }

    public void Exit()
    {
        if (IsExited)
            return;
        IsExited = true;
        voice.Stop();
        Find.First<SFXHolder>()?.Play("SFX_MsRidav_JumpDown");
        actor.MoveTo(outOfView, MovingSeconds).Eased(Ease.InBack);
    }

    /// <summary>All lines of the studio whose names begin so.</summary>
    public static SoundEntry LineOf(string name, Func<string, bool>? isTrue = null)
    {
        var found = Tables
            .SelectMany(table => table.Entries)
            .Where(entry => entry.Name.TrimEnd("0123456789".ToCharArray()) == name || entry.Name == name)
            .Where(entry => isTrue?.Invoke(entry.Name) != false)
            .ToList();
        return found.Count == 1 ? found[0] : Theatre.Keep<Memory>().Next(name, found);
    }

    protected override void OnCreated()
    {
        Object.Add(voice);
        actor = Object.Put("Davev", new Actor(Friends.Davev) { Voice = voice, Order = 70 }, outOfView);
        actor.Object.LocalScale = new Vector3(Size, Size, 1);
        actor.Object.Add(new BoxCollider(2.2f, 3) { Offset = new(0, 1.4f) });
        actor.Object.Add(new Tappable()).Tapped.Add(() => actor.Play("hop"));
    }

    protected override void Update()
    {
        if (voice.IsPlaying)
            silentSince = Clock.Time;
        else if (!IsExited && Clock.Time - silentSince >= BreathBeforeLeaving)
            Exit();
    }

    void Enter()
    {
        (IsExited, silentSince) = (false, Clock.Time);
        Find.First<SFXHolder>()?.Play("SFX_MsRidav_JumpUp");
        actor.MoveTo(inView, MovingSeconds).Eased(Ease.OutBack);
    }

    // Each line once before any comes again.
    sealed class Memory
    {
        readonly Dictionary<string, List<SoundEntry>> left = [];

        public SoundEntry Next(string name, List<SoundEntry> all)
        {
            if (!left.TryGetValue(name, out var rest) || !rest.Exists(all.Contains))
                left[name] = rest = [.. all];
            var next = Chance.Pick(rest.FindAll(all.Contains));
            rest.Remove(next);
            return next;
        }
    }
}
