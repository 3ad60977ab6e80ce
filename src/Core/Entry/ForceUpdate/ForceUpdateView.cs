namespace Corvanta.Bootstrap.Muc;

/// <summary>The one control of the forced update, given by what its click sets off.</summary>
public sealed class ForceUpdateView(CallList updateButton) : AView<ForceUpdateModel, ForceUpdateViewController>
{
    public static void OnUpdateBtn() =>
        EventMessagingBus.SendMessage(ForceUpdateViewController.UpdateWanted, SimpleMessage.Instance);

    protected override void OnCreated()
    {
        updateButton.Add(OnUpdateBtn);
        base.OnCreated();
    }

    protected override void OnDestroyed()
    {
        updateButton.Remove(OnUpdateBtn);
        base.OnDestroyed();
    }
}
