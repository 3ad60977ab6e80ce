namespace Corvanta.Games.Town.Shop;

// On the belt, those of one kind lie in a heap and are scanned at one go.
sealed partial class Good
{
    static readonly Vector2[] places = [new(0.42f, -0.08f), new(-0.42f, -0.14f), new(0.22f, 0.42f)];

    readonly List<Good> bunch = [];

    public int Count => 1 + bunch.Count;

    /// <summary>Of the whole heap.</summary>
    public int Price => ware.Price + bunch.Sum(other => other.Ware.Price);

    public void Gather(Good other)
    {
        // There is room for four; whatever comes then lies on the last.
        var place = places[Math.Min(bunch.Count, places.Length - 1)];
        bunch.Add(other);
        (other.Draggable, other.DropTarget, other.Role) = (false, null, CueRole.Toy);
        other.Object.Need<BoxCollider>().Enabled = false;
        other.Object.SetParent(Object);
        other.order.Order = place.Y > 0 ? -1 : bunch.Count;
        other.ScaleTo(0.9f, 0.6f);
        other.MoveTo(place, 0.6f, local: true);
    }
}
