namespace Corvanta.MissionArea;

/// <summary>Keeps the sky and the frame before the camera, however far the ground has scrolled.</summary>
public sealed class InView : Component
{
    protected override void LateUpdate()
    {
        var camera = Camera.Main;
        var scale = MathF.Max(1, camera.Size / Camera.UsualSize);
        Object.Position = Object.Position with { X = camera.Object.Position.X };
        Object.LocalScale = new Vector3(scale, scale, 1);
    }
}
