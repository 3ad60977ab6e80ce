namespace Corvanta.Game.Tests;

/// <summary>Children who play the real curriculum from their first game to their graduation, without any scene.</summary>
sealed class School : IDisposable
{
    const int MostOffers = 3000;

    static readonly string[] accents = ["AUS", "UK", "US"];
    static readonly string[] buckets = ["A", "C", "E"];

    readonly Rehearsal show = new();
    readonly HashSet<int> rowsOffered = [];
    readonly HashSet<string> gamesOffered = [];
    readonly HashSet<string> offeredToChild = [];
    readonly Dictionary<string, List<string>> ahead = [];
    readonly Dictionary<(string Game, string Place), GameData> met = [];
    readonly List<string> stagesEntered = [];

    public School(Func<string, bool> isBuilt)
    {
        show.Finish(DataSystem.InitializeDummyUser());
        foreach (var name in DataSystem.AllGames.GameData.Select(game => game.Game).Distinct().Where(isBuilt))
            show.Write(name, () => { });
        // Another accent has the tables read again, and the first games chosen among those that are built by now.
        DataUtility.user!.Accent = "US";
        show.Finish(DataSystem.InitializeCurriculumData());
        DataSystem.OnStageUpgrade += stagesEntered.Add;
    }

    public SortedSet<string> Faults { get; } = [];

    public IReadOnlyCollection<string> Built => show.Theatre.Options.Repertoire.Names;

    public List<string> Warnings => show.Take(Severity.Warning);

    /// <summary>Of the games that a new child plays first. Several may stand for one place.</summary>
    public static IEnumerable<OEGameData> OpeningRows =>
        DataSystem
            .GetOpeningExperienceGameData()
            .Where(row => FlowLesson.IsBuilt(row) && row.Bucket.Equals($"{DataSystem.GetBucket()}"));

    /// <summary>Every fifth child finishes each game; the others also leave and refuse some.</summary>
    public void Teach(int children)
    {
        Log.Enabled = false;
        foreach (var accent in accents)
        {
            DataUtility.user!.Accent = accent;
            show.Finish(DataSystem.InitializeCurriculumData());
            for (var child = 0; child < children / accents.Length; child++)
            {
                Enrol($"{accent}-{child}", buckets[child % buckets.Length]);
                PlayOpening();
                PlayThrough(isSteady: child % 5 == 0);
                AskForPuzzles();
            }
            JudgeWhatWasMet();
        }
        CheckReach();
    }

    public void Dispose() => show.Dispose();

    /// <summary>What the child who plays is asked there. Some games bring all of it themselves.</summary>
    public IEnumerable<Question> QuestionsOf(GameData game)
    {
        var (keys, data, distractors) = show.Finish(DataHandler.Instance.SetGame(game, set: null));
        return data == null || game.Template == "GameOnly"
            ? []
            : new LessonReader(game, keys, data, distractors).Read().Questions;
    }

    public void Enrol(string childId, string bucket)
    {
        (DataUtility.user!.ChildId, DataUtility.user.Bucket) = (childId, bucket);
        DataUtility.LoadPlatformFlowData(childId);
        stagesEntered.Clear();
        offeredToChild.Clear();
    }

    void PlayOpening()
    {
        foreach (var row in OpeningRows)
        {
            var game = row.Copy();
            game.WordSet = row.Set.GetOptions("");
            DataSystem.RandomizeGameOptions(ref game, "T");
            Meet(game, $"opening {row.Bucket}.{row.GameOrder}");
        }
    }

    void PlayThrough(bool isSteady)
    {
        var lastRow = DataSystem.Flow.FindLastIndex(IsPlayable);
        List<string> played = [];
        for (var offers = 0; DataSystem.CurriculumIndex < lastRow; offers++)
        {
            var position = DataSystem.CurriculumIndex;
            var (games, _, row) = DataSystem.GetGamesToPlay();
            Assert.True(
                offers < MostOffers && DataSystem.CurriculumIndex >= position,
                $"A child is stuck at row {position}."
            );
            CheckOffer(games, row);
            var (mood, name) = (isSteady ? 0 : Chance.Value, Chance.Pick(games).Game);
            if (mood >= .9f)
                continue;
            DataSystem.curriculumController!.GameSceneLoaded(name, isPuzzleBot: false);
            DataSystem.curriculumController.OnGameCompletion(name, isComplete: mood < .8f);
            played.Add(name);
        }
        if (IsWhole)
            CheckChildhood(played, isSteady);
    }

    static bool IsWhole => DataSystem.AllGames.GameData.TrueForAll(FlowLesson.IsBuilt);

