using Corvanta.Stage;

namespace Corvanta.Content.Tests.Sound;

/// <summary>The samples are half a second of 997 Hz, each wrong in the way that its name says.</summary>
public sealed class AimTests
{
    [Theory]
    [InlineData("good", null)]
    [InlineData("silent", "is silent")]
    [InlineData("clipped", "clips")]
    [InlineData("loud", "is too loud")]
    [InlineData("soft", "is too soft")]
    public void A_faulty_word_is_found_out(string sample, string? fault)
    {
        var found = Aim.Word.Fault(Reading.Of(Sample(sample)));

        if (fault == null)
            Assert.Null(found);
        else
            Assert.StartsWith(fault, found);
    }

    [Fact]
    public void A_file_that_is_empty_foreign_cut_short_or_spoilt_cannot_be_decoded()
    {
        var good = Sample("good");
        var spoilt = Sample("good");
        spoilt[^20] ^= 1;

        Assert.All(
            [
                [],
                [.. "RIFF and so on"u8],
                good[..40],
                good[..^20],
                spoilt,
            ],
            (byte[] file) => Assert.Equal("cannot be decoded", Aim.Word.Fault(Reading.Of(file)))
        );
    }

    [Theory]
    [InlineData(-32, -20, null)]
    [InlineData(-29, -20, "is too loud")] // one channel is played on both sides
    [InlineData(-40, -20, "is too soft")]
    [InlineData(-40, -9, null)] // a click, as loud as its peak lets it be
    public void An_effect_is_held_to_its_kind(double loudest, double peak, string? fault)
    {
        var found = Aim.Effect("tap", loudness: -29, peak: -9).Fault(new(1, .3, loudest, loudest, peak));

        Assert.Equal(fault, found?.Split(" for ")[0]);
    }

    static byte[] Sample(string name) =>
        File.ReadAllBytes(Checkout.PathOf($"tests/Content.Tests/Sound/Samples/{name}.ogg"));
}
