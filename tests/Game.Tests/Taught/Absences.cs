using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>
/// A child that is called away from a game again and again, at moments of chance: by the way out, by the end of the day, or
/// by a plug that somebody pulls. It comes back each time, until the game is won.
/// </summary>
sealed class Absences(string scene, int seed) : IDisposable
{
    const int Visits = 5;
    const int VisitWithoutTouch = 2;
    const float ShortestStay = 0.5f;
    const float LongestStay = 25;
    const float LongestEnd = 3600;

    // What the child has just done is judged while the cover closes.
    const float OnTheWayOut = 1.2f;

    // Who plays wild is judged by nobody, who hammers has no time to leave, who is cunning knows nothing, and who is stubborn
    // never ends what is left to it.
    static readonly Temper[] children =
    [
        .. Enum.GetValues<Temper>().Except([Temper.Wild, Temper.Hammering, Temper.Cunning, Temper.Stubborn]),
    ];

    // Each game is met by others.
    readonly Random dice = new(scene.Aggregate(seed, static (sum, letter) => 31 * sum + letter));
    readonly List<string> faults = [];
    readonly HashSet<string> unknown = [];
    List<string>? taught;
    List<string> done = [];
    GameRehearsal game = new(seed: seed);
    int? lesson;

    /// <summary>What was wrong at a return, or at the end.</summary>
    public List<string> Play()
    {
        var isWon = false;
        for (var visit = 1; !isWon && faults.Count == 0; visit++)
        {
            var played = ComeBack(visit);
            isWon = visit == VisitWithoutTouch ? LookIn(played) : PlayAWhile(played, visit);
        }
        if (isWon)
            BeginAnew();
        return faults;
    }

    public void Dispose() => game.Dispose();

    PlayedGame ComeBack(int visit)
    {
        // One lies behind the map room, where nobody stays in the first grade.
        lesson ??= dice.Next(scene == "GameRevoVer" ? 1 : 0, EveryChildTests.Places);
        EveryChildTests.Open(game, scene, lesson.Value);
        var played = Find.First<PlayedGame>()!;
        // Who has done nothing yet is asked anything.
        if (taught == null || played.Done.Count == 0 && played.Bookmark.Notes.Deeds.Count == 0)
            taught = NamesOf(played.Taught);
        if (!NamesOf(played.Taught).SequenceEqual(taught))
            Complain($"{string.Join(", ", taught)} became {string.Join(", ", NamesOf(played.Taught))}");
        var found = NamesOf(played.Done);
        if (!found.Take(done.Count).SequenceEqual(done) || found.Count > done.Count + 1)
            Complain($"{string.Join(", ", done)} was done, and {string.Join(", ", found)} is");
        done = found;
        played.Missed += _ => unknown.Add($"{played.AskedNow}");
        return played;

        void Complain(string what) => faults.Add($"At visit {visit}, {what}.");
    }

    // True if the game was won.
    bool PlayAWhile(PlayedGame played, int visit)
    {
        var deeds = played.Bookmark.Notes.Deeds.Count;
        var isLast = visit > Visits;
        var child = children[dice.Next(children.Length)];
        var end = Clock.Time + (isLast ? LongestEnd : ShortestStay + dice.NextSingle() * (LongestStay - ShortestStay));
        var jury = new Jury(game, child);
        jury.Watch(() =>
            game.Show.LetPlay(child, until: () => Clock.Time >= end || IsWon(played), atMost: LongestEnd + 1)
        );
        faults.AddRange(
            jury.Faults(isWhole: false)
                .Select(fault => $"At visit {visit} of a {child} child in lesson {lesson}: {fault}")
        );
        if (IsWon(played))
        {
            CheckRecord(played);
            return true;
        }
        if (isLast)
            faults.Add($"At visit {visit} the game came to no end.");
        if (played.Bookmark.Notes.Open is { DoneByHand: > 0 } open)
            unknown.Add(open.Of);
        var hasPlayed =
            played.Done.Count > done.Count || played.Bookmark.Notes.Deeds.Count > deeds || played.Errors > 0;
        done = NamesOf(played.Done);
        var isWon = GoAway(played, isByButton: dice.Next(2) == 0);
        if (
            played is MiniGame
            && child is not (Temper.Watching or Temper.Quiet)
            && hasPlayed
            && !played.Bookmark.HasTried
        )
            faults.Add($"At visit {visit} the {child} child has played, and nobody has noticed.");
        return isWon;
    }

    bool LookIn(PlayedGame played)
    {
        game.Show.Play(ShortestStay + 2 * dice.NextSingle());
        var isWon = GoAway(played, isByButton: true);
        if (played.Bookmark.HasTried)
            faults.Add("The child has touched nothing, and is said to have played.");
        return isWon;
    }

    // True if the last answer was judged on the way out.
    bool GoAway(PlayedGame played, bool isByButton)
    {
        if (isByButton)
        {
            Find.First<WayOut>()!.Leave();
            game.Show.Play(OnTheWayOut);
            if (IsWon(played))
                return true;
        }
        faults.AddRange(game.Show.Take(Severity.Warning).Where(line => line.Contains("cannot go on")));
        if (dice.Next(2) == 0)
            game = game.PullPlug();
        else
            game.Restart(TimeSpan.FromDays(dice.Next(2)));
        return false;
    }

    // Nobody comes back wiser than it went. Of several questions that are open, nobody knows which was missed.
    void CheckRecord(PlayedGame played)
    {
        if (played.Has(Habit.AsksTogether))
            return;
        foreach (var answer in Answer.AllOf(played, [.. played.Taught]))
            if (answer.Share == 1 && unknown.Contains(answer.Question))
                faults.Add($"{answer.Question} was not known, and is written down as that.");
    }

    void BeginAnew()
    {
        game.Restart();
        EveryChildTests.Open(game, scene, lesson!.Value);
        if (Find.First<PlayedGame>() is { } played && (played.Done.Count > 0 || played.Bookmark.Notes.Deeds.Count > 0))
            faults.Add("The game was won, and does not begin anew.");
    }

    static bool IsWon(PlayedGame game) => game is InGame ? InGame.IsWon : game.IsComplete;

    static List<string> NamesOf(IEnumerable<Question> questions) => [.. questions.Select(question => $"{question}")];
}
