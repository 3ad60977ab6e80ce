using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>A string of beads around a doll's dress. Places are pixels from the picture's middle.</summary>
public sealed record BeadRow(int Number, float Y, float HalfWidth, int Count)
{
    /// <summary>So far a string hangs down in its middle.</summary>
    public const float Sag = 18;

    public static IReadOnlyList<BeadRow> All { get; } =
    [new(0, -64, 120, 5), new(1, 34, 164, 6), new(2, 134, 206, 7), new(3, 236, 248, 7), new(4, 340, 290, 8)];

    public float Radius => HalfWidth / Count * 0.94f;

    /// <summary>All of its beads, on a picture with that middle.</summary>
    public SKPath Around(Vector2 middle) =>
        Craft.Box(middle.X - HalfWidth, middle.Y + Y - Radius, 2 * HalfWidth, 2 * Radius + Sag, Radius);

    public string NameOf(int bead) => $"row {Number} bead {bead}";

    public Vector2 PlaceOf(int bead)
    {
        var share = (2 * bead + 1f) / Count - 1;
        return new(share * HalfWidth, Y + Sag * (1 - share * share));
    }

    public static BeadRow? At(Vector2 place) =>
        All.FirstOrDefault(row => Math.Abs(place.Y - row.Y - Sag / 2) < 48 && Math.Abs(place.X) < row.HalfWidth + 40);
}
