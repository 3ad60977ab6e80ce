using Corvanta.Look;

namespace Corvanta.Kit;

/// <summary>Puts scenery and puppets on a canvas, for what plays in front of any scene. Places are pixels.</summary>
public static class CanvasCast
{
    public static Image PutPaper(this IPlaced parent, string name, Sprite sprite, Vector2 at = default) =>
        parent.Object.Put(name, new Image(sprite) { Catches = false }, at);

    public static Actor PutActor(this IPlaced parent, string name, Actor actor, Vector2 at, float size = 1)
    {
        var scale = size * Screen.PixelsPerUnit;
        parent.Object.Put(name, actor, at).Object.LocalScale = new Vector3(scale, scale, 1);
        return actor;
    }
}