    void AskForPuzzles()
    {
        if (!Built.Contains(CurriculumController.PuzzleBot))
            return;
        foreach (var stage in DataUtility.flowRulesNormal.stageData)
        {
            DataSystem.SetCurriculumIndex(stage.startIndex);
            for (var round = 0; round < 4; round++)
            {
                var puzzle = DataSystem.GetPuzzleBotGamesToPlay().FirstOrDefault();
                Need(puzzle?.Game == CurriculumController.PuzzleBot, $"Stage {stage.stage} lacks a puzzle.");
                Meet(puzzle!, $"puzzle {DataSystem.PuzzleBotIndex}");
            }
        }
    }

    void CheckOffer(List<GameData> games, int row)
    {
        rowsOffered.Add(row);
        if (
            games.DistinctBy(game => game.Game).Count(FlowLesson.IsBuilt)
            != Math.Min(2, Built.Count(name => name != CurriculumController.PuzzleBot))
        )
            Faults.Add($"Row {row} offers {string.Join(" and ", games.Select(game => game.Game))}.");
        Need(
            !games.Exists(game => game.Game == DataSystem.LastPlayedGame)
                || FlowLesson.Of(DataSystem.Flow[row]).Playable.Where(Shortlist.IsFresh).DistinctBy(GroupOf).Count()
                    < 2,
            $"Row {row} offers {DataSystem.LastPlayedGame} again, though others fit."
        );
        Need(
            games.DistinctBy(GroupOf).Count() == games.Count,
            $"Row {row} offers one game in two dresses: {string.Join(" and ", games.Select(game => game.Game))}."
        );
        foreach (var game in games)
        {
            Meet(game, $"row {row}");
            offeredToChild.UnionWith([game.Game, game.Competency]);
        }
    }

    static string GroupOf(GameData game) => DataSystem.AllGames.GameData.Find(row => row.Game == game.Game)!.GroupName;

    void Meet(GameData game, string place)
    {
        gamesOffered.Add(game.Game);
        met.TryAdd((game.Game, place), game);
    }

    // Afterwards, because building takes frames, and each frame would write a child's records to the disk.
    void JudgeWhatWasMet()
    {
        foreach (var ((name, place), game) in met)
        {
            var (keys, data, distractors) = show.Finish(DataHandler.Instance.SetGame(game, set: null));
            var round = new Round(game, data ?? [], distractors);
            if (round.Fault() is { } fault)
                Faults.Add($"{name} at {place} in {DataSystem.Accent} {fault}: {round}");
            else if (keys != null && data != null)
                foreach (var mistake in Teacher.Mistakes(new LessonReader(game, keys, data, distractors).Read()))
                    Faults.Add($"{name} at {place} in {DataSystem.Accent}: {mistake}");
        }
        met.Clear();
    }

    void CheckChildhood(List<string> played, bool isSteady)
    {
        var stages = DataUtility
            .flowRulesNormal.stageData.Select(stage => stage.stage)
            .SkipWhile(stage => stage != DataSystem.Bucket);
        Need(
            stages.Except(["A"]).SequenceEqual(stagesEntered),
            $"The stages came as {string.Join(' ', stagesEntered)}."
        );
        Need(DataSystem.CheckForGraduation(), "A child has not graduated.");
        foreach (var missed in AheadOf(DataSystem.Bucket).Except(offeredToChild))
            Faults.Add($"A child who starts in {DataSystem.Bucket} never meets {missed}.");
        if (!isSteady)
            return;
        Need(
            played.Chunk(20).SkipLast(1).All(games => games.Distinct().Count() >= 9),
            "Twenty plays hold fewer than nine games."
        );
        Need(
            !played.Zip(played.Skip(1), played.Skip(2)).Any(run => run.First == run.Second && run.Second == run.Third),
            "A game comes three times running."
        );
    }

    /// <summary>The games and competencies on the way from a starting bucket.</summary>
    List<string> AheadOf(string bucket)
    {
        if (!ahead.TryGetValue(bucket, out var found))
        {
            var start = DataUtility.flowRulesNormal.stageData.Find(stage => stage.stage == bucket)!.startIndex;
            var lessons = DataSystem.Flow.Skip(start).SelectMany(row => FlowLesson.Of(row).Playable);
            ahead[bucket] = found = [.. lessons.SelectMany(game => new[] { game.Game, game.Competency }).Distinct()];
        }
        return found;
    }

    // A child with a bucket starts at row 1, and hops over the row after each fixed position.
    void CheckReach()
    {
        var reachable = Enumerable
            .Range(1, DataSystem.Flow.Count - 1)
            .Where(row =>
                IsPlayable(DataSystem.Flow[row]) && (row == 1 || !CurriculumController.SkippedIndices.Contains(row - 1))
            );
        foreach (var row in reachable.Except(rowsOffered))
            Faults.Add($"Row {row} is never offered.");
        foreach (var game in Built.Except(gamesOffered))
            Faults.Add($"{game} is never offered.");
    }

    static bool IsPlayable(CurriculumFlowData row) => FlowLesson.Of(row).Playable.Count > 0;

    void Need(bool holds, string fault)
    {
        if (!holds)
            Faults.Add(fault);
    }
}
