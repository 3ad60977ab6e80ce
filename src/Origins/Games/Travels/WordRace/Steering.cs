using static Corvanta.Games.Travels.WordRace.OriginAudioDataBatRacer;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>Wherever a finger comes down, the child's racer goes faster and follows it.</summary>
class Steering(Road road) : Touchable, IPressed, IDragged, IReleased
{
    protected Road Road => road;

    /// <summary>What else a press does.</summary>
    public Action? Pressed { get; init; }

    void IPressed.OnPressed(Pointer pointer)
    {
        Tap.Play();
        if (!road.IsOpen || !InputController.InputAvailable)
        {
            pointer.Sparkle();
            return;
        }
        road.Take(pointer.InWorld.X);
        Pressed?.Invoke();
        OnTouched();
    }

    void IDragged.OnDragged(Pointer pointer) => road.Steer(pointer.InWorld.X);

    void IReleased.OnReleased(Pointer pointer) => road.LetGo();

    protected virtual void OnTouched() { }
}
