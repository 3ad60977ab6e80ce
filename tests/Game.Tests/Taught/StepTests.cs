using Corvanta.AnalyticsSystem.Zadarid;
using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>Whoever counts how far children come finds each answered question under the name that it has always had.</summary>
public sealed class StepTests
{
    const string ByWord = "GameStamper";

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
        ["GameMyReved2"] = [],
        ["GameVodudAdar&TheVirus"] = [],
    };

    public static TheoryData<string> Games =>
        AskedScenes.Among(
            App.Game.Repertoire.Names.Where(name => typeof(InGame).IsAssignableFrom(App.Game.Repertoire.ClassOf(name)))
        );

    [Theory]
    [MemberData(nameof(Games))]
    public void Each_answered_question_is_reported_once_and_under_its_name(string scene)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var questions = Find.First<PlayedGame>()!.Taught.Cast<LevelQuestion>().ToList();

        game.Show.LetPlay(Temper.Clever);

        var names = others.GetValueOrDefault(scene) ?? [.. questions.Select(NameOf)];
        Assert.Equal(
            names.Select(name => $"{scene}{name}{Constants.USER_CHILD_PROFILE_ID}").Order(),
            (new StepTrackerSaver().Load()?._completedStepIds ?? []).Order()
        );

        string NameOf(LevelQuestion question) => scene == ByWord ? question.Wanted.Text : question.Id;
    }
}
