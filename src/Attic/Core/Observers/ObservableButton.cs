using Corvanta.Base;

namespace Corvanta.Core;

/// <summary>Announces its object at every click of the button on it.</summary>
public sealed class ObservableButton : ObservableComponent<StageObject>
{
    Button? button;

    protected override void OnCreated() => button = Object.Need<Button>();

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        button?.Clicked.Add(Announce);
    }

    protected override void OnDestroyed() => button?.Clicked.Remove(Announce);

    void Announce() => SendNextToObservers(Object);
}
