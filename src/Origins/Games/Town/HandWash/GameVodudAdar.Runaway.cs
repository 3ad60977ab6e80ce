using static Corvanta.Games.Town.HandWash.WashSounds;

namespace Corvanta.Games.Town.HandWash;

// In the middle of it all, one germ gets away, and thinks that is funny.
public sealed partial class GameVodudAdar
{
    const int PosesBeforeEscape = 4;

    static readonly Vector2[] hideouts =
    [
        Washroom.RadioPlace + new Vector2(0, 0.9f),
        Washroom.Spout + new Vector2(0.6f, 0.9f),
        Washroom.Gale + new Vector2(0, 2.5f),
    ];

    Story ChaseRunaway()
    {
        Guide.IsHeldBack = true;
        var (atEase, alarmed) = Washroom.GermKinds[1];
        var picture = new SpriteRenderer(atEase) { Order = Washroom.InFront };
        var germ = new Toy(() => SFX_VirusTap.Play());
        Put("Runaway", picture, Washroom.Wrist + new Vector2(0, 2)).Sized(1.2f).With(germ);
        SFX_Virus.Play();
        Say(Dialogue_Gale_Runaway);
        vizi.Play("surprise");
        foreach (var hideout in hideouts)
        {
            picture.Sprite = atEase;
            picture.TurnBy(360, 0.6f);
            yield return picture.JumpTo(hideout, 2, 0.6f);
            yield return Offer(germ.Tap(), () => Hand.Tap(germ));
            picture.Sprite = alarmed;
            yield return picture.PunchScale(0.3f, 0.35f, vibrato: 4);
            // Who only watches has seen enough of it.
            if (IsHelped)
                break;
        }
        picture.TurnBy(-720, 0.8f);
        yield return picture.JumpTo(Washroom.Drain, 2.6f, 0.8f);
        SFX_GermSplash.Play();
        Particles.Burst(ParticleKind.Splash with { Burst = 30 }, Washroom.Drain);
        picture.Object.Destroy();
        gale.Play("cheer");
        vizi.Play("cheer");
        yield return Wait.Seconds(0.8f);
        Guide.IsHeldBack = false;
    }
}
