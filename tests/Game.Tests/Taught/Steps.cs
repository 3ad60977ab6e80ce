using Corvanta.AnalyticsSystem.Zadarid;
using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>Whoever counts how far children come finds each answered question once, under the name that it has always had.</summary>
static class Steps
{
    const string ByWord = "GameStamper";
    const string OnlyInFirstGrade = "GameRevoVer";

    // Those that do not go by the names of the questions in their table.
    static readonly Dictionary<string, string[]> others = new()
    {
        ["GameVideZideOriginal"] = ["0", "1", "2"],
        ["GameEgyptianPyramids"] = ["0", "1", "2"],
        ["ZoraZovezOdu"] = ["1", "2", "3"],
        ["ZoraZovezOdu_Mayan"] = ["1", "2", "3"],
        ["ZoraZovezOdu_Tribal"] = ["1", "2", "3"],
        ["DiviDeduruduv"] = ["1", "2", "3", "4"],
        ["GameShopping_UK"] = ["1", "2", "3"],
        ["GameShopping_USA"] = ["1", "2", "3"],
        ["GameRevoVer"] = ["Space", "Sky"],
        ["GameVodudAdar&TheVirus"] = [],
    };

    public static IEnumerable<string> Faults(PlayedGame game, List<Question> questions)
    {
        var scene = game.OpenedAs;
        var names = others.GetValueOrDefault(scene) ?? [.. questions.Cast<LevelQuestion>().Select(NameOf)];
        if (scene == OnlyInFirstGrade && InGame.Grade > 1)
            names = [];
        var due = names.Select(name => $"{scene}{name}{Constants.USER_CHILD_PROFILE_ID}").Order().ToList();
        var reported = (new StepTrackerSaver().Load()?._completedStepIds ?? []).Order().ToList();
        return reported.SequenceEqual(due)
            ? []
            : [$"{string.Join(", ", reported)} is reported in place of {string.Join(", ", due)}."];

        string NameOf(LevelQuestion question) => scene == ByWord ? question.Wanted.Text : question.Id;
    }
}
