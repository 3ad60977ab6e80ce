using Corvanta.Dovodizudud.HomeRoom;

namespace Corvanta.Dovodizudud.Homeroom;

/// <summary>Frames Robin, or the whole room.</summary>
public sealed class HomeRoomCameraController(Camera camera) : Component
{
    const float Close = 3;

    static readonly Vector2 onRobin = new(-3, 1);

    public void FocusOnRobin() => Frame(onRobin, Close);

    public Beat FocusOnHomeroom(float duration) => camera.LookAt(Vector2.Zero, seconds: duration);

    public void FocusOnHomeroomInstantly() => Frame(Vector2.Zero, Camera.UsualSize);

    public void FocusOnDoor() => camera.Size = Close;

    public void Frame(Vector2 centre, float size)
    {
        camera.Object.LocalPosition = new Vector3(centre, camera.Object.LocalPosition.Z);
        camera.Size = size;
    }
}
