namespace Corvanta.Look.Areas;

/// <summary>Draws an endless layer of paper, as wide as asked for, from where it has scrolled to.</summary>
public delegate void Backcloth(SKCanvas c, float scrolled, float width);
