using Sounds = Corvanta.Games.Party.DinoBallGame.DinoBallAudioDB;

namespace Corvanta.Games.Party.DinoBallGame;

// What a ball does at the hoop, and how everybody takes it.
public sealed partial class DinoBall
{
    static readonly Vector2 aboveRing = Court.Ring + new Vector2(0, 1.5f);
    static readonly Vector2 belowRing = Court.Ring - new Vector2(0, 1.9f);

    Story Score(int number)
    {
        Sounds.SFX_BallShoot.Play();
        LookAt(Court.Ring, Court.CloseUpSize);
        yield return wanted.Object.JumpTo(aboveRing, 1, 0.55f).Eased(Ease.Linear);
        Sounds.SFX_Shot.Play();
        yield return wanted.Object.MoveTo(belowRing, 0.35f).Eased(Ease.InQuad);
        hoop.Shake();
        wanted.Home = null;
        wanted.Free(new Vector2(0, -6));
        Sounds.SFX_Correct.Play();
        Particles.Burst(ParticleKind.Confetti, Court.Ring);
        yield return wish.Read();
        Sounds.SFX_ZoomOut.Play();
        LookAt(Vector2.Zero, Camera.UsualSize);
        Cheer();
        yield return number % 2 == 0 ? Say(PraiseFor()) : Guide.Say(Moment.Right);

        Sounds.SFX_SlideSports.Play();
        balls.ForEach(ball => ball.Catch());
        yield return Wait.All([
            .. balls.Select(ball =>
                ball.Object.MoveXTo(ball.Object.Position.X < 0 ? -11 : 11, 0.7f).Eased(Ease.InQuad)
            ),
        ]);
        balls.ForEach(ball => ball.Object.Destroy());
        balls.Clear();
        wish.Clear();
    }

    void LookAt(Vector2 place, float size)
    {
        view.ZoomTo(size, 0.5f);
        view.Object.MoveTo(place with { X = 0 }, 0.5f);
    }

    static Sounds PraiseFor() =>
        Chance.Value < 0.5f ? Sounds.Dialogue_CorrectAnswer_1 : Sounds.Dialogue_CorrectAnswer_2;

    // It hits the ring, and bounces off to its side.
    Story Miss(Ball ball)
    {
        using (InputController.Disabled)
        {
            misses++;
            var side = ball.Home!.Value.X < 0 ? -1 : 1;
            Sounds.SFX_BallShoot.Play();
            yield return ball.Object.JumpTo(Court.Ring + new Vector2(side * 1.3f, 0.9f), 0.9f, 0.5f).Eased(Ease.Linear);
            Sounds.SFX_Miss.Play();
            Sounds.SFX_Bounce.Play();
            hoop.Shake();
            ball.Free(new Vector2(side * 2.4f, 5));
            foreach (var dino in dinos)
                dino.Play("watch");
            var words = misses == 1 ? Say(Sounds.Dialogue_WrongAnswer) : Wait.Frame;
            Miss();
            yield return words;
            yield return Wait.While(() => ball.IsFree);
            yield return wish.Read();
            yield return ball.Read();
            if (misses == 2)
            {
                wanted.Shine();
                yield return Say(Sounds.Dialogue_WrongAnswerScaffolding);
            }
            else if (misses > 2)
                yield return ball.ScaleTo(0, 0.3f).Then(() => ball.Object.IsOn = false);
        }
        if (misses > 2)
            goingByItself = StartRoutine(GoByItself());
    }

    Story GoByItself()
    {
        yield return Wait.Seconds(UntilItGoesByItself);
        yield return Wait.Until(() => InputController.InputAvailable);
        InteractableObject.ResetCurrentObject();
        wanted.Catch();
        isFound = true;
    }

    void Cheer()
    {
        Sounds.SFX_DinoCheer.Play();
        Sounds.SFX_DinoSlideUp.Play();
        foreach (var dino in dinos)
            dino.Play("cheer");
        foreach (var (i, row) in fans.Index())
            row.JumpTo(Court.Corner, 0.35f, 0.4f).After(0.12f * i).Times(4).Then(() => Sounds.SFX_DinoSlideDown.Play());
    }

    Routine Shimmer() => StartRoutine(Shimmering());

    Story Shimmering()
    {
        foreach (var ball in balls.Where(ball => ball.Object.IsOn))
        {
            Sounds.SFX_ScaleUp.Play();
            ball.Pulse();
            yield return Wait.Seconds(0.4f);
        }
    }

    void Tell(Story words)
    {
        telling?.Stop();
        telling = StartRoutine(words);
    }

    Story Repeat()
    {
        yield return wish.Read();
        foreach (var ball in balls.Where(ball => ball.Object.IsOn))
            yield return ball.Read();
    }
}
