using System.Text.RegularExpressions;
using Corvanta.Stage;
using NVorbis;

namespace Corvanta.Content.Tests.Lines;

public sealed class SoundTableTests
{
    const string Remedy = "Out of step with the table of lines: run authoring/lines/make";

    static readonly Regex EnumBody = new(@"\benum \w+\s*\{([^}]*)\}");
    static readonly Regex Member = new(@"\w+ = \d+");

    [Fact]
    public void Every_sound_table_says_what_its_rows_say()
    {
        var rows = Line.All.ToLookup(line => line.Table);
        var names = rows.Select(table => table.Key).Union(Entry.Tables.Keys);

        Faults.None(
            Remedy,
            names.Where(name =>
                !Flat(EntriesOf(rows[name])).SequenceEqual(Flat(Entry.Tables.GetValueOrDefault(name, [])))
            )
        );
    }

    [Fact]
    public void A_take_lasts_as_long_as_its_file_and_a_silent_one_takes_its_time()
    {
        var takes = Entry
            .Tables.Values.SelectMany(table => table.SelectMany(entry => entry.Takes))
            .Where(take => take.Kind != "screen")
            .SelectMany(take => take.InAllAccents())
            .DistinctBy(take => (take.Address, take.Seconds));

        Faults.None(Remedy, takes.Where(take => !HasItsLength(take)).Select(take => take.Address ?? $"{take}"));
    }

    [Fact]
    public void Where_a_child_reads_along_each_word_has_its_moment()
    {
        var read = Entry
            .Tables.Values.SelectMany(table => table.SelectMany(entry => entry.Takes))
            .Where(take => take is { Speaker: "Storyteller", Address: not null })
            .ToList();

        Assert.NotEmpty(read);
        Faults.None("Out of step with its words", read.Where(take => !HasItsMoments(take)).Select(take => take.Text!));
    }

    [Fact]
    public void The_table_of_an_enum_is_in_the_order_of_its_values()
    {
        var typed = EnumFiles().Select(TableOf).ToHashSet();
        var enums = Entry.Tables.Where(table => table.Key.EndsWith("AudioDB") || typed.Contains(table.Key));

        Faults.None(
            "Each entry needs a name of its own and a value, in rising order",
            enums.Where(table => !IsEnum(table.Value)).Select(table => table.Key)
        );
    }

    [Fact]
    public void Every_enum_has_the_members_of_its_table() =>
        Faults.None(
            Remedy,
            EnumFiles()
                .Where(file =>
                    !Entry.Tables.TryGetValue(TableOf(file), out var entries)
                    || !MembersIn(file).SequenceEqual(entries.Select(entry => $"{entry.Name} = {entry.Value}"))
                )
        );

    static bool HasItsMoments(Take take) =>
        take.Starts is { } starts
        && starts.Count == take.Text!.Split(' ').Length
        && starts.Order().SequenceEqual(starts)
        && starts[^1] < take.Seconds;

    static IEnumerable<Entry> EntriesOf(IEnumerable<Line> lines) =>
        lines.GroupBy(
            line => (Name: line["clip"], line.Value, line.Picture),
            (entry, takes) => new Entry(entry.Name, [.. takes.SelectMany(TakesOf)], entry.Value, Filled(entry.Picture))
        );

    static IEnumerable<Take> TakesOf(Line line) =>
        Sounds
            .VariantsOf(line["effect"])
            .Select(effect => new Take
            {
                Kind = line["kind"],
                Look = Filled(line["look"]),
                Speaker = Filled(line["speaker"]),
                Text = Filled(line["text"]),
                Address = line.IsSpoken ? Recorded(line.Recording()) : Sounds.Named(effect),
                Loop = line["loop"] == "yes",
                Uk = InAccent(line, "uk"),
                Aus = InAccent(line, "aus"),
            });

    static Take? InAccent(Line line, string accent) =>
        line switch
        {
            _ when line[accent] == "" => null,
            { IsScreenText: true } => new() { Text = line[accent] },
            { IsSpoken: true } => new() { Text = line[accent], Address = Recorded(line.Recording(accent)) },
            _ => new() { Address = Sounds.Named(line[accent]) },
        };

    static string? Filled(string cell) => cell == "" ? null : cell;

    static string? Recorded(string address) => Sounds.Has(address) ? address : null;

    static IEnumerable<(string, int?, string?, Take)> Flat(IEnumerable<Entry> entries) =>
        entries.SelectMany(entry =>
            entry.Takes.Select(take => (entry.Name, entry.Value, entry.Picture, take.WithoutSeconds()))
        );

    static bool HasItsLength(Take take)
    {
        if (take.Address is null)
            return take.Seconds > 0;
        if (!Sounds.Has(take.Address))
            return false;
        using var file = new VorbisReader(ContentFolder.PathOf(take.Address));
        return Math.Abs(file.TotalTime.TotalSeconds - take.Seconds) < .01;
    }

    static bool IsEnum(Entry[] entries) =>
        entries.DistinctBy(entry => entry.Name).Count() == entries.Length
        && entries.All(entry => entry.Value is not null)
        && entries.OrderBy(entry => entry.Value).SequenceEqual(entries);

    static IEnumerable<string> EnumFiles() =>
        Directory.EnumerateFiles(Checkout.PathOf("src"), "*.g.cs", SearchOption.AllDirectories);

    static string TableOf(string enumFile) => Path.GetFileName(enumFile)[..^".g.cs".Length];

    static IEnumerable<string> MembersIn(string enumFile) =>
        Member.Matches(EnumBody.Match(File.ReadAllText(enumFile)).Groups[1].Value).Select(member => member.Value);
}
