using Corvanta.Zadarid;

namespace Corvanta.Games.Trainer;

public sealed class TrainerGameTests
{
    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Quiet)]
    [InlineData(Temper.Tapping)]
    [InlineData(Temper.Watching)]
    public void Every_child_plays_it_to_the_end(Temper temper)
    {
        using var game = new GameRehearsal();
        game.Open("Trainer");

        game.Show.LetPlay(temper);

        Assert.Equal((true, 6), (InGame.IsWon, InGame.Answered));
    }

    [Fact]
    public void What_is_packed_stays_in_the_suitcase()
    {
        using var game = new GameRehearsal();
        var scene = game.Open("Trainer");
        var child = PretendChild.Start(Temper.Clever, scene);
        game.Show.PlayUntil(() => InGame.Answered == 1);
        child.Object.DestroyNow();
        game.Show.Play(2);
        var packed = Find.All<Thing>().MinBy(thing => thing.Object.Position.Y)!;
        var place = packed.Object.Position;

        new Finger(game.Show).Drag(packed.Object, new Vector2(400, 800));
        game.Show.Play(1);

        Assert.Equal(place, packed.Object.Position);
    }
}
