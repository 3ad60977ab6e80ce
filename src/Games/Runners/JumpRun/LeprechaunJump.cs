/*
 * Runs the leprechaun's game on top of WishRun: he leaps out of his pot at the start and at the
 * end slides down the rainbow back into it. Hats gather on him as Count is called, and Celebrate
 * has them leave before the finale. The cart has to reach the rainbow's end before SlideDown runs,
 * since the slide and the splash both aim at its load.
 */
using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A leprechaun gathers the coins for his pot, and slides down a rainbow into it.</summary>
[Scene("Leprechaun Jump"), NeedsLesson]
public sealed class LeprechaunJump() : WishRun(RainbowMeadow.Look, new EvenPlan(hasHurdles: true), each: 4, Colour.Leaf)
{
    const int Splash = 12;
    const float FarAway = 0.68f;

    static readonly Vector2 rainbowsEnd = new(5.7f, 0);

    readonly Hats hats = new();

    private protected override Sounds Song => Sounds.FairyTalesVictory;

    // Out of his pot.
    private protected override Story Appear()
    {
        Runner.Object.IsOn = false;
        yield return BringCart(0.9f);
        Sounds.MagicParticle.Play();
        Runner.Object.IsOn = true;
        // Read only after BringCart, when the cart is where he is to leap from.
        Runner.Object.Position = Cart.Load.Object.Position;
        yield return Runner.LeapHome(0.8f, 2.4f);
        Sounds.Land.Play();
    }

    private protected override Story Explain(Token token)
    {
        yield return Say(Sounds.WrongButton);
        yield return Wait.For(base.Explain(token));
    }

    private protected override void Keep(Token token, bool isKnown)
    {
        base.Keep(token, isKnown);
        Sounds.MagicParticle.Play();
    }

    private protected override void Count()
    {
        base.Count();
        hats.GrowOn(Runner.Paper.Pin("hat"));
    }

    private protected override Story Celebrate()
    {
        yield return Wait.For(ComeForward());
        yield return Wait.All(
            StartRoutine(hats.Leave()),
            Cart.MoveTo(Course.Middle + rainbowsEnd, 1.3f).Eased(Ease.InOutSine)
        );
        // Not waited for, so the words go on while he already slides.
        Say(Sounds.GM_End);
        yield return Wait.For(SlideDown());
        var song = Dance();
        yield return song;
        // Once is never enough, and the child says when.
        yield return Wait.For(Encore.Repeats(SlideDown, Runner));
    }

    Story SlideDown()
    {
        Sounds.Jump.Play();
        // Kept so that he can be given it back below. Without that, each repeat would shrink him
        // again, to .68, then to about .46.
        var size = Runner.Object.LocalScale;
        Runner.ScaleTo(size.AsVector2() * FarAway, 0.9f);
        yield return Runner.LeapOnto(() => RainbowMeadow.Top, 0.9f, 0.6f);
        Sounds.SlideUpGarland.Play();
        Runner.Play("slide");
        yield return Runner
            .MoveAlong(RainbowMeadow.Slide(Cart.Load.Object.Position.AsVector2()), 1.5f)
            .Eased(Ease.InQuad);
        // Hidden while the coins fly, as if he were inside the pot; the splash therefore decides
        // how long he stays away.
        Runner.Object.IsOn = false;
        Cart.PunchScale(new Vector2(0.2f, -0.24f), 0.7f, vibrato: 5);
        yield return Wait.For(SplashGold());
        Runner.Object.IsOn = true;
        // Takes 0.7 seconds, less than the leap of 0.9, so he has his full size before the story
        // ends and may be repeated.
        Runner.ScaleTo(size, 0.7f);
        yield return Runner.LeapOnto(() => Course.Middle, 0.9f, 2.6f);
        Sounds.Land.Play();
    }

    Story SplashGold()
    {
        Sounds.CollectCoin.Play();
        for (var i = 0; i < Splash; i++)
        {
            var coin = Put(
                "Coin",
                new SpriteRenderer(RainbowMeadow.Look.Coin) { Order = 45 },
                Cart.Load.Object.Position.AsVector2()
            );
            var to = new Vector2(Chance.Range(-7f, 7.4f), Course.Ground + Chance.Range(-0.9f, 0));
            coin.TurnBy(Chance.Range(-400f, 400f), 1);
            coin.JumpTo(to, Chance.Range(2.4f, 5), 1).Eased(Ease.Linear);
            // Twelve coins take about 0.84 seconds to start, but each flies for 1, so the last
            // ones are still in the air when he comes out again.
            yield return Wait.Seconds(0.07f);
        }
    }
}
