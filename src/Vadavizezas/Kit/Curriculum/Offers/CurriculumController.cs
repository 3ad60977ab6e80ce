using System.Diagnostics.CodeAnalysis;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>
/// Decides which games come next. All that outlives an offer is in the child's records; the rows of games whose scenes
/// are not built are passed over.
/// </summary>
[SuppressMessage("Performance", "CA1822", Justification = "There is one only while somebody is playing.")]
public sealed class CurriculumController
{
    /// <summary>Never held against a child who leaves it.</summary>
    public const string PuzzleBot = "PuzzleBot";

    /// <summary>A child who has been offered one of these rows moves on past it, so the row after it is never offered.</summary>
    internal static readonly int[] SkippedIndices = [0, 3, 5, 6, 11, 26, 33, 67, 70, 71, 82, 263, 274, 283];

    static List<CurriculumFlowData> Flow => DataSystem.Flow;

    /// <summary>Puzzle bots come when a mission area asks for one, never by the curriculum's wish.</summary>
    public bool CanPlayPuzzleBot() => false;

    public void GameSceneLoaded(string gameName, bool isPuzzleBot) => DataSystem.OnGamePlayed(gameName, isPuzzleBot);

    public void OnGameCompletion(string gameName, bool isComplete)
    {
        if (isComplete)
            DataSystem.SetGameCompleted(gameName);
        else
            DataSystem.SetGameLeft(gameName);
    }

    public (List<GameData> games, List<string> set, int rowIndex) GetGamesToPlayNext()
    {
        var trace = $"<color=red>Curriculum flow - </color> {DataSystem.CurriculumIndex + 1}";
        if (!Enumerable.Range(0, Flow.Count).Any(IsPlayable))
        {
            Log.Warning("No game can be offered: none of the curriculum's games is built, or its tables are missing.");
            return ([], [], -1);
        }
        if (OfferOnceMore() is { } again)
            return again;
        CheckLastSession();
        DataSystem.OfferedAgain = null;
        var row = CheckSkippedCompetency() ?? Advance() ?? RowToRevise();
        var lesson = LessonAt(row);
        var games = PresentGames(lesson, Shortlist.Choose(lesson.Playable), row);
        Log.Info($"{trace}{Trace(games)}\n sets {lesson.Set.Count}");
        return (games, [.. lesson.Set], row);
    }

    public List<GameData> GetPBGameToPlayNext()
    {
        if (
            DataSystem.GetNextPuzzleBotInFlow() is not { } row
            || FlowLesson.Of(row) is not { Playable: [_, ..] } lesson
        )
        {
            Log.Warning(
                $"No puzzle can be offered in stage \"{DataUtility.GetStage()}\": none is built, or it has none."
            );
            return [];
        }
        var games = PresentGames(lesson, Shortlist.LeastPlayed(lesson.Playable), DataSystem.CurriculumIndex);
        if (games[0].GameFunction.BucketExists("T"))
            games[0].GameFunction.SelectBucket("T");
        Log.Info(
            $"<color=red>Curriculum flow - </color> {row.Index}\n Present Puzzle bot Game for {row.Index} "
                + $"{row.Competency} {row.Stage}{Trace(games)}"
        );
        return games;
    }

    // The child was called away during a game: that is no verdict, and once it finds the same two again. So it does if it has
    // not answered yet.
    static (List<GameData> games, List<string> set, int rowIndex)? OfferOnceMore()
    {
        var offered = DataSystem.LastPickedGames;
        var cutOff = offered.Find(picked => picked is { IsPlayed: true, IsCompleted: false, IsLeft: false });
        var first = cutOff ?? offered.Find(picked => picked.GameName != PuzzleBot);
        if (first == null || !IsPlayable(first.rowIndex))
            return null;
        if (
            cutOff == null
                ? offered.Exists(picked => picked.IsRefused || picked.IsPlayed)
                : cutOff.GameName == DataSystem.OfferedAgain
        )
            return null;
        List<GameData> games =
        [
            .. offered
                .Where(picked => picked.rowIndex == first.rowIndex)
                .OrderBy(picked => picked != first)
                .Select(Again)
                .OfType<GameData>(),
        ];
        if (games.FirstOrDefault()?.Game != first.GameName)
            return null;
        DataSystem.ClearLastPickedGames();
        DataSystem.OfferedAgain = cutOff?.GameName ?? DataSystem.OfferedAgain;
        Log.Info($"Offered once more:{Trace(games)}");
        return (games, [.. LessonAt(first.rowIndex).Set], first.rowIndex);
    }

