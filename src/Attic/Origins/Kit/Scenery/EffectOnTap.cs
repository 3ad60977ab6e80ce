namespace Corvanta.Zadarid;

/// <summary>Answers a tap with an effect: one that is in the scene already, or a new one under the finger.</summary>
public sealed class EffectOnTap : Component
{
    const float Seconds = 2;

    /// <summary>With an animator, a sound or both.</summary>
    public StageObject? InScene { get; init; }

    public Template? effectPrefab { get; init; }

    [Operation]
    public void GenerateEffect()
    {
        if (InScene != null)
        {
            InScene.Get<Animator>()?.Fire("Animate");
            if (InScene.Get<SoundSource>() is { IsPlaying: false } sound)
                sound.Play();
        }
        else if (effectPrefab?.Copy() is { } effect)
        {
            effect.Position = new Vector3(Input.InWorld, Object.Position.Z - 0.01f);
            effect.DestroyAfter(Seconds);
        }
    }
}
