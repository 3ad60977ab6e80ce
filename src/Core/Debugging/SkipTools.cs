namespace Zadarid.Debugging.DebugToolkit.DebugTools;

/// <summary>A comic that a tester can skip.</summary>
public interface ISkippableComic
{
    void GoToLastStep();
}

/// <summary>The frame of a game that a tester can skip.</summary>
public interface ISkippableGame
{
    void DebugToolSkipGame();
}

/// <summary>Acts once, on the first <typeparamref name="T"/> on stage, and switches its own row off again.</summary>
public abstract class SkipDebugTool<T>(string name, Action<T> skip) : IDebugTool
    where T : class
{
    DebugToolEntry? _entry;

    public string Name => name;

    public void Initialize(DebugToolEntry entry) => _entry = entry;

    public void Load()
    {
        _entry?.UpdateToggleState(false);
        if (Find.First<T>() is { } found)
            skip(found);
    }

    public void Unload() { }
}

public sealed class SkipComicDebugTool() : SkipDebugTool<ISkippableComic>("Skip Comic", comic => comic.GoToLastStep())
{
    [BuiltIn("Comics")]
    public static DebugToolSettings Group =>
        new([new SkipComicDebugTool()], new(matchAny: true, new RegexDebugContextData("Comic")));
}

public sealed class SkipGameDebugTool() : SkipDebugTool<ISkippableGame>("Skip Game", game => game.DebugToolSkipGame())
{
    [BuiltIn("Classic games")]
    public static DebugToolSettings Group =>
        new([new SkipGameDebugTool()], new(matchAny: true, new RegexDebugContextData("^Game")));
}
