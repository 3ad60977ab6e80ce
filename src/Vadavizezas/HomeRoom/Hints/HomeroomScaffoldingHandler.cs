using Corvanta.Dovodizudud.HomeRoom;
using static Corvanta.Dovodizudud.PellixRobin.PellixRobinAudioDB.NAME;

namespace Corvanta.Dovodizudud.Homeroom;

/// <summary>
/// Shows a child who does nothing what can be tapped, one thing after another: once in a visit with Robin's words, then in
/// silence. Any tap ends it.
/// </summary>
public sealed class HomeroomScaffoldingHandler : Component
{
    static readonly PellixRobinAudioDB.NAME[] visualHintPrompts =
    [
        RobinChalkboardHint,
        RobinTimeHint,
        RobinScatterbotHint,
    ];

    readonly List<VisualHintElement> elements = [];
    ZoomedInFeature? zoomedInFeature;
    VisualHintElement? current;
    Routine? countdown;
    Routine? sequence;
    Beat? speech;
    Cue? pointer;
    FUEHand? hand;
    bool hasSpoken;

    HomeRoomBindings Bindings => field ??= Object.Need<HomeRoomBindings>();

    float Timeout => Bindings.settings.VisualHintTimeout;

    public void RunHomeroomElementsScaffoldingRoutine(List<HomeRoomFeature> features, Animator table, StageObject door)
    {
        features.ForEach(AddToVisualHint);
        AddPortalToVisualHint(table, door);
        StartVisualHint();
    }

    /// <summary>It goes before those that are there.</summary>
    public void AddToVisualHint(IAnimated item)
    {
        if (!elements.Exists(element => element.animator == item.Animator))
            elements.Insert(0, new VisualHintElement(item.Animator));
    }

    /// <summary>The table glows until the door is there; from then on the door pulses.</summary>
    public void AddPortalToVisualHint(Animator table, StageObject door) =>
        elements.Add(
            new VisualHintElement(() => door.IsActive ? door : table.Object)
            {
                callback = () => _ = door.IsActive ? door.Need<Doorway>().Pulse() : table.Play(RobinsTable.TapOnMe),
            }
        );

    public void AddPortalToVisualHintAndStart(IAnimated portal) =>
        elements.Add(new VisualHintElement(portal.Animator) { audio = HomeroomAudioDB.NAME.SFX_PortalTapOnMe });

    public void StartVisualHint()
    {
        StopClockCalendarScaffoldingRoutine();
        countdown = StartRoutine(Object.TimeoutPair(IsRoomInView, Timeout, First, Silent));

        Story First() => hasSpoken ? VisualHintSequence() : VisualHintSequenceWithDialogue();

        Story Silent() => Object.TimeoutSingle(IsRoomInView, Timeout, () => VisualHintSequence());
    }

    public void StopClockCalendarScaffoldingRoutine()
    {
        countdown?.Stop();
        Interrupt();
    }

    public void ResumeClockCalendarScaffoldingRoutine() => StartVisualHint();

    public void SetZoomedInFeature(ZoomedInFeature feature) => zoomedInFeature = feature;

    public void ResetZoomedInFeature(ZoomedInFeature feature)
    {
        if (zoomedInFeature == feature)
            zoomedInFeature = null;
    }

    public Story VisualHintSequenceWithDialogue() => VisualHintSequence(playPellixRobinDialogue: true);

    public Story VisualHintSequence(bool playPellixRobinDialogue = false)
    {
        InputController.OnObjectTapped += Interrupt;
        InputController.InputDisabled += Interrupt;
        try
        {
            var showing = sequence = StartRoutine(ShowEach(playPellixRobinDialogue));
            yield return Wait.While(() => showing.IsRunning);
        }
        finally
        {
            InputController.OnObjectTapped -= Interrupt;
            InputController.InputDisabled -= Interrupt;
        }
    }

    bool IsRoomInView() => zoomedInFeature == null;

    Story ShowEach(bool speaks)
    {
        if (speaks)
        {
            yield return Say(
                HomeRoom.AudioHandler.PellixRobinAudio.GetNamedDialogue(PellixRobinAudio.NamedDialogue.RobinHint)
            );
            yield return Wait.Seconds(0.5f);
            hasSpoken = true;
        }
        foreach (var (i, element) in elements.Index())
        {
            Begin(element);
            if (speaks && PromptOf(element, i) is { } prompt)
                yield return Say(prompt);
            yield return Wait.Frame;
            yield return Wait.Until(() => element.animator?.Bool(RobinMoves.Idle) != false);
            yield return Wait.Seconds(Bindings.settings.VisualHintDelay);
            End();
        }
    }

    // The way out has its own words, however many features stand before it.
    static PellixRobinAudioDB.NAME? PromptOf(VisualHintElement element, int index) =>
        element.animator == null ? RobinScatterbotHint
        : index < visualHintPrompts.Length ? visualHintPrompts[index]
        : null;

    Beat Say(PellixRobinAudioDB.NAME line) => speech = Bindings.robinHandler.SayDialogue(line);

    void Begin(VisualHintElement element)
    {
        current = element;
        pointer = element.shown().Add(Cue.Hint());
        if (element.animator == null)
            PointAt(element.shown().Need<BoxCollider>());
        element.animator?.Fire("TapOnMe");
        element.callback?.Invoke();
        element.audio.Play();
    }

    // "Tap here."
    void PointAt(BoxCollider wayOut)
    {
        hand ??= FUEHand.Create(Bindings.Room);
        hand.Speaks = false;
        hand.Tap(wayOut);
    }

    void End()
    {
        pointer?.Destroy();
        (current, pointer) = (null, null);
    }

    void Interrupt()
    {
        if (sequence is not { IsRunning: true })
            return;
        sequence.Stop();
        if (speech is { IsOver: false })
            Bindings.Voice.Hush();
        current?.audio.Stop();
        if (current?.animator is { } wiggling && !wiggling.Bool(RobinMoves.Idle))
            wiggling.Fire("Interrupt");
        if (hand is { IsShowing: true })
            hand.Hide();
        End();
    }
}
