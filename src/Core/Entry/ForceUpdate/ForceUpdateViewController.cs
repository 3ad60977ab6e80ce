namespace Corvanta.Bootstrap.Muc;

public sealed class ForceUpdateModel : IModel;

/// <summary>Opens the game's page in the store whenever the button is pressed.</summary>
public sealed class ForceUpdateViewController(IView view, IModel model)
    : AController<ForceUpdateView, ForceUpdateModel>(view, model)
{
    public static LabeledEvent UpdateWanted => new("OnUpdateBtnEvt");

    public override void Init() => EventMessagingBus.Register(this, nameof(RedirectToStore), UpdateWanted);

    public override void Destroy() => EventMessagingBus.Deregister(this, nameof(RedirectToStore), UpdateWanted);

    [Operation]
    void RedirectToStore()
    {
        View.Celebrate();
        Outside.Store.OpenPage();
    }
}
