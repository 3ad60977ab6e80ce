namespace Corvanta.Look;

/// <summary>Lets a prop wobble about its pivot when it is nudged. Nudges add up, and it always comes to rest upright.</summary>
public sealed class Springy : Component
{
    const float Stiffness = 220;
    const float Damping = 7;
    const float Still = .02f;

    float lean;
    float speed;

    /// <param name="push">In degrees a second, clockwise.</param>
    public void Nudge(float push = 90) => speed -= push;

    protected override void LateUpdate()
    {
        if (lean == 0 && speed == 0)
            return;
        speed -= (Stiffness * lean + Damping * speed) * Clock.Delta;
        Lean(lean + speed * Clock.Delta);
        if (Math.Abs(lean) < Still && Math.Abs(speed) < Still)
            Settle();
    }

    protected override void OnDisabled() => Settle();

    void Settle()
    {
        Lean(0);
        speed = 0;
    }

    // By the difference, so that others may turn the object too.
    void Lean(float degrees)
    {
        Object.LocalAngle += degrees - lean;
        lean = degrees;
    }
}
