namespace Corvanta.Stage;

// Following a finger.
public sealed partial class PaperLine
{
    Touch? finger;
    bool isNew;

    /// <summary>
    /// Goes on wherever a finger does, through every place that it has been at, in the same frame. Until it is lifted;
    /// <see cref="LetGo"/> ends it sooner.
    /// </summary>
    public Beat Follow(Touch touch)
    {
        (finger, isNew) = (touch, true);
        return Wait.While(() => finger == touch);
    }

    public void LetGo() => finger = null;

    protected override void LateUpdate()
    {
        if (finger is not { } touch)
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
