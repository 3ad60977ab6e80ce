using Zadarid.Debugging.DebugToolkit.DebugTools;

namespace Corvanta.Core.Tests;

public sealed class DebugToolkitTests : IDisposable
{
    readonly ScratchFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_the_debug_setting_brings_the_panel_and_the_keys(bool debug)
    {
        using var show = Start(debug);

        Assert.Equal(
            (debug, debug),
            (DevKeys.Enabled, Find.First<DebugToolkitInterface>(includeInactive: true) != null)
        );
    }

    [Fact]
    public void Each_scene_offers_its_own_tools_and_one_that_stays_on_is_back_after_a_restart()
    {
        using (var show = Start())
        {
            var game = new Skipped();
            show.Write("GameTiles", () => new StageObject("Frame").Add(game));
            show.Write("Garden", () => { });
            show.Open("GameTiles");
            Switch(show, "Debug tools");
            Assert.False(Switch(show, "Skip Game").IsOn);
            Assert.True(Switch(show, "Memory").IsOn);
            Assert.Equal(1, game.Skips);

            show.Open("Garden");
            Assert.Empty(Find.All<DebugToolEntry>());
            Switch(show, "Debug tools");
            Assert.True(Assert.Single(Find.All<DebugToolEntry>()).Object.Need<Toggle>().IsOn);
        }

        using var next = Start();
        Assert.Single(Find.All<CVHeapUsageDisplay>());
    }

    [Fact]
    public void Forgetting_a_tool_leaves_one_with_a_longer_name_alone()
    {
        using var show = new Rehearsal();
        var empty = new Template("Tool", _ => { });
        IDebugTool[] tools = [new TemplateDebugTool("Select Game", empty), new TemplateDebugTool("Game", empty)];

        Array.ForEach(tools, tool => tool.Load());
        tools[1].Unload();

        Assert.Equal([true, false], tools.Select(DebugToolFactory.IsLoaded));
        Assert.Equal(1, DebugToolFactory.DebugToolsObject.ChildCount);
    }

    [Theory]
    [InlineData("Words", 3, """[{"Completed":0,"Stars":2},{"Completed":0,"Started":0},{"Completed":1,"Started":1}]""")]
    [InlineData("STEM", 3, """[{"Completed":1,"Stars":2,"Started":1}]""")]
    [InlineData("Words", 0, """[{"Completed":0,"Stars":2}]""")]
    public void Grading_up_marks_one_grade_and_keeps_the_rest_of_the_file(string subject, int grade, string grades)
    {
        using var show = new Rehearsal();
        var file = Path.Combine(Folders.Data, "u1", "ada", "GameTiles.json");
        Files.Save(file, """{"CurrentGrade":1,"GradeList":[{"Completed":0,"Stars":2}]}""");
        var saved = new GradeUp("u1", "ada");

        saved.Mark(Assert.Single(saved.Games), done: true, grade, new([new("GameTiles", subject)]));

        Assert.Equal($$"""{"CurrentGrade":1,"GradeList":{{grades}}}""", Files.ReadText(file));
    }

    static Toggle Switch(Rehearsal show, string label)
    {
        var toggle = Find.Named($"{label}/{label}")!.Need<Toggle>();
        new Finger(show).Tap(toggle);
        show.Step(2);
        return toggle;
    }

    Rehearsal Start(bool debug = true)
    {
        var show = new Rehearsal(Repertoire.Of(typeof(StartUp).Assembly), folder.Path);
        GameSettings.Current = new() { Debug = debug };
        show.Finish(StartUp.Services());
        return show;
    }

    sealed class Skipped : Component, ISkippableGame
    {
        public int Skips { get; private set; }

        public void DebugToolSkipGame() => Skips++;
    }
}
