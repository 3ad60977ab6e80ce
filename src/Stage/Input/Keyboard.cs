namespace Corvanta.Stage;

/// <summary>The keys as they are in this frame.</summary>
sealed class Keyboard
{
    public HashSet<Key> Held { get; } = [];
    public HashSet<Key> Pressed { get; } = [];
    public HashSet<Key> Released { get; } = [];

    /// <summary>Every <see cref="KeyDown"/> and <see cref="TextTyped"/>, in order.</summary>
    public List<InputEvent> Typing { get; } = [];

    public void BeginFrame()
    {
        Pressed.Clear();
        Released.Clear();
        Typing.Clear();
    }

    public void Press(KeyDown down)
    {
        Typing.Add(down);
        if (!down.IsRepeat && Held.Add(down.Key))
            Pressed.Add(down.Key);
    }

    public void Release(Key key)
    {
        if (Held.Remove(key))
            Released.Add(key);
    }

    public void ReleaseAll()
    {
        Released.UnionWith(Held);
        Held.Clear();
    }
}
