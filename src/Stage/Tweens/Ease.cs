namespace Corvanta.Stage;

/// <summary>How a move spends its time: for a share of the time, the share of the way.</summary>
public abstract class Ease
{
    const float Overshoot = 1.70158f;

    public static Ease Linear { get; } = Of(time => time);

    public static Ease InSine { get; } = Of(time => 1 - float.CosPi(time / 2));
    public static Ease OutSine { get; } = Out(InSine);
    public static Ease InOutSine { get; } = InOut(InSine);

    public static Ease InQuad { get; } = Of(time => time * time);
    public static Ease OutQuad { get; } = Out(InQuad);
    public static Ease InOutQuad { get; } = InOut(InQuad);

    public static Ease InCubic { get; } = Of(time => time * time * time);
    public static Ease OutCubic { get; } = Out(InCubic);
    public static Ease InOutCubic { get; } = InOut(InCubic);

    /// <summary>Draws back a little before it sets off.</summary>
    public static Ease InBack { get; } = Back(Overshoot);

    /// <summary>Shoots a tenth past its goal and settles.</summary>
    public static Ease OutBack { get; } = Out(InBack);

    // Each half covers half the way, so it leans further to overshoot by the same tenth.
    public static Ease InOutBack { get; } = InOut(Back(Overshoot * 1.525f));

    /// <summary>What a tween uses unless it is told otherwise.</summary>
    public static Ease Default => OutQuad;

    /// <summary>A formula for the time between 0 and 1; the ends are exactly 0 and 1.</summary>
    public static Ease Of(Func<float, float> formula) => new Formula(formula);

    public abstract float At(float time);

    static Ease Back(float lean) => Of(time => time * time * ((lean + 1) * time - lean));

    static Ease Out(Ease start) => Of(time => 1 - start.At(1 - time));

    static Ease InOut(Ease start) => Of(time => time < 0.5f ? start.At(2 * time) / 2 : 1 - start.At(2 - 2 * time) / 2);

    sealed class Formula(Func<float, float> formula) : Ease
    {
        public override float At(float time) =>
            time switch
            {
                <= 0 => 0,
                >= 1 => 1,
                _ => formula(time),
            };
    }
}
