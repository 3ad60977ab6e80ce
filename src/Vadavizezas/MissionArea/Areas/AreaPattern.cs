/*
 * Recolours, retextures or moves a strip to a layer, looking up the SpriteRenderer on its own
 * object at each use.
 */
namespace Corvanta.MissionArea;

/// <summary>One strip of the nearer ground.</summary>
public sealed class AreaPattern : Component
{
    public SpriteRenderer SpriteRenderer => Object.Need<SpriteRenderer>();

    public void SetColor(Rgba colour) => SpriteRenderer.Colour = colour;

    public void SetTexture(Sprite sprite) => SpriteRenderer.Sprite = sprite;

    public void AssignParallaxLayer(ParallaxLayer layer) => Object.SetParent(layer.Object);
}
