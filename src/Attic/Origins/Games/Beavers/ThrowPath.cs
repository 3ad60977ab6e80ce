namespace Corvanta.Games.Animals.Beavers;

/// <summary>A way of its own through the air. It can be kept free for a log that is still on it.</summary>
sealed class ThrowPath(Route way) : Component
{
    const float Speed = 80;

    public bool isPathAvailable { get; private set; } = true;

    public void EnablePath() => isPathAvailable = true;

    public void DelayedEnablePath(float seconds)
    {
        isPathAvailable = false;
        Tween.Rest(this, seconds).Then(EnablePath);
    }

    /// <summary>Frank takes it up from behind him.</summary>
    public static Tween PlaceLogAtInitialPos(FloatingLog log)
    {
        log.Ready();
        log.Object.Position = new Vector3(Valley.FranksHands + new Vector2(2, 0), 0);
        return log.MoveTo(Valley.FranksHands, 0.1f).Eased(Ease.Linear);
    }

    public Tween ThrowLogInitially(FloatingLog log) =>
        log.MoveAlong(way, way.Length / Speed).Eased(Ease.Linear).Then(log.Land);

    /// <summary>Without a throw.</summary>
    public static void logInTheWater(FloatingLog log) => log.Surface();
}
