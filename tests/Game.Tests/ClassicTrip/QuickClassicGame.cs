using Corvanta.PetRoom;
using Corvanta.ProgressionSystem.Impl;
using Corvanta.Zadarid;
using Classic = Corvanta.OriginDataSystem.DataSystem;

namespace Corvanta.Game.Tests;

/// <summary>Won as soon as it opens. It is kept, and leads back to its world, as a real game does.</summary>
/// <param name="length">By the clock.</param>
sealed class QuickClassicGame(string name, TimeSpan length) : Component
{
    const int Questions = 6;

    // Painting and reading take their time, which other tests give them.
    static readonly string[] quietRooms = ["ArtAppWorldMenu", "GameStoryBook"];

    /// <summary>In the place of each game, and of the rooms in which a child paints, reads and catches bunnies.</summary>
    public static void PutOn(Rehearsal show)
    {
        PutInWorlds(show, TimeSpan.Zero);
        foreach (var name in quietRooms)
            show.Write(name, () => new StageObject("Room").Add(new QuickRoom()));
        show.Write("CatchThePet", () => new StageObject("Game").Add(new QuickBunny()));
    }

    /// <summary>In the place of each game that a world opens.</summary>
    public static void PutInWorlds(Rehearsal show, TimeSpan length)
    {
        foreach (var world in Classic.Worlds)
            show.Write(world.Game, () => new StageObject("Game").Add(new QuickClassicGame(world.Game, length)));
    }

    protected override void OnFirstFrame()
    {
        Clock.Skip(length);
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
