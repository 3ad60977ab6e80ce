using System.Text.RegularExpressions;

namespace Corvanta.Content.Tests.Lines;

/// <summary>Rooms ask for a number, a colour or a month by its name or its place in a list.</summary>
public sealed class TaughtLineTests
{
    static readonly string[][] named =
    [
        Truth.Colours,
        Truth.Shapes,
        Truth.Months,
        Truth.Weekdays,
        Truth.Countries,
        ["left", "right"],
        ["up", "down"],
        ["spring", "summer", "autumn", "winter"],
    ];

    // What a picture shows besides what it is called: a child that sees the wolf hears of a coyote.
    static readonly Dictionary<string, string> standFor = new()
    {
        ["anemone"] = "tentacles",
        ["ant"] = "termites",
        ["beach"] = "coast",
        ["bee"] = "bumblebee",
        ["bootprint"] = "footprints",
        ["bug"] = "cicadas beetles",
        ["cacao"] = "cocoa",
        ["calendar"] = "week",
        ["clock"] = "night",
        ["coin"] = "pennies",
        ["crow"] = "rooks",
        ["crown"] = "queen king",
        ["desert"] = "kangaroo",
        ["dice"] = "game",
        ["digger"] = "dug",
        ["eagle"] = "falcon",
        ["ear"] = "echo",
        ["fans"] = "reef",
        ["fish"] = "salmon",
        ["football"] = "soccer",
        ["gem"] = "crystals",
        ["gems"] = "diamonds",
        ["guitar"] = "mariachi",
        ["hieroglyphs"] = "wrote",
        ["igloo"] = "snow",
        ["kick"] = "capoeira",
        ["king"] = "chess",
        ["letter"] = "mail",
        ["lightning"] = "electric",
        ["lily"] = "lotus",
        ["lizard"] = "salamander",
        ["log"] = "wood",
        ["meteor"] = "rocks",
        ["moth"] = "insects",
        ["mouth"] = "languages",
        ["mud"] = "soil",
        ["mushroom"] = "fungus",
        ["music"] = "marimba",
        ["nest"] = "baby",
        ["nine"] = "numbers",
        ["nose"] = "smells",
        ["oyster"] = "pearls",
        ["paint"] = "colors",
        ["paper"] = "papyrus",
        ["quiet"] = "silent",
        ["rabbit"] = "hare",
        ["river"] = "waterfalls",
        ["rocket"] = "moon",
        ["sea"] = "seaweed",
        ["stairs"] = "steps upstairs",
        ["stalactites"] = "icicle",
        ["star"] = "fireflies",
        ["starfish"] = "star",
        ["television"] = "power",
        ["toothbrush"] = "toothpaste",
        ["train"] = "subway",
        ["trumpet"] = "jazz",
        ["turtle"] = "tortoise",
        ["volcano"] = "lava",
        ["wave"] = "tide",
        ["wolf"] = "coyotes",
        ["worm"] = "compost",
    };

    // One cheers so, and the other is a triangle to a child.
    static readonly string[] nicknamed = ["Hooray", "Pyramid"];

    // These begin with twelve, or go on in steps of five.
    static readonly string[] timesOfDay = ["clockLearningNumbers", "clockNumbers"];

    [Fact]
    public void A_line_that_is_called_after_something_taught_says_that_and_nothing_else() =>
        Faults.None(
            "These say something else",
            from table in Entry.Tables
            from entry in table.Value
            from take in entry.Takes
            from family in named
            let names = family.Intersect(WordsOf(entry.Name)).ToList()
            let said = family.Intersect(WordsOf(take.Text ?? "")).ToList()
            where names.Count > 0 && said.Count > 0 && !names.Intersect(said).Any()
            select $"{table.Key}, {entry.Name}: {take.Text}"
        );

    /// <summary>The pear is no apple, whether it is bought, thrown away, spelt or tapped.</summary>
    [Fact]
    public void Nothing_is_called_by_the_name_of_another() =>
        Faults.None(
            "These say what another line is called",
            from table in Entry.Tables
            let names = table.Value.Select(NameOf).ToList()
            from entry in table.Value
            from take in entry.Takes
            let own = NameOf(entry)
            let said = StemsOf(take.Text ?? "")
            where said.Count > 0 && !own.Overlaps(said) && names.Exists(said.SetEquals)
            where !int.TryParse(entry.Name, out _) && !nicknamed.Contains(entry.Name)
            select $"{table.Key}, {entry.Name}: {take.Text}"
        );

    [Fact]
    public void Numbers_days_and_months_stand_where_they_are_looked_for()
    {
        var lists = Entry
            .Tables.SelectMany(table =>
                table.Value.GroupBy(entry => (table.Key, List: Regex.Replace(entry.Name, @"[\[\]\d ]+", "")))
            )
            .Where(list => !timesOfDay.Contains(list.Key.List))
            .SelectMany(list =>
                new[] { Truth.Numbers, Truth.Days, Truth.Months, Truth.Weekdays }.Select(row =>
                    (list.Key, Places: PlacesIn(row, list))
                )
            )
            .Where(list => list.Places.Count > 2)
            .ToList();

        Assert.True(lists.Count > 10);
        Faults.None(
            "Out of order",
            lists
                .Where(list => list.Places.Select(each => each.Said - each.Asked).Distinct().Count() > 1)
                .Select(list => $"{list.Key}: {string.Join(' ', list.Places)}")
        );
    }

