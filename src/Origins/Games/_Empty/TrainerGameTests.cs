using Corvanta.Zadarid;

namespace Corvanta.Games.Trainer;

public sealed class TrainerGameTests
{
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
