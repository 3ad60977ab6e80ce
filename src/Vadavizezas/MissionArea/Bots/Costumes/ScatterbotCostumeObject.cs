namespace Corvanta.Dovodizudud.BotReward;

/// <summary>One costume. Its colours are papers that bots are cut from, as "teal".</summary>
public sealed record ScatterbotCostumeObject(string primaryColor, string secondaryColor, string tertiaryColor)
{
    public Effect? bodyMaterial { get; init; }
    public Sprite? hatAccessorySprite { get; init; }
    public Sprite? leftAccessorySprite { get; init; }
    public Sprite? rightAccessorySprite { get; init; }
}

/// <summary>The costume of one game, by the game's exact name.</summary>
public sealed record BotCostumeAccordingToGames(string GameName, ScatterbotCostumeObject? CostumeObject);
