/*
 * Traces a box centred on its object through the object's matrix, so it turns and stretches with
 * it.
 */
namespace Corvanta.Stage;

public sealed class BoxCollider(float width = 1, float height = 1) : Collider
{
    public Vector2 Size
    {
        get;
        set => Reshape(ref field, value);
    } = new(width, height);

    private protected override void Trace(Contour contour, Matrix3x2 place) =>
        contour.Begin().AddBox(Box.Around(default, Size), place);
}
