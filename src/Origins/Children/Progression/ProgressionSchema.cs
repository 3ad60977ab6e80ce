using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvanta.ProgressionSystem.Schema;

/// <summary>What each level costs and gives, and what activities are worth.</summary>
public sealed class ProgressionSchema
{
    const int PointsOnFastTrack = 3;

    [JsonPropertyName("levels")]
    public required Level[] Levels { get; init; }

    /// <summary>One for each kind of activity.</summary>
    [JsonPropertyName("point_distribution_rules")]
    public required PointDistribution[] PointDistributionRules { get; init; }

    /// <exception cref="JsonException">Something is missing, or of an unknown type.</exception>
    public static ProgressionSchema ParseJsonString(string json) =>
        GeneralJson.Read<ProgressionSchema>(json) ?? throw new JsonException("It is empty.");

    public string ToJsonString(bool indented = true) => GeneralJson.Write(this, indented);

    public ProgressionSchema Clone() => ParseJsonString(ToJsonString());

    /// <summary>The same levels and rewards for testers: each takes two games.</summary>
    public ProgressionSchema OnFastTrack() =>
        new()
        {
            Levels =
            [
                .. Levels.Select(level => new Level
                {
                    Number = level.Number,
                    LevelUpCondition = new PointLevelUpCondition { PointRequirement = PointsOnFastTrack },
                    Rewards = level.Rewards,
                }),
            ],
            PointDistributionRules = PointDistributionRules,
        };
}

public sealed class Level
{
    /// <summary>Counted from 1.</summary>
    [JsonPropertyName("number")]
    public required int Number { get; init; }

    [JsonPropertyName("level_up_condition")]
    public required LevelUpCondition LevelUpCondition { get; init; }

    [JsonPropertyName("rewards")]
    public required Reward[] Rewards { get; init; }
}

/// <summary>What it takes to reach a level.</summary>
[JsonPolymorphic(TypeDiscriminatorPropertyName = "type")]
[JsonDerivedType(typeof(PointLevelUpCondition), nameof(PointLevelUpCondition))]
public abstract class LevelUpCondition;

public sealed class PointLevelUpCondition : LevelUpCondition
{
    /// <summary>Points to collect since the level before.</summary>
    [JsonPropertyName("point_requirement")]
    public required int PointRequirement { get; init; }
}
