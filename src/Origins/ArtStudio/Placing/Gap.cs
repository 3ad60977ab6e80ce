namespace Corvanta.ArtApp;

/// <summary>A place in a sketch that one kind of piece just fills.</summary>
/// <param name="Place">Counted from the picture's middle, like its sketch.</param>
/// <param name="Turn">Clockwise, in degrees.</param>
public sealed record Gap(string Tool, Vector2 Place, float Turn = 0)
{
    // So near a piece slips in by itself.
    const float Reach = 80;

    static readonly Vector2 middle = new(Sketches.Side / 2f);

    public Vector2 Pixel => Place + middle;

    public static Gap? Near(IEnumerable<Gap> gaps, Tool tool, Vector2 pixel) =>
        gaps.Where(gap => gap.Tool == tool.Name && Vector2.Distance(gap.Pixel, pixel) < Reach)
            .MinBy(gap => Vector2.DistanceSquared(gap.Pixel, pixel));
}
