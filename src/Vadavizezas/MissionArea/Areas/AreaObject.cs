namespace Corvanta.MissionArea;

/// <summary>A part of the area that can be tinted and stretched as one.</summary>
public sealed class AreaObject : Component
{
    public SpriteRenderer spriteRenderer => field ??= Object.GetInChildren<SpriteRenderer>(includeInactive: true)!;
    public ParallaxLayer? parallaxLayer { get; private set; }
    public ElementsData.Layer layer { get; private set; }

    public void SetParallaxLayer(ParallaxLayer parent, ElementsData.Layer kind)
    {
        (parallaxLayer, layer) = (parent, kind);
        Object.SetParent(parent.Object, keepWorldPlace: false);
    }

    public void SetColor(Rgba colour) => spriteRenderer.Colour = colour;

    /// <summary>Pictures beyond the last colour keep their look.</summary>
    public void SetColors(IEnumerable<Rgba> colours)
    {
        foreach (var (picture, colour) in Object.AllInChildren<SpriteRenderer>().Zip(colours))
            picture.Colour = colour;
    }

    public void SetScaleY(float y) => Object.LocalScale = Object.LocalScale with { Y = y };

    /// <summary>Joins the other's layer, in its own colours.</summary>
    public void CopyObject(AreaObject other)
    {
        if (other.parallaxLayer is { } parent)
            SetParallaxLayer(parent, other.layer);
        Object.GetInChildren<SpriteRenderer>()?.Colour = Rgba.White;
    }
}
