using Sounds = Corvanta.Games.Monsters.MonsterEggGame.MonsterEggAudioDB;

namespace Corvanta.Games.Monsters.MonsterEggGame;

// What the host says, and how a word leaves the stage.
public sealed partial class MonsterEgg
{
    Tween? tumbling;

    void Repeat(Question word)
    {
        Sounds.EggTap.Play();
        if (current == null || telling is { IsRunning: true })
            return;
        FallSilent();
        telling = StartRoutine(Repeating());

        // From the word on to the egg that is waiting: it belongs in there.
        Story Repeating()
        {
            yield return Wait.For(Tell(word, withWord: true));
            if (current is not { IsHeld: false } waiting)
                yield break;
            Call(waiting);
            if (++repeats > 1)
                Particles.Burst(ParticleKind.Sparkles, waiting.Middle);
        }
    }

    // Part by part, from place to place.
    Story Tell(Question word, bool withWord)
    {
        yield return Guide.Finishes();
        if (withWord && skin == Skin.MONSTER)
        {
            host.Play("say");
            yield return board!.Say();
            yield return Wait.Seconds(0.3f);
        }
        foreach (var (place, part) in places.Zip(word.Parts))
        {
            host.LookAt(place.Middle);
            host.Play("say");
            if (place.Egg is { } egg)
                yield return egg.Say();
            else
            {
                place.Pulse();
                yield return Wait.All(part.Audio.PlayCurriculum().AsDelay(), Wait.Seconds(0.6f));
            }
        }
    }

    // The eggs fly into the big nest, and everybody is glad.
    Story Collect(Question word, bool isLast)
    {
        if (board != null)
        {
            host.Play("say");
            yield return board.Say();
            Sounds.PicturerSlideOut.Play();
            board.SlideOut();
        }
        else
        {
            Sounds.Win.Play();
            host.Play("happy");
        }
        yield return bigNest.SlideUp();
        yield return bigNest.Take(places.ConvertAll(place => place.Egg!));
        bigNest.Cheer();
        Sounds.WordCompleteCelebration.Play();
        host.Play("happy");
        Particles.Burst(ParticleKind.Stars, bigNest.Rim);
        yield return Wait.Seconds(1);
        yield return Wait.All([
            .. holders
                .Concat(places.Select(place => place.Object))
                .Select(thing => thing.ScaleTo(0, 0.3f).Eased(Ease.InBack)),
        ]);
        ground.Destroy();
        eggs.Clear();
        places.Clear();
        holders.Clear();
        if (!isLast)
            yield return bigNest.SlideDown();
    }

    // Word by word they break their shells.
    Story HatchAll()
    {
        look.Music.FadeOut(1);
        look.Victory.Play();
        host.LookAt(bigNest.Rim);
        foreach (var (number, (word, hatchlings)) in words.Zip(bigNest.Words).Index())
        {
            look.PutPerch(Put("Perch"), number);
            foreach (var hatchling in hatchlings)
                yield return Wait.For(hatchling.Hatch());
            host.Play("happy");
            yield return Wait.Seconds(0.3f);
            foreach (var (i, hatchling) in hatchlings.Index())
            {
                Sounds.EggFlyBack.Play();
                look.SetFree(hatchling.Young, host, number, i, hatchlings.Count);
                yield return Wait.Seconds(0.2f);
            }
            yield return Wait.Seconds(0.7f);
            // Numbers are counted once more; sounds have become a word.
            if (word.Wanted.Audio != null)
                yield return word.Wanted.Audio.PlayCurriculum().AsDelay();
            else
                foreach (var hatchling in hatchlings)
                    yield return hatchling.Young.Say();
        }
        Sounds.MonsterCelebrate.Play();
        host.Play("dance");
        Particles.Burst(ParticleKind.Confetti, bigNest.Rim + 2 * Vector2.UnitY);
        var all = bigNest.Words.SelectMany(word => word).Select(each => each.Young).ToList();
        yield return look.Celebrate(all, host);
        host.Touched += Tumble;
        yield return Encore.IsOver([host, .. all]);
    }

    void Tumble()
    {
        if (tumbling is not { IsOver: false })
            tumbling = host.Somersault(0.8f);
    }
}
