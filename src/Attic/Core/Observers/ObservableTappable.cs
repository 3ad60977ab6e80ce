using Corvanta.Base;

namespace Corvanta.Core;

/// <summary>Announces its object when a pointer comes down on its collider.</summary>
public sealed class ObservableTappable : ObservableComponent<StageObject>, IPressed
{
    void IPressed.OnPressed(Pointer pointer) => SendNextToObservers(Object);
}
