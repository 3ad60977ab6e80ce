using Corvanta.Vadavizeza;

namespace Corvanta.LoadingScreens;

/// <summary>
/// The storyboard of a small game that is played on the way to a world. It needs no answer and cannot be lost: its
/// <see cref="Timer"/> leads on. Pellix says what there is to do, and a hand shows it to a child that waits.
/// </summary>
/// <param name="sounds">The table with its effects.</param>
[NeedsClassicChild]
public abstract class Journey(string sounds) : Storyboard
{
    const float MusicVolume = 0.6f;

    // By then the cover has gone.
    const float SecondsToLook = 0.5f;
    const float SecondsToTry = 0.8f;

    static readonly SoundTable music = SoundTable.Named("Timer.asMusic");

    readonly SoundTable effects = SoundTable.Named(sounds);
    SoundTable? lines;
    int pressesBefore;

    public Timer Timer { get; private set; } = null!;

    protected FUEHand Hand { get; private set; } = null!;

    protected Guide Guide { get; private set; } = null!;

    /// <summary>The child only watches up to now. So nothing is caught but by the hand that shows how.</summary>
    protected bool IsUntouched => Input.Presses == pressesBefore;

    protected sealed override IEnumerable<Asset> CommonNeeds =>
        [effects, music, FUEHand.Template, .. (lines = Guide.TableOf(OpenedAs)) is { } own ? (Asset[])[own] : []];

    protected sealed override void CastCommon()
    {
        pressesBefore = Input.Presses;
        Put("Gate", new InputController());
        // On the way here all was faded out.
        Put("Volumes", new ChildsVolumes());
        Put("Effects", new SFXMan());
        Hand = FUEHand.Create();
        Hand.Speaks = false;
        // Who only watches sees what a touch does.
        Hand.Acts = true;
        Guide = Put("Guide", new Guide(lines));
        var tune = music[OpenedAs].Next();
        var band = new SoundSource(tune.Clip)
        {
            Group = tune.Group,
            Loops = true,
            PlaysByItself = true,
            Volume = MusicVolume,
        };
        Timer = Put("Timer", new Timer(Put("Music", band)));
    }

    protected sealed override Story Play()
    {
        StartRoutine(Travel());
        yield return Wait.Seconds(SecondsToLook);
        Guide.Say(Moment.Task);
        // Whoever has not begun by now sees how it goes, while he still speaks.
        yield return Wait.Any(Wait.Until(() => Input.IsPressed), Wait.Seconds(SecondsToTry));
        for (var isNew = !Input.IsPressed; !Timer.triggered; isNew = false)
        {
            yield return Wait.Until(() => Timer.triggered || (CanShowHow && (isNew || Guide.Idle > Patience.Thinking)));
            if (Timer.triggered)
                break;
            yield return Wait.Any(ShowHow(), Wait.Until(() => Input.IsPressed));
            Hand.Hide();
        }
    }

    /// <summary>What comes along on the way.</summary>
    protected virtual Story Travel()
    {
        yield break;
    }

    /// <summary>For a child that leaves the screen alone.</summary>
    protected abstract Beat ShowHow();

    /// <summary>There is something to show it with.</summary>
    protected virtual bool CanShowHow => true;

    /// <summary>The end is near: the hero takes his leave.</summary>
    protected abstract Story Leave();

    /// <summary>Plays an effect of its table.</summary>
    protected void Sound(string name, float volume = 1) => SFXMan.Instance?.Play(effects[name].Next().Clip, volume);

    protected override void OnEnabled() => Timer.OnStopGenerating += BeginToLeave;

    protected override void OnDisabled() => Timer.OnStopGenerating -= BeginToLeave;

    void BeginToLeave()
    {
        Hand.Hide();
        if (effects.Find("acTravelDone") != null)
            Sound("acTravelDone");
        Guide.Say(Moment.Done);
        StartRoutine(Leave());
    }
}
