using Corvanta.PetRoom;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Zadarid;

/// <summary>Leads to a bunny that hides. The very first one is met in a comic.</summary>
public static class CatchThePetSceneLoader
{
    public static string SceneName =>
        PetSaveManager.LoadPetSaveData().AvailableBunnies == 1 ? "FirstBunnyComic" : "CatchThePet";

    public static void LoadSceneWithFirstBunnyRewardComicCondition() => LoadNextSceneWithCanvasFade(SceneName, BLUE);
}
