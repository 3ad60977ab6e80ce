namespace Corvanta.Stage;

/// <summary>Where input comes from. It is asked on the game thread at the start of each frame.</summary>
public interface IInputSource
{
    /// <summary>The oldest event not yet handed out, if any.</summary>
    InputEvent? Next();
}

/// <summary>A source that hands out what was put in.</summary>
public sealed class InputQueue : IInputSource
{
    readonly Queue<InputEvent> events = new();

    public void Add(InputEvent news) => events.Enqueue(news);

    public InputEvent? Next() => events.TryDequeue(out var news) ? news : null;
}
