namespace Corvanta.Games.Town.Shop;

/// <summary>It gives way to the finger that pulls at it, and soon makes room for the next one.</summary>
/// <param name="pulled">So far, as long as that is not far enough.</param>
/// <param name="letGo">Hears 1 for the one that comes from the right, -1 for the one from the left, and 0 for none.</param>
sealed class Swipe(Action<float> pulled, Action<int> letGo) : Component, IPressed, IDragged, IReleased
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
        if (isOver)
            return;
        if (Math.Abs(way) < FarEnough)
            pulled(way);
        else
            LetGo(-Math.Sign(way));
    }

    void IReleased.OnReleased(Pointer pointer)
    {
        if (!isOver)
            LetGo(0);
    }

    void LetGo(int side)
    {
        isOver = true;
        letGo(side);
    }
}
