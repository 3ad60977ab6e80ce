using Corvanta.MapRoom;
using Corvanta.Origins.Tests.Children;
using Zadarid.GameData.WorldData;

namespace Corvanta.Origins.Tests.MapRoom;

public sealed class MapRoomTests : ClassicTest
{
    readonly Finger finger;

    public MapRoomTests() => finger = new(Game.Show);

    static WorldData World => ModuleRegistry.Instance.GetModule<IGameDataService>().GetGameData<WorldData>();

    static GlobeRotationHandler Globe => Find.First<GlobeRotationHandler>()!;

    [Fact]
    public void A_flung_globe_spins_on_until_a_finger_stops_it()
    {
        Enter(level: 7);
        var sea = Screen.Size / 2 - new Vector2(0, 260);

        finger.Press(sea + new Vector2(200, 0));
        finger.MoveTo(sea - new Vector2(200, 0), frames: 10);
        Game.Show.Step(3);
        finger.Release();
        Assert.True(Globe.Speed > 100);
        Game.Show.Play(0.5f);
        Assert.True(Globe.Speed > 50);

        finger.Press(sea);
        finger.Release();
        Assert.Equal(0, Globe.Speed);
        Game.Show.Play(6);
        Assert.InRange(Globe.Speed, 1, 10);
    }

    [Fact]
    public void A_tapped_world_is_where_the_child_goes_and_the_journey_is_kept()
    {
        Enter(level: 7);
        var grade = Child.level;
        Globe.Show(GlobeLocationData.GetGlobeLocation("Brazil")!.Place, 0.1f);
        Game.Show.Play(0.6f);

        finger.Tap(Find.Named("Location_Brazil")!);
        Game.Show.PlayUntil(() => Find.First<MaskController>()!.HasSettled);
        finger.Tap(Find.Named("BrazilAmazon")!);
        Game.Show.PlayUntil(() => Scenes.Active.Name != "MapRoom");

        Assert.Contains(Scenes.Active.Name, (string[])["JuiceMaker", "AvoidClouds"]);
        Assert.Equal(("BrazilAmazon", "Brazil"), (World.Location, World.CurrentWorld));
        Assert.True(OriginDataSystem.DataSystem.Travels is [{ from: "Australia", to: "Brazil" }]);
        // Who comes here at the first grade has risen to the second.
        Assert.Equal(2, grade);

        // Back again, the country lies open by itself.
        Game.Show.Open("MapRoom");
        Game.Show.PlayUntil(() => Find.First<MaskController>()!.HasSettled);
        finger.Tap(Find.Named("Sea")!);
        Game.Show.PlayUntil(() => !MaskController.IsZoomedIn);
        Assert.True(Find.First<MapRoomHandler>()!.IsOpenToTaps);
    }

    [Fact]
    public void Whoever_turns_away_and_comes_back_finds_the_room_as_before()
    {
        Enter(level: 7);
        var room = Find.First<MapRoomHandler>()!;
        finger.Tap(Find.Named("Location_Australia")!);
        Game.Show.Play(1);

        room.OnTransitionAway();
        Game.Show.Play(1);
        room.OnTransitionedTo(HQ.HQRotationController.Scene.KeyHanger);
        Game.Show.PlayUntil(() => room.IsOpenToTaps);
        Game.Show.Play(2);

        Assert.Single(Find.Objects(includeInactive: true), each => each.Name == "Location_Australia");
        Assert.False(MaskController.IsZoomedIn);
    }

    [Theory]
    [InlineData("India", "IndiaKerala", "asleep")]
    [InlineData("Egypt", null, "asleep")]
    public void A_closed_place_says_when_it_opens(string country, string? world, string words)
    {
        Enter(level: 3);
        Globe.Show(GlobeLocationData.GetGlobeLocation(country)!.Place, 0.1f);
        Game.Show.Play(0.6f);

        finger.Tap(world == null ? Find.First<LockedClouds>()! : Find.Named($"Location_{country}")!);
        if (world != null)
        {
            Game.Show.PlayUntil(() => Find.First<MaskController>()!.HasSettled);
            finger.Tap(Find.Named(world)!);
        }
        Game.Show.Play(2);

        Assert.Contains(Game.Show.Lines, line => line.Text.Contains("Pellix:") && line.Text.Contains(words));
        Assert.False(Find.First<MapRoomHandler>()!.IsLeaving);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(6)]
    public void A_new_place_is_shown_once(int level)
    {
        Open(new(level, ShowNewLocationEvent: true, ShowRevoVer: false));

        Assert.True(World.IsNewLocationUnlocked);
        Game.Show.PlayUntil(() => !World.IsNewLocationUnlocked);
    }

    void Open(MapRoomData data)
    {
        Game.Show.Finish(Scenes.Prepare("MapRoom"));
        data.Apply();
        Game.Show.Open("MapRoom");
    }

    void Enter(int level)
    {
        Open(new(level, ShowNewLocationEvent: false, ShowRevoVer: false));
        Game.Show.PlayUntil(() => Find.First<MapRoomHandler>()!.IsOpenToTaps);
        Game.Show.Play(2);
    }
}
