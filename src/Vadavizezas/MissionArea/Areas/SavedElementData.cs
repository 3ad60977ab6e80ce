using Corvanta.Look.Areas;
using static Corvanta.MissionArea.MATagDefinitions;

namespace Corvanta.MissionArea;

/// <summary>One object of an area, with all below it. Its place is in the world of an area that has not scrolled.</summary>
public sealed record SavedElementData(string Name)
{
    public bool Enabled { get; init; } = true;
    public Vector3 Position { get; init; }

    /// <summary>In degrees; paper turns only about z.</summary>
    public Vector3 Rotation { get; init; }

    public Vector3 Scale { get; init; } = Vector3.One;
    public Sprite? Sprite { get; init; }
    public Rgba Color { get; init; } = Rgba.White;
    public bool FlipX { get; init; }
    public bool FlipY { get; init; }
    public Vector2? Size { get; init; }
    public SpriteFill DrawMode { get; init; }

    /// <summary>For scenery that moves when it is touched, and can hide a bot.</summary>
    public PieceSheet? Piece { get; init; }

    public ObjectTypes ObjectTag { get; init; }
    public RevealTypes RevealTag { get; init; }
    public bool Tagged => ObjectTag != ObjectTypes.None && RevealTag != RevealTypes.None;
    public IReadOnlyList<SavedElementData> ChildElements { get; init; } = [];

    /// <summary>The same, with all below it, so far to the right.</summary>
    public SavedElementData Shifted(float x) =>
        this with
        {
            Position = Position + x * Vector3.UnitX,
            ChildElements = [.. ChildElements.Select(child => child.Shifted(x))],
        };
}
