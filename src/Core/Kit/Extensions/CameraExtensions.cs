namespace Corvanta.Core;

public static class CameraExtensions
{
    /// <summary>Looks closer at a place, but never beyond the edge of the stage. At its usual size it sees all again.</summary>
    /// <param name="size">Half the height that it shows, in units.</param>
    public static Beat LookAt(this Camera camera, Vector2 place, float size = Camera.UsualSize, float seconds = 0.5f)
    {
        var room = Screen.Size / Screen.PixelsPerUnit / 2 * (1 - size / Camera.UsualSize);
        return Wait.All(
            camera.ZoomTo(size, seconds).Eased(Ease.InOutSine),
            camera.Object.MoveTo(Vector2.Clamp(place, -room, room), seconds).Eased(Ease.InOutSine)
        );
    }
}
