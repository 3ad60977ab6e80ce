using Corvanta.ArtApp;
using Corvanta.Look.Worlds.Travel;
using Corvanta.MapRoom;

namespace Corvanta.Origins.Tests.Worlds;

/// <summary>Many tables name countries. Whoever flies to one finds its pin, its name, its worlds and its art.</summary>
public sealed class CountryTests
{
    [Fact]
    public void A_country_has_its_own_worlds_emblem_and_name()
    {
        foreach (var (country, worlds) in WorldLocationsDB.WorldLocations)
        {
            var pin = GlobeLocationData.GetGlobeLocation(country)!;
            Assert.All(worlds, world => Assert.StartsWith(country, world));
            Assert.Contains(pin.Emblem, worlds);
            Assert.Equal(country, pin.Title.Replace(" ", ""));
            if (country != GlobeLocationData.Underground)
                Assert.All(worlds, world => Assert.Equal(country, WorldPlaces.Of(world).Country));
        }
    }

    [Fact]
    public void A_course_belongs_to_its_country_in_all_its_names() =>
        Assert.All(
            Course.All,
            course =>
            {
                var shortName = course.Name.Split('_')[0];
                Assert.StartsWith(course.Lines, shortName, StringComparison.OrdinalIgnoreCase);
                Assert.StartsWith($"{shortName}_", $"{course.Technique}", StringComparison.OrdinalIgnoreCase);
                Assert.True(
                    course.World.StartsWith(shortName, StringComparison.OrdinalIgnoreCase)
                        || string.Concat(course.World.Where(char.IsUpper)) == shortName,
                    $"{course}"
                );
            }
        );
}
