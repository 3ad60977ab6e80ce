using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The big door on which the child paints the letter; on the train, a card on the wagon.</summary>
sealed partial class TraceDoor(GameController game, DoorPaper paper) : Component
{
    const float CompleteAbove = 0.95f;
    const float NearlyCompleteAbove = 0.8f;

    float lastCompletionPercentage;
    float? tracingTime;
    double incorrectSFXReadyAt;
    bool traceStarted;
    int strokesLeft;

    public Doorway Doorway { get; } = paper.Build();

    public BrushableTextHandler BrushableTextHandler { get; } = new(paper.Opening * 0.68f);

    public bool isCompleted { get; private set; } = true;

    /// <summary>A nearly finished letter has been left alone for long enough.</summary>
    public bool traceComplete => !isCompleted && tracingTime >= Tuning.maxTraceTime;

    Configuration Tuning => game.Configuration;

    /// <summary>Shuts it, with a new letter to paint.</summary>
    public void SetLetter(string letter)
    {
        Object.IsOn = true;
        Doorway.Leaf.Shut();
        (lastCompletionPercentage, traceStarted, tracingTime) = (0, false, null);
        BrushableTextHandler.Object.LocalScale = Vector3.One;
        BrushableTextHandler.SegmentValidationCheckSize = 0.3f * Object.LocalScale.X;
        BrushableTextHandler.SiteText.Colour = Tuning.colorTraceRidav;
        BrushableTextHandler.SiteText.OutlineWidth = 0;
        // What cannot be written counts as done, so that the game goes on.
        isCompleted = !BrushableTextHandler.PrepareBrushableText(letter);
        strokesLeft = BrushableTextHandler.StrokesLeft;
        word.Text = letter;
    }

    /// <summary>The child may paint, until the letter is done.</summary>
    public Beat Trace()
    {
        BrushableTextHandler.Draw = !isCompleted;
        if (isCompleted)
            TraceComplete();
        return Wait.Until(() => isCompleted);
    }

    /// <summary>The dots at the beginning of what is left swell together.</summary>
    public void PlayHint()
    {
        Tweens.In(Object.Scene).Named(Configuration.TweenId.Guide).Complete();
        foreach (var dot in BrushableTextHandler.Segments.Where(dot => !dot.Completed).Take(5))
        {
            Tweens.Of(dot).Complete();
            dot.ScaleBy(1.5f, Tuning.timeTraceGuideScale)
                .Eased(Ease.OutCubic)
                .ThereAndBack()
                .Named(Configuration.TweenId.Guide);
        }
    }

    /// <summary>A soft knock and a hint for a finger beside the letter, at most every five seconds.</summary>
    public void PlayIncorrectSFX()
    {
        if (isCompleted || !traceStarted || Clock.RealTime < incorrectSFXReadyAt)
            return;
        incorrectSFXReadyAt = Clock.RealTime + 5;
        Sounds.Bamboo05.Play();
        game.Guide.Say(Moment.Miss);
        PlayHint();
    }

    protected override void OnCreated()
    {
        Build();
        BrushableTextHandler.OnBrushingStarted += StopAutoComplete;
        BrushableTextHandler.OnStartedBrushingOutsideText += AnswerStrayFinger;
        BrushableTextHandler.OnBrushedInsideText += HandleTraceStarted;
        BrushableTextHandler.OnBrushedOutsideText += AudioController.StopTrace;
        BrushableTextHandler.OnBrushed += CaptureBrushingPercentage;
        BrushableTextHandler.OnBrushingEnded += CheckBrushingComplete;
    }

    protected override void Update()
    {
        tracingTime += Clock.Delta;
        if (traceComplete)
            TraceComplete();
        if (!isCompleted && game.tracing && !game.IsHinting && !Input.IsPressed)
            SwellNextDot();
    }

    protected override void OnDestroyed()
    {
        BrushableTextHandler.OnBrushingStarted -= StopAutoComplete;
        BrushableTextHandler.OnStartedBrushingOutsideText -= AnswerStrayFinger;
        BrushableTextHandler.OnBrushedInsideText -= HandleTraceStarted;
        BrushableTextHandler.OnBrushedOutsideText -= AudioController.StopTrace;
        BrushableTextHandler.OnBrushed -= CaptureBrushingPercentage;
        BrushableTextHandler.OnBrushingEnded -= CheckBrushingComplete;
    }

    // It is golden, and breathes: where to begin is seen without a hint.
    void SwellNextDot()
    {
        if (BrushableTextHandler.Segments.Find(static dot => !dot.Completed) is not { } next)
            return;
        var size = 1.25f + 0.25f * float.SinPi((float)(2 * Clock.Time % 2));
        next.Sized(float.Lerp(next.Object.LocalScale.X, size, 1 - MathF.Exp(-12 * Clock.Delta)));
    }

    void HandleTraceStarted()
    {
        traceStarted = true;
        AudioController.PlayTrace();
    }

    void AnswerStrayFinger()
    {
        // It has taken another pot.
        if (dippedAt == Clock.Time)
            return;
        if (traceStarted)
        {
            PlayIncorrectSFX();
            return;
        }
        Sounds.DotScaleUp.Play();
        PlayHint();
    }

    void CaptureBrushingPercentage(float percentage, BrushingSegment dot) => lastCompletionPercentage = percentage;

    void CheckBrushingComplete()
    {
        AudioController.StopTrace();
        if (isCompleted)
            return;
        var before = strokesLeft;
        strokesLeft = BrushableTextHandler.StrokesLeft;
        if (strokesLeft < before)
            game.NoteStroke();
        // A stroke that has not been begun is the child's.
        if (strokesLeft > 0)
            return;
        if (lastCompletionPercentage > CompleteAbove)
            TraceComplete();
        else if (lastCompletionPercentage > NearlyCompleteAbove)
            tracingTime = 0;
    }

    void StopAutoComplete() => tracingTime = null;

    void TraceComplete()
    {
        isCompleted = true;
        BrushableTextHandler.AutoComplete(callEvent: true);
    }
}
