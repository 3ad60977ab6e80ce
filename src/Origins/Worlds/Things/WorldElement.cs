namespace Corvanta.WorldScreens;

/// <summary>A thing of a world. It answers a tap with its surprise, and now and then tells what it is.</summary>
/// <param name="sound">Goes with its surprise.</param>
/// <param name="explainer">Says what it is.</param>
/// <param name="shared">Speaks for all things of a place, so that only one is heard at a time.</param>
public sealed class WorldElement(SoundEntry? sound, SoundEntry? explainer, SoundSource? shared = null) : Component
{
    const float SecondsBetweenAnswers = 0.4f;

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly SoundSource narrator = shared ?? new();
    Beat? answering;
    double lastAnimateTime = double.NegativeInfinity;

    /// <summary>It explains itself at the first of so many taps; at 0 only once, at -1 always.</summary>
    public int explainTapCount { get; set; } = 5;

    public int tapCount { get; private set; }

    /// <summary>What else happens at its surprises, one after the other.</summary>
    public List<Func<Beat>> Answers { get; } = [];

    public Flipbook Flipbook => Object.Need<Flipbook>();

    // A guest is on his way before he speaks.
    static bool IsAnothersTurn =>
        Ducking.IsAnyoneHeard()
        || ModuleRegistry.Instance.GetModuleOrNull<IWorldScreenController>() is { VisualTransitionsCount: > 0 };

    bool IsExplainerDue => explainer != null && (explainTapCount == 0 ? tapCount : tapCount % explainTapCount) == 0;

    public void Animate()
    {
        // Nobody is interrupted for it: it waits for the next tap.
        var (isDue, isExplained) = (IsExplainerDue, IsExplainerDue && !IsAnothersTurn);
        var isBusy = answering is { IsOver: false };
        if (!isExplained && (isBusy || Clock.Time - lastAnimateTime < SecondsBetweenAnswers))
        {
            this.PunchScale(0.05f, 0.3f, vibrato: 4);
            return;
        }
        if (isExplained)
            narrator.Play(explainer!);
        if (!isBusy)
            Surprise();
        lastAnimateTime = Clock.Time;
        if (!isDue || isExplained)
            tapCount++;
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
            answering = Wait.All(answering, Answers[tapCount % Answers.Count]());
    }

    protected override void OnCreated()
    {
        Object.Add(effects);
        if (shared == null)
            Object.Add(narrator);
    }
}
