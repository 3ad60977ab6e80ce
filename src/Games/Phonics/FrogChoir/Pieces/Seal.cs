namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>What a singer does, or the <see cref="Presenter"/>. Each stands idle in a state that is only the other's.</summary>
enum SealState
{
    SealIdle,
    SealSinging,
    SealIdle_2,
    SealTransition,
    SealPopIn,
    SealPopOut,
    SealEnding,
    SealWave,
    SealEnding2,
}

/// <summary>The singer on a block, be it seal, frog, octopus or robot. It nods to the tune and keeps its eyes open.</summary>
sealed class Seal(Puppet puppet, Voice voice) : Component
{
    static readonly ParticleKind notes = new([ChoirProps.Note], [Colour.Coral, Colour.Marigold, Colour.Cream])
    {
        Burst = 3,
        Size = (0.45f, 0.65f),
        Speed = (2.5f, 4.5f),
        Direction = (50, 130),
        Lifetime = (0.9f, 1.2f),
    };

    readonly Hum hum = new(voice);

    string Waiting => IsCarried ? "carried" : "idle";

    public Actor Actor { get; } = new(puppet) { HasShadow = false };

    public SealState CurrentState { get; private set; }

    /// <summary>In the child's hand it flaps along, unless it is singing.</summary>
    public bool IsCarried
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            if (CurrentState == SealState.SealIdle)
                Actor.Play(Waiting);
        }
    }

    /// <summary>Without anything to watch, it follows the child's finger.</summary>
    public IPlaced? Watched { get; set; }

    /// <summary>It is about to sing.</summary>
    public void Breathe() => Actor.Play("breathe");

    public void SetState(SealState state)
    {
        if (state == CurrentState)
            return;
        var hasSung = hum.IsHeld;
        CurrentState = state;
        hum.IsHeld = state == SealState.SealSinging;
        Actor.Play(
            state switch
            {
                SealState.SealSinging => "sing",
                SealState.SealTransition => "rejoice",
                SealState.SealWave => "wave",
                SealState.SealEnding2 => "dance",
                _ => Waiting,
            }
        );
        if (hasSung && !IsCarried)
            Actor.Play("sung");
        if (hum.IsHeld)
            Particles.Burst(notes, Actor.PlaceOf("eyes") + new Vector2(0, 1.1f));
    }

    protected override void OnCreated()
    {
        Object.Add(Actor.Wear(voice.Look));
        Object.Add(hum);
    }

    protected override void Update()
    {
        var dip = 0.025f * MathF.Abs(float.CosPi(Tune.Beats));
        Object.LocalScale = new Vector3(1 + dip, 1 - dip, 1);
        if (Watched is { IsDestroyed: false })
            Actor.LookAt(Watched.Object.Position.AsVector2());
        else if (Input.IsPressed)
            Actor.LookAt(Input.InWorld);
        else
            Actor.Gaze = default;
    }
}
