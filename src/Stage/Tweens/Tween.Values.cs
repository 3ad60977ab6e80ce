/*
 * Builds tweens from a pair of delegates, one that reads a value and one that writes it. The
 * public overloads for numbers and vectors pass through the internal ones, which widen the value
 * to a Vector4 for Glide and narrow it again for each write; colours go to Glide directly. Every
 * path ends in Launch, so with a length of zero or less the end is shown before the call returns.
 */
namespace Corvanta.Stage;

// Tweens of anything that can be read and set. The target is whose end kills them.
public abstract partial class Tween
{
    public static Tween Of(IMortal target, Func<float> read, Action<float> write, float to, float seconds) =>
        Of(target, read, write, _ => to, seconds);

    public static Tween Of(IMortal target, Func<Vector2> read, Action<Vector2> write, Vector2 to, float seconds) =>
        Of(target, () => new Vector3(read(), 0), now => write(now.AsVector2()), new Vector3(to, 0), seconds);

    public static Tween Of(IMortal target, Func<Vector3> read, Action<Vector3> write, Vector3 to, float seconds) =>
        Of(target, read, write, _ => to, seconds);

    public static Tween Of(IMortal target, Func<Rgba> read, Action<Rgba> write, Rgba to, float seconds)
    {
        // Four channels do not fit the Vector3 overloads, so this makes its own Glide and has to
        // call Launch itself. Pack and Unpack must keep the same channel order.
        return new Glide(target, () => Pack(read()), Unpack, _ => Pack(to), seconds, what: null).Launch();

        static Vector4 Pack(Rgba colour) => new(colour.R, colour.G, colour.B, colour.A);

        void Unpack(Vector4 now) => write(new Rgba(now.X, now.Y, now.Z, now.W));
    }

    /// <summary>Hands over the eased share, from 0 to 1, at every step.</summary>
    public static Tween Over(IMortal target, float seconds, Action<float> show) =>
        Of(target, () => 0, show, 1, seconds);

    /// <summary>Changes nothing: a timer that can be named, paused and killed.</summary>
    public static Tween Rest(IMortal target, float seconds) => Over(target, seconds, static _ => { });

    /// <summary>
    /// The goal is a function of the start value, so that an end can be relative, such as from + 2.
    /// </summary>
    internal static Tween Of(
        IMortal target,
        Func<float> read,
        Action<float> write,
        Func<float, float> goal,
        float seconds,
        string? what = null
    ) =>
        Of(
            target,
            () => new(read(), 0, 0),
            now => write(now.X),
            from => new Vector3(goal(from.X), 0, 0),
            seconds,
            what
        );

    internal static Tween Of(
        IMortal target,
        Func<Vector3> read,
        Action<Vector3> write,
        Func<Vector3, Vector3> goal,
        float seconds,
        string? what = null
    ) =>
        new Glide(
            target,
            () => new Vector4(read(), 0),
            now => write(now.AsVector3()),
            from => new Vector4(goal(from.AsVector3()), 0),
            seconds,
            what
        ).Launch();
}
