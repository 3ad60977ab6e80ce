using Sounds = Corvanta.Games.Animals.PandaTowerGame.PandaTowerAudioDB;

namespace Corvanta.Games.Animals.PandaTowerGame;

// What else towers are for. The panda has eaten until it is as round as a ball.
public sealed partial class PandaTower
{
    const float SlowMotion = 0.2f;
    const float SlowSeconds = 1.1f;
    const float CrashCloseUp = 4;
    const float Quake = 0.22f;
    const float SecondsToRoll = 1.2f;
    const float SecondsToRumble = 2.6f;

    // A finger that goes further than so many virtual pixels sweeps.
    const float Tap = 40;

    // The top of a sitting panda.
    const float Crown = 3.2f;

    Ball? ball;
    bool hasCrashed;

    protected override void OnDestroyed()
    {
        Bodies.Pace = 1;
        base.OnDestroyed();
    }

    Story KnockDown()
    {
        again.Object.IsOn = false;
        // The task is another one now, and the panda has the words for it.
        Guide.IsHeldBack = true;
        yield return Wait.For(CurlUp());
        foreach (var block in pile.Blocks)
            block.IsLoose = true;
        var pushes = Wait.Any([ball!.Tap(), .. pile.Blocks.Select(block => block.Tap(CueRole.Toy))]);
        Say(Sounds.PushIt);
        // It has been told twice by then. Nobody has to push.
        var isLeftAlone = Wait.Until(() => Guide.Untouched > Patience.BetweenBreaths);
        yield return LeaveToChild(
            Wait.Any(pushes, Wait.Until(() => hasCrashed), isLeftAlone),
            AskToPush,
            () => Hand.Tap(ball!)
        );
        // Whoever has begun with a single block gets the ball all the same, and so does who has gone away.
        yield return Wait.Any(Wait.Until(() => hasCrashed), Wait.Seconds(SecondsToRoll));
        if (!hasCrashed)
            ball.Roll(1);
        yield return Wait.Any(Wait.Until(() => hasCrashed), Wait.Seconds(SecondsToRoll));
        Crash(pile.Blocks[0]);
        yield return Wait.Seconds(SecondsToRumble);
        yield return Wait.For(Uncurl());
        yield return Say(Sounds.AllDown);
        yield return Wait.For(SweepAbout());
    }

    // There is no better time for kicking blocks about. A sweep may begin beside everything, but who only taps there wants
    // to see what comes next.
    Story SweepAbout()
    {
        var (offer, quietSince, playedAt) = (Guide.Say(Moment.Play), Clock.Time, double.NegativeInfinity);
        yield return Wait.Any(tummy.Tap(CueRole.Toy), Wait.Until(HasHadEnough));

        bool HasHadEnough()
        {
            quietSince = offer.IsOver && !Input.IsPressed ? quietSince : Clock.Time;
            playedAt = Input.IsPressed && IsOnBlock ? Clock.Time : playedAt;
            // Blocks fly off faster than a small finger follows: who has just hit one may still mean it.
            return IsTapBeside && Clock.Time > playedAt + Patience.Thinking
                || Clock.Time > quietSince + Patience.Thinking;
        }
    }

    bool IsTapBeside =>
        Input.PressEnded
        && Input.Main is { } finger
        && Vector2.Distance(finger.Start, finger.Position) < Tap
        && !IsOnBlock;

    bool IsOnBlock => pile.Blocks.Any(block => ((ISwept)block).Solid.Contains(Input.InWorld));

    Story CurlUp()
    {
        Sounds.CurlsUp.Play();
        yield return panda.PunchScale(new Vector2(0.25f, -0.25f), 0.5f, vibrato: 4);
        panda.Object.IsOn = false;
        var place = Grove.Panda + new Vector2(0, Ball.Radius);
        ball = Put("Ball", new Ball(Crash), place);
        Particles.Burst(ParticleKind.Stars, place);
        yield return ball!.PunchScale(0.2f, 0.5f, vibrato: 4);
    }

    Routine AskToPush() => StartRoutine(AskingToPush());

    Story AskingToPush()
    {
        ball!.PunchTurn(18, 0.8f, vibrato: 5);
        StartRoutine(Beckon(ball!.Object));
        yield return Say(Sounds.PushIt);
    }

    // All flies up and away from whoever has run into it, and for a moment time holds its breath.
    void Crash(Block first)
    {
        if (hasCrashed)
            return;
        hasCrashed = true;
        Sounds.Crash.Play();
        Sounds.Boom.Play();
        pile.Loosen();
        var from = ball!.Object.Position.AsVector2();
        var way = Math.Sign(first.Object.Position.X - from.X);
        if (ball.IsRolling)
            ball.Plough(way);
        foreach (var block in pile.Blocks)
        {
            var height = block.Object.Position.Y - Grove.Board.Y;
            block.Push(
                new Vector2(way * Chance.Range(-4f, 8f), Chance.Range(3f, 8f) + height * 0.5f),
                Chance.Range(-600f, 600f)
            );
        }
        Particles.Burst(ParticleKind.Confetti, first.Object.Position.AsVector2());
        Particles.Burst(ParticleKind.Stars, first.Object.Position.AsVector2());
        StartRoutine(HoldBreath(first.Object.Position.AsVector2()));
    }

    Story HoldBreath(Vector2 at)
    {
        Bodies.Pace = SlowMotion;
        view.LookAt(Vector2.Lerp(at, default, 0.5f), CrashCloseUp, 0.25f);
        yield return Wait.Seconds(SlowSeconds);
        Bodies.Pace = 1;
        // What shakes needs room around it.
        yield return view.LookAt(default, Camera.UsualSize - Quake, 0.3f);
        yield return view.Shake(Quake, 0.6f);
        view.LookAt(default, seconds: 0.3f);
    }

    // Where it has rolled to, it sits up, and all turns around it.
    Story Uncurl()
    {
        var place = Math.Clamp(ball!.Object.Position.X, Grove.Panda.X, -Grove.Panda.X);
        Sounds.PopUp.Play();
        Particles.Burst(ParticleKind.Stars, ball.Object.Position.AsVector2() + new Vector2(0, 1));
        ball.Object.Destroy();
        ball = null;
        panda.Object.Position = new Vector3(Grove.Panda with { X = place }, 0);
        panda.Object.IsOn = true;
        panda.PunchScale(0.2f, 0.5f, vibrato: 4);
        yield return panda.Play("dizzy");
        yield return Wait.For(DropLast());
    }

    // One had flown higher than all the others.
    Story DropLast()
    {
        var last = pile.Blocks.MinBy(block => block.Kind.Area)!;
        var head = panda.Object.Position.AsVector2() + new Vector2(0, Crown + last.Kind.Height * site.Half);
        last.Catch();
        last.Object.Position = new Vector3(head.X, Screen.Height / Screen.PixelsPerUnit, 0);
        yield return last.MoveTo(head, 0.7f).Eased(Ease.InQuad);
        Sounds.Land.Play();
        Sounds.OhOh.Play();
        Particles.Burst(ParticleKind.Stars, head);
        panda.Play("bonk");
        last.PunchTurn(16, 0.9f, vibrato: 5);
        yield return last.PunchScale(new Vector2(0.1f, -0.15f), 0.5f, vibrato: 4);
    }
}
