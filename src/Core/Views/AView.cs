namespace Mirolune.MUC;

/// <summary>A screen that makes, starts and ends its controller. Whoever overrides a hook calls this one too.</summary>
public abstract class AView<TModel, TController> : Component, IView
    where TModel : IModel, new()
    where TController : class, IController
{
    protected AView() => OnInit();

    protected TController Controller { get; private set; } = null!;

    /// <summary>Comes before the constructor of the derived class.</summary>
    protected virtual void OnInit() { }

    protected override void OnCreated() => Controller = InstantiateController();

    protected override void OnFirstFrame() => Controller.Init();

    protected override void OnDestroyed() => Controller.Destroy();

    TController InstantiateController() =>
        (TController)Activator.CreateInstance(typeof(TController), this, new TModel())!;
}
