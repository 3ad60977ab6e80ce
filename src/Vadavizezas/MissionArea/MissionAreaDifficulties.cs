namespace Corvanta.MissionArea;

public enum AreaDifficulties
{
    Easy,
    Medium,
    Hard,
}

/// <summary>The ways to mix easy and hard bots.</summary>
public sealed class MissionAreaDifficulties
{
    public List<DifficultySettings> Difficulties { get; init; } = [new("Easy", AreaDifficulties.Easy)];

    public DifficultySettings GetDifficulty(AreaDifficulties type) =>
        Difficulties.FindAll(each => each.DifficultyType == type).Random();
}

/// <summary>The shares of easy, medium and hard bots.</summary>
public sealed record DifficultySettings(
    string Title,
    AreaDifficulties DifficultyType,
    float EasyBots = 0.8f,
    float MediumBots = 0.15f,
    float HardBots = 0.05f
)
{
    /// <summary>What rounding leaves over is easy.</summary>
    public ScatterbotDistribution Share(int total)
    {
        var (medium, hard) = ((int)(MediumBots * total), (int)(HardBots * total));
        return new ScatterbotDistribution(total - medium - hard, medium, hard);
    }
}

/// <summary>How many bots of each difficulty an area has.</summary>
public sealed record ScatterbotDistribution(int TotalEasy, int TotalMedium, int TotalHard)
{
    public int Total => TotalEasy + TotalMedium + TotalHard;
}