    /// <summary>"Three stars!" is called Star3. Where most of a kind count so, all do.</summary>
    [Fact]
    public void Who_counts_says_the_number_that_the_line_is_called_by()
    {
        var counting = Entry
            .Tables.SelectMany(table =>
                from entry in table.Value
                let number = Regex.Match(entry.Name, @"(?<!\d)\d\d?(?!\d)")
                where number.Success
                let kind = Regex.Replace(entry.Name, @"\d+", "")
                where !timesOfDay.Contains(kind.Trim('[', ']'))
                from take in entry.Takes
                let said = Truth.Numbers.Intersect(WholeWordsOf(take.Text ?? "")).ToList()
                where said.Count > 0
                select (
                    Kind: (table.Key, kind),
                    IsRight: said.Contains(Truth.Numbers.ElementAtOrDefault(int.Parse(number.Value))),
                    Text: $"{table.Key}, {entry.Name}: {take.Text}"
                )
            )
            .GroupBy(line => line.Kind)
            .Where(kind => kind.Count(line => line.IsRight) > 2)
            .ToList();

        Assert.True(counting.Count > 8);
        Faults.None(
            "Miscounted",
            counting.SelectMany(kind => kind).Where(line => !line.IsRight).Select(line => line.Text)
        );
    }

    /// <summary>Whatever a child can count itself.</summary>
    [Fact]
    public void A_bug_has_six_legs_wherever_it_is_spoken_of()
    {
        (string Thing, string Part, string Number)[] known =
        [
            ("bugs", "legs", "six"),
            ("butterfly", "wings", "two"),
            ("octopus", "hearts", "three"),
            ("camel", "eyelids", "three"),
            ("pipa", "strings", "four"),
        ];
        var told = (
            from entry in Entry.Tables.Values.SelectMany(table => table)
            from take in entry.Takes
            let words = WholeWordsOf(take.Text ?? "").ToList()
            from fact in known
            where words.Contains(fact.Thing) && words.Contains(fact.Part)
            where words.Intersect(Truth.Numbers).Any()
            select (fact, IsRight: words.Contains(fact.Number), take.Text)
        ).ToList();

        Assert.Equal(known.Order(), told.Select(line => line.fact).Distinct().Order());
        Faults.None("Count again", told.Where(line => !line.IsRight).Select(line => line.Text));
    }

    [Fact]
    public void The_clock_says_the_hour_and_the_minute_that_it_shows()
    {
        var lines = Entry.Tables["PellixRobinAudio"].ToDictionary(entry => entry.Name, entry => entry.Takes[0].Text!);

        Assert.All(
            Enumerable.Range(0, 12),
            hour => Assert.Equal(Truth.Numbers[hour == 0 ? 12 : hour], Plain(lines[$"clockNumbers[{hour}]"]))
        );
        Assert.All(
            Enumerable.Range(2, 10),
            five => Assert.Equal(Truth.Numbers[5 * five], Plain(lines[$"clockLearningNumbers[{five}]"]))
        );
    }

    /// <summary>Who copies a fact's row has to change its picture, too.</summary>
    [Fact]
    public void A_fact_shows_what_it_tells_of() =>
        Faults.None(
            "These show something else",
            from world in Entry.Tables.Where(table => table.Key.StartsWith("Factoids."))
            from fact in world.Value
            let shown = WordsOf(fact.Picture ?? "").ToList()
            let names = shown.SelectMany(word => standFor.GetValueOrDefault(word, "").Split(' ')).Concat(shown)
            let told = WordsOf($"{fact.Name.Split('_')[^1]} {fact.Takes[0].Text}").ToList()
            where shown.Count > 0 && !names.Any(name => told.Exists(word => IsAkin(name, word)))
            select $"{fact.Name}: {fact.Picture}"
        );

    // Asked for by the number in its name, or else by its place.
    static List<(int Asked, int Said)> PlacesIn(string[] row, IEnumerable<Entry> list) =>
        [
            .. from entry in list.Index()
            let said = Array.IndexOf(row, Plain(entry.Item.Takes[0].Text ?? ""))
            where said >= 0
            let number = Regex.Match(entry.Item.Name, @"\d+")
            select (number.Success ? int.Parse(number.Value) : entry.Index, said),
        ];

    static string Plain(string text) => text.ToLowerInvariant().Trim('.', '!', '?', ' ');

    // Some are called after their place, as in "Canada/northern lights".
    static HashSet<string> NameOf(Entry entry) => StemsOf(entry.Name.Split('/')[^1]);

    static HashSet<string> StemsOf(string text) => [.. WordsOf(text).Select(word => Regex.Replace(word, "e?s$", ""))];

    // "Butterfly" is in "butterflies", and "snake" in "rattlesnake".
    static bool IsAkin(string one, string other)
    {
        var (root, word) = (RootOf(one), RootOf(other));
        return word == root || (root.Length > 3 && (word.StartsWith(root) || word.EndsWith(root)));
    }

    static string RootOf(string word) => Regex.Replace(word, "(ies|es|(?<![su])s|y|e)$", "");

    // With "twenty-one" as a whole.
    static IEnumerable<string> WholeWordsOf(string text) =>
        Regex.Matches(text.ToLowerInvariant(), "[a-z]+(-[a-z]+)*").Select(word => word.Value);

    static IEnumerable<string> WordsOf(string text) =>
        Regex.Matches(text, "[A-Z]?[a-z]+").Select(word => word.Value.ToLowerInvariant());
}
