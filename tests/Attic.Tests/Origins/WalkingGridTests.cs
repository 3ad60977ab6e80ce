using Corvanta.Zadarid;

namespace Corvanta.Attic.Tests;

public sealed class WalkingGridTests
{
    const int Walls = 5;
    const int Beds = 6;

    [Fact]
    public void A_way_leads_around_a_wall_and_through_the_garden()
    {
        using var show = new Rehearsal();
        Put(new BoxCollider(1, 3), new(0, -1), Walls);
        Put(new BoxCollider(1, 1), new(2, 2), Beds);
        var grid = new StageObject("Floor").Add(new WalkingGrid(new(5, 5), nodeRadius: 0.5f, Walls, Beds));

        var way = grid.FindPath(new(-1, -2), new(1, -2));

        Assert.Equal(new Vector2(1, -2), way[^1]);
        Assert.Contains(way, place => place == new Vector2(0, 1));
        Assert.Equal(new Vector2(2, 2), grid.GetRandomGardenPosition(isGarden: true));
        Assert.Empty(grid.FindPath(new(-1, -2), new(0, -1)));
    }

    static void Put(Collider thing, Vector2 place, int layer)
    {
        var holder = new StageObject("Thing") { Layer = layer, Position = new Vector3(place, 0) };
        holder.Add(thing);
    }
}
