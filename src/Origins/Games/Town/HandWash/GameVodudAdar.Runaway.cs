using static Corvanta.Games.Town.HandWash.WashSounds;

namespace Corvanta.Games.Town.HandWash;

// In the middle of it all, one germ gets away, and thinks that is funny.
public sealed partial class GameVodudAdar
{
    const int PosesBeforeEscape = 4;

    static readonly (Vector2 Place, WashSounds Words)[] hideouts =
    [
        (Washroom.RadioPlace + new Vector2(0, 0.9f), Dialogue_Gale_OnTheRadio),
        (Washroom.Spout + new Vector2(0.6f, 0.9f), Dialogue_Gale_OnTheTap),
        (Washroom.Gale + new Vector2(0, 2.5f), Dialogue_Gale_OnMyHead),
    ];

    Story ChaseRunaway()
    {
        Guide.IsHeldBack = true;
        var (atEase, alarmed) = Washroom.GermKinds[1];
        var picture = new SpriteRenderer(atEase) { Order = Washroom.InFront };
        var germ = new Toy(() => SFX_VirusTap.Play());
        Put("Runaway", picture, Washroom.Wrist + new Vector2(0, 2)).Sized(1.2f).With(germ);
        SFX_Virus.Play();
        var words = Say(Dialogue_Gale_Runaway);
        vizi.Play("surprise");
        foreach (var (hideout, where) in hideouts)
        {
            picture.Sprite = atEase;
            picture.TurnBy(360, 0.6f);
            yield return picture.JumpTo(hideout, 2, 0.6f);
            var caught = germ.Tap();
            yield return Wait.Any(caught, words);
            if (!caught.IsOver)
                Say(where);
            yield return Offer(caught, () => Say(where), () => Hand.Tap(germ));
            FallSilent();
            words = Wait.Frame;
            picture.Sprite = alarmed;
            yield return picture.PunchScale(0.3f, 0.35f, vibrato: 4);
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
