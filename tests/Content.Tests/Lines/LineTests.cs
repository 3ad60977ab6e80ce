using System.Text.RegularExpressions;

namespace Corvanta.Content.Tests.Lines;

public sealed class LineTests(ITestOutputHelper output)
{
    static readonly Regex TableName = new(@"^\w+(\.\w+)*$");
    static readonly Regex Id = new("^[a-z0-9]+(-[a-z0-9]+)*$");

    static readonly HashSet<string> Speakers =
    [
        .. File.ReadLines(Checkout.PathOf("authoring/voice/casting.csv")).Skip(1).Select(role => role.Split(',')[0]),
    ];

    [Fact]
    public void Every_row_has_what_its_kind_needs() =>
        Faults.None(
            "Mend these rows",
            Line.All.Where(line => FaultOf(line) is not null).Select(line => $"{line} {FaultOf(line)}")
        );

    [Fact]
    public void No_two_different_lines_share_a_recording() =>
        Faults.None(
            "Leave the id of a new row empty",
            Line.All.DistinctBy(line =>
                    (line["id"], line["speaker"], line["mood"], line["text"], line["uk"], line["aus"])
                )
                .SelectMany(line => line.Recordings)
                .CountBy(address => address)
                .Where(count => count.Value > 1)
                .Select(count => count.Key)
        );

    [Fact]
    public void A_table_belongs_to_one_room_and_is_spelt_one_way() =>
        Faults.None(
            "These would share a file",
            Line.All.GroupBy(line => line.Table, StringComparer.OrdinalIgnoreCase)
                .Where(table => table.DistinctBy(line => (line.Room, line.Table)).Count() > 1)
                .Select(table => table.Key)
        );

    /// <summary>While one works on a game, its new lines may wait: only .ci/run refuses them.</summary>
    [Fact]
    public void The_newer_half_is_recorded()
    {
        var silent = Line.All.Where(line => line.IsNewer && (IsUnrecorded(line) || line.WaitsForItsSound)).ToList();
        if (Environment.GetEnvironmentVariable("CI") is not null)
            Faults.None("Run authoring/lines/make", silent);
        else if (silent.Count > 0)
            TestContext.Current.AddWarning($"Run authoring/lines/make for {string.Join("; ", silent)}");
    }

    [Fact]
    public void Every_clip_has_its_row_and_what_is_still_silent_is_listed()
    {
        var strays = Sounds.In("Lines").Except(Line.All.SelectMany(line => line.Recordings));
        Faults.None("No row speaks these", strays);

        var silent = Line.All.Where(line => IsUnrecorded(line) || line.WaitsForItsSound).ToList();
        if (Environment.GetEnvironmentVariable("LIST_SILENT") is not null)
            List(silent);
        var rooms = silent.CountBy(line => line.Room).Select(room => $"{room.Key} {room.Value}");
        if (silent.Count > 0)
            TestContext.Current.AddWarning($"Still silent are {Count(silent)}: {string.Join(", ", rooms)}");
    }

    /// <summary>A task is told again to whoever has been away, in the middle of it.</summary>
    [Fact]
    public void What_speaks_of_the_first_piece_is_said_only_at_first() =>
        Faults.None(
            "Call these TaskAtFirst",
            Line.All.Where(line => line.Table.StartsWith("Guide.") && line["clip"] == "Task")
                .Where(line => Regex.IsMatch(line["text"], @"\bfirst\b"))
        );

    [Fact]
    public void Whoever_has_only_watched_hears_closing_words_too() =>
        Faults.None(
            "Give these a row Done that is true for everybody",
            Line.All.GroupBy(line => line.Table, line => line["clip"])
                .Where(clips => clips.Contains("DoneByChild") && !clips.Contains("Done"))
                .Select(clips => clips.Key)
        );

    void List(List<Line> silent)
    {
        foreach (var table in silent.GroupBy(line => line.Table))
        {
            output.WriteLine($"{table.Key}: {Count(table)}");
            foreach (var line in table)
                output.WriteLine($"    {line["clip"]}: {line["text"]}{line["effect"]}");
        }
    }

    static string Count(IEnumerable<Line> silent) =>
        $"{silent.Count(line => line.IsSpoken)} lines and {silent.Count(line => !line.IsSpoken)} sounds";

    static bool IsUnrecorded(Line line) => !line.Recordings.All(Sounds.Has);

    static string? FaultOf(Line line) =>
        line switch
        {
            _ when !TableName.IsMatch(line.Table) => "needs a table named with letters, digits and dots",
            _ when line["clip"] == "" => "needs a clip",
            _ when line["kind"] is not ("speech" or "voice" or "effect" or "music" or "screen") =>
                "is of no known kind",
            _ when line["kind"] is "speech" or "screen" && line["text"] == "" => "needs a text",
            _ when line["loop"] is not ("" or "yes") => "loops with \"yes\" or not at all",
            { IsSpoken: true } when line["effect"] != "" => "has a text and an effect, and can play only one",
            { IsSpoken: true } when !Speakers.Contains(line["speaker"]) => "needs a speaker of casting.csv",
            { IsSpoken: true } when !Id.IsMatch(line["id"]) => "needs an id from authoring/lines/make",
            { IsSpoken: true } or { IsScreenText: true } or { WaitsForItsSound: true } => null,
            _ when Sounds.Named(line["effect"].Replace('#', '1')) is null =>
                $"plays \"{line["effect"]}\", which is missing",
            _ => null,
        };
}
