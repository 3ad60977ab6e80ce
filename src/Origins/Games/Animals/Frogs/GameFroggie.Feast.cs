/*
 * Runs the feeding after an answer and the release at the end. Feed lets the child choose a
 * firefly and then a frog, notes the pair, and goes on to Catch and Taste; LetFliesGo calls Share
 * and then has Burp empty one frog after the other. Both wait in Choose, which keeps its words in
 * choice so that ShowTask can say them again. The list flies links the two ends: Feed takes from
 * it, Burp adds to it.
 */
using Sounds = Corvanta.Games.Animals.Frogs.FroggieAudioDB;

namespace Corvanta.Games.Animals.Frogs;

// For each answer there is a firefly. The child picks one, and who gets it; in the end all of them fly again.
public sealed partial class GameFroggie
{
    /// <summary>
    /// Catch gapes for 0.3 s and reaches the firefly 0.2 s later, so the firefly is already stuck
    /// when the other frog begins to sulk.
    /// </summary>
    const float BeforeMissing = 0.9f;

    readonly HashSet<Sounds> told = [];

    // What the child is asked to choose.
    Sounds? choice;

    Story Feed()
    {
        Guide.IsHeldBack = true;
        Firefly? chosen = null;
        Sounds.FireFlywingloop.Play();
        Sounds.hmm.Play();
        foreach (var fly in flies)
        {
            fly.Shines = true;
            fly.Role = CueRole.Wanted;
            // The first touch counts: once chosen is set, ??= leaves it alone.
            fly.Touched = one => chosen ??= one;
        }
        foreach (var frog in Frogs)
            frog.Actor.Gaze = Vector2.UnitY;
        yield return Choose(Sounds.TapAFirefly, () => chosen != null, () => Hand.Tap(Chance.Pick(flies)));
        foreach (var fly in flies)
        {
            fly.Shines = fly == chosen;
            fly.Role = CueRole.Toy;
            fly.Touched = null;
        }
        // Catch will destroy this firefly, so it has to be off the list before Trumpet or the next
        // Feed goes through it.
        flies.Remove(chosen!);
        yield return chosen!.FlyTo(Pond.Bait, 0.9f);
        Sounds.FireFlywingloop.Stop();

        Frog? eater = null;
        foreach (var frog in Frogs)
        {
            frog.Role = CueRole.Wanted;
            frog.Touched = one => eater ??= one;
            frog.Actor.Play("beg");
            frog.Actor.LookAt(Pond.Bait);
        }
        Sounds.correctlookupmale.Play();
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        // A touch ends the plea being spoken, and the check before each one skips what is still to
        // come.
        foreach (var plea in (Sounds[])[Sounds.PickMeFemale, Sounds.PickmeMale])
            if (eater == null)
                yield return Wait.Any(plea.Play(), Wait.Until(() => eater != null));
        yield return Choose(Sounds.WhoGetsIt, () => eater != null, () => Hand.Tap(Chance.Pick(Frogs)));
        // Whoever comes back finds it in the same tummy.
        Note($"{chosen.Flavour}", eater!.Name);
        foreach (var frog in Frogs)
        {
            (frog.Role, frog.Touched) = (CueRole.Toy, null);
            // "beg" loops, so it goes on until another motion is played.
            frog.Actor.Play("idle");
            frog.LookAcross();
        }
        // Not waited for, so the other frog sulks while the tongue is still at work.
        StartRoutine(MissOut(eater == mrs ? mr : mrs));
        yield return Wait.For(Catch(eater, chosen));
        yield return Wait.For(Taste(eater, chosen.Flavour));
        Guide.IsHeldBack = false;
    }

    // It is told at the first time, and again when it waits.
    Beat Choose(Sounds words, Func<bool> isDone, Func<Beat> show)
    {
        // This stays set when the choice is over; ShowTask therefore looks at IsHeldBack as well.
        choice = words;
        if (told.Add(words))
            Say(words);
        return LetChoose(
            Wait.Until(isDone),
            () =>
            {
                Sounds.Lineanimation.Play();
                return show();
            }
        );
    }

    protected override Beat? ShowTask() => Guide.IsHeldBack && choice is { } words ? Say(words) : null;

