namespace Corvanta.Vadavizezas.Tests.Curriculum;

public sealed class WorkerTests
{
    [Fact]
    public void Games_are_chosen_and_built_off_the_game_thread_and_a_new_stage_is_announced_on_it()
    {
        using var show = WithAllGames();
        var counting = TrialLesson.First("Number Train").Prepare();
        DataSystem.SetCurriculumIndex(DataUtility.flowRulesNormal.GetLastIndex("A"));
        List<(string Text, bool OnGameThread)> heard = [];
        Log.Written += line => heard.Add((line.Text, show.Theatre.IsGameThread));
        DataSystem.OnStageUpgrade += stage => Log.Info($"Welcome to {stage}");

        show.Finish(DataSystem.ChooseGames());
        show.Finish(DataHandler.Instance.SetGame(counting, set: null));

        Assert.Equal([false], OnGameThread("Curriculum flow"));
        Assert.Equal([false], OnGameThread("upperbound").Distinct());
        Assert.Equal([true], OnGameThread("Welcome to B"));

        IEnumerable<bool> OnGameThread(string piece) =>
            heard.Where(line => line.Text.Contains(piece)).Select(line => line.OnGameThread);
    }

    [Fact]
    public void What_the_child_does_while_games_are_being_chosen_is_not_lost()
    {
        using var show = WithAllGames();
        var first = show.Finish(DataSystem.ChooseGames()).games[0].Game;

        var choosing = DataSystem.ChooseGames();
        DataSystem.OnGamePlayed(first, isPuzzleBot: false);
        DataSystem.SetGameCompleted(first);
        var (games, _, _) = show.Finish(choosing);

        var saved = VadavizezasProgressionDataUtility.Load<CurriculumState>();
        Assert.Equal(1, saved.TotalGamesCompleted);
        Assert.Equal(games.Select(game => game.Game), saved.LastPickedGamesData.Select(picked => picked.GameName));
        Assert.Empty(DataSystem.BlacklistedGames);
    }

    [Fact]
    public void A_seed_gives_the_same_questions_also_when_games_are_built_side_by_side()
    {
        Assert.Equal(Asked(sideBySide: false), Asked(sideBySide: true));

        static List<string> Asked(bool sideBySide)
        {
            using var show = WithAllGames();
            var games = Enumerable.Range(0, 10).SelectMany(_ => show.Finish(DataSystem.ChooseGames()).games).ToList();
            // The handler's own tables first, so that no build has to wait for them.
            show.Finish(DataHandler.Instance.BuildOnTrial());
            var builds = games.Select(game => DataHandler.Instance.SetGame(game, set: null));
            return
            [
                .. (sideBySide ? builds.ToList() : builds)
                    .Select(build => show.Finish(build).data?.GetValueOrDefault("List_Text")?.List_Text)
                    .Zip(games, (texts, game) => $"{game}: {string.Join(' ', texts ?? [])}"),
            ];
        }
    }

    static Rehearsal WithAllGames()
    {
        var show = new Rehearsal();
        show.Finish(DataSystem.InitializeDummyUser());
        foreach (var name in DataSystem.AllGames.GameData.Select(game => game.Game).Distinct())
            show.Write(name, () => { });
        return show;
    }
}
