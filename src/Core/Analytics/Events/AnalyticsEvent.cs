namespace Mirolune.AnalyticsSystem.Entities;

/// <summary>One thing that happened. Once it is logged, workers read it: change it no more.</summary>
public sealed class AnalyticsEvent
{
    public AnalyticsEvent(string name, string type, int gameId)
        : this(name, type, "", gameId, "") { }

    public AnalyticsEvent(string name, string type, string? childId, int gameId, string email)
        : this(name, type, childId, gameId, email, Device.Id) { }

    internal AnalyticsEvent(string name, string type, string? childId, int gameId, string email, string deviceId) =>
        (Name, Type, ChildId, GameId, Email, DeviceId) = (name, type, childId, gameId, email, deviceId);

    public string Name { get; }

    public string Type { get; }

    public string? ChildId { get; private set; }

    public string DeviceId { get; }

    /// <summary>1 for the classic half and the grown-ups' screens, 2 for the newer half.</summary>
    public int GameId { get; }

    /// <summary>The parent's; empty before a login.</summary>
    public string Email { get; private set; }

    public OrderedDictionary<string, object?> Properties { get; } = [];

    /// <summary>By this the server knows an event that it has kept already.</summary>
    internal Guid Id { get; set; } = Guid.NewGuid();

    internal bool NamesSomebody => !string.IsNullOrEmpty(ChildId) || !string.IsNullOrEmpty(Email);

    public void SetEmail(string email) => Email = email;

    public void SetChildId(string? childId) => ChildId = childId;

    /// <summary>The first value of a key stays.</summary>
    public void AddProperty(string key, object? value)
    {
        if (!Properties.TryAdd(key, value))
            Log.Info($"Event property key({key}) already existing.");
    }

    public void RemoveProperty(string key)
    {
        if (!Properties.Remove(key))
            NoteAbsent<object>(key);
    }

    public void ClearProperties() => Properties.Clear();

    public object? GetProperty(string key) => GetProperty<object>(key);

    /// <exception cref="InvalidCastException">The value is of another kind.</exception>
    public T? GetProperty<T>(string key) => Properties.TryGetValue(key, out var value) ? (T?)value : NoteAbsent<T>(key);

    internal static T? NoteAbsent<T>(string key)
    {
        Log.Info($"Event property key({key}) doesn't exist.");
        return default;
    }

    /// <summary>Whether it may be posted under this login: what names a family waits for that family.</summary>
    internal bool MayGoWith(UserData? login) =>
        !NamesSomebody
        || login is { IsLoggedIn: true }
            && (HasChild(login, ChildId) || login.Username.Equals(Email, StringComparison.OrdinalIgnoreCase));

    static bool HasChild(UserData login, string? id) => login.AllChildProfiles.Exists(child => child.profID == id);
}
