/*
 * Moves a brush between the finger and its pot. While there is a tip, LateUpdate draws it there;
 * after the tip is gone it rests for Lingers seconds, then eases home and stirs. Dip sets sprite
 * and home, and ends any lingering.
 */
namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>Keeps its tip under the child's finger while that paints, and else stirs in its pot.</summary>
sealed class PaintBrush(BrushableTextHandler painting) : Component
{
    const float Lingers = 0.6f;
    const float SecondsToFinger = 0.15f;
    const float Slant = -42;
    const float InThePot = -10;
    const float Stirring = 6;
    const float AbovePot = 0.55f;

    readonly SpriteRenderer picture = new() { Order = DrawOrder.InTheLight };
    Vector3 home;
    float held;
    double paintedAt = double.NegativeInfinity;

    /// <summary>It is at home in this pot from now on.</summary>
    public void Dip(Paint paint, Vector2 pot)
    {
        (picture.Sprite, home) = (paint.Brush, new Vector3(pot.X, pot.Y + AbovePot, 0));
        paintedAt = double.NegativeInfinity;
    }

    protected override void OnCreated()
    {
        Object.Add(picture);
        Object.LocalAngle = InThePot;
    }

    protected override void LateUpdate()
    {
        if (painting.Tip is { } tip)
        {
            (held, paintedAt) = (held + Clock.Delta, Clock.Time);
            var share = Math.Min(1, held / SecondsToFinger);
            Object.Position = Vector3.Lerp(Object.Position, new Vector3(tip, 0), share);
            Lean(Slant, share);
        }
        else if (Clock.Time - paintedAt >= Lingers)
        {
            // Cleared here and not at the lift, so after a shorter pause the brush is back under
            // the finger at once.
            held = 0;
            var share = 1 - MathF.Exp(-9 * Clock.Delta);
            Object.LocalPosition = Vector3.Lerp(Object.LocalPosition, home, share);
            Lean(InThePot + Stirring * float.SinPi((float)(Clock.Time % 2)), share);
        }
    }

    /// <summary>
    /// The leans aimed for are all negative, so a whole turn is taken off first: 350 counts as -10
    /// and the brush doesn't swing round.
    /// </summary>
    void Lean(float degrees, float share) => Object.LocalAngle = float.Lerp(Object.LocalAngle - 360, degrees, share);
}
