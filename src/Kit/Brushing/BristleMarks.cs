namespace Corvanta.Kit;

/// <summary>The fine light and dark lines that a brush leaves along each stroke. They come and go with their text.</summary>
sealed class BristleMarks(TextRenderer text, List<BrushingSegmentSet> sets) : Renderer
{
    const int Bristles = 7;
    const float Apart = 0.0125f;
    const float Thickness = 0.0036f;
    const int Stride = 2;

    static readonly Rgba light = new(1, 0.95f, 0.8f, 0.24f);
    static readonly Rgba dark = new(0.3f, 0.1f, 0.27f, 0.13f);

    readonly List<(Matrix3x2 Place, Rgba Colour)> dashes = [];

    public override Box LocalBounds => text.LocalBounds;

    public void Lay()
    {
        dashes.Clear();
        foreach (var set in sets)
        foreach (var line in set.Lines)
            for (var bristle = 0; bristle < Bristles; bristle++)
                Lay(line, set.Object.LocalPosition.AsVector2(), bristle);
    }

    protected override void Draw(Batch batch)
    {
        if (!text.IsRunning || text.Plain == "")
            return;
        var (square, toWorld) = (new Box(new(0, -0.5f), new(1, 0.5f)), Object.LocalToPlane);
        foreach (var (place, colour) in dashes)
            batch.Fill(square, place * toWorld, colour with { A = colour.A * text.Colour.A });
    }

    void Lay(Vector2[] line, Vector2 origin, int bristle)
    {
        var aside = (bristle - Bristles / 2) * Apart * text.Size;
        var (first, last) = (1 + bristle * 5 % 3 * 2, line.Length - 2 - bristle * bristle % 5);
        for (var i = first; i + Stride <= last; i += Stride)
        {
            // At a corner the bristles would cross.
            if (Vector2.Dot(Normal(i), Normal(i + Stride)) < 0.93f)
                continue;
            var (from, to) = (line[i] + Normal(i) * aside, line[i + Stride] + Normal(i + Stride) * aside);
            var width =
                Normal(i) * Thickness * text.Size * MathF.Sqrt(float.SinPi((i - first + 1f) / (last - first + 1)));
            var place = new Matrix3x2(
                to.X - from.X,
                to.Y - from.Y,
                width.X,
                width.Y,
                origin.X + from.X,
                origin.Y + from.Y
            );
            dashes.Add((place, bristle % 2 == 0 ? light : dark));
        }

        Vector2 Normal(int i) => Vector2.Normalize(new(line[i - 1].Y - line[i + 1].Y, line[i + 1].X - line[i - 1].X));
    }
}
