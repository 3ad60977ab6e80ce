namespace Corvanta.Base;

/// <summary>Announces values to the observers beside it.</summary>
public interface IObservable<T>;

/// <summary>Reacts to what the observable on its object announces.</summary>
public interface IObserver<T>
{
    bool IsEnabled { get; }

    /// <summary>Seconds of game time after the observer before it.</summary>
    float Delay { get; }

    void OnNext(T value);
}
