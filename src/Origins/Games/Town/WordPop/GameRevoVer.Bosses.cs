using Sounds = Corvanta.Games.Town.WordPop.PopSounds;

namespace Corvanta.Games.Town.WordPop;

// The last one in the way: how he comes, and what is left of him.
public sealed partial class GameRevoVer
{
    const float UntilWordsComeAnyway = 5;

    static readonly Vector2 besideBoss = new(3.75f, 0.7f);
    static readonly Vector2 faceOfBoss = Heavens.BossPlace + new Vector2(0, 1.8f);

    Actor boss = null!;

    Story MeetBoss()
    {
        vodo.FlyTo(besideBoss);
        Sounds.VodoHovers.Play();
        boss = new Actor(PopPuppets.Bosses[stage]) { Order = Heavens.Boss, HasShadow = stage == 2 };
        var holder = new StageObject("Boss", Here) { Position = new Vector3(Heavens.BossPlace, 0) };
        holder.Add(new BoxCollider(4, 3.8f) { Offset = new(0, 1.8f) });
        holder.Put("Figure", boss);
        var toy = holder.Add(new Toy(TeaseBoss));
        if (stage == 2)
            yield return Wait.For(BringBox(holder));
        else
            yield return Wait.For(LowerBoss(holder));
        Sounds.BossGrumbles.Play();
        vodo.LookAt(faceOfBoss);
        yield return boss.Play("wobble");
        Hum.Play();
        // The first time, a child may have a look at him before the words come.
        if (stage == 0)
            yield return Wait.Any(toy.Tap(), Wait.Seconds(UntilWordsComeAnyway));
        Sounds.VodoHovers.Stop();
    }

    Sounds Hum =>
        stage switch
        {
            0 => Sounds.RockHums,
            1 => Sounds.CloudHums,
            _ => Sounds.BoxTicks,
        };

    void TeaseBoss()
    {
        Sounds.BossWobbles.Play();
        if (boss.Doing != "strain")
            boss.Play("wobble");
        Remind();
    }

    // On two threads, and heavier than he thought.
    Story LowerBoss(StageObject holder)
    {
        (stage == 0 ? Sounds.RockComes : Sounds.CloudComes).Play();
        foreach (var side in (int[])[-1, 1])
            holder.Put(
                "Thread",
                new SpriteRenderer(Heavens.Thread) { Order = Heavens.Boss - 1 },
                new(0.9f * side, 2.6f)
            );
        holder.Position += new Vector3(0, 9, 0);
        yield return holder.MoveTo(Heavens.BossPlace, 1.1f).Eased(Ease.OutBack);
    }

    // The birds are gone, and something stands on the hill.
    Story BringBox(StageObject holder)
    {
        yield return Say(Sounds.BirdsAreHome);
        Sounds.BoxRises.Play();
        holder.LocalScale = new Vector3(0.05f, 0.05f, 1);
        yield return holder.ScaleTo(1, 0.7f).Eased(Ease.OutBack);
        Sounds.BoxShown.Play();
        Particles.Burst(ParticleKind.Stars with { Burst = 20 }, faceOfBoss);
        yield return Say(Sounds.WhatIsThat);
    }

    // He swells and swells, and then there is a great bang.
    Story BurstBoss()
    {
        KeepStage();
        Guide.Note(Moment.Right);
        if (Grade == 1)
            AnalyticsSystemManager.LogAnalyticsPropertiesGameStepCompleted?.Invoke(
                ((string[])["Space", "Sky", "Park"])[stage]
            );
        // From now on, everybody may let go.
        boards.ForEach(board => board.Changed = null);
        Sounds.AllHeld.Play();
        Hum.Stop();
        boss.ScaleTo(1.62f, 1.3f).Eased(Ease.InQuad);
        foreach (var bunny in bunnies)
            bunny.Play("wonder");
        yield return Wait.Seconds(1.3f);
        Strain.Stop();
        Sounds.BossBursts.Play();
        view.Quake(0.13f, 0.9f);
        Particles.Burst(ParticleKind.Confetti with { Burst = 120, Direction = (0, 360) }, faceOfBoss);
        Particles.Burst(ParticleKind.Stars with { Burst = 26, Speed = (6, 14) }, faceOfBoss);
        boss.Object.Parent!.Destroy();
        boards.ForEach(board => board.Leave());
        boards.Clear();
        yield return Wait.For(
            stage switch
            {
                0 => LeaveLittleStar(),
                1 => LeaveRainbow(),
                _ => LetWordsOut(),
            }
        );
        Sounds.BunniesCheer.Play();
        foreach (var bunny in Players)
            bunny.Play("cheer");
        Sounds.VodoCheers.Play();
        vodo.Play("cheer");
        yield return Wait.Seconds(2);
    }

