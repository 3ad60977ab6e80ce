namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>
/// How a game receives its content. Listen from <c>OnCreated</c>: they are raised when the game's scene has loaded, and
/// lose all listeners when it ends.
/// </summary>
public static class DataEvents
{
    public static DataEvent OnDataEvent => Kept.Data;

    /// <summary>Only for games with distractors, after the other two.</summary>
    public static DataEvent OnDistractorEvent => Kept.Distractors;

    public static ColorEvent OnColorEvent => Kept.Colours;

    static State Kept => Theatre.Keep<State>();

    sealed class State
    {
        public DataEvent Data { get; } = new();
        public DataEvent Distractors { get; } = new();
        public ColorEvent Colours { get; } = new();
    }
}

/// <summary>Carries the game, the keys of its template in their order, and the data under those keys.</summary>
public sealed class DataEvent
{
    Action<GameData, string[], Dictionary<string, Dynamic>>? listeners;

    public void AddListener(Action<GameData, string[], Dictionary<string, Dynamic>> listener) => listeners += listener;

    public void RemoveListener(Action<GameData, string[], Dictionary<string, Dynamic>> listener) =>
        listeners -= listener;

    public void RemoveAllListeners() => listeners = null;

    public void Invoke(GameData game, string[] keys, Dictionary<string, Dynamic> data) =>
        listeners?.Invoke(game, keys, data);
}

/// <summary>Carries the colours of the game; none if the table has no row for it.</summary>
public sealed class ColorEvent
{
    Action<ColorCode?>? listeners;

    public void AddListener(Action<ColorCode?> listener) => listeners += listener;

    public void RemoveListener(Action<ColorCode?> listener) => listeners -= listener;

    public void RemoveAllListeners() => listeners = null;

    public void Invoke(ColorCode? colours) => listeners?.Invoke(colours);
}
