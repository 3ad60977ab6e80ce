using Corvanta.Tools;
using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>Whatever a wild finger has done, a clever child can still finish.</summary>
public sealed class WildTests
{
    // Of the classic games, an early, a middle and the last level.
    static readonly int[] grades = [1, 15, 30];

    static readonly Temper[] unruly = [Temper.Guessing, Temper.Wild];

    /// <summary>Games in which wild fingers have found their way into a corner once.</summary>
    public static TheoryData<string, int, Temper, int> Some =>
        new()
        {
            { "Short Circuit", 1, Temper.Guessing, 1 },
            { "Short Circuit", 7, Temper.Guessing, 7 },
            { "Jurassic Race", 68, Temper.Guessing, 45 },
            { "Knight Keys", 55, Temper.Guessing, 59 },
            { "Rocket Zoom", 13, Temper.Wild, 2 },
            { "Penguin Slide", 8, Temper.Guessing, 9 },
            { "Pirate Keys", 3, Temper.Guessing, 5 },
            { "GameWormy", 1, Temper.Wild, 2 },
            { "GameShopping_UK", 5, Temper.Guessing, 102 },
            { "Halloween Candy", 2, Temper.Wild, 3 },
        };

    public static TheoryData<string, int, Temper, int> All
    {
        get
        {
            // The lessons are read in a theatre.
            using var game = new GameRehearsal();
            game.Show.Finish(Scenes.Prepare("Frog Choir"));
            var plays = new TheoryData<string, int, Temper, int>();
            foreach (var (scene, lesson) in App.Game.Repertoire.Names.Where(AskedScenes.Has).SelectMany(LessonsOf))
            foreach (var temper in unruly)
                plays.Add(scene, lesson, temper, lesson + 1);
            return plays;
        }
    }

    [Theory]
    [MemberData(nameof(Some))]
    public void A_clever_child_finishes_what_a_wild_one_has_left(string scene, int lesson, Temper temper, int seed) =>
        Play(scene, lesson, temper, seed);

    [Theory(Explicit = true, SkipTestWithoutData = true)]
    [MemberData(nameof(All), DisableDiscoveryEnumeration = true)]
    public void So_it_does_in_every_game_and_lesson(string scene, int lesson, Temper temper, int seed) =>
        Play(scene, lesson, temper, seed);

    static void Play(string scene, int lesson, Temper temper, int seed)
    {
        using var game = new GameRehearsal(seed: seed);
        Theatre.Keep<Attendance>().IsAway = true;
        game.Show.Finish(Scenes.Prepare(scene));
        if (App.Game.Repertoire.PreparationOf(scene) is NeedsLessonAttribute)
            game.Show.Finish(TrialLesson.HandOver(Lessons(scene)[lesson].Prepare(), scene));
        else
            ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild!.level = lesson;

        game.Show.Open(scene);
        game.Show.LetPlay(temper);

        var faults = game.Show.Take(Severity.Error);
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    // For each function that a lesson can ask of it, the first and the last.
    static IEnumerable<(string Scene, int Lesson)> LessonsOf(string scene)
    {
        if (App.Game.Repertoire.PreparationOf(scene) is NeedsLessonAttribute)
            return from lessons in Lessons(scene).Index().GroupBy(lesson => FunctionOf(lesson.Item))
                from lesson in new[] { lessons.First(), lessons.Last() }.Distinct()
                select (scene, lesson.Index);
        return typeof(InGame).IsAssignableFrom(App.Game.Repertoire.ClassOf(scene))
            ? grades.Select(grade => (scene, grade))
            : [];
    }

    // As in "B PL: l j v w".
    static char? FunctionOf(TrialLesson lesson) =>
        $"{lesson}".Split(' ') is [_, [var function, ..], ..] ? function : null;

    static List<TrialLesson> Lessons(string scene)
    {
        var lender = ((NeedsLessonAttribute)App.Game.Repertoire.PreparationOf(scene)!).FirstFor(scene);
        return lender.Row.Game == scene ? TrialLesson.All().FindAll(lesson => lesson.Row.Game == scene) : [lender];
    }
}
