using Sounds = Corvanta.Games.Party.DinoBallGame.DinoBallAudioDB;

namespace Corvanta.Games.Party.DinoBallGame;

// What the balls bounce off, and all those that fall from the ceiling in the end.
public sealed partial class DinoBall
{
    const int BallsAtTheEnd = 12;

    void PutWalls()
    {
        var walls = Put("Walls", new Body(BodyKind.Fixed)).Object;
        walls.Put("Ground", new BoxCollider(40, 4), new Vector2(0, Pitch.Ground - 2));
        foreach (var side in new[] { -1, 1 })
            walls.Put("Wall", new BoxCollider(2, 60), new Vector2(side * 9, 20));
    }

    // Whoever touches one throws it up again.
    internal Story RainBalls()
    {
        SayGoodbye();
        for (var i = 0; i < BallsAtTheEnd; i++)
        {
            var column = i * 5 % BallsAtTheEnd / (BallsAtTheEnd - 1f) * 13 - 6.5f;
            var ball = Put(
                "Falling ball",
                new Ball(arena.Ball(i), emblem: null, arena.Gravity),
                new Vector2(column, 7)
            );
            ball.Sized(0.75f).Free(new Vector2(Chance.Range(-1.5f, 1.5f), 0));
            if (i % 4 == 0)
                Cheer();
            yield return Wait.Seconds(0.3f);
        }
        Cheer();
        Particles.Burst(ParticleKind.Confetti, Pitch.Ring);
        yield return Wait.Seconds(3);
    }
}
