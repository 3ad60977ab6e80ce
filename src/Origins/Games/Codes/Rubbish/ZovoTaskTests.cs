namespace Corvanta.Games.Codes.Rubbish;

public sealed class ZovoTaskTests
{
    [Theory]
    [InlineData("key count loop", "key count loop", "Done", null)]
    [InlineData("key count loop", "count key loop", "Done", null)]
    [InlineData("key count loop", "key count -", "OnlyOnce", "loop")]
    [InlineData("key count loop", "- count key", "OnlyOnce", "loop")]
    [InlineData("key count loop", "- - loop", "Incomplete", "key")]
    [InlineData("key count loop", "spoon - -", "Wrong", "key")]
    [InlineData("key into red loop", "loop key into red", "Done", null)]
    [InlineData("key into red loop", "key into red -", "OnlyOnce", "loop")]
    [InlineData("key into red loop", "key into blue loop", "Incomplete", "red")]
    [InlineData("find pile equals 5", "find pile equals 5", "Done", null)]
    [InlineData("find pile equals 5", "pile find equals 5", "Incomplete", null)]
    [InlineData("find pile equals 5", "- - - 4", "Wrong", "find")]
    public void A_program_comes_to_what_it_says(string code, string program, string verdict, string? missing)
    {
        var task = new ZovoTask(code.Split(' '), [], []);
        List<string?> blocks = [.. program.Split(' ').Select(block => block == "-" ? null : block)];

        Assert.Equal((verdict, missing), ($"{task.Judge(blocks)}", task.Missing(blocks)));
    }
}
