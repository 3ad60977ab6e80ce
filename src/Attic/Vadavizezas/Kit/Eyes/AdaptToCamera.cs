namespace Corvanta;

/// <summary>Keeps its object the same size on the screen while a camera zooms.</summary>
public sealed class AdaptToCamera(Camera camera) : Component
{
    Vector3 scalePerSize;

    public Camera? Camera { get; set; } = camera;

    protected override void OnCreated() => scalePerSize = Object.LocalScale / (Camera?.Size ?? Camera.UsualSize);

    protected override void LateUpdate()
    {
        if (Camera.IsAlive())
            Object.LocalScale = scalePerSize * Camera.Size;
    }
}
