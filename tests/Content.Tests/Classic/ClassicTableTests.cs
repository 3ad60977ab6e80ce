using System.Text.Json;
using System.Text.RegularExpressions;
using Corvanta.Content.Tests.Curriculum;
using Corvanta.Look.Cast;
using Corvanta.Look.Worlds.Travel;
using Corvanta.Stage;

namespace Corvanta.Content.Tests.Classic;

/// <summary>What the classic games, the map and the levels ask of their tables.</summary>
public sealed class ClassicTableTests
{
    const int GradesThatCanBeReached = 30;
    const int QuestionsOfAGrade = 6;
    const int WordsBeforeAnyGameStarts = 364;

    static readonly Dictionary<string, string> accents = new()
    {
        ["US"] = "US",
        ["GB"] = "UK",
        ["AU"] = "AUS",
    };

    // As a child sorts them that has never seen the table.
    static readonly Dictionary<string, string> belongings = new()
    {
        ["fruit"] = "apple banana cherry grapes lemon melon orange pear strawberry",
        ["farmanimals"] = "cow donkey goat hen horse lamb pig sheep",
        ["clothes"] = "coat dress hat scarf shirt shoe shorts skirt sock",
        ["vehicles"] = "bike boat bus car helicopter plane rocket tractor train",
        ["toys"] = "ball dice doll kite puppet puzzle robot yoyo",
        ["birds"] = "duck eagle flamingo ostrich owl parrot peacock penguin swan",
        ["vegetables"] = "broccoli carrot corn cucumber lettuce onion peas potato tomato",
        ["bodyparts"] = "arm finger foot hand knee mouth nose",
        ["seaanimals"] = "crab dolphin fish jellyfish lobster octopus shark starfish whale",
        ["buildings"] = "barn castle hotel house lighthouse school tent tower",
        ["instruments"] = "accordion drum flute guitar harp piano trumpet violin",
        ["weather"] = "cloud rain rainbow wind",
        ["kitchenthings"] = "bowl cup fork jug knife pan plate spoon",
        ["wildanimals"] = "elephant giraffe hippo lion monkey tiger zebra",
        ["schoolthings"] = "backpack book chalk crayon glue pencil ruler scissors",
        ["plants"] = "cactus flower grass rose tree tulip",
        ["hotthings"] = "candle fire soup sun tea volcano",
        ["coldthings"] = "ice igloo snow snowflake snowman",
        ["bugs"] = "ant bee butterfly caterpillar dragonfly fly mosquito wasp",
        ["tools"] = "hammer ladder nail rake saw screwdriver shovel",
    };

    [Theory]
    [InlineData("US")]
    [InlineData("GB")]
    [InlineData("AU")]
    public void Every_question_of_every_grade_can_be_shown_and_spoken(string accent)
    {
        var words = Rows($"GameTables/Words_{accent}").ToDictionary(row => Text(row, "WordID"));
        var questions = Rows("GameTables/WrittenToSemantics_V3");
        var logs = Rows("Common/Json/DistractorForBlendingApp").ToDictionary(row => Text(row, "WordChunk"));

        Assert.True(words.Count >= WordsBeforeAnyGameStarts);
        Assert.Equal(2 * GradesThatCanBeReached * QuestionsOfAGrade, questions.Count);
        Assert.Empty(questions.SelectMany(Faults).Distinct());

        IEnumerable<string> Faults(JsonElement question, int index)
        {
            string[] ids = [Text(question, "WordId1"), Text(question, "WordId2"), Text(question, "WordId3")];
            if (Text(question, "WPID") != $"WPID_WTS_{index + 1}" || ids.Distinct().Count() < ids.Length)
                yield return $"{question}";
            foreach (var word in ids.Select(id => words[id]))
                if (
                    !Exists($"CurriculumImages/Flashcards/{Text(word, "Image")}.webp")
                    || !Speaks("Whole Words", word, "Sound")
                )
                    yield return $"{word} is mute or invisible";
            var asked = words[ids[0]];
            var (letters, clips) = (Text(asked, "Grapheme").Split('|'), Text(asked, "Phoneme").Split('|'));
            if (
                letters.Length is < 2 or > 5
                || letters.Length != clips.Length
                || letters.Any(piece => piece.Length > 4)
            )
                yield return $"{asked} does not fit the logs";
            foreach (var clip in letters.SelectMany(piece => Distractors(logs[piece])).Concat(clips))
                if (!Clip(clip.Length == 1 ? "Phonemes" : "Letter Blends", clip))
                    yield return $"no sound {clip}";
            if (Text(asked, "Alphabet") + Text(asked, "CorrectOption") != Text(asked, "Text"))
                yield return $"{asked} is cut wrongly";
            foreach (var run in Text(asked, "ChallengeSentence").Split('|').SelectMany(Runs))
                if (!Clip("Sentence Pieces", run))
                    yield return $"nobody says {run}";
        }

        bool Speaks(string folder, JsonElement word, string column) => Clip(folder, Text(word, column));

        bool Clip(string folder, string name) => Exists($"Curriculum{accents[accent]}/Literacy/{folder}/{name}.ogg");
    }

