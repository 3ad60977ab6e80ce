using Sounds = Corvanta.Games.Party.DinoBallGame.DinoBallAudioDB;

namespace Corvanta.Games.Party.DinoBallGame;

// What a ball does at the hoop, and how everybody takes it.
public sealed partial class DinoBall
{
    // Two sounds that are to be compared are heard apart.
    const float BetweenWords = 0.5f;

    Story Score(int number)
    {
        FallSilentAtBoard();
        balls.FindAll(other => other != wanted && other.IsFree).ForEach(other => other.RollHome());
        Sounds.SFX_BallShoot.Play();
        LookAt(arena.CloseUpSize);
        wanted.Home = null;
        yield return Wait.For(arena.Send(wanted));
        Hoop.Shake();
        Sounds.SFX_Correct.Play();
        Particles.Burst(ParticleKind.Confetti, Pitch.Ring);
        yield return wish.Read();
        Sounds.SFX_ZoomOut.Play();
        LookAt(Camera.UsualSize);
        Cheer();
        yield return number % 2 == 0 || IsLast(number)
            ? Say(PraiseFor(number), insteadOf: Moment.Right)
            : Guide.Say(Moment.Right);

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

    // From near, the ring is in the middle.
    void LookAt(float size)
    {
        view.ZoomTo(size, 0.5f);
        view.Object.MoveYTo(size < Camera.UsualSize ? Pitch.Ring.Y : 0, 0.5f);
    }

    bool IsLast(int number) => number == Agenda.Count - 1;

    Sounds PraiseFor(int number) =>
        theme == Theme.NurseryRhymes && IsLast(number) ? Sounds.Dialogue_CorrectAnswer_3
        : Chance.Value < 0.5f ? Sounds.Dialogue_CorrectAnswer_1
        : Sounds.Dialogue_CorrectAnswer_2;

    // It stays on the ring until both have been heard. Then whoever has thrown it in does so once more.
    protected override Story Refuse(CarriedAnswer answer)
    {
        var ball = (Ball)answer;
        var side = ball.Side == 0 ? -1 : 1;
        Guide.Note(Moment.Miss);
        Sounds.SFX_BallShoot.Play();
        yield return ball.Object.JumpTo(Pitch.Ring + new Vector2(side * 1.3f, 0.9f), 0.9f, 0.5f).Eased(Ease.Linear);
        Hoop.Shake();
        yield return Wait.For(InTheLight(Compare(ball)));

        Sounds.SFX_Miss.Play();
        Sounds.SFX_Bounce.Play();
        Hoop.Shake();
        Players.ForEach(player => player.Play("watch"));
        var regret = Misses == 1 ? Say(arena.Regret) : Guide.Say(Moment.Miss);
        yield return ball.Object.JumpTo(Pitch.Hands(ball.Side), 1.4f, 0.7f).Eased(Ease.Linear);
        if (ball.Help != Help.StepBack)
            yield return Wait.For(ThrowIn(ball));
        yield return regret;
        if (wanted.Help == Help.PointOut && ball.Help != Help.StepBack)
            Say(Sounds.Dialogue_WrongAnswerScaffolding);
    }

    // The child may go on before that: the ball falls down.
    protected override Story SendHome(CarriedAnswer answer)
    {
        var ball = (Ball)answer;
        if (ball.Help == Help.StepBack)
            yield return ball.Vanish();
        else if (ball.Object.IsOn)
            ball.Free(default);
    }

    Story Compare(Ball ball)
    {
        yield return wish.Read();
        yield return Wait.Seconds(BetweenWords);
        yield return ball.Read();
    }

    void Cheer()
    {
        Sounds.SFX_DinoCheer.Play();
        var cheer = Player.Cheers.Random();
        Players.ForEach(player => player.Play(cheer));
        arena.Cheer();
    }

    Routine Shimmer() => StartRoutine(Shimmering());

    Story Shimmering()
    {
        foreach (var ball in balls.FindAll(ball => ball.Object.IsOn))
        {
            Sounds.SFX_ScaleUp.Play();
            ball.Pulse();
            yield return Wait.Seconds(0.4f);
        }
    }

    void Repeat()
    {
        Sounds.SFX_Tap.Play();
        if (balls.Count == 0)
            return;
        // Who goes on asking hears only the word.
        if (!Guide.MayAnswer)
        {
            wish.Read();
            return;
        }
        FallSilentAtBoard();
        telling = StartRoutine(InTheLight(Repeating()));
    }

    void FallSilentAtBoard()
    {
        telling?.Stop();
        Excuse();
        FallSilent();
        if (arena.Darkens)
            dark.HideDarkBackground();
    }

    Story Repeating()
    {
        yield return wish.Read();
        yield return Wait.Seconds(BetweenWords);
        yield return Wait.For(ReadBalls());
    }

    Story ReadBalls()
    {
        foreach (var ball in balls.FindAll(ball => ball.Object.IsOn))
        {
            yield return ball.Read();
            yield return Wait.Seconds(BetweenWords);
        }
    }

    // Only what speaks is bright.
    Story InTheLight(Story words)
    {
        if (arena.Darkens)
            yield return dark.PoolAt(Pitch.Middle, Pitch.Light).ShowDarkBackground();
        yield return Wait.For(words);
        if (arena.Darkens)
            yield return dark.HideDarkBackground();
    }
}
