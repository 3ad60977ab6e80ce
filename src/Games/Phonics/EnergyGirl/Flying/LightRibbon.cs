namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>Two strands of pale paper that flutter where its object has just been. At rest they are drawn in.</summary>
public sealed class LightRibbon : Renderer
{
    const int Knots = 32;
    const float SecondsAKnot = 0.026f;
    const float HalfWidth = 0.25f;
    const float Flutter = 0.85f;

    /// <summary>Where knots lie closer than this, it narrows.</summary>
    const float FullStride = 0.04f;

    readonly Vector2[] knots = new Vector2[Knots];
    float phase;

    public override Box LocalBounds
    {
        get
        {
            var all = new Box(knots[0], knots[0]);
            foreach (var knot in knots)
                all = all.Including(new Box(knot, knot));
            return Matrix3x2.Invert(Object.LocalToPlane, out var back) ? all.Grown(Flutter).Transformed(back) : default;
        }
    }

    /// <summary>After a jump that is to leave no trace.</summary>
    public void Gather() => Array.Fill(knots, Object.Position.AsVector2());

    protected override void OnFirstFrame() => Gather();

    protected override void LateUpdate()
    {
        var pull = Clock.Delta / (Clock.Delta + SecondsAKnot);
        phase = (phase + Clock.Delta * 2) % 2;
        knots[0] = Object.Position.AsVector2();
        for (var i = 1; i < Knots; i++)
            knots[i] = Vector2.Lerp(knots[i], knots[i - 1], pull);
    }

    protected override void Draw(Batch batch)
    {
        if (LoopPaper.Ribbon.Cutout is not { } paper)
            return;
        var halfWidth = HalfWidth * Math.Min(1, Object.Scale.X);
        DrawStrand(batch, paper, -Flutter, halfWidth * 0.6f);
        DrawStrand(batch, paper, Flutter, halfWidth);
    }

    void DrawStrand(Batch batch, Cutout paper, float flutter, float halfWidth)
    {
        Span<MeshCorner> corners = stackalloc MeshCorner[2 * Knots];
        for (var i = 0; i < Knots; i++)
        {
            var share = i / (Knots - 1f);
            var stride = (knots[Math.Max(i - 1, 0)] - knots[Math.Min(i + 1, Knots - 1)]) / 2;
            var across = new Vector2(-stride.Y, stride.X) / Math.Max(stride.Length(), FullStride);
            var middle = knots[i] + across * flutter * MathF.Sqrt(share) * float.SinPi(2 * share - phase);
            var edge = across * halfWidth * (1 - share * share);
            var along = float.Lerp(paper.Bounds.Min.X, paper.Bounds.Max.X, 0.1f + 0.8f * share);
            corners[2 * i] = new(middle - edge, paper.TexelAt(paper.Bounds.Min with { X = along }), Colour);
            corners[2 * i + 1] = new(middle + edge, paper.TexelAt(paper.Bounds.Max with { X = along }), Colour);
        }
        batch.Band(paper.Texture, corners, Matrix3x2.Identity);
    }
}
