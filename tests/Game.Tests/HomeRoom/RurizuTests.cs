using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.Homeroom.Rurizu;
using static Corvanta.Game.Tests.AtHome;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Game.Tests;

public sealed class RurizuTests : IDisposable
{
    readonly AtHome home = new();

    static RurizuEventHandler Search => Find.First<RurizuEventHandler>()!;

    public void Dispose() => home.Dispose();

    [Theory]
    [InlineData(RurizuEventType.HideUnderCarpet, "rug")]
    [InlineData(RurizuEventType.RunAround, "around")]
    [InlineData(RurizuEventType.SitOnWindowSill, "window")]
    [InlineData(RurizuEventType.HideBehindDesk, "table")]
    public void Robin_names_the_place_where_it_hides(RurizuEventType hiding, string place) =>
        Assert.Contains(
            place,
            SoundTable.Named("PellixRobinAudioDB")[$"{RurizuEvent.All[(int)hiding].RobinDialogue}"].Text
        );

    [Theory]
    [InlineData("", 0, false, false)]
    [InlineData("", 100, false, true)]
    [InlineData("20270305T08:00:00Z", 100, false, false)]
    [InlineData("20270305T08:00:00Z", 100, true, true)]
    [InlineData("20270205T08:00:00Z", 100, false, false)]
    [InlineData("20270304T23:59:59Z", 100, false, true)]
    [InlineData("the other day", 100, false, true)]
    public void It_hides_by_chance_and_not_twice_on_one_day_of_the_month(
        string last,
        int chance,
        bool mayAgain,
        bool hides
    )
    {
        Store.Save(new RurizuSaveData { LastRurizuEventTime = last });
        Tune(settings =>
            settings with
            {
                PercentChanceOfRurizuEvent = chance,
                AllowRurizuToAppearOnSameDay = mayAgain,
            }
        );

        home.Show.Open(HomeRoomScene.SceneName);

        Assert.Equal(hides, Search.ShouldShowRurizuEvent);
    }

    [Theory]
    [InlineData(RurizuEventType.HideUnderCarpet, true)]
    [InlineData(RurizuEventType.RunAround, true)]
    [InlineData(RurizuEventType.SitOnWindowSill, true)]
    [InlineData(RurizuEventType.HideBehindDesk, true)]
    [InlineData(RurizuEventType.RunAround, false)]
    public void It_is_found_or_comes_out_by_itself_and_the_visit_goes_on(RurizuEventType place, bool isFound)
    {
        Tune(settings => settings with { PercentChanceOfRurizuEvent = 100, ForceRurizuEvent = place });
        home.ComeIn();

        if (isFound)
            home.Tap(Find.First<RurizuInputHandler>()!);
        var seconds = home.Show.PlayUntil(() => !Search.IsRurizuEventRunning) / 60f;
        home.WaitForTheChildsTurn();
        home.BringTheDoor();

        Assert.Equal(isFound, seconds < Room.settings.RurizuTimeOut);
        Assert.Equal(!isFound, home.Said.Contains($"RobinRurizuEvent{(int)place + 1}"));
        Assert.Equal(Camera.UsualSize, Room.homeRoomCamera.Size);
        Assert.StartsWith("20270305T10:0", Store.Load<RurizuSaveData>().LastRurizuEventTime);
        Assert.True(IsDoorThere);
    }

    [Fact]
    public void Under_the_rug_it_is_found_also_beside_the_bump()
    {
        Tune(settings =>
            settings with
            {
                PercentChanceOfRurizuEvent = 100,
                ForceRurizuEvent = RurizuEventType.HideUnderCarpet,
            }
        );
        home.ComeIn();

        home.Tap(Room.Rug);

        home.Show.PlayUntil(() => !Search.IsRurizuEventRunning, atMost: Room.settings.RurizuTimeOut);
    }
}
