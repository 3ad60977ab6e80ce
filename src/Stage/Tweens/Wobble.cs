namespace Corvanta.Stage;

/// <summary>
/// A punch or a shake. It rides on top of a value only while the frame is shown, so that however many overlap, however
/// they end, and whatever else moves the thing, it comes to rest where it belongs.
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
    Vector3? offset;
    (T Beneath, T Shown)? riding;

    public bool Mount()
    {
        if (offset is not { } by)
            return false;
        offset = null;
        var rest = read();
        write(shifted(rest, by));
        riding = (rest, read());
        return true;
    }

    public void Lift()
    {
        if (riding is not var (rest, shown))
            return;
        write(settled((read(), shown), rest));
        riding = null;
    }

    private protected override void Show(float share, bool quietly)
    {
        offset = null;
        if (share is <= 0 or >= 1)
            return;
        var place = share * (swings.Length + 1);
        var next = (int)place;
        var ease = next == 0 ? Ease.OutSine : Ease.InOutSine;
        offset = Vector3.Lerp(Swing(next - 1), Swing(next), ease.At(place - next));
        Theatre.Keep<TweenDesk>().Riders.Enqueue(this);
    }

    Vector3 Swing(int index) => index >= 0 && index < swings.Length ? swings[index] : Vector3.Zero;
}

interface IRider
{
    /// <summary>Puts its offset, if it has one, on top of what the frame has come to.</summary>
    bool Mount();

    /// <summary>Takes it off again, except from what somebody has set since.</summary>
    void Lift();
}
