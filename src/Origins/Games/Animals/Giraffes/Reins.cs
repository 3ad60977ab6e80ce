namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>Where a finger can pull at the giraffe's head: on the head itself, and anywhere in the open.</summary>
/// <param name="tapped">It was let go without having pulled.</param>
sealed class Reins(Func<Giraffe?> giraffe, Action tapped) : Component, IPressed, IDragged, IReleased
{
    Giraffe? held;

    void IPressed.OnPressed(Pointer pointer)
    {
        if (!InputController.InputAvailable || giraffe() is not { } here || !here.IsLedBy(pointer))
            return;
        held = here;
        held.Neck.Take(pointer.InWorld);
    }

    void IDragged.OnDragged(Pointer pointer)
    {
        if (held is not { IsFree: true, IsDestroyed: false } || held.Leader != pointer)
            return;
        foreach (var place in pointer.Touch!.Path)
            held.Neck.Pull(Camera.Main.ToWorld(place));
    }

    void IReleased.OnReleased(Pointer pointer)
    {
        if (held == null || held.Leader != pointer)
            return;
        (held.Leader, held) = (null, null);
        if (!pointer.IsDragging)
            tapped();
    }
}
