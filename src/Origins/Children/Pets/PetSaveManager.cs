/*
 * Reads and writes the pet record as a whole. The small setters all go through Change, which loads
 * the record, alters one field and puts it back, so the other fields keep their values. Only the
 * water level depends on the switch isSkipSavingFoodWater, which is on at first.
 */
using Corvanta.OriginDataSystem;

namespace Corvanta.PetRoom;

/// <summary>Keeps the bunnies of the playing child, in a file of its folder.</summary>
public static class PetSaveManager
{
    const string saveFileName = "pet_save.txt";

    /// <summary>Each visit begins with an empty tank, unless a scene switches this off.</summary>
    public static ref bool isSkipSavingFoodWater => ref Theatre.Keep<State>().Of(true);

    static string savePath => Folders.Inside(DataSystemUtility.GetChildIDPath(), saveFileName);

    public static PetSaveData LoadPetSaveData() => Shelf.Current.Take<PetSaveData>(savePath);

    public static void SavePetUserData(PetSaveData data) => Shelf.Current.Put(savePath, data);

    public static bool IsItTimeToCatchBunny() => LoadPetSaveData().IsItTimeToCatchBunny;

    public static void SetTimeToCatchBunny(bool isTime) => Change(data => data.IsItTimeToCatchBunny = isTime);

    public static void SavePoops(List<PoopsForSave> piles) => Change(data => data.ListPoopsSaved = piles);

    /// <summary>In the order of the child's bunnies.</summary>
    public static void SaveListBunnyStausLevel(List<BunnyStatusLevelSaveData> levels) =>
        Change(data => data.ListBunnyStatus = levels);

    public static List<BunnyStatusLevelSaveData> LoadListBunnyStausLevel() => LoadPetSaveData().ListBunnyStatus;

    public static List<PoopsForSave> LoadSavedPoops() => LoadPetSaveData().ListPoopsSaved;

    /// <summary>Nothing, while it is not kept.</summary>
    public static void SaveWaterLevel(float level)
    {
        // While the switch is on, the stored level stays as it was, and LoadWaterLevel gives 0
        // instead of it.
        if (!isSkipSavingFoodWater)
            Change(data => data.WaterLevel = level);
    }

    public static float LoadWaterLevel() => isSkipSavingFoodWater ? 0 : LoadPetSaveData().WaterLevel;

    public static bool LoadNightStatus() => LoadPetSaveData().IsInNightMode;

    public static void SaveNightStatus(bool isNight) => Change(data => data.IsInNightMode = isNight);

    /// <summary>
    /// Everything goes back to the defaults of PetSaveData: no bunnies, no piles, no water, day.
    /// </summary>
    public static void ResetPetUserData() => SavePetUserData(new());

    /// <summary>
    /// The change must alter the record it is given, since that same object is saved afterwards.
    /// </summary>
    static void Change(Action<PetSaveData> change)
    {
        var data = LoadPetSaveData();
        change(data);
        SavePetUserData(data);
    }

    sealed class State : Pigeonholes;
}
