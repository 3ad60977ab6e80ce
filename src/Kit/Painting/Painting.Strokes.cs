namespace Corvanta.Kit;

// What a finger does on it.
public abstract partial class Painting : IPressed
{
    // They came down while another one was there. Which of two hands only rests is seen once the other one draws.
    readonly List<Touch> others = [];
    Touch? finger;

    // It stopped to think where it was, and another one has taken over.
    (Touch Finger, Vector2 Place)? thinking;
    Vector2 last;
    int before;
    int shown;
    Box? stale;

    protected bool HasFinger => finger is { IsResting: false };

    /// <summary>So far it is from one touch to the next.</summary>
    protected abstract float Step { get; }

    public void OnPressed(Pointer pointer)
    {
        if (!isInputEnabled || picture == null || pointer.Touch == null)
            return;
        // Who has begun to draw may think on the way.
        if (finger is null or { HasOnlyRested: true })
        {
            Begin(pointer.Touch, OnGround(pointer.Touch.Start));
            return;
        }
        others.Add(pointer.Touch);
        pointer.Sparkle();
    }

    /// <summary>The finger touches a place: <c>mudData.Add(...)</c> or <see cref="Erase"/>.</summary>
    /// <param name="isEnd">Of a stroke, on either side.</param>
    protected abstract void Apply(Vector2 place, Vector2 heading, bool isEnd);

    protected virtual void OnStrokeBegun() { }

    protected virtual void OnStrokeEnded() { }

    protected void EndStroke()
    {
        finger = null;
        OnStrokeEnded();
    }

    void Begin(Touch touch, Vector2 from)
    {
        if (finger is { HasLeft: false })
            TakeFromHand();
        else if (finger != null)
        {
            thinking = (finger, last);
            EndStroke();
        }
        before = mudData.Count;
        (finger, last) = (touch, from);
        OnStrokeBegun();
        Apply(last, Vector2.UnitX, isEnd: true);
    }

    // What it has left is no paint, as it has only rested there.
    void TakeFromHand()
    {
        while (mudData.Count > before)
        {
            var dab = Box.Around(mudData[^1].Place, default);
            stale = stale?.Including(dab) ?? dab;
            mudData.RemoveAt(mudData.Count - 1);
        }
        ShowNews();
        EndStroke();
    }

    // While one draws, the other may only come along.
    void ChooseFinger()
    {
        var drawing = others.Find(static touch => touch.HasLeft);
        others.RemoveAll(static touch => touch.HasLeft || touch.Phase == TouchPhase.Ended);
        var isFree = isInputEnabled && finger is not { HasLeft: true, IsResting: false };
        if (drawing != null && isFree)
            Begin(drawing, OnGround(drawing.Start));
        else if (thinking is ({ IsResting: false, Phase: not TouchPhase.Ended } first, var place))
        {
            thinking = isFree ? null : (first, OnGround(first.Position));
            if (isFree)
                Begin(first, place);
        }
    }

    void FollowFinger()
    {
        if (finger == null)
            return;
        for (var i = 0; i < finger.Path.Count; i++)
            LeadTo(OnGround(finger.Path[i]));
        if (finger.Phase != TouchPhase.Ended)
            return;
        Apply(OnGround(finger.Position), Vector2.UnitX, isEnd: true);
        EndStroke();
    }

    // However far the finger has come in one frame, the dabs lie evenly.
    void LeadTo(Vector2 place)
    {
        while (Vector2.Distance(last, place) >= Step)
        {
            var heading = Vector2.Normalize(place - last);
            Apply(last += heading * Step, heading, isEnd: false);
        }
    }

    void ShowNews()
    {
        if (stale is { } part)
            picture!.Draw(canvas => ground.Mend(canvas, part, mudData));
        else if (mudData.Count > shown)
            picture!.Draw(canvas => ground.Paint(canvas, mudData.Skip(shown)));
        (shown, stale) = (mudData.Count, null);
    }

    Vector2 OnGround(Vector2 pixel) => Object.ToLocal(new Vector3(Camera.Main.ToWorld(pixel), 0)).AsVector2();
}
