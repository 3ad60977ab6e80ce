namespace Corvanta.Games.Codes.Rubbish;

/// <summary>The scenery, pushed aside by a finger.</summary>
sealed class Swipe(Action right, Action left) : Component, IDragged
{
    // In pixels: a trembling finger pushes nothing.
    const float Threshold = 150;

    Touch? last;

    // Once for each finger that comes down.
    void IDragged.OnDragged(Pointer pointer)
    {
        if (pointer.Touch is not { } touch || touch == last)
            return;
        var way = touch.Position.X - touch.Start.X;
        if (Math.Abs(way) < Threshold)
            return;
        last = touch;
        (way > 0 ? right : left)();
    }
}
