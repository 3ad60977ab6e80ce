namespace Corvanta.ArtApp;

/// <summary>Each stroke of a finger stays as a ribbon, in front of the one before.</summary>
public sealed class TestDraw : Component
{
    const float Width = 0.3f;

    readonly List<Trail> strokes = [];

    protected override void Update()
    {
        if (Input.PressBegan)
            strokes.Add(
                Object.Put("Stroke", new Trail(Width, float.PositiveInfinity) { Order = strokes.Count }, Input.InWorld)
            );
        if (Input.IsPressed && strokes is [.., var stroke])
            stroke.Object.MoveTo(Input.InWorld);
    }
}
