using System.Text.Json.Serialization;

namespace Corvanta.Kit;

public enum TakeKind
{
    Effect,
    Speech,

    /// <summary>A figure's sounds without words.</summary>
    Voice,
    Music,

    /// <summary>Only a text.</summary>
    Screen,
}

/// <summary>One recording of a <see cref="SoundEntry"/>. The fields are told in content/README.md.</summary>
public sealed record Take
{
    const int SilenceRate = 100;

    public TakeKind Kind { get; init; }
    public string? Speaker { get; init; }
    public string? Text { get; init; }
    public string? Address { get; init; }
    public float Seconds { get; init; }
    public bool Loop { get; init; }
    public IReadOnlyList<float>? Starts { get; init; }
    public string? Look { get; init; }
    public Take? Uk { get; init; }
    public Take? Aus { get; init; }

    /// <summary>In the mixer. Who switches taps and hops off still wants to be told what to do.</summary>
    [JsonIgnore]
    public string Group =>
        Kind switch
        {
            TakeKind.Music => Mixer.Music,
            TakeKind.Speech when Mixer.Get("SFX_Volume") <= Mixer.Silence => Mixer.Master,
            _ => Mixer.Effects,
        };

    /// <summary>Of a line that is not recorded: silence, for as long as it would take to say.</summary>
    [JsonIgnore]
    public SoundClip Clip =>
        Address != null
            ? SoundClip.At(Address)
            : new SoundClip(
                Text ?? "silence",
                new float[Math.Max(1, (int)MathF.Round(Seconds * SilenceRate))],
                SilenceRate
            );

    public Take InAccent(Accent accent) =>
        accent switch
        {
            Accent.British => Uk,
            Accent.Australian => Aus,
            _ => null,
        }
            is { } other
            ? this with
            {
                Text = other.Text ?? Text,
                Address = other.Address,
                Seconds = other.Seconds,
                Starts = other.Starts,
            }
            : this;
}
