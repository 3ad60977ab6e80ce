namespace Corvanta.ArtApp;

/// <summary>What lies around a picture. A finger that comes down there paints as soon as it is on the picture.</summary>
/// <param name="size">In pixels.</param>
/// <param name="join">Answers whether the picture has taken over the finger.</param>
public sealed class Surroundings(Vector2 size, Func<Touch, bool> join) : Component, IDragged, IDragEnded
{
    readonly HashSet<Touch> joined = [];

    public void OnDragged(Pointer pointer)
    {
        if (pointer.Touch is { } finger && !joined.Contains(finger) && join(finger))
            joined.Add(finger);
    }

    public void OnDragEnded(Pointer pointer) => joined.RemoveWhere(finger => finger == pointer.Touch);

    protected override void OnCreated() =>
        Object.Add(new BoxCollider(size.X / Screen.PixelsPerUnit, size.Y / Screen.PixelsPerUnit));
}
