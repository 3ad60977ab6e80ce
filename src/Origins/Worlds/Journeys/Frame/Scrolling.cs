namespace Corvanta.LoadingScreens;

/// <summary>Scenery that passes by for ever: what has gone comes back at the other end.</summary>
/// <param name="scrollingDirection">Along x it passes to the left; otherwise, along y, downwards.</param>
public sealed class Scrolling(Vector3 scrollingDirection) : Component
{
    readonly List<StageObject> goScrollingList = [];
    readonly List<float> scrollingResetPositionList = [];
    readonly List<float> scrollingSpeedList = [];

    Vector3 Axis => scrollingDirection.X != 0 ? Vector3.UnitX : Vector3.UnitY;

    /// <summary>
    /// A picture whose pivot is its middle, and another one behind it. Along x that is its mirror image, so the edges of
    /// any picture meet; along y, where things would stand on their heads, they have to meet by themselves.
    /// </summary>
    /// <param name="length">Of the picture, in units; what is longer lies over its neighbour.</param>
    /// <param name="speed">In units a second; below 0 it passes the other way.</param>
    public Scrolling Add(Sprite picture, float length, float speed, Vector2 at = default)
    {
        for (var i = 0; i < 2; i++)
        {
            var copy = new SpriteRenderer(picture) { FlipX = i == 1 && Axis.X != 0 };
            Object.Put(picture.Name, copy, at + i * length * Axis.AsVector2());
            goScrollingList.Add(copy.Object);
            scrollingResetPositionList.Add(length);
            scrollingSpeedList.Add(speed);
        }
        return this;
    }

    public void SetSpeedForAll(float speed) => SetSpeedForAll([.. goScrollingList.Select(_ => speed)]);

    /// <summary>One for each object.</summary>
    public void SetSpeedForAll(List<float> speeds)
    {
        scrollingSpeedList.Clear();
        scrollingSpeedList.AddRange(speeds);
    }

    protected override void Update()
    {
        for (var i = 0; i < goScrollingList.Count; i++)
        {
            var (thing, reset, speed) = (goScrollingList[i], scrollingResetPositionList[i], scrollingSpeedList[i]);
            thing.LocalPosition -= speed * Clock.Delta * Axis;
            // By the whole way, not to a fixed place, or gaps would open between the copies.
            if (Math.Sign(speed) * Vector3.Dot(thing.LocalPosition, Axis) <= -reset)
                thing.LocalPosition += 2 * reset * Math.Sign(speed) * Axis;
        }
    }
}
