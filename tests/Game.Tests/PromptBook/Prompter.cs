using System.Text.RegularExpressions;
using Corvanta.Look.Widgets;

namespace Corvanta.Game.Tests;

/// <summary>
/// Writes a play down as it goes: what is asked, said and touched, and in brackets what has come into sight since the line
/// before. It notes no times: a game may become slower or quicker.
/// </summary>
sealed partial class Prompter
{
    const int FramesBetweenLooks = Clock.FramesPerSecond / 5;

    readonly GameRehearsal game;
    readonly List<string> page = [];
    readonly List<string> fresh = [];
    List<string> inSight = [];
    string asked = "";

    public Prompter(GameRehearsal game)
    {
        this.game = game;
        Theatre.Current.On(FrameStage.Tasks, Touch);
        Theatre.Current.On(FrameStage.EndOfFrame, Look);
    }

    public IReadOnlyList<string> Page => page;

    // Scenery and toys answer nobody's question.
    void Touch()
    {
        if (!Input.PressBegan || Picking.Front(Input.Position)?.Object is not { } touched)
            return;
        foreach (var cue in Cue.All)
            if (cue is { IsShown: true, Gesture: not null, Role: not CueRole.Toy } && touched.IsWithin(cue.Object))
            {
                Note($"touches {string.Join(' ', TextsOn(cue.Object).Prepend(cue.Object.Name))}");
                return;
            }
    }

    void Look()
    {
        if (Find.First<PlayedGame>()?.AskedNow is { } question && $"{question}" != asked)
            Note($"asks {asked = $"{question}"}");
        foreach (var line in game.Show.Take(Severity.Info))
            if (Spoken().Match(line) is { Success: true } spoken)
                Note(spoken.Groups[1].Value);
        if (Clock.Frame % FramesBetweenLooks == 0)
            LookRound();
    }

    void LookRound()
    {
        List<string> before = [.. inSight];
        inSight = [.. ThingsInSight().Order(StringComparer.Ordinal)];
        fresh.AddRange(inSight.Where(thing => !before.Remove(thing)));
    }

    void Note(string line)
    {
        if (fresh.Count > 0)
            page.Add($"  [{string.Join(", ", fresh.CountBy(thing => thing).Select(Counted))}]");
        fresh.Clear();
        page.Add(line);

        static string Counted(KeyValuePair<string, int> things) =>
            things.Value == 1 ? things.Key : $"{things.Value} × {things.Key}";
    }

    static IEnumerable<string> TextsOn(StageObject thing) =>
        thing.AllInChildren<TextRenderer>().Where(text => text.Plain != "").Select(text => $"\"{text.Plain}\"");

    static IEnumerable<string> ThingsInSight()
    {
        var covers = Find.All<PaperCover>();
        return Find.All<TextRenderer>()
            .Where(text => text.Plain != "" && Sight.Shows(text.Object))
            .Select(text => $"\"{text.Plain}\"")
            .Concat(
                Find.All<SpriteRenderer>()
                    .Where(paper => paper.Sprite != null && Sight.Shows(paper.Object))
                    .Where(paper => !covers.Exists(cover => paper.Object.IsWithin(cover.Object)))
                    .Select(paper => paper.Sprite!.Name)
            );
    }

    [GeneratedRegex(@"^.*\d s (\w[^:]*: .*)$")]
    private static partial Regex Spoken();
}
