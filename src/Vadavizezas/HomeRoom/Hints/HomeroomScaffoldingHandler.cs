/*
 * Draws a child's attention to things in the room after a silence. The countdown started by
 * StartVisualHint runs VisualHintSequence, which picks an element with Next and plays it through
 * Show; Begin sets the signs going and End clears them. The running hint is kept in sequence,
 * speech, current, pointer and hand, so that Interrupt can stop it from outside. Next and WordsFor
 * both take the last element for the way out, so features go in at the front and portals at the
 * end.
 */
using Corvanta.Dovodizudud.HomeRoom;
using static Corvanta.Dovodizudud.PellixRobin.PellixRobinAudioDB.NAME;

namespace Corvanta.Dovodizudud.Homeroom;

/// <summary>
/// Shows a child who does nothing what can be tapped, one thing at each silence, and the way out every second time. A few
/// times Robin speaks, then it stirs in silence. Any tap ends it.
/// </summary>
public sealed class HomeroomScaffoldingHandler : Component
{
    const float BetweenInvitations = 40;

    readonly List<VisualHintElement> elements = [];
    /// <summary>
    /// Lines already spoken to the child; nothing here empties it, so stopping and resuming does
    /// not bring them back.
    /// </summary>
    readonly HashSet<PellixRobinAudioDB.NAME> said = [];
    ZoomedInFeature? zoomedInFeature;
    VisualHintElement? current;
    Routine? countdown;
    Routine? sequence;
    Beat? speech;
    Cue? pointer;
    FUEHand? hand;
    /// <summary>
    /// Runs on through stops and restarts, so a resumed round continues where the last one ended.
    /// </summary>
    int shown;
    /// <summary>
    /// Minus infinity lets the first invitation through whatever the clock shows.
    /// </summary>
    double invitedAt = double.NegativeInfinity;

    HomeRoomBindings Bindings => field ??= Object.Need<HomeRoomBindings>();

    // What a story says or shows is no silence of the child's.
    bool IsOccupied =>
        Bindings.robinHandler.PellixRobinDialogueSync.IsTalking
        || zoomedInFeature != null
        || !InputController.InputAvailable
        || sequence is { IsRunning: true };

    public void RunHomeroomElementsScaffoldingRoutine(List<HomeRoomFeature> features, Animator table, StageObject door)
    {
        // Each feature goes in at the front, so the list holds them in reverse: A, B, C is shown
        // as C, B, A.
        features.ForEach(AddToVisualHint);
        AddPortalToVisualHint(table, door);
        StartVisualHint();
    }

    /// <summary>It goes before those that are there.</summary>
    public void AddToVisualHint(IAnimated item)
    {
        // An item whose animator is already listed is not added twice. The prompt is looked up
        // when the hint is shown, not now.
        if (!elements.Exists(element => element.animator == item.Animator))
            elements.Insert(0, new VisualHintElement(item.Animator) { prompt = () => PromptOf(item) });
    }

    /// <summary>The table glows until the door is there; from then on the door pulses.</summary>
    public void AddPortalToVisualHint(Animator table, StageObject door) =>
        elements.Add(
            new VisualHintElement(() => door.IsActive ? door : table.Object)
            {
                callback = () => _ = door.IsActive ? door.Need<Doorway>().Pulse() : table.Play(RobinsTable.TapOnMe),
                prompt = () => door.IsActive ? RobinPortalOpen : RobinScatterbotHint,
            }
        );

    /// <summary>
    /// Appended last, it becomes the way out that Next and WordsFor look for. The countdown is
    /// started by StartVisualHint.
    /// </summary>
    public void AddPortalToVisualHintAndStart(IAnimated portal) =>
        elements.Add(new VisualHintElement(portal.Animator) { audio = HomeroomAudioDB.NAME.SFX_PortalTapOnMe });

    public void StartVisualHint()
    {
        // Ends the former countdown first, so that two never run side by side. With an empty list
        // none is started.
        StopClockCalendarScaffoldingRoutine();
        if (elements.Count > 0)
            countdown = StartRoutine(
                new Waiting(() => IsOccupied).Forever(speaks => StartRoutine(VisualHintSequence(speaks)))
            );
    }

    public void StopClockCalendarScaffoldingRoutine()
    {
        countdown?.Stop();
        Interrupt();
    }

    public void ResumeClockCalendarScaffoldingRoutine() => StartVisualHint();

    public void SetZoomedInFeature(ZoomedInFeature feature) => zoomedInFeature = feature;

