using Corvanta.Dovodizudud.FrontDoor;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.MissionArea;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Game.Tests;

/// <summary>Front door, song, room, a trip with real games, the room again, and out once more.</summary>
public sealed class RoundTripTests
{
    // A room waits for whoever touches something.
    public static IEnumerable<TheoryDataRow<Temper, string>> Days =>
        from temper in PretendPlay.FiveChildren.Except([Temper.Watching])
        from time in (string[])["07:59", "08:00", "18:00", "23:58"]
        select new TheoryDataRow<Temper, string>(temper, time);

    static bool IsOutdoors => Scenes.All is [{ Name: MissionAreaManager.SceneName }];

    [Fact]
    public void A_child_who_lacks_one_bot_finds_it_and_brings_all_five_home() =>
        GoRound(Temper.Clever, "23:58", headStart: 4);

    [Theory(Explicit = true)]
    [MemberData(nameof(Days))]
    public void Every_child_goes_out_and_comes_home_with_five_bots_at_any_hour(Temper temper, string time) =>
        GoRound(temper, time, headStart: 0);

    static void GoRound(Temper temper, string time, int headStart)
    {
        using var home = new AtHome($"2027-03-05T{time}");
        home.Game.Open(FrontDoorScene.SceneName);
        PlayUntil(() => IsOutdoors);
        for (var bot = 0; bot < headStart; bot++)
            PouchData.Rescue(ScatterbotType.Round);
        PlayUntil(() => Scenes.IsLoaded(HomeRoomScene.SceneName));
        var games = Store.Load<GamePlayedCountData>().GamesPlayed.Count;
        PlayUntil(() => AtHome.IsDoorThere);

        Assert.InRange(games, 1, PouchData.Capacity);
        Assert.Equal(PouchData.Capacity, Find.All<MACollectableBot>().Count);
        Assert.Equal(
            (0, PouchData.Capacity),
            (Store.Load<PouchData>().Count, Store.Load<CollectedScatterbotsData>().Count)
        );
        Assert.Equal([CommonScene.SceneName, HomeRoomScene.SceneName], Scenes.All.Select(scene => scene.Name).Order());
        Assert.Contains(home.Said, line => line.StartsWith("RobinHappy"));

        PlayUntil(() => IsOutdoors && InputController.InputAvailable);
        Assert.Empty(home.Show.Take(Severity.Warning));

        void PlayUntil(Func<bool> holds) => home.Show.LetPlay(temper, holds, atMost: 2 * 60 * 60);
    }
}
