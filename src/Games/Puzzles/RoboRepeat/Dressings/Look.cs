namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>One kind of chatterer.</summary>
/// <param name="Outline">Its empty place on the platform.</param>
/// <param name="Card">What its text stands on.</param>
/// <param name="CardAt">On its body.</param>
/// <param name="Shade">Its tint while it cannot be carried.</param>
sealed record Look(Puppet Puppet, Sprite Outline, Sprite Card, Vector2 CardAt, Rgba Shade)
{
    /// <summary>A pair of it is greeted in its own way.</summary>
    public bool HasSecondSound { get; init; }
}
