namespace Corvanta;

/// <summary>What the events of a hand's clips can do besides speaking: carry it between two places, and make noises.</summary>
public sealed class VadavizezasScaffoldingHand : Component
{
    public bool ApplyAnimationMove { get; set; } = true;

    public Vector3 startPosition { get; set; }

    public Vector3 endPosition { get; set; }

    /// <summary>The state that it was last told to play.</summary>
    public string behaviour { get; private set; } = "";

    /// <summary>A tap, a grip and a drop.</summary>
    public SoundClip[] sounds { get; init; } = [.. Effects.Entries.Select(entry => entry.Takes[0].Clip)];

    internal static SoundTable Effects { get; } = SoundTable.Named(nameof(VadavizezasScaffoldingHand));

    public void Initialize(string newBehaviour, float scale, Vector3 newStartPosition, Vector3 newEndPosition)
    {
        Object.LocalScale = new Vector3(scale);
        (behaviour, startPosition, endPosition) = (newBehaviour, newStartPosition, newEndPosition);
        Object.Need<Animator>().Play(behaviour);
    }

    /// <summary>To so many hundredths of its way.</summary>
    [Operation]
    public void Move(float value)
    {
        if (ApplyAnimationMove)
            Object.Position = Vector3.Lerp(startPosition, endPosition, Math.Clamp(value / 100, 0, 1));
    }

    [Operation]
    public void PlaySound(int type) => Object.Need<SoundSource>().Overlay(sounds.ElementAtOrDefault(type));
}
