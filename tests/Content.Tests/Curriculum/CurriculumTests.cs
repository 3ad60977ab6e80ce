using Corvanta.Stage;

namespace Corvanta.Content.Tests.Curriculum;

public sealed class CurriculumTests
{
    readonly Stock stock = new();

    [Fact]
    public void The_curriculum_is_whole() => Faults.None("Mend these", Found().Distinct());

    [Fact]
    public void Words_of_an_accent_that_have_the_same_picture_are_known_as_twins()
    {
        static string Picture(Row word) =>
            Convert.ToBase64String(
                File.ReadAllBytes(ContentFolder.PathOf($"CurriculumImages/Flashcards/{word["Word"]}.webp"))
            );

        var shared = Stock.Accents.SelectMany(accent => stock.Words(accent).GroupBy(Picture, word => word["Word"]));
        var unknown = shared.Where(words => words.Count() > 1 && !stock.Twins.Any(twins => words.All(twins.Contains)));

        Assert.Empty(unknown.Select(words => string.Join(" and ", words)));
    }

    [Theory]
    [InlineData("coins", "1", "coin", "1", "wrong columns")]
    [InlineData("coins", "1", "Coin", "1 ", "blanks around")]
    [InlineData("curriculumdata_uk", "cat", "Word", "dog", "there twice")]
    [InlineData("curriculumdata_uk", "cat", "grapheme breakdown", "k/a/t", "do not join to the word")]
    [InlineData("curriculumdata_uk", "rabbit", "syllable chunks", "rab/it", "do not join to the word")]
    [InlineData("curriculumdata_uk", "cat", "phoneme breakdown", "#", "differ in number")]
    [InlineData("curriculumdata_uk", "cat", "Syllables No. of sounds", "2", "miscounted")]
    [InlineData("curriculumdata_uk", "cat", "Growing words", "c/cat", "does not grow")]
    [InlineData("curriculumdata_uk", "gem", "Letter Sounds", "g", "whose sound it lacks")]
    [InlineData("curriculumdata_uk", "cat", "2 letter blends", "an", "blend that it lacks")]
    [InlineData("curriculumdata_uk", "ship", "2 letter blends", "sh", "share one clip")]
    [InlineData("sentences", "The cat can nap", "Word 2", "", "do not join to the sentence")]
    [InlineData("rhymes", "fox/box/ox", "RhymingWords", "fox/pox", "missing: CurriculumUS/Literacy/Whole Words/pox")]
    [InlineData("rhymes", "fox/box/ox", "RhymingWords", "fox/toes", "do not rhyme")]
    [InlineData("curriculumdata_uk", "head", "phoneme breakdown", "h/ea/d", "its sounds do not make it")]
    [InlineData("puzzlebackgrounds", "cat", "Name", "Cat", "missing: CurriculumImages/Flashcards/Cat")]
    [InlineData("sets", "Word Copying", "Set 1", "cat,mom", "not every accent has: mom")]
    [InlineData("sets", "Counting Out", "Set 1", "99-101", "not every accent has: 101")]
    [InlineData("sets", "Word Copying", "Set 1", "cat,cat", "something twice")]
    [InlineData("sets", "Word Copying", "Set 1", "cat,kitten", "look-alikes")]
    [InlineData("sets", "Phoneme Blends", "Skill", "", "another skill's")]
    [InlineData("sets", "Whole Word Learning", "Set 1", "cat,train", "not taught yet")]
    [InlineData("sentences", "The cat can nap", "Sentence", "The cat can roar", "not taught yet")]
    [InlineData("openingexperiencegames", "Polly", "Set", "s,sh", "not every accent has: sh")]
    [InlineData("platformflow", "1", "Set", "5", "no set")]
    [InlineData("platformflow", "1", "Set", "5", "too seldom in two months")]
    [InlineData("platformflow", "1", "Index", "2", "not the position")]
    [InlineData("platformflow", "1", "Pillar", "Maths", "no game serves")]
    [InlineData("platformflow", "1", "Competency", "Counting Backwards", "before it counts on")]
    [InlineData("platformflow", "4", "GameFunction", "P", "more than a repeat")]
    [InlineData("puzzlebotflow", "1", "Competency", "Maze", "no game serves")]
    [InlineData("FlowRulesNormal", "B", "startIndex", "102", "stage rules disagree")]
    [InlineData("FlowRulesNormal", "B", "startIndex", "102", "children would jump")]
    [InlineData("games", "Polly", "Subject", "", "loading drops")]
    [InlineData("games", "Polly", "Skill", "first sounds", "title case")]
    [InlineData("games", "Polly", "Template", "Quince", "no template")]
    [InlineData("games", "Polly", "Game Name", "Poly", "no colours")]
    [InlineData("games", "Polly", "Stage", "B", "two rows for one offer")]
    [InlineData("games", "Robo Repeat", "Skill", "Bells", "too few noises")]
    [InlineData("colorcodes", "Polly", "BaseColor", "#E25A3E", "for two things")]
    [InlineData("coloroutline", "#2B2340", "Outline", "#5B3C66", "no outline sets off")]
    [InlineData("Script", "CurriculumUK/Literacy/Whole Words/car", "Ipa", "car!", "not IPA")]
    [InlineData("Script", "CurriculumUK/Literacy/Whole Words/car", "Ipa", "kɑɹ", "does not speak")]
    [InlineData("Script", "CurriculumUK/Literacy/Phonemes/m", "Ipa", "mə", "a vowel behind")]
    [InlineData("Script", "CurriculumUS/Maths/Numbers/Normal/12", "Text", "twenty", "says \"twenty\"")]
    [InlineData("Script", "CurriculumUK/Maths/Colors/red", "Ipa", "ɡɹiːn", "is spoken in two ways")]
    [InlineData("Script", "CurriculumUK/Literacy/Syllables/rabbit2", "Ipa", "bət", "its beats do not make it")]
    [InlineData("Script", "CurriculumUS/Literacy/Growing Word Chunks/ca", "Ipa", "kɑ", "grows by other sounds")]
    [InlineData("curriculumdata_us", "rabbit", "phoneme breakdown", "r/a/d/i/t", "its sounds do not make it")]
    [InlineData("Script", "CurriculumUK/Literacy/Letter Blends/at", "Ipa", "æd", "is not heard in it")]
    [InlineData("numbers", "14", "Word", "forty", "is not its word")]
    [InlineData("numbers", "74", "Type", "Ones", "of another kind")]
    [InlineData("shapes", "octagon", "Audio", "circle", "another name")]
    [InlineData("sightwords", "now", "Sight Word", "big", "twice in sightwords: big")]
    [InlineData(
        "curriculumdata_uk",
        "milk",
        "Phoneme segmentation - Consonant Digraphs",
        "ch",
        "digraph that it lacks"
    )]
    [InlineData("colors", "Green", "Hexcode", "#D93F31", "is not that colour")]
    public void A_wrong_cell_is_found(string table, string firstCell, string column, string cell, string fault)
    {
        stock[table].First(row => row.Values.First() == firstCell)[column] = cell;

        AssertFound(fault);
    }

