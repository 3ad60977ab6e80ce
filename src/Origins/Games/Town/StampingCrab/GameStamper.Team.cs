namespace Corvanta.Games.Town.StampingCrab;

// The whole team with its words: before the wave, and when all are whole again.
public sealed partial class GameStamper
{
    const int InRow = 3;
    const float BetweenPops = 0.22f;

    readonly List<TeamCrab> team = [];

    Story LineUp()
    {
        foreach (var (number, question) in Level.Questions.Index())
        {
            var place = Beach.Lineup[number];
            var crab = Put("Crab", new TeamCrab(number), new Vector2(place.X - 17, place.Y));
            crab.Carry(Put("Word", new BeachWord(question.Wanted, group.Text)));
            team.Add(crab);
            crab.RunTo(place);
            yield return Wait.Seconds(0.1f);
        }
        yield return Wait.Seconds(1.7f);
    }

    Story LoseLetters()
    {
        Guide.IsHeldBack = true;
        yield return Wait.For(LineUp());
        coach.Play("leap");
        yield return Wait.For(Flood(() => team.ForEach(crab => crab.Carried[0].Wash())));
        coach.Play("whistle");
        team.ForEach(crab => crab.Play("wonder"));
        StampSounds.CrabsWonder.Play();
        yield return Say(StampLines.LettersGone);
        // No letter that was tapped meanwhile talks into what comes now.
        AudioHandler.StopCurriculum();
        if (IsFirstVisit)
            yield return ShowFuePellix(StampLines.Pellix);
        StampSounds.Whistle.Play();
        yield return Wait.All([
            .. team.Select(crab => crab.RunOff(crab.Object.Position.AsVector2() + new Vector2(17, 0))),
        ]);
        team.Clear();
        Guide.IsHeldBack = false;
    }

    /// <summary>The ball goes from crab to crab, and at last to the child.</summary>
    Story PlayBall()
    {
        Guide.IsHeldBack = true;
        StampSounds.Whistle.Play();
        coach.Play("whistle");
        yield return Wait.For(LineUp());
        var kick = new Toy(() => StampSounds.BallBounces.Play());
        var ball = Put("Ball", new SpriteRenderer(Beach.Ball) { Order = Beach.Air }, new Vector2(-5, 7))
            .Sized(0.2f)
            .Object;
        foreach (var crab in team)
        {
            ball.TurnBy(-200, 0.6f);
            yield return ball.JumpTo(crab.Claws + new Vector2(0, 1), 1.6f, 0.6f);
            StampSounds.BallBounces.Play();
            crab.Play("throw");
            crab.Carried[0].Fill(Colour.Coral);
            yield return Tell(crab.Carried[0].Means);
        }
        coach.Play("cheer");
        StampSounds.BallDrops.Play();
        ball.ScaleTo(0.38f, 0.8f);
        yield return ball.JumpTo(Beach.BallPlace, 2.4f, 0.8f);
        ball.Add(kick);
        var kicked = kick.Tap();
        yield return Wait.Any(kicked, Say(StampLines.BeachBall, insteadOf: Moment.Right));
        Guide.IsHeldBack = false;
        // If nobody else kicks it, the coach does.
        if (!kicked.IsOver)
            yield return Wait.Any(kicked, Encore.IsOver(kick));
        FallSilent();
        yield return Wait.For(Bonk(ball));
    }

    // Up, up, and right against the screen. Then it comes down on the whole team.
    Story Bonk(StageObject ball)
    {
        StampSounds.BallUp.Play();
        ball.TurnBy(720, 1.5f).Eased(Ease.Linear);
        ball.ScaleTo(0.12f, 0.8f);
        yield return ball.MoveTo(new Vector2(0.6f, 4.2f), 0.8f).Eased(Ease.OutQuad);
        StampSounds.BallFlies.Play();
        ball.ScaleTo(1.35f, 0.45f).Eased(Ease.InCubic);
        yield return ball.MoveTo(new Vector2(0, 0.4f), 0.45f).Eased(Ease.InQuad);
        StampSounds.BallBonks.Play();
        view.Quake(0.25f, 0.6f);
        ball.ScaleTo(new Vector2(1.5f, 1.2f), 0.12f);
        team.ForEach(crab => crab.Play("wonder"));
        yield return Wait.Seconds(0.7f);
        StampSounds.BallSlides.Play();
        var sliding = ball.MoveYTo(-8.5f, 1.5f).Eased(Ease.InQuad);
        foreach (var row in team.Chunk(InRow))
        {
            yield return Wait.Until(() => sliding.IsOver || ball.Position.Y < row[0].Claws.Y);
            StampSounds.Stamps.Play();
            Array.ForEach(row, crab => crab.Flatten());
        }
        yield return sliding;
        yield return SayPancake();
        foreach (var crab in team)
        {
            crab.PopUp();
            yield return Wait.Seconds(BetweenPops);
        }
        StampSounds.CrabsCheer.Play();
        team.ForEach(crab => crab.Play("cheer"));
        coach.Play("cheer");
        Particles.Burst(ParticleKind.Confetti, new Vector2(0, -1));
        yield return Wait.Seconds(1.6f);
    }
}
