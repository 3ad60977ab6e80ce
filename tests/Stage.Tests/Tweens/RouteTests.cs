namespace Corvanta.Stage.Tests;

public sealed class RouteTests
{
    const float Bulge = 0.5523f;

    [Theory]
    [InlineData("corners", 7, 5, 1, 5 / 7f, 0, 1)]
    [InlineData("corners", 7, -3, 2, 0, 1, 0)]
    [InlineData("quarter circle", MathF.PI / 2, 0.9f, 0.9f, 0.5f, -0.7071f, 0.7071f)]
    [InlineData("a single place", 0, 5, 5, 0, 0, 0)]
    public void It_knows_its_length_its_direction_and_what_is_near(
        string way,
        float length,
        float x,
        float y,
        float nearest,
        float dx,
        float dy
    )
    {
        var route = way switch
        {
            "corners" => Route.Straight(Vector3.Zero, new(4, 0, 0), new(4, 3, 0)),
            "quarter circle" => Route.Bezier(Vector3.UnitX, new(1, Bulge, 0), new(Bulge, 1, 0), Vector3.UnitY),
            _ => Route.Through(Vector3.One),
        };

        var share = route.ShareNear(new Vector3(x, y, 0));

        Assert.Equal(length, route.Length, 0.001);
        Assert.Equal(nearest, share, 0.001);
        Assert.Equal(0, Vector3.Distance(new(dx, dy, 0), route.DirectionAt(share)), 0.001);
    }
}
