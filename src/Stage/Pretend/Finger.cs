namespace Corvanta.Stage;

/// <summary>
/// A test's own finger and keyboard, on the real input path. Each verb plays the frames it takes, so its effect can be
/// checked in the next line.
/// </summary>
/// <param name="id">0 is the mouse.</param>
public sealed class Finger(Rehearsal show, int id = 0)
{
    const int FramesOfADrag = 12;

    Vector2 position;

    public void Tap(Aim aim)
    {
        Press(aim);
        Release();
    }

    public void Drag(Aim from, Aim to)
    {
        Press(from);
        MoveTo(to, FramesOfADrag);
        Release();
    }

    public void Press(Aim aim) => Play(new PointerDown(position = aim.Pixels, id));

    public void MoveTo(Aim aim, int frames = 1)
    {
        var from = position;
        for (var frame = 1f; frame <= frames; frame++)
            Play(new PointerMove(position = Vector2.Lerp(from, aim.Pixels, frame / frames), id));
    }

    public void Release() => Play(new PointerUp(position, id));

    public void TurnWheel(float notches) => Play(new WheelTurn(new Vector2(0, notches)));

    public void Type(string text) => Play(new TextTyped(text));

    /// <summary>Down in one frame, up in the next.</summary>
    public void Strike(Key key, KeyModifiers modifiers = KeyModifiers.None)
    {
        Play(new KeyDown(key, modifiers));
        Play(new KeyUp(key, modifiers));
    }

    void Play(InputEvent news)
    {
        Input.Feed(news);
        show.Step();
    }
}
