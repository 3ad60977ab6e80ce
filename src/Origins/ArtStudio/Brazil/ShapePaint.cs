namespace Corvanta.ArtApp;

/// <summary>Shapes that leave their places at the end for a round dance, and find each its own again.</summary>
sealed class ShapePaint(Course course, int activity, Stamps stamps) : DotPaint(course, activity, stamps)
{
    const float Closer = 0.35f;

    protected override DotsData Dance(DotsData piece, int number, float seconds, Tint[] colours)
    {
        var way = Ease.InOutSine.At(seconds / DancingSeconds);
        var (sin, cos) = MathF.SinCos(way * MathF.Tau);
        var far = 1 - Closer * MathF.Sin(way * MathF.PI);
        return piece with
        {
            pos = new(far * (cos * piece.pos.x - sin * piece.pos.y), far * (sin * piece.pos.x + cos * piece.pos.y), 0),
            rot = piece.rot with { z = piece.rot.z + 360 * way * (number % 2 == 0 ? 1 : -1) },
        };
    }
}
