namespace Corvanta.Attic.Tests;

public sealed class TextTests
{
    [Theory]
    [InlineData(0, 99, "a b\n c", 17.5f)]
    [InlineData(1, 9, "one two\nthree\nfour", 35)]
    [InlineData(1, 2, "one\ntwo\nthree\nfour", 52.5f)]
    public void A_text_is_broken_where_it_is_too_long_or_says_so(int index, int length, string expected, float height)
    {
        var texts = new LoadText(
            "<texts><language><t>x</t></language><language><t>a b | c</t><t>one two three four</t></language></texts>",
            TextConstants.HINDI
        );

        Assert.Equal(expected, texts.WrapText(index, length));
        Assert.Equal(height, texts.WrapTextHeight(index, length, 10));
    }
}
