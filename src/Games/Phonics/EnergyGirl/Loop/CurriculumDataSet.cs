namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>The loop of a word with so many sounds: for each a segment, a lantern on it and a star at its start.</summary>
/// <param name="MoveSegmentPoints">The degrees at which each segment ends.</param>
public sealed record CurriculumDataSet(float[] MoveSegmentPoints)
{
    // So many degrees before it, the kite has reached the lantern.
    const float NearLantern = 26;

    public List<CurriculumBall> CurriculumBalls { get; } = [];

    public List<StageObject> EnergyBolts { get; } = [];

    public int Count => MoveSegmentPoints.Length;

    public float StartOf(int segment) => segment == 0 ? 0 : MoveSegmentPoints[segment - 1];

    public float MiddleOf(int segment) => (StartOf(segment) + MoveSegmentPoints[segment]) / 2;

    /// <summary>Let go beyond these degrees, she finishes the segment by herself.</summary>
    public float BoundOf(int segment) => MiddleOf(segment) - NearLantern;

    /// <summary>How long a lantern has the word in the first, slowest replay.</summary>
    public float ReplaySecondsOf(int ball) =>
        Count switch
        {
            4 => 0.6f,
            3 => ball == 0 ? 0.75f : 0.85f,
            _ => 1.5f,
        };
}
