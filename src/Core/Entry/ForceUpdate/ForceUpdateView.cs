using Corvanta.Look;

namespace Corvanta.Bootstrap.Muc;

/// <summary>The one control of the forced update and those who answer it.</summary>
public sealed class ForceUpdateView(CallList updateButton, Actor pellix, Springy parcel)
    : AView<ForceUpdateModel, ForceUpdateViewController>
{
    public static void OnUpdateBtn() =>
        EventMessagingBus.SendMessage(ForceUpdateViewController.UpdateWanted, SimpleMessage.Instance);

    /// <summary>The store may be slow to open, so the stage answers first.</summary>
    public void Celebrate()
    {
        pellix.Play("cheer");
        parcel.Nudge(30);
    }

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
