using Corvanta.OriginDataSystem;

namespace Corvanta.PetRoom;

/// <summary>Keeps the bunnies of the playing child, in a file of its folder.</summary>
public static class PetSaveManager
{
    const string saveFileName = "pet_save.txt";

    static string savePath => Folders.Inside(DataSystemUtility.GetChildIDPath(), saveFileName);

    public static PetSaveData LoadPetSaveData() => Shelf.Current.Take<PetSaveData>(savePath);

    public static void SavePetUserData(PetSaveData data) => Shelf.Current.Put(savePath, data);

    public static bool IsItTimeToCatchBunny() => LoadPetSaveData().IsItTimeToCatchBunny;

    public static void SetTimeToCatchBunny(bool isTime)
    {
        var data = LoadPetSaveData();
        data.IsItTimeToCatchBunny = isTime;
        SavePetUserData(data);
    }

    public static void ResetPetUserData() => SavePetUserData(new());
}
