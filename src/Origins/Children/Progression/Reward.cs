using System.Text.Json.Serialization;

namespace Corvanta.ProgressionSystem.Schema;

/// <summary>What a child gets for reaching a level.</summary>
/// <param name="name">Its kind.</param>
/// <param name="level">Which one of its kind; -1 if there is but one.</param>
public sealed class Reward(string name, int level = Reward.None)
{
    const int None = -1;

    /// <summary>The child's grade rises.</summary>
    public static readonly Reward GradeUpgrade = new(nameof(GradeUpgrade));

    public static readonly Reward RevoVer = new(nameof(RevoVer));

    [JsonConstructor]
    Reward()
        : this("") { }

    [JsonRequired, JsonPropertyName("name")]
    public string Name { get; init; } = name;

    [JsonIgnore]
    public int Level { get; private init; } = level;

    [JsonInclude, JsonPropertyName("level"), JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    internal int? LevelIfAny
    {
        get => Level == None ? null : Level;
        init => Level = value ?? None;
    }

    /// <summary>A bunny to catch.</summary>
    public static Reward Pet(int level) => new(nameof(Pet), level);

    /// <summary>A comic.</summary>
    public static Reward Story(int level) => new(nameof(Story), level);

    /// <summary>Places on the map.</summary>
    public static Reward Location(int level) => new(nameof(Location), level);

    public override string ToString() => Level == None ? Name : $"{Name}({Level})";
}
