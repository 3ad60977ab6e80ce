namespace Corvanta.Look.Areas;

/// <summary>Every piece of scenery is one of these. Negative s mirrors it.</summary>
public delegate HidingPlace Piece(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null);
