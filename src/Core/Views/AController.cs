namespace Mirolune.MUC;

public interface IView;

public interface IModel;

/// <summary>Lives from its view's first frame to its view's end.</summary>
public interface IController
{
    void Init();

    void Destroy();
}

/// <summary>What a screen does, apart from how it looks.</summary>
public abstract class AController<TView, TModel>(IView view, IModel model) : IController
    where TView : class, IView
    where TModel : class, IModel
{
    protected TView View { get; } = (view as TView)!;

    protected TModel Model { get; } = (model as TModel)!;

    public abstract void Init();

    public abstract void Destroy();
}
