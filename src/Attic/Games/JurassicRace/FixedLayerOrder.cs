namespace Corvanta.Dovodizudud.JurassicRace;

/// <summary>Keeps a picture at its order, whoever changes that of everything around it.</summary>
public sealed class FixedLayerOrder(Renderer sprite, int layerOrder) : Component
{
    protected override void LateUpdate() => sprite.Order = layerOrder;
}
