/*
 * Checks how the handles of a Spline depend on each other and how a target travels along it. The
 * constructor opens a scene and creates the thing, which carries the spline in one test and is the
 * traveller in the other.
 */
using static Corvanta.Spline;

namespace Corvanta.Attic.Tests;

public sealed class SplineTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly StageObject thing;

    public SplineTests()
    {
        show.Write("Game", () => { });
        show.Open("Game");
        thing = new StageObject("Thing");
    }

    public void Dispose() => show.Dispose();

    [Theory]
    [InlineData(ControlPointMode.Free, 5, 0)]
    [InlineData(ControlPointMode.Aligned, 4, -1)]
    [InlineData(ControlPointMode.Mirrored, 4, -3)]
    public void A_handle_moves_its_twin_as_their_joint_says(ControlPointMode mode, float x, float y)
    {
        var spline = thing.Add(new Spline());
        spline.AddCurve();
        spline.SetControlPointMode(3, mode);
        spline.SetControlPoint(2, new Vector3(4, 3, 0));
        // The joint lies at (4, 0), and handle 2 is now 3 above it. Free leaves handle 4 at (5,
        // 0), Aligned turns it to the opposite side at its own distance of 1, and Mirrored takes
        // over the distance of 3.
        Assert.Equal(new Vector3(x, y, 0), spline.GetControlPoint(4));
        // Two curves share the range from 0 to 1, so 0.5 is their joint.
        Assert.Equal(spline.GetControlPoint(3), spline.GetPoint(0.5f));
    }

    [Theory]
    [InlineData(TravelModes.Once, 4)]
    [InlineData(TravelModes.Loop, 1.75f)]
    [InlineData(TravelModes.PingPong, 3.25f)]
    public void A_target_travels_a_spline_and_faces_its_way_wherever_that_stands(TravelModes mode, float x)
    {
        var spline = new StageObject("Way") { Position = new(0, 7, 0) }.Add(
            new Spline
            {
                Target = thing,
                TravelTime = 2,
                TravelMode = mode,
                FaceSplineDirection = true,
            }
        );
        spline.StartTravelling();
        // 2.5 seconds are 1.25 trips from x 1 to 4. Once stays at 4, Loop is a quarter along at
        // 1.75, and PingPong is a quarter back at 3.25.
        show.Play(2.5f);
        Assert.Equal(x, thing.Position.X, 0.01f);
        Assert.Equal((7, 0), (thing.Position.Y, thing.Angle));
    }
}
