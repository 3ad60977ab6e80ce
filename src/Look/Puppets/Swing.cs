namespace Corvanta.Look;

/// <summary>One step of a puppet: how long it takes, and where its drawing lies in the world afterwards.</summary>
readonly record struct Travel(float Seconds, Matrix3x2 ToWorld);

/// <summary>The inertia of a loose part: its middle wants to stay where it was, and a spring brings it home.</summary>
struct Swing
{
    // In pixels a second squared. More is no movement: the puppet was put somewhere else.
    const float HardestPush = 9500;

    Vector2? place;
    Vector2 pace;
    float speed;

    public float Turn { get; private set; }

    /// <summary>Below 0 while a hat is in the air.</summary>
    public float Drop { get; private set; }

    public void Trail(PuppetPart part, Vector2 pivot, float angle, in Travel travel)
    {
        if (travel.Seconds <= 0)
            return;
        var push = Push(pivot, travel);
        if (part.Hops)
            Hop(push, travel.Seconds);
        else
            Dangle(part, angle, push, travel.Seconds);
    }

    Vector2 Push(Vector2 pivot, in Travel travel)
    {
        var now = Vector2.Transform(pivot, travel.ToWorld);
        var paceNow = (now - (place ?? now)) / travel.Seconds;
        var inWorld = (paceNow - pace) / travel.Seconds;
        (place, pace) = (now, paceNow);
        var push = Matrix3x2.Invert(travel.ToWorld, out var back) ? Vector2.TransformNormal(inWorld, back) : default;
        return push.Length() <= HardestPush ? push : default;
    }

    void Hop(Vector2 push, float seconds)
    {
        speed += (-170 * Drop - 15 * speed - push.Y * .5f) * seconds;
        Drop = Math.Clamp(Drop + speed * seconds, -26, 0);
        if (Drop == 0)
            speed = Math.Min(speed, 0);
    }

    void Dangle(PuppetPart part, float angle, Vector2 push, float seconds)
    {
        var middle = Array.Find(part.Sprites, sprite => sprite != null)?.Bounds.Centre ?? default;
        var turned = Matrix3x2.CreateRotation(float.DegreesToRadians(angle + Turn));
        var arm = Vector2.Transform(middle, Mime.UnitsToPixels * turned);
        var torque = float.RadiansToDegrees(Vector2.Cross(push, arm) / Math.Max(600, arm.LengthSquared()));
        speed += (torque * part.Loose - 150 * Turn - 11 * speed) * seconds;
        Turn = Math.Clamp(Turn + speed * seconds, -48, 48);
    }
}
