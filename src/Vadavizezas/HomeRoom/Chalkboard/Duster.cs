using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The duster under the child's finger, and the dust that it raises.</summary>
public sealed class Duster : Component
{
    /// <summary>So far it moves between two wipes.</summary>
    public const float Step = 0.25f;

    const float SecondsBetweenPuffs = 0.12f;

    readonly SpriteRenderer felt = new(FeatureScenery.Duster)
    {
        Order = 3,
        Enabled = false,
        Lift = 1.5f,
    };
    readonly Particles dusterEffect = new(ParticleKind.Dust with { Size = (0.1f, 0.24f) }) { Order = 2 };
    double puffedAt;

    public static Box Reach(Vector2 place) => Box.Around(place, new Vector2(1.5f, 1));

    /// <param name="place">On the slate.</param>
    public void Rub(Vector2 place, bool raisesDust)
    {
        Object.LocalPosition = new Vector3(place, 0);
        felt.Enabled = true;
        if (!raisesDust || Clock.Time - puffedAt < SecondsBetweenPuffs)
            return;
        puffedAt = Clock.Time;
        dusterEffect.Throw(6);
    }

    public void Lift() => felt.Enabled = false;

    protected override void OnCreated()
    {
        Object.Put("Felt", felt).Sized(0.8f);
        Object.Put("Dust", dusterEffect);
    }
}
