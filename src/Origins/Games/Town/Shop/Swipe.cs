namespace Corvanta.Games.Town.Shop;

/// <summary>Pulled aside, it makes room for the next one.</summary>
/// <param name="pulled">Hears 1 for the one that comes from the right, and -1 for the one from the left.</param>
sealed class Swipe(Action<int> pulled) : Component, IPressed, IDragged
{
    const float FarEnough = 1;

    float from;
    bool isOver;

    void IPressed.OnPressed(Pointer pointer)
    {
        (from, isOver) = (pointer.InWorld.X, false);
        pointer.Sparkle();
    }

    void IDragged.OnDragged(Pointer pointer)
    {
        var way = pointer.InWorld.X - from;
        if (isOver || Math.Abs(way) < FarEnough)
            return;
        isOver = true;
        pulled(-Math.Sign(way));
    }
}
