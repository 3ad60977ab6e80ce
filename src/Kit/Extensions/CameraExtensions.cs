namespace Corvanta.Kit;

public static class CameraExtensions
{
    extension(Camera camera)
    {
        /// <summary>Looks closer at a place, but never beyond the edge of the stage. At its usual size it sees all again.</summary>
        /// <param name="size">Half the height that it shows, in units.</param>
        public Beat LookAt(Vector2 place, float size = Camera.UsualSize, float seconds = 0.5f)
        {
            var room = Screen.Size / Screen.PixelsPerUnit / 2 * (1 - size / Camera.UsualSize);
            return camera.GlideTo(Vector2.Clamp(place, -room, room), size, seconds);
        }

        /// <summary>The same for a stage that goes on beyond its edges.</summary>
        public Beat GlideTo(Vector2 centre, float size, float seconds) =>
            Wait.All(
                camera.ZoomTo(size, seconds).Eased(Ease.InOutSine),
                camera.Object.MoveTo(centre, seconds).Eased(Ease.InOutSine)
            );

        /// <summary>Shakes, and looks so close meanwhile that nothing beside the stage shows.</summary>
        public Tween Quake(float strength, float seconds, int vibrato = 14)
        {
            camera.Size = Camera.UsualSize - strength;
            return camera.Shake(strength, seconds, vibrato).Then(() => camera.ZoomTo(Camera.UsualSize, 0.3f));
        }
    }
}