    // Its second game may have been borrowed from another row.
    static GameData? Again(LastPickedGameData picked)
    {
        foreach (var row in Enumerable.Range(0, Flow.Count).OrderBy(row => Math.Abs(row - picked.rowIndex)))
        {
            if (Flow[row].Competency != picked.Competency)
                continue;
            var lesson = LessonAt(row);
            if (lesson.Playable.Find(game => game.Game == picked.GameName) is { } game)
                return lesson.Prepare(game);
        }
        return null;
    }

    // Only the game that was opened counts. If none was, the child has refused them all.
    static void CheckLastSession()
    {
        var offered = DataSystem.LastPickedGames;
        foreach (var picked in offered.Find(picked => picked.IsPlayed) is { } played ? [played] : offered)
        {
            if (picked is { IsPlayed: true, IsCompleted: true })
                DataSystem.RemoveFromBlacklist(picked.GameName);
            else if (picked.GameName != PuzzleBot)
            {
                // Who has played, and was called away once more, meets it again after something else.
                if (picked is { IsPlayed: false } or { IsLeft: true })
                    DataSystem.AddBlacklistedGame(picked.GameName);
                // Who has come back to it, and has left it once more, cannot do it yet. The flow brings the like of it anyway.
                var rowsSince = Enumerable
                    .Range(0, DataSystem.CurriculumIndex)
                    .Skip(picked.rowIndex)
                    .Except(SkippedIndices);
                if (!picked.IsLeft || !rowsSince.Any())
                    DataSystem.SetTempSkippedCompetency(picked.Competency, picked.rowIndex);
            }
        }
        DataSystem.ClearLastPickedGames();
    }

    // What was left just now joins the list after this, so something else comes in between.
    static int? CheckSkippedCompetency()
    {
        int? row = null;
        // Who has just left something meets something new, or two such things would take turns for ever.
        var hasLeft = DataSystem.TempSkippedCompetency is { competency.Length: > 0 };
        while (!hasLeft && row == null && DataUtility.skippedCompetencies.Count > 0)
        {
            var (competency, rowIndex) = DataSystem.GetSkippedCompetency();
            DataSystem.RemoveFromSkippedCompetency(competency);
            if (!string.IsNullOrEmpty(competency) && IsPlayable(rowIndex))
                row = rowIndex;
        }
        if (DataSystem.TempSkippedCompetency is { competency.Length: > 0 } left)
            DataSystem.AddNewSkippedCompetency(left.competency, left.rowIndex);
        DataSystem.ResetTempSkippedCompetency();
        DataSystem.SavePlatformFlow();
        return row;
    }

    // With rows ahead but nothing to play in them, the child keeps its place until their games are built.
    static int? Advance()
    {
        var next = DataSystem.CurriculumIndex + 1;
        for (var row = next; row < Flow.Count; row++)
        {
            if (!IsForChild(Flow[row]) || !IsPlayable(row))
                continue;
            if (row > next)
                Log.Info("<color=red>Game count is zero - Go to the next row!</color>");
            DataSystem.AdvanceTo(row);
            return row;
        }
        if (next >= Flow.Count)
        {
            DataSystem.GetNextCompetencyInFlow();
            Log.Info("<color=red>send kid to origins</color>");
        }
        return null;
    }

    // Who began at an earlier door has learnt there what others learn here.
    static bool IsForChild(CurriculumFlowData row) =>
        row.Door == "" || row.Door.Contains(DataSystem.Bucket, StringComparison.OrdinalIgnoreCase);

    static int RowToRevise()
    {
        const int recent = 20;
        return Enumerable.Range(0, Flow.Count).Reverse().Where(IsPlayable).Take(recent).ToList().Random();
    }

    static List<GameData> PresentGames(FlowLesson lesson, List<GameData> chosen, int row)
    {
        DataSystem.SkipIgnoredIndices(SkippedIndices);
        var games = chosen.ConvertAll(lesson.Prepare);
        Log.Info($"gamesToPresent.Count :: {games.Count}");
        if (chosen is not [var only])
            return games;
        // A scene that is not built yet, or a game that has several dresses, must not cost the child the rows that borrowing
        // moves it past.
        var isOne = lesson.InTable.TrueForAll(game => game.Game == only.Game);
        if (((isOne ? SecondGame.FromLaterRow(only) : null) ?? SecondGame.FromNearestRow(only, row)) is { } second)
            games.Add(second);
        else
            Log.Warning($"\"{only.Game}\" is offered alone: no other game of the curriculum is built.");
        return games;
    }

    static bool IsPlayable(int row) => row >= 0 && row < Flow.Count && LessonAt(row).Playable.Count > 0;

    static FlowLesson LessonAt(int row) => FlowLesson.Of(Flow[row]);

    static string Trace(List<GameData> games) =>
        string.Concat(games.Select(game => $"\n {game.Game} {game.PlayedCount}"));
}
