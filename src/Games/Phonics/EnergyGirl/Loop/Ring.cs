namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>Places on the loop, in degrees clockwise. It starts at the bottom, so that its sounds read from the left.</summary>
static class Ring
{
    public const float Radius = 3.2f;
    public const float Whole = 360;

    public static Vector2 At(float degrees, float radius = Radius) => Angles.Direction(270 - degrees) * radius;
}
