using Sounds = Corvanta.Games.Castle.KeysGame.NakedKnightAudioDB;

namespace Corvanta.Games.Castle.KeysGame;

// What the chests hold, and what a hero does once he has it all on.
public sealed partial class KnightKeys
{
    const float OutOfChest = 2.3f;
    const float UntilItFliesByItself = 3;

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
        var pulse = thing.ScaleTo(1.15f, 0.4f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        yield return Wait.Any(thing.Tap(), Wait.Seconds(UntilItFliesByItself));
        pulse.Complete();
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

    // He curls up, and off he goes, in each place in its own way.
    Story RollAway()
    {
        using (InputController.Disabled)
        {
            hero.Play("talk");
            yield return Say(Sounds.letsRoll);
            Sounds.BGM.FadeOut(0.6f);
            Sounds.victory.Play();
            yield return hero.Play("ball");
            yield return Wait.For(lair.RollAway(hero, chests));
        }
    }
}
