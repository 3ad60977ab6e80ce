using Corvanta.OriginDataSystem;
using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>Opens a classic game for a child who has been there before.</summary>
static class ClassicGames
{
    /// <param name="answered">So many of its questions were answered at the last visit.</param>
    /// <param name="saved">Its file, if the child has seen how it is played.</param>
    public static void OpenAgain(
        this GameRehearsal game,
        string scene,
        int answered = 0,
        string? saved = null,
        int grade = 1
    )
    {
        game.Show.Finish(Scenes.Prepare(scene));
        if (grade > 1)
        {
            ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild!.level = grade;
            game.Show.Finish(Scenes.Prepare(scene));
        }
        OriginDataSystem.DataSystem.SetCurrentGameData(scene);
        OriginDataSystem.DataSystem.AddQuestionInQuestionListForCurrentGradeInGameData(6);
        OriginDataSystem.DataSystem.GetCurrentGameData()!.GetGradeDataForCurrentGradeIndex().CurrentQuestion = answered;
        OriginDataSystem.DataSystem.SaveCurrentGameData();
        if (saved != null)
            new GetSavedXmlData(saved).SetString("1", GetSavedXmlData.FUE_STATUS);
        game.Show.Open(scene);
    }
}
