namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Carries a singer, and rocks while it floats.</summary>
sealed class Raft(int index) : Component
{
    const float Height = 0.05f;
    const float Degrees = 1.6f;
    const float Swiftness = 4;

    float strength;

    public bool IsAfloat { get; set; }

    protected override void Update()
    {
        strength = float.Lerp(strength, IsAfloat ? 1 : 0, Math.Min(1, Swiftness * Clock.Delta));
        var (sin, cos) = float.SinCosPi(Tune.Beats / 4 + index * 0.6f);
        Object.LocalPosition = new Vector3(Places.Foot + new Vector2(0, strength * Height * sin), 0);
        Object.LocalAngle = strength * Degrees * cos;
    }
}
