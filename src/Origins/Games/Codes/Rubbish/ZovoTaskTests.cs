namespace Corvanta.Games.Codes.Rubbish;

public sealed class ZovoTaskTests
{
    [Theory]
    [InlineData("key count loop", "key count loop", "Done", null, "all")]
    [InlineData("key count loop", "count key loop", "Done", null, "all")]
    [InlineData("key count loop", "key count -", "Incomplete", "loop", "once")]
    [InlineData("key count loop", "- count key", "Incomplete", "loop", "once")]
    [InlineData("key count loop", "- - loop", "Incomplete", "key", "-")]
    [InlineData("key count loop", "spoon - -", "Wrong", "key", "-")]
    [InlineData("key into red loop", "loop key into red", "Done", null, "all")]
    [InlineData("key into red loop", "key into red -", "Incomplete", "loop", "once")]
    [InlineData("key into red loop", "key into blue loop", "Incomplete", "red", "all")]
    [InlineData("find pile equals 5", "find pile equals 5", "Done", null, "all")]
    [InlineData("find pile equals 5", "pile find equals 5", "Incomplete", null, "-")]
    [InlineData("find pile equals 5", "find pile equals 4", "Incomplete", "5", "all")]
    [InlineData("find pile equals 5", "- - - 4", "Wrong", "find", "-")]
    [InlineData(
        "key into red loop / box into blue loop",
        "box into blue loop key into red loop",
        "Done",
        null,
        "all all"
    )]
    [InlineData(
        "key into red loop / box into blue loop",
        "key into red loop box into red loop",
        "Incomplete",
        "blue",
        "all all"
    )]
    [InlineData("key into red loop / box into blue loop", "- - - - loop box into blue", "Incomplete", "key", "- all")]
    [InlineData(
        "find pile equals 5 / find pile equals 7",
        "find pile equals 7 find pile equals 5",
        "Done",
        null,
        "all all"
    )]
    public void A_program_comes_to_what_it_says(string code, string said, string verdict, string? missing, string done)
    {
        var task = TaskOf(code);
        var program = Read(said);

        var understood = program.Chunk(task.Columns).Select(row => task.Understand(row));

        Assert.Equal((verdict, missing), ($"{task.Judge(program)}", task.Missing(program)));
        Assert.Equal(
            done,
            string.Join(
                ' ',
                understood.Select(row =>
                    row == null ? "-"
                    : row.Value.IsRepeated ? "all"
                    : "once"
                )
            )
        );
    }

    [Fact]
    public void What_is_given_stays_where_it_stands()
    {
        var task = TaskOf("key into red loop / box into blue loop") with { Given = [0] };

        var next = task.Next(Read("key into blue - - into red -"));

        Assert.Equal((2, "red"), next);
    }

    static ZovoTask TaskOf(string code) => new([.. code.Split(" / ").Select(row => row.Split(' '))], [], []);

    static List<string?> Read(string program) => [.. program.Split(' ').Select(block => block == "-" ? null : block)];

    [Fact]
    public void Each_bin_is_called_by_its_colour() =>
        Assert.All(
            (BinType[])[BinType.HippieGreen, BinType.MadamPurple, BinType.ReliableBlue, BinType.SnobbyRed],
            bin => Assert.Equal($"{ZovoTask.ColourOf(bin)} bin", BinPuppets.All[bin].Name, ignoreCase: true)
        );
}
