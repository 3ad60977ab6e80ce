namespace Corvanta.Game.Tests;

/// <summary>
/// A scene that the clever child has played for a while. Theatres with the same seed play alike, so whatever one shows or
/// sounds that its untouched twin does not is the answer to the tap that it got.
/// </summary>
sealed class Twin : IDisposable
{
    const int FramesToAnswer = Clock.FramesPerSecond / 10;
    const int CurtainRises = 10 * Clock.FramesPerSecond;
    const int SecondsToLetGo = 1;

    readonly GameRehearsal game = new();

    public Twin(string sceneName, float seconds)
    {
        game.Show.Finish(Scenes.Prepare(sceneName));
        // Making up a family takes a frame more or less, and whatever sways goes by the clock.
        game.Show.PlayUntil(() => Clock.Frame >= CurtainRises);
        var child = PretendChild.Start(Temper.Clever, game.Show.Open(sceneName));
        game.Show.Play(seconds - SecondsToLetGo);
        // It takes its hand away for ours.
        child.Object.Destroy();
        game.Show.Play(SecondsToLetGo);
    }

    public void Dispose() => game.Dispose();

    /// <summary>What there is to be seen and heard a tenth of a second after a tap, or after none.</summary>
    public Impression After(Spot? tapped)
    {
        var before = Playing();
        if (tapped != null)
            Input.Feed(new PointerDown(tapped.At));
        game.Show.Step(FramesToAnswer);
        // What looks as if it could be tapped has to have an answer of its own.
        if (tapped is { IsThing: true })
            Find.Named(nameof(Sparks))?.IsOn = false;
        return Impression.Of(Playing().Except(before));
    }

    static HashSet<Playback> Playing()
    {
        HashSet<Playback> all = [];
        foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
            all.Add(playback);
        return all;
    }
}
