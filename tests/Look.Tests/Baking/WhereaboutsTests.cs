/*
 * Checks that a point on the screen leads back to the drawing seen there and to the line that
 * added it. WayTo turns a world point into a screen point, lets Capture find the sprite and asks
 * the bakery for its origin.
 */
using System.Runtime.CompilerServices;

namespace Corvanta.Look.Tests;

public sealed class WhereaboutsTests : Kitchen
{
    [Fact]
    public void The_foremost_drawing_at_a_point_is_named_with_its_file_and_line()
    {
        var sheet = new Sheet("yard", Bakery);
        // Line() has to share this line with the wall's Add, and the puppet's part must follow
        // directly, since the checks expect line and line + 1.
        var (wall, line) = (sheet.Add("wall", c => c.Clear(SKColors.Tan), area: new(-300, -300, 300, 300)), Line());
        new Puppet("Frog", sheet).Part("body", draw: (c, _) => Post(c), looks: "plain");
        var here = $"tests/Look.Tests/Baking/{nameof(WhereaboutsTests)}.cs";
        Camera.Main.Object.Hold(sheet);
        new StageObject("Wall").Add(new SpriteRenderer(wall));
        new StageObject("Frog").Add(new SpriteRenderer(sheet["Frog.body.plain"]) { Order = 1 });

        Assert.Equal($"\"Frog.body.plain\" of \"yard\": {here}:{line + 1}", WayTo(new Vector2(.5f, 1)));
        Assert.Equal($"\"wall\" of \"yard\": {here}:{line}", WayTo(new Vector2(-.5f, 1)));
        Assert.Null(Capture.SpriteAt(Camera.Main.ToScreen(new Vector2(5, 1))));
    }

    string? WayTo(Vector2 world) => Bakery.WayTo(Capture.SpriteAt(Camera.Main.ToScreen(world))!);

    static int Line([CallerLineNumber] int line = 0) => line;
}
