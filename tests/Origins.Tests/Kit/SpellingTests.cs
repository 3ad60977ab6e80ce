namespace Corvanta.Origins.Tests.Kit;

public sealed class SpellingTests
{
    [Theory]
    [InlineData(Accent.British, "Mom's favorite color.", "Mum's favourite colour.")]
    [InlineData(Accent.Australian, "GRAY, Gray!  gray", "GREY, Grey!  grey")]
    [InlineData(Accent.British, "A colorless color-blind aftermath", "A colorless color-blind aftermath")]
    [InlineData(Accent.British, "' . it's", "' . it's")]
    [InlineData(Accent.American, "My favorite color", "My favorite color")]
    public void Words_are_spelt_as_the_family_spells_them(Accent accent, string text, string expected)
    {
        using var show = new Rehearsal();
        Accents.TriedOut = accent;

        Assert.Equal(expected, UpdateTextForAccent.UpdateTextIfNeeded(text));
    }
}
