/*
 * Gives observers a switch that starts on and a delay that starts at 0, both of which
 * ObservableComponent reads while announcing; OwnPartner fetches a needed component from the same
 * object, or throws.
 */
namespace Corvanta.Base;

/// <inheritdoc cref="IObserver{T}"/>
public abstract class ObserverComponent<T> : Component, IObserver<T>
{
    public virtual bool IsEnabled { get; set; } = true;

    public virtual float Delay { get; init; }

    public abstract void OnNext(T value);

    /// <summary>For an observer that was given none.</summary>
    protected TPartner OwnPartner<TPartner>(string kind)
        where TPartner : class =>
        Object.Get<TPartner>()
        ?? throw new InvalidOperationException(
            $"Could not find {kind} on {Object.Name}. Either connect reference from scene or add an {kind} on {Object.Name}."
        );
}
