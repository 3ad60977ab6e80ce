namespace Corvanta.Stage;

public enum Temper
{
    /// <summary>Does the right thing at once.</summary>
    Clever,

    /// <summary>Answers wrongly, drops things, taps twice, everywhere and at any time, and gets there in the end.</summary>
    Clumsy,

    /// <summary>Does nothing until a hint has come, then follows it.</summary>
    Quiet,

    /// <summary>Taps what it is to tap, and also what it is to carry or to trace. It never drags.</summary>
    Tapping,

    /// <summary>Touches nothing at all.</summary>
    Watching,
}

/// <summary>
/// Plays as a child does: it sees the <see cref="Cue"/>s that are in sight, moves the mouse, and never calls into a
/// game. The same seed gives the same play.
/// </summary>
public sealed class PretendChild : Component
{
    readonly Hand hand = new();
    readonly Patience patience = new();
    readonly Temper temper;
    readonly Scene? scene;
    readonly Mind mind;
    IInputSource? window;

    PretendChild(Temper temper, Scene? scene)
    {
        (this.temper, this.scene) = (temper, scene);
        mind = temper switch
        {
            Temper.Clever => new CleverMind(hand, patience),
            Temper.Clumsy => new ClumsyMind(hand, patience),
            Temper.Quiet => new QuietMind(hand, patience),
            Temper.Tapping => new TappingMind(hand, patience),
            _ => new WatchingMind(hand, patience),
        };
    }

    /// <summary>After so many seconds in which nothing moved on, it is stuck.</summary>
    public float LongestWait { get; set; } = 120;

    /// <summary>After so many seconds without another scene, it is going round in circles.</summary>
    public float LongestPlay { get; set; } = 30 * 60;

    /// <summary>Its scene was unloaded, or shows <see cref="Cue.End"/>.</summary>
    public bool IsDone { get; private set; }

    /// <summary>Once it has given up, one line: where it is, what it sees, what it last did.</summary>
    public string? Stuck { get; private set; }

    /// <summary>Takes the mouse over until it is done or stuck. The keyboard still works.</summary>
    /// <param name="scene">What it plays to the end. With none it goes from scene to scene and is never done.</param>
    public static PretendChild Start(Temper temper, Scene? scene)
    {
        var seat = new StageObject("Pretend child");
        seat.Survive();
        return seat.Add(new PretendChild(temper, scene));
    }

    /// <summary>Has its finger drawn over everything, for the window and for film strips.</summary>
    public PretendChild ShowFinger()
    {
        Fingertip.Show(hand, Object);
        return this;
    }

    protected override void OnEnabled()
    {
        window = Input.Source;
        Input.Source = new KeysOnly(window);
        Scenes.Loaded += patience.NoteScene;
        StartRoutine(mind.Play());
    }

    protected override void LateUpdate()
    {
        mind.Watch();
        patience.Watch();
        if (HasEnded())
            IsDone = true;
        else if (patience.SinceMovingOn > LongestWait)
            Stuck = Report($"nothing has moved on for {LongestWait} s");
        else if (patience.SinceOpening > LongestPlay)
            Stuck = Report($"no end has come in {LongestPlay} s");
        if (IsDone || Stuck != null)
            Object.Destroy();
    }

    protected override void OnDisabled()
    {
        StopAllRoutines();
        hand.Lift();
        Scenes.Loaded -= patience.NoteScene;
        Input.Source = window;
    }

    bool HasEnded()
    {
        foreach (var cue in Cue.All)
            if (cue.IsEnd && cue.Object.Scene == scene && cue.IsShown)
                return true;
        return scene is { IsLoaded: false };
    }

    string Report(string reason)
    {
        var sights = Sighting.All();
        List<string?> sentences =
        [
            $"The {temper.ToString().ToLower()} child is stuck in {string.Join(" and ", Scenes.All)}: {reason}.",
            sights.Count == 0 ? "It sees nothing to touch." : $"It sees {string.Join(", ", sights)}.",
        ];
        foreach (var cue in Cue.All)
            if (cue.IsAsked && cue.IsShown && Sighting.Obstacle(cue) is { } obstacle)
                sentences.Add($"{Sighting.Describe(cue)} {obstacle}.");
        sentences.Add(mind.Lack);
        sentences.Add(mind.Deed == null ? "It has done nothing." : $"Its last deed: {mind.Deed}.");
        return string.Join(' ', sentences.OfType<string>());
    }
}
