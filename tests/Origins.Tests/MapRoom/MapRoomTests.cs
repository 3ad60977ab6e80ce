using Corvanta.MapRoom;
using Corvanta.Origins.Tests.Children;
using Zadarid.GameData.WorldData;

namespace Corvanta.Origins.Tests.MapRoom;

public sealed class MapRoomTests : ClassicTest
{
    readonly Finger finger;

    public MapRoomTests() => finger = new(Game.Show);

    static GlobeRotationHandler Globe => Find.First<GlobeRotationHandler>()!;

    [Fact]
    public void A_flung_globe_spins_on_until_a_finger_stops_it()
    {
        Enter("MapRoomAllOpen");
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

    void Enter(string scene)
    {
        Game.Open(scene);
        Game.Show.PlayUntil(() => Find.First<MapRoomHandler>()!.IsOpenToTaps);
        Game.Show.Play(2);
    }
}
