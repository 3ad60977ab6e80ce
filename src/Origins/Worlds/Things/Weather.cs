namespace Corvanta.WorldScreens;

/// <summary>What falls, drifts and rises in the worlds.</summary>
public static class Weather
{
    static readonly ParticleKind falling = new([PaperBits.Dot], ["#FFFFFF"])
    {
        Area = new Vector2(18, 0),
        Lifetime = (14, 18),
        Direction = (265, 275),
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
}