    // Inside the great rock was a little star, who is glad to be out.
    Story LeaveLittleStar()
    {
        for (var number = 0; number < 12; number++)
            FlingRock(number);
        var star = Here.Put(
            "Little star",
            new SpriteRenderer(Heavens.LittleStar) { Order = Heavens.InTheAir },
            faceOfBoss
        );
        star.Object.LocalScale = new Vector3(0.1f, 0.1f, 1);
        yield return star.ScaleTo(1.5f, 0.5f).Eased(Ease.OutBack);
        Sounds.StarGiggles.Play();
        yield return star.JumpTo(faceOfBoss, 0.9f, 1, hops: 2);
        star.TurnBy(-720, 1.3f).Eased(Ease.InQuad);
        yield return star.MoveTo(new Vector2(-9, 7), 1.3f).Eased(Ease.InBack);
        star.Object.Destroy();
    }

    // Towards whoever watches, and past.
    void FlingRock(int number)
    {
        var (y, x) = MathF.SinCos(number * MathF.Tau / 12);
        var rock = Here.Put(
            "Chunk",
            new SpriteRenderer(Heavens.Rocks[number % 3].Cracked) { Order = Heavens.InTheAir + number },
            faceOfBoss
        );
        rock.Sized(0.3f).ScaleTo(1.5f, 0.9f);
        rock.TurnBy(400, 0.9f);
        rock.MoveTo(faceOfBoss + new Vector2(13 * x, 10 * y), 0.9f).Eased(Ease.InQuad).Then(rock.Object.Destroy);
    }

    // The thundercloud rains itself out, and then the sun comes through.
    Story LeaveRainbow()
    {
        Sounds.RainFalls.Play();
        Sounds.CloudMelts.Play();
        Particles.Burst(
            ParticleKind.Splash with
            {
                Rate = 90,
                Burst = 0,
                Duration = 1.6f,
                Area = new Vector2(5, 0.4f),
                Speed = (0, 1),
                Lifetime = (0.8f, 1.1f),
            },
            faceOfBoss
        );
        yield return Wait.Seconds(1.5f);
        Sounds.RainbowUnrolls.Play();
        var window = new SortingGroup { Order = Heavens.Threads - 1, Clip = new Box(new(-7, 0), new(-7, 7)) };
        var rainbow = Here.Put("Rainbow", window, new(0, -2.8f)).Object;
        rainbow.Put("Bands", new SpriteRenderer(Heavens.Rainbow));
        yield return Tween
            .Over(window, 1.6f, share => window.Clip = new Box(new(-7, -1), new(-7 + 14 * share, 7)))
            .Eased(Ease.InOutSine);
        Particles.Burst(ParticleKind.Sparkles with { Duration = 1, Area = new Vector2(10, 4) }, Vector2.Zero);
    }

    // All the words were in the box. They float down, and each says what it is.
    Story LetWordsOut()
    {
        Sounds.Fireworks.Play();
        List<IPlaced> words = [];
        foreach (var (i, question) in Level.Questions.Index())
        {
            var place = new Vector2(-5 + 2 * i, -2.2f + 0.5f * (i % 2));
            var word = Here.Put("Word", new Toy(() => question.Wanted.Audio.PlayAside()), faceOfBoss).Object;
            word.Add(new SortingGroup { Order = Heavens.InTheAir + i });
            word.PutItem(question.Wanted, 1.9f);
            words.Add(word);
            var parachute = word.Put("Parachute", new SpriteRenderer(Heavens.Parachute), new(0, 0.2f)).Object;
            word.LocalScale = new Vector3(0.1f, 0.1f, 1);
            word.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
            yield return word.MoveTo(new Vector2(place.X, 3.1f), 0.45f).Eased(Ease.OutQuad);
            word.MoveTo(place, 1.5f).Eased(Ease.InOutSine).Then(() => parachute.ScaleTo(0, 0.3f).Eased(Ease.InBack));
            yield return Tell(question.Wanted);
        }
        Guide.IsHeldBack = false;
        yield return Encore.IsOver(words);
    }
}
