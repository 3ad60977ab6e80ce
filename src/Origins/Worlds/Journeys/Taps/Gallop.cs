namespace Corvanta.LoadingScreens;

/// <summary>An animal of paper with its legs on brads: they swing, the body rocks, the head nods.</summary>
sealed class Gallop(AnimalProps props) : Component
{
    const float StridesASecond = 2.3f;
    const float LegSwing = 38;
    const float Rise = 0.16f;

    readonly float ahead = Chance.Range(0f, 1);
    readonly List<StageObject> legs = [];
    float stride;

    /// <summary>0 while it stands.</summary>
    public float Pace { get; set; } = 1;

    public StageObject Torso { get; private set; } = null!;

    public StageObject Head { get; private set; } = null!;

    public Beat Act() => props.Trick(this);

    protected override void OnCreated()
    {
        stride = ahead;
        Torso = new StageObject("Torso", Object);
        var near = props.Hips.Length / 2;
        foreach (var hip in props.Hips[..near])
            AddLeg(hip, "#C9B6CE");
        Torso.Put("Body", new SpriteRenderer(props.Body));
        foreach (var hip in props.Hips[near..])
            AddLeg(hip, Rgba.White);
        Head = Torso.Put("Head", new SpriteRenderer(props.Head), props.Shoulder).Object;
    }

    protected override void Update()
    {
        stride += StridesASecond * Pace * Clock.Delta;
        var strength = Math.Min(1, Pace);
        for (var i = 0; i < legs.Count; i++)
            legs[i].LocalAngle = strength * LegSwing * MathF.Sin(MathF.Tau * (stride + 0.29f * i));
        Torso.LocalPosition = new Vector3(0, strength * Rise * MathF.Abs(MathF.Sin(MathF.PI * stride * 2)), 0);
        Torso.LocalAngle = strength * 4 * MathF.Sin(MathF.Tau * stride);
        if (Pace > 0)
            Head.LocalAngle = 5 * MathF.Sin(MathF.Tau * stride + 1);
    }

    void AddLeg(Vector2 hip, Rgba tint) =>
        legs.Add(Torso.Put("Leg", new SpriteRenderer(props.Leg) { Colour = tint }, hip).Object);
}
