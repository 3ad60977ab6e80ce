namespace Corvanta.Stage;

/// <summary>
/// A value at a moment, written <c>(0.5f, 80)</c> or <c>(0.5f, 80, Ease.OutBack)</c>. The ease is that of the way to
/// it; without one it starts and arrives softly.
/// </summary>
public readonly record struct ClipKey<T>(float Time, T Value, Ease? Ease = null)
{
    public static implicit operator ClipKey<T>((float Time, T Value) key) => new(key.Time, key.Value);

    public static implicit operator ClipKey<T>((float Time, T Value, Ease Ease) key) =>
        new(key.Time, key.Value, key.Ease);
}
