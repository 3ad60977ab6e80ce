namespace Corvanta.Stage;

// What a hand does to it.
public sealed partial class ScrollView : IPressed, IDragBegun, IDragEnded, IScrolled
{
    const float GiveBeyondEnds = 0.35f;
    const float SpeedLeftAfterASecond = 0.04f;
    const float SlowestSpeed = 12;
    const float PixelsInNotch = 110;
    const float SecondsOfFling = 0.25f;

    (Pointer Pointer, Vector2 At, Vector2 Position)? grip;

    void IPressed.OnPressed(Pointer pointer)
    {
        if (goal == null)
            velocity = default;
    }

    void IDragBegun.OnDragBegun(Pointer pointer)
    {
        if (grip == null && this.Panel().ToLocal(pointer.Touch!.Start) is { } at)
            (grip, goal, velocity) = ((pointer, at, Position), null, default);
    }

    void IDragEnded.OnDragEnded(Pointer pointer)
    {
        if (grip?.Pointer != pointer)
            return;
        grip = null;
        if (!IsPaged)
            return;
        var flungTo = (int)MathF.Round(Along(Position + velocity * SecondsOfFling) / Along(Window));
        TurnTo(Math.Clamp(flungTo, Page - 1, Page + 1));
    }

    void IScrolled.OnScrolled(Pointer pointer)
    {
        var notches = Input.Wheel.X - Input.Wheel.Y;
        if (!IsPaged)
            ScrollTo((goal ?? Position) + Axis * notches * PixelsInNotch);
        else if (!IsMoving)
            TurnTo(Page + Math.Sign(notches));
    }

    void FollowFinger()
    {
        var (pointer, from, start) = grip!.Value;
        var moved = ((this.Panel().ToLocal(pointer.Position) ?? from) - from) * new Vector2(-1, 1);
        var wanted = start + Vector2.ConditionalSelect(Vector2.Equals(Range, Vector2.Zero), Vector2.Zero, moved);
        var next = Vector2.Lerp(Clamp(wanted), wanted, GiveBeyondEnds);
        velocity = Vector2.Lerp(velocity, (next - Position) / Clock.UnscaledDelta, 0.4f);
        Shift(next);
    }

    void Coast()
    {
        Shift(Position + velocity * Clock.UnscaledDelta);
        velocity *= MathF.Pow(SpeedLeftAfterASecond, Clock.UnscaledDelta);
        if (velocity.Length() < SlowestSpeed)
            velocity = default;
    }
}
