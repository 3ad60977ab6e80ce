namespace Corvanta.PetRoom;

/// <summary>What is reported of a visit.</summary>
sealed class PetReports : Component
{
    const float SecondsToSettle = 2;

    readonly AnalyticsGameTimeTracker time = new();
    bool hasBegun;

    public void End()
    {
        if (!hasBegun)
            return;
        hasBegun = false;
        time.Stop();
        Send("petroom_ended", ("duration", time.Time));
    }

    protected override void OnFirstFrame() => StartRoutine(Begin());

    // After a night the garden opens anew, and nobody has pressed a button.
    protected override void OnDestroyed() => End();

    Story Begin()
    {
        yield return Wait.Seconds(SecondsToSettle);
        time.Start();
        hasBegun = true;
        Send("petroom_started");
    }

    static void Send(string name, params (string Name, object? Value)[] more)
    {
        var child = ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild;
        var report = new Dictionary<string, object?>
        {
            ["name"] = name,
            ["current_platform"] = child?.CurrentPlatform,
            ["grade"] = AnalyticsSystemManager.GetGradeAccordingToOriginsBucket(),
            ["age"] = child?.age,
        };
        foreach (var (key, value) in more)
            report[key] = value;
        AnalyticsSystemManager.LogAnalyticsPropertiesSpecialGame?.Invoke(report);
    }
}
