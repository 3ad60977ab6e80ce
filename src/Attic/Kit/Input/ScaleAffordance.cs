/*
 * Gives all markers one scale, either worked out from the thing or handed in by the caller. Both
 * ways end in the private Scale, which sets each marker through a TransformScale.
 */
namespace Corvanta.Dovodizudud.Utilities.AffordanceAndTapVisualization;

/// <summary>Sizes the rings and glows that say "tap me" to the thing that they belong to.</summary>
public sealed class ScaleAffordance(IReadOnlyList<StageObject> markers, StageObject thing) : Component
{
    const float ThingsScaleForWholeMarkers = 5;

    /// <summary>
    /// Only the local X counts: a thing at 2.5 gives markers of 0.5, and one at 5 leaves them at 1.
    /// </summary>
    public static float CalculateScale(StageObject thing) => thing.LocalScale.X / ThingsScaleForWholeMarkers;

    public static void SetScale(IEnumerable<StageObject> markers, StageObject thing) =>
        Scale(markers, CalculateScale(thing));

    [Operation]
    public void SetScale() => SetScale(markers, thing);

    [Operation]
    public void SetScaleOnDemand(float scale) => Scale(markers, scale);

    static void Scale(IEnumerable<StageObject> markers, float scale)
    {
        foreach (var marker in markers)
            new TransformScale(marker, scale).SetScale();
    }
}
