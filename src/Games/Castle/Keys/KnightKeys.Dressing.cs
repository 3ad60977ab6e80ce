using Sounds = Corvanta.Games.Castle.KeysGame.NakedKnightAudioDB;

namespace Corvanta.Games.Castle.KeysGame;

// What the chests hold, and what a hero does once he has it all on.
public sealed partial class KnightKeys
{
    const float OutOfChest = 2.3f;

    Story TakeArmour(Chest chest, int worn)
    {
        var piece = armour[worn];
        var paper = new SpriteRenderer(lair.Armour[piece]) { Order = chest.Inside };
        var thing = new InteractableObject { Draggable = false };
        using (InputController.Disabled)
        {
            Sounds.LockOpening.Play();
            yield return Wait.Seconds(0.5f);
            Sounds.chestOpen.Play();
            chest.Unlock();
            hero.Play("eager");
            Sounds.moths.Play();
            Particles.Burst(ParticleKind.Dust, chest.Lock);
            Put("Armour", thing, chest.Lock).With(paper);
            Sounds.armorCollect.Play();
            yield return thing.MoveBy(new Vector2(0, OutOfChest), 0.6f).Eased(Ease.OutBack);
            paper.Order = InFrontOfDark + 1;
        }

        Guide.IsHeldBack = true;
        yield return Offer(thing.Tap(), () => Hand.Tap(thing));
        Guide.IsHeldBack = false;
        using (InputController.Disabled)
        {
            Sounds.armorTap.Play();
            thing.TurnBy(-360, 0.8f);
            yield return thing.JumpTo(hero.PlaceOf(piece), 2, 0.8f);
            thing.Object.Destroy();
            Sounds.armorOn.Play();
            hero.PutOn(HeroPuppet.Armour[piece]);
            hero.PunchScale(new Vector2(0.1f, -0.1f), 0.5f, vibrato: 4);
            Sounds.knightRejoice.Play();
            yield return hero.Play("cheer");
            if (worn == armour.Count - 1)
                hero.Play("idle");
            hero.Play("proud");
            yield return Say(thanks[worn]);
        }
    }

    // He curls up, rolls past all chests and back, and stands there a little dizzy.
    Story RollAway()
    {
        using (InputController.Disabled)
        {
            hero.Play("talk");
            yield return Say(Sounds.letsRoll);
            Sounds.BGM.FadeOut(0.6f);
            Sounds.victory.Play();
            yield return hero.Play("ball");
            var start = hero.Object.Position.AsVector2();
            Sounds.rollOut.Play();
            var rolling = hero.RollTo(start with { X = Screen.Spot(1700, 0).X }, 1.8f);
            yield return Wait.For(HopAsHePasses(rolling));
            hero.Object.JumpTo(hero.Object.Position.AsVector2() - Vector2.UnitX, 1.2f, 0.5f);
            Particles.Burst(ParticleKind.Stars, hero.Object.Position.AsVector2() + 2 * Vector2.UnitY);
            Sounds.bounce.Play();
            yield return Wait.Seconds(0.5f);
            Sounds.rollOut.Play();
            yield return Wait.For(HopAsHePasses(hero.RollTo(Screen.Spot(960, 1130), 1.4f)));
            Particles.Burst(ParticleKind.Confetti, new Vector2(0, 1));
            yield return hero.Play("cheer");
            hero.Play("proud");
        }
    }

    Story HopAsHePasses(Beat rolling)
    {
        var hopped = new HashSet<Chest>();
        while (!rolling.IsOver)
        {
            foreach (var chest in chests)
                if (MathF.Abs(chest.Object.Position.X - hero.Object.Position.X) < 0.6f && hopped.Add(chest))
                {
                    Sounds.chestTap.Play();
                    chest.Hop();
                }
            yield return Wait.Frame;
        }
    }
}
