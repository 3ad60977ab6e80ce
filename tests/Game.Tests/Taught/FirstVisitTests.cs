using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

public sealed class FirstVisitTests
{
    /// <param name="light">Comes on where the first answer is.</param>
    [Theory]
    [InlineData("GameAirDrop", "Lit")]
    [InlineData("GameTurtleSwim", "Glow")]
    public void What_is_pointed_out_to_who_has_never_played_is_not_written_down_as_known(string scene, string light)
    {
        using var game = new GameRehearsal();
        game.OpenAgain(scene, answered: 0);
        var played = Find.First<PlayedGame>()!;
        float? known = null;
        played.Answered += (_, share) => known ??= share;

        game.Show.LetPlay(Temper.Clever, until: () => played.AskedNow != null);
        game.Show.PlayUntil(() => Find.All<SpriteRenderer>().Exists(paper => paper.Object.Name == light), atMost: 100);
        game.Show.LetPlay(Temper.Clever, until: () => known != null);

        Assert.InRange(known!.Value, 0, 0.9f);
    }
}
