namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>Where a finger can pull at the giraffe's head: on the head itself, and anywhere in the open.</summary>
/// <param name="tapped">It was let go without having pulled.</param>
sealed class Reins(Func<Giraffe?> giraffe, Action tapped) : Component, IPressed, IDragged, IReleased
{
    void IPressed.OnPressed(Pointer pointer)
    {
        if (InputController.InputAvailable)
            giraffe()?.LeadBy(pointer);
    }

    void IDragged.OnDragged(Pointer pointer)
    {
        if (giraffe() is not { IsFree: true } held || !held.LeadBy(pointer))
            return;
        // The first is where it was before.
        foreach (var place in pointer.Touch!.Path.Skip(1))
            held.Neck.Pull(Camera.Main.ToWorld(place));
    }

    void IReleased.OnReleased(Pointer pointer)
    {
        giraffe()?.LetGoBy(pointer);
        if (!pointer.IsDragging && !pointer.IsHelping)
            tapped();
    }
}
