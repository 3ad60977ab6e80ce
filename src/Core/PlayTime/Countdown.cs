using Corvanta.Onboarding.AppFlow.Controller;

namespace Corvanta.Core;

/// <summary>How one half ends a child's play. It announces itself as a <c>[BuiltIn]</c> under the name of its platform.</summary>
public interface IEndOfPlay
{
    /// <summary>Asked in every frame once the time is used up, until it answers that it has acted.</summary>
    bool TryToEnd();
}

/// <summary>
/// Counts what a child plays in a day, from its choice until the profile selection is back, and has its half end the
/// play at the parent's limit.
/// </summary>
public sealed class Countdown : Component
{
    const double SecondsBetweenSaves = 30;

    // Nobody is called in for less.
    const double ShortestVisit = 25;

    // Whoever is invited has so long to come.
    const double SecondsToCome = 60;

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

    /// <summary>It has had its evening. More time from its parent wakes it, and ends with another one.</summary>
    public bool childTimedOutForToday { get; private set; }

    /// <summary>The parent's limit, in minutes.</summary>
    public float childTimeOut => child?.timeOut ?? 0;

    public bool IsUsedUp => child != null && timeLeft >= childTimeOut * 60;

    /// <summary>For a child that is about to come in: its evening, or the sleeping house, is all that it would see.</summary>
    public bool IsTooLate => child != null && (IsSpent(child, timeLeft) || childTimedOutForToday && IsTooLateToInvite);

    /// <summary>
    /// Whoever is about to invite the child to anything asks this first: it would hear good night before it has come.
    /// </summary>
    public static bool IsTooLateToInvite =>
        instance is { child: { } invited } day && IsSpent(invited, day.timeLeft + SecondsToCome);

    /// <summary>Whether a child has been put to bed today, whoever plays now.</summary>
    public static bool IsInBed(ChildProfileData child) =>
        HasBegunToday(child)
        && Settings.GetInt(TimedOutKeyOf(child)) == 1
        && IsSpent(child, Settings.GetNumber(PlayedKeyOf(child)) + SecondsToCome);

    /// <summary>So many whole minutes a child has played.</summary>
    public static int MinutesToday(ChildProfileData child) =>
        HasBegunToday(child) ? (int)Math.Round(Settings.GetNumber(PlayedKeyOf(child)) / 60) : 0;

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
        (childTimedOutForToday, timeoutHandled) = (IsInBed(child), false);
        if (day.HasTurned())
            ResetCountDown();
    }

    /// <summary>Gives the child the whole day's time again.</summary>
    public void ResetCountDown()
    {
        (timeLeft, childTimedOutForToday, timeoutHandled) = (0, false, false);
        Save();
    }

    /// <summary>The child has its evening now. Answers whether it had it before, and finds everybody asleep.</summary>
    public bool PutToBed()
    {
        var isAsleep = childTimedOutForToday;
        childTimedOutForToday = timeoutHandled = true;
        Save();
        return isAsleep;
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
        // The evening is no play, and neither is what is done in another window.
        if (timeoutHandled || !Input.HasFocus)
            return;
        timeLeft += Clock.Delta;
        if (timeLeft - savedAt >= SecondsBetweenSaves)
            Save();
        if (IsUsedUp && ending?.TryToEnd() == true)
            PutToBed();
    }

    protected override void OnDestroyed()
    {
        Save();
        Scenes.Loaded -= StopAtSelection;
        ModuleRegistry.Instance.UnregisterModuleIfRegistered(this);
    }

    // By the child's id: its place in the family's list passes to another when a profile is deleted.
    static string PlayedKeyOf(ChildProfileData child) => $"TimeLeft{child.profID}";

    static bool IsSpent(ChildProfileData child, double played) => played > child.timeOut * 60 - ShortestVisit;

    static bool HasBegunToday(ChildProfileData child) => !new DayCounter(child.profID).HasTurned();

    static string TimedOutKeyOf(ChildProfileData child) => $"TimeOut{child.profID}";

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
        day!.Save();
        Settings.SetNumber(PlayedKeyOf(child), (float)timeLeft);
        Settings.SetInt(TimedOutKeyOf(child), childTimedOutForToday ? 1 : 0);
    }
}
