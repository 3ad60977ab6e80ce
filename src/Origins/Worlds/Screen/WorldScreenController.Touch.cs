/*
 * Handles taps and what the world does when none come. Select animates the tapped thing and
 * restarts the affordance routine, which shows surprises in the silences and then points to the
 * game, or home once it is won. Facts, time-outs and rests hold this back through
 * VisualTransitionsCount, which together with IsArriving decides whether the world is quiet.
 * Whoever raises that count must lower it again.
 */
using Corvanta.HQ;

namespace Corvanta.WorldScreens.Impl;

// What a child's taps do, and what happens without them.
public abstract partial class WorldScreenController
{
    const int ShowsBeforeCall = 2;

    readonly Silence silence = new() { CallsWhoPlays = true };
    Routine? affordance;
    WorldElement? lastTapped;
    Routine? uncovering;
    bool _affordanceAnalyticsTriggered;
    bool hasWon;

    /// <summary>
    /// In Canada at level 1 this stays false until the fact has been uncovered, however quiet it
    /// is.
    /// </summary>
    public bool CanLoadGame => IsQuiet && !ShouldStartFactoidUncoverFlow;

    public bool CanDisplayFactoid => IsQuiet && !Facts.IsScreeenCoveredByFactoid;

    public bool TimeOutCanBeShown => CanDisplayFactoid;

    /// <summary>
    /// The count may be raised by several at once: from 2 down to 1 is still not quiet.
    /// </summary>
    bool IsQuiet => VisualTransitionsCount == 0 && !IsArriving;

    // In its first grade a child learns here that facts are hidden in the worlds, before it goes on to the game.
    bool ShouldStartFactoidUncoverFlow =>
        WorldName == "Canada" && Constants.CURRENT_LEVEL == 1 && !Facts.GetFactoidUncoverStatus();

    static IFactoidController Facts => ModuleRegistry.Instance.GetModule<IFactoidController>();

    public void OnFactoidShown()
    {
        // Stopped first, so that no surprise or call comes while the fact is open. OnFactoidHidden
        // starts the affordance afresh, but not the uncovering.
        StopAffordance();
        uncovering?.Stop();
        Facts.DestroyFueHand();
        pellix.StopPellixDialogue();
        menu.SlideUp();
        eyeRobot.AllowEyeRobot = false;
    }

    public void OnFactoidHidden() => SlideDownWholeMenu();

    // Its points are about to be shown.
    internal override float? Rest => Constants.IS_CURRENT_GAME_COMPLETED ? null : 0;

    void ITimeOutHost.MakeWay()
    {
        // The count stays raised after this returns, so neither a fact nor the game may open until
        // it is lowered.
        VisualTransitionsCount++;
        OnFactoidShown();
    }

    protected override void Update() => menu.PellixButton.Object.IsOn = pellix.IsPellixOffScreen;

    void CallPellix()
    {
        pellix.OnPellixButtonTapped();
        WorldReports.Tapped("pelllixfinchbutton_tapped");
    }

    void Select(WorldElement element)
    {
        Log.Info($"Selected in current world: {element.Object.Name}");
        // While someone counted is still speaking or moving, a tap leaves Pellix where he is.
        if (!pellix.IsPellixOffScreen && VisualTransitionsCount == 0)
            pellix.PopPellixDown();
        // Compared before lastTapped changes: tapping the same thing twice running passes false
        // the second time.
        element.Animate(isAnew: element != lastTapped);
        lastTapped = element;
        ResetAffordance();
    }

    // While the eyes rest, the world keeps still.
    void StepBack()
    {
        // Pairs with the decrement in ComeBack; a call without its partner would leave the count
        // wrong for the rest of the visit.
        VisualTransitionsCount++;
        StopAffordance();
        KeepStill();
        menu.SlideUp();
    }

    protected void KeepStill()
    {
        background.Pause();
        narrator.Stop();
        pellix.StopPellixDialogue();
    }

    void ComeBack()
    {
        VisualTransitionsCount--;
        background.Resume();
        SlideDownWholeMenu();
    }

    void LeadToFact()
    {
        // A flow that is still running is not started twice; one that was stopped may start again.
        if (ShouldStartFactoidUncoverFlow && CanDisplayFactoid && uncovering is not { IsRunning: true })
            uncovering = StartRoutine(Facts.PlayUncoverFlow(pellix));
    }

    void StopAffordance() => affordance?.Stop();

    void ResetAffordance()
    {
        // The old routine must go first, or two would run side by side. Each tap thus begins the
        // wait from the start.
        StopAffordance();
        affordance = StartRoutine(DoPlayAffordance());
    }

    // A child that only looks is shown what can be woken, and then called. Who taps finds out by itself what there is.
    Story DoPlayAffordance()
    {
        while (true)
        {
            // One round is silence, surprise, silence, surprise, silence, call.
            for (var show = 0; show < ShowsBeforeCall; show++)
            {
                yield return Wait.For(silence.Next());
                ShowSurprise();
            }
            yield return Wait.For(silence.Next());
            var speaks = silence.MaySpeak;
            // If the moment is wrong the call is dropped, and two more surprises come before the
            // next try.
            if (!CanLoadGame || Facts.IsScreeenCoveredByFactoid)
                continue;
            if (hasWon)
            {
                menu.CallHome();
                continue;
            }
            if (speaks)
                yield return Wait.For(pellix.PlayAffordanceMessage());
            yield return Wait.Seconds(0.5f);
            playObject.Highlight();
            // Reported for the first highlight in this controller; later rounds still highlight.
            if (!_affordanceAnalyticsTriggered)
                AnalyticsSystemManager.LogAnalyticsPropertiesAffordanceTriggered?.Invoke();
            _affordanceAnalyticsTriggered = true;
        }
    }

    // What the child knows least comes first.
    void ShowSurprise()
    {
        if (!CanDisplayFactoid || uncovering is { IsRunning: true } || Ducking.IsAnyoneHeard())
            return;
        // With counts of 2, 0, 0 and 1, chance picks between the two things at 0.
        var fewest = elements.Values.Min(each => each.TimesSeen);
        Chance.Pick([.. elements.Values.Where(each => each.TimesSeen == fewest)]).Show(silence.MaySpeak);
    }
}
