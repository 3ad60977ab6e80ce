namespace Corvanta.Games.Words.Wormy;

/// <summary>
/// Reads swipes, wherever they begin. A finger that turns without being lifted has swiped twice, so small children may
/// just draw the way.
/// </summary>
sealed class Steering(Worm worm) : Component
{
    /// <summary>So far a finger has to go.</summary>
    const float Stroke = 0.8f;

    Vector2? anchor;
    Vector2 read;
    int swipes;
    Cue? cue;

    /// <summary>Until the child has swiped once more.</summary>
    public Beat Swipe()
    {
        var before = swipes;
        return Wait.Until(() => swipes > before);
    }

    /// <summary>Somebody has swiped this way.</summary>
    public void Turn(Vector2 heading)
    {
        swipes++;
        worm.Steer(heading);
    }

    /// <summary>Tells the pretend child where the worm is wanted.</summary>
    public void PointTo(StageObject? stone)
    {
        cue?.Destroy();
        cue = stone == null ? null : worm.Object.Add(Cue.Drag(stone));
    }

    protected override void Update()
    {
        if (!Input.IsPressed || !InputController.InputAvailable || PauseMenuController.Pause)
        {
            (anchor, read) = (null, default);
            return;
        }
        var finger = Input.InWorld;
        anchor ??= finger;
        var way = finger - anchor.Value;
        if (way.Length() < Stroke)
            return;
        anchor = finger;
        var heading = Worm.Along(way);
        if (heading == read)
            return;
        read = heading;
        Turn(heading);
    }
}
