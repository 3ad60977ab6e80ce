using Sounds = Corvanta.Games.Monsters.EggGame.MonsterEggAudioDB;

namespace Corvanta.Games.Monsters.EggGame;

// What the host says, and how a word leaves the stage.
public sealed partial class MonsterEgg
{
    void Repeat(Question word)
    {
        Sounds.EggTap.Play();
        if (current == null || telling is { IsRunning: true })
            return;
        telling = StartRoutine(Tell(word, withWord: true));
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
            if (eggs.Find(egg => egg.IsHome && egg.Object.Position.AsVector2() == place.Foot) is { } egg)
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
        var inOrder = places.ConvertAll(place => eggs.Find(egg => egg.Object.Position.AsVector2() == place.Foot)!);
        yield return bigNest.Take(inOrder);
        bigNest.Cheer();
        Sounds.WordCompleteCelebration.Play();
        host.Play("happy");
        Particles.Burst(ParticleKind.Stars, bigNest.Rim);
        yield return Wait.Seconds(1);
        ground.Destroy();
        eggs.Clear();
        places.Clear();
        if (!isLast)
            yield return bigNest.SlideDown();
    }

    // Word by word they break their shells.
    Story HatchAll()
    {
        look.Music.FadeOut(1);
        look.Victory.Play();
        host.LookAt(bigNest.Rim);
        var count = 0;
        foreach (var (word, hatchlings) in words.Zip(bigNest.Words))
        {
            foreach (var (part, hatchling) in word.Parts.Zip(hatchlings))
            {
                yield return hatchling.Hatch();
                if (skin == Skin.FAIRY)
                    yield return part.Audio.PlayCurriculum().AsDelay();
            }
            host.Play("happy");
            yield return word.Wanted.Audio.PlayCurriculum().AsDelay();
            foreach (var hatchling in hatchlings)
                look.SetFree(hatchling, count++);
        }
        Sounds.MonsterCelebrate.Play();
        host.Play("dance");
        Particles.Burst(ParticleKind.Confetti, bigNest.Rim + 2 * Vector2.UnitY);
        yield return Wait.Seconds(4);
    }
}
