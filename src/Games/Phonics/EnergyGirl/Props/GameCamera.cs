namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>Beside the camera through which the finger is followed.</summary>
public sealed class GameCamera : Component
{
    public static Vector2 GetWorldPoint(Vector2 screen) => Theatre.Keep<State>().Camera.ToWorld(screen);

    protected override void OnCreated() => Theatre.Keep<State>().Camera = Object.Need<Camera>();

    sealed class State
    {
        public Camera Camera { get; set; } = null!;
    }
}
