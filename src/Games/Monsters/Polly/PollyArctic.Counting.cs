using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

// The tray comes to the middle, and everybody counts along.
public sealed partial class PollyArctic
{
    const float BurpGrowth = 1.3f;

    // It hides nobody's face.
    static readonly Vector2 besideBeak = new(-1.1f, -0.2f);
    static readonly Vector2 burpWay = new(-3, 0.6f);

    Story Count()
    {
        // It is right before it is counted.
        if (tray.Count == wanted)
            Right();
        Polly.StopWishing();
        Sounds.LettersFlyDown.Play();
        DropFish();
        Sounds.FishSlideIn.Play();
        yield return Wait.All(Guide.Finishes(), tray.ComeForward());
        counting = null;
        // The first time it only hears how many there were; then what was missing, or too much.
        yield return Wait.For(tray.CountTo(Misses == 0 ? tray.Count : wanted));
        yield return Wait.Seconds(0.5f);
    }

    // With a burp for each number, and each is bigger than the last.
    Story Rejoice(StandardCurriculumData number)
    {
        Sounds.PollySheepish.Play();
        Polly.Play("hiccup");
        yield return Wait.Seconds(0.26f);
        Polly.Digest();
        var size = MathF.Pow(BurpGrowth, Done.Count);
        var burp = Put("Burp", new Burp(number, Colours), Polly.Mouth + size * besideBeak);
        yield return Wait.For(burp.Rise(burpWay, size, isSaid: wanted > 1));
        Sounds.PollyHappy.Play();
        Polly.Play("dance");
        PraiseChild();
        yield return Wait.Seconds(1.4f);
        Sounds.FishDisappear.Play();
        yield return tray.GoBack();
        Polly.Play("idle");
    }

    Story TryAgain()
    {
        Sounds.PollyUnimpressed.Play();
        Polly.Play("wonder");
        Polly.Digest();
        for (var fish = tray.Count; fish > 0; fish--)
            Forget(Feeding(fish));
        Sounds.SFX_ScaleDown.Play();
        yield return tray.GoBack();
        yield return Guide.Finishes();
    }
}
