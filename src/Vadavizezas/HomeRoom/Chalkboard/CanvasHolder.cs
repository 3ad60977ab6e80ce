namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>One of the two places where the drawing can hang. Its own scale is the drawing's there.</summary>
public sealed class CanvasHolder(CanvasHolder.BoardType boardType, FeatherPaint canvasFeatherPaint) : Component
{
    public enum BoardType
    {
        DRAW,
        SHOW,
    }

    public void MoveInside(BoardType type)
    {
        if (type != boardType)
            return;
        canvasFeatherPaint.Object.SetParent(Object, keepWorldPlace: false);
        canvasFeatherPaint.Object.Need<BoxCollider>().Enabled = type == BoardType.DRAW;
    }
}
