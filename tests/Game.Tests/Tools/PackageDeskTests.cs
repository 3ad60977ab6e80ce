/*
 * Opens the details of the package screen and checks the report's beginning, one scene inside it,
 * and its end, where a label stands for itself.
 */
namespace Corvanta.Game.Tests;

public sealed class PackageDeskTests
{
    [Fact]
    public void The_details_list_each_scene_of_a_label_or_else_the_label_itself()
    {
        using var game = new GameRehearsal();
        // The report is expected to name this scene, so an empty one is written if the repertoire
        // has none.
        if (!game.Show.Theatre.Options.Repertoire.Names.Contains("HomeRoom"))
            game.Show.Write("HomeRoom", () => { });
        game.Open("AddressablesScreen");

        new Finger(game.Show).Tap(Find.All<Button>().Single(button => button.Object.Name == "Details"));
        game.Show.Play(2);

        var report = Find.All<TextRenderer>().Single(text => text.Object.Name == "Report").Plain;
        Assert.StartsWith("\nStageA\n1.StageA - 0 Bytes\n\nStageB\n2.StageB", report);
        Assert.Contains(".HomeRoom - 0 Bytes\n", report);
        Assert.EndsWith(".CurriculumSounds - 0 Bytes\n", report);
    }
}
