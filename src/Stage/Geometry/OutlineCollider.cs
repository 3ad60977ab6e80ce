namespace Corvanta.Stage;

/// <summary>The polygons around the sprite that its object shows. It follows when that is changed, flipped or sized.</summary>
public sealed class OutlineCollider : Collider
{
    (IReadOnlyList<Vector2[]> Loops, Matrix3x2 Fit) traced;

    private protected override bool IsOutdated => traced != Shown;

    (IReadOnlyList<Vector2[]> Loops, Matrix3x2 Fit) Shown =>
        Object.Get<SpriteRenderer>() is { Sprite: { IsLoaded: true } sprite } picture
            ? (sprite.Outlines, Matrix3x2.CreateScale(Stretch(picture, sprite)))
            : ([], Matrix3x2.Identity);

    protected internal override IEnumerable<string> CheckWiring() =>
        Object.Get<SpriteRenderer>() == null ? ["There is no sprite renderer to take the outline from."] : [];

    private protected override void Trace(Contour contour, Matrix3x2 place)
    {
        traced = Shown;
        contour.Begin().AddLoops(traced.Loops, traced.Fit * place);
    }

    static Vector2 Stretch(SpriteRenderer picture, Sprite sprite) =>
        picture.LocalBounds.Size / sprite.Bounds.Size * new Vector2(picture.FlipX ? -1 : 1, picture.FlipY ? -1 : 1);
}
