namespace Corvanta.Stage;

/// <summary>
/// What particles are and how they fly, in units, degrees and seconds. Each bit gets its own value from every range.
/// Vary one that is there: <c>ParticleKind.Stars with { Burst = 30 }</c>.
/// </summary>
/// <param name="Shapes">One unit across; on one texture they are drawn in one call.</param>
public sealed record ParticleKind(IReadOnlyList<Sprite> Shapes, IReadOnlyList<Rgba> Colours)
{
    const string Cream = "#FFF4DF";
    const string Sand = "#F3D9AC";
    const string Coral = "#E25A3E";
    const string Rose = "#F3A892";
    const string Marigold = "#F3B03E";
    const string Leaf = "#86B04F";
    const string Moss = "#46825A";
    const string Teal = "#2F8B8B";
    const string Egg = "#9BD2CB";
    const string Lilac = "#B9A0D3";

    readonly float? duration;

    /// <summary>How many fly out at the start.</summary>
    public int Burst { get; init; }

    /// <summary>How many follow in a second, for <see cref="Duration"/>.</summary>
    public float Rate { get; init; }

    /// <summary>Unless it is given, a kind with a rate has no end, and one without is only its burst.</summary>
    public float Duration
    {
        get => duration ?? (Rate > 0 ? float.PositiveInfinity : 0);
        init => duration = value;
    }

    /// <summary>The size of the rectangle around the object in which they appear.</summary>
    public Vector2 Area { get; init; }

    public (float Least, float Most) Lifetime { get; init; } = (0.7f, 1.1f);
    public (float Least, float Most) Size { get; init; } = (0.25f, 0.45f);
    public (float Least, float Most) Speed { get; init; } = (2, 5);

    /// <summary>90 is up.</summary>
    public (float Least, float Most) Direction { get; init; } = (0, 360);

    /// <summary>Downwards; below 0 they rise.</summary>
    public float Gravity { get; init; }

    /// <summary>How quickly the air takes their speed away.</summary>
    public float Drag { get; init; } = 2.5f;

    /// <summary>The fastest that one turns, either way. At 0 they stay upright.</summary>
    public float Spin { get; init; }

    /// <summary>How far they drift from side to side.</summary>
    public float Sway { get; init; }

    /// <summary>They turn over as they fall, like real snippets.</summary>
    public bool Tumbles { get; init; }

    /// <summary>They keep their tops behind them, like drops.</summary>
    public bool Trails { get; init; }

    public static ParticleKind Confetti { get; } =
        new([PaperBits.Strip, PaperBits.Snippet, PaperBits.Dot], [Coral, Marigold, Teal, Rose, Leaf, Lilac, Cream])
        {
            Burst = 90,
            Lifetime = (1.8f, 2.8f),
            Size = (0.26f, 0.44f),
            Speed = (7, 23),
            Direction = (45, 135),
            Gravity = 6,
            Drag = 3,
            Spin = 300,
            Sway = 0.15f,
            Tumbles = true,
        };

    public static ParticleKind Stars { get; } =
        new([PaperBits.Star], [Marigold, Marigold, Cream])
        {
            Burst = 12,
            Size = (0.3f, 0.6f),
            Speed = (4, 8),
            Gravity = 3,
            Drag = 4,
            Spin = 240,
        };

    /// <summary>They go on twinkling until they are stopped.</summary>
    public static ParticleKind Sparkles { get; } =
        new([PaperBits.Sparkle], [Cream, Marigold])
        {
            Rate = 12,
            Area = new Vector2(2),
            Speed = (0, 0.4f),
            Gravity = -0.5f,
        };

    /// <summary>The answer to a finger that lands beside everything.</summary>
    public static ParticleKind Sparks { get; } = Sparkles with { Burst = 4, Area = Vector2.One, Duration = 1 };

    public static ParticleKind Hearts { get; } =
        new([PaperBits.Heart], [Coral, Rose])
        {
            Burst = 7,
            Lifetime = (1.2f, 1.7f),
            Size = (0.35f, 0.6f),
            Speed = (2.5f, 6),
            Direction = (0, 180),
            Gravity = -2,
            Sway = 0.12f,
        };

    public static ParticleKind Leaves { get; } =
        new([PaperBits.Leaf], [Leaf, Moss, Marigold])
        {
            Burst = 10,
            Lifetime = (1.4f, 2.1f),
            Size = (0.35f, 0.55f),
            Direction = (10, 170),
            Gravity = 4,
            Spin = 160,
            Sway = 0.25f,
            Tumbles = true,
        };

    public static ParticleKind Dust { get; } =
        new([PaperBits.Puff], [Cream, Sand])
        {
            Burst = 10,
            Area = new Vector2(0.6f, 0.1f),
            Lifetime = (0.45f, 0.75f),
            Size = (0.4f, 0.8f),
            Direction = (0, 180),
            Drag = 5,
            Spin = 90,
        };

    public static ParticleKind Splash { get; } =
        new([PaperBits.Drop], [Egg, Teal, Cream])
        {
            Burst = 14,
            Lifetime = (0.7f, 0.95f),
            Speed = (4, 7.5f),
            Direction = (55, 125),
            Gravity = 15,
            Drag = 0.3f,
            Trails = true,
        };

    /// <summary>They go on rising until they are stopped.</summary>
    public static ParticleKind Bubbles { get; } =
        new([PaperBits.Bubble], [Cream, Egg])
        {
            Rate = 5,
            Area = new Vector2(1, 0),
            Lifetime = (2, 3),
            Size = (0.2f, 0.55f),
            Speed = (0.3f, 1),
            Gravity = -3.5f,
            Sway = 0.12f,
        };
}
