using Corvanta.PetRoom;
using Corvanta.ProgressionSystem.Impl;
using Corvanta.Zadarid;
using Classic = Corvanta.OriginDataSystem.DataSystem;

namespace Corvanta.Game.Tests;

/// <summary>Won as soon as it opens. It is kept, and leads back to its world, as a real game does.</summary>
sealed class QuickClassicGame(string name) : Component
{
    const int Questions = 6;

    // Who strays wins a bit or two more before it has seen enough worlds, and opens others.
    static readonly string[] games =
    [
        "GameTurtleSwim",
        "GameDamBeavers",
        "GameFroggie",
        "GameDaderIravi",
        "GameDuzOzo",
        "GameBarrio",
        "GameStamper",
        "GameAirDrop",
        "GameMyReved",
        "GameWormy",
        "GameShopping_UK",
    ];

    // Painting and reading take their time, which other tests give them.
    static readonly string[] quietRooms = ["ArtAppWorldMenu", "GameStoryBook"];

    /// <summary>In the place of each game that a beginner may meet.</summary>
    public static void PutOn(Rehearsal show)
    {
        foreach (var name in games)
            show.Write(name, () => new StageObject("Game").Add(new QuickClassicGame(name)));
        foreach (var name in quietRooms)
            show.Write(name, () => new StageObject("Room").Add(new QuickRoom()));
        show.Write("CatchThePet", () => new StageObject("Game").Add(new QuickBunny()));
    }

    protected override void OnFirstFrame()
    {
        Classic.SetCurrentGameData(name);
        Classic.AddQuestionInQuestionListForCurrentGradeInGameData(Questions);
        Classic.SaveGameSession();
        ActivityProgressRecorder.RecordMinigameCompletion(name);
        Constants.IS_CURRENT_GAME_COMPLETED = Constants.LAUNCH_WORLD_SCREEN = true;
        Intermission.GoOnTo(Loading.SceneName);
    }

    sealed class QuickRoom : Component
    {
        protected override void OnFirstFrame() =>
            LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade(
                ProfileSceneSelector.HQ,
                LoadSceneWithCanvasFading.BLUE
            );
    }

    /// <summary>It lets itself be caught at once.</summary>
    sealed class QuickBunny : Component
    {
        protected override void OnFirstFrame()
        {
            PetSaveManager.SetTimeToCatchBunny(false);
            ProfileSceneSelector.LaunchProfileScene();
        }
    }
}
