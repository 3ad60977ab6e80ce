namespace Corvanta.Vadavizezas.Tests.Curriculum;

/// <summary>A small curriculum: stage A holds the rows up to 19, B those up to 29. Row 12 comes first.</summary>
public sealed class OfferTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly List<string> upgrades = [];

    public OfferTests()
    {
        DataUtility.flowRulesNormal.stageData = [Stage("A", 1, 19), Stage("B", 20, 29), Stage("Extra", 30, 9999)];
        DataUtility.flowRulesPB.stageData = [Stage("A", 0, 1)];
        for (var row = 0; row < 32; row++)
        {
            DataSystem.Flow.Add(
                new()
                {
                    Pillar = "Literacy",
                    Stage = "A",
                    Competency = $"C{row}",
                    GameFunction = "P",
                    Set = "1",
                }
            );
            DataUtility.sets.SetData.Add(new() { Competency = $"C{row}", Set1 = GameCellData.Of($"word{row}") });
            Teach(row, "Ant", "Bee");
        }
        DataUtility.puzzleBotFlow.PuzzleBotFlowData =
        [
            new() { Stage = "A", Competency = "C-1" },
            new() { Stage = "A", Competency = "C-1" },
        ];
        Teach(-1, "PuzzleBot");
        DataSystem.InitUser();
        DataSystem.OnStageUpgrade += upgrades.Add;
        DataSystem.SetCurriculumIndex(11);
    }

    public void Dispose() => show.Dispose();

    [Theory]
    [InlineData("completes", "12 13 14 15", "")]
    [InlineData("leaves", "12 13 12 14", "Ant")]
    [InlineData("refuses", "12 13 12 14", "Ant Bee")]
    public void What_was_not_finished_comes_back_after_something_else(string child, string rows, string blacklisted)
    {
        var offered = new List<int> { Offer().Row };
        if (child != "refuses")
            Play("Ant", completes: child == "completes");

        offered.Add(Offer().Row);
        Assert.Equal(
            blacklisted,
            string.Join(' ', DataSystem.BlacklistedGames.Select(entry => entry.GameName).Order())
        );
        for (var more = 0; more < 2; more++)
        {
            Play("Ant");
            offered.Add(Offer().Row);
        }

        Assert.Equal(rows, string.Join(' ', offered));
        Assert.False(DataSystem.IsGameInBlacklist("Ant"));
    }

    [Fact]
    public void What_was_left_comes_back_also_where_the_next_row_is_never_offered()
    {
        DataSystem.SetCurriculumIndex(10);
        var offered = new List<int> { Offer().Row };

        foreach (var completes in (bool[])[false, true, false, true])
        {
            Play("Ant", completes);
            offered.Add(Offer().Row);
        }

        // Left twice, it is not forced on the child.
        Assert.Equal([11, 13, 11, 14, 15], offered);
    }

    [Fact]
    public void A_game_that_the_closing_window_has_cut_off_is_offered_again_and_counts_as_nothing()
    {
        Teach(12, "Ant");
        var offer = Offer();
        DataSystem.curriculumController!.GameSceneLoaded("Ant", isPuzzleBot: false);
        var position = DataSystem.CurriculumIndex;
        DataUtility.LoadPlatformFlowData(DataSystem.ChildId);

        Assert.Equal(offer, Offer());
        Assert.Equal(position, DataSystem.CurriculumIndex);
        Assert.Empty(DataSystem.BlacklistedGames);
        // Called away again, it meets the game after another.
        DataSystem.curriculumController!.GameSceneLoaded("Ant", isPuzzleBot: false);
        Assert.NotEqual(offer, Offer());
        Assert.Empty(DataSystem.BlacklistedGames);
        Play("Ant", completes: false);
        Offer();
        Assert.True(DataSystem.IsGameInBlacklist("Ant"));
    }

    [Fact]
    public void An_offer_that_the_child_has_not_answered_is_still_to_come()
    {
        Teach(12, "Ant");
        Offer();
        DataSystem.curriculumController!.GameSceneLoaded("Ant", isPuzzleBot: false);
        var (games, _, row) = show.Finish(DataSystem.ChooseGames());
        DataUtility.LoadPlatformFlowData(DataSystem.ChildId);

        var later = show.Finish(DataSystem.ChooseGames());

        Assert.Equal((row, games[0].Game), (later.rowIndex, later.games[0].Game));
        Assert.Empty(DataSystem.BlacklistedGames);
    }

    [Theory]
    [InlineData("blacklisted")]
    [InlineData("played last")]
    [InlineData("completed more often")]
    public void A_game_that_the_child_may_be_tired_of_makes_room_for_a_third(string reason)
    {
        Teach(12, "Ant", "Bee", "Cow");
        Action<string> tire = reason switch
        {
            "blacklisted" => DataSystem.AddBlacklistedGame,
            "played last" => name => DataSystem.OnGamePlayed(name, isPuzzleBot: false),
            _ => DataSystem.SetGameCompleted,
        };
        tire("Bee");

        for (var again = 0; again < 10; again++)
        {
            DataSystem.ClearLastPickedGames();
            DataSystem.SetCurriculumIndex(11);
            Assert.Equal("Ant:word12 Cow:word12", Offer().Games);
        }
    }

    [Fact]
    public void Of_refused_games_those_come_back_that_were_refused_longest_ago()
    {
        Teach(12, "Ant", "Bee", "Cow");
        Array.ForEach(["Ant", "Bee", "Cow", "Ant"], DataSystem.AddBlacklistedGame);

        DataSystem.SetCurriculumIndex(11);

        Assert.Equal("Bee:word12 Cow:word12", Offer().Games);
    }

    [Fact]
    public void A_borrowed_game_brings_its_own_words_and_the_jump_does_not_lose_the_new_stage()
    {
        Teach(18, "Ant");
        Teach(19, "Ant");
        DataSystem.SetCurriculumIndex(17);

        Assert.Equal((18, "Ant:word18 Bee:word20"), Offer());
        Play("Ant");

        Assert.Equal(22, Offer().Row);
        Assert.Equal(["B"], upgrades);
    }

    [Fact]
    public void Scenes_that_are_not_built_cost_no_row_that_can_be_played()
    {
        Teach(12, "Unbuilt");
        Teach(13, "Ant", "Unbuilt");

        Assert.Equal((13, "Ant:word13 Bee:word11"), Offer());
        Play("Ant");
        Assert.Equal(14, Offer().Row);
    }

    [Theory]
    [InlineData(32, 32, true)]
    [InlineData(15, 14, false)]
    public void With_nothing_ahead_the_child_revises(int rowsBuilt, int position, bool graduates)
    {
        for (var row = rowsBuilt; row < 32; row++)
            Teach(row, "Unbuilt");

        for (var offer = 0; offer < 40; offer++)
        {
            Assert.InRange(Offer().Row, 0, rowsBuilt - 1);
            Play("Ant");
        }

        Assert.Equal((position, graduates), (DataSystem.CurriculumIndex, DataSystem.CheckForGraduation()));
    }

    [Fact]
    public void Without_its_tables_the_curriculum_offers_nothing_says_so_and_moves_nobody()
    {
        DataUtility.games.GameData.Clear();
        DataSystem.AddNewSkippedCompetency("C3", 3);

        Assert.Equal((-1, ""), Offer());
        Assert.Empty(show.Finish(DataSystem.ChoosePuzzleBotGames()));

        Assert.Equal((11, 1), (DataSystem.CurriculumIndex, DataUtility.skippedCompetencies.Count));
        Assert.Equal(2, show.Take(Severity.Warning).Count);
    }

    [Fact]
    public void Puzzles_go_round_and_a_refused_one_leaves_nothing_to_trip_over()
    {
        var puzzles = new List<int>();
        for (var offer = 0; offer < 3; offer++)
        {
            Assert.Equal("PuzzleBot", show.Finish(DataSystem.ChoosePuzzleBotGames())[0].Game);
            puzzles.Add(DataSystem.PuzzleBotIndex);
        }
        var position = DataSystem.CurriculumIndex;

        Assert.Equal([0, 1, 0], puzzles);
        Assert.Equal(position + 1, Offer().Row);
        Play("Ant");
        Assert.Equal(position + 2, Offer().Row);
        Assert.False(DataSystem.IsGameInBlacklist("PuzzleBot"));
    }

    [Theory]
    [InlineData("A", 1, "")]
    [InlineData("b", 20, "B")]
    [InlineData("Z", 0, "")]
    public void A_new_child_starts_in_the_stage_of_its_bucket(string bucket, int firstRow, string upgrade)
    {
        DataUtility.user!.Bucket = bucket;
        DataUtility.LoadPlatformFlowData("new child");

        Assert.Equal(firstRow, Offer().Row);
        Assert.Equal(upgrade, string.Concat(upgrades));
    }

    [Fact]
    public void A_child_whose_age_was_wrong_starts_anew_once_and_its_games_still_count()
    {
        Assert.Equal(20, NextRowOf("b"));
        Play("Ant");
        Assert.Equal(21, NextRowOf("b"));

        Assert.Equal(1, NextRowOf("a"));
        Play("Bee");
        Assert.Equal(2, NextRowOf("a"));
        Assert.Equal(2, DataSystem.TotalGamesCompleted);

        int NextRowOf(string bucket)
        {
            (DataUtility.user!.ChildId, DataUtility.user.Bucket) = ("child", bucket);
            DataUtility.LoadPlatformFlowData("child");
            return Offer().Row;
        }
    }

    static StageData Stage(string name, int first, int last) =>
        new()
        {
            stage = name,
            startIndex = first,
            endIndex = last,
        };

    (int Row, string Games) Offer()
    {
        var (games, _, row) = show.Finish(DataSystem.ChooseGames());
        DataSystem.RefuseOffer();
        return (row, string.Join(' ', games.Select(game => $"{game.Game}:{string.Concat(game.WordSet!)}").Order()));
    }

    static void Play(string game, bool completes = true)
    {
        DataSystem.curriculumController!.GameSceneLoaded(game, isPuzzleBot: false);
        DataSystem.curriculumController.OnGameCompletion(game, completes);
    }

    void Teach(int row, params string[] games)
    {
        DataUtility.games.GameData.RemoveAll(game => game.Competency == $"C{row}");
        foreach (var name in games)
        {
            DataUtility.games.GameData.Add(
                new()
                {
                    Game = name,
                    GroupName = name,
                    Themes = name,
                    Pillar = "Literacy",
                    Stage = "A",
                    Competency = $"C{row}",
                    GameFunction = GameCellData.Of("P,T"),
                }
            );
            if (name != "Unbuilt" && !show.Theatre.Options.Repertoire.Contains(name))
                show.Write(name, () => { });
        }
    }
}
