namespace Corvanta.Stage;

/// <summary>Where a cast first touches a collider, and how far it has come by then.</summary>
public readonly record struct Touchdown(Collider Collider, Vector2 Point, float Distance);
