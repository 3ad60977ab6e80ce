/*
 * Puts Rurizu into the room's cupboard and offers the cupboard's movements as beats for a story to
 * wait for. PutIn also enters the figure in the room's company; PeekOut and Hide both work through
 * MoveDoors, which narrows or widens the two doors.
 */
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look;

namespace Corvanta.Dovodizudud.OpeningExperience.Homeroom;

/// <summary>Rurizu in the cupboard, whose doors it opens no further than it must.</summary>
sealed class ShyRurizu(StageObject cupboard, Actor figure) : Component
{
    const float Size = 0.95f;
    const float Ajar = 0.5f;

    static readonly Vector2 onTheLowerShelf = new(0, 0.3f);

    public static ShyRurizu PutIn(RoomWithHooks room)
    {
        var cupboard = room.Room.Child("Cupboard")!;
        // Before clock and calendar, and behind the doors.
        var figure = new Actor(Look.Cast.Rurizu.Front) { Order = 4, HasShadow = false };
        cupboard.Put("Rurizu", figure, onTheLowerShelf).Sized(Size);
        room.Company.Add("Rurizu", figure);
        return figure.Object.Add(new ShyRurizu(cupboard, figure));
    }

    public Beat Rattle() =>
        Wait.All(cupboard.PunchTurn(3, 0.9f, 9), cupboard.PunchScale(new Vector2(0.02f, -0.03f), 0.9f, 9));

    public Beat PeekOut()
    {
        figure.Play("surprise");
        return MoveDoors(Ajar).Eased(Ease.OutBack);
    }

    public Beat PointOutside() => figure.Play("point");

    public Beat Hide() => MoveDoors(1).Eased(Ease.InBack);

    /// <summary>
    /// A width of 1 shuts the doors and 0.5 leaves them half as wide. The right door is mirrored,
    /// hence the minus. Both take 0.4 seconds, so waiting for the left one, which is returned,
    /// covers the right.
    /// </summary>
    Tween MoveDoors(float width)
    {
        cupboard.Child("Right")!.ScaleXTo(-width, 0.4f).Eased(Ease.OutBack);
        return cupboard.Child("Left")!.ScaleXTo(width, 0.4f);
    }
}
