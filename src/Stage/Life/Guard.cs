namespace Corvanta.Stage;

/// <summary>The show goes on: a call that fails is logged with its source, and only that call ends.</summary>
public static class Guard
{
    public static void Run(Action call, object? source = null) => Run(static call => call(), call, source);

    public static void Run<T>(Action<T> call, T argument, object? source = null)
    {
        try
        {
            call(argument);
        }
        catch (Exception error)
        {
            Log.Error(error, source);
        }
    }

    /// <summary>Calls each listener of an event by itself.</summary>
    public static void Raise(Action? listeners, object? source = null)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Run(listener, source ?? listener.Target as Component);
    }

    /// <inheritdoc cref="Raise(Action, object)"/>
    public static void Raise<T>(Action<T>? listeners, T news, object? source = null)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Run(listener, news, source ?? listener.Target as Component);
    }

    /// <summary>Lets a task run with nobody waiting for it; if it fails, that is logged.</summary>
    public static async void Forget(this Task task, object? source = null)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException) { }
        catch (Exception error)
        {
            Log.Error(error, source);
        }
    }
}
