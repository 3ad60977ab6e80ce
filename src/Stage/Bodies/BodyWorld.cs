using nkast.Aether.Physics2D.Dynamics;
using Metres = nkast.Aether.Physics2D.Common.Vector2;

namespace Corvanta.Stage;

/// <summary>
/// Lets the physics library move the doubles of all running bodies, and the bodies after them. It makes at least a step
/// a frame: with the fewer ones of <see cref="Clock.FixedDelta"/>, falling would stutter.
/// </summary>
sealed class BodyWorld(Roster<Body> bodies, Roster<Collider> colliders, LayerPairs ignoredLayers)
{
    readonly World world = new(new Metres(0, 0));
    readonly Bumps bumps = new(bodies);

    public void Move(float seconds)
    {
        foreach (var body in bodies)
            (body.Double ??= new BodyDouble(body, world)).Follow(seconds);
        foreach (var collider in colliders)
            Fit(collider);
        foreach (var body in bodies)
            body.Double!.Weigh();
        var steps = Math.Max(1, (int)MathF.Ceiling(seconds * Clock.FramesPerSecond - 0.01f));
        for (var step = 0; step < steps; step++)
            Step(seconds / steps);
        foreach (var body in bodies)
            body.Double!.Lead();
        bumps.Check();
    }

    void Fit(Collider collider)
    {
        if (!collider.IsTrigger && collider.Body is { IsRunning: true } body)
            (collider.Solid ??= new Solid(collider)).Fit(body, ignoredLayers);
        else
            collider.Solid?.Leave();
    }

    void Step(float seconds)
    {
        foreach (var body in bodies)
            body.Double!.Fall(Bodies.Gravity, seconds);
        world.Step(seconds);
        foreach (var body in bodies)
            body.Double!.Hold();
    }
}
