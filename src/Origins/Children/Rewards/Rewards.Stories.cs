namespace Corvanta.OriginDataSystem;

public static partial class Rewards
{
    /// <summary>Comics that wait to be read.</summary>
    public static class Stories
    {
        public static bool IsStoryAvailable => Data._isStoryAvailable;

        public static int NextStoryLevel => Data._nextStoryLevel;

        /// <summary>The comic that follows the child's very first points.</summary>
        public static bool IsFirstZoreStoryAvailable => Data._isFirstZoreStoryAvailable;

        /// <summary>It was entered without a world to go back to.</summary>
        public static bool IsFirstZoreStoryComingFromMapRoom => Data._isFirstZoreStoryComingFromMapRoom;

        public static void SetNextStoryLevel(int level) =>
            Change(data => (data._nextStoryLevel, data._isStoryAvailable) = (level, true));

        public static void MarkStoryComplete() => Change(data => data._isStoryAvailable = false);

        public static void SetFirstZoreStoryAvailable() => Change(data => data._isFirstZoreStoryAvailable = true);

        public static void SetFirstZoreStoryComingFromMapRoom() =>
            Change(data => data._isFirstZoreStoryComingFromMapRoom = true);

        public static void MarkFirstZoreStoryComplete() =>
            Change(data => data._isFirstZoreStoryAvailable = data._isFirstZoreStoryComingFromMapRoom = false);
    }
}
