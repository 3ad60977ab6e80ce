using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

enum IceBlockState
{
    IDLE,
    DRAGGING,
    LOCKED,
    TAP,
}

/// <summary>One part of the word: a seat, its letters and its singer. Its object is at its middle.</summary>
sealed partial class IceBlock(FrogChoirManager game, Silhouette place, Voice voice, string phoneme, SoundClip? audio)
    : Component
{
    readonly SortingGroup group = new() { Order = Depth.Waiting };
    readonly Raft raft = new(voice.Index);
    readonly Springy spring = new();
    readonly TextRenderer text = new(
        phoneme,
        phoneme.Length switch
        {
            < 2 => 0.95f,
            2 => 0.72f,
            _ => 0.52f,
        }
    )
    {
        Wraps = false,
    };
    readonly List<SpriteRenderer> casting = [];
    Routine? song;
    Tween? sizing;

    public IceBlockState CurrentState { get; private set; }

    public Seal Seal { get; } = new(game.Dressing.Singer, voice);

    public Voice Voice => voice;

    /// <summary>Where it belongs.</summary>
    public Silhouette Goal => place;

    public Vector2 Place => Object.Position.AsVector2();

    public int Order
    {
        set => group.Order = value;
    }

    /// <summary>Its mouth is open and its letters are lit.</summary>
    public bool IsSinging
    {
        get => Seal.CurrentState == SealState.SealSinging;
        set
        {
            Seal.SetState(value ? SealState.SealSinging : SealState.SealIdle);
            game.VariableSettings.Highlight(text, value, seconds: 0);
        }
    }

    /// <summary>On stage, and neither singing nor in the child's hand.</summary>
    public bool IsAtRest => Object.IsOn && Seal is { CurrentState: SealState.SealIdle, IsCarried: false };

    /// <summary>Sings its part once. Asked again meanwhile, it only finishes.</summary>
    public Beat Singing(bool doScale) => song is { IsRunning: true } ? song : song = StartRoutine(Sing(doScale));

    public void Wobble() => spring.Nudge(45);

    /// <summary>It lags behind when it is pulled along: above 0 to the right.</summary>
    public void Lean(float push) => spring.Nudge(-push);

    /// <summary>The squash with which it lands in its place.</summary>
    public Story Land()
    {
        yield return Resize(0.9f, 0.1f);
        Sounds.iceBlockLock.Play();
        Particles.Burst(game.Dressing.Spray, Object.Position.AsVector2() + Places.Foot);
        yield return Resize(1.1f, 0.1f);
        yield return Resize(1, 0.1f);
    }

    /// <summary>It was carried home at an earlier visit.</summary>
    public void StandInPlace()
    {
        (CurrentState, Order, Object.IsOn) = (IceBlockState.LOCKED, Depth.Placed, true);
        place.HideSilhouette();
    }

    /// <summary>It has been carried home: it lands, and its singer is glad.</summary>
    public Story LockedIn()
    {
        yield return travel;
        place.HideSilhouette();
        Order = Depth.Placed;
        yield return Wait.For(Land());
        yield return song;
        game.Choir.Welcome(this);
        yield return game.Dressing.Cheer(Seal);
    }

    /// <summary>It is at rest at once. Whoever waits for its song still goes on when that would have ended.</summary>
    public void ForceStopSinging()
    {
        if (!IsSinging)
            return;
        Log.Info($"Force stop {phoneme}");
        IsSinging = false;
        sizing?.Kill();
        Object.LocalScale = Vector3.One;
    }

    public Tween Resize(float size, float seconds)
    {
        sizing?.Kill();
        return sizing = this.ScaleTo(size, seconds);
    }

    protected override void OnCreated()
    {
        Object.Add(group);
        Object.Add(new BoxCollider(game.Dressing.Width + 0.6f, game.Dressing.Height));
        Object.Add(Cue.Drag(place.Object).While(() => CanBeMoved));
        Object.Add(Cue.Tap(CueRole.Toy).While(() => AnswersTaps));
        Object.Add(hint).Enabled = false;
        Assemble(Object.Put("Raft", raft, Places.Foot).Object.Put("Stand", spring).Object, game.Dressing);
        IsSinging = false;
    }

    void Assemble(StageObject stand, Dressing dressing)
    {
        stand.LocalScale = new Vector3(voice.Size, voice.Size, 1);
        if (dressing.Seat is { } seat)
            casting.Add(stand.Put("Seat", new SpriteRenderer(seat) { Lift = 0 }));
        stand.Put("Singer", Seal, dressing.SingerAt);
        var front = (dressing.Seat == null ? Seal.Actor.Pin("body") : stand).Put(
            "Front",
            new SpriteRenderer(dressing.SeatFront) { Lift = 0 }
        );
        casting.Add(front);
        Renderer sign = phoneme == "" ? new SpriteRenderer(ChoirProps.Note) { Colour = Colour.Coral } : text;
        front.Object.Put("Sign", sign, dressing.LetterAt);
    }

    Story Sing(bool doScale)
    {
        if (doScale)
            Resize(Choir.Swollen, 0.1f);
        IsSinging = true;
        yield return Wait.Seconds(0.1f + AudioHandler.PlayCurriculum(audio, pitch: Tune.PitchOf(voice.Semitones)));
        IsSinging = false;
        if (doScale && holder == null)
            yield return Resize(1, 0.1f);
    }
}
