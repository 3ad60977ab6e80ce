using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

// The tray comes to the middle, and everybody counts along.
public sealed partial class PollyArctic
{
    Story Count()
    {
        Sounds.LettersFlyDown.Play();
        line.ForEach(fish => fish.Drop());
        Sounds.FishSlideIn.Play();
        yield return Wait.All(Guide.Finishes(), tray.ComeForward());
        line.ForEach(fish => fish.Object.Destroy());
        line.Clear();
        // The first time it only hears how many there were; then what was missing, or too much.
        yield return Wait.For(tray.CountTo(Misses == 0 ? tray.Count : wanted));
        yield return Wait.Seconds(0.5f);
    }

    Story Rejoice()
    {
        Sounds.PollyHappy.Play();
        Polly.Play("dance");
        Guide.Praise();
        yield return Wait.Seconds(1.4f);
        Sounds.FishDisappear.Play();
        yield return tray.GoBack();
        Polly.Swallow();
        Polly.Play("idle");
    }

    Story TryAgain()
    {
        Sounds.PollyUnimpressed.Play();
        Polly.Play("wonder");
        Sounds.SFX_ScaleDown.Play();
        yield return tray.GoBack();
        yield return Guide.Finishes();
    }
}
