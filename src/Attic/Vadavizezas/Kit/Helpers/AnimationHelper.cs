namespace Corvanta;

/// <summary>Hands a share from 0 to 1 to a callback, frame by frame, in a routine that dies with its component.</summary>
public sealed class AnimationHelper : SingletonBehavior<AnimationHelper>
{
    const float NoDelay = 0.001f;

    public Ease linear = Ease.Linear;
    public Ease easeInEaseOut = new Curve((0, 0), (1, 1));
    public Ease easeIn = Ease.InQuad;
    public Ease easeOut = Ease.OutQuad;
    public Ease bounce = new Curve((0, 0), (0.4f, 1), (0.6f, 0.8f), (0.8f, 1), (0.9f, 0.95f), (1, 1));
    public Ease overshoot = Ease.OutBack;
    public Ease ring = new Curve((0, 0), (0.25f, 1.25f), (0.5f, 0.88f), (0.75f, 1.05f), (1, 1));

    /// <summary>Eased at both ends.</summary>
    public static Routine lerpMe(float time, Action<float> lerpAction, Action? completion = null) =>
        lerpMe(null, time, lerpAction, completion);

    /// <summary>At an even pace.</summary>
    public static Routine lerpMe(Component? script, float time, Action<float> lerpAction) =>
        lerpMe(script, time, lerpAction, null, Instance.linear);

    /// <summary>Eased at both ends, unless it is given a shape. If the script is not running, the helper plays it.</summary>
    public static Routine lerpMe(
        Component? script,
        float time,
        Action<float> lerpAction,
        Action? completion,
        Ease? shape = null
    ) =>
        (script is { IsRunning: true } ? script : Instance).StartRoutine(
            Lerp(time, lerpAction, completion, shape ?? Instance.easeInEaseOut)
        );

    /// <summary>Without a delay to speak of, the call is made at once and there is no routine.</summary>
    public static Routine? playAfterDelay(Component script, float delay, Action? completion)
    {
        if (delay > NoDelay)
            return script.Invoke(() => completion?.Invoke(), delay);
        completion?.Invoke();
        return null;
    }

    protected override void OnCreated()
    {
        if (Find.All<AnimationHelper>().Count > 1)
            Object.Destroy();
    }

    static Story Lerp(float time, Action<float> lerpAction, Action? completion, Ease shape)
    {
        var (start, share) = (Clock.Time, 0f);
        if (time <= 0)
            lerpAction(shape.At(1));
        while (time > 0 && share <= 1)
        {
            share = (float)((Clock.Time - start) / time);
            lerpAction(shape.At(share));
            yield return Wait.Frame;
        }
        completion?.Invoke();
    }
}