    // Out it shoots, sticks, and comes back with whom it has found.
    Story Catch(Frog frog, Firefly fly)
    {
        FallSilent();
        frog.Actor.Play("gape");
        // "gape" needs .26 s to open the mouth, and the tongue must not come out sooner.
        yield return Wait.Seconds(0.3f);
        (frog == mrs ? Sounds.frogcatchesafly : Sounds.frogcatchesafly1).Play();
        var tongue = Put("Tongue", new Tongue(), frog.Mouth);
        var place = fly.Object.Position.AsVector2();
        yield return Tween.Over(tongue, 0.2f, share => tongue.Reach(place, share)).Eased(Ease.OutQuad);
        fly.PunchScale(0.35f, 0.5f, vibrato: 6);
        // The tongue quivers: 20 radians are about three swings, up to 6% beyond and short of the
        // firefly.
        yield return Tween.Over(tongue, 0.45f, share => tongue.Reach(place, 1 + 0.06f * MathF.Sin(20 * share)));
        fly.ScaleTo(0.45f, 0.3f);
        // The share runs back from 1 to 0, and Pull keeps the firefly on the tip of the tongue.
        yield return Tween.Over(tongue, 0.3f, share => Pull(1 - share)).Eased(Ease.InQuad);
        tongue.Object.Destroy();
        fly.Object.Destroy();
        yield return frog.Swallow(fly.Flavour);

        void Pull(float share)
        {
            tongue.Reach(place, share);
            fly.Object.Position = new Vector3(tongue.Tip, 0);
        }
    }

    Story MissOut(Frog frog)
    {
        yield return Wait.Seconds(BeforeMissing);
        (frog == mrs ? Sounds.missedoutfemale : Sounds.missedoutmale).Play();
        frog.Actor.Play("sulk");
    }

    Story LetFliesGo()
    {
        Guide.IsHeldBack = true;
        TurnLight(seconds: 3);
        Sounds.Touchbellymale.Play();
        yield return Wait.For(Share());
        // Burp empties the chosen frog completely, so there are two rounds at most.
        while (Array.Exists(Frogs, frog => frog.Eaten > 0))
        {
            Frog? burping = null;
            var full = Array.FindAll(Frogs, frog => frog.Eaten > 0);
            foreach (var frog in full)
            {
                frog.Role = CueRole.Wanted;
                frog.Touched = one => burping ??= one;
            }
            // The hint points at the first frog that has something to give, Mrs. Frog if both
            // have.
            yield return Choose(Sounds.TapATummy, () => burping != null, () => Hand.Tap(full[0], at: full[0].Tummy));
            foreach (var frog in Frogs)
                (frog.Role, frog.Touched) = (CueRole.Toy, null);
            yield return Wait.For(Burp(burping!));
        }
        Sounds.frogwin.Play();
        foreach (var frog in Frogs)
            frog.Actor.Play("dance");
        Sounds.windancefemale.Play();
        Sounds.windancemale.Play();
        yield return Say(Sounds.LightsOfThePond);
        yield return Wait.Seconds(1.5f);
        Guide.IsHeldBack = false;
    }

    // Nobody goes to bed hungry.
    Story Share()
    {
        if (Array.Find(Frogs, frog => frog.Eaten == 0) is not { } hungry)
            yield break;
        var full = hungry == mrs ? mr : mrs;
        // Giving away its only one would leave this frog hungry instead. If neither has eaten, it
        // ends here too.
        if (full.Eaten < 2)
            yield break;
        // This one isn't added to flies, since Catch destroys it again.
        var fly = Put("Firefly", new Firefly(full.GiveBack()), full.Mouth);
        fly.Shines = true;
        full.Actor.Play("burp");
        Sounds.Ignore.Play();
        yield return fly.FlyTo(Pond.Bait, 0.7f);
        yield return Wait.For(Catch(hungry, fly));
    }

    Story Burp(Frog frog)
    {
        FallSilent();
        while (frog.Eaten > 0)
        {
            frog.Actor.Play("burp");
            yield return Wait.Seconds(0.5f);
            Sounds.pardonmenospeechfemale.Play();
            var fly = Put("Firefly", new Firefly(frog.GiveBack()), frog.Mouth);
            fly.Object.LocalScale = new Vector3(0.4f);
            fly.ScaleTo(1, 0.8f);
            fly.Shines = true;
            fly.Touched = _ => Sounds.Note.Play();
            // Count is read before the firefly is added: with three on the list it flies to
            // Lamps[3], and past the last lamp it starts over at 0.
            fly.FlyTo(Pond.Lamps[flies.Count % Pond.Lamps.Count], 0.9f);
            flies.Add(fly);
            // With the 0.5 s above, a round takes 1.1 s, so the next burp cuts in before the 1.5 s
            // of this one are over.
            yield return Wait.Seconds(0.6f);
        }
        Sounds.TouchbellyFemale.Play();
        yield return frog.Actor.Play("pardon");
    }
}
