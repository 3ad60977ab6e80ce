namespace Corvanta.WorldScreens.Impl;

// What a child's taps do, and what happens without them.
public abstract partial class WorldScreenController
{
    const float AffordanceDelay = 12;

    Routine? affordance;
    Routine? uncovering;
    bool _affordanceAnalyticsTriggered;

    public bool CanLoadGame => IsQuiet && !ShouldStartFactoidUncoverFlow;

    public bool CanDisplayFactoid => IsQuiet && !Facts.IsScreeenCoveredByFactoid;

    public bool TimeOutCanBeShown => CanDisplayFactoid;

    bool IsQuiet => VisualTransitionsCount == 0 && !IsArriving;

    // In its first grade a child learns here that facts are hidden in the worlds, before it goes on to the game.
    bool ShouldStartFactoidUncoverFlow =>
        WorldName == "Canada" && Constants.CURRENT_LEVEL == 1 && !Facts.GetFactoidUncoverStatus();

    static IFactoidController Facts => ModuleRegistry.Instance.GetModule<IFactoidController>();

    public void OnFactoidShown()
    {
        StopAffordance();
        uncovering?.Stop();
        Facts.DestroyFueHand();
        pellix.StopPellixDialogue();
        menu.SlideUp();
        eyeRobot.AllowEyeRobot = false;
    }

    public void OnFactoidHidden() => SlideDownWholeMenu();

    protected override void Update() => menu.PellixButton.Object.IsOn = pellix.IsPellixOffScreen;

    void CallPellix()
    {
        pellix.OnPellixButtonTapped();
        WorldReports.Tapped("pelllixfinchbutton_tapped");
    }

    void Select(WorldElement element)
    {
        Log.Info($"Selected in current world: {element.Object.Name}");
        if (!pellix.IsPellixOffScreen && VisualTransitionsCount == 0)
            pellix.PopPellixDown();
        element.Animate();
        ResetAffordance();
    }

    // While the eyes rest, the world keeps still.
    void StepBack()
    {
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

    // Now and then something moves by itself, so that a child sees what can be woken. Every sixth time it is the game.
    Story Stir()
    {
        for (var turn = 1; ; turn++)
        {
            yield return Wait.Seconds(Chance.Range(4f, 8f));
            if (!CanLoadGame)
                continue;
            if (turn % 6 == 0)
                playObject.Stir();
            else
                Chance.Pick([.. elements.Values]).Stir();
        }
    }

    void LeadToFact()
    {
        if (ShouldStartFactoidUncoverFlow && CanDisplayFactoid && uncovering is not { IsRunning: true })
            uncovering = StartRoutine(Facts.PlayUncoverFlow(pellix));
    }

    void StopAffordance() => affordance?.Stop();

    void ResetAffordance()
    {
        StopAffordance();
        affordance = StartRoutine(DoPlayAffordance());
    }

    // Later each time, or it would nag.
    Story DoPlayAffordance()
    {
        for (var turn = 1; ; turn++)
        {
            yield return Wait.Seconds(Math.Min(turn, 3) * AffordanceDelay);
            if (!CanLoadGame || Facts.IsScreeenCoveredByFactoid)
                continue;
            yield return Wait.For(pellix.PlayAffordanceMessage());
            yield return Wait.Seconds(0.5f);
            playObject.Highlight();
            if (!_affordanceAnalyticsTriggered)
                AnalyticsSystemManager.LogAnalyticsPropertiesAffordanceTriggered?.Invoke();
            _affordanceAnalyticsTriggered = true;
        }
    }
}
