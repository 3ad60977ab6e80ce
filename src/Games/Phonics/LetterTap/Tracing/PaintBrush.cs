namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>Keeps its tip under the child's finger while that paints, and else goes back into its pot.</summary>
sealed class PaintBrush(BrushableTextHandler painting) : Component
{
    const float Lingers = 0.6f;
    const float Slant = -42;
    const float InThePot = -10;

    Vector3 home;
    double paintedAt = double.NegativeInfinity;

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(CommonPaper.Brush) { Order = DrawOrder.InTheLight });
        (home, Object.LocalAngle) = (Object.LocalPosition, InThePot);
    }

    protected override void LateUpdate()
    {
        if (painting.Tip is { } tip)
        {
            (Object.Position, Object.LocalAngle, paintedAt) = (new Vector3(tip, 0), Slant, Clock.Time);
            return;
        }
        if (Clock.Time - paintedAt < Lingers)
            return;
        var share = 1 - MathF.Exp(-9 * Clock.Delta);
        Object.LocalPosition = Vector3.Lerp(Object.LocalPosition, home, share);
        Object.LocalAngle = float.Lerp(Object.LocalAngle - 360, InThePot, share);
    }
}
