namespace Mirolune.ModuleRegistry;

/// <summary>Where the game's services are found, each under the exact type it was registered as.</summary>
public sealed class ModuleRegistry
{
    readonly Dictionary<Type, object?> modules = [];

    public static ModuleRegistry Instance => Theatre.Keep<ModuleRegistry>();

    public Action<Type, object?>? OnModuleRegistered { get; set; }

    public Action<Type>? OnModuleUnregistered { get; set; }

    /// <exception cref="ArgumentException">The type has a module already.</exception>
    public void RegisterModule<T>(T module)
    {
        if (!RegisterModuleIfNone(module))
            throw new ArgumentException($"Interface of type {typeof(T).FullName} already registered!");
    }

    public bool RegisterModuleIfNone<T>(T module)
    {
        if (!modules.TryAdd(typeof(T), module))
            return false;
        OnModuleRegistered?.Invoke(typeof(T), module);
        return true;
    }

    /// <exception cref="ArgumentException">The type has no module.</exception>
    public void UnregisterModule<T>()
    {
        if (!modules.Remove(typeof(T)))
            throw NotRegistered<T>();
        OnModuleUnregistered?.Invoke(typeof(T));
    }

    /// <summary>Removes the type's module only if it is this very object.</summary>
    public bool UnregisterModuleIfRegistered<T>(T module)
    {
        if (!modules.TryGetValue(typeof(T), out var known) || !ReferenceEquals(known, module))
            return false;
        UnregisterModule<T>();
        return true;
    }

    /// <exception cref="ArgumentException">The type has no module.</exception>
    public T GetModule<T>() => modules.TryGetValue(typeof(T), out var module) ? (T)module! : throw NotRegistered<T>();

    public T? GetModuleOrNull<T>()
        where T : class => (T?)modules.GetValueOrDefault(typeof(T));

    static ArgumentException NotRegistered<T>() => new($"Interface of type {typeof(T).FullName} not registered!");
}
