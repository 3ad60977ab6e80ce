using Sounds = Corvanta.Games.Party.DinoBallGame.DinoBallAudioDB;

namespace Corvanta.Games.Party.DinoBallGame;

// What the balls bounce off, and all those that fall from the ceiling in the end.
public sealed partial class DinoBall
{
    const int BallsAtTheEnd = 12;
    const float SizeAtTheEnd = 0.75f;
    const float Shaking = 0.14f;

    void PutWalls()
    {
        var walls = Put("Walls", new Body(BodyKind.Fixed)).Object;
        walls.Put("Ground", new BoxCollider(40, 4), new Vector2(0, Pitch.Ground - 2));
        foreach (var side in new[] { -1, 1 })
            walls.Put("Wall", new BoxCollider(2, 60), new Vector2(side * 9, 20));
    }

    // Whoever touches one throws it up again, and a dinosaur that is tapped has them all leap.
    internal Story RainBalls()
    {
        List<Ball> rain = [];
        Item nothing = new("", null, null, null);
        SayGoodbye();
        for (var i = 0; i < BallsAtTheEnd; i++)
        {
            var column = i * 5 % BallsAtTheEnd / (BallsAtTheEnd - 1f) * 13 - 6.5f;
            var ball = Put("Falling ball", new Ball(arena, i, nothing, emblem: null), new Vector2(column, 7));
            ball.OriginalSize = new Vector3(SizeAtTheEnd);
            ball.Sized(SizeAtTheEnd).Free(new Vector2(Chance.Range(-1.5f, 1.5f), 0));
            rain.Add(ball);
            if (i % 4 == 0)
                Cheer();
            yield return Wait.Seconds(0.3f);
        }
        Cheer();
        Particles.Burst(ParticleKind.Confetti, Pitch.Ring);
        view.ZoomTo(Camera.UsualSize - Shaking, 0.6f);
        yield return Wait.Seconds(1.6f);
        yield return Wait.For(Stamp(rain));
        Routine? stamping = null;
        foreach (var player in Players)
            player.Touched += () => stamping = stamping is { IsOver: false } ? stamping : StartRoutine(Stamp(rain));
        yield return Encore.IsOver([.. Players, .. rain]);
        yield return Wait.For(Stamp(rain));
    }

    // Dinosaurs are heavy: the whole hall shakes, and all balls leap up.
    Story Stamp(List<Ball> rain)
    {
        const float landing = 0.55f;
        foreach (var player in Players)
            player.Play("stamp");
        yield return Wait.Seconds(landing);
        Sounds.SFX_BallDropped.Play();
        Sounds.SFX_Bounce.Play();
        view.Shake(Shaking, 0.4f, vibrato: 12);
        foreach (var player in Players)
            Particles.Burst(
                ParticleKind.Dust with
                {
                    Burst = 16,
                    Area = new Vector2(2, 0.1f),
                },
                player.Object.Position.AsVector2()
            );
        foreach (var ball in rain.FindAll(ball => ball.IsFree))
            ball.Free(new Vector2(Chance.Range(-2f, 2f), Chance.Range(6f, 9.5f)));
        yield return Wait.Seconds(0.9f);
    }
}