    /// <summary>The other half of the game teaches the same words, and cuts them by itself.</summary>
    [Theory]
    [InlineData("US")]
    [InlineData("GB")]
    [InlineData("AU")]
    public void A_word_is_shown_said_and_taken_apart_as_in_the_lessons(string accent)
    {
        var lessons = Rows($"CurriculumData/curriculumdata_{accents[accent].ToLowerInvariant()}")
            .ToDictionary(
                row => Text(row, "Word"),
                row => (Cut(row, "grapheme breakdown", '/'), Cut(row, "phoneme breakdown", '/'))
            );

        Faults.None(
            "These are not that word",
            from word in Rows($"GameTables/Words_{accent}")
            let text = Text(word, "Text")
            where
                Text(word, "WordID") != $"WID_{text}"
                || Text(word, "Image") != text
                || Text(word, "Sound") != text
                || lessons[text] != (Cut(word, "Grapheme", '|'), Cut(word, "Phoneme", '|'))
            select $"{word}"
        );

        static string Cut(JsonElement row, string column, char mark) => Text(row, column).Replace(mark, ' ');
    }

    [Fact]
    public void A_word_has_the_letters_that_were_washed_out_and_makes_none_with_others()
    {
        var words = Rows("GameTables/Words_US").ToDictionary(row => Text(row, "WordID"), row => Text(row, "Text"));

        Faults.None(
            "The crab stamps these wrongly",
            from row in Rows("GameTables/Stamper")
            let letters = Text(row, "Letters")
            let wanted = words[Text(row, "WordId1")]
            let other = words[Text(row, "WordId2")]
            let spoilt = other.Replace(Text(row, "OtherLetters"), letters)
            where !wanted.Contains(letters) || spoilt == other || words.ContainsValue(spoilt)
            select $"{row}"
        );
    }

    /// <summary>Who hears "book" cannot know whether a c or a k is meant.</summary>
    [Fact]
    public void No_wrong_log_sounds_like_the_one_that_is_missing()
    {
        var sounds = new Stock()
            .Script.Where(clip => Regex.IsMatch(clip["Address"], "/(Phonemes|Letter Blends)/"))
            .GroupBy(clip => clip["Address"].Split('/')[^1])
            .ToDictionary(
                clip => clip.Key,
                clip => clip.Select(one => one["Accent"] + Regex.Replace(one["Ipa"], "[ː ʰ]|ə\u0306", "")).ToList()
            );

        Faults.None(
            "These sound the same",
            from log in Rows("Common/Json/DistractorForBlendingApp")
            let own = sounds.GetValueOrDefault(Text(log, "WordChunk"), [])
            from other in Distractors(log).Distinct()
            where own.Intersect(sounds[other]).Any()
            select $"{Text(log, "WordChunk")} and {other}"
        );
    }

