/*
 * Checks the geometry of strokes: where dots fall, where a hand is at a fraction of the way, and
 * how evenly it moves. Paths are written in thousandths, so 310 in a path is .31 in a result.
 */
using System.Numerics;
using Corvanta.Look.Strokes;

namespace Corvanta.Content.Tests.Strokes;

public sealed class StrokeTests
{
    readonly Stroke corner = new("M0 310 V0 H190");

    /// <summary>
    /// The leg of .31 takes three gaps of .1033 and the leg of .19 two of .095, the whole numbers
    /// nearest to a spacing of .1.
    /// </summary>
    [Fact]
    public void Dots_share_each_leg_evenly_and_one_sits_on_the_corner() =>
        AssertNear(
            [new(0, .31f), new(0, .2067f), new(0, .1033f), new(0, 0), new(.095f, 0), new(.19f, 0)],
            corner.Dots(.1f)
        );

    [Fact]
    public void The_dot_of_an_i_is_one_dot() => Assert.Single(Letter.All['i'].Strokes[1].Dots(.09f));

    [Fact]
    public void A_hand_turns_the_corner_and_stops_at_the_ends()
    {
        // Fractions count along the whole length of .5: .9 is .45 along, .14 past the corner.
        // Those outside 0 to 1 stop at an end.
        AssertNear(
            [new(0, .31f), new(0, .06f), new(.14f, 0), new(.19f, 0)],
            [.. new[] { -1, .5f, .9f, 2 }.Select(corner.PointAt)]
        );
        AssertNear([new(0, -1), new(1, 0)], [corner.DirectionAt(0), corner.DirectionAt(1)]);
    }

    [Fact]
    public void A_hand_keeps_its_pace_however_the_handles_of_a_curve_lie()
    {
        var curve = new Stroke("M0 0 C10 0 500 100 500 900");
        var points = curve.Points(11);

        Assert.All(points.Zip(points[1..], Vector2.Distance), step => Assert.Equal(curve.Length / 10, step, .001f));
    }

    internal static void AssertNear(Vector2[] expected, Vector2[] actual) =>
        Assert.Equal(expected, actual, (one, other) => Vector2.Distance(one, other) < .001f);
}
