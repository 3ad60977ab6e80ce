namespace Corvanta.Games.Travels.WordRace;

/// <summary>It leans into its turns, shivers with its engine, and hops when it is glad.</summary>
/// <param name="slide">Units a second to the right.</param>
sealed class Racer(Road road, Figure look, int order, Func<float> slide) : Component
{
    const float LeanOfSlide = 1.5f;
    const float Fast = 9;
    const float BetweenPuffs = 0.09f;

    // Wings are wider than a gate's opening.
    const float Folded = 0.42f;
    const float Folding = 5;

    static readonly ParticleKind dust = ParticleKind.Dust with { Burst = 2 };

    StageObject body = null!;
    IReadOnlyList<StageObject> wings = [];
    float spread = 1;
    float lean;
    float sincePuff;
    Vector2 wheel = new(1.15f, 0);

    public void Hop(float height = 0.5f)
    {
        body.JumpTo(Vector2.Zero, height, 0.2f + 0.4f * height, local: true);
        body.PunchScale(new Vector2(-0.1f, 0.14f), 0.5f, vibrato: 3);
    }

    /// <summary>It has touched the wall.</summary>
    public void Swerve() => body.ShakeTurn(16, 1.6f);

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = order });
        body = new StageObject("Body", Object);
        wings = look.Dress(body);
    }

    protected override void Update()
    {
        lean = Course.Approach(lean, -LeanOfSlide * slide(), 90 * Clock.Delta);
        var shiver = 0.5f * Math.Min(1, 0.3f + road.Speed / 8) * MathF.Sin(31 * (float)Clock.Time + order);
        Object.LocalAngle = lean + shiver;
        Spread(road.Gate?.IsNarrowAt(Object.Position.Y) == true ? Folded : 1);
        if (order == Course.Child && road.Speed > Fast)
            Puff();
    }

    void Spread(float wanted)
    {
        spread = Course.Approach(spread, wanted, Folding * Clock.Delta);
        foreach (var wing in wings)
            wing.LocalScale = new Vector3(spread, 1, 1);
    }

    // Faster than any engine: dust flies.
    void Puff()
    {
        sincePuff += Clock.Delta;
        if (sincePuff < BetweenPuffs)
            return;
        (sincePuff, wheel) = (0, -wheel);
        Particles.Burst(dust, Object.Position.AsVector2() + wheel);
    }
}
