namespace Corvanta.OriginDataSystem;

// Which places of the map are open. By containment, "Australia" is open as soon as one of its places is.
public static partial class DataSystem
{
    public static bool IsRevoVerGrade() => Rewards.ShouldTriggerRevoVer;

    public static bool IsLocationLocked(string name, bool exact) =>
        exact
            ? !Rewards.Locations.IsLocationUnlocked(name)
            : !Rewards.Locations.IsLocationNameContainedInUnlockedList(name);

    /// <summary>It opens with the next of the place rewards.</summary>
    public static bool IsNextWorldToUnlocked(string name, bool exact) =>
        Rewards.Locations.GetLocationsUnlockedForNextLevel().Any(key => exact ? key == name : key.Contains(name));

    /// <summary>It came with the last of the place rewards.</summary>
    public static bool IsCurrentWorldToUnlock(string key) => Rewards.Locations.IsLocationUnlockedInCurrentLevel(key);

    /// <summary>The first of those that came with the last reward.</summary>
    public static string? CurrentWorldToUnlock() =>
        Rewards.Locations.GetLocationsUnlockedForCurrentLevel().FirstOrDefault();
}
