namespace Corvanta.Origins.Tests.Kit;

public sealed class TextTableTests
{
    [Fact]
    public void Numbers_and_quoted_commas_of_a_table_keep_their_meaning()
    {
        const string table =
            "Name,Size,Text\r\nfox,12,\"red, a \\\"quick\\\" one\"\n,1,lost\n\rowl,1.5,\"10,20\"\rant,Infinity\n";

        var rows = CSVReader.Read(table);

        Assert.Equal(
            [
                new()
                {
                    ["Name"] = "fox",
                    ["Size"] = 12,
                    ["Text"] = "red, a \"quick\" one",
                },
                new()
                {
                    ["Name"] = "owl",
                    ["Size"] = 1.5f,
                    ["Text"] = "10,20",
                },
                new() { ["Name"] = "ant", ["Size"] = "Infinity" },
            ],
            rows
        );
        Assert.Empty(CSVReader.Read("Name,Size"));
    }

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
