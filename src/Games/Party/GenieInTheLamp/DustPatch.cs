namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>It shrinks under a rubbing finger until it is gone.</summary>
sealed class DustPatch : Component
{
    const float Reach = 1.05f;

    // So far a finger must have rubbed over it, in units. A tap counts a little, too.
    const float Enough = 2.6f;
    const float OfOneTap = 0.04f;

    static readonly Vector2[] zigzag =
    [
        new(-0.8f, 0.3f),
        new(0.7f, 0.2f),
        new(-0.7f, 0),
        new(0.7f, -0.2f),
        new(-0.6f, -0.3f),
    ];

    float rubbed;

    public bool IsGone => rubbed >= Enough;

    /// <summary>How to rub it, in the world.</summary>
    public List<Vector2> Way => [.. zigzag.Select(point => Object.Position.AsVector2() + point)];

    /// <summary>Answers whether that was the end of it.</summary>
    public bool Rub(Vector2 from, Vector2 to)
    {
        if (IsGone || Vector2.Distance(to, Object.Position.AsVector2()) > Reach)
            return false;
        rubbed += OfOneTap + Vector2.Distance(from, to);
        Object.LocalScale = new Vector3(1 - 0.45f * Math.Min(1, rubbed / Enough));
        if (!IsGone)
            return false;
        Particles.Burst(ParticleKind.Dust, Object.Position.AsVector2());
        this.ScaleTo(0, 0.25f).Then(() => Object.IsOn = false);
        return true;
    }

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(LampShop.Dust) { Order = 1 });
        Object.Add(new CircleCollider { Radius = Reach });
        Object.Add(Cue.Trace(zigzag).While(() => !IsGone && InputController.InputAvailable));
    }
}
