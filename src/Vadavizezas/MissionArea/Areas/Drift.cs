/*
 * Defines the particle kinds that areas and touches use. Touch is a short burst built on the stock
 * stars, while the others start from Falling, which sets a slow, swaying descent. Where a kind
 * differs, a with expression overrides only the named values, so a change in Falling reaches each
 * of the others that does not set that value itself.
 */
using Corvanta.Look.Paper;

namespace Corvanta.MissionArea;

/// <summary>The bits of paper that fly in an area.</summary>
public static class Drift
{
    /// <summary>Under a finger.</summary>
    public static ParticleKind Touch { get; } =
        ParticleKind.Stars with
        {
            Burst = 5,
            Size = (0.18f, 0.34f),
            Speed = (3, 5),
            Lifetime = (0.4f, 0.6f),
        };

    public static ParticleKind Leaves { get; } =
        Falling([PaperBits.Leaf], [Colour.Marigold, Colour.Coral, Colour.Leaf]);

    public static ParticleKind Petals { get; } =
        Falling([PaperBits.Drop], [Colour.Rose, Colour.Cream]) with
        {
            Rate = 3,
        };

    public static ParticleKind Streamers { get; } =
        Falling([PaperBits.Strip, PaperBits.Snippet], [Colour.Coral, Colour.Teal, Colour.Marigold, Colour.Lilac]);

    /// <summary>
    /// Denser and finer than the base: rate 9 against 2, and sizes that start at half of 0.16.
    /// </summary>
    public static ParticleKind Snow { get; } =
        Falling([PaperBits.Dot], [Colour.Cream]) with
        {
            Rate = 9,
            Size = (0.08f, 0.18f),
            Tumbles = false,
        };

    /// <summary>
    /// Centred on 90 degrees instead of near 270, so bubbles go the opposite way to leaves.
    /// </summary>
    public static ParticleKind Bubbles { get; } =
        Falling([PaperBits.Bubble], [Colour.Cream, Colour.Egg]) with
        {
            Direction = (70, 110),
            Tumbles = false,
        };

    /// <summary>
    /// The full circle of directions and a lower speed make them hover instead of fall.
    /// </summary>
    public static ParticleKind Fireflies { get; } =
        Falling([PaperBits.Sparkle], [Colour.Marigold, Colour.Cream]) with
        {
            Rate = 3,
            Direction = (0, 360),
            Speed = (0.1f, 0.3f),
        };

    static ParticleKind Falling(Sprite[] shapes, Rgba[] colours) =>
        new(shapes, colours)
        {
            Rate = 2,
            Area = new Vector2(18, 9),
            Lifetime = (3, 5),
            Size = (0.16f, 0.28f),
            Speed = (0.4f, 0.8f),
            Direction = (235, 285),
            Drag = 0,
            Spin = 80,
            Sway = 0.25f,
            Tumbles = true,
        };
}
