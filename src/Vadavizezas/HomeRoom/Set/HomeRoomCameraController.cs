using Corvanta.Dovodizudud.HomeRoom;

namespace Corvanta.Dovodizudud.Homeroom;

/// <summary>Frames Robin, or the whole room.</summary>
public sealed class HomeRoomCameraController(Camera camera, HomeRoomSettings settings) : Component
{
    const float Close = 3;

    static readonly Vector2 onRobin = new(-3, 1);

    public void FocusOnRobin() => Frame(onRobin, Close);

    public Beat FocusOnHomeroom(float duration)
    {
        camera.ZoomTo(Camera.UsualSize, duration).Eased(Ease.InOutSine);
        return camera.MoveTo(Vector2.Zero, settings.robinZoomOutTime, local: true).Eased(Ease.InOutSine);
    }

    public void FocusOnHomeroomInstantly() => Frame(Vector2.Zero, Camera.UsualSize);

    public void FocusOnDoor() => camera.Size = Close;

    public void Frame(Vector2 centre, float size)
    {
        camera.Object.LocalPosition = new Vector3(centre, camera.Object.LocalPosition.Z);
        camera.Size = size;
    }

    /// <summary>Goes as near to a place as it can without looking past the edge of the room.</summary>
    public Beat GlideTo(Vector2 place, float size, float seconds)
    {
        var leeway = Screen.Size / Screen.PixelsPerUnit / 2 * (1 - size / Camera.UsualSize);
        camera.ZoomTo(size, seconds).Eased(Ease.InOutSine);
        return camera.MoveTo(Vector2.Clamp(place, -leeway, leeway), seconds, local: true).Eased(Ease.InOutSine);
    }
}
