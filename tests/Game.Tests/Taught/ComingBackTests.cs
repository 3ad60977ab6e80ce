using Corvanta.Vadavizeza;
using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>Whoever is called away finds what it had done, and nothing else.</summary>
public sealed class ComingBackTests
{
    static TheoryData<string> Games => AskedScenes.Among(App.Game.Repertoire.Names.Where(HasLesson));

    /// <summary>Of those that differ only in their dress, one.</summary>
    public static TheoryData<string> KindsOfGames =>
        [.. Games.Select(static game => game.Data).DistinctBy(App.Game.Repertoire.ClassOf)];

    /// <summary>A child is called away some five times in each.</summary>
    public static TheoryData<string, int> Journeys =>
        [.. Games.SelectMany(game => Enumerable.Range(2, 10).Select(seed => (game.Data, seed)))];

    [Theory(SkipTestWithoutData = true)]
    [MemberData(nameof(KindsOfGames))]
    public void A_game_can_be_left_at_any_second(string scene) => Leave(scene, seed: 1);

    [Theory(Explicit = true, SkipTestWithoutData = true)]
    [MemberData(nameof(Journeys))]
    public void And_at_fifty_others(string scene, int seed) => Leave(scene, seed);

    [Fact]
    public void A_game_that_cannot_go_on_from_its_notes_begins_anew()
    {
        using var game = new GameRehearsal();
        game.Open("Bug Drive");
        var left = Find.First<PlayedGame>()!;
        game.Show.LetPlay(Temper.Clever, until: () => left.Bookmark.Notes.Deeds.Count > 1);
        foreach (var deed in left.Bookmark.Notes.Deeds.Keys.ToList())
            left.Bookmark.Notes.Deeds[deed] = "?";
        left.Bookmark.Save();
        game.Restart();

        game.Open("Bug Drive");
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<PlayedGame>() is { IsComplete: true });

        Assert.Contains(game.Show.Take(Severity.Warning), static line => line.Contains("begins anew"));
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

    [Fact]
    public void What_went_wrong_with_a_question_and_what_the_hand_did_of_it_reaches_the_disk()
    {
        Answering open = new()
        {
            IsJudged = true,
            Misses = 2,
            DoneByChild = 1,
            DoneByHand = 1,
        };

        var kept = RecordJson.Read<Notebook>(RecordJson.Write(new Notebook { Open = open }))!;

        Assert.Equal(0.25f, kept.Open!.Share(chances: 4));
    }

    [Theory]
    [InlineData("Crab Bubbles")]
    [InlineData("GameWormy")]
    [InlineData("GameDivAdo")]
    [InlineData("GameShopping_UK")]
    [InlineData("GameVodudAdar&TheVirus")]
    [InlineData("VedudRedoGame")]
    [InlineData("GameRevoVer")]
    public void Again_in_the_pause_menu_begins_anew_with_the_same_questions(string scene)
    {
        using var bench = new FrameBench(scene);
        bench.Begin();
        var left = Find.First<PlayedGame>()!;
        var taught = NamesOf(left.Taught);
        bench.Show.LetPlay(Temper.Clever, until: () => left.Done.Count + left.Bookmark.Notes.Deeds.Count > 0);

        bench.Pause();
        bench.Tap("again");
        bench.Show.PlayUntil(() => left.IsDestroyed && Find.First<PlayedGame>() != null);

        var begun = Find.First<PlayedGame>()!;
        Assert.Empty(begun.Done);
        Assert.Empty(begun.Bookmark.Notes.Deeds);
        Assert.Equal(taught, NamesOf(begun.Taught));
    }

    [Theory]
    [InlineData("GameEgyptianPyramids", false)]
    [InlineData("GameVideZideOriginal", true)]
    [InlineData("ZoraZovezOdu", true)]
    public void Who_began_anew_and_is_called_away_finds_what_it_was_asked(string scene, bool isWon)
    {
        using var bench = new FrameBench(scene);
        bench.Begin();
        var left = Find.First<PlayedGame>()!;
        bench.Show.LetPlay(
            Temper.Clever,
            until: () => isWon ? InGame.IsWon : left.Done.Count + left.Bookmark.Notes.Deeds.Count > 0
        );
        bench.Pause();
        bench.Tap("again");
        bench.Show.PlayUntil(() => left.IsDestroyed && Find.First<PlayedGame>() != null);
        var begun = Find.First<PlayedGame>()!;
        var asked = PartsOf(begun);
        bench.Show.LetPlay(Temper.Clever, until: () => begun.Bookmark.Notes.Deeds.Count > 0);

        bench.Show.Open(scene);

        Assert.Equal(asked, PartsOf(Find.First<PlayedGame>()!));

        static string PartsOf(PlayedGame game) =>
            string.Join(' ', game.Taught.SelectMany(question => question.Parts).Select(part => part.Text));
    }

    [Theory]
    [InlineData("GameWormy")]
    [InlineData("Rocket Zoom")]
    [InlineData("Knight Keys")]
    public void Nobody_speaks_of_the_first_piece_once_it_is_in_its_place(string scene)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var left = Find.First<PlayedGame>()!;
        game.Show.LetPlay(Temper.Clever, until: () => left.Bookmark.Notes.Open is { HasBegun: true, Of: not "" });
        game.Restart();

        game.Open(scene);
        game.Show.PlayUntil(() => Find.First<PlayedGame>()!.Guide.HasSaid(Moment.Task), atMost: 60);
        game.Show.Play(8);

        Assert.DoesNotContain(game.Show.Lines, static line => line.Text.Contains(" first "));
    }

    static void Leave(string scene, int seed)
    {
        using var absences = new Absences(scene, seed);
        var faults = absences.Play();
        Assert.True(faults.Count == 0, $"Seed {seed}: {string.Join('\n', faults)}");
    }

    static bool HasLesson(string scene) =>
        App.Game.Repertoire.ClassOf(scene) is { } storyboard
        && (
            storyboard.IsSubclassOf(typeof(InGame))
            || storyboard.IsSubclassOf(typeof(MiniGame))
                && storyboard.IsDefined(typeof(NeedsLessonAttribute), inherit: true)
        );

    static List<string> NamesOf(IEnumerable<Question> questions) => [.. questions.Select(question => $"{question}")];
}
