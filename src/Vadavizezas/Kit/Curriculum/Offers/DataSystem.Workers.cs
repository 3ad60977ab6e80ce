using Offer = (
    System.Collections.Generic.List<Corvanta.Vadavizeza.Curriculum.GameData> games,
    System.Collections.Generic.List<string> set,
    int rowIndex
);

namespace Corvanta.Vadavizeza.Curriculum;

// Choosing and building off the game thread. A worker is lent the tables, dice of its own and a draft of the child.
public sealed partial class DataSystem
{
    /// <summary><see cref="GetGamesToPlay"/> on a worker. The offer counts when it arrives.</summary>
    public static Task<Offer> ChooseGames() => Choose(GetGamesToPlay, counts: true);

    /// <summary><see cref="GetPuzzleBotGamesToPlay"/> on a worker. The offer counts when it arrives.</summary>
    public static async Task<List<GameData>> ChoosePuzzleBotGames() =>
        (await Choose(() => (GetPuzzleBotGamesToPlay(), [], -1), counts: true)).games;

    /// <summary>Games of the first row, built or not, of which nothing is remembered.</summary>
    internal static Task<Offer> ChooseOnTrial() =>
        Choose(
            () =>
                Flow is [var row, ..] && FlowLesson.Of(row) is var lesson
                    ? (Shortlist.Choose(lesson.InTable).ConvertAll(lesson.Prepare), lesson.Set, 0)
                    : ([], [], -1),
            counts: false
        );

    /// <summary>Saves the one flow record that is no progress, so that no other device takes this for news.</summary>
    internal static void SaveOnTrial() => VadavizezasProgressionDataUtility.Save(Child.Ignored);

    internal static Task<T> BuildOnWorker<T>(int seed, Func<T> build) =>
        OnWorker(
            new() { User = user is null ? null : user with { }, IsDraft = true },
            build,
            RandomGenerator.ForWorker(seed)
        );

    static async Task<Offer> Choose(Func<Offer> choose, bool counts)
    {
        while (true)
        {
            var (snapshot, draft) = (Child.Snapshot(), new Pupil { IsDraft = true });
            var offer = await OnWorker(
                draft,
                () =>
                {
                    draft.Restore(snapshot);
                    return choose();
                }
            );
            // What the child has done meanwhile must not be lost, so then the choice is made again.
            if (Child.Snapshot() != snapshot)
                continue;
            if (counts)
                Adopt(draft);
            return offer;
        }
    }

    static void Adopt(Pupil draft)
    {
        var stageBefore = CurrentStage;
        Child.Adopt(draft);
        AnnounceStageAfter(stageBefore);
        SavePlatformFlow();
    }

    static Task<T> OnWorker<T>(Pupil draft, Func<T> work, object? dice = null) =>
        Workers.RunWith(
            [
                draft,
                new State { Controller = curriculumController },
                TablesForWorker(),
                dice ?? RandomGenerator.ForWorker(),
                QuestionMedia.ForWorker(),
            ],
            work
        );
}
