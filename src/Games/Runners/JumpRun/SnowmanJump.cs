using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A snowman fills his sack with shapes, and decorates a tree with them.</summary>
[Scene("Snowman Jump"), NeedsLesson]
public sealed class SnowmanJump() : WishRun(SnowyStreet.Look, new EvenPlan(hasHurdles: false), each: 4, Colour.Lapis)
{
    const float CloseUp = 4;
    const float Growth = 1.035f;
    const int InFrontOfAll = 90;

    static readonly Vector2 tree = new(4.2f, 0.1f);

    // From its top to its lowest branches.
    static readonly Vector2[] branches =
    [
        new(0, 4.5f),
        new(-0.5f, 3.5f),
        new(0.6f, 3.3f),
        new(-0.9f, 2.3f),
        new(0.15f, 2.4f),
        new(1.1f, 2.1f),
        new(-1.4f, 1.1f),
        new(-0.3f, 1.2f),
        new(0.8f, 1),
        new(1.7f, 0.9f),
    ];

    // First there is only a snowball.
    private protected override Story Appear()
    {
        const float seconds = 1.4f;
        Runner.Object.IsOn = false;
        var ball = Put("Snowball", new SpriteRenderer(SnowyStreet.Look.Snowball) { Order = Runner.Order });
        ball.Object.Position = new Vector3(Runner.Home + new Vector2(-6, 0.4f), 0);
        ball.Sized(0.4f).ScaleTo(1.3f, seconds);
        ball.TurnBy(-540, seconds);
        yield return ball.MoveTo(Runner.Home + new Vector2(0, 1.4f), seconds).Eased(Ease.OutQuad);
        ball.Object.Destroy();
        Sounds.Land.Play();
        Particles.Burst(ParticleKind.Dust with { Burst = 22 }, Runner.Home + 1.4f * Vector2.UnitY);
        Runner.Object.IsOn = true;
        BringCart(0.8f);
        yield return Runner.Play("land");
    }

    // Whoever runs through snow for so long gets rounder and rounder.
    private protected override void Count()
    {
        base.Count();
        Runner.ScaleBy(Growth, 0.5f).Eased(Ease.OutBack);
    }

    private protected override Story Explain(Token token)
    {
        yield return Wait.For(base.Explain(token));
        yield return Say(Sounds.Distractor1);
        token.GiveWay();
        yield return token.Say();
    }

    private protected override Story Celebrate()
    {
        yield return Wait.For(ComeForwardTogether());
        Sounds.SnowManDroppingBag.Play();
        var fir = Put(
            "Tree",
            new SpriteRenderer(SnowyStreet.Look.Tree) { Order = 16 },
            Course.Middle + tree + 8 * Vector2.UnitX
        );
        yield return Wait.All(fir.MoveTo(Course.Middle + tree, 0.8f).Eased(Ease.OutBack), Say(Sounds.GM_End));
        foreach (var (i, branch) in branches.Index())
        {
            var shape = Lesson.Questions[i % Lesson.Questions.Count].Wanted;
            var bauble = Put(
                "Bauble",
                new SpriteRenderer(Land.Plate) { Order = 46 },
                Cart.Load.Object.Position.AsVector2()
            );
            Pen.Write(shape, bauble.Object, 1.25f, 47);
            Sounds.ButtonFlyToCharacter.Play();
            bauble.Sized(0.4f).ScaleTo(i == 0 ? 0.8f : 0.52f, 0.6f);
            yield return bauble.JumpTo(Course.Middle + tree + branch, 2, 0.6f).Eased(Ease.Linear);
            Particles.Burst(ParticleKind.Sparkles, bauble.Object.Position.AsVector2());
            if (i < Lesson.Questions.Count)
                yield return Wait.Seconds(shape.Audio.PlayCurriculum());
        }
        Sounds.CameraZoomIn2.Play();
        var feast = Course.Middle + tree / 2 + 2 * Vector2.UnitY;
        yield return View.LookAt(feast, CloseUp, 1.2f);
        HangBunting(feast, CloseUp);
        var song = Dance();
        yield return Wait.Seconds(2.6f);
        yield return Wait.For(ThrowAtWatcher());
        Runner.Play("dance");
        yield return song;
        yield return Wait.For(Encore.Repeats(ThrowAtWatcher, Runner));
    }

    // One snowball for whoever is watching, and one for each tap. It hits the glass, and slides down.
    Story ThrowAtWatcher()
    {
        const float seconds = 0.6f;
        var from = Runner.Object.Position.AsVector2() + new Vector2(0.9f, 2.2f);
        Runner.Play("beckon");
        yield return Wait.Seconds(0.3f);
        Sounds.Jump.Play();
        var ball = Put("Snowball", new SpriteRenderer(SnowyStreet.Look.Snowball) { Order = InFrontOfAll }, from);
        ball.Sized(0.2f).ScaleTo(2.2f, seconds).Eased(Ease.InQuad);
        ball.TurnBy(-400, seconds);
        yield return ball.JumpTo(View.Object.Position.AsVector2(), 1.4f, seconds).Eased(Ease.Linear);

        Sounds.ObstacleHit.Play();
        ball.Sprite = SnowyStreet.Look.Splat;
        ball.Object.LocalAngle = 0;
        Particles.Burst(ParticleKind.Dust with { Burst = 30 }, View.Object.Position.AsVector2());
        yield return ball.PunchScale(new Vector2(0.2f, -0.12f), 0.5f, vibrato: 6);
        ball.ScaleTo(new Vector2(2, 2.8f), 1.3f);
        yield return ball.MoveBy(new Vector2(0, -11), 1.5f).Eased(Ease.InQuad);
        ball.Object.Destroy();
    }
}
