/*
 * Describes the particles of the worlds as ready-made kinds, which other code plays. All but the
 * bubbles are copies of one slow fall from above with some values replaced, so a change to that
 * base reaches each kind that does not set the value itself.
 */
namespace Corvanta.WorldScreens;

/// <summary>What falls, drifts and rises in the worlds.</summary>
public static class Weather
{
    /// <summary>
    /// Must stay above the kinds below, since static initialisers run from top to bottom and these
    /// copy it. Directions are in degrees, with 270 straight down.
    /// </summary>
    static readonly ParticleKind falling = new([PaperBits.Dot], [Colour.Cream])
    {
        Area = new Vector2(18, 0),
        Lifetime = (14, 18),
        Direction = (262, 278),
        Speed = (0.6f, 1.1f),
        Drag = 0,
        Sway = 0.5f,
    };

    public static ParticleKind Snow { get; } =
        falling with
        {
            Colours = ["#FFFFFF", "#F2EEF6"],
            Rate = 3,
            Size = (0.07f, 0.17f),
        };

    /// <summary>
    /// Faster drops need less time: 6 × 1.5 to 8 × 1.8 is a way of 9 to 14.4, where snow goes 8.4
    /// to 19.8.
    /// </summary>
    public static ParticleKind Rain { get; } =
        falling with
        {
            Shapes = [PaperBits.Drop],
            Colours = [Colour.Egg, "#5F8DB5"],
            Rate = 24,
            Size = (0.14f, 0.24f),
            Speed = (6, 8),
            Lifetime = (1.5f, 1.8f),
            Sway = 0,
            Trails = true,
        };

    public static ParticleKind Petals { get; } = Leaves([Colour.Rose, "#F7D3D0"], rate: 0.8f);

    /// <summary>
    /// Blows sideways, so it starts along an upright line and not a level one.
    /// </summary>
    public static ParticleKind Sand { get; } =
        falling with
        {
            Colours = [Colour.Sand, "#E9B25A"],
            Area = new Vector2(0, 6),
            Rate = 1.6f,
            Size = (0.05f, 0.1f),
            Direction = (-4, 6),
            Speed = (1.6f, 2.6f),
            Lifetime = (8, 11),
        };

    /// <summary>They hang in the air and glow.</summary>
    public static ParticleKind Fireflies { get; } =
        falling with
        {
            Shapes = [PaperBits.Sparkle],
            Colours = ["#FFF0B8", "#D9F0A8"],
            Area = new Vector2(16, 7),
            Rate = 2.2f,
            Size = (0.12f, 0.26f),
            Direction = (0, 360),
            Speed = (0.1f, 0.3f),
            Lifetime = (2, 4),
        };

    /// <summary>
    /// Rises, as 90 degrees is straight up.
    /// </summary>
    public static ParticleKind Bubbles { get; } =
        ParticleKind.Bubbles with
        {
            Area = new Vector2(17, 0),
            Rate = 1.4f,
            Lifetime = (7, 9),
            Gravity = 0,
            Drag = 0,
            Speed = (1, 1.7f),
            Direction = (85, 95),
            Sway = 0.3f,
        };

    /// <summary>
    /// Speed, direction, lifetime and area stay those of the base; petals are leaves in other
    /// colours, and more of them.
    /// </summary>
    public static ParticleKind Leaves(IReadOnlyList<Rgba> colours, float rate = 0.5f) =>
        falling with
        {
            Shapes = [PaperBits.Leaf],
            Colours = colours,
            Rate = rate,
            Size = (0.16f, 0.28f),
            Spin = 60,
            Sway = 0.9f,
            Tumbles = true,
        };
}
