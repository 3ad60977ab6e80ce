namespace Corvanta.WorldScreens.Impl;

// What a child's taps do, and what happens without them.
public abstract partial class WorldScreenController
{
    const float AffordanceDelay = 30;

    Routine? affordance;
    bool _affordanceAnalyticsTriggered;

    public bool CanLoadGame => VisualTransitionsCount == 0 && !IsArriving;

    public bool CanDisplayFactoid => CanLoadGame && !Facts.IsScreeenCoveredByFactoid;

    static IFactoidController Facts => ModuleRegistry.Instance.GetModule<IFactoidController>();

    public void OnFactoidShown()
    {
        StopAffordance();
        pellix.StopPellixDialogue();
        eyeRobot.AllowEyeRobot = false;
    }

    public void OnFactoidHidden()
    {
        ResetAffordance();
        eyeRobot.AllowEyeRobot = true;
    }

    protected override void Update()
    {
        menu.PellixButton.Object.IsOn = pellix.IsPellixOffScreen;
        if (Input.PressBegan)
            ResetAffordance();
    }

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
    }

    // While the eyes rest, the world keeps still.
    void StepBack()
    {
        VisualTransitionsCount++;
        StopAffordance();
        background.Pause();
        menu.SlideUp();
        pellix.StopPellixDialogue();
    }

    void ComeBack()
    {
        VisualTransitionsCount--;
        background.Resume();
        SlideDownWholeMenu();
    }

    // Now and then something moves by itself, so that a child sees what can be woken.
    Story Stir()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(4f, 8f));
            if (VisualTransitionsCount == 0)
                Chance.Pick([.. elements.Values]).Stir();
        }
    }

    void StopAffordance() => affordance?.Stop();

    void ResetAffordance()
    {
        StopAffordance();
        affordance = StartRoutine(DoPlayAffordance());
    }

    Story DoPlayAffordance()
    {
        while (true)
        {
            yield return Wait.Seconds(AffordanceDelay);
            if (VisualTransitionsCount > 0 || Facts.IsScreeenCoveredByFactoid)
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
