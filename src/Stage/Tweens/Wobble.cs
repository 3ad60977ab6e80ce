namespace Corvanta.Stage;

/// <summary>
/// A punch or a shake. It rides on top of a value and is lifted off before every step, so that however many overlap,
/// and however they end, the thing comes to rest where it belongs.
/// </summary>
sealed class Wobble<T>(
    StageObject thing,
    Func<T> read,
    Action<T> write,
    Func<T, Vector3, T> shifted,
    Func<(T Now, T Shown), T, T> settled,
    Vector3[] swings,
    float seconds
) : Tween(thing, seconds, Ease.Linear), IRider
    where T : struct
{
    (T Beneath, T Shown)? riding;

    public void Lift()
    {
        if (riding is not var (rest, shown))
            return;
        write(settled((read(), shown), rest));
        riding = null;
    }

    private protected override void Show(float share, bool quietly)
    {
        Lift();
        if (share is <= 0 or >= 1)
            return;
        var place = share * (swings.Length + 1);
        var next = (int)place;
        var ease = next == 0 ? Ease.OutSine : Ease.InOutSine;
        var offset = Vector3.Lerp(Swing(next - 1), Swing(next), ease.At(place - next));
        var rest = read();
        write(shifted(rest, offset));
        riding = (rest, read());
        Theatre.Keep<TweenDesk>().Riders.Push(this);
    }

    Vector3 Swing(int index) => index >= 0 && index < swings.Length ? swings[index] : Vector3.Zero;
}

interface IRider
{
    /// <summary>Takes its offset off again, except from what somebody has set since.</summary>
    void Lift();
}
