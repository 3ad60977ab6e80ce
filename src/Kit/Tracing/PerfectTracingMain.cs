using Corvanta.Look.Strokes;
using Sounds = Corvanta.PerfectTracingTool.PerfectTracingAudioDB;

namespace Corvanta.PerfectTracingTool;

/// <summary>
/// Letters to be traced with a finger, stroke by stroke: <c>yield return tracing.InitTracing(new("cat", sounds));</c>.
/// </summary>
/// <param name="room">A word is as large as fits into this, and is centred on the object.</param>
public sealed partial class PerfectTracingMain(TracingAssets look, Vector2 room) : Component
{
    // Shares of the font's size: the groove, the room between two letters, and how far beside the line a finger may be.
    const float Width = 0.128f;
    const float Gap = 0.2f;
    const float Reach = 0.17f;

    static readonly AudioDB<Sounds> sounds = new();
    static readonly TraceCurriculum nothing = new("", []);

    readonly BoxCollider area = new() { Enabled = false };
    readonly TraceMarker marker = new(look);
    readonly List<TracedLetter> letters = [];
    StageObject? word;
    TraceCurriculum curriculum = nothing;
    int currentLetterIndex;
    bool isComplete;
    float reach;

    /// <summary>All letters are traced, and the last one has been heard.</summary>
    public event Action? ThisWordIsCompleted;

    /// <summary>The finger has left the line.</summary>
    public event Action? ThisWordIsNotTracedAccurately;

    /// <summary>The marker was only tapped, and goes the rest of the stroke by itself.</summary>
    public event Action? OnGoneOnAlone;

    public event Action? OnTraceStart;

    public event Action? OnTraceEnd;

    /// <summary>The finger was lifted on the way, and the marker is further than before.</summary>
    public event Action? OnComeNearer;

    public event Action? OnSegmentComplete;

    public event Action? OnLetterTraceComplete;

    /// <summary>To be named among a scene's needs.</summary>
    public static IEnumerable<Asset> Needs => [TracingDots.Sheet, sounds];

    /// <summary>Set them before a word begins.</summary>
    public TracingOptions Options { get; set; } = new();

    /// <summary>Each letter is heard when it is done. Of a blend, only the whole is.</summary>
    public bool PlaysLetterSounds { get; set; } = true;

    /// <summary>The camera goes from letter to letter of a word, and shows all of it again at the end.</summary>
    public bool HasCloseUps { get; set; }

    /// <summary>What the child pulls along. Between two words it is shrunk to nothing.</summary>
    public IPlaced Marker => marker;

    /// <summary>All of it sorts as one.</summary>
    public SortingGroup Group { get; } = new();

    /// <summary>What is traced, or is done and still there.</summary>
    public string Text => curriculum.Text;

    /// <summary>The stroke whose turn it is, in the units of its object; none between two words.</summary>
    public SegmentTrace? Segment => Current?.Segment;

    /// <summary>The strokes of all letters that are done.</summary>
    public IEnumerable<SegmentTrace> Written => letters.Take(currentLetterIndex).SelectMany(letter => letter.Segments);

    /// <summary>Of this word, the marker went some way by itself, for a child that only tapped it.</summary>
    public bool HasGoneOnAlone { get; private set; }

    TracedLetter? Current => currentLetterIndex < letters.Count ? letters[currentLetterIndex] : null;

    /// <summary>Lays out a word. Who waits goes on when it is traced; one that cannot be written is over at once.</summary>
    /// <param name="written">So many of its letters were traced before, but not the last.</param>
    public Beat InitTracing(TraceCurriculum next, int written = 0)
    {
        HasGoneOnAlone = false;
        ClearTraceLetters();
        curriculum = next;
        word = new StageObject("Letters", Object);
        marker.IsPlain = Options.HasIndicator;
        InitCharacters(word);
        letters[..written].ForEach(letter => letter.Finish());
        currentLetterIndex = written;
        Sounds.WordAppear.Play();
        isComplete = letters.Count == 0;
        if (isComplete)
            Log.Warning($"Nobody can trace \"{next.Text}\".", this);
        else
        {
            BeginSegment();
            LookCloser(Sounds.CameraZoomIn);
        }
        var mine = word;
        return Wait.Until(() => isComplete || mine.IsDestroyed);
    }

    /// <summary>The word swells, is heard, and settles again.</summary>
    public Story ScaleWholeWord(float by = 0.1f)
    {
        word?.ScaleTo(1 + by, 0.5f).Eased(Ease.OutCubic);
        yield return Wait.Seconds(Math.Max(0.5f, curriculum.Word.PlayCurriculum()));
        word?.ScaleTo(1, 0.5f).Eased(Ease.OutCubic);
        yield return Wait.Seconds(0.35f);
    }

    /// <summary>They leave one after another.</summary>
    public Beat DisappearAllLetter() =>
        Wait.All([.. letters.Select((letter, i) => letter.ScaleTo(0, 0.3f).Eased(Ease.InBack).After(0.06f * i))]);

    public void ClearTraceLetters()
    {
        LetGo();
        LookBack();
        StopAllRoutines();
        word?.Destroy();
        letters.Clear();
        word = null;
        curriculum = nothing;
        currentLetterIndex = 0;
        isGliding = false;
        (marker.IsThere, area.Enabled) = (false, false);
        PointOut();
    }

    protected override void OnCreated()
    {
        Object.Add(Group);
        Object.Add(area);
        Object.Put("Sounds", new AudioHandler(sounds));
        Object.Put("Marker", marker);
    }
}
