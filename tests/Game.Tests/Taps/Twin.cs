namespace Corvanta.Game.Tests;

/// <summary>A scene that a clever child plays, until somebody else taps something.</summary>
sealed class Twin : IDisposable
{
    const int FramesToAnswer = Clock.FramesPerSecond / 10;
    const int CurtainRises = 10 * Clock.FramesPerSecond;
    const int SecondsToTakeHandAway = 1;

    // Sparks fly for so long.
    const float SecondsToSettle = 2.2f;

    static readonly Vector2 beside = new(-300);

    readonly GameRehearsal game = new();
    readonly Painter painter = new();
    readonly Scene scene;
    float played;

    public Twin(string sceneName)
    {
        game.Show.Finish(Scenes.Prepare(sceneName));
        // Making up a family takes a frame more or less, and whatever sways goes by the clock.
        game.Show.PlayUntil(() => Clock.Frame >= CurtainRises);
        scene = game.Show.Open(sceneName);
    }

    /// <summary>No tap has led out of the scene.</summary>
    public bool IsThere => scene.IsLoaded;

    public void Dispose()
    {
        painter.Dispose();
        game.Dispose();
    }

    /// <summary>The child plays on, until it has played for so long.</summary>
    public void PlayTo(float seconds)
    {
        var child = PretendChild.Start(Temper.Clever, scene);
        game.Show.Play(seconds - played - SecondsToTakeHandAway);
        if (child.IsAlive())
            child.Object.Destroy();
        game.Show.Play(SecondsToTakeHandAway);
        played = seconds;
    }

    /// <summary>
    /// What there is to be seen and heard a tenth of a second after a press, or after none. Nothing, if a sound has begun
    /// in the very frame of the press: that is its answer.
    /// </summary>
    public Impression? After(Spot? pressed)
    {
        var before = Playing();
        Press(pressed);
        game.Show.Step();
        var isAnswered = pressed != null && Playing().Except(before).Any();
        game.Show.Step(FramesToAnswer - 1);
        if (isAnswered)
            return null;
        // What looks as if it could be tapped has to have an answer of its own.
        var sparks = pressed is { IsThing: true } ? Find.Named(nameof(Sparks)) : null;
        sparks?.IsOn = false;
        var impression = Look(Playing().Except(before));
        sparks?.IsOn = true;
        return impression;
    }

    public Impression Look(IEnumerable<Playback>? begun = null) => Impression.Of(painter, begun ?? []);

    /// <summary>The same without looking.</summary>
    public void Pass(Spot? pressed = null)
    {
        Press(pressed);
        game.Show.Step(FramesToAnswer);
    }

    /// <summary>The finger slides off before it is lifted, so that no button leads away.</summary>
    public void LetGo()
    {
        Input.Feed(new PointerMove(beside));
        game.Show.Step();
        Input.Feed(new PointerUp(beside));
        game.Show.Play(SecondsToSettle);
    }

    static void Press(Spot? spot)
    {
        if (spot != null)
            Input.Feed(new PointerDown(spot.At));
    }

    static HashSet<Playback> Playing()
    {
        HashSet<Playback> all = [];
        foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
            all.Add(playback);
        return all;
    }
}
