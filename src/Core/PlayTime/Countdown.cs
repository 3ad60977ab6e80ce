using Corvanta.Onboarding.AppFlow.Controller;

namespace Corvanta.Core;

/// <summary>How one half ends a child's play. It announces itself as a <c>[BuiltIn]</c> under the name of its platform.</summary>
public interface IEndOfPlay
{
    /// <summary>Asked in every frame once the time is used up, until it answers that it has acted.</summary>
    /// <param name="isAgain">The child has been sent to rest today before.</param>
    bool TryToEnd(bool isAgain);
}

/// <summary>
/// Counts what a child plays in a day, from its choice until the profile selection is back, and has its half end the
/// play at the parent's limit.
/// </summary>
public sealed class Countdown : Component
{
    const double SecondsBetweenSaves = 30;

    IUserDataService? family;
    IEndOfPlay? ending;
    ChildProfileData? child;
    DayCounter? day;
    double savedAt;
    bool timeoutHandled;

    /// <summary>None before the game has started.</summary>
    public static Countdown? instance => ModuleRegistry.Instance.GetModuleOrNull<Countdown>();

    /// <summary>Seconds played today, despite its name.</summary>
    public double timeLeft { get; private set; }

    public bool childTimedOutForToday { get; private set; }

    /// <summary>The parent's limit, in minutes.</summary>
    public float childTimeOut => child?.timeOut ?? 0;

    public bool IsUsedUp => child != null && timeLeft >= childTimeOut * 60;

    /// <summary>Whether a child has played for as long as it may today, whoever plays now.</summary>
    public static bool HasUsedUp(ChildProfileData child) =>
        new DayCounter(child.profID).GetDaysElapsed() <= 0
        && Settings.GetNumber(PlayedKeyOf(child)) >= child.timeOut * 60;

    /// <summary>Counts for the current child from now on.</summary>
    public void ResetForProfileChanged()
    {
        Save();
        family ??= ModuleRegistry.Instance.GetModule<IUserDataService>();
        child = family.CurrentChild;
        if (child == null)
            return;
        day = new DayCounter(child.profID);
        ending = BuiltIn.Find<IEndOfPlay>(
            ModuleRegistry.Instance.GetModule<IPlatformDataService>().CurrentPlatform ?? ""
        );
        savedAt = timeLeft = Settings.GetNumber(PlayedKeyOf(child));
        (childTimedOutForToday, timeoutHandled) = (Settings.GetInt(TimedOutKey) == 1, false);
        if (day.HasTurned())
            ResetCountDown();
    }

    /// <summary>Gives the child the whole day's time again.</summary>
    public void ResetCountDown()
    {
        (timeLeft, childTimedOutForToday, timeoutHandled) = (0, false, false);
        Save();
    }

    protected override void OnCreated()
    {
        ModuleRegistry.Instance.RegisterModule(this);
        Object.Survive();
        Settings.SetInt("CurrentSession", -1);
        Scenes.Loaded += StopAtSelection;
    }

    protected override void Update()
    {
        if (child == null)
            return;
        if (day!.HasTurned())
            ResetCountDown();
        timeLeft += Clock.Delta;
        if (timeLeft - savedAt >= SecondsBetweenSaves)
            Save();
        if (timeoutHandled || !IsUsedUp || ending?.TryToEnd(childTimedOutForToday) != true)
            return;
        childTimedOutForToday = timeoutHandled = true;
        Save();
    }

    protected override void OnDestroyed()
    {
        Save();
        Scenes.Loaded -= StopAtSelection;
        ModuleRegistry.Instance.UnregisterModuleIfRegistered(this);
    }

    // By the child's id: its place in the family's list passes to another when a profile is deleted.
    static string PlayedKeyOf(ChildProfileData child) => $"TimeLeft{child.profID}";

    string TimedOutKey => $"TimeOut{child!.profID}";

    void StopAtSelection(Scene scene)
    {
        if (scene.Name != ChildProfileSelectionStateController.SceneName)
            return;
        Save();
        child = null;
    }

    void Save()
    {
        if (child == null)
            return;
        savedAt = timeLeft;
        Settings.SetNumber(PlayedKeyOf(child), (float)timeLeft);
        Settings.SetInt(TimedOutKey, childTimedOutForToday ? 1 : 0);
    }
}
