namespace Corvanta.Stage.Tests;

public sealed class EaseTests
{
    [Theory]
    [InlineData("Linear", 0.25, 0.75)]
    [InlineData("InSine", 0.0761, 0.6173)]
    [InlineData("OutSine", 0.3827, 0.9239)]
    [InlineData("InOutSine", 0.1464, 0.8536)]
    [InlineData("InQuad", 0.0625, 0.5625)]
    [InlineData("Default", 0.4375, 0.9375)]
    [InlineData("InOutQuad", 0.125, 0.875)]
    [InlineData("InCubic", 0.0156, 0.4219)]
    [InlineData("OutCubic", 0.5781, 0.9844)]
    [InlineData("InOutCubic", 0.0625, 0.9375)]
    [InlineData("InBack", -0.0641, 0.1826)]
    [InlineData("OutBack", 0.8174, 1.0641)]
    [InlineData("InOutBack", -0.0997, 1.0997)]
    public void An_ease_has_its_shape_and_exact_ends(string name, double atAQuarter, double atThreeQuarters)
    {
        var ease = (Ease)typeof(Ease).GetProperty(name)!.GetValue(null)!;

        Assert.Equal((0, 0, 1, 1), (ease.At(-1), ease.At(0), ease.At(1), ease.At(2)));
        Assert.Equal(atAQuarter, ease.At(0.25f), 0.0001);
        Assert.Equal(atThreeQuarters, ease.At(0.75f), 0.0001);
    }

    [Fact]
    public void A_curve_meets_its_keys_never_swings_past_them_and_is_level_outside()
    {
        var curve = new Curve((1, 2), (1.1f, 9), (3, 10), (4, 5));

        Assert.Equal((2, 9, 10, 5), (curve.At(-7), curve.At(1.1f), curve.At(3), curve.At(70)));
        var rising = Enumerable.Range(0, 201).Select(step => curve.At(1 + step / 100f)).ToList();
        Assert.Equal(rising.Order(), rising);
        Assert.Equal(3, Curve.Straight((0, 2), (1, 6)).At(0.25f));
    }

    [Fact]
    public void Smoothing_arrives_without_swinging_however_the_time_is_cut()
    {
        var (fine, fineVelocity, coarseVelocity) = (0f, 0f, 0f);
        for (var frame = 0; frame < 60; frame++)
            fine = Smoothing.Step(fine, 10, ref fineVelocity, lag: 1, Clock.UnscaledDelta);

        Assert.Equal(10 - 30 * Math.Exp(-2), fine, 0.001);
        Assert.Equal(fine, Smoothing.Step(0, 10, ref coarseVelocity, lag: 1, delta: 1), 0.001);

        var flung = 500f;
        Assert.Equal((10, 0), (Smoothing.Step(9, 10, ref flung, lag: 1, delta: 0.1f), flung));
    }
}
