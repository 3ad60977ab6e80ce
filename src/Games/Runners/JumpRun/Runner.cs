namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Runs on the spot while the ground goes by, and leaps at a tap.</summary>
sealed class Runner(Puppet puppet, string speaker) : InteractableObject
{
    public const int Order = 40;

    // The ground is left a moment after the tap: nobody jumps without a crouch.
    const float Crouch = 0.08f;

    readonly Actor paper = new(puppet) { Order = Order };
    Tween? leap;

    public event Action? Touched;

    /// <summary>Where it runs.</summary>
    public static Vector2 Home { get; } = new(-3.7f, Course.Ground);

    /// <summary>It stands or runs, and can leap.</summary>
    public bool IsOnFoot => leap is not { IsOver: false };

    public Actor Paper => paper;

    public Beat Play(string motion) => paper.Play(motion);

    public void LookAt(Vector2 place) => paper.LookAt(place);

    public void Run()
    {
        if (paper.Doing != "run")
            paper.Play("run");
    }

    public void Stand() => paper.Play("idle");

    /// <summary>With both feet onto something, wherever it may be by then.</summary>
    public Tween LeapOnto(Func<Vector2> place, float seconds, float height)
    {
        var from = Object.Position.AsVector2();
        var isFalling = false;
        paper.Play("leap");
        return leap = Tween.Over(this, seconds - Crouch, Fly).Eased(Ease.Linear).After(Crouch);

        void Fly(float share)
        {
            var way = Vector2.Lerp(from, place(), share);
            Object.Position = new Vector3(way.X, way.Y + 4 * height * share * (1 - share), Object.Position.Z);
            if (share < 0.6f || isFalling)
                return;
            isFalling = true;
            paper.Play("fall");
        }
    }

    /// <summary>Back to where it runs, with its whole weight.</summary>
    public Tween LeapHome(float seconds, float height) =>
        LeapOnto(() => Home, seconds, height)
            .Then(() =>
            {
                paper.Play("land");
                Particles.Burst(ParticleKind.Dust, Home);
            });

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(paper.SpeaksAs(speaker));
    }

    protected override void OnStartPointerDown() => Touched?.Invoke();
}
