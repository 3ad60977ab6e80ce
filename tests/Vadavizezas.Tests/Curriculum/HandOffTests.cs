using Lists = System.Collections.Generic.Dictionary<string, Corvanta.Vadavizeza.Curriculum.Dynamic>;

namespace Corvanta.Vadavizezas.Tests.Curriculum;

public sealed class HandOffTests : IDisposable
{
    const string Doors = "Letter Doors";

    readonly Rehearsal show = new();
    readonly List<string> heard = [];
    Lists? received;

    public HandOffTests()
    {
        // The handler is there before anybody is playing.
        Handler = DataHandler.Instance;
        show.Finish(DataSystem.InitializeDummyUser());
        show.Write("Mission", () => { });
        show.Write(Doors, Cast);
        show.Write("Monster Egg", Cast);
    }

    DataHandler Handler { get; }

    public void Dispose() => show.Dispose();

    [Fact]
    public void An_offered_game_gets_its_data_again_at_a_restart_and_its_completion_counts()
    {
        var (games, _, _) = DataSystem.GetGamesToPlay();
        var (keys, data, distractors) = show.Finish(Handler.SetGame(games[0], set: ["not its own"]));
        show.Finish(Handler.SetGame(games[1], set: null));
        Handler.SetData(keys, data, distractors, games[0]);

        Open("Mission");
        Assert.False(DataSystem.IsGamePlayed(games[0].Game));
        Open(games[0].Game);
        Settings.SetInt(DataHandler.RestartingKey, 1);
        Open(games[0].Game);
        Handler.GetAnalyticsData().SetGameCompletion(true);

        Assert.Equal(["data", "colours", "data", "colours"], heard);
        Assert.Same(data, received);
        Assert.All(data!["List_Text"].List_Text!, letter => Assert.Contains(letter, games[0].WordSet!));
        Assert.Contains(
            data["List_List_Text"].List_List_Text![1][3],
            Handler.GetAnalyticsData().GetAllData()!.SessionData.Vocabulary
        );
        Assert.Equal((true, 1), (DataSystem.IsGamePlayed(games[0].Game), DataSystem.TotalGamesCompleted));
        Open("Mission");
        Open(games[0].Game);
        Assert.Equal(4, heard.Count);
    }

    [Theory]
    [InlineData("Plum", "no such letter", "no", "back", 0)]
    [InlineData("Turnip", "s", "no", "back", 1)]
    [InlineData("GameOnly", "s", "yes", "data colours distractors", 0)]
    public void A_game_with_nothing_to_ask_sends_the_child_back_unless_it_brings_its_own_content(
        string template,
        string set,
        string distractors,
        string outcome,
        int errors
    )
    {
        var game = Offered();
        (game.Template, game.Distractor) = (template, distractors);

        show.Finish(Handler.SetGame(game, [set], null, null, null, (_, _, _) => Scenes.Load(Doors)));
        show.Play(1);

        Assert.Equal(outcome, string.Join(' ', heard));
        Assert.Equal(errors, show.Take(Severity.Error).Count);
    }

    [Theory]
    [InlineData("Apple", "no", "dog hat")]
    [InlineData("Apple", "yes", "dog hat hen")]
    [InlineData("Banana", "yes", "dog hen")]
    public void Distractors_are_all_that_cannot_pass_for_the_answer(string template, string perQuestion, string wrong)
    {
        var game = Offered();
        (game.Template, game.Vocabulary, game.Distractor, game.DistractorsPerQuestion) = (
            template,
            "yes",
            "yes",
            perQuestion
        );
        (game.Competency, game.Skill) =
            template == "Apple" ? ("Simple Word Match", "None") : ("Phoneme Blends", "Phoneme Blend Creation");
        (game.NumberOfQuestions, game.CurriculumUnits) = (
            GameCellData.Of(perQuestion == "yes" ? "1" : "2"),
            GameCellData.Of("1")
        );
        (game.VocabularyDifficulty, game.VocabularyNumberOfSounds) = (GameCellData.Of("Easy"), GameCellData.Of("3"));
        game.DistractorNumber = GameCellData.Of("(T)1/(P)4,1");
        game.GameFunction.SelectOption("P");

        show.Finish(
            Handler.SetGame(
                game,
                perQuestion == "yes" ? ["cat"] : ["cat", "hen"],
                null,
                ["cat", "hat", "hen", "dog"],
                null
            )
        );

        var texts = Handler.distractorData!["List_Text"].List_Text!;
        Assert.Equal(wrong, string.Join(' ', texts.Order()));
        Assert.Equal(texts, Handler.distractorData["List_Audio"].List_Audio!.Select(clip => clip.Name));
    }

    static GameData Offered() => DataSystem.GetGamesToPlay().games.Single(game => game.Game == Doors);

    void Open(string scene)
    {
        show.Open(scene);
        show.Play(.5f);
    }

    void Cast()
    {
        new StageObject("Back").Add(new WayBack(heard));
        DataEvents.OnDataEvent.AddListener(
            (_, _, data) =>
            {
                heard.Add("data");
                received = data;
            }
        );
        DataEvents.OnColorEvent.AddListener(colours => heard.Add(colours == null ? "no colours" : "colours"));
        DataEvents.OnDistractorEvent.AddListener((_, _, _) => heard.Add("distractors"));
    }

    sealed class WayBack(List<string> heard) : Component, IWayBack
    {
        public void OnBackToMissionArea() => heard.Add("back");
    }
}
