namespace Corvanta.Stage;

/// <summary>Up to four numbers on the straight way from what they are to a goal.</summary>
/// <param name="what">The value that it changes, if others may change the same.</param>
sealed class Glide(
    IMortal target,
    Func<Vector4> read,
    Action<Vector4> write,
    Func<Vector4, Vector4> goal,
    float seconds,
    string? what
) : Tween(target, seconds, Ease.Default)
{
    readonly string? what = what;
    Vector4 home;
    Vector4 from;
    Vector4 to;
    Vector4 now;

    private protected override float Distance => Vector4.Distance(from, to);

    private protected override void Begin()
    {
        home = ComesBack && what != null ? FindHome() : read();
        now = from = read();
        to = goal(home);
    }

    private protected override void Show(float share, bool quietly)
    {
        write(now = share == 1 ? to : from + (to - from) * share);
        if (share == 1)
            from = home;
    }

    // However often a child taps the thing, it comes back to where it would be if nothing swung.
    Vector4 FindHome()
    {
        var others = Tweens
            .Of(Target)
            .OfType<Glide>()
            .Where(other => other != this && other.what == what && other.IsUnderWay)
            .ToList();
        others.ForEach(static other => other.Put(other.ComesBack ? other.home : other.now));
        var found = read();
        others.ForEach(static other => other.Put(other.now));
        return found;
    }

    void Put(Vector4 value) => write(value);
}
