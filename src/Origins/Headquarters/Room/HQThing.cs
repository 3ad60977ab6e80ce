namespace Corvanta.HQ;

/// <summary>Something in the room that a child can tap. It glitters when it is ready for that, and now and then to call.</summary>
/// <param name="tapped">What it does.</param>
public sealed class HQThing(Action tapped) : Component
{
    static readonly SoundTable sounds = SoundTable.Named("HQ.sounds");

    readonly Springy spring = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly Tappable tappable = new() { Role = CueRole.Exit };

    /// <summary>What is touched, and glitters, around its place: in units.</summary>
    public required Box Area { get; init; }

    /// <summary>It hangs in a frame that does not move.</summary>
    public bool IsFixed { get; init; }

    /// <summary>A toy leads nowhere, and what is wanted leads to the next game.</summary>
    public CueRole Role
    {
        get => tappable.Role;
        set => tappable.Role = value;
    }

    public bool IsOpen
    {
        get => tappable.Enabled;
        set => tappable.Enabled = value;
    }

    public void Glow()
    {
        Particles.Burst(
            ParticleKind.Sparkles with
            {
                Rate = 0,
                Burst = 12,
                Area = 0.8f * Area.Size,
            },
            Object.ToWorld(new Vector3(Area.Centre, 0)).AsVector2()
        );
        if (!IsFixed)
            spring.Nudge(50);
    }

    protected override void OnCreated()
    {
        Object.Add(spring);
        Object.Add(effects);
        Object.Add(new BoxCollider(Area.Width, Area.Height) { Offset = Area.Centre });
        Object.Add(tappable).Tapped.Add(Answer);
        IsOpen = false;
    }

    void Answer()
    {
        if (!IsFixed)
            spring.Nudge();
        if (Role != CueRole.Toy)
            effects.Play(sounds["StepAudio"]);
        tapped();
    }
}
