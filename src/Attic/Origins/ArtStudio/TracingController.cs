namespace Corvanta.ArtApp;

/// <summary>Pictures that appear one after another, as a finger touches their places in order.</summary>
/// <param name="points">With colliders.</param>
public sealed class TracingController(IReadOnlyList<SpriteRenderer> points) : Component
{
    public int CurrentPoint { get; private set; }

    public bool IsComplete => CurrentPoint == points.Count;

    protected override void OnFirstFrame()
    {
        foreach (var point in points)
            point.Enabled = false;
    }

    protected override void Update()
    {
        while (Input.IsPressed && !IsComplete && Sight.Extent(points[CurrentPoint].Object).Contains(Input.Position))
            points[CurrentPoint++].Enabled = true;
    }
}
