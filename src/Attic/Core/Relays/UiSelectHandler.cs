namespace Mirolune.Utilities.Ui;

/// <summary>Hears that a control has got the focus.</summary>
public interface IUiSelectReceiver
{
    void OnUiSelected(StageObject selected);
}

/// <summary>Tells its receivers, in order, whenever the control on its object gets the focus.</summary>
public sealed class UiSelectHandler : Component
{
    readonly List<IUiSelectReceiver> receivers = [];

    public void AddListener(IUiSelectReceiver receiver) => receivers.Add(receiver);

    public void RemoveListener(IUiSelectReceiver receiver) => receivers.Remove(receiver);

    protected override void OnEnabled() => Object.Need<Control>().Selected.Add(Tell);

    protected override void OnDisabled() => Object.Get<Control>()?.Selected.Remove(Tell);

    void Tell() => receivers.ForEach(receiver => receiver.OnUiSelected(Object));
}
