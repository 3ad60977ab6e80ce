using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Game.Tests;

/// <summary>A new child's first trip, from the first look at the hills to the way home.</summary>
public sealed class FirstTripTests
{
    const int LongestTrip = 20 * 60 * 60;

    static OpeningExperienceSaveData Progress => OpeningExperienceSaveData.GetInstance();

    [Fact]
    public void A_new_child_plays_six_games_and_takes_six_bots_home()
    {
        using var game = new GameRehearsal();
        game.Open(OEDataUtility.OE_MISSIONAREA_1);
        var child = PretendChild.Start(Temper.Clever, scene: null);
        var steps = new List<int> { Progress.checkPoint };
        game.Show.PlayUntil(
            () =>
            {
                if (steps[^1] != Progress.checkPoint)
                {
                    steps.Add(Progress.checkPoint);
                    Console.WriteLine(
                        $"{Clock.Time:0.0} {(OpeningExperienceEventType)Progress.checkPoint} {string.Join('+', Scenes.All)}"
                    );
                }
                return child.IsDestroyed || Scenes.IsLoaded(OEDataUtility.OE_HOMEROOMWRAPUP);
            },
            atMost: LongestTrip
        );
        Assert.True(child.Stuck == null, child.Stuck);
        Assert.Equal([0, 1, 2, 3, 4, 5], Progress.BotsCollected);
        Assert.Empty(game.Show.Take(Severity.Warning));
    }
}
