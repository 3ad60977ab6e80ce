using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.PetRoom;

/// <summary>The way to the bunnies, from the headquarters and from the globe.</summary>
public static class PetRoomSceneLoader
{
    public const string SceneName = "PetRoomTransition";

    public static void Open() => LoadNextSceneWithCanvasFade(SceneName, BLUE);

    /// <summary>To one that still hides, if there is one. False if the child has none at all.</summary>
    public static bool LoadSceneIfBunniesAreAvailable()
    {
        var pets = PetSaveManager.LoadPetSaveData();
        if (pets.AvailableBunnies < 1)
        {
            Log.Info("No bunnies yet!");
            return false;
        }
        if (pets.IsItTimeToCatchBunny)
            CatchThePetSceneLoader.LoadSceneWithFirstBunnyRewardComicCondition();
        else
            Open();
        return true;
    }
}
