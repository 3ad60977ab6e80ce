using System.Text.Json.Serialization;

namespace Corvanta.ProgressionSystem.Schema;

using ActivityCounts = IReadOnlyDictionary<(string Classification, string Key), int>;

/// <summary>What the activities of one kind are worth, falling from one to the next.</summary>
[JsonPolymorphic(TypeDiscriminatorPropertyName = "type")]
[JsonDerivedType(typeof(SpecificClassificationPointDistribution), nameof(SpecificClassificationPointDistribution))]
[JsonDerivedType(typeof(SpecificActivityPointDistribution), nameof(SpecificActivityPointDistribution))]
public abstract class PointDistribution
{
    [JsonPropertyName("activity_classification_name")]
    public required string ActivityClassificationName { get; init; }

    /// <summary>The points for the first, the second … Beyond its end there are none.</summary>
    [JsonPropertyName("distribution")]
    public required int[] Distribution { get; init; }

    /// <param name="counts">What was done since the level before.</param>
    public abstract int Evaluate(ActivityCounts counts);

    public Dictionary<(string Classification, string Key), int> FilterByActivityClassification(ActivityCounts counts) =>
        new(counts.Where(activity => activity.Key.Classification == ActivityClassificationName));

    protected int PointsFor(int count) => Distribution.Take(count).Sum();
}

/// <summary>All activities of the kind climb down one ladder together.</summary>
public sealed class SpecificClassificationPointDistribution : PointDistribution
{
    public override int Evaluate(ActivityCounts counts) =>
        PointsFor(FilterByActivityClassification(counts).Values.Sum());
}

/// <summary>Each activity has a ladder of its own.</summary>
public sealed class SpecificActivityPointDistribution : PointDistribution
{
    public override int Evaluate(ActivityCounts counts) => FilterByActivityClassification(counts).Values.Sum(PointsFor);
}
