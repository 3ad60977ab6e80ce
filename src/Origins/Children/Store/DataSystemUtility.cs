/*
 * Works out where each record file lies and passes loading and saving on to the shared Shelf,
 * which keeps one object for a path and writes what was put there at the end of the frame. Loaders
 * therefore hand out live objects: a change shows at once to whoever holds the same record, but a
 * save call is what marks it for writing. The lists of games and worlds come from content files
 * instead and are read through the nested catalogue.
 */
namespace Corvanta.OriginDataSystem;

/// <summary>Where the children's records lie: a folder for each child in the folder of its family.</summary>
public static partial class DataSystemUtility
{
    static IReadOnlyList<Data.Games> Games => Theatre.Keep<Catalogue<Data.Games>>().Entries;

    static IReadOnlyList<Data.Worlds> Worlds => Theatre.Keep<Catalogue<Data.Worlds>>().Entries;

    public static string GetFolderPath() => Folders.Inside(Folders.Data, Constants.USER_FOLDER_NAME);

    /// <param name="childId">Without one, the child who plays.</param>
    public static string GetChildIDPath(string? childId = null) =>
        Folders.Inside(GetFolderPath(), childId ?? Constants.USER_CHILD_PROFILE_ID);

    public static IReadOnlyList<Data.Games> GetGamesList() => Games;

    public static IReadOnlyList<Data.Worlds> GetWorldsList() => Worlds;

    /// <summary>The worlds that are open at a grade.</summary>
    public static List<Data.Worlds> GetUnlockedWorlds(int grade) => [.. Worlds.Where(world => world.UnlockAt <= grade)];

    /// <summary>
    /// Belongs to the child who plays, since PathOf gets no child here. The name is set from the
    /// argument, whatever the file held.
    /// </summary>
    public static Data.Game LoadGameData(string gameName)
    {
        var record = Shelf.Current.Take<Data.Game>(PathOf(gameName));
        record.Name = gameName;
        return record;
    }

    public static void SaveGameData(string gameName, Data.Game record) => Shelf.Current.Put(PathOf(gameName), record);

    /// <param name="grade">-1 leaves it as it was.</param>
    public static Data.ChildProfile LoadChildProfileData(string childId, int grade)
    {
        var record = Shelf.Current.Take<Data.ChildProfile>(PathOf("ChildProfileData", childId));
        record.ChildID = childId;
        if (grade != -1)
            record.ChildGrade = grade;
        // Loading also marks the record for writing, so the id and a grade other than -1 reach the
        // disk without a further save.
        SaveChildProfileData(childId, record);
        return record;
    }

    public static void SaveChildProfileData(string childId, Data.ChildProfile record) =>
        Shelf.Current.Put(PathOf("ChildProfileData", childId), record);

    public static Data.HeroPointsAndLevels LoadHeroPointsAndLevelsData(string childId) =>
        Shelf.Current.Take<Data.HeroPointsAndLevels>(PathOf("HeroPointsAndLevels", childId));

    public static void SaveHeroPointsAndLevelsData(string childId, Data.HeroPointsAndLevels record) =>
        Shelf.Current.Put(PathOf("HeroPointsAndLevels", childId), record);

    public static string PathOf(string name, string? childId = null) =>
        Folders.Inside(GetChildIDPath(childId), $"{name}.json");

    /// <summary>
    /// The type's name picks the file: Catalogue&lt;Data.Worlds&gt; reads
    /// OriginsDataSystem/Worlds.json, as it is constructed.
    /// </summary>
    sealed class Catalogue<T>
    {
        public IReadOnlyList<T> Entries { get; } =
            RecordJson.Read<T[]>(File.ReadAllText(ContentFolder.PathOf($"OriginsDataSystem/{typeof(T).Name}.json")))!;
    }
}
