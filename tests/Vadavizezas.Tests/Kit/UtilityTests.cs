/*
 * Checks how colours are read from and written as hex digits, and how a word's vowels are marked.
 */
namespace Corvanta.Vadavizezas.Tests;

public sealed class UtilityTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    /// <summary>
    /// "#" and "0x" are optional. Alpha is read only from a full eighth digit, so the seventh in
    /// "ff80001" is ignored. Fewer than six digits or a wrong one throws.
    /// </summary>
    [Theory]
    [InlineData("#ff8000", "#FF8000FF")]
    [InlineData("0xff800080", "#FF800080")]
    [InlineData("ff80001", "#FF8000FF")]
    [InlineData("#ff80", null)]
    [InlineData("ff80zz", null)]
    public void Colours_are_read_from_their_digits(string hex, string? colour)
    {
        if (colour == null)
            Assert.Throws<ArgumentException>(() => VadavizezaUtilities.HexToColor(hex));
        else
            Assert.Equal(colour, VadavizezaUtilities.HexToColor(hex).ToHtml());
    }

    [Fact]
    public void Colours_are_written_clamped_and_without_alpha() =>
        Assert.Equal("#FF8000", VadavizezaUtilities.ColorToHex(new Rgba(2, 0.5f, -1, 0.3f)));

    [Fact]
    public void Vowels_are_coloured_and_y_is_none()
    {
        // The letter keeps its case inside the tag.
        Assert.Equal("<color=#FF0006>A</color>ny", VadavizezaUtilities.CheckVowel("Any"));
        // Two vowels together are not a vowel.
        Assert.Equal((true, false), (VadavizezaUtilities.IsVowel("E"), VadavizezaUtilities.IsVowel("ea")));
    }
}
