namespace Corvanta.Games.Town.HandWash;

/// <summary>Whoever rubs here does so with the other hand, which comes to the finger.</summary>
/// <param name="touched">Its own answer.</param>
sealed class RubbedHere(ScrubHand hand, Action touched) : Touchable, IPressed, IDragged, IReleased
{
    void IPressed.OnPressed(Pointer pointer)
    {
        touched();
        ((IPressed)hand).OnPressed(pointer);
    }

    void IDragged.OnDragged(Pointer pointer) => ((IDragged)hand).OnDragged(pointer);

    void IReleased.OnReleased(Pointer pointer) => ((IReleased)hand).OnReleased(pointer);
}
