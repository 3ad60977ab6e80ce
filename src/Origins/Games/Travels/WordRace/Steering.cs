using static Corvanta.Games.Travels.WordRace.OriginAudioDataBatRacer;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>Wherever a finger comes down, the child's racer goes faster. On the course, it follows.</summary>
class Steering(Road road) : Touchable, IPressed, IDragged, IReleased
{
    protected Road Road => road;

    /// <summary>For the child's own racer and its sign: what a mere touch is for.</summary>
    public Action? Call { get; init; }

    void IPressed.OnPressed(Pointer pointer)
    {
        Tap.Play();
        if (!road.IsOpen || !InputController.InputAvailable)
        {
            pointer.Sparkle();
            return;
        }
        road.Take(pointer, isOnRacer: Call != null);
        if (Call == null && !Course.IsOn(pointer.InWorld.X))
            pointer.Sparkle();
        Call?.Invoke();
        OnTouched();
    }

    void IDragged.OnDragged(Pointer pointer) => road.Steer(pointer);

    void IReleased.OnReleased(Pointer pointer) => road.LetGo(pointer);

    protected virtual void OnTouched() { }
}
