namespace Corvanta.MissionArea.SpotTheBot;

/// <summary>Shakes the view, for a scene that stages a search of its own.</summary>
public sealed class STBCameraModule(Camera camera, STBVariableSettings variableSettings) : Component
{
    public Camera GetCamera() => camera;

    public Beat Shake() => camera.Shake(new Vector2(variableSettings.CameraShakeStrength, 0), .5f);
}
