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
}
