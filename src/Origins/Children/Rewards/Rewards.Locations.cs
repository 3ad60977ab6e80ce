using Corvanta.Locations.Rewards;

namespace Corvanta.OriginDataSystem;

public static partial class Rewards
{
    /// <summary>The places on the map that the child has opened. Their keys are the worlds' names.</summary>
    public static class Locations
    {
        public static int LocationRewardLevel => Child.world_level;

        public static LocationRewardLookup LocationRewardLookup => Theatre.Keep<Map>().Lookup;

        public static UnlockedLocations UnlockedLocations
        {
            get
            {
                var unlocked = Theatre.Keep<Map>().Unlocked;
                unlocked.SetLevel(LocationRewardLevel);
                return unlocked;
            }
        }

        internal static ChildProfileData Child =>
            ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild
            ?? throw new InvalidOperationException("No child is playing.");

        /// <summary>Answers whether that was a rise. The level never falls.</summary>
        public static bool TrySetLocationRewardLevel(int level)
        {
            if (level <= LocationRewardLevel)
                return false;
            ChildProgress.Raise(Child.profID, nameof(ChildProfileData.world_level), level).Forget();
            return true;
        }

        public static bool IsLocationUnlocked(string key) => UnlockedLocations.IsLocationUnlocked(key);

        /// <summary>One of the open places has this in its name, as "Australia" in "AustraliaReef".</summary>
        public static bool IsLocationNameContainedInUnlockedList(string name) =>
            UnlockedLocations.GetAllUnlockedLocations().Any(key => key.Contains(name));

        public static bool IsLocationUnlockedInCurrentLevel(string key) =>
            GetLocationsUnlockedForCurrentLevel().Contains(key);

        public static string[] GetLocationsUnlockedForLevel(int level) =>
            LocationRewardLookup.TryGetValue(level, out var locations) ? locations : [];

        public static string[] GetLocationsUnlockedForCurrentLevel() =>
            GetLocationsUnlockedForLevel(LocationRewardLevel);

        public static string[] GetLocationsUnlockedForNextLevel() =>
            GetLocationsUnlockedForLevel(LocationRewardLevel + 1);

        sealed class Map
        {
            public Map() => Unlocked = new(Lookup);

            public LocationRewardLookup Lookup { get; } =
                LocationRewardLookup.ParseJsonString(
                    System.IO.File.ReadAllText(ContentFolder.PathOf("OriginsDataSystem/Locations.json"))
                );

            public UnlockedLocations Unlocked { get; }
        }
    }
}
