using Mirolune.MRLogLibrary.Interfaces;

namespace Mirolune.MRLogLibrary.Impl;

/// <summary>The log of the bus, the app flow and the services. Until a provider is attached, lines go nowhere.</summary>
public static class MRLogger
{
    static List<ILoggerProvider> Providers => Theatre.Keep<List<ILoggerProvider>>();

    /// <summary>False if one of this class is attached already.</summary>
    public static bool AddProvider<T>(LogLevel mask)
        where T : ILoggerProvider, new()
    {
        if (ProviderExists<T>())
        {
            Log($"Provider {typeof(T).FullName} already added.", LogLevel.Warning);
            return false;
        }
        ILoggerProvider provider = new T();
        provider.SetLogLevels(mask);
        Providers.Add(provider);
        return true;
    }

    public static void RemoveProvider<T>()
        where T : ILoggerProvider => Providers.RemoveAll(provider => provider.GetType() == typeof(T));

    public static void Log(string message, LogLevel level = LogLevel.Log, string? colour = "")
    {
        foreach (var provider in Providers)
            provider.Log(message, level, colour);
    }

    static bool ProviderExists<T>() => Providers.Exists(provider => provider.GetType() == typeof(T));
}
