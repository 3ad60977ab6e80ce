namespace Corvanta.Stage;

/// <summary>Up to four numbers on the straight way from what they are to a goal.</summary>
sealed class Glide(
    IMortal target,
    Func<Vector4> read,
    Action<Vector4> write,
    Func<Vector4, Vector4> goal,
    float seconds
) : Tween(target, seconds, Ease.Default)
{
    Vector4 from;
    Vector4 to;

    private protected override float Distance => Vector4.Distance(from, to);

    private protected override void Begin() => to = goal(from = read());

    private protected override void Show(float share, bool quietly) =>
        write(share == 1 ? to : from + (to - from) * share);
}
