using Corvanta.OriginDataSystem;
using Corvanta.Zadarid;
using Curriculum = Corvanta.Vadavizeza.Curriculum.DataSystem;

namespace Corvanta.Game.Tests;

/// <summary>Short ways into the classic half and its games.</summary>
static class ClassicGames
{
    /// <summary>The child stands in Robin's room, and nothing is left to be learned there.</summary>
    public static void FinishNewerHalf(this GameRehearsal game)
    {
        game.Show.Finish(Scenes.Prepare("HomeRoom"));
        Curriculum.SetCurriculumIndex(Curriculum.Flow.Count - 1);
        Curriculum.GetNextCompetencyInFlow();
        Assert.True(Curriculum.CheckForGraduation());
        game.Show.Open("HomeRoom");
    }

    /// <summary>The child has come so far, whether the game counts its own levels or goes by the child's.</summary>
    public static void Reach(this GameRehearsal game, string scene, int level)
    {
        ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild!.level = level;
        game.Show.Finish(Scenes.Prepare(scene));
        var record = DataSystemUtility.LoadGameData(scene);
        while (record.GradeList.Count < level)
            record.GradeList.Add(new());
        record.CurrentGrade = level;
        DataSystemUtility.SaveGameData(scene, record);
    }

    /// <summary>For a child who has been there before.</summary>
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
            game.Reach(scene, grade);
        OriginDataSystem.DataSystem.SetCurrentGameData(scene);
        OriginDataSystem.DataSystem.AddQuestionInQuestionListForCurrentGradeInGameData(6);
        OriginDataSystem.DataSystem.GetCurrentGameData()!.GetGradeDataForCurrentGradeIndex().CurrentQuestion = answered;
        OriginDataSystem.DataSystem.SaveCurrentGameData();
        if (saved != null)
            new GetSavedXmlData(saved).SetString("1", GetSavedXmlData.FUE_STATUS);
        game.Show.Open(scene);
    }
}
