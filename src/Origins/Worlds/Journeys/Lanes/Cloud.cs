namespace Corvanta.LoadingScreens;

/// <summary>Something that drifts along to the left until the hero meets it.</summary>
/// <param name="speed">In units a second.</param>
sealed class Cloud(Sprite picture, float speed) : Component, ITriggerEntered
{
    const float BeyondSight = -12;
    const float FlightSeconds = 0.5f;
    const float HeightOfFlight = 1.5f;

    // From the upper lane it would leave the picture.
    const float LowFlight = 0.3f;
    const float SizeAtCounter = 0.3f;
    const float FadeStep = 20 / 255f;
    const float SecondsAStep = 0.02f;

    readonly SpriteRenderer paper = new(picture);

    public event Action<Cloud>? Met;

    public Sprite Picture
    {
        get => paper.Sprite!;
        set => paper.Sprite = value;
    }

    /// <summary>It hangs on one, in place of swimming.</summary>
    public bool HasThread { get; init; }

    public float Size { get; init; } = 1;

    public bool isHit { get; private set; }

    void ITriggerEntered.OnTriggerEntered(Collider other)
    {
        if (isHit || other.Object.Name != "Pellix")
            return;
        isHit = true;
        Met?.Invoke(this);
    }

    /// <summary>There it vanishes.</summary>
    public void FlyTo(StageObject goTarget, Action arrived) => StartRoutine(Fly(goTarget, arrived));

    protected override void OnCreated()
    {
        if (HasThread)
            Object.Put("Thread", new SpriteRenderer(JourneyParts.Thread));
        Object.Add(paper);
        Object.LocalScale = new Vector3(Size, Size, 1);
        Object.Add(new CircleCollider(0.7f) { IsTrigger = true });
    }

    protected override void Update()
    {
        if (isHit)
            return;
        Object.LocalPosition -= speed * Clock.Delta * Vector3.UnitX;
        if (Object.LocalPosition.X < BeyondSight)
            Object.Destroy();
    }

    Story Fly(StageObject goTarget, Action arrived)
    {
        Object.Child("Thread")?.IsOn = false;
        this.ScaleTo(Size * 1.3f, FlightSeconds / 2);
        var height = Object.Position.Y > 0 ? LowFlight : HeightOfFlight;
        yield return this.JumpTo(goTarget.Position.AsVector2(), height, FlightSeconds * 1.6f);
        yield return this.ScaleTo(SizeAtCounter, FlightSeconds / 3);
        arrived();
        for (; paper.Colour.A > 0; paper.Colour = paper.Colour with { A = Math.Max(0, paper.Colour.A - FadeStep) })
            yield return Wait.Seconds(SecondsAStep);
        Object.Destroy();
    }
}
