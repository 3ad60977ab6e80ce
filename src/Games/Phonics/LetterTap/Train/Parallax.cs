namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>An endless row of one picture that slides to the left, and always fills the camera's view.</summary>
/// <param name="pitch">From one copy to the next, in units.</param>
/// <param name="nearness">1 is as fast as the rails.</param>
sealed class Parallax(Train train, Sprite picture, float pitch, float nearness) : Component
{
    const float Reach = 22;

    /// <summary>For a row that stands in the world and not before the camera.</summary>
    public Camera? Follows { get; init; }

    protected override void OnCreated()
    {
        for (var x = -Reach; x < Reach / 2; x += pitch)
            Object.Put("Copy", new SpriteRenderer(picture), new Vector2(x, 0));
    }

    protected override void LateUpdate()
    {
        var middle = Follows?.Object.Position.X ?? 0;
        var behind = ((train.Travelled * nearness + middle) % pitch + pitch) % pitch;
        Object.LocalPosition = Object.LocalPosition with { X = middle + pitch - behind };
    }
}
