namespace Corvanta.Stage;

// Following a finger.
public sealed partial class PaperLine
{
    bool isNew;

    /// <summary>Which it follows.</summary>
    public Touch? Finger { get; private set; }

    /// <summary>
    /// Goes on wherever a finger does, through every place that it has been at, in the same frame. Until it is lifted;
    /// <see cref="LetGo"/> ends it sooner.
    /// </summary>
    public Beat Follow(Touch touch)
    {
        (Finger, isNew) = (touch, true);
        return Wait.While(() => Finger == touch);
    }

    public void LetGo() => Finger = null;

    protected override void LateUpdate()
    {
        if (Finger is not { } touch)
            return;
        for (var i = isNew ? 0 : 1; i < touch.Path.Count; i++)
            if (Picking.ToWorld(touch.Path[i], Object) is { } at)
                Add(Object.ToLocal(new Vector3(at, Object.Position.Z)).AsVector2());
        isNew = false;
        if (touch.Phase == TouchPhase.Ended)
            LetGo();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        LetGo();
    }
}
