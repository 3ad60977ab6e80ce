namespace Corvanta.Vadavizezas.Tests.Curriculum;

/// <summary>What the simulated children never meet, because no table asks for it yet.</summary>
public sealed class ContentTests : IDisposable
{
    readonly Rehearsal show = new();

    public ContentTests() => show.Finish(DataSystem.InitializeDummyUser());

    public void Dispose() => show.Dispose();

    [Theory]
    [InlineData("5", "2*", 6, 2)]
    [InlineData("0", "3*", 0, 0)]
    [InlineData("3", "0*", 0, 0)]
    [InlineData("4", "2", 8, 8)]
    [InlineData("9", "2", 10, 10)]
    public void Items_repeat_only_where_the_units_say_so(string questions, string units, int items, int different)
    {
        var numbers = DataSystem.GetData(Game("Number Recognition 1", questions, units), set: null)!;

        Assert.Equal((items, different), (numbers.Count, numbers.Distinct().Count()));
    }

    [Theory]
    [InlineData("Counting Up", "4-2", "2,3,4 3,4,5 4,5,6")]
    [InlineData("Counting Up", "8-10", "8,9,10")]
    [InlineData("Counting Backwards", "4", "3,2,1 4,3,2")]
    public void Runs_start_in_the_set_and_stay_within_the_limit(string competency, string set, string runs) =>
        Assert.Equal(runs, string.Join(' ', DataSystem.GetData(Game(competency, "3", "3"), [set])!.Order()));

    [Theory]
    [InlineData("Phonemesubstitutionbeginning", "cat cap")]
    [InlineData("Phonemesubstitutionmiddle", "cat cap hat")]
    [InlineData("Phonemesubstitutionend", "cat hat")]
    public void Words_share_their_sound_even_if_no_group_is_large_enough_and_the_skill_has_lost_its_capitals(
        string skill,
        string words
    )
    {
        var game = Game("Phoneme Substitution", "4", "1");
        game.Skill = skill;

        var group = DataSystem.GetPhonemesData(game, ["cat", "cap", "hat", "dog"]);

        Assert.Equal(words.Split(' ').Order(), group.Select(word => word.Word).Order());
        Assert.Empty(DataSystem.GetPhonemesData(game, ["no such word"]));
    }

    [Fact]
    public void A_letter_that_too_few_words_carry_is_never_asked_and_a_missing_word_keeps_its_place()
    {
        var game = Game("Letter Sounds", "2", "1 (2)");
        DataUtility.words.WordData = DataUtility.words.WordData.FindAll(word => word.Word is "cat" or "cap" or "dog");

        Assert.Equal(["c"], DataUtility.GetLetters(game, ["c", "d"]));
        Assert.Equal(["", "dog"], DataUtility.GetWordsByText(game, ["z", "d"], isBlend: false, set: null));
    }

    [Theory]
    [InlineData("Letter Sounds")]
    [InlineData("Letter Writing")]
    [InlineData("Letter Blends 1")]
    [InlineData("Letter Blends 2")]
    public void A_rare_letter_is_practised_as_often_as_a_common_one(string competency)
    {
        const int Lessons = 400;
        var game = Game(competency, "1", "1");
        game.VocabularyNumberOfSounds = GameCellData.Of("3,4,5");

        foreach (var set in DataUtility.sets.SetData.Where(row => row.Competency == competency).SelectMany(Sets))
        {
            var asked = Enumerable.Range(0, Lessons).SelectMany(_ => DataSystem.GetData(game, set)!).ToList();

            var fair = Lessons / set.Count;
            Assert.All(set, letter => Assert.InRange(asked.Count(letter.Equals), fair / 2, fair * 2));
        }

        static IEnumerable<List<string>> Sets(SetData row) =>
            new[] { "1", "2", "3", "4" }.Select(row.Items).Where(set => set.Count > 0);
    }

    [Theory]
    [InlineData("3", "1")]
    [InlineData("1", "3")]
    public void Letters_that_sound_the_same_are_asked_together_only_for_want_of_others(string questions, string units)
    {
        var game = Game("Letter Sounds", questions, units);

        for (var round = 0; round < 20; round++)
            Assert.NotEmpty(new[] { "c", "k" }.Except(DataUtility.GetLetters(game, ["c", "k", "s", "m"])));
        Assert.Equal(["c", "k", "s"], DataUtility.GetLetters(game, ["c", "k", "s"]).Order());
    }

    [Fact]
    public void A_child_with_another_accent_gets_other_words()
    {
        var australian = DataUtility.words;

        DataSystem.SetUserData("", "", "another", "US", "Ada");
        show.Finish(DataSystem.InitializePlatformFlowData());

        Assert.NotEqual(australian.WordData.Select(Sounds), DataUtility.words.WordData.Select(Sounds));

        static string Sounds(Data.WordData word) => word.PhonemeBreakdown;
    }

    [Fact]
    public void A_tester_narrows_the_table_down_to_the_options_of_one_game()
    {
        var filter = new GameFilter { Pillar = "Literacy", GameFunction = "T" };
        DataSystem.InitializeGamesData();
        DataSystem.FilterByPillar(filter);
        filter.Subject = DataSystem.Subjects[0];
        DataSystem.FilterBySubject(filter);
        filter.Stage = DataSystem.Stages[0];
        DataSystem.FilterByStage(filter);
        filter.Competency = DataSystem.Competencies[0];
        DataSystem.FilterByCompetency(filter);
        filter.Skill = DataSystem.Skills[0];
        DataSystem.FilterGames(filter, isPuzzleBot: false);
        var game = DataSystem.Games[0];
        game.NumberOfQuestions = GameCellData.Of("(P)1/(T)2,3");

        DataSystem.FilterByGame(filter, game.Game, gameIndex: 7);
        Assert.Equal(["2", "3"], DataSystem.Questions);

        DataSystem.FilterByGame(filter, "No such game", 0);
        Assert.Empty(DataSystem.Questions);
    }

    static GameData Game(string competency, string questions, string units) =>
        new()
        {
            Competency = competency,
            NumberOfQuestions = GameCellData.Of(questions),
            CurriculumUnits = GameCellData.Of(units),
            NumberLimitMaths = GameCellData.Of("1-10"),
            VocabularyDifficulty = GameCellData.Of("Easy"),
            VocabularyNumberOfSounds = GameCellData.Of("3"),
        };
}
