/*
 * Checks how drawn lines and trails look and measure, mostly by photographing the stage and
 * comparing colours at chosen world positions. Each test puts one component on the stage of a
 * fresh Rehearsal and feeds it points, touches or time. Input and tweens take effect as the show
 * is stepped or played, so the picture is taken after that.
 */
namespace Corvanta.Stage.Tests;

public sealed class PaperLineTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void It_follows_a_finger_in_the_same_frame_through_every_sample()
    {
        var line = Studio.Put(
            new PaperLine(1)
            {
                Colour = Studio.Red,
                IsLit = false,
                Lift = 0,
            },
            1,
            1
        );
        Input.Feed(new PointerDown(Aim.World(-4, -2).Pixels));
        show.Step();
        var drawn = line.Follow(Input.Touches[0]);
        // Both moves arrive before one step. If just the last were used, the line would run
        // straight from (-4, -2) to (4, 3) and cover (0, 0), which must stay bare.
        Input.Feed(new PointerMove(Aim.World(-4, 3).Pixels));
        Input.Feed(new PointerMove(Aim.World(4, 3).Pixels));
        show.Step();

        Assert.False(drawn.IsOver);
        Sees((-4, -2.3f, Studio.Red), (-4, 1, Studio.Red), (2, 3, Studio.Red), (4.2f, 3, Studio.Red));
        // The last spot lies 0.64 from the corner point at (-4, 3), beyond the half width of 0.5,
        // so the corner must be round; a square one would cover it.
        Sees((-4, -3, Studio.Bare), (0, 0, Studio.Bare), (4.8f, 3, Studio.Bare), (-4.45f, 3.45f, Studio.Bare));

        Input.Feed(new PointerUp(Aim.World(4, 0).Pixels));
        show.Step();
        Sees((4, 0, Studio.Red));
        Assert.True(drawn.IsOver);
    }

    [Fact]
    public void Moved_and_faded_it_is_as_strong_where_it_crosses_itself()
    {
        var line = Studio.Put(
            new PaperLine(1)
            {
                Colour = Studio.Red with { A = 0.5f },
                IsLit = false,
                Lift = 0,
            }
        );
        foreach (var (x, y) in ((float, float)[])[(-3, 0), (3, 0), (3, 3), (0, 3), (0, -3)])
            line.Add(new Vector2(x, y));
        line.Object.Position = new Vector3(2, 1, 0);
        var half = Rgba.Lerp(Studio.Bare, Studio.Red, 0.5f);

        // The line crosses itself at (2, 1) once moved. Painted twice there, it would be three
        // quarters red instead of half. The old start (-3, 0) is bare because the points move with
        // their object.
        Sees((0, 1, half), (2, 1, half), (2, -1, half), (5, 2.5f, half), (-3, 0, Studio.Bare));
    }

    [Fact]
    public void However_long_it_grows_only_its_way_is_drawn_and_its_start_stays_round()
    {
        var line = Studio.Put(
            new PaperLine(1)
            {
                Colour = Studio.Red,
                IsLit = false,
                Lift = 0,
            }
        );
        var way = Route.Straight(new(-3, 3, 0), new(-3, -3, 0), new(3, -3, 0), new(3, 3, 0));
        for (var i = 0; i <= 80; i++)
            line.Add(way.At(i / 80f).AsVector2());

        Assert.InRange(line.Points.Count, 65, 81);
        Sees((-3, 3.2f, Studio.Red), (0, -3, Studio.Red), (3, 3, Studio.Red));
        // These spots climb the open middle between the two upright legs, where a stray stroke
        // from one leg to the other would show.
        Sees([.. Enumerable.Range(0, 24).Select(i => (0f, 0.1f * i, Studio.Bare))]);
    }

    [Theory]
    [InlineData(3, 7)]
    [InlineData(100, 0)]
    public void Its_end_can_be_taken_back_by_length(float length, float left)
    {
        var line = Studio.Put(
            new PaperLine(0.1f)
            {
                Colour = Studio.Red,
                IsLit = false,
                Lift = 0,
            },
            -5
        );
        for (var x = 0; x <= 200; x++)
            line.Add(new Vector2(x / 20f, 0));
        Assert.Equal(10.1f, line.LocalBounds.Width, 2);

        line.TakeBack(length);
        // The ends add half the width each, so 10 units of points measure 10.1. Taking back 3
        // leaves 7.1, while taking back more than there is leaves a width of 0, without the ends.
        Assert.Equal(left > 0 ? left + 0.1f : 0, line.LocalBounds.Width, 2);
    }

    [Fact]
    public void A_trail_is_drawn_behind_what_moves_and_runs_out()
    {
        var kite = Studio
            .Put(
                new Trail(1, seconds: 0.5f)
                {
                    Colour = Studio.Blue,
                    IsLit = false,
                    Lift = 0,
                },
                -4
            )
            .Object;
        show.Step();
        kite.MoveTo(new Vector2(4, 0), 0.4f).Eased(Ease.Linear);
        show.Play(0.4f);
        // The whole way took 0.4 seconds, so nothing has outlived its 0.5 yet. The last spot would
        // be blue if the trail were still one unit wide near its old end, so it must be narrower
        // there.
        Sees((3.5f, 0, Studio.Blue), (-2, 0, Studio.Blue), (-3.5f, 0.4f, Studio.Bare));

        show.Play(0.6f);
        Sees((3.5f, 0, Studio.Bare), (-2, 0, Studio.Bare));
    }

    // Paper has a grain.
    static void Sees(params (float X, float Y, Rgba Colour)[] spots)
    {
        // One photograph serves all the spots. The tolerance is four times the usual 0.025, to let
        // the grain pass.
        using var photograph = Studio.Photograph();
        foreach (var (x, y, colour) in spots)
            Studio.Near(colour, photograph.At(x, y), $"at {x}, {y}", within: 0.1f);
    }
}
