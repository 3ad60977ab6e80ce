namespace Corvanta.Vadavizeza.Curriculum;

// Choosing and building off the game thread. A worker is lent the tables, dice of its own and a draft of the child.
public sealed partial class DataSystem
{
    /// <summary><see cref="GetGamesToPlay"/> on a worker. The offer counts when it arrives.</summary>
    public static Task<(List<GameData> games, List<string> set, int rowIndex)> ChooseGames() => Choose(GetGamesToPlay);

    /// <summary><see cref="GetPuzzleBotGamesToPlay"/> on a worker. The offer counts when it arrives.</summary>
    public static Task<List<GameData>> ChoosePuzzleBotGames() => Choose(GetPuzzleBotGamesToPlay);

    /// <summary>A game of the first row, built or not, of which nothing is remembered.</summary>
    internal static async Task<GameData?> ChooseOnTrial()
    {
        var (game, _) = await Draft(
            Child.Snapshot(),
            () =>
                Flow is [var row, ..] && Lesson.Of(row) is { InTable: [_, ..] } lesson
                    ? lesson.Prepare(Shortlist.Choose(lesson.InTable)[0])
                    : null
        );
        return game;
    }

    internal static Task<T> BuildOnWorker<T>(Func<T> build) =>
        OnWorker(new() { User = user is null ? null : user with { }, IsDraft = true }, build);

    static async Task<T> Choose<T>(Func<T> choose)
    {
        while (true)
        {
            var snapshot = Child.Snapshot();
            var (offer, draft) = await Draft(snapshot, choose);
            // What the child has done meanwhile must not be lost, so then the choice is made again.
            if (Child.Snapshot() != snapshot)
                continue;
            var stageBefore = CurrentStage;
            Child.Adopt(draft);
            AnnounceStageAfter(stageBefore);
            SavePlatformFlow();
            return offer;
        }
    }

    static Task<(T Result, Pupil Draft)> Draft<T>(string snapshot, Func<T> choose)
    {
        var draft = new Pupil { IsDraft = true };
        return OnWorker(
            draft,
            () =>
            {
                draft.Restore(snapshot);
                return (choose(), draft);
            }
        );
    }

    static Task<T> OnWorker<T>(Pupil draft, Func<T> work) =>
        Workers.RunWith(
            [
                draft,
                new State { Controller = curriculumController },
                TablesForWorker(),
                RandomGenerator.ForWorker(),
                QuestionMedia.ForWorker(),
            ],
            work
        );
}
