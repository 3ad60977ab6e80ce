using Sounds = Corvanta.Games.Party.GenieInTheLampGame.GenieInTheLampAudioDB;

namespace Corvanta.Games.Party.GenieInTheLampGame;

// The lamp is full, and the child has a wish.
public sealed partial class GenieInTheLamp
{
    Story GrantWish()
    {
        Guide.IsHeldBack = true;
        yield return Wait.All([.. carpets.Select(Raise)]);
        yield return Say(Sounds.Dialogue_GenieEnd);
        Sounds.SFX_GenieGlow.Play();
        Sounds.SFX_MagicChannel.Play();
        genie.Play("conjure");
        Say(Sounds.Dialogue_TapOnMe);
        yield return Offer(genie.Tap(), () => Say(Sounds.Dialogue_TapOnMe), () => Hand.Tap(genie));
        Guide.IsHeldBack = false;

        var (picture, name) = LampShop.Wishes.Random();
        var gift = new SpriteRenderer(picture) { Order = Answer.Order };
        using (InputController.Disabled)
        {
            Sounds.SFX_MagicChannel.FadeOut(0.3f);
            Sounds.SFX_CalmMusic.FadeOut(0.5f);
            yield return Say(Sounds.Dialogue_GenieEnding);
            Sounds.SFX_Ending.Play();
            yield return lamp.Jiggle();
            yield return Wait.For(LetOut(gift));
        }
        gift.Object.Add(new Toy(() => Twang(gift)) { Swings = true });
        yield return Say(name);
        yield return Encore.IsOver(gift);
    }

    Story LetOut(SpriteRenderer gift)
    {
        Put("Gift", gift, lamp.Spout).Sized(0.1f);
        Sounds.SFX_Victory.Play();
        lamp.Squash();
        gift.ScaleTo(1.25f, 1.1f).Eased(Ease.OutBack);
        gift.TurnTo(-360, 1.1f);
        yield return gift.Object.JumpTo(Screen.Spot(1430, 620), 2, 1.1f);
        genie.Play("cheer");
        Say(Sounds.Dialogue_Wahoo_);
        for (var burst = 0; burst < 5; burst++)
        {
            Particles.Burst(
                burst % 2 == 0 ? ParticleKind.Confetti : ParticleKind.Stars,
                gift.Object.Position.AsVector2() + new Vector2(burst - 2, burst % 2 * 1.5f)
            );
            gift.PunchScale(0.12f, 0.5f, vibrato: 4);
            yield return Wait.Seconds(0.5f);
        }
        Sounds.SFX_GenieOutro.Play();
        Say(Sounds.Dialogue_GenieWoops);
        yield return genie.Play("fold");
        genie.Object.IsOn = false;
        lamp.Squash();
        Sounds.SFX_LampDropOff.Play();

        // It belongs to the child, and comes closer. Inside his lamp, somebody is still laughing.
        gift.MoveTo(LampShop.ForTheChild, 0.9f).Eased(Ease.OutSine);
        lamp.Jiggle();
        yield return Wait.All(gift.ScaleTo(1.7f, 0.9f).Eased(Ease.OutBack), Say(Sounds.Dialogue_GenieGiggle1));
        Particles.Burst(ParticleKind.Stars with { Burst = 30 }, LampShop.ForTheChild);
    }

    static void Twang(SpriteRenderer gift)
    {
        Sounds.SFX_ScaleUp.Play();
        Particles.Burst(ParticleKind.Stars, gift.Object.Position.AsVector2());
    }

    StageObject HangCarpet(int number)
    {
        var spring = new Springy();
        return Put($"Carpet {number}", new SpriteRenderer(LampShop.Carpet(number)), LampShop.Above * Vector2.UnitY)
            .With(spring)
            .With(new Tappable { Tapped = { () => spring.Nudge(), () => Sounds.SFX_Dissapointed_Spring.Play() } })
            .Object;
    }

    Tween LowerCarpet(int number, Vector2 hook)
    {
        carpets[number].WorldX(hook.X);
        return carpets[number].MoveTo(hook, 0.7f).Eased(Ease.OutBack);
    }

    static Tween Raise(StageObject carpet) => carpet.MoveYTo(LampShop.Above, 0.7f).Eased(Ease.InBack);
}
