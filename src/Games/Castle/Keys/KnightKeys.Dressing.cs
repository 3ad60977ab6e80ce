using Sounds = Corvanta.Games.Castle.KeysGame.NakedKnightAudioDB;

namespace Corvanta.Games.Castle.KeysGame;

// What the chests hold, and what a hero does once he has it all on.
public sealed partial class KnightKeys
{
    const float OutOfChest = 2.3f;
    const int Moths = 3;

    static string Wearing(int number) => $"Armour {number}";

    Story TakeArmour(Chest chest, int worn)
    {
        var piece = armour[worn];
        var thing = new Garment(lair.Armour[piece], hero) { Order = chest.Inside };
        using (InputController.Disabled)
        {
            Sounds.LockOpening.Play();
            yield return Wait.Seconds(0.5f);
            Sounds.chestOpen.Play();
            chest.Unlock();
            hero.Play("eager");
            Particles.Burst(ParticleKind.Dust, chest.Lock);
            for (var moth = 0; moth < Moths; moth++)
                StartRoutine(Flutter(chest.Rim, likesNoses: moth == 0));
            Put("Armour", thing, chest.Lock);
            Sounds.armorCollect.Play();
            yield return thing.MoveBy(new Vector2(0, OutOfChest), 0.6f).Eased(Ease.OutBack);
            thing.Order = InFrontOfDark + 1;
        }

        // Wherever it puts the thing, that is the child's joke.
        thing.Offer();
        if (worn == 0)
            Guide.Say(Moment.Paint);
        Guide.Phase = Moment.Paint;
        NameTask(() => Guide.Say(Moment.Paint));
        yield return LetChoose(Wait.Until(() => thing.IsTaken), () => Hand.Drag(thing, hero.PlaceOf(piece)));
        Note(Wearing(worn));
        thing.Keep();
        Guide.Phase = Moment.Task;
        using (InputController.Disabled)
        {
            yield return Wait.For(TryOn(thing, piece));
            Sounds.armorTap.Play();
            thing.TurnBy(-360, 0.8f);
            yield return thing.JumpTo(hero.PlaceOf(piece), 2, 0.8f);
            thing.Object.Destroy();
            Sounds.armorOn.Play();
            hero.PutOn(HeroPuppet.Armour[piece]);
            hero.PunchScale(new Vector2(0.1f, -0.1f), 0.5f, vibrato: 4);
        }
        // Meanwhile the next chest may be tapped.
        var thanking = StartRoutine(Thank(worn));
        if (worn == armour.Count - 1)
            yield return thanking;
    }

    Story Thank(int worn)
    {
        Sounds.knightRejoice.Play();
        yield return hero.Play("cheer");
        hero.Play("proud");
        if (chosen == null || worn == armour.Count - 1)
            yield return Say(thanks[worn]);
    }

    // He is not used to dressing himself: boots go on his head, and the helmet on his feet. The child may do it better.
    Story TryOn(Garment thing, int piece)
    {
        var place = thing.PutOn ?? (piece == 0 ? armour.Count - 1 : 0);
        if (place == piece)
            yield break;
        yield return thing.JumpTo(hero.PlaceOf(place), 0.8f, 0.4f);
        Sounds.bounce.Play();
        hero.Play("tickled");
        Sounds.knightEmbarrassed2.Play();
        yield return thing.PunchTurn(20, 1.2f, vibrato: 4);
    }

    // Somebody has lived among the clothes. One of them sits down on his nose, and that tickles.
    Story Flutter(Vector2 from, bool likesNoses)
    {
        Sounds.moths.Play();
        var moth = Put("Moth", new SpriteRenderer(lair.Moth) { Order = InFrontOfDark + 2 }, from).Sized(0.8f);
        moth.ScaleXTo(0.16f, 0.09f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        var away = new Vector2(Chance.Range(-7f, 7f), 6.4f);
        if (likesNoses)
        {
            yield return moth.MoveAlong(
                    [from + new Vector2(-0.8f, 2.2f), hero.Nose + new Vector2(1, 0.9f), hero.Nose],
                    1.3f
                )
                .Eased(Ease.InOutSine);
            hero.Play("tickled");
            yield return Wait.Seconds(0.8f);
        }
        yield return moth.MoveAlong(
                [moth.Object.Position.AsVector2() + new Vector2(Chance.Range(-1.5f, 1.5f), 1.4f), away],
                1.9f
            )
            .Eased(Ease.InOutSine);
        moth.Object.Destroy();
    }

    // He curls up, and off he goes, in each place in its own way.
    Story RollAway()
    {
        using (InputController.Disabled)
        {
            hero.Play("talk");
            yield return Say(Sounds.letsRoll, insteadOf: Moment.Right);
            Sounds.BGM.FadeOut(0.6f);
            Sounds.victory.Play();
            yield return hero.Play("ball");
            yield return Wait.For(lair.RollAway(hero, chests));
        }
    }
}
