using Corvanta.Look.Worlds.Travel;
using Corvanta.MapRoom;
using static Corvanta.MapRoom.Math3DUtility;

namespace Corvanta.Origins.Tests.MapRoom;

public sealed class GlobeArcTests
{
    public static TheoryData<string, string> Journeys()
    {
        var names = GlobeLocationData.GlobeLocations.Select(location => location.LocationName).ToList();
        return [.. from start in names from end in names where start != end select (start, end)];
    }

    [Theory]
    [MemberData(nameof(Journeys))]
    public void Every_journey_leads_over_the_globe_and_stays_in_sight(string from, string to)
    {
        var (start, end) = (GlobeLocationData.GetGlobeLocation(from)!, GlobeLocationData.GetGlobeLocation(to)!);
        var way = SpherePathRenderer.Way(start, end);
        var views = Views.Of(way);

        Assert.True(Angle(way[0], start.Place.Direction) < 1 && Angle(way[^1], end.Place.Direction) < 1);
        foreach (var (index, point) in way.Index())
        {
            Assert.True(point.Length() > MapRoomScenery.GlobeRadius);
            Assert.InRange(GlobePlace.Of(point).Latitude, -62, 72);
            Assert.True(index == 0 || Angle(way[index - 1], point) < 8, $"It jumps at {index}.");
            var view = views.At((float)index / (way.Length - 1));
            Assert.True(Angle(view.Direction, point) < 60, $"It is out of sight at {index}.");
        }
    }

    [Fact]
    public void Every_country_lies_on_its_own_land_or_just_off_its_coast()
    {
        // In degrees.
        float[] around = [-5, -2.5f, 0, 2.5f, 5];
        var countries = WorldLocationsDB.WorldLocations.Select(country => country.worldName);
        Assert.All(
            countries.Except([GlobeLocationData.Underground]),
            country =>
            {
                var (east, north) = PlaceOf(country);
                using var land = Globe.Shape($"c:{country}", (longitude, latitude) => new(longitude, latitude));
                Assert.True(
                    around.Any(x => around.Any(y => land.Contains(east + x, north + y))),
                    $"{country} does not lie at {east}, {north}."
                );
            }
        );

        static (float East, float North) PlaceOf(string country)
        {
            var place = GlobeLocationData.GetGlobeLocation(country)!.Place;
            return (place.Longitude, place.Latitude);
        }
    }

    [Fact]
    public void A_way_has_dots_for_its_length_and_bends_as_it_is_told()
    {
        // Eight units from each other.
        var (start, end) = (new Vector3(-4.002f, 0, -3.773f), new Vector3(4.002f, 0, -3.773f));
        var straight = GlobeArc.Between(start, end, new());
        var bent = GlobeArc.Between(start, end, new() { skewType = SKEWTYPES.SINE_WAVE, skewAmplitude = 20 });

        Assert.Equal(90, straight.Length);
        Assert.All(straight, point => Assert.Equal(0, point.Y, 3));
        Assert.True(bent[22].Y * bent[67].Y < 0);
        Assert.Equal(0, bent[^1].Y, 3);
    }

    [Fact]
    public void The_circle_through_three_points_is_as_far_from_each()
    {
        var corner = CircleCenterFrom3Points(Vector3.Zero, new(2, 0, 0), new(0, 2, 0));
        var half = CircleCenterFrom3Points(new(1, 0, 0), new(0, 1, 0), new(-1, 0, 0));

        Assert.True(Vector3.Distance(corner, new(1, 1, 0)) < 0.001f);
        Assert.True(half.Length() < 0.001f);
    }
}
