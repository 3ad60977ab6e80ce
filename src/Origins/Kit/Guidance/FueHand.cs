/*
 * Makes the pointing hand as a template with a single animator. Each move in a table becomes one
 * state of its chart, and the number set on the animator is the move's place in that table.
 * Reordering the table therefore changes what every number shows.
 */
using Corvanta.Look;
using Corvanta.Look.Cast;

namespace Corvanta.Utilities.FuePellix;

/// <summary>
/// The hand that shows in classic games what to do, over and over, with its fingertip on its object. Its animator takes
/// the move as the number "FueHandAnimDirection".
/// </summary>
public static class FueHand
{
    const string Direction = "FueHandAnimDirection";
    const string Hand = "Hand";
    const int Order = 900;
    const float Size = 1.3f;
    const float Swipe = 2.4f;

    // By their numbers.
    static readonly KeyedClip[] moves =
    [
        new KeyedClip("Away").Part(Hand).Scale((0, 0)),
        Swiping("Up", new(0, Swipe)),
        Swiping("Left", new(-Swipe, 0)),
        new KeyedClip("Tap")
            .Part(Hand)
            .Move(
                (0, new(0.15f, -0.5f)),
                (0.35f, Vector2.Zero, Ease.InQuad),
                (0.5f, Vector2.Zero),
                (0.9f, new(0.15f, -0.5f))
            )
            .Scale((0, Size), (0.35f, 0.9f * Size, Ease.InQuad), (0.5f, 0.9f * Size), (0.9f, Size))
            .Lasting(1.1f)
            .Looping(),
        Swiping("Right", new(Swipe, 0)),
    ];

    public static Template Template { get; } = new(nameof(FueHand), Build, PointingHand.Pole);

    static void Build(StageObject made)
    {
        made.Put(Hand, new Actor(PointingHand.Pole) { Order = Order, HasShadow = false }).Play("still");
        made.Add(new Animator(moves.Aggregate(new StateChart(), WithWays)));
    }

    /// <summary>
    /// Gives this move's state a way to each other move, but none to itself: in Tap, 2 leads to
    /// Left, while 3 leads nowhere.
    /// </summary>
    static StateChart WithWays(StateChart chart, KeyedClip move) =>
        moves
            .Index()
            .Where(other => other.Item != move)
            .Aggregate(chart.State(move), (all, other) => all.When(Direction, other.Index, to: other.Item.Name));

    /// <summary>
    /// The way is centred: Up runs from y -1.2 to 1.2. The hand grows before it moves and has
    /// shrunk to nothing by 1.4, so its jump back at 1.7 is not seen.
    /// </summary>
    static KeyedClip Swiping(string name, Vector2 way) =>
        new KeyedClip(name)
            .Part(Hand)
            .Move((0, -way / 2), (0.3f, -way / 2), (1.1f, way / 2, Ease.InOutSine), (1.4f, way / 2))
            .Scale((0, 0), (0.3f, Size, Ease.OutBack), (1.1f, Size), (1.4f, 0, Ease.InBack))
            .Lasting(1.7f)
            .Looping();
}
