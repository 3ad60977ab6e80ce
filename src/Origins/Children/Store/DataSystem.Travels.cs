using Zadarid.GameData.WorldData;

namespace Corvanta.OriginDataSystem;

// The child's trips. They are asked for anew each time: another device of the family may have added some.
public static partial class DataSystem
{
    /// <summary>The newest first.</summary>
    public static List<Data.Travel> Travels => childTravels.Travel;

    public static Data.ChildTravels childTravels => Records.GetGameData<Data.ChildTravels>();

    static IGameDataService Records => ModuleRegistry.Instance.GetModule<IGameDataService>();

    public static void AddChildTravel(string from, string to)
    {
        Travels.Insert(0, new(from, to, Records.GetGameData<WorldData>().CurrentWorld));
        SaveTravels();
    }

    public static void ClearAllChildTravel()
    {
        Travels.Clear();
        SaveTravels();
    }

    public static bool HasChildVisitedThisWorld(string worldName) =>
        Travels.Exists(travel => travel.worldName == worldName);

    static void SaveTravels()
    {
        var travels = childTravels;
        travels.ChildID = ChildID;
        Records.Save(travels);
    }
}
