namespace Corvanta.Vadavizezas.Tests.Curriculum;

/// <summary>The real tables and media, and a template to build with.</summary>
sealed class QuestionBench : IDisposable
{
    readonly GameRehearsal rehearsal = GameRehearsal.Started();
    readonly DataTemplate template;

    public QuestionBench(string accent = "US")
    {
        DataSystem.SetUserData("", "", "child", accent, "Ada");
        Show.Finish(DataSystem.InitializePlatformFlowData());
        template = new();
    }

    public Rehearsal Show => rehearsal.Show;

    public (string[] Keys, Dictionary<string, Dynamic> Data) Build(GameData game)
    {
        (string[], Dictionary<string, Dynamic>) built = default;
        Show.Finish(template.GetCurriculumData(game, game.WordSet, null, (keys, data) => built = (keys, data!)));
        return built;
    }

    public void Dispose() => rehearsal.Dispose();
}
