namespace Corvanta.Game.Tests;

public sealed class EverySceneTests
{
    public static TheoryData<string> Names => AskedScenes.Among(App.Game.Repertoire.Names);

    /// <summary>Finds wrong names of states, clips and operations, missing files, and pictures left out of the needs.</summary>
    [Theory(SkipTestWithoutData = true)]
    [MemberData(nameof(Names))]
    public void It_opens_by_itself_and_shows_something_without_a_complaint(string name)
    {
        using var game = new GameRehearsal();
        using var painter = new Painter();
        game.Open(name);

        for (var second = 0; second < 3; second++)
        {
            game.Show.Play(1);
            painter.Photograph(64, 40).Dispose();
        }

        Assert.Contains(Find.All<Renderer>(), picture => picture.IsInView);
        Assert.Empty(game.Show.Take(Severity.Warning));
    }
}
