namespace Corvanta.Base;

/// <summary>Announces to the observers that are on its object at its first frame, in their order.</summary>
public abstract class ObservableComponent<T> : Component, IObservable<T>
{
    IObserver<T>[] observers = [];

    public virtual void SendNextToObservers(T value) => StartRoutine(Announce(value));

    protected override void OnFirstFrame() => observers = [.. Object.Components.ToArray().OfType<IObserver<T>>()];

    Story Announce(T value)
    {
        foreach (var observer in observers.Where(observer => observer.IsEnabled))
        {
            if (observer.Delay > 0)
                yield return Wait.Seconds(observer.Delay);
            observer.OnNext(value);
        }
    }
}
