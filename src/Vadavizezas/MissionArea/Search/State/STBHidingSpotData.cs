using Corvanta.Dovodizudud.Scatterbots;

namespace Corvanta.MissionArea.SpotTheBot;

public enum SpotBotType
{
    HIDDEN_BOT,
    PUZZLE_BOT,
    INVISI_BOT,
    BEHIND_BOT,
}

public enum SpotBotDifficultyType
{
    EASY,
    MEDIUM,
    HARD,
}

/// <summary>A hiding place and who is in it, as it is stored.</summary>
public sealed class STBHidingSpotData
{
    public bool isEmpty;
    public SpotBotType type;
    public Vector3 position;
    public Vector3 hidingSpotPosition;
    public ScatterbotType scatterBotType;
    public SpotBotDifficultyType difficultyType;
}
