namespace Corvanta.Vadavizezas.Tests;

public sealed class UtilityTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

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
        Assert.Equal("<color=#FF0006>A</color>ny", VadavizezaUtilities.CheckVowel("Any"));
        Assert.Equal((true, false), (VadavizezaUtilities.IsVowel("E"), VadavizezaUtilities.IsVowel("ea")));
    }

    [Fact]
    public void The_content_check_names_what_cannot_be_loaded_until_it_is_cancelled()
    {
        List<bool> results = [];
        Task<ContentCheckerDataContainer> Check() =>
            ContentCheckerUtils.LoadAndCheckContentData(() => results.Count == 2, (_, isSound) => results.Add(isSound));
        Assert.ThrowsAny<IOException>(() => show.Finish(Check()));
        var list = """{"Data":[{"Address":"Effects/tap.ogg"},{"Address":"Effects/none.ogg"},{"Address":"later"}]}""";
        show.Finish(Files.Save(Path.Combine(Folders.Data, ContentCheckerUtils.ContentCheckerFilename), list));

        var failed = show.Finish(Check());

        Assert.Equal([true, false], results);
        Assert.Equal("Effects/none.ogg", Assert.Single(failed.Data).Address);
    }
}
