using System.Text.RegularExpressions;
using Corvanta.Tools;

namespace Corvanta.Game.Tests;

public sealed partial class FiveChildrenTests
{
    const int MostInARow = 3;
    const int SecondsInARoom = 60;

    // What else only testers see lies among the tools.
    static readonly string[] menusOfTesters =
    [
        "BeetleBotMenu",
        "CandyOptions",
        "Cast",
        "CleanBotMenu",
        "GameConopyTraceMenu",
        "VedudMenu",
    ];

    public static TheoryData<string> Names =>
        AskedScenes.Among(
            App.Game.Repertoire.Names.Except(menusOfTesters)
                .Where(name => App.Game.Repertoire.ClassOf(name)?.Assembly != typeof(GamePlayer).Assembly)
        );

    /// <summary>Each room and game has quick tests of its own; this one forgets none.</summary>
    [Theory(Explicit = true)]
    [MemberData(nameof(Names))]
    public void Every_child_plays_it_to_its_end_and_is_never_left_alone_or_told_the_same_again_and_again(string scene)
    {
        var faults = new List<string>();
        foreach (var temper in PretendPlay.FiveChildren)
            faults.AddRange(Play(scene, temper).Distinct().Select(fault => $"{scene}, {temper}: {fault}"));

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    static List<string> Play(string scene, Temper temper)
    {
        // Nobody waits for hours until a child that touches nothing has seen a whole game.
        using var game = new GameRehearsal { IsUnhurried = temper != Temper.Watching };
        game.Open(scene);
        var company = new Company(Find.First<PlayedGame>()?.Guide);
        Theatre.Current.On(FrameStage.EndOfFrame, () => company.Look(isLessonHeard: false, Clock.UnscaledDelta));
        // A room waits for whoever comes, or its show is over at some time; a game goes on by itself.
        if (temper == Temper.Watching && Find.First<PlayedGame>() == null)
            for (var second = 0; second < SecondsInARoom && !HasEnded(); second++)
                game.Show.Play(1);
        else
            Finish(game, temper, company);
        company.Faults.AddRange(game.Show.Take(Severity.Error).Concat(game.Show.Take(Severity.Warning)));
        company.Faults.AddRange(Repeated(game.Show.Take(Severity.Info)));
        return company.Faults;
    }

    static bool HasEnded()
    {
        foreach (var cue in Cue.All)
            if (cue is { IsEnd: true, IsShown: true })
                return true;
        return false;
    }

    static void Finish(GameRehearsal game, Temper temper, Company company)
    {
        try
        {
            game.Show.LetPlay(temper);
        }
        catch (TimeoutException stuck)
        {
            company.Faults.Add(stuck.Message);
        }
    }

    static IEnumerable<string> Repeated(IEnumerable<string> log)
    {
        var (line, times) = ("", 0);
        foreach (var spoken in log.Select(entry => Spoken().Match(entry)).Where(match => match.Success))
        {
            (line, times) = spoken.Value == line ? (line, times + 1) : (spoken.Value, 1);
            if (times == MostInARow + 1)
                yield return $"\"{line}\" is said more than {MostInARow} times in a row.";
        }
    }

    // 12.3 s Pellix: Hello! What is being learned may be said as often as it is asked for.
    [GeneratedRegex(@"(?<=^[\d.]+ s )(?!Curriculum)[^:]+: .+")]
    private static partial Regex Spoken();
}
