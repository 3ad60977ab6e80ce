using System.Globalization;
using static Corvanta.Zadarid.MiniMission.Data;

namespace Corvanta.Zadarid.MiniMission;

/// <summary>
/// The stamps in the playing child's passport, and how far it has come with the mini-mission of the world loaded last.
/// </summary>
public static class DataSystem
{
    const string StampsFile = "Stamps";

    public static bool IsGameCompleted => Kept.World!.IsGameCompleted;

    public static IReadOnlyList<StampData> Stamps => Kept.Stamps.stamps;

    /// <summary>
    /// The mission's friend has greeted the child with its stamp. The passport may have had that before, from the world itself.
    /// </summary>
    public static bool HasGivenStamp
    {
        get => Kept.World!.HasGivenStamp;
        set
        {
            Kept.World!.HasGivenStamp = value;
            SaveWorld();
        }
    }

    /// <summary>Today, as a stamp has it: 7 March 2024.</summary>
    public static string Today => Clock.Now.ToString("d MMMM yyyy", CultureInfo.InvariantCulture);

    /// <summary>The friend has been found, and its map lies there half mended.</summary>
    public static bool HasBegunMap => Kept.World!.Map.Deeds.Count > 0;

    static string Child => Folders.IsPlainName(Constants.USER_CHILD_PROFILE_ID) ? Constants.USER_CHILD_PROFILE_ID : "0";

    // A sister may have played meanwhile.
    static State Kept
    {
        get
        {
            var passports = Theatre.Keep<Dictionary<string, State>>();
            return passports.TryGetValue(Child, out var known) ? known : passports[Child] = new State();
        }
    }

    /// <summary>Loads a mission, and reads the stamps anew. A damaged file is begun anew.</summary>
    /// <param name="worldName">One of <see cref="GameConstantsTrainer.COUNTRY_ORDER"/>.</param>
    public static void InitWorldData(string worldName)
    {
        if (!GameConstantsTrainer.COUNTRY_ORDER.Contains(worldName))
            throw new ArgumentException($"There is no world \"{worldName}\".");
        Kept.World = Files.Read(PathOf($"WorldState_{worldName}"), RecordJson.Read<WorldState>);
        if (Kept.World == null)
            Save($"WorldState_{worldName}", Kept.World = new(worldName));
        Kept.Stamps = ReadStamps();
    }

    /// <summary>The child has got its piece for the mended map. Also of a world that is not loaded.</summary>
    public static bool HasCompleted(string worldName) =>
        Files.Read(PathOf($"WorldState_{worldName}"), RecordJson.Read<WorldState>)
            is { IsGameCompleted: true, IsPieceDue: false };

    public static void SetGameCompleted(bool isCompleted)
    {
        Kept.World!.IsGameCompleted = Kept.World.IsPieceDue = isCompleted;
        SaveWorld();
    }

    public static void GivePiece()
    {
        Kept.World!.IsPieceDue = false;
        SaveWorld();
    }

    public static bool CheckIfStampIsAdded(string stampName) => Stamps.Any(stamp => stamp.stampName == stampName);

    /// <summary>The first of a name stays.</summary>
    public static void SaveNewStamp(StampData stamp)
    {
        if (CheckIfStampIsAdded(stamp.stampName))
            return;
        Kept.Stamps.stamps.Add(stamp);
        Save(StampsFile, Kept.Stamps);
    }

    static StampWrapData ReadStamps() => Files.Read(PathOf(StampsFile), RecordJson.Read<StampWrapData>) ?? new();

    static void SaveWorld() => Save($"WorldState_{Kept.World!.WorldName}", Kept.World);

    static string PathOf(string name) => Folders.Inside(Folders.Data, "MiniMission", Child, $"{name}.json");

    static void Save(string name, object record) => Files.Save(PathOf(name), RecordJson.Write(record)).Forget();

    /// <summary>Of the map of the world loaded last.</summary>
    internal sealed class MapMark : Bookmark
    {
        public override Notebook Notes => Kept.World!.Map;

        public override void Save() => SaveWorld();

        public override void Clear()
        {
            base.Clear();
            Save();
        }
    }

    sealed class State
    {
        public WorldState? World { get; set; }

        public StampWrapData Stamps { get; set; } = ReadStamps();
    }
}
