using Corvanta.Dovodizudud.OpeningExperience;

namespace Corvanta.Game.Tests;

/// <summary>Over as soon as it opens. It tells of its end as often as a real game does.</summary>
sealed class QuickGame(bool isWon) : Component
{
    /// <summary>In the place of each game that the child may meet.</summary>
    public static void PutOn(Rehearsal show, Func<bool> isWon)
    {
        foreach (var row in OEGameDataController.GameData)
            show.Write(row.Game, () => new StageObject("Game").Add(new QuickGame(isWon())));
    }

    protected override void OnFirstFrame()
    {
        if (isWon)
            DataHandler.Instance.GetAnalyticsData().SetGameCompletion(true);
        else
            BackButton.PreloadNextSceneForSkippedGame();
        BackButton.PreloadNextScene();
        BackButton.LoadOEMissionArea();
    }
}