    [Fact]
    public void The_giraffes_always_sort_into_two_boxes_that_have_a_voice()
    {
        var cards = Rows("GameTables/ScienceCategoryWordPairs");
        Assert.Equal(GradesThatCanBeReached * QuestionsOfAGrade, cards.Count);
        foreach (var level in cards.Chunk(QuestionsOfAGrade))
        {
            Assert.Equal(2, level.Select(card => Text(card, "Category")).Distinct().Count());
            Assert.Equal(level.Length, level.Select(card => Text(card, "WordId1")).Distinct().Count());
            Assert.All(level, card => Assert.True(HasLines($"DuzOzo.Audio.Category.{Text(card, "Category")}")));
            Assert.All(
                level,
                card => Assert.Contains(Text(card, "WordId1")[4..], belongings[Text(card, "Category")].Split(' '))
            );
        }
    }

    [Fact]
    public void Every_level_can_be_reached_with_the_worlds_that_are_open_and_gives_what_there_is()
    {
        var schema = Json("OriginsDataSystem/Progression");
        var places = Json("OriginsDataSystem/Locations");
        var rules = schema.GetProperty("point_distribution_rules").EnumerateArray().ToList();
        Assert.Equal(["artapps", "books", "factoids", "minigames"], rules.Select(Kind).Order());
        var best = rules.Single(rule => Kind(rule) == "minigames").GetProperty("distribution").EnumerateArray();
        var worthOfAGame = best.Sum(points => points.GetInt32());
        var worlds = places.GetProperty("0").GetArrayLength();
        Assert.Equal("Moon", $"{places.GetProperty("6")[0]}");

        var given = new HashSet<string>();
        foreach (var (index, level) in schema.GetProperty("levels").EnumerateArray().Index())
        {
            var cost = level.GetProperty("level_up_condition").GetProperty("point_requirement").GetInt32();
            Assert.Equal(index + 1, level.GetProperty("number").GetInt32());
            Assert.InRange(cost, best.First().GetInt32() + 1, worlds * worthOfAGame);
            foreach (var reward in level.GetProperty("rewards").EnumerateArray())
            {
                var (kind, number) = (
                    Text(reward, "name"),
                    reward.TryGetProperty("level", out var n) ? n.GetInt32() : 0
                );
                Assert.True(number == 0 || given.Add($"{kind} {number}"), $"{kind} {number} comes twice");
                Assert.True(
                    kind switch
                    {
                        "Story" => HasLines($"StoryComic{number}"),
                        "Pet" => number <= PetBunny.Names.Length,
                        "Location" => places.TryGetProperty($"{number}", out _),
                        _ => kind is "GradeUpgrade" or "RevoVer",
                    },
                    $"{reward}"
                );
                if (kind == "Location")
                    worlds += places.GetProperty($"{number}").GetArrayLength();
            }
        }
        var opened = places
            .EnumerateObject()
            .SelectMany(level => level.Value.EnumerateArray())
            .Select(each => $"{each}");
        Assert.Equal(WorldPlaces.All.Skip(1).Select(place => place.Scene).Order(), opened.Order());

        static string Kind(JsonElement rule) => Text(rule, "activity_classification_name");
    }

    static IEnumerable<string> Distractors(JsonElement log) =>
        Enumerable.Range(1, 3).SelectMany(level => Text(log, $"DistractorPhoneme{level}").Split('/'));

    static IEnumerable<string> Runs(string sentence) =>
        sentence.ToLowerInvariant().Split('~', StringSplitOptions.TrimEntries) is [var before, var after]
            ? new[] { before, after }.Where(run => run != "").Select(run => run.Replace(' ', '-'))
            : [sentence];

    static bool HasLines(string table) => Exists($"SoundTables/{table}.json");

    static bool Exists(string address) => File.Exists(ContentFolder.PathOf(address));

    static string Text(JsonElement row, string column) => row.GetProperty(column).GetString()!;

    static List<JsonElement> Rows(string address) => [.. Json(address).EnumerateArray()];

    static JsonElement Json(string address) =>
        JsonSerializer.Deserialize<JsonElement>(File.ReadAllBytes(ContentFolder.PathOf($"{address}.json")));
}
