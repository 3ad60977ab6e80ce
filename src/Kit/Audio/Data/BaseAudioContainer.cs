namespace Corvanta.AudioTool.Data;

/// <summary>The sounds of one room, by the values of an enum.</summary>
public abstract class BaseAudioContainer : Asset
{
    /// <summary>Made anew at each call: what a game changes in them is gone with its handler.</summary>
    public abstract List<ConfigMap> AudioList { get; }

    /// <summary>The enum.</summary>
    public abstract Type ContainerType { get; }

    public string[] GetNames() => Enum.GetNames(ContainerType);
}

/// <summary>How the enum's value <paramref name="key"/> is played.</summary>
public sealed record ConfigMap(int key, MRConfigurableAudioClip config)
{
    /// <summary>Where its takes come from, if it has several to choose from.</summary>
    internal SoundEntry? Entry { get; init; }

    internal string? Look { get; init; }
}
