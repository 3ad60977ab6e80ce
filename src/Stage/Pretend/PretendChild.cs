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

    /// <summary>Does the right thing, each time after ten seconds.</summary>
    Thinking,

    /// <summary>Taps all that can be asked, twice each, and whoever wants it, before it does the right thing.</summary>
    Curious,

    /// <summary>Does the right thing the moment that it is in sight, whoever is still speaking.</summary>
    Prompt,

    /// <summary>
    /// Hammers on all that it can reach, pulls at it a little, and then does the right thing. Its other hand rests on the screen.
    /// </summary>
    Hammering,

    /// <summary>Chooses at random, also while things still fly home, and drops them anywhere. Later it is clever.</summary>
    Guessing,

    /// <summary>Taps, pounds, drags and swipes at random. Later it is clever.</summary>
    Wild,

    /// <summary>
    /// Knows nothing, and looks for what gives the answer away. Each seed tries another trick: all in turn, by taps; what
    /// moves or glows; what came first; what looks like something else on stage.
    /// </summary>
    Cunning,

    /// <summary>Goes on touching one thing in one way, whatever comes of it. Each seed has another thing, or another way.</summary>
    Stubborn,
}

/// <summary>
/// Plays as a child does: it sees the <see cref="Cue"/>s that are in sight, moves the mouse, and never calls into a
/// game. The same seed gives the same play.
/// </summary>
public sealed class PretendChild : Component
{
    const float LongestWaitOfPlayer = 150;

    // What nobody touches is left to them for minutes, and help takes its time.
    const float LongestWaitOfPassive = 240;

    // Who waits for a hint before each deed takes twice as long as others.
    const float LongestPlayOfPlayer = 30 * 60;

    readonly Hand hand = new();
    readonly Headway headway = new();
    readonly Temper temper;
    readonly Scene? scene;
    readonly Mind mind;
    IInputSource? window;

    PretendChild(Temper temper, Scene? scene)
    {
        (this.temper, this.scene) = (temper, scene);
        LongestWait = temper is Temper.Watching or Temper.Quiet ? LongestWaitOfPassive : LongestWaitOfPlayer;
        LongestPlay = temper is Temper.Watching or Temper.Quiet ? 2 * LongestPlayOfPlayer : LongestPlayOfPlayer;
        mind = temper switch
        {
            Temper.Clever => new CleverMind(hand, headway),
            Temper.Clumsy => new ClumsyMind(hand, headway),
            Temper.Quiet => new QuietMind(hand, headway),
            Temper.Tapping => new TappingMind(hand, headway),
            Temper.Thinking => new ThinkingMind(hand, headway),
            Temper.Curious => new CuriousMind(hand, headway),
            Temper.Prompt => new PromptMind(hand, headway),
            Temper.Hammering => new HammeringMind(hand, headway),
            Temper.Guessing => new GuessingMind(hand, headway),
            Temper.Wild => new WildMind(hand, headway),
            Temper.Cunning => new CunningMind(hand, headway),
            Temper.Stubborn => new StubbornMind(hand, headway),
            _ => new WatchingMind(hand, headway),
        };
    }

    /// <summary>After so many seconds in which nothing moved on, it is stuck.</summary>
    public float LongestWait { get; set; }

    /// <summary>It touches nothing, or nothing that nobody has shown it. None where no pretend child plays.</summary>
    public static bool IsPassive => Theatre.Keep<Seat>().Child?.temper is Temper.Quiet or Temper.Watching;

    /// <summary>After so many seconds without another scene, it is going round in circles.</summary>
    public float LongestPlay { get; set; }

    /// <summary>Its scene was unloaded, or shows <see cref="Cue.End"/>.</summary>
    public bool IsDone { get; private set; }

    /// <summary>Once it has given up, one line: where it is, what it sees, what it last did.</summary>
    public string? Stuck { get; private set; }

    /// <summary>Takes the mouse over until it is done or stuck. The keyboard still works.</summary>
    /// <param name="scene">What it plays to the end. With none it goes from scene to scene, until its day is over.</param>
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
        Scenes.Loaded += headway.NoteScene;
        StartRoutine(mind.Play());
        Theatre.Keep<Seat>().Child = this;
    }

    protected override void LateUpdate()
    {
        mind.Watch();
        headway.Watch();
        if (HasEnded())
            IsDone = true;
        else if (headway.SinceMovingOn > LongestWait)
            Stuck = Report($"nothing has moved on for {LongestWait} s");
        else if (headway.SinceOpening > LongestPlay)
            Stuck = Report($"no end has come in {LongestPlay} s");
        if (IsDone || Stuck != null)
            Object.Destroy();
    }

    protected override void OnDisabled()
    {
        StopAllRoutines();
        hand.Leave();
        Scenes.Loaded -= headway.NoteScene;
        Input.Source = window;
        Theatre.Keep<Seat>().Child = null;
    }

    bool HasEnded()
    {
        foreach (var cue in Cue.All)
            if (cue.IsEnd && (scene == null ? cue.IsEndOfDay : cue.Object.Scene == scene) && cue.IsShown)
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

    sealed class Seat
    {
        public PretendChild? Child { get; set; }
    }
}
