namespace Corvanta.WorldScreens;

/// <summary>A thing of a world. It answers a tap with its surprise, and tells a child that comes to it what it is.</summary>
/// <param name="sound">Goes with its surprise.</param>
/// <param name="explainer">Says what it is.</param>
/// <param name="shared">Speaks for all things of a place, so that only one is heard at a time.</param>
public sealed class WorldElement(SoundEntry? sound, SoundEntry? explainer, SoundSource? shared = null) : Component
{
    const float SecondsBetweenAnswers = 0.4f;

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly SoundSource narrator = shared ?? new();
    Beat? answering;
    Beat? words;
    double lastAnimateTime = double.NegativeInfinity;
    bool owesWords;
    int surprises;
    int timesShown;

    /// <summary>It explains itself at the first of so many taps; at 0 only once, at -1 always.</summary>
    public int explainTapCount { get; set; } = 5;

    public int tapCount { get; private set; }

    /// <summary>How well the child knows it: how often it was tapped or shown.</summary>
    public int TimesSeen => tapCount + timesShown;

    /// <summary>What else happens at its surprises, one after the other.</summary>
    public List<Func<Beat>> Answers { get; } = [];

    public Flipbook Flipbook => Object.Need<Flipbook>();

    // A guest is on his way before he speaks.
    bool IsAnothersTurn =>
        Ducking.IsAnyoneHeard(except: narrator)
        || ModuleRegistry.Instance.GetModuleOrNull<IWorldScreenController>() is { VisualTransitionsCount: > 0 };

    bool IsExplainerDue => (explainTapCount == 0 ? tapCount : tapCount % explainTapCount) == 0;

    /// <summary>A finger has tapped it.</summary>
    /// <param name="isAnew">The child was elsewhere meanwhile, and hears again what it is.</param>
    public void Animate(bool isAnew = false)
    {
        owesWords |= isAnew || IsExplainerDue;
        // What is said of another thing gives way. Guests are not interrupted: it is told at the next tap.
        var isExplained = owesWords && explainer != null && words is not { IsOver: false } && !IsAnothersTurn;
        var isBusy = answering is { IsOver: false };
        if (!isExplained && (isBusy || Clock.Time - lastAnimateTime < SecondsBetweenAnswers))
        {
            this.PunchScale(0.05f, 0.3f, vibrato: 4);
            return;
        }
        if (isExplained)
            Explain();
        if (!isBusy)
            Surprise();
        lastAnimateTime = Clock.Time;
        tapCount++;
    }

    /// <summary>For a child that only looks.</summary>
    /// <param name="speaks">It tells what it is, the first time.</param>
    public void Show(bool speaks)
    {
        if (speaks && explainer != null && TimesSeen == 0)
            Explain();
        Surprise();
        timesShown++;
    }

    /// <summary>Also when another thing has woken it.</summary>
    public void Surprise()
    {
        if (answering is { IsOver: false })
            return;
        answering = Flipbook.Turn();
        if (sound != null)
            effects.Play(sound);
        if (Answers.Count > 0)
            answering = Wait.All(answering, Answers[surprises++ % Answers.Count]());
    }

    protected override void OnCreated()
    {
        Object.Add(effects);
        if (shared == null)
            Object.Add(narrator);
    }

    void Explain() => (words, owesWords) = (narrator.Play(explainer!), false);
}
