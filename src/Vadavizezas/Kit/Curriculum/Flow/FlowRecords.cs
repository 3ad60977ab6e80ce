using System.Text.Json.Serialization;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>What a child refused or left, and will be offered again.</summary>
public sealed class SkippedCompetency : VadavizezasProgressionBase
{
    public List<SkippedData> skippedData = [];

    [JsonIgnore]
    public int Count => skippedData.Count;

    public override bool ShouldSyncToServer() => true;

    public void Add(string? competency, int rowIndex) =>
        skippedData.Add(new() { competency = competency, rowIndex = rowIndex });

    public void Remove(string? competency) => skippedData.RemoveAll(entry => entry.competency == competency);

    public SkippedData GetDataAt(int index) => skippedData[index];

    public struct SkippedData
    {
        public string? competency;
        public int rowIndex;
    }
}

/// <summary>Games that a child refused or left: they make room for others where there are any.</summary>
public sealed class BlacklistGames : VadavizezasProgressionBase
{
    public List<BlacklistGameData> BlacklistGamesData = [];

    public override bool ShouldSyncToServer() => true;
}

public sealed class BlacklistGameData
{
    public string GameName = "";
    public int NumberOfTimes;
    public string? FinalBlacklistDate;
}

/// <summary>How often a child has completed each game since its last trip home.</summary>
public sealed class GamePlayedCountData : VadavizezasProgressionBase
{
    public List<GamePlayedCount> GamesPlayed = [];

    public override bool ShouldSyncToServer() => true;
}

public sealed class GamePlayedCount
{
    public string Game = "";
    public int PlayedCount;
}

/// <summary>Flow rows from which no second game is borrowed any more.</summary>
public sealed class IgnoredIndicesData : VadavizezasProgressionBase
{
    public List<int> IgnoredIndices = [];
}
