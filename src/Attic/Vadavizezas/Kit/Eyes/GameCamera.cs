namespace Corvanta.Dovodizudud;

/// <summary>Names the camera through which a game is played, where that is not the main one.</summary>
public sealed class GameCamera : Component
{
    /// <summary>Without one, that of its own object.</summary>
    public Camera? ReferencedGameCamera { get; set; }

    static State Registered => Theatre.Keep<State>();

    /// <summary>
    /// The point of the world under one of the virtual screen, so deep before the camera. In perspective, depth 0 means
    /// the plane of the game.
    /// </summary>
    public static Vector3 GetWorldPoint(Vector2 screen, float depth = 0)
    {
        var camera = VerifyCameraAvailable();
        var z = camera.Projection == Projection.Perspective && depth == 0 ? 0 : camera.Object.Position.Z + depth;
        return new Vector3(camera.ToWorld(screen, z), z);
    }

    /// <summary>The registered camera, or else the main one.</summary>
    public static Camera VerifyCameraAvailable() => Registered.Camera.OrNone() ?? Camera.Main;

    protected override void OnCreated() => Registered.Camera = ReferencedGameCamera ??= Object.Get<Camera>();

    protected override void OnDestroyed()
    {
        if (Registered.Camera == ReferencedGameCamera)
            Registered.Camera = null;
    }

    sealed class State
    {
        public Camera? Camera { get; set; }
    }
}
