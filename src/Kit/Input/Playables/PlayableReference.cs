namespace Corvanta;

/// <summary>One small reaction, which an <see cref="InteractableObject"/> starts with a press and stops with its end.</summary>
public abstract class PlayableReference : Component
{
    public string ID { get; init; } = "";

    public abstract void Play();

    public abstract void Stop();
}
