using Corvanta.Audio.Common;

namespace Corvanta.MissionArea.SpotTheBot;

/// <summary>Sounds of the search by name. Each is played through the clip of that name in its table.</summary>
public sealed record STBAudioSettings
{
    public AudioContent Tap { get; init; } = Effect(nameof(Tap));
    public AudioContent BotLook { get; init; } = Effect(nameof(BotLook));
    public AudioContent MechFly { get; init; } = Effect(nameof(MechFly));
    public AudioContent OptionAppear { get; init; } = Effect(nameof(OptionAppear));
    public AudioContent GameIconTap { get; init; } = Effect(nameof(GameIconTap));
    public AudioContent BotSearch { get; init; } = Effect(nameof(BotSearch));
    public AudioContent BotAntennaUp { get; init; } = Effect(nameof(BotAntennaUp));
    public AudioContent PowerUp { get; init; } = Effect(nameof(PowerUp));
    public AudioContent BotOpen { get; init; } = Effect(nameof(BotOpen));

    static AudioContent Effect(string name) => new(name, 1, Mixer.Effects);
}
