using Corvanta.Look.Worlds.Travel;

namespace Corvanta.Zadarid;

public enum EffectType
{
    /// <summary>Zore all over, until they are blown away.</summary>
    NoResidual,

    /// <summary>Only a few sparkles, which stay.</summary>
    OnlyResidual,
}

/// <summary>Zore swarm over pictures that the child has not uncovered yet. A tap blows them away.</summary>
/// <param name="pictures">Besides that of its own object. Those without a sprite stay bare.</param>
public sealed class ApplyZorePFXToSprite(params SpriteRenderer[] pictures) : Component
{
    const float Gust = 26;

    static readonly ParticleKind swarm = new([ZoreParts.Zore], [Rgba.White])
    {
        Rate = 9,
        Lifetime = (1, 1.8f),
        Size = (0.3f, 0.62f),
        Speed = (0.1f, 0.7f),
        Spin = 90,
        Sway = 0.16f,
    };

    static readonly ParticleKind blown = swarm with
    {
        Rate = 0,
        Lifetime = (0.5f, 0.9f),
        Speed = (5, 12),
        Direction = (10, 170),
        Gravity = -3,
        Drag = 1,
        Spin = 300,
    };

    readonly List<Particles> swarms = [];
    readonly List<Particles> gusts = [];
    EffectType effectType;

    public static Asset[] Needs => [ZoreParts.Sheet];

    /// <summary>More of them, or fewer.</summary>
    public float Density { get; init; } = 1;

    /// <summary>Covers the pictures. Once is enough.</summary>
    [Operation]
    public void Initialize()
    {
        if (swarms.Count > 0)
            return;
        var own = Object.Get<SpriteRenderer>();
        foreach (var picture in own == null ? pictures : pictures.Prepend(own).Distinct())
            if (picture.Sprite != null)
                Cover(picture);
        Reset();
    }

    [Operation]
    public void BlowAway()
    {
        if (effectType == EffectType.OnlyResidual)
            return;
        swarms.ForEach(zore => zore.Stop());
        gusts.ForEach(gust => gust.Play());
    }

    /// <summary>They come back.</summary>
    [Operation]
    public void Reset() => swarms.ForEach(zore => zore.Play());

    /// <summary>Whether they show only where a mask lets them.</summary>
    public void SetPFXMasking(bool isMasked)
    {
        foreach (var zore in swarms.Concat(gusts))
            zore.Masking = isMasked ? Masking.Inside : Masking.None;
    }

    public void SetEffectType(EffectType type)
    {
        effectType = type;
        foreach (var zore in swarms)
            (zore.Kind, zore.Rate) = KindFor(zore.Kind.Area);
    }

    void Cover(SpriteRenderer picture)
    {
        var bounds = picture.LocalBounds;
        var (kind, rate) = KindFor(bounds.Size);
        swarms.Add(Put(new(kind) { Rate = rate }));
        gusts.Add(Put(new(blown with { Area = bounds.Size, Burst = (int)(Gust * Amount(bounds.Size)) })));

        Particles Put(Particles particles)
        {
            (particles.SortingLayer, particles.Order) = (picture.SortingLayer, picture.Order + 1);
            return picture.Object.Put("Zore", particles, bounds.Centre);
        }
    }

    (ParticleKind Kind, float Rate) KindFor(Vector2 area) =>
        effectType == EffectType.OnlyResidual
            ? (ParticleKind.Sparkles with { Area = area }, 3 * Amount(area))
            : (swarm with { Area = area }, swarm.Rate * Amount(area));

    // Twice as wide and high a picture has twice as many.
    float Amount(Vector2 area) => MathF.Sqrt(area.X * area.Y) * Density;
}
