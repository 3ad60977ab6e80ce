using Corvanta.Look.Paper;
using SkiaSharp;

namespace Corvanta.Kit;

/// <summary>
/// Who has gone finds its game as it left it. One step is done for somebody who touches nothing; before a second one the
/// stage dozes off, as in a pause, and any touch wakes it.
/// </summary>
public sealed class Nap : Component
{
    const float Seconds = 1.5f;
    const float Dimness = 0.4f;

    // Far larger than any view.
    const float Width = 200;

    static readonly Sprite dusk = Sprite.Of(Texture.Drawn(4, 4, canvas => canvas.Clear(SKColors.White), "nap"));

    readonly SpriteRenderer veil = new(dusk) { Size = new Vector2(Width), Colour = (Rgba)Colour.Ink with { A = 0 } };

    // The touch that wakes the stage decides nothing, wherever its finger goes.
    readonly BoxCollider touch = new() { Size = new(Width) };
    readonly List<Tween> fades = [];
    List<(SoundSource Source, float Volume)> hushed = [];
    bool isAwake;

    Nap() { }

    /// <summary>"There you are!"</summary>
    public static SoundEntry Greeting => SoundTable.Named(nameof(Nap))["Awake"];

    /// <summary>A step was done for nobody, and nobody has touched anything since.</summary>
    public static bool IsDue => Theatre.Keep<State>().PressBeforeStep == Input.Presses;

    /// <summary>The next touch only wakes the stage, and decides nothing.</summary>
    public static bool IsAsleep => Theatre.Keep<State>().IsAsleep;

    /// <summary>What has to go on is about to do so by itself.</summary>
    public static void NoteStep() => Theatre.Keep<State>().PressBeforeStep = Input.Presses;

    /// <summary>
    /// Until somebody touches the screen, wherever that is. The child is then to be greeted, and asked once more.
    /// </summary>
    public static Story Take()
    {
        var presses = Input.Presses;
        yield return Wait.Until(() => Input.Presses != presses || !Ducking.IsAnyoneHeard());
        if (Input.Presses != presses)
            yield break;
        var nap = new StageObject("Nap").Add(new Nap());
        Theatre.Keep<State>().IsAsleep = true;
        try
        {
            yield return Wait.Until(() => Input.Presses != presses || PauseMenuController.Pause);
        }
        finally
        {
            Theatre.Keep<State>().IsAsleep = false;
            nap.WakeUp();
        }
        yield return Wait.While(() => PauseMenuController.Pause);
    }

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { SortingLayer = new("Guidance", 700) });
        Object.Add(touch);
        Object.Add(Cue.Tap(CueRole.Asleep)).While(() => !isAwake);
        fades.Add(Object.Add(veil).FadeTo(Dimness, Seconds).Unscaled());
        hushed = Find.All<SoundSource>()
            .FindAll(source => source.IsPlaying)
            .ConvertAll(source => (source, source.Volume));
        foreach (var (source, _) in hushed)
            fades.Add(source.FadeTo(0, Seconds).Unscaled().Then(source.Pause));
        Clock.Hold(this);
    }

    protected override void Update()
    {
        if (isAwake && veil.Colour.A == 0 && !Input.IsPressed)
            Object.Destroy();
    }

    protected override void OnDestroyed() => WakeUp();

    void WakeUp()
    {
        if (isAwake)
            return;
        isAwake = true;
        fades.Kill();
        foreach (var (source, volume) in hushed)
            if (source.IsAlive())
            {
                source.Resume();
                source.FadeTo(volume, Seconds / 4).Unscaled();
            }
        veil.FadeTo(0, Seconds / 4).Unscaled();
        Clock.LetGo(this);
    }

    sealed class State
    {
        public int PressBeforeStep { get; set; } = -1;
        public bool IsAsleep { get; set; }
    }
}
