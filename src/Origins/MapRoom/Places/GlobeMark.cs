namespace Corvanta.MapRoom;

/// <summary>
/// What stands on the globe. A finger that sets out from it turns the globe; one that only trembles means what stands there.
/// </summary>
abstract class GlobeMark(MapRoomHandler room) : Component, IPressed, IReleased
{
    const float Tremble = 45;

    protected MapRoomHandler Room => room;

    public virtual void OnPressed(Pointer pointer) => room.Globe.OnPressed(pointer);

    public void OnReleased(Pointer pointer)
    {
        room.Globe.LetGo(pointer);
        if (pointer.Touch is { WasInterrupted: false } touch && Vector2.Distance(touch.Start, touch.Position) < Tremble)
            OnTapped(pointer);
    }

    protected abstract void OnTapped(Pointer pointer);
}
