namespace Corvanta.Dovodizudud;

/// <summary>A <see cref="MoverTrack"/> whose cues can take the goal's depth too: <c>{ start, seconds, goal }</c>.</summary>
public sealed class ObjectMoverTrack(string name, Binding? objectToMove = null) : Track(name, objectToMove)
{
    public void Add(float start, float seconds, Binding? pointToMoveTo, Ease? curve = null, bool moveIn3D = false) =>
        Add(
            new MoverCue(start, pointToMoveTo)
            {
                Length = seconds,
                Ease = curve ?? Ease.InOutSine,
                InDepth = moveIn3D,
            }
        );
}
