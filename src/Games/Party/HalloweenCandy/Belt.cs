namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>It carries the treats from the left to the right, in the night as well as on the river.</summary>
sealed class Belt : Component
{
    /// <summary>For a child that needs time.</summary>
    public const float SlowPace = 0.4f;

    const float Briskness = 3;

    /// <summary>In units a second.</summary>
    public float Speed { get; private set; }

    /// <summary>The speed that it is coming to.</summary>
    public float Pace { get; set; }

    public bool IsSlow => Pace == SlowPace;

    public float Travelled { get; private set; }

    protected override void Update()
    {
        Speed += (Pace - Speed) * (1 - MathF.Exp(-Briskness * Clock.Delta));
        Travelled += Speed * Clock.Delta;
    }
}
