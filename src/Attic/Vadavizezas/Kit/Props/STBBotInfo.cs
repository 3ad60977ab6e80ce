namespace Corvanta;

/// <summary>Marks a bot that is there to be spotted, and knows the light on its head.</summary>
public sealed class STBBotInfo : Component
{
    public StageObject? antennaGlow { get; init; }
}