    [Theory]
    [InlineData("CurriculumImages/Flashcards/cat.webp")]
    [InlineData("CurriculumImages/Numbers/30.webp")]
    [InlineData("CurriculumAUS/Literacy/Whole Words/cat.ogg")]
    [InlineData("CurriculumUK/Literacy/Letter Blends/sh.ogg")]
    [InlineData("CurriculumUS/Literacy/Syllables/rabbit2.ogg")]
    [InlineData("CurriculumUS/Literacy/Growing Word Chunks/ca.ogg")]
    [InlineData("CurriculumSentences/1/The cat can nap/nap.ogg")]
    public void A_file_is_missed_even_if_the_recording_script_forgets_it_too(string file)
    {
        stock.Files.Remove(file);
        stock.Script.Clear();

        AssertFound($"missing: {file}", $"the index is stale: {file}");
    }

    [Fact]
    public void A_misnamed_clip_is_found()
    {
        stock.Files.Add("CurriculumUS/Literacy/Whole Words/Cat.ogg");

        AssertFound("no table asks for", "the index is stale");
    }

    [Fact]
    public void An_empty_table_is_found()
    {
        stock["rhymes"].Clear();

        AssertFound("rhymes is empty");
    }

    void AssertFound(params string[] expected) =>
        Assert.All(expected, fault => Assert.Contains(Found(), found => found.Contains(fault)));

    IEnumerable<string> Found()
    {
        // The other checks rely on the columns.
        var misshapen = Table.All.SelectMany(table => table.Faults(stock[table.Name])).ToList();
        Func<Stock, IEnumerable<string>>[] checks =
        [
            WordCheck.Faults,
            SetCheck.Faults,
            FlowCheck.Faults,
            GameCheck.Faults,
            MediaCheck.Faults,
            TeacherCheck.Faults,
        ];
        return misshapen.Count > 0 ? misshapen : checks.SelectMany(check => check(stock));
    }
}
