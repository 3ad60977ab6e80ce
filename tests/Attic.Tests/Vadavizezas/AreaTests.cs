using Corvanta.MissionArea;
using Corvanta.Vadavizezas.Tests;

namespace Corvanta.Attic.Tests;

public sealed class AreaTests
{
    [Fact]
    public void A_follower_in_tow_goes_one_way_only_until_a_swipe_frees_it()
    {
        using var outing = new Outing();
        var follower = new StageObject("Follower").Add(new SwipeControllerAlt { drunkbotDirection = 1 });
        outing.Pull(-360);
        outing.Finger.Release();
        Assert.Equal(0, follower.Object.Position.X);

        outing.Pull(360);
        Assert.Equal(3, follower.Object.Position.X, 0.01f);
        outing.Finger.Release();
        outing.Show.Play(1);
        Assert.True(follower is { drunkbotDirection: 0, Object.Position.X: > 3.1f });
    }

    [Fact]
    public void Every_area_has_hiding_places_and_open_spots_all_along_and_none_before_the_door()
    {
        foreach (var area in MATagFinder.PrepareAreas())
        {
            var pieces = area.MidgroundData.Where(each => each.Tagged).Select(each => each.Position.X).ToList();
            for (var screen = -5; screen <= 5; screen++)
            {
                Assert.True(pieces.Count(x => MathF.Abs(x - 16 * screen) < 8) >= 2, $"{area.Name}, pieces on {screen}");
                Assert.True(
                    screen == -5 || area.OpenSpots.Any(spot => MathF.Abs(spot.X - 16 * screen) < 8),
                    $"{area.Name}, spots on {screen}"
                );
            }
            Assert.DoesNotContain(pieces, x => MathF.Abs(x - AreaLoader.DoorX(11, 16)) < 2.2f);
        }
    }
}