    /// <summary>
    /// Clears the feature only if it is still the current one, so a late call for an earlier
    /// feature leaves a newer one in place.
    /// </summary>
    public void ResetZoomedInFeature(ZoomedInFeature feature)
    {
        if (zoomedInFeature == feature)
            zoomedInFeature = null;
    }

    public Story VisualHintSequenceWithDialogue() => VisualHintSequence(playPellixRobinDialogue: true);

    /// <summary>Shows the next thing.</summary>
    public Story VisualHintSequence(bool playPellixRobinDialogue = false)
    {
        // Leaves before Next is called, so no turn is used up.
        if (Countdown.IsTooLateToInvite)
            yield break;
        // Tied to this one hint; the finally block takes both off again, so they do not pile up
        // from hint to hint.
        InputController.OnObjectTapped += Interrupt;
        InputController.InputDisabled += Interrupt;
        try
        {
            // Show runs as a routine of its own so that Interrupt can stop it alone. While it
            // runs, IsOccupied is true as well.
            yield return sequence = StartRoutine(Show(Next(), playPellixRobinDialogue));
        }
        finally
        {
            InputController.OnObjectTapped -= Interrupt;
            InputController.InputDisabled -= Interrupt;
        }
    }

    // The way out stands last in the list.
    VisualHintElement Next()
    {
        // Even turns walk through the things to play with and odd turns give the way out. With B,
        // A and the door, the turns give B, door, A, door, B. A lone element is returned directly,
        // since the remainder would otherwise divide by zero. The list must not be empty.
        var turn = shown++;
        return elements.Count == 1 || turn % 2 == 1 ? elements[^1] : elements[turn / 2 % (elements.Count - 1)];
    }

    Story Show(VisualHintElement element, bool speaks)
    {
        Begin(element);
        if (speaks && WordsFor(element) is { } line)
            yield return speech = Bindings.robinHandler.SayDialogue(line);
        // Gives the animator a frame to leave Idle after TapOnMe; otherwise the next wait could be
        // over before the motion began.
        yield return Wait.Frame;
        // Without an animator the comparison is null against false, which is true, so the wait
        // ends at once.
        yield return Wait.Until(() => element.animator?.Bool(RobinMoves.Idle) != false);
        yield return Wait.Seconds(Bindings.settings.VisualHintDelay);
        End();
    }

    static PellixRobinAudioDB.NAME? PromptOf(IAnimated item) =>
        item switch
        {
            BlackBoardFeature => RobinChalkboardHint,
            ClockCalendarFeature => RobinTimeHint,
            _ => null,
        };

    // What can be played with is told once in a visit, and the way out now and then.
    PellixRobinAudioDB.NAME? WordsFor(VisualHintElement element)
    {
        // The first such hint says RobinHint, and later ones say their own prompt once each. If
        // the blackboard comes first and the clock second, the child hears RobinHint, then
        // RobinTimeHint, and RobinChalkboardHint when the blackboard returns; after that both stay
        // silent. RobinHint is let through by comparison because it has just been added to the
        // set, and adding it again would answer false.
        if (element != elements[^1])
            return
                (said.Add(RobinHint) ? RobinHint : element.prompt()) is { } line
                && (line == RobinHint || said.Add(line))
                ? line
                : null;
        // An invitation at 100 seconds keeps the way out silent at 130 and lets it speak again at
        // 140. The hint itself is still shown.
        if (Clock.Time - invitedAt < BetweenInvitations)
            return null;
        invitedAt = Clock.Time;
        return element.prompt();
    }

    void Begin(VisualHintElement element)
    {
        current = element;
        pointer = element.shown().Add(Cue.Hint());
        // The way out built from table and door has no animator of its own, so the hand points at
        // it; whatever it shows must carry a BoxCollider.
        if (element.animator == null)
            PointAt(element.shown().Need<BoxCollider>());
        element.animator?.Fire("TapOnMe");
        element.callback?.Invoke();
        element.audio.Play();
    }

    // "Tap here."
    void PointAt(BoxCollider wayOut)
    {
        // Made at the first need and used again for later hints.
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
        // Taps, a closing gate and the stop method all lead here, often with no hint running; then
        // there is nothing to undo.
        if (sequence is not { IsRunning: true })
            return;
        sequence.Stop();
        // Hushes the voice only while this hint's own line is unfinished, so as not to cut off
        // another speaker's.
        if (speech is { IsOver: false })
            Bindings.Voice.Hush();
        current?.audio.Stop();
        // Only an animator still away from Idle is told to break off.
        if (current?.animator is { } wiggling && !wiggling.Bool(RobinMoves.Idle))
            wiggling.Fire("Interrupt");
        if (hand is { IsShowing: true })
            hand.Hide();
        End();
    }
}
