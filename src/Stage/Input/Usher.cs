namespace Corvanta.Stage;

/// <summary>Keeps a pointer for each finger and leads it to the objects that it touches.</summary>
sealed class Usher(InputDesk desk)
{
    readonly Pointer mouse = new(0);
    readonly Dictionary<int, Pointer> fingers = [];

    /// <summary>Of the child's own.</summary>
    public bool IsDragging =>
        mouse.IsDragging || fingers.Any(static each => each.Key != Input.HelpingFinger && each.Value.IsDragging);

    public bool Drags(Touch touch) =>
        (touch.Finger == 0 ? mouse : fingers.GetValueOrDefault(touch.Finger)) is { IsDragging: true };

    public void Deliver()
    {
        var mouseIsPressed = false;
        foreach (var touch in desk.Touches)
        {
            mouseIsPressed |= touch.Finger == 0;
            if (touch.Finger == 0)
                mouse.Follow(touch);
            else
                FollowFinger(touch);
        }
        if (desk.Help is { } help)
            FollowFinger(help);
        if (!mouseIsPressed && desk.Mouse is { } at)
            mouse.Hover(at);
        if (desk.Wheel != default)
            mouse.Scroll();
    }

    void FollowFinger(Touch touch)
    {
        if (!fingers.TryGetValue(touch.Finger, out var pointer))
            fingers[touch.Finger] = pointer = new Pointer(touch.Finger);
        pointer.Follow(touch);
        if (touch.Phase != TouchPhase.Ended)
            return;
        pointer.Leave();
        fingers.Remove(touch.Finger);
    }
}
