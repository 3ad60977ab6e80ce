namespace Corvanta;

/// <summary>Clears its object away when the cheering is over.</summary>
public sealed class CelebrationAnimation : Component
{
    const float Seconds = 3;

    protected override void OnFirstFrame() => Object.DestroyAfter(Seconds);
}
