using Corvanta.Look.Paper;
using Sounds = Corvanta.Games.Magic.Tracing.WordTraceAudioDB;

namespace Corvanta.Games.Magic.Tracing;

// Everybody is on board. The carpet flies after the child's finger, and each lantern that it meets becomes a star.
sealed partial class CarpetTrace
{
    const float SizeAloft = 0.46f;
    const float BetweenLanterns = 0.6f;
    const int StarsInFullSky = 12;
    const int Columns = 9;

    readonly List<SpriteRenderer> lanterns = [];
    readonly List<(Guest Guest, Vector2 Seat)> riders = [];
    int starsLit;

    Story FlyWithEverybody()
    {
        Sounds.Main.FadeOut(0.5f);
        Sounds.Victory.Play();
        foreach (var (i, word) in Words.Index())
            TakeAlong(word, (i - (Words.Count - 1) / 2f) * Math.Min(3.6f, NightSky.Field.X / Words.Count));
        yield return Wait.For(BringCarpet());
        yield return Say(Sounds.Outro, insteadOf: Moment.Right);
        var sending = StartRoutine(SendLanterns());
        saffi.Play("fly");
        yield return carpet.ScaleTo(SizeAloft, 0.8f).Eased(Ease.InOutSine);
        yield return Wait.For(FollowFinger());
        sending.Stop();
        yield return carpet.ComeHome();
        yield return carpet.FlyLoop();
        yield return saffi.Play("cheer");
    }

    void TakeAlong(TraceWord word, float x)
    {
        var seat = new Vector2(x, 0.65f);
        riders.Add((carpet.Object.Put("Guest", new Guest(word.Shown), seat).Sized(0.7f), seat));
        var name = new TextRenderer(word.Written.Text, 1) { Colour = Colour.Coral, Order = 3 };
        carpet.Object.Put("Name", name, new Vector2(x, -0.75f));
    }

    // As long as it is fun, or until the sky is full.
    Story FollowFinger()
    {
        Guide.Say(Moment.Paint);
        carpet.IsSteered = true;
        var lighting = StartRoutine(LightStars());
        yield return Wait.Until(() => starsLit >= StarsInFullSky || Guide.Idle > Patience.Thinking);
        lighting.Stop();
        carpet.IsSteered = false;
        lanterns.ForEach(lantern => lantern.Object.Need<Tappable>().Role = CueRole.Toy);
    }

    Story LightStars()
    {
        while (true)
        {
            yield return Wait.Frame;
            foreach (var lantern in lanterns.FindAll(carpet.Meets))
                LightStar(lantern);
        }
    }

    void LightStar(SpriteRenderer lantern)
    {
        starsLit++;
        lanterns.Remove(lantern);
        lantern.Object.Need<Tappable>().Role = CueRole.Toy;
        Sounds.MagicParticle.Play();
        Particles.Burst(ParticleKind.Stars, lantern.Object.Position.AsVector2());
        Tweens.Of(lantern.Object).Kill();
        lantern.Sprite = NightSky.Spark;
        lantern.Sized(0.4f).ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        lantern.MoveYTo(Chance.Range(2.4f, 4.4f), 0.9f).Eased(Ease.OutSine);
        riders.ForEach(rider => rider.Guest.JumpTo(rider.Seat, 0.9f, 0.45f, local: true));
    }

    Story SendLanterns()
    {
        for (var i = 0; ; i++)
        {
            var from = new Vector2(-7 + i * 5 % Columns * 1.75f, -6.5f);
            var lantern = Put("Lantern", new SpriteRenderer(NightSky.Lantern), from).Sized(0.7f + 0.1f * (i % 3));
            lantern.With(new Tappable { Role = CueRole.Wanted, Tapped = { () => Sounds.Tap.Play() } });
            lanterns.Add(lantern);
            lantern.MoveYTo(7, 9 + i % 4).Eased(Ease.Linear).Then(() => Lose(lantern));
            lantern.MoveXTo(from.X + 0.6f, 1.8f).Eased(Ease.InOutSine).ThereAndBack().Forever();
            yield return Wait.Seconds(BetweenLanterns);
        }
    }

    void Lose(SpriteRenderer lantern)
    {
        lanterns.Remove(lantern);
        lantern.Object.Destroy();
    }
}
