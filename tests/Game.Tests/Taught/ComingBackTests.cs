using Corvanta.Vadavizeza;
using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>Whoever is called away finds what it had done, and nothing else.</summary>
public sealed class ComingBackTests
{
    public static TheoryData<string> Games => AskedScenes.Among(App.Game.Repertoire.Names.Where(HasLesson));

    static OriginDataSystem.Data.Grade Level =>
        OriginDataSystem.DataSystem.GetCurrentGameData()!.GetGradeDataForCurrentGradeIndex();

    [Theory]
    [MemberData(nameof(Games))]
    public void A_game_that_is_left_after_each_answer_asks_only_the_others_and_is_won_once(string scene)
    {
        using var game = new GameRehearsal();
        List<string> faults = [];
        List<string> taught = [];
        List<string> done = [];
        while (faults.Count == 0)
        {
            game.Open(scene);
            var played = Find.First<PlayedGame>()!;
            taught = taught is [] ? NamesOf(played.Taught) : taught;
            if (!NamesOf(played.Taught).SequenceEqual(taught))
                faults.Add($"{string.Join(", ", taught)} became {string.Join(", ", NamesOf(played.Taught))}.");
            if (!NamesOf(played.Done).SequenceEqual(done))
                faults.Add($"{string.Join(", ", done)} was done, and {string.Join(", ", NamesOf(played.Done))} is.");
            game.Show.LetPlay(Temper.Clever, until: () => played.Done.Count > done.Count || IsWon(played));
            var asked = played.Taught.CountBy(played.NameOf).ToDictionary();
            foreach (var (name, times) in played.Bookmark.Answered.CountBy(name => name))
                if (times > asked.GetValueOrDefault(name, 1))
                    faults.Add($"{name} was asked {times} times.");
            if (IsWon(played))
                break;
            if (played.Done.Count <= done.Count)
                faults.Add($"After {done.Count} answers there was nothing to answer.");
            done = NamesOf(played.Done);
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
        if (Find.First<PlayedGame>() is InGame)
            Assert.Equal(1, Level.Completed);
        // One game reports more than it has room to ask.
        if (Find.First<MiniGame>() is { } lesson && lesson.Analytics.Questions.Count == lesson.Taught.Count())
            Assert.Equal(1, DataHandler.Instance.GetAnalyticsData().GetAllData()!.BotCollected);

        game.Show.LetPlay(Temper.Clever);
        game.Open(scene);
        Assert.Empty(Find.First<PlayedGame>()!.Done);
        if (Find.First<PlayedGame>() is InGame)
            Assert.Equal(1, Level.Completed);
    }

    [Fact]
    public void A_child_that_is_called_away_after_an_answer_is_offered_the_game_once_more_and_goes_on()
    {
        using var game = GameRehearsal.Started();
        game.Show.Finish(DataSystem.InitializeDummyUser());
        var played = PlayOffer();
        game.Show.LetPlay(Temper.Clever, until: () => played.Done.Count == 1);
        var (scene, taught) = (Scenes.Active.Name, NamesOf(played.Taught));
        Leave();
        // What counts is what was written down.
        VadavizezasProgressionDataUtility.ClearCache();
        DataUtility.LoadPlatformFlowData(DataSystem.ChildId);

        played = PlayOffer();

        Assert.Equal((scene, 1), (Scenes.Active.Name, played.Done.Count));
        Assert.Equal(taught, NamesOf(played.Taught));
        Leave();
        Assert.DoesNotContain(DataSystem.GetGamesToPlay().games, offered => offered.Game == scene);

        MiniGame PlayOffer()
        {
            var offered = DataSystem.GetGamesToPlay().games[0];
            game.Show.Finish(DataHandler.Instance.SetGame(offered, set: null));
            game.Show.Open(offered.Game);
            return Find.First<MiniGame>()!;
        }

        void Leave()
        {
            Find.First<MiniGame>()!.Back.OnBackToMissionArea();
            game.Show.Play(3);
        }
    }

    // Where one question takes many deeds, these are kept.
    [Theory]
    [InlineData("Bug Drive", 20)]
    [InlineData("Castle Bells", 30)]
    [InlineData("Energy Girl", 22)]
    [InlineData("Farm Jump", 20)]
    [InlineData("Gingerbread Jump", 25)]
    [InlineData("Gingerbread Pattern", 25)]
    [InlineData("Hero Door", 20)]
    [InlineData("Number Train", 25)]
    [InlineData("Split Messenger", 22)]
    public void Who_is_called_away_again_and_again_comes_to_the_end_all_the_same(string scene, float seconds)
    {
        const int visits = 8;
        using var game = new GameRehearsal();
        PlayedGame played;
        var visit = 0;
        do
        {
            game.Open(scene);
            played = Find.First<PlayedGame>()!;
            var end = Clock.Time + seconds;
            game.Show.LetPlay(Temper.Clever, until: () => Clock.Time >= end || IsWon(played));
        } while (!IsWon(played) && ++visit < visits);

        Assert.InRange(visit, 1, visits - 1);
    }

    [Theory]
    [InlineData("Crab Bubbles")]
    [InlineData("GameWormy")]
    public void Again_in_the_pause_menu_begins_anew_with_the_same_questions(string scene)
    {
        using var bench = new FrameBench(scene);
        bench.Begin();
        var left = Find.First<PlayedGame>()!;
        var taught = NamesOf(left.Taught);
        bench.Show.LetPlay(Temper.Clever, until: () => left.Done.Count == 1);

        bench.Pause();
        bench.Tap("again");
        bench.Show.PlayUntil(() => left.IsDestroyed && Find.First<PlayedGame>() != null);

        var begun = Find.First<PlayedGame>()!;
        Assert.Empty(begun.Done);
        Assert.Equal(taught, NamesOf(begun.Taught));
    }

    static bool HasLesson(string scene) =>
        App.Game.Repertoire.ClassOf(scene) is { } storyboard
        && (
            storyboard.IsSubclassOf(typeof(InGame))
            || storyboard.IsSubclassOf(typeof(MiniGame))
                && storyboard.IsDefined(typeof(NeedsLessonAttribute), inherit: true)
        );

    static bool IsWon(PlayedGame game) => game is InGame ? InGame.IsWon : game.IsComplete;

    static List<string> NamesOf(IEnumerable<Question> questions) => [.. questions.Select(question => $"{question}")];
}
