namespace Corvanta.Stage;

/// <summary>A source whose fingers and mouse are not heard, so that whoever watches cannot disturb a pretended hand.</summary>
public sealed class KeysOnly(IInputSource? source) : IInputSource
{
    public InputEvent? Next()
    {
        while (source?.Next() is { } news)
            if (news is KeyDown or KeyUp)
                return news;
        return null;
    }
}
