namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>Where a finger can pull at the giraffe's head: on the head itself, and anywhere in the open.</summary>
/// <param name="tapped">It was let go without having pulled.</param>
sealed class Reins(Func<Giraffe?> giraffe, Action tapped) : Component, IPressed, IDragged, IReleased
{
    Pointer? holder;
    Giraffe? held;

    void IPressed.OnPressed(Pointer pointer)
    {
        if (holder != null || !InputController.InputAvailable)
            return;
        (holder, held) = (pointer, giraffe());
        held?.Neck.Take(pointer.InWorld);
    }

    void IDragged.OnDragged(Pointer pointer)
    {
        if (pointer != holder || held is not { IsFree: true, IsDestroyed: false })
            return;
        foreach (var place in pointer.Touch!.Path)
            held.Neck.Pull(Camera.Main.ToWorld(place));
    }

    void IReleased.OnReleased(Pointer pointer)
    {
        if (pointer != holder)
            return;
        holder = null;
        if (!pointer.IsDragging)
            tapped();
    }
}
