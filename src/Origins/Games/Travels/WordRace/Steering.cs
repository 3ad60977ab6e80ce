using static Corvanta.Games.Travels.WordRace.OriginAudioDataBatRacer;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>Wherever a finger comes down, the child's racer goes faster and follows it.</summary>
class Steering(Road road) : Touchable, IPressed, IDragged, IReleased
{
    protected Road Road => road;

    /// <summary>For the child's own racer, which is called by a press.</summary>
    public Action? Call { get; init; }

    void IPressed.OnPressed(Pointer pointer)
    {
        Tap.Play();
        if (!road.IsOpen || !InputController.InputAvailable)
        {
            pointer.Sparkle();
            return;
        }
        if (Call == null)
            road.Take(pointer);
        else
            road.TakeRacer(pointer);
        Call?.Invoke();
        OnTouched();
    }

    void IDragged.OnDragged(Pointer pointer) => road.Steer(pointer);

    void IReleased.OnReleased(Pointer pointer) => road.LetGo(pointer);

    protected virtual void OnTouched() { }
}
