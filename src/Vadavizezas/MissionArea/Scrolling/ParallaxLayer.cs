namespace Corvanta.MissionArea;

/// <summary>Carries all scenery of one depth.</summary>
public sealed class ParallaxLayer : Component
{
    public float speed { get; init; } = 1;

    public void Move(float delta) => Object.LocalPosition -= speed * delta * Clock.Delta * Vector3.UnitX;
}
