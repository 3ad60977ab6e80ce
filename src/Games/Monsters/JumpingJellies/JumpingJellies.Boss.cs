using Sounds = Corvanta.Games.Monsters.JumpingJelliesGame.JumpingJelliesAudioDB.NAME;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

// The crowned jelly: ten taps, and it is all over the screen.
public sealed partial class JumpingJellies
{
    const float LettersApart = 3.4f;
    const int BreathsForNobody = 5;

    // So much nearer is the camera, too, or the edge of the room would be seen.
    const float Shaking = 0.25f;

    ScreenSplat splat = null!;

    // The guide speaks of many jellies, and here is only one.
    protected override Beat? ShowTask() => Find.First<BossJelly>() != null ? Say(Sounds.BossAgain) : null;

    Story MeetBoss()
    {
        Flash();
        Sounds.BGM.FadeOut(4);
        Sounds.waterSpurtLoop.Play();
        Sounds.BGM_Boss.Play();
        view.ZoomTo(Camera.UsualSize - Shaking, 0.5f);
        view.Shake(0.06f, 2.4f, vibrato: 40, fades: false);
        Particles.Burst(ParticleKind.Splash with { Burst = 0, Rate = 24, Duration = 2.2f }, dressing.Drain);
        yield return Wait.While(AudioHandler.IsCurriculumPlaying);
        yield return Say(Sounds.BossIntro1);

        var boss = Put("Boss", new BossJelly(dressing.Boss, [.. items.Take(FewestItems)], colours), dressing.Drain);
        boss.Bumped += _ => Sounds.BossBounce.Play();
        yield return Wait.For(dressing.LetIn(boss));
        view.Shake(Shaking, 0.5f);
        ShowStain(items.Count, KindOf(items.Count), null);
        stains[^1].Crown(dressing.Boss.Crown);
        boss.FlyOff();

        Guide.IsHeldBack = true;
        while (!boss.IsReadyToBurst)
        {
            yield return Offer(boss.Tap(), () => PointAt(boss));
            // Where nobody is there to tap it, it swells the sooner.
            var breaths = IsHelped ? BreathsForNobody : 1;
            for (; breaths > 0 && !boss.IsReadyToBurst; breaths--)
                yield return Wait.For(boss.Answer());
            if (!boss.IsReadyToBurst)
                boss.FlyOff();
        }
        Guide.IsHeldBack = false;
        yield return Wait.For(boss.GetReady());
        boss.Object.Destroy();
    }

    // Who is crowned comes like lightning.
    void Flash()
    {
        var flash = new SpriteRenderer(dark.Sprite.Sprite)
        {
            Order = Slime.InFront,
            Size = dark.Sprite.Size,
            Colour = Rgba.White with { A = 0 },
        };
        Put("Flash", flash).FadeTo(0.9f, 0.08f).Then(flash.FadeTo(0, 0.5f)).Then(flash.Object.Destroy);
    }

    // It sits still, so that anybody can hit it. The hand comes only once.
    Beat PointAt(BossJelly boss)
    {
        var isFirst = !boss.IsCalm && hands < MostHands + 1;
        hands = isFirst ? MostHands + 1 : hands;
        boss.IsCalm = true;
        boss.Wobble();
        boss.Object.Add(Cue.Hint(boss.Object));
        Hand.Speaks = !Hand.Acts;
        return isFirst || Hand.Acts ? Hand.Tap(boss, touched: boss.Wobble) : Wait.Seconds(3);
    }

    Story CoverScreen()
    {
        Sounds.BGM_Boss.FadeOut(2);
        Sounds.screenSplat.Play();
        splat = Put("Screen splat", new ScreenSplat(dressing.ScreenSplat));
        view.Shake(Shaking, 0.6f);
        yield return splat.Cover();
        view.ZoomTo(0.9f * Camera.UsualSize, 3);
        Sounds.BGM_Victory.Play();

        List<BigLetter> letters = [];
        foreach (var (i, item) in items.Take(FewestItems).Index())
            letters.Add(Put("Letter", new BigLetter(item, colours), new Vector2((2 * i - 1) * LettersApart, 0.6f - i)));
        foreach (var letter in letters)
        {
            yield return letter.Read();
            yield return Wait.Seconds(0.3f);
        }
        Sounds.SFX_LettersSlide.Play();
        yield return Wait.All([.. letters.Select(letter => letter.SlideOff())]);
        view.ZoomTo(Camera.UsualSize, 0.6f);
    }
}
