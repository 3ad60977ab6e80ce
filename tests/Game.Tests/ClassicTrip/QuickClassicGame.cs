using Corvanta.ProgressionSystem.Impl;
using Corvanta.Zadarid;
using Classic = Corvanta.OriginDataSystem.DataSystem;

namespace Corvanta.Game.Tests;

/// <summary>Won as soon as it opens. It is kept, and leads back to its world, as a real game does.</summary>
sealed class QuickClassicGame(string name) : Component
{
    const int Questions = 6;

    // Those of the worlds that are open after two bits of the key.
    static readonly string[] games =
    [
        "GameTurtleSwim",
        "GameDamBeavers",
        "GameFroggie",
        "GameDaderIravi",
        "GameDuzOzo",
        "GameBarrio",
    ];

    /// <summary>In the place of each game that a beginner may meet.</summary>
    public static void PutOn(Rehearsal show)
    {
        foreach (var name in games)
            show.Write(name, () => new StageObject("Game").Add(new QuickClassicGame(name)));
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
}
