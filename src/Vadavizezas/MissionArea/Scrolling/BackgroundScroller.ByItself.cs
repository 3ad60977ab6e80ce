namespace Corvanta.MissionArea;

// Scrolls that no finger leads. Each takes the x at which the base is to stand; of two, the later wins.
public sealed partial class BackgroundScroller
{
    int newestScroll;
    long lastScrolledByItself = long.MinValue;

    public Ease AutoScrollEase { get; set; } = Ease.InOutSine;

    // By the frame, because a story can be stopped at any step.
    bool IsScrollingByItself => lastScrolledByItself >= Clock.Frame - 1;

    float AutoStep => Clock.Delta * VariableSettings.AutoScrollSpeed / ScreenAdjustment * MidgroundRate;

    /// <summary>At once, and all depths by the same way.</summary>
    public void MoveToPosition(float x)
    {
        var way = x - X;
        PerformScroll(Foreground, way);
        PerformScroll(Midground, way);
        PerformScroll(Background, way);
    }

    /// <summary>At the even pace of <see cref="VariableSettings.AutoScrollSpeed"/>.</summary>
    public Story ScrollToPosition(float x, Func<bool>? cancelled = null, Action? completed = null)
    {
        const float closeEnough = 0.001f;
        var scroll = BeginScroll();
        while (MathF.Abs(x - X) > closeEnough && MayGoOn(scroll, cancelled))
        {
            ScrollTo(X + Math.Clamp(x - X, -AutoStep, AutoStep));
            yield return Wait.Frame;
        }
        completed?.Invoke();
    }

    public Story ScrollToPositionInDuration(
        float x,
        float seconds,
        Func<bool>? cancelled = null,
        Action? completed = null
    )
    {
        var (scroll, from) = (BeginScroll(), X);
        for (var time = 0f; time < seconds && MayGoOn(scroll, cancelled); )
        {
            time += Clock.Delta;
            ScrollTo(float.Lerp(from, x, AutoScrollEase.At(MathF.Min(1, time / seconds))));
            yield return Wait.Frame;
        }
        completed?.Invoke();
    }

    int BeginScroll()
    {
        Halt();
        return ++newestScroll;
    }

    bool MayGoOn(int scroll, Func<bool>? cancelled)
    {
        if (IsDestroyed || scroll != newestScroll || cancelled?.Invoke() == true)
            return false;
        lastScrolledByItself = Clock.Frame;
        return true;
    }
}
