/*
 * Passes a game event to the handlers subscribed to its type. One list holds each handler beside
 * its type, and a trigger searches it and runs the matches with one shared arguments record.
 * Nothing ties a type to a record, so sender and handler must agree on the pairing.
 */
namespace Corvanta.Zadarid;

public enum PlayerEvents
{
    NONE = -1,
    GAME_START,
    GAME_PAUSED,
    GAME_RESUMED,
    GAME_END,
    WIN_EVENT,
    SORTING_ORDER_CHANGE,
}

/// <param name="_player">The figure that the child plays.</param>
public record PlayerEventParams(Component? _player = null);

public record PlayerWinEventArgs(Component _player) : PlayerEventParams(_player);

public record CollideWithObstacleEventArgs(Component _player, StageObject _obstacleObject) : PlayerEventParams(_player);

public record CollideWithFlagEventArgs(Component _player, StageObject _obstacleObject)
    : CollideWithObstacleEventArgs(_player, _obstacleObject);

public record GameStartEventArgs : PlayerEventParams;

public record GamePausedEventArgs : PlayerEventParams;

public record GameResumedEventArgs : PlayerEventParams;

public record GameEndEventArgs : PlayerEventParams;

public record SortingOrderEventArgs(StageObject gameObject) : PlayerEventParams;

/// <summary>Tells the parts of a game what happens in it.</summary>
public sealed class GameEventSystem
{
    readonly List<(PlayerEvents Type, Action<PlayerEventParams> Handler)> subscriptions = [];

    public void SubscribeEvent(PlayerEvents type, Action<PlayerEventParams> handler) =>
        subscriptions.Add((type, handler));

    /// <summary>
    /// Removes the first equal pair, so a handler added twice stays once; an unknown pair changes
    /// nothing.
    /// </summary>
    public void UnsubscribeEvent(PlayerEvents type, Action<PlayerEventParams>? handler) =>
        subscriptions.Remove((type, handler!));

    /// <summary>Who has subscribed to several events with one handler hears each as often: better take one for each.</summary>
    public void TriggerEvent(PlayerEvents type, PlayerEventParams arguments)
    {
        // The inner pass ignores the type: a handler held for GAME_START and GAME_END runs twice
        // on either, one held twice for GAME_START alone 2 × 2 = 4 times.
        var heard =
            from subscription in subscriptions
            where subscription.Type == type
            from same in subscriptions
            where same.Handler == subscription.Handler
            select same.Handler;
        // The copy lets handlers subscribe or unsubscribe during the loop.
        foreach (var handler in heard.ToList())
            Guard.Run(handler, arguments, this);
    }
}
