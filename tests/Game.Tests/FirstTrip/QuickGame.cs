using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.MissionArea;

namespace Corvanta.Game.Tests;

/// <summary>Over as soon as it opens. It tells of its end as often as a real game does.</summary>
/// <param name="leave">The way back.</param>
sealed class QuickGame(bool isWon, Action leave) : Component
{
    /// <summary>In the place of each game that the child may meet.</summary>
    public static void PutOn(Rehearsal show, Func<bool> isWon)
    {
        foreach (var row in OEGameDataController.GameData)
            show.Write(
                row.Game,
                () => new StageObject("Game").Add(new QuickGame(isWon(), BackButton.LoadOEMissionArea))
            );
    }

    /// <summary>In the place of each game of the curriculum, and as long as one by the clock.</summary>
    public static void PutInLessons(Rehearsal show, TimeSpan length)
    {
        foreach (var name in DataSystem.AllGames.GameData.Select(row => row.Game).Distinct())
            show.Write(name, () => new StageObject("Game").Add(new QuickGame(isWon: true, Leave)));

        void Leave()
        {
            Clock.Skip(length);
            MissionAreaLoader.Events.Raise(nameof(MissionAreaLoader.LoadMissionArea));
        }
    }

    protected override void OnFirstFrame()
    {
        if (isWon)
            DataHandler.Instance.GetAnalyticsData().SetGameCompletion(true);
        else
            BackButton.PreloadNextSceneForSkippedGame();
        BackButton.PreloadNextScene();
        leave();
    }
}
